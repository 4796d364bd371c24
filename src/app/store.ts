import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { provideStore } from '#/shell/store'
import { splashReducer } from '#/shell/store/splash-slice'

const reducer = combineReducers({ splash: splashReducer })

type State = ReturnType<typeof reducer>

declare module '#/shell/store' {
  interface RootState extends State {}
}

export const store = configureStore({
  reducer,
  middleware: (defaults) => defaults({ serializableCheck: false }),
  devTools: false,
})

provideStore(store)
