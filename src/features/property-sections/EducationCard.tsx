import { useRef, useState } from 'react'
import {
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import type { NearbySchoolLists, NearbySchoolRecord } from '#/core/records'
import { EDisclaimerIsFrom, EducationInfo } from '#/features/map/EducationInfo'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { ConstImages, EducationTabs } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import {
  actionSheetType,
  CustomBottomSheet,
  useCustomBottomSheet,
} from '#/ui/overlays/CustomBottomSheet'
import { ThirdPartyLogo } from '#/ui/pictures/ThirdPartyLogo'
import { ContentCard } from '#/ui/sections/ContentCard'
import { TextView } from '#/ui/text/TextView'
import { DisclaimerInfo } from './DisclaimerInfo'
import { SchoolListing } from './SchoolListing'
import { hasSchools } from './schools'

type Props = {
  schoolData: NearbySchoolLists
  educationIcon?: string
  headerTitle?: string
  containerStyle?: StyleProp<ViewStyle>
  tabViewStyle?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
  /** How many schools of a tab show until the user asks for more. */
  initalNumberOfSchools?: number
  /** Told when the user opens the rest of a tab. */
  matamoFn?: () => void
  /** Told when it closes again, which moves all that follows. */
  onPressHandle?: () => void
  /** Told when the homes in a school's catchment have been searched. */
  onClickSchoolViewButton?: (school: NearbySchoolRecord) => void
  /** Told when the page of the partner behind the data has opened. */
  onCLickonLinkMatomofn?: () => void
  /** The code of the state. */
  stateForDisclaimer?: string
}

/** Where children and adults can learn nearby. */
export function EducationCard({
  schoolData: schools,
  educationIcon = iconConstants.building08,
  headerTitle,
  containerStyle,
  tabViewStyle,
  onLayout,
  initalNumberOfSchools = 3,
  matamoFn,
  onPressHandle,
  onClickSchoolViewButton,
  onCLickonLinkMatomofn,
  stateForDisclaimer,
}: Props) {
  const [tab, setTab] = useState<string>(EducationTabs[0].value)
  const [sheet, { snapToIndex, closeSheet, onChange, setCurrentSheet }] = useCustomBottomSheet()
  if (!hasSchools(schools)) return <View style={styles.nothing} />

  const openInformation = () => {
    setCurrentSheet(actionSheetType.educationInfo)
    snapToIndex()
  }

  const openSchoolGuide = () => {
    NavigationService.navigate(RouteNames.commonWebView, { url: AppStrings.seeMoreURL })
    closeSheet()
    onCLickonLinkMatomofn?.()
  }

  return (
    <View onLayout={onLayout}>
      <ContentCard
        leftIconName={educationIcon}
        titleText={headerTitle}
        cardContainerStyle={containerStyle}
      >
        <Tabs chosen={tab} onChoose={setTab} tabStyle={tabViewStyle} />
        <SchoolListing
          key={tab}
          listingData={schools[tab]?.filter(({ full_name }) => full_name) ?? []}
          initalNumberOfSchools={initalNumberOfSchools}
          matamoShowMore={matamoFn}
          onPressHandle={onPressHandle}
          onClickSchoolViewButton={onClickSchoolViewButton}
        />
        <View style={styles.footer}>
          <ThirdPartyLogo
            imageSource={{ uri: ConstImages.goodSchools }}
            containerStyle={styles.guide}
            imageStyle={styles.guideLogo}
            onPress={openSchoolGuide}
            aria-label={AppStrings.goodSchoolGuide}
          />
          <DisclaimerInfo
            disclaimerText={AppStrings.educationInfo}
            onPress={openInformation}
            containerStyle={styles.information}
          />
        </View>
        <CustomBottomSheet
          ref={sheet}
          label={AppStrings.educationInfoTitle}
          handleSheetChanges={onChange}
        >
          <EducationInfo
            isFrom={EDisclaimerIsFrom.DETAIL}
            state={stateForDisclaimer}
            onPressGoodSchoolGuide={openSchoolGuide}
          />
        </CustomBottomSheet>
      </ContentCard>
    </View>
  )
}

type TabsProps = {
  chosen: string
  onChoose: (tab: string) => void
  tabStyle?: StyleProp<ViewStyle>
}

function Tabs({ chosen, onChoose, tabStyle }: TabsProps) {
  const strip = useRef<ScrollView>(null)
  const lefts = useRef(new Map<string, number>())

  const choose = (tab: string) => {
    onChoose(tab)
    strip.current?.scrollTo({ x: (lefts.current.get(tab) ?? 0) - 16, animated: true })
  }

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
      role="tablist"
    >
      {EducationTabs.map(({ name, value }) => (
        <View
          key={value}
          style={styles.place}
          onLayout={({ nativeEvent }) => lefts.current.set(value, nativeEvent.layout.x)}
        >
          <Touchable
            accessibilityRole="tab"
            aria-selected={value === chosen}
            style={[styles.tab, value === chosen && styles.chosenTab, tabStyle]}
            onPress={() => choose(value)}
          >
            <TextView
              title={name}
              style={[styles.tabText, value === chosen && styles.chosenText]}
            />
          </Touchable>
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  nothing: { height: 16 },
  strip: { marginTop: 16 },
  tabs: { flexGrow: 1, paddingHorizontal: 16 },
  place: { flexGrow: 1, flexDirection: 'row' },
  tab: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 12,
    borderBottomWidth: 3,
    borderColor: AppColors.transparent,
  },
  chosenTab: { borderColor: AppColors.primary },
  tabText: { fontSize: 15, lineHeight: 20, color: AppColors.iconColor },
  chosenText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, color: AppColors.blackShade1 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 16,
    marginHorizontal: 16,
  },
  information: { alignSelf: 'center' },
  guide: { marginVertical: 0 },
  guideLogo: { width: 79, height: 32 },
})
