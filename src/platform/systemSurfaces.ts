import { phone } from './phone'

/** Takes the phone's own start picture away. */
export const hideStartPicture = () => phone?.SplashScreen.hide()

/** Keeps the phone's buttons below the app readable on its colours. */
export const matchNavigationBar = (theme: 'dark' | 'light') =>
  phone?.SystemBars.setStyle({
    bar: 'NavigationBar',
    style: theme === 'dark' ? 'DARK' : 'LIGHT',
  })
