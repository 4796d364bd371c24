import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { WIDTH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { ImageView } from '#/ui/pictures/ImageView'
import { TextView } from '#/ui/text/TextView'

type Props = {
  /** One of several in a list, which has a close button of its own. */
  isCompact: boolean
  /** Of a compact card; otherwise the picture is as high as the card. */
  pictureHeight: number
  /** Of a card that is not compact. */
  pictureWidth?: number
  picture?: string
  /** Lies over the picture. */
  badge?: ReactNode
  title?: string | null
  address: string
  onPress: () => void
  onClose: () => void
  /** Stands between the title and the address. */
  note?: ReactNode
  children?: ReactNode
  /** Lies below the picture and the facts, and takes its own presses. */
  below?: ReactNode
}

/** What the map shows of one home: its picture on the left, the facts beside it. */
export function PreviewCard({
  isCompact,
  pictureHeight,
  pictureWidth = 162,
  picture,
  badge,
  title,
  address,
  onPress,
  onClose,
  note,
  children,
  below,
}: Props) {
  return (
    <View style={styles.card}>
      {/* The buttons on the card stay apart for screen readers, which open it by its picture. */}
      <Touchable
        style={[styles.row, isCompact && styles.compactRow]}
        activeOpacity={0.8}
        onPress={onPress}
        accessible={false}
        tabIndex={-1}
        accessibilityRole="none"
      >
        <ImageView
          size="fill"
          imageSource={{ uri: picture }}
          imageContainer={[
            styles.picture,
            { width: pictureWidth, minHeight: pictureWidth },
            below ? styles.aboveMore : null,
            isCompact && [styles.compactPicture, { height: pictureHeight }],
          ]}
          onPress={onPress}
          aria-label={title ? `${title}, ${address}` : address}
        />
        {badge}
        <View style={styles.facts}>
          <View style={styles.firstRow}>
            <TextView
              title={title}
              containerStyle={styles.titleContainer}
              style={styles.title}
              numberOfLines={2}
            />
            {isCompact ? null : (
              <Icon
                iconName={iconConstants.cross}
                size={11}
                color={AppColors.blackShade1}
                isDisabled={false}
                onPress={onClose}
              />
            )}
          </View>
          {note}
          <TextView title={address} style={styles.address} numberOfLines={2} />
          {children}
        </View>
      </Touchable>
      {below}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH - 20,
    maxWidth: '100%',
    maxHeight: '100%',
    borderRadius: 12,
    backgroundColor: AppColors.white,
  },
  row: { flexDirection: 'row' },
  compactRow: { paddingRight: 20 },
  picture: {
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
    overflow: 'hidden',
  },
  aboveMore: { borderBottomLeftRadius: 0 },
  compactPicture: { width: 100, minHeight: 0, marginTop: 12, marginLeft: 12, borderRadius: 12 },
  facts: { flex: 1, gap: 6, padding: 12 },
  firstRow: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 20 },
  titleContainer: { flex: 1 },
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  address: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
})
