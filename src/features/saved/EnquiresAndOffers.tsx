import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import type { RouteNames, Routes } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { TopTab } from '#/ui/controls/TopTab'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { AppraisalRequests, ListingEnquiries, LoveProperties, Offers } from './EnquiryLists'
import { fetchEnquiriesAndOffers } from './enquire-and-offers-slice'

const routes = [
  { key: '0', title: 'Enquiries', Scene: ListingEnquiries },
  { key: '1', title: 'Love this property', Scene: LoveProperties },
  { key: '2', title: 'Offers', Scene: Offers },
  { key: '3', title: 'Appraisal request', Scene: AppraisalRequests },
]

/** What the user has sent about homes. */
export function EnquiresAndOffers() {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.enquireAndOffers>>()
  const [index, setIndex] = useState(params?.selectedTab || 0)
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const token = useAppSelector(({ login }) => login.profile.token)
  useStatusBarEffect(false)

  useEffect(() => {
    if (isFocused && token) dispatch(fetchEnquiriesAndOffers())
  }, [isFocused, token, dispatch])

  return (
    <TopTab
      navigationState={{ index, routes }}
      currentTab={index}
      onIndexChange={setIndex}
      renderScene={({ route: { Scene } }) => <Scene />}
      lazy
    />
  )
}
