import { Pressable, StyleSheet } from 'react-native'
import type { ChosenLocation } from '#/features/search/search-input'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/pictures/Icon'
import { MainHeader } from '#/ui/screen/MainHeader'
import { MultiLocationBadge } from '#/ui/search/MultiLocationBadge'
import { TextView } from '#/ui/text/TextView'

type Props = {
  heading: string
  subHeading?: string
  chosen: readonly ChosenLocation[]
  onPressSearch: () => void
}

/** The top of the auction screens, with the way to the results of other suburbs. */
export function AuctionMainHeader({ heading, subHeading, chosen, onPressSearch }: Props) {
  const name = chosen[0]?.displayText
  return (
    <MainHeader
      heading={heading}
      subHeading={subHeading}
      headingStyle={styles.heading}
      subHeadingStyle={styles.subHeading}
      containerStyle={styles.panel}
    >
      <Pressable
        style={styles.field}
        onPress={onPressSearch}
        accessible={!name}
        role={name ? undefined : 'button'}
        aria-label={AppStrings.searchBySuburb}
      >
        <Icon iconName={iconConstants.searchIcon} size={24} color={AppColors.blackShade1} />
        {name ? (
          <MultiLocationBadge
            primaryText={name}
            additionalCount={chosen.length - 1}
            onPress={onPressSearch}
            containerStyle={styles.badge}
          />
        ) : (
          <TextView
            title={AppStrings.searchBySuburb}
            containerStyle={styles.badge}
            style={styles.placeholder}
          />
        )}
      </Pressable>
    </MainHeader>
  )
}

const styles = StyleSheet.create({
  panel: { marginHorizontal: 0, marginTop: 0 },
  heading: { fontSize: 36 },
  subHeading: { lineHeight: 20 },
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 8,
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: AppColors.white,
  },
  badge: { flexShrink: 1 },
  placeholder: { fontSize: 14, lineHeight: 24, color: AppColors.placeholderColor },
})
