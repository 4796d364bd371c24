import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { LatestNews } from '#/features/home/LatestNews'
import { useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/pictures/Icon'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { Breathing } from '#/ui/states/Breathing'
import { FailedPage } from '#/ui/states/FailedPage'
import { TextView } from '#/ui/text/TextView'
import { myPropertyCardWidth } from './MyPropertyCard'
import { Search } from './Search'
import { TrackPropertiesList } from './TrackPropertiesList'
import { TrackPropertiesTools } from './TrackPropertiesTools'
import { trackPropertiesHomePageView } from './tracked-property-analytics'
import { useTrackedProperties } from './use-tracked-properties'

/** The homes whose value the user follows, and the search for further ones. */
export function MyTrackedProperties() {
  const isFocused = useIsFocused()
  const isSignedIn = useAppSelector(({ login }) => Boolean(login.profile.token))
  const { trackedProperties, articles, isLoading, hasFailed, changes, load } =
    useTrackedProperties('MyTrackedProperties')
  const isShown = isFocused && isSignedIn
  useStatusBarEffect(false)

  const refresh = useEffectEvent(load)
  // biome-ignore lint/correctness/useExhaustiveDependencies(changes): a late one is read as well
  useEffect(() => {
    if (isShown) refresh()
  }, [isShown, changes])

  useEffect(() => {
    if (isShown) trackPropertiesHomePageView()
  }, [isShown])

  const renderHomes = () => {
    if (trackedProperties?.length) {
      return <TrackPropertiesList trackedProperties={trackedProperties} />
    }
    if (isLoading) return <MyPropertiesSkeleton />
    return hasFailed ? (
      <FailedPage title="Your tracked properties could not be loaded." onTryAgain={load} />
    ) : (
      <NothingTracked />
    )
  }

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
    >
      <Search />
      {renderHomes()}
      <TrackPropertiesTools />
      <LatestNews LatestNewsData={articles} listHeading={AppStrings.latestPropertyNews} />
    </ScrollView>
  )
}

const NothingTracked = () => (
  <View style={styles.message}>
    <Icon iconName={iconConstants.priceTrendPrimary} size={64} color={AppColors.primary} />
    <TextView title={AppStrings.notTrackingYet} style={styles.messageTitle} role="heading" />
    <TextView title={AppStrings.notTrackingYetDesc} style={styles.messageText} />
  </View>
)

export const MyPropertiesSkeleton = () => (
  <Breathing style={styles.skeleton}>
    <View style={[styles.bar, styles.headingBar]} />
    <View style={styles.cards}>
      {[0, 1, 2].map((card) => (
        <View key={card} style={styles.card}>
          <View style={styles.picture} />
          <View style={[styles.bar, { width: '100%' }]} />
          <View style={[styles.bar, { width: '80%' }]} />
          <View style={[styles.bar, { width: '60%' }]} />
        </View>
      ))}
    </View>
  </Breathing>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  content: { paddingBottom: 24 },
  message: { alignItems: 'center', gap: 12, paddingHorizontal: 32, paddingVertical: 24 },
  messageTitle: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 24,
    lineHeight: 30,
    textAlign: 'center',
  },
  messageText: {
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: AppColors.iconColor,
  },
  skeleton: { gap: 16, marginTop: 20, paddingLeft: 16, overflow: 'hidden' },
  cards: { flexDirection: 'row', gap: 16 },
  // As high as the cards, so that what follows stays in its place.
  card: { width: myPropertyCardWidth, height: 384, gap: 12 },
  picture: { height: 200, borderRadius: 12, backgroundColor: AppColors.grayShade1 },
  bar: { height: 14, borderRadius: 4, backgroundColor: AppColors.grayShade1 },
  headingBar: { width: '60%', height: 24 },
})
