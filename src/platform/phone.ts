/** What the Android app lends to its page. In a browser there is none of it. */
interface Phone {
  App: {
    addListener(event: 'backButton', listener: (event: { canGoBack: boolean }) => void): unknown
    minimizeApp(): Promise<void>
  }
  Browser: { open(options: { url: string }): Promise<void> }
  Share: { share(options: { title: string; text: string }): Promise<unknown> }
  SplashScreen: { hide(): Promise<void> }
  SystemBars: { setStyle(options: { bar: string; style: 'DARK' | 'LIGHT' }): Promise<void> }
}

export const phone = (globalThis as { Capacitor?: { Plugins: Phone } }).Capacitor?.Plugins
