import { StyleSheet, View } from 'react-native'
import { useSubscriberInfo } from '#/core'
import { AppColors } from '#/theme/colors'
import { TextView } from '../text/TextView'
import { describeSavers, namesOfSavers } from './saved-by'

type Props = {
  /** A project, or one home of it. */
  projectDetail?: { id?: number } | null
}

/** The friends of the user who saved the same project. */
export function PropertyLikeBy({ projectDetail }: Props) {
  const { subscriberInfo } = useSubscriberInfo()
  const friends = subscriberInfo?.shortListings?.friendsDetails
  const title = describeSavers(namesOfSavers(friends, projectDetail?.id))
  if (!title) return null

  return (
    <View style={styles.strip}>
      <TextView title={title} containerStyle={styles.pill} style={styles.text} numberOfLines={1} />
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { alignItems: 'flex-end', paddingHorizontal: 16, backgroundColor: AppColors.white },
  pill: {
    maxWidth: '38%',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
  },
  text: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
})
