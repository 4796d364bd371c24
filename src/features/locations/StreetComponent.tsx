import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { entriesWith } from '#/core/records'
import { apiConstants } from '#/shell/configuration'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { placeName } from '#/shell/text-case'
import { MAX_STREET_LENGTH } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { ViewMoreButton } from '#/ui/controls/ViewMoreButton'
import { TextView } from '#/ui/text/TextView'
import type { SuburbProfileRecord, SuburbStreetRecord } from './place-records'
import { sectionStyles } from './section-styles'
import { getStreetPath } from './street-path'
import { suburbProfileViewStreet } from './suburb-profile-analytics'

type Props = { name: string; suburb: SuburbProfileRecord }

/** The streets of a suburb. Each has a page on the web site. */
export function StreetComponent({ name, suburb }: Props) {
  const [isExpanded, setIsExpanded] = useState(false)
  const streets = entriesWith(suburb.streets ?? [], 'streetName', 'streetSlug')

  const openStreet = (street: SuburbStreetRecord) => {
    suburbProfileViewStreet({ item: street, suburb })
    const url = `${apiConstants.brixApiUrl}${getStreetPath(suburb, street)}`
    NavigationService.navigate(RouteNames.commonWebView, { url })
  }

  return (
    <>
      <TextView
        title={`${AppStrings.streetsIn}${name}`}
        style={sectionStyles.heading}
        role="heading"
      />
      <View style={styles.grid}>
        {streets.slice(0, isExpanded ? undefined : MAX_STREET_LENGTH).map((street) => (
          <Touchable
            key={street.streetSlug}
            accessibilityRole="link"
            style={styles.street}
            onPress={() => openStreet(street)}
          >
            <TextView title={placeName(street.streetName)} style={styles.name} />
          </Touchable>
        ))}
      </View>
      {streets.length > MAX_STREET_LENGTH && (
        <ViewMoreButton
          isExpanded={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
          containerStyle={styles.toggle}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginHorizontal: 16,
  },
  street: { width: '47%', minHeight: 44, justifyContent: 'center' },
  name: { fontSize: 16, lineHeight: 22, textDecorationLine: 'underline' },
  toggle: { marginTop: 12, marginHorizontal: 16 },
})
