import type { ReactElement } from 'react'
import { SectionList, StyleSheet, View } from 'react-native'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { spaceForSuggestions } from './LocationHeader'
import { getPath, getTitle, rentSaleCount } from './place-links'
import type { ProfileLinkRecord } from './place-records'

export type PlaceSection = {
  heading: string
  onPressHeading?: () => void
  places: readonly ProfileLinkRecord[]
  /** What stands below the name of a place, the number of its homes otherwise. */
  getSubTitle?: (place: ProfileLinkRecord) => string
  onClick: (place: ProfileLinkRecord) => void
}

type Props = {
  sections: readonly PlaceSection[]
  header: ReactElement
  footer?: ReactElement | null
}

/** Places by twos, under the headings of their sections. */
export const LocationList = ({ sections, header, footer }: Props) => (
  <SectionList
    sections={sections.map((section) => ({ ...section, data: inPairs(section.places) }))}
    keyExtractor={([first], index) => `${first && getTitle(first)} ${index}`}
    renderSectionHeader={({ section }) => (
      <SectionHeading section={section} isFirst={section.heading === sections[0]?.heading} />
    )}
    renderItem={({ item, section }) => (
      <View style={styles.row}>
        {item.map((place) => (
          <LocationCard
            key={place.slug ?? place.id ?? getTitle(place)}
            name={getTitle(place) ?? ''}
            subTitle={(section.getSubTitle ?? rentSaleCount)(place)}
            slug={getPath(place)}
            onPress={() => section.onClick(place)}
          />
        ))}
      </View>
    )}
    ListHeaderComponent={header}
    // The suggestions of the header lie over the first places.
    ListHeaderComponentStyle={styles.header}
    ListFooterComponent={footer}
    renderScrollComponent={(props) => (
      <KeyboardAwareScrollView {...props} bottomOffset={spaceForSuggestions} />
    )}
    stickySectionHeadersEnabled={false}
    initialNumToRender={6}
    windowSize={7}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    style={styles.list}
    contentContainerStyle={styles.content}
  />
)

const inPairs = <Item,>(items: readonly Item[]): Item[][] =>
  items.flatMap((_, index) => (index % 2 ? [] : [items.slice(index, index + 2)]))

const SectionHeading = ({ section, isFirst }: { section: PlaceSection; isFirst: boolean }) => {
  const { heading, onPressHeading } = section
  return (
    <View style={[styles.headingBox, !isFirst && styles.divided]}>
      {onPressHeading ? (
        <Touchable accessibilityRole="link" onPress={onPressHeading}>
          <TextView title={heading} style={[styles.heading, styles.link]} />
        </Touchable>
      ) : (
        <TextView title={heading} style={styles.heading} role="heading" />
      )}
    </View>
  )
}

type CardProps = { name: string; subTitle: string; slug: string; onPress: () => void }

const LocationCard = ({ name, subTitle, slug, onPress }: CardProps) => (
  <Touchable style={styles.card} onPress={onPress} accessibilityRole={slug ? 'link' : 'none'}>
    <View style={styles.texts}>
      <TextView title={placeName(name)} style={styles.name} numberOfLines={3} />
      <TextView title={subTitle} style={styles.subTitle} />
    </View>
    {slug !== '' && (
      <Icon iconName={iconConstants.arrownarrowright} size={20} color={AppColors.iconColor} />
    )}
  </Touchable>
)

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  content: { paddingBottom: 32 },
  header: { zIndex: 1 },
  headingBox: { marginTop: 8, marginHorizontal: 16, marginBottom: 12 },
  divided: {
    marginTop: 20,
    paddingTop: 24,
    borderTopWidth: 1.5,
    borderColor: AppColors.secondry,
  },
  heading: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 20,
    lineHeight: 26,
    color: AppColors.blackShade1,
  },
  link: { textDecorationLine: 'underline' },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 16 },
  card: {
    width: '48.5%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 10,
    padding: 12,
    borderRadius: 12,
    backgroundColor: AppColors.white,
  },
  texts: { flex: 1, gap: 4 },
  name: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, lineHeight: 20 },
  subTitle: { fontSize: 12, lineHeight: 16, color: AppColors.iconColor },
})
