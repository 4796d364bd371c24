import { type RouteProp, useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import {
  Gallery,
  type GalleryRefType,
  type PanGestureEvent,
  type Size,
  stackTransition,
} from 'react-native-zoom-toolkit'
import { EAnalyticsEventAction } from '#/analytics/events'
import { useSharedService } from '#/core'
import type { ListingDetailRecord } from '#/core/records'
import { chooseEnquiryType, EInquiryType } from '#/features/forms/enquiry-type'
import { FORM_NAMES, type FormId } from '#/features/forms/form-names'
import { detailPageAdditionalListTrackEvent } from '#/features/search/listing-events'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { HEIGHT, WIDTH } from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { TextView } from '#/ui/text/TextView'
import { viewGalleryEmailAgentTrackEvent } from '../listing-analytics'
import { GalleryImageItem } from './GalleryImageItem'
import { type GalleryData, trackPageChange, trackProjectEvent } from './gallery-events'

export type PhotoGalleryParams = { data: GalleryData }

type Routes = { [RouteNames.photoGallery]: PhotoGalleryParams }

/** All pictures of a property, one at a time on the whole screen. */
export function PhotoGallery() {
  const { data } = useRoute<RouteProp<Routes>>().params
  const { analyticsService } = useSharedService()
  useStatusBarEffect(false)

  const images = data.images ?? []
  const last = images.length - 1
  const pager = useRef<GalleryRefType>(null)
  const [area, setArea] = useState<Size<number>>({ width: WIDTH, height: HEIGHT })
  const [page, setPage] = useState(data.index)
  // The pager keeps the first callback it is given, which would remember the first page for ever.
  const shownPage = useRef(data.index)

  const show = (index: number) => {
    shownPage.current = index
    setPage(index)
  }

  const onIndexChange = (index: number) =>
    guarded('/PhotoGallery/onIndexChange', () => {
      const reached = Math.min(Math.max(index, 0), last)
      if (reached === shownPage.current) return
      show(reached)
      trackPageChange(data, reached, analyticsService)
    })

  /** The pager itself takes only the quickest flicks for a swipe, and returns after all others. */
  const onPanEnd = ({ translationX, velocityX, velocityY }: PanGestureEvent) => {
    const isSwipe = Math.abs(velocityX) > Math.max(slowestSwipe, Math.abs(velocityY))
    const isZoomed = pager.current?.getState().scale !== 1
    if (!isSwipe || isZoomed || translationX * velocityX < 0) return
    const next = shownPage.current + (velocityX < 0 ? 1 : -1)
    if (next >= 0 && next <= last) pager.current?.setIndex(next)
  }

  const onTap = (index: number) => {
    if (index !== last || images[last]?.type !== 'PropertyReview') return
    if (!('propertyData' in data)) return
    openForm(FORM_NAMES.PROPERTY_REVIEW_FORM, { propertyDetail: data.propertyData })
    detailPageAdditionalListTrackEvent(
      data.propertyData,
      AppStrings.clickPopupPropertyReviewEventAction,
    )
  }

  if (images.length === 0) return <View style={styles.screen} />
  return (
    <View style={styles.screen}>
      <Header count={images.length} selected={page} />
      <View style={styles.pager} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
        <Gallery
          ref={pager}
          data={images}
          keyExtractor={(item, index) => `${item?.imageSource}-${index}`}
          renderItem={(item, index) => (
            <GalleryImageItem
              url={item?.imageSource}
              area={area}
              isFirst={index === data.index}
              label={`Picture ${index + 1} of ${images.length}`}
            />
          )}
          initialIndex={data.index}
          maxScale={3}
          tapOnEdgeToItem={false}
          customTransition={stackTransition}
          onIndexChange={onIndexChange}
          onPanEnd={onPanEnd}
          onTap={(_, index) => onTap(index)}
        />
      </View>
      <Buttons
        data={data}
        onPressFloorPlan={(index) => {
          pager.current?.setIndex(index)
          show(index)
        }}
      />
    </View>
  )
}

/** In points a second. */
const slowestSwipe = 200

const Header = ({ count, selected }: { count: number; selected: number }) => {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.header, { paddingTop: top + 12 }]}>
      <Touchable
        style={styles.back}
        onPress={() => guarded('/PhotoGallery/Header/onPress', () => NavigationService.goBack())}
      >
        <Icon iconName={iconConstants.chevronleft} size={20} />
        <TextView title={AppStrings.backToListing} style={styles.text} numberOfLines={1} />
      </Touchable>
      <TextView title={`${selected + 1}/${count}`} style={styles.text} />
    </View>
  )
}

