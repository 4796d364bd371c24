import { StyleSheet } from 'react-native'
import type { NewsArticleRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { homeLatestNewsWidth, isPad } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { Touchable } from '#/ui/controls/Touchable'
import { newsCardFormatDate } from '#/ui/display/property-times'
import { Icon } from '#/ui/pictures/Icon'
import { ImageView } from '#/ui/pictures/ImageView'
import { CardRow } from '#/ui/scrolling/CardRow'
import { HomeSection } from '#/ui/sections/HomeSection'
import { TextView } from '#/ui/text/TextView'

type Props = { LatestNewsData?: Maybe<readonly NewsArticleRecord[]>; listHeading: string }

export function LatestNews({ LatestNewsData: articles, listHeading }: Props) {
  if (!articles?.length) return null
  return (
    <HomeSection heading={listHeading} action={<SeeMore />}>
      <CardRow
        data={articles}
        getKey={({ href }, index) => href || String(index)}
        cardWidth={cardWidth}
        gap={15}
        renderCard={({ href, thumbnail, title, date }) => (
          <NewsCard
            imageSource={thumbnail ? { uri: thumbnail } : ''}
            title={title ?? ''}
            date={date ?? 0}
            onPress={() => href && openPage(toAddress(href))}
          />
        )}
      />
    </HomeSection>
  )
}

const SeeMore = () => (
  <Touchable style={styles.seeMore} onPress={() => openPage(WebLinks.newsUrl)}>
    <TextView title={AppStrings.seeMoreCapitalize} style={styles.seeMoreText} />
    <Icon iconName={iconConstants.rightArrow} size={15} color={AppColors.primary} />
  </Touchable>
)

type CardProps = {
  onPress: () => void
  imageSource: { uri: string } | ''
  title: string
  /** In milliseconds, 0 for none, or as the text to show. */
  date: number | string
}

export const NewsCard = ({ onPress, imageSource, title, date }: CardProps) => (
  <Touchable style={styles.card} activeOpacity={0.8} onPress={onPress}>
    <ImageView imageSource={imageSource || undefined} size="custom" style={styles.picture} />
    <TextView title={toDateText(date)} style={styles.date} />
    <TextView title={title} style={styles.title} numberOfLines={2} />
  </Touchable>
)

const toDateText = (date: number | string) =>
  typeof date === 'number' && date ? newsCardFormatDate(new Date(date).toISOString()) : date

const toAddress = (href: string) =>
  /^https?:\/\//.test(href) ? href : `${apiConstants.brixApiUrl}${href}`

const openPage = (url: string) => NavigationService.navigate(RouteNames.commonWebView, { url })

const cardWidth = isPad ? 400 : homeLatestNewsWidth

const styles = StyleSheet.create({
  seeMore: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  seeMoreText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, color: AppColors.primary },
  card: { width: cardWidth, gap: 4 },
  picture: { width: cardWidth, height: 162, borderRadius: 12 },
  date: { marginTop: 8, fontSize: 13, lineHeight: 18, color: AppColors.subTitleGray },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
})
