import { StyleSheet } from 'react-native'
import type { Loose } from '#/core/records/api-record'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AgencyBanner } from '#/ui/pictures/AgencyBanner'
import { getProfilePicture } from '#/ui/pictures/agent-pictures'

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
export function RecipientAgency({ agency, eventName }: Props) {
  const { id, name, logoFileName, brandColour } = agency ?? {}
  if (!logoFileName) return null

  const openAgency = () =>
    guarded(eventName, () => {
      if (id) NavigationService.push(RouteNames.agencyProfile, { id })
    })

  return (
    <AgencyBanner
      logo={getProfilePicture(logoFileName)}
      color={brandColour}
      name={name || 'Agency'}
      onPress={openAgency}
      logoStyle={styles.logo}
    />
  )
}

const styles = StyleSheet.create({
  logo: { width: '100%', height: 30, borderRadius: 0 },
})
