import { memo, useEffect, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { EListingCategory } from '#/core'
import { affordabilityPriceMinMax } from '#/features/affordability/budget'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { ConstImages, homeImageHeight, WIDTH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { numberWithCommas } from '#/ui/display/formats'
import { Icon } from '#/ui/pictures/Icon'
import { TintedPicture } from '#/ui/pictures/TintedPicture'
import { KorText } from '#/ui/text/KorText'
import { type BudgetField, BudgetModal } from './BudgetModal'
import { HomeSearch } from './HomeSearch'
import { saveSelectedProperty, toggleSearchModal } from './home-slice'

const homeTopTabs = [AppStrings.locationTab, AppStrings.budget, AppStrings.estimate] as const
export type HomeTopTab = (typeof homeTopTabs)[number]

type Props = {
  saleMethod: EListingCategory
  onChangeSaleMethod: (saleMethod: EListingCategory) => void
  activeTopTab: HomeTopTab
  setActiveTopTab: (tab: HomeTopTab) => void
}

/** The picture on top of the home screen and the card in which every search begins. */
export const AiFirstHomeHeader = memo(function AiFirstHomeHeader({
  saleMethod,
  onChangeSaleMethod,
  activeTopTab,
  setActiveTopTab,
}: Props) {
  const dispatch = useAppDispatch()
  const { top } = useSafeAreaInsets()
  const { fontScale } = useWindowDimensions()

  // biome-ignore lint/correctness/useExhaustiveDependencies(saleMethod): places are chosen per method
  useEffect(() => {
    dispatch(saveSelectedProperty([]))
  }, [saleMethod, dispatch])

  const openTab = (tab: HomeTopTab) => {
    setActiveTopTab(tab)
    if (tab === AppStrings.locationTab) onChangeSaleMethod(EListingCategory.buy)
    if (tab === AppStrings.estimate) onChangeSaleMethod(EListingCategory.estimate)
  }

  const isEstimate = saleMethod === EListingCategory.estimate
  const placeholder = isEstimate
    ? AppStrings.homeAddressPlaceholder
    : AppStrings.homeHeaderPlaceholder

  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <TintedPicture uri={backgrounds[saleMethod]} style={styles.background} />
      <KorText text={AppStrings.homeHeading} style={styles.heading} role="heading" />
      <KorText text={AppStrings.homeSubHeading} style={styles.subHeading} />
      <View style={[styles.card, { marginTop: fontScale > 1.2 ? 16 : 32 }]}>
        <TopTabs active={activeTopTab} onPress={openTab} />
        <View style={styles.body}>
          {activeTopTab === AppStrings.locationTab && (
            <SaleMethods active={saleMethod} onPress={onChangeSaleMethod} />
          )}
          {activeTopTab === AppStrings.budget ? (
            <Budget />
          ) : (
            <Touchable style={styles.searchBar} onPress={() => dispatch(toggleSearchModal(true))}>
              <Icon
                iconName={isEstimate ? iconConstants.markerpin04 : iconConstants.addressSearch}
                size={24}
                color={AppColors.iconColor}
              />
              <KorText
                text={placeholder}
                style={styles.placeholder}
                containerStyle={styles.shrinking}
                numberOfLines={1}
              />
            </Touchable>
          )}
        </View>
      </View>
      <HomeSearch saleMethod={saleMethod} placeholder={placeholder} />
    </View>
  )
})

const backgrounds: Record<EListingCategory, string> = {
  [EListingCategory.buy]: ConstImages.homeBackgroundImage,
  [EListingCategory.rent]: ConstImages.rentBackgroundImage,
  [EListingCategory.sold]: ConstImages.soldBackgroundImage,
  [EListingCategory.estimate]: ConstImages.propertyHeaderImage,
}

/** "Estimate" would be cut beyond it. */
const largestTabScale = (WIDTH - 48) / homeTopTabs.length / 68

type TopTabsProps = { active: HomeTopTab; onPress: (tab: HomeTopTab) => void }

const TopTabs = ({ active, onPress }: TopTabsProps) => (
  <View style={styles.topTabs} role="tablist">
    {homeTopTabs.map((tab) => (
      <Touchable
        key={tab}
        accessibilityRole="tab"
        aria-selected={tab === active}
        style={[styles.topTab, tab === active && styles.activeTopTab]}
        onPress={() => onPress(tab)}
      >
        <KorText
          text={tab}
          style={[styles.topTabText, tab === active && styles.activeTopTabText]}
          numberOfLines={1}
          maxFontSizeMultiplier={largestTabScale}
        />
      </Touchable>
    ))}
  </View>
)

const saleMethods = [EListingCategory.buy, EListingCategory.rent, EListingCategory.sold]

type SaleMethodsProps = {
  active: EListingCategory
  onPress: (saleMethod: EListingCategory) => void
}

const SaleMethods = ({ active, onPress }: SaleMethodsProps) => (
  <View style={styles.saleMethods} role="radiogroup">
    {saleMethods.map((saleMethod) => (
      <Touchable
        key={saleMethod}
        accessibilityRole="radio"
        aria-checked={saleMethod === active}
        style={[styles.saleMethod, saleMethod === active && styles.activeSaleMethod]}
        onPress={() => onPress(saleMethod)}
      >
        <KorText
          text={saleMethod}
          style={[styles.saleMethodText, saleMethod === active && styles.activeSaleMethodText]}
        />
      </Touchable>
    ))}
  </View>
)

function Budget() {
  const [field, setField] = useState<BudgetField>()
  return (
    <>
      <KorText text={AppStrings.homeBudgetPlaceholder} style={styles.budgetPrompt} />
      <View style={styles.budgetBoxes}>
        {(['min', 'max'] as const).map((bound) => (
          <Touchable
            key={bound}
            aria-label={bound === 'min' ? AppStrings.minLabel : AppStrings.maxLabel}
            style={styles.budgetBox}
            onPress={() => setField(bound)}
          >
            <KorText
              text={`$ ${numberWithCommas(affordabilityPriceMinMax[bound])}`}
              style={styles.placeholder}
              numberOfLines={1}
            />
          </Touchable>
        ))}
      </View>
      <BudgetModal
        isVisible={field !== undefined}
        focusField={field}
        onCloseModal={() => setField(undefined)}
      />
    </>
  )
}

export const imageHeight = homeImageHeight + 50

const searchBox = {
  height: 50,
  paddingHorizontal: 12,
  borderWidth: 1,
  borderRadius: 10,
  borderColor: AppColors.border,
  backgroundColor: AppColors.white,
} as const

const styles = StyleSheet.create({
  // Never lower than its picture, whatever the tab shows.
  header: { minHeight: imageHeight, paddingHorizontal: 16 },
  background: { position: 'absolute', top: 0, left: 0, right: 0, height: imageHeight },
  heading: {
    marginTop: 32,
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    color: AppColors.white,
  },
  subHeading: {
    marginTop: 4,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: AppColors.white,
  },
  card: {
    borderRadius: 16,
    backgroundColor: AppColors.white,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)',
  },
  topTabs: {
    flexDirection: 'row',
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: AppColors.dividerColor,
  },
  topTab: {
    flex: 1,
    alignItems: 'center',
    paddingTop: 16,
    paddingBottom: 10,
    borderBottomWidth: 4,
    borderBottomColor: AppColors.transparent,
  },
  activeTopTab: { borderBottomColor: AppColors.primary },
  topTabText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, color: AppColors.iconColor },
  activeTopTabText: { color: AppColors.primary },
  body: { padding: 16, gap: 12 },
  saleMethods: { flexDirection: 'row', gap: 8 },
  saleMethod: { paddingHorizontal: 16, paddingVertical: 8, borderRadius: 100 },
  activeSaleMethod: { backgroundColor: AppColors.primary },
  saleMethodText: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.blackShade1,
  },
  activeSaleMethodText: { color: AppColors.white },
  searchBar: { ...searchBox, flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  placeholder: { fontSize: 16, lineHeight: 22, color: AppColors.placeholderColor },
  budgetPrompt: { fontSize: 14, lineHeight: 20, color: AppColors.blackShade1 },
  budgetBoxes: { flexDirection: 'row', gap: 12 },
  budgetBox: { ...searchBox, flex: 1, justifyContent: 'center' },
})
