import { phone } from './phone'

/** The phone's back key closes what lies over a page, then goes back, and in the end leaves the app. */
export function followBackKey(goBack: () => void): void {
  phone?.App.addListener('backButton', ({ canGoBack }) => {
    const top = [...document.querySelectorAll<HTMLDialogElement>('dialog:modal')].at(-1)
    if (top) top.close()
    else if (canGoBack) goBack()
    else phone?.App.minimizeApp()
  })
}
