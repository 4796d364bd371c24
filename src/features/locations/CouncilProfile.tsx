import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { ELocationGroupId, ESuburbTrendPropertyType } from '#/core'
import { EListingPageType } from '#/core/enums'
import { EducationCard } from '#/features/property-sections/EducationCard'
import {
  councilProfileViewEducation,
  viewMapCatchmentMatomo,
} from '#/features/property-sections/education-analytics'
import { SuburbTrendDisclaimer } from '#/features/property-sections/SuburbDisclaimers'
import { guarded } from '#/shell/guarded'
import { EDisclaimerPageType } from '#/shell/partner-disclaimer'
import type { RouteNames, Routes } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { KorReadMoreButton } from '#/ui/controls/KorReadMoreButton'
import { TextView } from '#/ui/text/TextView'
import { CouncilSuburbList } from './CouncilSuburbList'
import { hasCouncilCensus } from './census'
import { getIncomebarData, getIncomeMax } from './council-income'
import { getTabTitlesCouncilProfile } from './council-tabs'
import { Demographics } from './Demographics'
import { LocationHeader } from './LocationHeader'
import { isPageHeld } from './loaded-pages'
import {
  getSuburbTrendHouseFilterCouncilProfile,
  getSuburbTrendUnitFilterCouncilProfile,
  trackCouncilProfileInSearchResult,
  trackCouncilProfileSchoolOutLink,
} from './location-analytics'
import { councilKey, fetchLgaLocation } from './location-slice'
import { PlacePage } from './PlacePage'
import { getDataLink } from './place-links'
import type { CouncilProfileRecord } from './place-records'
import { SaleRentList } from './SaleRentList'
import { SectionPage } from './SectionPage'
import { SuburbTrendCouncil } from './SuburbTrendCouncil'
import { sectionStyles } from './section-styles'
import { useOpenPage } from './use-open-page'
import { usePartnerDisclaimer } from './use-partner-disclaimer'
import { useSections } from './use-sections'

/** What there is to know about a council. */
export function CouncilProfile() {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.councilScreen>>()
  const place = ('slug' in params ? getDataLink(params) : params) ?? { state: '', lgaName: '' }
  const key = councilKey(place)
  const dispatch = useAppDispatch()
  const page = useAppSelector(({ location }) => location.lga[key])
  const isHeld = useAppSelector(({ location }) => isPageHeld(location.lga, key))
  useOpenPage(fetchLgaLocation, key)
  return (
    <PlacePage
      key={key}
      page={page}
      load={() => dispatch(fetchLgaLocation(place))}
      loads={'slug' in params && isHeld ? 'never' : 'onFocus'}
      skeletonHeights={[275, 30, 75, 6, 10, 200]}
      header={<LocationHeader heading={place.lgaName} />}
    >
      {(council) => <Sections council={council} />}
    </PlacePage>
  )
}

