import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import {
  EAgentAgencyTab,
  FindAgentAnalyticsService,
  FindAgentPageViewAnalyticsService,
  useSharedService,
} from '#/core'
import { officeDimensions, suburbDimensions } from '#/core/agents/agent-dimensions'
import type { AgencyRecord, AgencySearchResultPage } from '#/core/agents/records'
import { withoutRepeats } from '#/core/records'
import { AppColors } from '#/theme/colors'
import { AGENCY_SORT_OPTIONS } from '#/ui/search/search-navigation'
import { TextView } from '#/ui/text/TextView'
import { AgencyItem } from './AgencyItem'
import { EstimateTile } from './EstimateTile'
import { ResultList } from './ResultList'
import { placeKey } from './searched-place'
import { type AnsweredSearch, useAgentResults } from './use-agent-results'
import type { AgentSearch } from './use-own-search'

const shownPartners = 3

/** The agencies that work in the searched place, with those that pay to stand above them. */
export function AgencyLists({ search }: { search: AgentSearch }) {
  const { analyticsService: port } = useSharedService()
  const analyticsService = new FindAgentAnalyticsService(port)
  const [partners, setPartners] = useState<{ place: string; agencies: AgencyRecord[] }>()

  const takeAnswer = (answer: AgencySearchResultPage, answered: AnsweredSearch) => {
    reportAgencies(new FindAgentPageViewAnalyticsService(port), answer, answered)
    const { premiumAgencies } = answer
    const place = placeKey(answered.place)
    if (premiumAgencies) setPartners({ place, agencies: premiumAgencies })
    // Those of another place must not stand above its agencies.
    else setPartners((last) => (last?.place === place ? last : undefined))
    for (const agency of premiumAgencies?.slice(0, shownPartners) ?? []) {
      const { id, listingSource, agencySource } = agency
      analyticsService.trackSponsoredAgencies(
        { agencyId: id, ...officeDimensions(agency), listingSource, agencySource },
        customUrl.agencyDetail,
      )
    }
  }

  const list = useAgentResults({
    search,
    tab: EAgentAgencyTab.AGENCY,
    sortOptions: AGENCY_SORT_OPTIONS,
    getResults: ({ agencies }) => agencies,
    onAnswer: takeAnswer,
    eventName: '/AgencyLists/fetchAgencyData',
  })

  return (
    <ResultList
      tab={EAgentAgencyTab.AGENCY}
      list={list}
      sortOptions={AGENCY_SORT_OPTIONS}
      title="Real estate agencies in"
      emptyText="No agencies found"
      renderCard={(agency) => <AgencyItem item={agency} analyticsService={analyticsService} />}
      besidesResults={
        partners &&
        partners.agencies.length > 0 &&
        !list.results.hasFailed && (
          <PremiumPartners agencies={partners.agencies} analyticsService={analyticsService} />
        )
      }
      estimateTile={
        <EstimateTile
          place={list.place}
          pageUrl={customUrl.agencySr}
          analyticsService={analyticsService}
        />
      }
    />
  )
}

type PartnersProps = { agencies: AgencyRecord[]; analyticsService: FindAgentAnalyticsService }

const PremiumPartners = ({ agencies, analyticsService }: PartnersProps) => (
  <View style={styles.partners}>
    <TextView title="Premium partners" style={styles.label} />
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    >
      {agencies.slice(0, shownPartners).map((agency) => (
        <AgencyItem
          key={agency.id}
          item={agency}
          premiumAgency
          lengthOfPremiumAgency={agencies.length}
          analyticsService={analyticsService}
        />
      ))}
    </ScrollView>
  </View>
)

function reportAgencies(
  pageViews: FindAgentPageViewAnalyticsService,
  { agencies }: AgencySearchResultPage,
  { place, propertyTypes, sort, page }: AnsweredSearch,
) {
  if (!agencies?.data.length) return
  pageViews.trackSearchAgencyPage(
    { ...suburbDimensions(place), pageNo: page, sortBy: sort, propertyType: propertyTypes },
    customUrl.agencySr,
  )
  for (const agency of withoutRepeats(agencies.data, ({ id }) => id)) {
    const { id, listingSource, agencySource } = agency
    // Belongs to the page view before it.
    pageViews.trackAgencySrPage({
      agencyId: id,
      ...suburbDimensions(agency),
      listingSource,
      agencySource,
    })
  }
}

const styles = StyleSheet.create({
  partners: {
    gap: 8,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.divider,
  },
  label: { marginHorizontal: 12, fontSize: 13, lineHeight: 18, color: AppColors.subTitleGray },
  cards: { gap: 12, paddingHorizontal: 12 },
})
