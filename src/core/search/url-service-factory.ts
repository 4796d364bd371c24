import { type ListingSrData, UrlService } from '#/urls'
import { EModuleType } from '../enums'

const { ListingDetail, ListingSr, ProjectDetail, ProjectSr, SchoolCatchmentSr } = UrlService

type DetailData = Parameters<typeof ListingDetail.getUrlFromListingDetailData>[0] &
  Parameters<typeof ProjectDetail.getUrlFromProjectDetailData>[0]

/** Writes the page URLs of one kind of search. */
export interface ModuleUrlService {
  getUrlFromSrData(data: ListingSrData): string | undefined
  getUrlFromDetailData(data: DetailData): string
}

const ListingUrlService: ModuleUrlService = {
  getUrlFromSrData: ListingSr.getUrlFromListingSrData,
  getUrlFromDetailData: ListingDetail.getUrlFromListingDetailData,
}

const NewDevUrlService: ModuleUrlService = {
  getUrlFromSrData: ProjectSr.getUrlFromProjectSrData,
  getUrlFromDetailData: ProjectDetail.getUrlFromProjectDetailData,
}

const SchoolCatchmentUrlService: ModuleUrlService = {
  getUrlFromSrData(data) {
    const first = data.locations?.[0]
    const isOtherPlace = first && !first.schoolName && !first.schoolNameSlug
    return isOtherPlace
      ? ListingSr.getUrlFromListingSrData(data)
      : SchoolCatchmentSr.getUrlFromSchoolCatchmentSrData(data)
  },
  getUrlFromDetailData: () => '',
}

const services = new Map<string | undefined, ModuleUrlService>([
  [EModuleType.HOME, ListingUrlService],
  [EModuleType.PROJECT, NewDevUrlService],
  [EModuleType.SCHOOL, SchoolCatchmentUrlService],
])

export const UrlServiceFactory = {
  getUrlStrategy: (moduleType?: string): ModuleUrlService | undefined => services.get(moduleType),
}
