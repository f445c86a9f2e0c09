import { config } from '#/config'
import { phone } from './phone'
import { openWebPage } from './webPage'

export const storePageAddress = () => config.storePageAddress || location.origin

/** An address that the phone's page goes to opens in the app that it belongs to: here the store. */
export const openStorePage = () =>
  phone ? location.assign(storePageAddress()) : openWebPage(storePageAddress())
