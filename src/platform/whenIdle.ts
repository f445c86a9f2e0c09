/** Calls back in a free moment, in browsers that know one; else soon. */
export const whenIdle: (callback: () => void, options?: IdleRequestOptions) => void =
  window.requestIdleCallback ?? ((callback) => setTimeout(callback, 1))
