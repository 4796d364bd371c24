/*
 * Draws an agency's name, address, website and social pages on a band in the brand colour, with
 * one contrasting colour for all texts and icons. Address, website and social pages are left out
 * when the record lacks them. A press on the website or on an icon records an event and opens the
 * address, through the app's web view or through `open`.
 */
import { StyleSheet, View } from 'react-native'
import type { AgencyRecord } from '#/core/agents/records'
import { getContrastColor } from '#/features/forms/listing/contact'
import { openWebAddress } from '#/platform/outside-links'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { isAndroid } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { removeHashFromString } from '#/ui/display/common-helpers'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import {
  agencyProfileSocialClickTrackEvent,
  agencySiteOutLinkTrack,
  getOfficeAddress,
  getWebAddress,
  socialPages,
} from './agency-links'

/** Who an agency is and where to find it, on its own colour. */
export function AgencyProfileHeader({ agencyDetails: agency }: { agencyDetails: AgencyRecord }) {
  const { name, address, website, brandColour } = agency
  const color = getContrastColor(brandColour ?? '')
  // Each `key` is also the name of a field of the agency, so a page gets an icon only if that
  // field has a value. An agency with two of them gets two icons, in the order of `socialPages`;
  // with none, the whole row is dropped.
  const pages = socialPages.filter(({ key }) => agency[key])

  // The event is recorded first, as opening the site may take the reader out of the app. The band
  // shows `website` as recorded; only the opened address goes through `getWebAddress`.
  const openWebsite = () => {
    agencySiteOutLinkTrack(agency)
    const url = getWebAddress(website ?? '')
    if (isAndroid) NavigationService.navigate(RouteNames.commonWebView, { url })
    else open(url)
  }

  // Without a brand colour the second style is a falsy entry, which React Native skips, so the
  // band stays white. Address and website end in `null` rather than using `&&`, which could leave
  // an empty string outside a text component.
  return (
    <View
      style={[styles.band, brandColour && { backgroundColor: removeHashFromString(brandColour) }]}
    >
      <TextView title={name} style={[styles.name, { color }]} role="heading" />
      {address ? (
        <TextView title={getOfficeAddress(address)} style={[styles.text, { color }]} />
      ) : null}
      {website ? (
        <Touchable style={styles.website} accessibilityRole="link" onPress={openWebsite}>
          <TextView
            title={website}
            containerStyle={styles.shrinking}
            style={[styles.text, styles.link, { color }]}
            numberOfLines={1}
          />
          <Icon iconName={iconConstants.linkExternal02} size={18} color={color} />
        </Touchable>
      ) : null}
      {pages.length > 0 && (
        <View style={styles.pages}>
          {pages.map(({ key, icon, path }) => (
            <Icon
              key={key}
              iconName={icon}
              size={24}
              color={color}
              isDisabled={false}
              aria-label={key}
              onPress={() => {
                // The fallback is there for the types, since the filter above lets through only
                // fields with a value. `open` is not awaited, so the event is recorded even when
                // the address fails to open.
                open(agency[key] ?? '')
                agencyProfileSocialClickTrackEvent(key, agency, path)
              }}
            />
          ))}
        </View>
      )}
    </View>
  )
}

/** An address that nothing opens is the agency's own mistake. */
const open = (url: string) => openWebAddress(url).catch(() => {})

/**
 * `shrinking` lets a long website give way within the row, so that the link icon after it keeps
 * its place.
 */
const styles = StyleSheet.create({
  band: { gap: 12, marginBottom: 8, padding: 24, backgroundColor: AppColors.white },
  name: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 28, lineHeight: 34 },
  text: { fontSize: 14, lineHeight: 20 },
  website: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  link: { textDecorationLine: 'underline' },
  pages: { flexDirection: 'row', gap: 24, marginTop: 4 },
})
