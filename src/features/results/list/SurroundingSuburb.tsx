import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ConstImages } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { Image } from '#/ui/pictures/Image'
import { TextView } from '#/ui/text/TextView'

type Props = {
  index: number
  /** Of the first result outside the searched places; -1 for none. */
  surroundingLocListingStartIndex: number
  containerStyle?: StyleProp<ViewStyle>
}

/** Stands above the first result that lies outside the searched places. */
export function SurroundingSuburb({
  index,
  surroundingLocListingStartIndex,
  containerStyle,
}: Props) {
  if (index !== surroundingLocListingStartIndex) return null
  const isFirst = index === 0
  const align = isFirst ? undefined : styles.centredText
  return (
    <View style={[isFirst ? styles.row : styles.column, containerStyle]}>
      <Image
        source={{ uri: ConstImages.surroundingSuburb }}
        contentFit="contain"
        style={isFirst ? styles.smallPicture : styles.picture}
      />
      <View style={isFirst && styles.texts}>
        <TextView title="We've found matches in the" style={[styles.text, align]} />
        <TextView title="surrounding suburbs" style={[styles.boldText, align]} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  column: { alignItems: 'center', gap: 8, padding: 16 },
  smallPicture: { width: 100, height: 100 },
  picture: { width: 150, height: 150 },
  texts: { flex: 1 },
  text: { fontSize: 16, lineHeight: 22 },
  boldText: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 16, lineHeight: 22 },
  centredText: { textAlign: 'center' },
})
