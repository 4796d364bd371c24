import { StyleSheet, View } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { ContentCard } from '#/ui/sections/ContentCard'
import { TextView } from '#/ui/text/TextView'

type Props = {
  propertyDetail: ListingDetailRecord
  handleExternalUrlTab: (title: string, url: string) => void
}

/** Pages outside the portal that the agent has linked. */
export function ExternalLinks({ propertyDetail: listing, handleExternalUrlTab }: Props) {
  const { externalURL, externalURL2 } = listing
  if (!externalURL && !externalURL2) return null

  return (
    <ContentCard leftIconName={iconConstants.link} titleText={AppStrings.Links}>
      <View style={styles.links}>
        {[
          { title: AppStrings.el, url: externalURL },
          { title: AppStrings.ell, url: externalURL2 },
        ].map(({ title, url }) =>
          url ? (
            <Touchable
              key={title}
              style={styles.link}
              accessibilityRole="link"
              onPress={() => handleExternalUrlTab(title, url)}
            >
              <Icon iconName={iconConstants.linkExternal02} size={24} />
              <TextView title={title} style={styles.text} />
            </Touchable>
          ) : null,
        )}
      </View>
    </ContentCard>
  )
}

const styles = StyleSheet.create({
  links: { gap: 16, marginTop: 24, marginHorizontal: 16 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 10 },
  text: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 16,
    color: AppColors.readMoreColor,
  },
})