type ButtonsProps = { data: GalleryData; onPressFloorPlan: (index: number) => void }

/** What the page that opened the gallery offers beside its pictures. */
function Buttons({ data, onPressFloorPlan }: ButtonsProps) {
  if (data.screenName === RouteNames.projectProfileDetails) {
    return data.showEnquireButton ? <EnquireAboutProject data={data} /> : null
  }
  if (data.screenName !== RouteNames.listingDetails) return null
  const { propertyData: listing, floorplanOptions, showEnquireButton } = data

  const showFloorPlan = (index: number) =>
    guarded('/PhotoGallery/onFloorPlanClick', () => {
      onPressFloorPlan(index)
      detailPageAdditionalListTrackEvent(listing, AppStrings.ClickGalleryFloorPlanEventAction)
      detailPageAdditionalListTrackEvent(listing, AppStrings.viewFloorPlanEventAction)
    })

  return (
    <View style={styles.buttons}>
      {floorplanOptions?.isDisplayButton && (
        <Button
          buttonTitle={AppStrings.floorplan}
          containerStyle={[styles.button, styles.darkButton]}
          onPress={() => showFloorPlan(floorplanOptions.imageIndex)}
        />
      )}
      {showEnquireButton && <EmailAgent propertyDetail={listing} />}
    </View>
  )
}

function EmailAgent({ propertyDetail }: { propertyDetail: ListingDetailRecord }) {
  const onPress = () => {
    openForm(FORM_NAMES.LISTING_EMAIL_AGENT, {
      isFromPhotoGallery: true,
      containerStyle: { paddingBottom: 0, marginTop: 0 },
      propertyDetail,
    })
    viewGalleryEmailAgentTrackEvent(propertyDetail)
  }

  return (
    <Button buttonTitle={AppStrings.enquireNow} containerStyle={styles.button} onPress={onPress} />
  )
}

type ProjectGallery = Extract<GalleryData, { projectDetail: unknown }>

function EnquireAboutProject({ data }: { data: ProjectGallery }) {
  const { analyticsService } = useSharedService()

  const onPress = () =>
    requestAnimationFrame(() =>
      guarded('/PhotoGallery/onClickShowEnquiryForm', () => {
        trackProjectEvent(data, EAnalyticsEventAction.ViewEnquireNow, analyticsService)
        openForm(FORM_NAMES.NEW_DEVELOPMENT_ENQUIRY_FORM, {
          projectDetail: data.projectDetail,
          appsPageType: data.appsPageType,
          selectedDevelopmentEnquiryType: chooseEnquiryType(EInquiryType.General),
          containerStyle: { paddingBottom: 0 },
        })
      }),
    )

  return <StickyAgentCard onEmailAgentClick={onPress} />
}

const StickyAgentCard = ({ onEmailAgentClick }: { onEmailAgentClick: () => void }) => (
  <Button
    buttonTitle={AppStrings.enquireNow}
    containerStyle={styles.projectButton}
    onPress={onEmailAgentClick}
  />
)

const openForm = (formId: FormId, formProps: object) =>
  NavigationService.navigate(RouteNames.formRenderer, { formId, formProps })

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  back: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 },
  text: { fontSize: 16, lineHeight: 20 },
  pager: { flex: 1, overflow: 'hidden' },
  buttons: { flexDirection: 'row', gap: 12, padding: 16, backgroundColor: AppColors.white },
  button: { flex: 1, justifyContent: 'center', height: 48 },
  darkButton: { borderColor: AppColors.darkColor, backgroundColor: AppColors.darkColor },
  projectButton: {
    width: '90%',
    alignSelf: 'center',
    justifyContent: 'center',
    height: 48,
    marginVertical: 16,
  },
})
