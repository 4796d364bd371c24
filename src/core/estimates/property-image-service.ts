/*
 * Posts a batch of homes to the picture endpoint and hands back its answer. The service passes the
 * request on unchanged, and the repository reads the path from the config at each call. Neither
 * catches a rejection or unwraps the answer, so the caller has to check `success` and the optional
 * list itself.
 */
import type { ConfigPort, HttpPort } from '../ports'
import type { ApiAnswer } from '../records'

type PropertyToPicture = {
  seoSlug: string
  fullAddress: string
  latitude?: number
  longitude?: number
  gnafId?: string
  listingId?: number
}

export type PropertyImageRequest = {
  property: PropertyToPicture[]
  options: {
    excludeClImg: boolean
    /** Pixels. */
    satelliteImageDimension?: { width: number; height: number }
  }
}

/** The pictures are file names. */
export type PropertyImageRecord = {
  /**
   * The key by which callers match a picture to its home, so they do not depend on the order of
   * the answer.
   */
  seoSlug: string
  gnafId?: string
  fullAddress?: string
  image?: { google?: string; satellite?: string }
}

type PropertyImageAnswer = ApiAnswer<{ propertiesWithImages?: PropertyImageRecord[] }>

/** Street and satellite pictures of homes that have none of their own. */
export class PropertyImageRepositoryImpl {
  constructor(
    private readonly httpClient: Pick<HttpPort, 'post'>,
    private readonly configService: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  getDynamicImageDetails(body: PropertyImageRequest) {
    const path = this.configService.getApiPaths().dynamicPropertyImage
    return this.httpClient.post<PropertyImageAnswer>({ path, body })
  }
}

export class PropertyImageService {
  constructor(private readonly repo: Pick<PropertyImageRepositoryImpl, 'getDynamicImageDetails'>) {}

  getDynamicImage(body: PropertyImageRequest) {
    return this.repo.getDynamicImageDetails(body)
  }
}

declare module '#/core/registry' {
  interface Services {
    PropertyImageRepository: PropertyImageRepositoryImpl
    PropertyImageService: PropertyImageService
  }
}
