import dayjs from 'dayjs'
import relativeTime from 'dayjs/plugin/relativeTime'
import { StyleSheet, Text, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { isPad } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { heightScale } from '#/theme/scaling'
import { Touchable } from '#/ui/controls/Touchable'
import { useTimely } from '#/ui/display/use-timely'
import { ImageView } from '#/ui/pictures/ImageView'
import { KorIcon } from '#/ui/pictures/KorIcon'
import { decodeHtmlEntities } from '#/ui/text/html-entities'
import { getIconProps, getNotifiImage, isSingleListing } from './notification-display'
import type { NotificationHistoryItem } from './notification-records'

dayjs.extend(relativeTime)

type Props = { item: NotificationHistoryItem; onPress: (item: NotificationHistoryItem) => void }

/** One row of the inbox. */
export function NotificationHistory({ item, onPress }: Props) {
  const { title, body, createdAt, readAt } = item
  const age = useTimely(() => (createdAt ? dayjs(createdAt).fromNow() : ''))
  return (
    <Touchable style={styles.row} onPress={() => onPress(item)}>
      <View style={styles.lead}>
        <View
          style={[styles.dot, !readAt && styles.unread]}
          aria-label={readAt ? undefined : 'Unread'}
        />
        <Sign item={item} />
      </View>
      <View style={styles.content}>
        <Text style={styles.text}>
          <Text style={styles.title}>{decodeHtmlEntities(title).trim()}</Text>{' '}
          {decodeHtmlEntities(body).trim()}
        </Text>
        <Thumbnails item={item} />
        {age ? <Text style={styles.time}>{age}</Text> : null}
      </View>
    </Touchable>
  )
}

/** The picture of the home concerned, or an icon for several homes. */
function Sign({ item: { notificationType, listingImages } }: Pick<Props, 'item'>) {
  if (!isSingleListing(notificationType)) {
    return (
      <View style={styles.circle}>
        <KorIcon
          {...getIconProps(notificationType)}
          size={heightScale(25)}
          color={AppColors.white}
        />
      </View>
    )
  }
  const picture = listingImages?.[0]
  return (
    <ImageView
      imageSource={{ uri: getNotifiImage(picture?.url, picture?.imageUrlSlug) }}
      size="custom"
      style={styles.picture}
      showPlaceholder
    />
  )
}

const mostThumbnails = 5

function Thumbnails({ item }: Pick<Props, 'item'>) {
  const { notificationType, listingImages = [], imageCount = 0 } = item
  const pictures = isSingleListing(notificationType)
    ? listingImages.slice(1, 1 + mostThumbnails)
    : listingImages
  if (!pictures.length) return null
  return (
    <View style={styles.thumbnails}>
      {pictures.map(({ url, imageUrlSlug }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice, and none moves
        <View key={index}>
          <ImageView
            imageSource={{ uri: getNotifiImage(url, imageUrlSlug) }}
            size="custom"
            style={styles.thumbnail}
            showPlaceholder
          />
          {index === mostThumbnails - 1 && imageCount > mostThumbnails ? (
            <View style={[styles.thumbnail, styles.more]}>
              <Text style={styles.moreText}>more</Text>
            </View>
          ) : null}
        </View>
      ))}
    </View>
  )
}

const circle = heightScale(55)
const picture = heightScale(64)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 6 },
  lead: { flex: isPad ? 1.5 : 2.5, flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  unread: { backgroundColor: AppColors.redColor2 },
  circle: {
    width: circle,
    height: circle,
    borderRadius: circle / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.primary,
  },
  picture: { width: picture, height: picture, borderRadius: 12 },
  content: { flex: isPad ? 7.5 : 8.5, justifyContent: 'center', gap: 6, paddingLeft: 8 },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.blackShade1,
  },
  title: { fontFamily: FONT_FAMILY.SANS_BOLD },
  thumbnails: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  thumbnail: { width: 25, height: 25, borderRadius: 4 },
  more: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  moreText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 8, color: AppColors.white },
  time: { fontFamily: FONT_FAMILY.SANS_REGULAR, fontSize: 12, color: AppColors.grayShade5 },
})
