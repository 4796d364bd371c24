import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EAnalyticsEventAction } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { useSharedService } from '#/core'
import type { ProjectDetailRecord } from '#/core/records'
import {
  type ChosenEnquiryType,
  chooseEnquiryType,
  EInquiryType,
} from '#/features/forms/enquiry-type'
import { NewDevelopmentEnquiryForm } from '#/features/forms/project/NewDevelopmentEnquiryForm'
import { ProjectPofileChild } from '#/features/map/ProjectPofileChild'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { getProjectAddress } from '#/ui/display/address-display'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { PropertyLikeBy } from '#/ui/homes/PropertyLikeBy'
import { ImageCarousel } from '#/ui/pictures/ImageCarousel'
import { useHasReached, useScrollToSection } from '#/ui/scrolling/scroll-anchors'
import { useScroll } from '#/ui/scrolling/use-scroll'
import { BuiltInSteps } from '#/ui/sections/BuiltInSteps'
import { ContentCard } from '#/ui/sections/ContentCard'
import { TextView } from '#/ui/text/TextView'
import { YoutubeVideoCard } from '../media/YoutubeVideoCard'
import { AboutProjectSection } from './AboutProjectSection'
import { ProjectActions } from './ProjectActions'
import { ProjectDescription } from './ProjectDescription'
import { ProjectDetailInspectionTimes } from './ProjectDetailInspectionTimes'
import { ProjectProfileLocation } from './ProjectProfileLocation'
import {
  ProjectChildCare,
  ProjectNearbySchool,
  ProjectSuburbInfo,
  ProjectSuburbTrend,
} from './ProjectSurroundings'
import { ProjectTeam } from './ProjectTeam'
import {
  createProjectAnalytics,
  getPageType,
  getPageUrl,
  useMapTrackMatomoEvent as trackMap,
} from './project-analytics'
import {
  getDevelopmentName,
  getDisplaySuiteAddress,
  getProjectGallery,
  getProjectImages,
  getPropertyTypesText,
  getTeamHeading,
} from './project-texts'

type Props = { projectDetail: ProjectDetailRecord; isChild: boolean }

