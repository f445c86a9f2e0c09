import { phone } from './phone'

/** The phone's back key goes back as long as there is a way, and then leaves the app. */
export function followBackKey(goBack: () => boolean): void {
  phone?.App.addListener('backButton', () => goBack() || phone?.App.minimizeApp())
}
