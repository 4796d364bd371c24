import type { AddressParts } from '../records'
import type { EAgentAgencyTab, EEnquiryFromPage, EGroupType } from './enums'

/** Where an office is, or the suburb that is searched. */
export type OfficeLocation = Pick<
  AddressParts,
  'state' | 'city' | 'lgaName' | 'suburbName' | 'postcode'
>

type LocationSuggestion = OfficeLocation & { locationId?: number; displayText: string }

type AgencySuggestion = {
  id: number
  /** Stands in the address of the agency's web page. */
  _id?: number | string
  displayText: string
  slug?: string
  listingSource?: string
  agencySource?: string
}

type AgentSuggestion = {
  id: number
  _id?: number | string
  displayText: string
  firstName?: string
  lastName?: string
  agencyId?: number
}

/** What matches a text typed into the agent search. */
export type FindAgentSuggestionResponse = {
  locations: LocationSuggestion[]
  agencies: AgencySuggestion[]
  agents: AgentSuggestion[]
}

/** One match, with the name of its kind. */
export type FindAgentSuggestion =
  | (LocationSuggestion & { type: typeof EGroupType.SUBURB })
  | (AgencySuggestion & { type: typeof EGroupType.AGENCY })
  | (AgentSuggestion & { type: typeof EGroupType.AGENT })

export type AgentAgencySearchRequest = {
  /** The slug of the suburb's name; the empty text without a suburb. */
  suburbNameSlug: string
  postcode: string
  state: string
  /** Empty for any type. */
  propertyTypes?: string[]
  sort?: string
  /** From 1. */
  page?: number
  size?: number
  activeTab: EAgentAgencyTab
}

/** The same as the API is asked it. */
export type AgentAgencySearchQuery = Omit<AgentAgencySearchRequest, 'activeTab'>

/** The searched suburb as the server names it. */
export type SearchedSuburb = OfficeLocation & { id?: number }

type PageOf<Item> = { data: Item[]; total: number }

export type AgentSearchResultPage = {
  agents?: PageOf<AgentRecord>
  suburbDetails?: SearchedSuburb
}

export type AgencySearchResultPage = {
  agencies?: PageOf<AgencyRecord>
  /** Sponsored agencies; an answer may leave them out. */
  premiumAgencies?: AgencyRecord[]
  suburbDetails?: SearchedSuburb
}

/** An agent's agency. */
export type AgentAgency = OfficeLocation & {
  id?: number
  name?: string
  slug?: string
  logoFileName?: string
  brandColour?: string
  brandContrastColour?: string
  listingSource?: string
  agencySource?: string
}

/** One agent. Results carry `agency` and `stats`, a profile the rest; any of them can be missing. */
export type AgentRecord = {
  id: number
  firstName?: string
  lastName?: string
  /** The job title. */
  position?: string
  agentPhotoFileName?: string
  /** The agent's page on the web site. */
  url?: string
  mobile?: string
  isMobileHidden?: boolean
  agencyId?: number

  agency?: AgentAgency
  stats?: {
    /** As the lead agent. */
    soldListingCount?: number
    /** Over all suburbs. */
    totalSoldListingCount?: number
    medianSoldPrice?: number
    medianDaysOnMarket?: number
  }

  agencyDetail?: AgentAgency
  /** The office's number. */
  phone?: string
  /** May hold HTML entities. */
  description?: string
  videoUrl?: string
  staticMapImage?: string
  salesPerformanceStats?: SalesPerformanceRecord
  rentPerformanceStats?: RentPerformanceRecord
  listings?: PageOf<ProfileListingRecord>
}

/** One agency. Results carry `stats`, a profile the rest; any of them can be missing. */
export type AgencyRecord = OfficeLocation & {
  id: number
  name?: string
  /** The office's address, its parts separated by commas. */
  address?: string
  logoFileName?: string
  /** Three or six hexadecimal digits, with or without "#". */
  brandColour?: string
  listingSource?: string
  agencySource?: string

  stats?: { soldCount?: number; saleCount?: number; rentCount?: number }

  slug?: string
  brandContrastColour?: string
  /** With or without a scheme. */
  website?: string
  facebook?: string
  twitter?: string
  instagram?: string
  linkedin?: string
  phone?: string
  /** May hold HTML entities. */
  description?: string
  videoUrl?: string
  staticMapImage?: string
  agents?: PageOf<AgentRecord>
  topPerformingSuburbs?: TopPerformingSuburb[]
  salesPerformanceStats?: SalesPerformanceRecord
  rentPerformanceStats?: RentPerformanceRecord
  listings?: PageOf<ProfileListingRecord>
}

export type TopPerformingSuburb = Pick<OfficeLocation, 'state' | 'suburbName' | 'postcode'> & {
  totalSoldAndLeased?: number
}

type ByPropertyType<Figures> = { all?: Figures; house?: Figures; apartmentAndUnit?: Figures }

export type SalesPerformanceRecord = ByPropertyType<{
  numberOfSoldProperties?: number
  medianSalePrice?: number
  medianDaysOnMarket?: number
  totalSalesValue?: number
}>

export type RentPerformanceRecord = ByPropertyType<{ numberOfLeasedProperties?: number }>

/** Asks for an agent's or an agency's profile. */
export type ProfileRequest = {
  id: number | string
  /** The size of the map picture, in pixels. */
  mapWidth: string
  mapHeight: string
}

/** Asks for the listings of an agent or of an agency; a key left out narrows nothing. */
export type ProfileListingsRequest = (
  | { agentId: number | string }
  | { agencyId: number | string }
) & {
  saleMethod: 'Sold' | 'Sale' | 'Lease'
  propertyType?: 'House' | 'Apartment & Unit'
  /** "1" to "5". */
  bedrooms?: string
  /** From 1. */
  page: number
  size: number
}

export type ProfileListingsPage = PageOf<ProfileListingRecord>

export type ProfileListingRecord = AddressParts & {
  id: number
  priceText?: string | null
  primaryPropertyType?: string
  sourcePropertyType?: string
  propertyTypes?: string[]
  bedrooms?: number
  bathrooms?: number
  carparks?: number
  landSize?: number
  /** A path of three segments; the third is the file name. */
  heroImageUrl?: string
  imageUrlSlug?: string
  /** The path of the listing's page on the web site. */
  url?: string
  rank?: string
  saleMethod?: string
  status?: string
  listingSource?: string
}

type Enquiry = {
  firstName: string
  lastName: string
  phone?: string
  email: string
  /** An `EFindAgentEnquiryType`. */
  enquiryType: string
  message?: string
  enquiryFromPage: EEnquiryFromPage
  agencyId?: number
  /** The visit that the enquiry comes from, under capitalised keys. */
  analytics?: object
}

export type AgencyEnquiryBody = Enquiry
export type AgentEnquiryBody = Enquiry & { agentId?: number }

type Appraisal = {
  FirstName: string
  LastName: string
  Email: string
  /** "true" or "false". */
  IsPropertyOwner: string
  /** The slug of the property's address, empty when there is none. */
  Slug: string
  Portal: 'res'
  /** The visit that the request comes from. */
  Analytics?: object
}

export type AgentAgencyAppraisalBody = Appraisal & {
  AgencyId?: number
  AgentId?: number
  Phone?: string
  GnafId?: string
  /** The analytics category of the page. */
  e_c: string
}

export type OrbelAppraisalBody = Appraisal & { Phone: string; GnafId: string }

/** The appraisal forms go by `success`. */
export type AppraisalAnswer = { success?: boolean; message?: string }
