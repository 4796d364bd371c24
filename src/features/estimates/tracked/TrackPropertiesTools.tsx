import { FORM_NAMES } from '#/features/forms/form-names'
import { ToolCard, toolCardWidth } from '#/features/home/ToolCard'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { ConstImages } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { CardRow } from '#/ui/scrolling/CardRow'
import { HomeSection } from '#/ui/sections/HomeSection'

/** What else an owner may want to do. */
export const TrackPropertiesTools = () => (
  <HomeSection heading={AppStrings.myPropertiesToolkit}>
    <CardRow
      data={tools}
      getKey={({ title }) => title}
      cardWidth={toolCardWidth}
      gap={24}
      renderCard={({ title, picture, open }) => (
        <ToolCard title={title} picture={picture} onPress={open} />
      )}
    />
  </HomeSection>
)

const tools = [
  {
    title: 'Get a free appraisal',
    picture: ConstImages.priceEstimator,
    open: () =>
      NavigationService.navigate(RouteNames.formRenderer, {
        formId: FORM_NAMES.BASIC_APPRAISAL_FORM,
        formProps: {},
      }),
  },
  {
    title: 'Find a local agent',
    picture: ConstImages.findAnAgent,
    open: () => NavigationService.navigate(RouteNames.findAnAgentHome),
  },
  {
    title: 'Explore locations',
    picture: ConstImages.exploreLocation,
    open: () => NavigationService.navigate(RouteNames.locationScreen),
  },
]
