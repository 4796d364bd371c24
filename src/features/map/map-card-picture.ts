import { createAsyncThunk } from '@reduxjs/toolkit'
import { EPropertyImageSource } from '#/core/enums'
import type { OrbelPropertyRecord } from '#/core/records'
import { fetch3rdPartyPropertyImage } from '#/features/search/picture-requests'
import { apiConstants } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import { AppStrings } from '#/theme/strings'
import type { PictureChoice } from '#/ui/pictures/property-pictures'

/** Chooses the picture of an estimate's card: its own photo before those of others. */
export const fetchOrbelMapCardImage = createAsyncThunk(
  'listingSrMapSlice/fetchOrbelMapCardImage',
  async (property: OrbelPropertyRecord): Promise<PictureChoice | undefined> => {
    try {
      const { photo, coreLogic } = property.image ?? {}
      const size = `${property.seoSlug}${AppStrings.imageResolution400min}`
      const root = apiConstants.imageBasePath
      if (photo) {
        const [, , file = ''] = photo.split('/')
        const src = `${root}${AppStrings.listingURL}${size}${file}`
        return { src, type: EPropertyImageSource.KOR }
      }
      if (coreLogic) {
        const file = coreLogic.slice(coreLogic.lastIndexOf('/') + 1)
        const src = `${root}${AppStrings.peImageURL}${size}${file}`
        return { src, type: EPropertyImageSource.TOLV }
      }
      const found = await fetch3rdPartyPropertyImage(property)
      return found || { src: '', type: EPropertyImageSource.NONE }
    } catch (error) {
      logError({ error, eventName: '/listingSrMapSlice/fetchOrbelMapCardImage' })
      return undefined
    }
  },
)
