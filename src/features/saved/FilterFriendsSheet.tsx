import { StyleSheet, View } from 'react-native'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Checkbox } from '#/ui/controls/Checkbox'
import { getFullName } from './friends'
import { NoFriends, SheetHeading } from './ManageFriendsSheet'
import { setFilteredFriendsList, updateFriendsListing } from './msp-slice'

/** Lets the user choose whose homes the list shows. */
export function FilterFriendsSheet({ handleClosePress }: { handleClosePress: () => void }) {
  const dispatch = useAppDispatch()
  const friends = useAppSelector(({ MSP }) => MSP.friendsList)
  const ticked = useAppSelector(({ MSP }) => MSP.filteredFriends)

  const save = () => {
    dispatch(updateFriendsListing())
    handleClosePress()
  }

  return (
    <>
      <SheetHeading title="Filter By Friends" />
      {friends.length ? (
        <>
          <View style={styles.list}>
            {friends.map((friend) => (
              <Checkbox
                key={friend.sfid}
                label={getFullName(friend)}
                isChecked={ticked.some(({ sfid }) => sfid === friend.sfid)}
                onChange={() => dispatch(setFilteredFriendsList(friend))}
              />
            ))}
          </View>
          <View style={styles.footer}>
            <Button
              buttonTitle={AppStrings.saveFilter}
              containerStyle={styles.save}
              onPress={save}
            />
          </View>
        </>
      ) : (
        <NoFriends />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  list: { gap: 24, padding: 16 },
  footer: { padding: 16, borderTopWidth: 1, borderTopColor: AppColors.secondry },
  save: { alignSelf: 'stretch', justifyContent: 'center' },
})
