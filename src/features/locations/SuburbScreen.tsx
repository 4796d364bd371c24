import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { ELocationGroupId, ESuburbTrendPropertyType } from '#/core'
import { ChildCare } from '#/features/property-sections/ChildCare'
import { EducationCard } from '#/features/property-sections/EducationCard'
import {
  suburbProfileViewEducation,
  viewMapCatchmentMatomo,
} from '#/features/property-sections/education-analytics'
import { getIncomebarData, getIncomeMax } from '#/features/property-sections/neighbours'
import { SuburbTrendDisclaimer } from '#/features/property-sections/SuburbDisclaimers'
import { SuburbTrendInfo } from '#/features/property-sections/SuburbTrendInfo'
import { getTabTitlesSuburbProfile } from '#/features/property-sections/suburb-profile-tabs'
import { guarded } from '#/shell/guarded'
import { EDisclaimerPageType } from '#/shell/partner-disclaimer'
import type { RouteNames, Routes } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { capitalizeEachWord, placeName } from '#/shell/text-case'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { KorReadMoreButton } from '#/ui/controls/KorReadMoreButton'
import { sortEducationData } from '#/ui/display/common-helpers'
import { getChildcareList } from '#/ui/display/listing-display'
import { MainHeader } from '#/ui/screen/MainHeader'
import { TextView } from '#/ui/text/TextView'
import { hasSuburbCensus } from './census'
import { Demographics } from './Demographics'
import { LocalAgent } from './LocalAgent'
import { trackCouncilProfileSchoolOutLink } from './location-analytics'
import { PlacePage } from './PlacePage'
import type { SuburbProfileRecord } from './place-records'
import { SaleRentList } from './SaleRentList'
import { SectionPage } from './SectionPage'
import { StreetComponent } from './StreetComponent'
import { sectionStyles } from './section-styles'
import {
  getSuburbTrendHouseFilterSuburbProfile,
  getSuburbTrendUnitFilterSuburbProfile,
  suburbProfileChildCareEvent,
  trackSuburbProfileListingsRentButtonClick,
} from './suburb-profile-analytics'
import { fetchSuburb, suburbKey } from './suburb-slice'
import { useOpenPage } from './use-open-page'
import { usePartnerDisclaimer } from './use-partner-disclaimer'
import { useSections } from './use-sections'

/** What there is to know about a suburb. */
export function SuburbScreen() {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.subUrbScreen>>()
  const place = { state: params.state, postalCode: params.postcode, name: params.name }
  const key = suburbKey(place)
  const dispatch = useAppDispatch()
  const page = useAppSelector(({ suburb }) => suburb[key])
  useOpenPage(fetchSuburb, key)
  return (
    <PlacePage
      key={key}
      page={page}
      load={() => dispatch(fetchSuburb(place))}
      skeletonHeights={[200, 10, 90, 8, 10, 250]}
      header={<MainHeader heading={placeName(params.name)} />}
    >
      {(suburb) => <Sections suburb={suburb} />}
    </PlacePage>
  )
}

