import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { isIOS } from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { Icon } from '../pictures/Icon'
import { TextView } from '../text/TextView'
import { type AccommodationData, accommodationItems } from './accommodation'

export type { AccommodationData }

type Props = {
  data?: AccommodationData | null
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  iconSize?: number
  /** The frame of every icon; each has its own otherwise. */
  viewBox?: string
  bedIcon?: string
  bathIcon?: string
  carIcon?: string
  landIcon?: string
  studyRoomIcon?: string
  dividerShow?: boolean
  dividerStyle?: StyleProp<ViewStyle>
}

/** One row of what a home offers: rooms, car spaces, land and the property type. */
export function AccommodationCard({
  data,
  containerStyle,
  textStyle,
  iconSize = 18,
  viewBox,
  bedIcon = iconConstants.bed2,
  bathIcon = iconConstants.bath2,
  carIcon = iconConstants.car2,
  landIcon = iconConstants.sqmt2,
  studyRoomIcon = iconConstants.studyRoom,
  dividerShow = false,
  dividerStyle,
}: Props) {
  const items = accommodationItems(data)
  const icons = {
    bed: { iconName: bedIcon, 'aria-label': 'Bedrooms' },
    bath: { iconName: bathIcon, 'aria-label': 'Bathrooms' },
    car: { iconName: carIcon, 'aria-label': 'Car spaces' },
    study: { iconName: studyRoomIcon, 'aria-label': 'Study rooms' },
    land: { iconName: landIcon, 'aria-label': 'Land size' },
    type: undefined,
  }

  return (
    <View style={[styles.row, containerStyle]}>
      {items.map(({ kind, text }, index) => (
        // iPhones read the name of an icon only as part of an element.
        <View key={kind} style={styles.item} accessible={isIOS || undefined}>
          {icons[kind] && (
            <Icon {...icons[kind]} size={iconSize} viewBox={viewBox} color={AppColors.iconColor} />
          )}
          <TextView
            title={text}
            containerStyle={styles.textContainer}
            style={[styles.text, textStyle]}
          />
          {dividerShow && index < items.length - 1 && (
            <View style={[styles.divider, dividerStyle]} />
          )}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  textContainer: { flexShrink: 1 },
  text: { fontSize: 14, lineHeight: 20, color: AppColors.blackShade1 },
  divider: { width: 1, height: 15, marginLeft: 8, backgroundColor: AppColors.grayShade1 },
})
