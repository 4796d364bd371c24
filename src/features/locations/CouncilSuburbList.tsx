import { StyleSheet, View } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { trackLocationProfileViewSuburb } from './location-analytics'
import type { CouncilSuburbRecord } from './place-records'
import { sectionStyles } from './section-styles'

type Props = { lgaName: string; suburbs: readonly CouncilSuburbRecord[] }

/** The suburbs of a council. */
export function CouncilSuburbList({ lgaName, suburbs }: Props) {
  const openSuburb = (suburb: CouncilSuburbRecord) => {
    trackLocationProfileViewSuburb({ lgaName, item: suburb })
    const { state, postcode, suburbName } = suburb
    requestAnimationFrame(() =>
      NavigationService.push(RouteNames.subUrbScreen, {
        state: state ?? '',
        postcode: postcode ?? '',
        name: suburbName ?? '',
      }),
    )
  }

  return (
    <>
      <TextView
        title={`${AppStrings.councilSuburbText} ${lgaName}`}
        style={sectionStyles.heading}
        role="heading"
      />
      <View style={styles.grid}>
        {suburbs.map((suburb) => (
          <Touchable
            key={`${suburb.suburbName} ${suburb.postcode}`}
            accessibilityRole="link"
            style={styles.suburb}
            onPress={() => openSuburb(suburb)}
          >
            <TextView
              title={placeName(suburb.suburbName)}
              containerStyle={styles.nameBox}
              style={styles.name}
              numberOfLines={2}
            />
            <Icon iconName={iconConstants.rightArrow} size={18} color={AppColors.iconColor} />
          </Touchable>
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 10,
    marginHorizontal: 16,
  },
  suburb: {
    width: '48.5%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 12,
    backgroundColor: AppColors.white,
  },
  nameBox: { flex: 1 },
  name: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 14, lineHeight: 20 },
})
