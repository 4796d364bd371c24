import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { ConfirmationModal } from '#/ui/overlays/ConfirmationModal'
import { Icon } from '#/ui/pictures/Icon'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { KorHeading } from '#/ui/text/KorHeading'
import { TextView } from '#/ui/text/TextView'
import { type Friend, getFullName } from './friends'
import { removeFriend } from './msp-slice'

type Props = { handleClosePress: () => void }

/** Lets the user end the sharing with a friend. */
export function ManageFriendsSheet({ handleClosePress }: Props) {
  const friends = useAppSelector(({ MSP }) => MSP.friendsList)
  return (
    <>
      <SheetHeading title="Manage Friend's Favourites" />
      {friends.length ? (
        friends.map((friend) => (
          <FriendDetailRow
            key={friend.sfid}
            friendDetails={friend}
            handleClosePress={handleClosePress}
          />
        ))
      ) : (
        <NoFriends />
      )}
    </>
  )
}

export const SheetHeading = ({ title }: { title: string }) => (
  <KorHeading title={title} containerStyle={styles.heading} style={styles.headingText} />
)

export const NoFriends = () => (
  <EmptyScreen
    iconName={iconConstants.search}
    viewBox="-1 -1 21 21"
    size={30}
    primaryText={AppStrings.noFriendsFound}
  />
)

function FriendDetailRow({
  friendDetails: friend,
  handleClosePress,
}: Props & { friendDetails: Friend }) {
  const dispatch = useAppDispatch()
  const [isConfirming, setIsConfirming] = useState(false)
  const name = getFullName(friend)

  const remove = () => {
    dispatch(removeFriend(friend.sfid))
    setIsConfirming(false)
    handleClosePress()
  }

  return (
    <>
      <Touchable
        style={styles.row}
        aria-label={`Remove ${name}`}
        onPress={() => setIsConfirming(true)}
      >
        <TextView title={name} containerStyle={styles.name} style={styles.nameText} />
        <Icon iconName={iconConstants.trash} size={20} color={AppColors.redColor} />
      </Touchable>
      <ConfirmationModal
        visible={isConfirming}
        heading="Are you sure you want to delete this person?"
        text="Please note, this action cannot be undone!"
        buttonTitle={AppStrings.Delete}
        onCancel={() => setIsConfirming(false)}
        onConfirm={remove}
      />
    </>
  )
}

const styles = StyleSheet.create({
  heading: {
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: AppColors.secondry,
  },
  headingText: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 18, lineHeight: 24 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
  },
  name: { flex: 1 },
  nameText: { fontSize: 16, lineHeight: 22 },
})