function Sections({ suburb }: { suburb: SuburbProfileRecord }) {
  const { scrollView, scrollToSection, onSectionLayout } = useSections()
  const tabs = getTabTitlesSuburbProfile(suburb)
  const has = (title: string) => tabs.includes(title.toUpperCase())
  const areaStat = suburb.PocketInsights?.AreaStatistics ?? {}
  const state = suburb.State ?? ''
  const name = placeName(suburb.Suburb)
  const { introduction, trends, recent, neighbourhood, nearbySchools, childcare, agents, streets } =
    AppStrings
  usePartnerDisclaimer(EDisclaimerPageType.suburbProfile, state)

  return (
    <SectionPage
      ref={scrollView}
      header={<MainHeader heading={name} subHeading={suburb.profile?.headline} />}
      mapAddress={suburb.SuburbMapImgUrl}
      tabs={tabs}
      onPressTab={scrollToSection}
    >
      {has(introduction) && (
        <View style={styles.introduction} onLayout={onSectionLayout(introduction)}>
          <KorReadMoreButton
            text={suburb.profile?.description}
            lines={6}
            style={styles.text}
            autoScroll={() => scrollToSection(introduction)}
          />
        </View>
      )}
      {has(trends) && (
        <View onLayout={onSectionLayout(trends)}>
          <Trends suburb={suburb} name={name} />
        </View>
      )}
      {has(recent) && (
        <View onLayout={onSectionLayout(recent)}>
          <SaleRentList
            locationData={{
              suburbName: suburb.Suburb ?? '',
              postcode: suburb.PostCode ?? '',
              state,
              displayText: `${name}, ${state.toUpperCase()} ${suburb.PostCode ?? ''}`,
              locationType: ELocationGroupId.SUBURB,
              locationId: suburb.suburbId ?? undefined,
            }}
            listings={suburb.listings}
            onShowRent={() =>
              guarded('/SuburbScreen/onShowRent', () =>
                trackSuburbProfileListingsRentButtonClick(suburb),
              )
            }
          />
        </View>
      )}
      {has(neighbourhood) && hasSuburbCensus(areaStat) && (
        <View onLayout={onSectionLayout(neighbourhood)}>
          <Demographics
            areaStat={areaStat}
            income={{
              largest: getIncomeMax(suburb.PocketInsights?.Wages)?.key,
              bars: getIncomebarData(suburb.PocketInsights?.Wages),
            }}
            name={name}
          />
        </View>
      )}
      {has(nearbySchools) && (
        <View style={styles.card} onLayout={onSectionLayout(nearbySchools)}>
          <Education suburb={suburb} onCollapse={() => scrollToSection(nearbySchools)} />
        </View>
      )}
      {suburb.childcareData?.length ? (
        <View style={styles.card} onLayout={onSectionLayout(childcare)}>
          <ChildCare
            childCareList={getChildcareList(suburb.childcareData)}
            subTitle={AppStrings.localChildcareServicesAvailable}
            scrollToPosition={() => scrollToSection(childcare)}
            matamoFn={() => suburbProfileChildCareEvent(suburb)}
            cardContainerStyle={styles.childcare}
          />
        </View>
      ) : null}
      {has(agents) && (
        <View onLayout={onSectionLayout(agents)}>
          <LocalAgent suburb={name} agencies={suburb.agencies ?? []} />
        </View>
      )}
      {has(streets) && (
        <View onLayout={onSectionLayout(streets)}>
          <StreetComponent name={name} suburb={suburb} />
        </View>
      )}
    </SectionPage>
  )
}

function Trends({ suburb, name }: { suburb: SuburbProfileRecord; name: string }) {
  const [ofHouses, ofUnits] = suburb.suburbMonthlyYearlyTrend ?? []
  const common = {
    suburbInfo: {
      suburbName: suburb.Suburb ?? '',
      postcode: suburb.PostCode ?? '',
      state: suburb.State ?? '',
    },
    isDisplayAllData: true,
    selectMaxWidth: 45,
    cardContainerStyle: styles.trend,
  }
  return (
    <>
      <TextView
        title={`${name} ${AppStrings.trends}`}
        style={sectionStyles.heading}
        role="heading"
      />
      {ofHouses && (
        <SuburbTrendInfo
          {...common}
          initialSuburbTrendsResponse={ofHouses}
          trendsTitle={ESuburbTrendPropertyType.HOUSE}
          matomoDetails={getSuburbTrendHouseFilterSuburbProfile(suburb)}
        />
      )}
      {ofUnits && (
        <SuburbTrendInfo
          {...common}
          initialSuburbTrendsResponse={ofUnits}
          trendsTitle={ESuburbTrendPropertyType.UNIT}
          matomoDetails={getSuburbTrendUnitFilterSuburbProfile(suburb)}
        />
      )}
      <SuburbTrendDisclaimer
        state={common.suburbInfo.state}
        pageType={EDisclaimerPageType.suburbProfile}
        mainContainerStyle={styles.disclaimer}
      />
    </>
  )
}

type EducationProps = { suburb: SuburbProfileRecord; onCollapse: () => void }

const Education = ({ suburb, onCollapse }: EducationProps) => (
  <EducationCard
    schoolData={sortEducationData(suburb.nearbySchoolsKor)}
    educationIcon={iconConstants.education}
    headerTitle={AppStrings.nearbySchools}
    initalNumberOfSchools={4}
    stateForDisclaimer={suburb.State ?? undefined}
    containerStyle={styles.rounded}
    matamoFn={() => suburbProfileViewEducation(suburb)}
    onPressHandle={onCollapse}
    onClickSchoolViewButton={(school) =>
      viewMapCatchmentMatomo(
        {
          state: suburb.State,
          city: suburb.city,
          lgaName: suburb.lgaName,
          suburbName: capitalizeEachWord(suburb.Suburb ?? ''),
          postcode: suburb.PostCode,
        },
        school,
      )
    }
    onCLickonLinkMatomofn={trackCouncilProfileSchoolOutLink}
  />
)

const styles = StyleSheet.create({
  introduction: { marginTop: 20, marginHorizontal: 16 },
  text: { fontSize: 16, lineHeight: 22 },
  trend: { marginHorizontal: 16, paddingTop: 4, borderRadius: 12 },
  disclaimer: { marginTop: 12, marginHorizontal: 16 },
  card: { marginTop: 22, marginHorizontal: 16 },
  rounded: { borderRadius: 12 },
  childcare: { borderRadius: 16 },
})
