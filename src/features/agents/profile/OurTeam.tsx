import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AgentRecord } from '#/core/agents/records'
import { CircularAgentPlaceholder } from '#/features/forms/listing/CircularAgentPlaceholder'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { ViewMoreButton } from '#/ui/controls/ViewMoreButton'
import { getProfilePicture } from '#/ui/pictures/agent-pictures'
import { ImageView } from '#/ui/pictures/ImageView'
import { useOwnTop } from '#/ui/scrolling/use-own-top'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'
import { TextView } from '#/ui/text/TextView'
import { getAgentName } from '../agent-name'
import { profileStyles } from './profile-styles'

type Props = {
  teamMembers: readonly AgentRecord[]
  /** Can be more than are listed. */
  totalMembers: number
  agencyName: string
  scrollToPosition: ScrollToPosition
}

const fewMembers = 6

/** The agents of an agency; each leads to a profile. */
export function OurTeam({ teamMembers, totalMembers, agencyName, scrollToPosition }: Props) {
  const [isExpanded, setIsExpanded] = useState(false)
  const { onLayout, scrollToTop } = useOwnTop(scrollToPosition)
  const shown = isExpanded ? teamMembers : teamMembers.slice(0, fewMembers)

  const toggle = () => {
    if (isExpanded) scrollToTop()
    setIsExpanded(!isExpanded)
  }

  return (
    <View style={profileStyles.card} onLayout={onLayout}>
      <TextView title="The team" style={profileStyles.heading} role="heading" />
      <TextView
        title={`Showing ${shown.length} of ${totalMembers} team members from ${agencyName}.`}
        style={profileStyles.text}
      />
      {shown.length > 0 && (
        <View style={styles.members}>
          {shown.map((member) => (
            <Member key={member.id} member={member} />
          ))}
        </View>
      )}
      {teamMembers.length > fewMembers && (
        <ViewMoreButton
          isExpanded={isExpanded}
          showMoreText={AppStrings.showMore}
          showLessText={AppStrings.showLess}
          onPress={toggle}
        />
      )}
    </View>
  )
}

function Member({ member }: { member: AgentRecord }) {
  const { id, position, agentPhotoFileName } = member
  const name = getAgentName(member)
  return (
    <Touchable
      style={styles.member}
      activeOpacity={0.8}
      accessibilityRole="link"
      onPress={() => NavigationService.push(RouteNames.agentDetail, { id })}
    >
      {agentPhotoFileName ? (
        <ImageView
          imageSource={{
            uri: getProfilePicture(agentPhotoFileName, AppStrings.imageResolution160),
          }}
          size="custom"
          style={styles.photo}
        />
      ) : (
        <CircularAgentPlaceholder text={name} isTwoChar containerStye={styles.photo} />
      )}
      <TextView title={name} style={styles.name} />
      <TextView title={position} style={styles.position} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  members: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  member: {
    width: '47.4%',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.grayShade1,
  },
  photo: { width: 80, height: 80, borderRadius: 40 },
  name: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'center',
  },
  position: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: AppColors.iconColor },
})
