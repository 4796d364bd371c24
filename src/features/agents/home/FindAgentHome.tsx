/*
 * Builds the landing screen for finding an agent: a hero with a search box, two cards leading to
 * the price search and the appraisal form, a row of articles and the news card. Search state in
 * the store is put back whenever the screen gains focus, while the only local state says whether
 * the search modal is open. The hero's search box is not an input: pressing it opens
 * `AgentAgencyAutoComplete`, which gets the same state setter to report changes. Each of the two
 * cards runs a handler that schedules a navigation and records an event.
 */
import { useFocusEffect } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useCallback, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { EAgentAgencyTab, FindAgentAnalyticsService, useSharedService } from '#/core'
import { FORM_NAMES } from '#/features/forms/form-names'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { Image } from '#/ui/pictures/Image'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { TextView } from '#/ui/text/TextView'
import { resetFilters } from '../agency-filter-slice'
import { setFindAgentActiveTab, updateAgentSelectedSearch } from '../find-agent-slice'
import { SearchTools } from '../SearchTools'
import { SubscribeForNews } from '../SubscribeForNews'
import { AgentAgencyAutoComplete } from '../search/AgentAgencyAutoComplete'
import { agentHomeScreenPageView, orbelViewAppraisalNowTrackEvent } from './agent-home-analytics'
import { LatestArticles } from './LatestArticles'

/** Where the way to an agent begins. Each visit starts without a place and without a filter. */
export function FindAgentHome() {
  const dispatch = useAppDispatch()
  const { analyticsService } = useSharedService()
  const [showModal, setShowModal] = useState(false)
  useStatusBarEffect(false)

  // Runs on the first focus and on every return, whereas a plain effect would not run again for a
  // screen that stayed mounted beneath another. The `useCallback` is needed: a new function on
  // each render would start the effect again, so merely opening the modal would reset the filter
  // and count another page view.
  useFocusEffect(
    useCallback(() => {
      // Someone who picked a suburb, another tab and some property types, went on to another
      // screen and came back finds no place, the AGENT tab and the default filter. The suggestions
      // in `uiSearch` are not touched by these actions.
      dispatch(updateAgentSelectedSearch([]))
      dispatch(setFindAgentActiveTab(EAgentAgencyTab.AGENT))
      agentHomeScreenPageView()
      dispatch(resetFilters())
    }, [dispatch]),
  )

  // The navigation waits for the next animation frame, so the event, though written second, is
  // recorded first, while this screen is still in front.
  const openEstimates = () => {
    requestAnimationFrame(() => NavigationService.navigate(RouteNames.priceListingSearch))
    new FindAgentAnalyticsService(analyticsService).trackSearchAddress({}, customUrl.agentDetail)
  }

  // Same order as above: the event goes out before the scheduled navigation. `formId` selects the
  // form for the shared form route, and `formProps` is empty because this screen has no agent
  // chosen that it could hand over.
  const openAppraisal = () => {
    requestAnimationFrame(() =>
      NavigationService.navigate(RouteNames.formRenderer, {
        formId: FORM_NAMES.BASIC_APPRAISAL_FORM,
        formProps: {},
      }),
    )
    orbelViewAppraisalNowTrackEvent()
  }

  // The modal stands beside the scroll view, not inside it, so it does not scroll with the page.
  // It is rendered at all times and told by `showModal` whether to appear.
  return (
    <View style={styles.screen}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <HeroContainer
          title={AppStrings.findTheRightAgent}
          subTitle={AppStrings.findTheRightAgentSubHeading}
          bgImage={{ uri: ConstImages.findAgentSearchImage }}
          placeHolder={AppStrings.searchBySuburbAgencyOrAgent}
          onPressSearch={() => setShowModal(true)}
        />
        <View style={styles.cards}>
          <SearchTools
            item={{
              title: AppStrings.propertyEstimation,
              description: AppStrings.propertyEstimationDescription,
              icon: { uri: ConstImages.propertyEstimate },
              buttonTitle: AppStrings.searchAddressTitle,
              onPress: openEstimates,
            }}
          />
          <SearchTools
            item={{
              title: AppStrings.freeAppraisalTitle,
              description: AppStrings.freeAppraisalDescription,
              icon: { uri: ConstImages.freeAppraisal },
              buttonTitle: AppStrings.connectWithAnExpert,
              onPress: openAppraisal,
            }}
          />
        </View>
        <LatestArticles />
        <View style={styles.cards}>
          <SubscribeForNews />
        </View>
      </ScrollView>
      <AgentAgencyAutoComplete showModal={showModal} onToggleModal={setShowModal} />
    </View>
  )
}

type HeroProps = {
  title: string
  subTitle: string
  bgImage: { uri: string }
  placeHolder: string
  onPressSearch: () => void
}

/**
 * Children are painted in order: the picture, the gradient over it, then the texts and the search
 * box. With the first two swapped, the picture would cover the gradient. Both are positioned
 * absolutely and take no room in the layout, so the hero's height comes from its texts and the
 * search box, with 300 as the minimum.
 */
const HeroContainer = ({ title, subTitle, bgImage, placeHolder, onPressSearch }: HeroProps) => (
  <View style={styles.hero}>
    <Image source={bgImage} contentFit="cover" transition={200} style={StyleSheet.absoluteFill} />
    <LinearGradient
      colors={[AppColors.blackGradient5, AppColors.blackGradient3]}
      locations={[0.4, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={StyleSheet.absoluteFill}
    />
    <TextView title={title} style={styles.title} role="heading" />
    <TextView title={subTitle} style={styles.subTitle} />
    <Touchable style={styles.searchBox} activeOpacity={0.8} onPress={onPressSearch}>
      <View style={styles.searchField}>
        <Icon iconName={iconConstants.searchIcon} size={20} color={AppColors.iconColor} />
        <TextView
          title={placeHolder}
          containerStyle={styles.placeholderBox}
          style={styles.placeholder}
        />
      </View>
    </Touchable>
  </View>
)

/**
 * The search box is at least 48 + 2 × 12 = 72 high, from the field's minimum and the padding
 * around it. Minimum heights rather than fixed ones let the hero and the field grow with larger
 * system fonts.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  hero: { minHeight: 300, justifyContent: 'center', gap: 8, padding: 16 },
  title: {
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 32,
    lineHeight: 40,
    textAlign: 'center',
    color: AppColors.white,
  },
  subTitle: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 20,
    lineHeight: 26,
    textAlign: 'center',
    color: AppColors.white,
  },
  searchBox: { marginTop: 16, padding: 12, borderRadius: 12, backgroundColor: AppColors.white },
  searchField: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: AppColors.whiteShade1,
  },
  placeholderBox: { flex: 1 },
  placeholder: { fontSize: 16, lineHeight: 22, color: AppColors.placeholderColor },
  cards: { gap: 16, padding: 16 },
})
