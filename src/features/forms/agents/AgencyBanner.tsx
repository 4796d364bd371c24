import { StyleSheet, View } from 'react-native'
import type { Loose } from '#/core/records/api-record'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { removeHashFromString } from '#/ui/display/common-helpers'
import { getProfilePicture } from '#/ui/pictures/agent-pictures'
import { ImageView } from '#/ui/pictures/ImageView'

export type BannerAgency = Loose<{
  id: number | string
  name: string
  logoFileName: string
  brandColour: string
}>

type Props = {
  agency: BannerAgency | undefined | null
  /** Names the way to the agency in the error log. */
  eventName: string
}

/** The logo of the agency that a form goes to; it leads to the agency's profile. */
export function AgencyBanner({ agency, eventName }: Props) {
  const { id, name, logoFileName, brandColour } = agency ?? {}
  if (!logoFileName) return null

  const openAgency = () =>
    guarded(eventName, () => {
      if (id) NavigationService.push(RouteNames.agencyProfile, { id })
    })

  return (
    <View style={[styles.banner, { backgroundColor: removeHashFromString(brandColour) }]}>
      <ImageView
        imageSource={{ uri: getProfilePicture(logoFileName) }}
        size="custom"
        style={styles.logo}
        resizeMode="contain"
        onPress={openAgency}
        aria-label={name || 'Agency'}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  banner: { height: 50, justifyContent: 'center' },
  logo: { width: '100%', height: 30, borderRadius: 0 },
})
