import type { ComponentType } from 'react'
import { HomeScreen } from '#/features/home/HomeScreen'
import { AppStack } from './navigators/AppStack'
import { BottomTabs } from './navigators/BottomTabs'
import { DiscoverStack } from './navigators/DiscoverStack'

/** Modules load when they are first named: this names what a signed-in user sees first. */
export const loadAppStackAhead: () => void = () => [AppStack, BottomTabs, DiscoverStack, HomeScreen]

export const useAppStack = (): ComponentType | undefined => AppStack
