/** @type {import('@capacitor/cli').CapacitorConfig} */
module.exports = {
  appId: 'verdigrove.app',
  appName: 'Verdigrove',
  webDir: 'www',
  android: {
    path: '.',
    backgroundColor: '#01361d',
  },
  plugins: {
    // Requests go through the phone's own HTTP layer, so that any service can be asked.
    CapacitorHttp: { enabled: true },
    // The app hides it once it stands; the time is for one that doesn't get so far.
    SplashScreen: { launchShowDuration: 5000 },
    SystemBars: { style: 'DARK', initialViewportFitValueHint: 'cover' },
  },
}
