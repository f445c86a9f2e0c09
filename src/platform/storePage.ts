import { config } from '../config'
import { openWebPage } from './webPage'

export const storePageAddress = () => config.storePageAddress || location.origin

export const openStorePage = () => openWebPage(storePageAddress())