/** The page of a new development, or of one home in it. */
export function ProjectProfileComponents({ projectDetail: project, isChild }: Props) {
  const { analyticsService } = useSharedService()
  const isSignedIn = useAppSelector(({ login }) => Boolean(login.profile.token))
  const [scrollView, scrollToPosition] = useScroll()
  const scrollToSection = useScrollToSection(scrollToPosition)
  const { hasReached: isAtForm, scrolling } = useHasReached('calculateLayoutForAgent')
  const hasPlayedVideo = useRef(false)
  const [enquiryType, setEnquiryType] = useState<ChosenEnquiryType>()

  const pageType = getPageType(isChild)
  const projectAnalytics = createProjectAnalytics(analyticsService, project, pageType)
  const report = (action: string) =>
    projectAnalytics.trackCommonEventInteraction(action, '', customUrl.projectProfileParent)

  const surroundings = { project, pageType }
  const address = getProjectAddress(project)
  const name = getDevelopmentName(project)

  const openGallery = (index: number) =>
    guard('handleImagePress', () => {
      report(EAnalyticsEventAction.ViewPhotoGallery)
      NavigationService.navigate(RouteNames.photoGallery, {
        data: {
          showEnquireButton: true,
          images: getProjectGallery(project),
          index,
          projectDetail: project,
          appsPageType: pageType,
          screenName: RouteNames.projectProfileDetails,
        },
      })
    })

  const onPlayVideo = () => {
    if (hasPlayedVideo.current) return
    hasPlayedVideo.current = true
    report(EAnalyticsEventAction.WatchVideo)
  }

  /** Each way to the form sets what the enquiry is about. */
  const openEnquiry = (type: EInquiryType, action: string, below = 0) => {
    setEnquiryType(chooseEnquiryType(type))
    scrollToSection('calculateLayoutForAgent', below)
    report(action)
  }

  const onRequestPrivateAppointment = () =>
    guard('onRequestPrivateAppointmentClick', () =>
      openEnquiry(EInquiryType.Inspection, EAnalyticsEventAction.ViewRequestPrivateAppointment),
    )

  const onPressEnquire = () =>
    requestAnimationFrame(() =>
      guard('onEmailAgentClick', () =>
        openEnquiry(EInquiryType.General, EAnalyticsEventAction.ViewEnquireNow),
      ),
    )

  /** The brochure comes by mail; what to send is chosen further down in the form. */
  const onPressDownloadBrochure = () =>
    requestAnimationFrame(() =>
      guard('onPressDownloadBrochure', () =>
        openEnquiry(EInquiryType.Brochure, EAnalyticsEventAction.ViewDownloadBrochure, 500),
      ),
    )

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView
        ref={scrollView}
        bottomOffset={24}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        bounces={false}
        {...scrolling}
        contentContainerStyle={styles.content}
      >
        <BuiltInSteps first={4}>
          <ImageCarousel
            images={getProjectImages(project)}
            recentlyAddedDate={project.updatedText}
            onHandleMatomo={() => report(EAnalyticsEventAction.PhotoCarousel)}
            navigateToGallery={openGallery}
          />
          <Header project={project} isChild={isChild} address={address} />
          {isSignedIn && <PropertyLikeBy projectDetail={project} />}
          <ProjectActions
            projectDetail={project}
            isChild={isChild}
            pageUrl={getPageUrl(pageType)}
            newDevDetailAnalyticsService={projectAnalytics}
          />
          <AboutProjectSection
            title={`About ${name}`}
            displayLocation={address}
            propertyType={getPropertyTypesText(project)}
            size={project.totalProperties ? `${project.totalProperties} properties` : undefined}
            expectedCompletion={project.completionDate}
          />
          <ProjectDescription
            heading={project.descriptionTitle ?? ''}
            description={project.description}
            scrollToPosition={scrollToPosition}
          />
          {project.brochureUrl && (
            <ContentCard leftIconName={iconConstants.download} titleText={AppStrings.brochure}>
              <Button
                buttonTitle={AppStrings.downloadBrochure}
                rightIconName={iconConstants.download}
                rightIconColor={AppColors.white}
                containerStyle={styles.brochureButton}
                onPress={onPressDownloadBrochure}
              />
            </ContentCard>
          )}
          {project.videoURL && (
            <YoutubeVideoCard
              videoURL={`https://www.youtube.com/embed/${project.videoURL}`}
              handleVideo={onPlayVideo}
            />
          )}
          <ProjectDetailInspectionTimes
            title="Display Suite"
            address={getDisplaySuiteAddress(project)}
            listingDetail={project}
            onRequestPrivateAppointment={onRequestPrivateAppointment}
            newDevDetailAnalyticsService={projectAnalytics}
          />
          {project.properties?.some(({ isHidden }) => !isHidden) ? (
            <ContentCard leftIconName={iconConstants.home} titleText={`Properties in ${name}`}>
              <TextView
                title="Showing all properties in this development."
                containerStyle={styles.homesText}
              />
              <ProjectPofileChild properties={project.properties} />
            </ContentCard>
          ) : null}
          {project.suppliers?.length ? (
            <ProjectTeam heading={getTeamHeading(name)} suppliers={project.suppliers} />
          ) : null}
          <ProjectProfileLocation
            staticMapUrl={project.staticMapUrl}
            location={project.location}
            address={address}
            onMoveMap={() => trackMap(project, pageType, AppStrings.viewMap)}
            onTurnSatellite={() => trackMap(project, pageType, AppStrings.viewNearMapSatellite)}
          />
          <ProjectNearbySchool {...surroundings} scrollToPosition={scrollToPosition} />
          <ProjectChildCare {...surroundings} scrollToPosition={scrollToPosition} />
          <ProjectSuburbTrend {...surroundings} />
          <ProjectSuburbInfo {...surroundings} />
          <NewDevelopmentEnquiryForm
            projectDetail={project}
            appsPageType={pageType}
            selectedDevelopmentEnquiryType={enquiryType}
          />
        </BuiltInSteps>
      </KeyboardAwareScrollView>
      {!isAtForm && (
        <Button
          isFloatingButton
          buttonTitle={AppStrings.enquire}
          activeOpacity={0.8}
          onPress={onPressEnquire}
        />
      )}
    </View>
  )
}

type HeaderProps = { project: ProjectDetailRecord; isChild: boolean; address: string }

const Header = ({ project, isChild, address }: HeaderProps) => (
  <View style={styles.header}>
    <TextView
      title={isChild ? project.parentTitle : project.title}
      style={styles.title}
      role="heading"
    />
    <TextView title={address} style={styles.address} />
    <AccommodationCard
      iconSize={24}
      bedIcon={iconConstants.bedLarge}
      bathIcon={iconConstants.bathLarge}
      carIcon={iconConstants.carLarge}
      landIcon={iconConstants.sqmtLarge}
      studyRoomIcon={iconConstants.studyRoomLarge}
      data={{
        bedCount: project.bedroomText,
        bathCount: project.bathroomText,
        carCount: project.carparkText,
        studyrooms: project.studyroomText,
        landSize: project.landSize,
        landSizeSystem: project.landSizeSystem ?? '',
      }}
    />
    {!project.isPriceHidden && <TextView title={project.priceText} style={styles.price} />}
  </View>
)

const guard = (name: string, handler: () => unknown) =>
  guarded(`/ProjectProfileComponents/${name}`, handler)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  /** Keeps the end of the page clear of the floating button. */
  content: { paddingBottom: 70 },
  header: { gap: 12, paddingHorizontal: 16, paddingTop: 24, backgroundColor: AppColors.white },
  title: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 24,
    lineHeight: 32,
    letterSpacing: -0.04,
  },
  address: { fontSize: 16, lineHeight: 22 },
  price: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, lineHeight: 24 },
  brochureButton: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: 8,
    marginTop: 24,
    marginHorizontal: 16,
  },
  homesText: { marginTop: 16, marginHorizontal: 16 },
})
