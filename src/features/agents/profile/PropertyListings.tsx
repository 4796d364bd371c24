import { StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { useAgencyPropertyListings, useAgentPropertyListings } from '#/core'
import type { AgencyRecord, AgentRecord } from '#/core/agents/records'
import type {
  ListingsPropertyType,
  ListingsSaleMethod,
  ProfileListings,
} from '#/core/agents/use-profile-listings'
import { AppStrings } from '#/theme/strings'
import { AccessibleSelect } from '#/ui/controls/AccessibleSelect'
import { useTrailingCall } from '#/ui/controls/use-trailing-call'
import { ViewMoreButton } from '#/ui/controls/ViewMoreButton'
import { useOwnTop } from '#/ui/scrolling/use-own-top'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { TextView } from '#/ui/text/TextView'
import { transformListings } from '../profile-listings'
import { ListViewPropertyCard } from './ListViewPropertyCard'
import { PropertyListingSkeleton } from './PropertyListingSkeleton'
import { profileStyles } from './profile-styles'
import { TabRow } from './TabRow'

type SectionProps = { heading: string; scrollToPosition: ScrollToPosition }

type Props = SectionProps & ({ agentDetails: AgentRecord } | { agencyDetail: AgencyRecord })

/** The homes of an agent or an agency. */
export const PropertyListings = (props: Props) =>
  'agentDetails' in props ? <AgentListings {...props} /> : <AgencyListings {...props} />

function AgentListings({ agentDetails, ...section }: SectionProps & { agentDetails: AgentRecord }) {
  const listings = useAgentPropertyListings({
    agentId: agentDetails.id,
    agentProfile: agentDetails,
    initialSaleMethod: 'Sold',
    url: customUrl.agentDetail,
  })
  return <Listings {...section} state={listings} />
}

function AgencyListings({
  agencyDetail,
  ...section
}: SectionProps & { agencyDetail: AgencyRecord }) {
  const listings = useAgencyPropertyListings({
    agencyId: agencyDetail.id,
    agencyProfile: agencyDetail,
    initialSaleMethod: 'Sold',
    initialPropertyType: 'all',
    url: customUrl.agencyDetail,
  })
  return <Listings {...section} state={listings} />
}

const tabs: { key: ListingsSaleMethod; title: string }[] = [
  { key: 'Sold', title: 'Sold properties' },
  { key: 'Sale', title: 'For sale' },
  { key: 'Lease', title: 'For rent' },
]

const bedroomOptions = ['Any', '1', '2', '3', '4', '5'].map((value) => ({ label: value, value }))

const typeOptions: { label: string; value: ListingsPropertyType }[] = [
  { label: 'All', value: 'all' },
  { label: 'Houses', value: 'House' },
  { label: 'Apartments & Units', value: 'Apartment & Unit' },
]

/** Between a press for more or fewer homes and their request. */
const pause = 700

function Listings({ heading, scrollToPosition, state }: SectionProps & { state: ProfileListings }) {
  const { listings, isLoading, isExpanded, hasMore } = state
  const { onLayout, scrollToTop } = useOwnTop(scrollToPosition)
  const afterPause = useTrailingCall(pause)

  const toggle = () => {
    if (!hasMore) scrollToTop()
    afterPause(() => state.onExpandToggle(hasMore))
  }

  const change = <Value extends string>(last: Value, next: Value, tell: (value: Value) => void) => {
    if (next === last) return
    // A press that still waits was meant for the listings that now go.
    afterPause(() => {})
    tell(next)
  }

  const isReplacing = isLoading && !(isExpanded && listings.length)

  return (
    <View style={profileStyles.card} onLayout={onLayout}>
      <TextView title={heading} style={profileStyles.heading} role="heading" />
      <TabRow
        tabs={tabs}
        selected={state.listingActiveTab}
        onSelect={(saleMethod) => change(state.listingActiveTab, saleMethod, state.onTabChange)}
      />
      <View style={styles.filters}>
        <AccessibleSelect
          title="Bedrooms"
          dropDownList={bedroomOptions}
          selectedValue={state.selectedBedrooms}
          onValueChange={(value) => change(state.selectedBedrooms, value, state.onBedroomChange)}
          containerStyle={styles.filter}
        />
        <AccessibleSelect
          title={AppStrings.propertyType}
          dropDownList={typeOptions}
          selectedValue={state.propertyTypeFilter}
          onValueChange={(value) => {
            const type = typeOptions.find((option) => option.value === value)
            if (type) change(state.propertyTypeFilter, type.value, state.onPropertyTypeChange)
          }}
          containerStyle={styles.filter}
        />
      </View>
      {isReplacing ? (
        <PropertyListingSkeleton />
      ) : (
        transformListings(listings).map((property) => (
          <ListViewPropertyCard key={property.id} property={property} />
        ))
      )}
      {!isLoading && !listings.length && <EmptyScreen primaryText={AppStrings.noDataFound} />}
      {isLoading && !isReplacing && <PropertyListingSkeleton />}
      {!isReplacing && listings.length > 0 && (hasMore || isExpanded) && (
        <ViewMoreButton
          isExpanded={!hasMore}
          showMoreText={AppStrings.seeMoreCapitalize}
          showLessText={AppStrings.seeLessCapitalize}
          onPress={isLoading ? undefined : toggle}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', gap: 12 },
  filter: { flex: 1, width: 'auto' },
})
