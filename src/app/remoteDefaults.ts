/** What holds until the app's operators have set something from afar. */
export const remoteDefaults = { init: 'init' }
