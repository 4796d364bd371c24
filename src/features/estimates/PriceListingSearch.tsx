import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/pictures/Icon'
import { TintedPicture } from '#/ui/pictures/TintedPicture'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { SidewaysStrip } from '#/ui/scrolling/SidewaysStrip'
import { FaqAccordion } from '#/ui/sections/FaqAccordion'
import { TextView } from '#/ui/text/TextView'
import { EstimationSearch } from './EstimationSearch'
import { priceListingPageViewPost } from './estimate-analytics'
import { emptyAddress, getSelectedSearchInfo, priceEstimateFAQ } from './estimation-slice'

/** Where the way to an estimate begins: what estimates are good for, and the search for an address. */
export function PriceListingSearch() {
  const dispatch = useAppDispatch()
  const questions = useAppSelector(({ estimation }) => estimation.priceEstimateFAQ)
  useStatusBarEffect(false)

  useFocusEffect(
    useCallback(() => {
      dispatch(getSelectedSearchInfo(emptyAddress))
      dispatch(priceEstimateFAQ())
      priceListingPageViewPost()
    }, [dispatch]),
  )

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      bounces={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
    >
      <Header />
      <View>
        <TextView title={AppStrings.howItWorks} style={styles.heading} role="heading" />
        <PriceEstimationTiles arrayData={tiles} />
      </View>
      {questions.length > 0 && (
        <View style={styles.questions}>
          <FaqAccordion faqTitle={AppStrings.faqtext} questions={questions} />
        </View>
      )}
    </ScrollView>
  )
}

const Header = () => (
  <View style={styles.header}>
    <TintedPicture uri={ConstImages.propertyHeaderImage} style={StyleSheet.absoluteFill} />
    <View style={styles.titles}>
      <TextView title={AppStrings.estimatePropertyHeading} style={styles.title} role="heading" />
      <TextView title={AppStrings.estimationHeader} style={styles.subtitle} />
    </View>
    <View style={styles.searchBox}>
      <EstimationSearch
        placeHolder={AppStrings.searchAddress}
        isLinkToAffordabilitySearch
        listViewSearchContainer={styles.searchBar}
        searchText={styles.searchText}
      />
    </View>
  </View>
)

type Tile = { id: number; icon: string; iconSize: number; title: string; text: string }

const tiles: Tile[] = [
  {
    id: 1,
    icon: iconConstants.budgetHome,
    iconSize: 28,
    title: 'Value',
    text: 'Follow your property to stay updated on it’s estimated value.',
  },
  {
    id: 2,
    icon: iconConstants.search,
    iconSize: 28,
    title: 'Research',
    text: 'Monitor the market to make informed property decisions.',
  },
  {
    id: 3,
    icon: iconConstants.heartHands,
    iconSize: 30,
    title: 'Speak',
    text: 'Connect with a local expert for a free property appraisal.',
  },
]

const PriceEstimationTiles = ({ arrayData }: { arrayData: readonly Tile[] }) => (
  <SidewaysStrip aria-label="How it works" contentContainerStyle={styles.tiles}>
    {arrayData.map(({ id, icon, iconSize, title, text }) => (
      <View key={id} style={styles.tile}>
        <Icon iconName={icon} size={iconSize} color={AppColors.primary} />
        <TextView title={title} style={styles.tileTitle} numberOfLines={1} />
        <TextView title={text} style={styles.tileText} />
      </View>
    ))}
  </SidewaysStrip>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  content: { gap: 24, paddingBottom: 32 },
  header: { minHeight: 310, paddingTop: 40, paddingBottom: 24, paddingHorizontal: 10 },
  titles: { gap: 8, marginBottom: 32 },
  title: {
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 30,
    lineHeight: 38,
    textAlign: 'center',
    color: AppColors.white,
  },
  subtitle: { fontSize: 18, lineHeight: 24, textAlign: 'center', color: AppColors.white },
  searchBox: {
    gap: 12,
    padding: 16,
    borderRadius: 10,
    backgroundColor: AppColors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.2)',
  },
  searchBar: { borderWidth: 0, backgroundColor: AppColors.whiteShade1 },
  searchText: { fontSize: 14, lineHeight: 20 },
  heading: {
    marginHorizontal: 16,
    marginBottom: 12,
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 18,
    lineHeight: 24,
  },
  tiles: { gap: 12, paddingHorizontal: 16, paddingBottom: 4 },
  tile: {
    width: 250,
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: AppColors.white,
  },
  tileTitle: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 18, lineHeight: 24 },
  tileText: { lineHeight: 22, color: AppColors.iconColor },
  questions: { padding: 16, backgroundColor: AppColors.white },
})
