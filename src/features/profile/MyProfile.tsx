import { useFocusEffect } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useGetStepperProgress } from '#/core'
import { myProfilePageViewPost } from '#/features/account/account-analytics'
import { getProfileData } from '#/features/account/my-account-slice'
import { getLoginToken } from '#/shell/session/token'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { TopTab } from '#/ui/controls/TopTab'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { FailedPage } from '#/ui/states/FailedPage'
import { ScreenLoadingSkeleton } from '#/ui/states/ScreenLoadingSkeleton'
import { MyFinances } from './MyFinances'
import { MyProfileForm } from './MyProfileForm'
import { StepProgression } from './StepProgression'

const tabs = [
  { key: '0', title: AppStrings.myDetails },
  { key: '1', title: AppStrings.myFinances },
]

const reportView = () => {
  if (getLoginToken()) myProfilePageViewPost()
}

/** What the app knows of the user: who they are, what they look for and what they can spend. */
export function MyProfile() {
  const { profileData, financeData, isLoading, refetch, ...stepperDetails } =
    useGetStepperProgress()
  const dispatch = useAppDispatch()
  const [index, setIndex] = useState(0)
  useStatusBarEffect(false)
  useFocusEffect(reportView)
  const budgetChanges = useAppSelector(({ global }) => global.budgetChanges)
  const [firstBudgetChanges] = useState(budgetChanges)

  const refreshProfile = () => {
    // Enquiries take the user's name and number from there.
    dispatch(getProfileData())
    return refetch()
  }

  if (!profileData || !financeData) {
    if (isLoading) return <ScreenLoadingSkeleton skeletonHeights={[24, 44, 70, 70, 70, 70, 48]} />
    return (
      <View style={styles.page}>
        <FailedPage onTryAgain={refetch} />
      </View>
    )
  }

  return (
    <View style={styles.page}>
      <StepProgression
        stepperDetails={stepperDetails}
        onPressLink={({ stepId }) => setIndex(stepId)}
      />
      <TopTab
        navigationState={{ index, routes: tabs }}
        currentTab={index}
        onIndexChange={setIndex}
        lazy
        renderScene={({ route }) =>
          route.key === '0' ? (
            <MyProfileForm profileData={profileData} refreshProfile={refreshProfile} />
          ) : (
            <MyFinances
              financeData={financeData}
              refreshFinances={refetch}
              knownBudgetChanges={firstBudgetChanges}
            />
          )
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppColors.white } })
