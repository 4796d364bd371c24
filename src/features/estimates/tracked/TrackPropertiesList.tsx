import { AppStrings } from '#/theme/strings'
import { CardRow } from '#/ui/scrolling/CardRow'
import { HomeSection } from '#/ui/sections/HomeSection'
import { MyPropertyCard, myPropertyCardWidth } from './MyPropertyCard'
import type { TrackedPropertyRecord } from './tracked-property-record'

type Props = {
  title?: string
  trackedProperties?: readonly TrackedPropertyRecord[]
  onNavigateToDetails?: () => void
}

/** The homes that the user tracks, side by side. */
export const TrackPropertiesList = ({
  title = AppStrings.trackedProperties,
  trackedProperties = [],
  onNavigateToDetails,
}: Props) =>
  trackedProperties.length > 0 && (
    <HomeSection heading={title}>
      <CardRow
        data={trackedProperties}
        getKey={({ trackId }, index) => String(trackId ?? index)}
        cardWidth={myPropertyCardWidth}
        gap={16}
        renderCard={(home) => (
          <MyPropertyCard propertyDetails={home} onNavigateToDetails={onNavigateToDetails} />
        )}
      />
    </HomeSection>
  )
