import { StyleSheet } from 'react-native'
import type { OrbelDetailRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { describeConfidence } from '#/ui/estimates/confidence-band'
import { useConfidenceSheet } from '#/ui/estimates/use-confidence-sheet'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'
import { ESaleMethod } from '#/urls'

/** How sure the estimate of a home is, unless its price is an agent's to tell. */
export function getShownBand(home: Maybe<OrbelDetailRecord>): string | undefined {
  const { avmConfidenceBand: band, avmLow, avmHigh } = home?.avmEstimate ?? {}
  const { id, agencyId, saleMethod } = home?.onMarketListing ?? {}
  const isSoldByAgent = Boolean(id && agencyId && saleMethod && saleMethod !== ESaleMethod.lease)
  if (!band || avmLow === 0 || avmHigh === 0 || isSoldByAgent || home?.isAlternatePage) {
    return undefined
  }
  return band
}

type Props = { band: string; home: Maybe<OrbelDetailRecord> }

export function ValueConfidence({ band, home }: Props) {
  const { sheet, explain } = useConfidenceSheet(home?.state ?? '')
  const { label, color } = describeConfidence(band)

  return (
    <>
      <Touchable style={styles.row} aria-label={label} onPress={explain}>
        <KorText text={label} style={[styles.text, { color }]} numberOfLines={1} />
        <Icon iconName={iconConstants.infoCircle} size={16} color={color} />
      </Touchable>
      {sheet}
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  text: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, lineHeight: 20 },
})
