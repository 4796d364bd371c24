import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { ScrollAnchors } from '#/ui/scrolling/scroll-anchors'
import { FailedPage } from '#/ui/states/FailedPage'
import { ScreenLoadingSkeleton } from '#/ui/states/ScreenLoadingSkeleton'
import { ProjectProfileComponents } from './ProjectProfileComponents'
import { type ProjectProfileParams, useProject } from './use-project'

type Routes = { [RouteNames.projectProfileDetails]: ProjectProfileParams | undefined }

/** One new development, or one home in it. */
export function ProjectProfileDetails() {
  const { params } = useRoute<RouteProp<Routes>>()
  useStatusBarEffect(false)
  // Another development in the same screen is another page.
  return <ProjectPage key={JSON.stringify(params)} {...params} />
}

function ProjectPage(params: ProjectProfileParams) {
  const { project, hasFailed, tryAgain } = useProject(params)

  return (
    <View style={styles.screen}>
      {project && (
        <ScrollAnchors>
          <ProjectProfileComponents projectDetail={project} isChild={params.isChild === true} />
        </ScrollAnchors>
      )}
      {hasFailed && !project && (
        <FailedPage onTryAgain={tryAgain} containerStyle={styles.failure} />
      )}
      {!project && !hasFailed && (
        <ScreenLoadingSkeleton width="full" skeletonHeights={[225, 8, 8, 6, 8, 16, 220]} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  failure: { flex: 1 },
})
