import { useEffect } from 'react'
import { useAppDispatch } from '#/shell/store'
import { pageClosed, pageOpened } from './loaded-pages'

/** Keeps what `load` brings for a place in the store for as long as the screen is open. */
export function useOpenPage(load: { typePrefix: string }, key: string): void {
  const dispatch = useAppDispatch()
  const kind = load.typePrefix
  useEffect(() => {
    dispatch(pageOpened({ kind, key }))
    return () => {
      dispatch(pageClosed({ kind, key }))
    }
  }, [dispatch, kind, key])
}
