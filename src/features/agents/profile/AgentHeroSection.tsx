import { StyleSheet, Text, View } from 'react-native'
import type { AgentRecord } from '#/core/agents/records'
import { CircularAgentPlaceholder } from '#/features/forms/listing/CircularAgentPlaceholder'
import { getContrastColor } from '#/features/forms/listing/contact'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { removeHashFromString } from '#/ui/display/common-helpers'
import { getProfilePicture } from '#/ui/pictures/agent-pictures'
import { ImageView } from '#/ui/pictures/ImageView'
import { decodeHtmlEntities } from '#/ui/text/html-entities'
import { TextView } from '#/ui/text/TextView'
import { getAgentName } from '../agent-name'

/** Who an agent is, on the agency's colour. */
export function AgentHeroSection({ agentDetail: agent }: { agentDetail: AgentRecord }) {
  const { position, agentPhotoFileName, agencyDetail: agency } = agent
  const name = getAgentName(agent)
  const brandColour = agency?.brandColour
  const color = getContrastColor(brandColour ?? '')

  return (
    <View
      style={[styles.band, brandColour && { backgroundColor: removeHashFromString(brandColour) }]}
    >
      {agentPhotoFileName ? (
        <ImageView
          imageSource={{
            uri: getProfilePicture(agentPhotoFileName, AppStrings.imageResolution180),
          }}
          size="custom"
          style={styles.photo}
        />
      ) : (
        <CircularAgentPlaceholder text={name} isTwoChar containerStye={styles.photo} />
      )}
      <TextView title={name} style={[styles.name, { color }]} role="heading" />
      {position || agency?.name ? (
        <Text style={[styles.text, { color }]}>
          {decodeHtmlEntities(position)}
          {position && agency?.name ? ', ' : ''}
          {agency?.name && (
            <Text
              style={styles.link}
              role="link"
              suppressHighlighting
              onPress={() =>
                agency.id && NavigationService.push(RouteNames.agencyProfile, { id: agency.id })
              }
            >
              {decodeHtmlEntities(agency.name)}
            </Text>
          )}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    gap: 12,
    marginBottom: 8,
    padding: 24,
    backgroundColor: AppColors.white,
  },
  photo: { width: 80, height: 80, borderRadius: 40 },
  name: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 28, lineHeight: 34, textAlign: 'center' },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
  },
  link: { textDecorationLine: 'underline' },
})
