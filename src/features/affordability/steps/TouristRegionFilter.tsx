import { StyleSheet, View } from 'react-native'
import type { TourismRegion } from '#/core/affordability/records'
import { AppStrings } from '#/theme/strings'
import { CategoryFilter } from './CategoryFilter'
import { StepsHeading } from './StepsHeading'

type Props = {
  selectedTouristRegion: string | null
  selectedStateId: string | null
  touristRegions: readonly TourismRegion[]
  onTouristRegionSelect: (name: string, id: string) => void
}

export function TouristRegionFilter({
  selectedTouristRegion,
  selectedStateId,
  touristRegions,
  onTouristRegionSelect,
}: Props) {
  if (touristRegions.length === 0) return null
  const state = selectedStateId?.toUpperCase() ?? ''
  return (
    <View style={styles.step}>
      <StepsHeading
        title={AppStrings.tellUsState}
        subTitle={`Then, choose a region in ${state} to find affordable suburbs and properties.`}
      />
      <CategoryFilter
        data={touristRegions.map(({ id, tourismRegionName }) => ({
          id: String(id),
          title: tourismRegionName,
        }))}
        selectedId={selectedTouristRegion}
        onItemPress={({ title, id }) => onTouristRegionSelect(title, id)}
      />
    </View>
  )
}

const styles = StyleSheet.create({ step: { gap: 20 } })