function Sections({ council }: { council: CouncilProfileRecord }) {
  const { scrollView, scrollToSection, onSectionLayout } = useSections()
  const tabs = getTabTitlesCouncilProfile(council)
  const has = (title: string) => tabs.includes(title.toUpperCase())
  const { profile, PocketInsights } = council
  const areaStat = PocketInsights?.AreaStatistics ?? {}
  const hasCensus = hasCouncilCensus(areaStat, PocketInsights?.Wages?.LgaValues?.Values ?? [])
  const state = council.State ?? ''
  const name = council.LgaName ?? ''
  const { introduction, councilTrends, recent, neighbourhood, propertyMarket } = AppStrings
  const { nearbySchools, suburbs } = AppStrings
  usePartnerDisclaimer(EDisclaimerPageType.lgaProfile, state)

  return (
    <SectionPage
      ref={scrollView}
      header={<LocationHeader heading={name} subHeading={profile?.headline} />}
      mapAddress={council.LgaMapImgUrl}
      tabs={tabs}
      onPressTab={scrollToSection}
    >
      {has(introduction) && (
        <View style={styles.introduction} onLayout={onSectionLayout(introduction)}>
          <KorReadMoreButton
            text={profile?.description}
            lines={6}
            isDiscription
            style={styles.text}
            autoScroll={() => scrollToSection(introduction)}
          />
        </View>
      )}
      {has(councilTrends) && (
        <View onLayout={onSectionLayout(councilTrends)}>
          <Trends council={council} name={name} />
        </View>
      )}
      {has(recent) && (
        <View onLayout={onSectionLayout(recent)}>
          <SaleRentList
            locationData={{
              lgaName: council.LgaName ?? '',
              state,
              displayText: `${name}, ${state.toUpperCase()}`,
              locationType: ELocationGroupId.LGA,
              locationId: council.LgaId ?? undefined,
            }}
            listings={council.listings}
            onShowRent={() =>
              guarded('/CouncilProfile/onShowRent', () =>
                trackCouncilProfileInSearchResult({ args: council, value: EListingPageType.rent }),
              )
            }
          />
        </View>
      )}
      {has(neighbourhood) && hasCensus && (
        <View onLayout={onSectionLayout(neighbourhood)}>
          <Demographics
            areaStat={areaStat}
            income={{
              largest: getIncomeMax(PocketInsights?.Wages)?.key,
              bars: getIncomebarData(PocketInsights?.Wages),
            }}
            name={name}
          />
        </View>
      )}
      {has(propertyMarket) && (
        <View onLayout={onSectionLayout(propertyMarket)}>
          <TextView
            title={`${name} ${propertyMarket}`}
            style={sectionStyles.heading}
            role="heading"
          />
          <TextView title={profile?.description2} style={[styles.text, styles.market]} />
        </View>
      )}
      {has(nearbySchools) && (
        <View style={styles.education} onLayout={onSectionLayout(nearbySchools)}>
          <Education council={council} onCollapse={() => scrollToSection(nearbySchools)} />
        </View>
      )}
      {has(suburbs) && (
        <View onLayout={onSectionLayout(suburbs)}>
          <CouncilSuburbList lgaName={name} suburbs={council.suburbs ?? []} />
        </View>
      )}
    </SectionPage>
  )
}

const Trends = ({ council, name }: { council: CouncilProfileRecord; name: string }) => (
  <>
    <TextView title={`${name} Trends`} style={sectionStyles.heading} role="heading" />
    <SuburbTrendCouncil
      trend={council.LgaTrends?.LocalityTrendsHouse}
      councilName={name}
      propertyType={ESuburbTrendPropertyType.HOUSE}
      matomoDetails={getSuburbTrendHouseFilterCouncilProfile(council)}
    />
    <SuburbTrendCouncil
      trend={council.LgaTrends?.LocalityTrendsApartmentAndUnit}
      councilName={name}
      propertyType={ESuburbTrendPropertyType.UNIT}
      matomoDetails={getSuburbTrendUnitFilterCouncilProfile(council)}
    />
    <SuburbTrendDisclaimer
      state={council.State ?? ''}
      pageType={EDisclaimerPageType.lgaProfile}
      mainContainerStyle={styles.disclaimer}
    />
  </>
)

type EducationProps = { council: CouncilProfileRecord; onCollapse: () => void }

const Education = ({ council, onCollapse }: EducationProps) => (
  <EducationCard
    schoolData={council.nearbySchools ?? council.nearbySchoolsKor ?? {}}
    educationIcon={iconConstants.education}
    headerTitle={AppStrings.nearbySchools}
    initalNumberOfSchools={4}
    stateForDisclaimer={council.State ?? undefined}
    containerStyle={styles.rounded}
    matamoFn={() => councilProfileViewEducation(council.State, council.LgaName)}
    onPressHandle={onCollapse}
    onClickSchoolViewButton={(school) =>
      viewMapCatchmentMatomo({ state: council.State, lgaName: council.LgaName }, school)
    }
    onCLickonLinkMatomofn={trackCouncilProfileSchoolOutLink}
  />
)

const styles = StyleSheet.create({
  introduction: { marginTop: 20, marginHorizontal: 16 },
  text: { fontSize: 16, lineHeight: 22 },
  market: { marginHorizontal: 16 },
  disclaimer: { marginTop: 4, marginHorizontal: 16 },
  education: { marginTop: 22, marginHorizontal: 16 },
  rounded: { borderRadius: 12 },
})
