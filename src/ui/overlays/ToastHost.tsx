import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { openToastHost, type Toast } from '#/shell/toasts'
import { PassingToast } from './PassingToast'

/** Draws the toasts meant for it below the top inset, the newest last. */
export function ToastHost({ inModal = false }: { inModal?: boolean }) {
  const [toasts, setToasts] = useState<(Toast & { id: number })[]>([])
  const { top } = useSafeAreaInsets()

  useEffect(() => {
    let lastId = 0
    return openToastHost((toast) => {
      const id = lastId + 1
      lastId = id
      // The same words again take the place of those still shown.
      setToasts((shown) => [
        ...shown.filter(({ message }) => message !== toast.message),
        { ...toast, id },
      ])
    }, inModal)
  }, [inModal])

  const remove = (id: number) => setToasts((shown) => shown.filter((toast) => toast.id !== id))

  return (
    <View style={[styles.host, { top }]} pointerEvents="box-none">
      {toasts.map(({ id, ...toast }) => (
        <PassingToast key={id} toast={toast} onEnd={() => remove(id)} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  host: { position: 'absolute', left: 0, right: 0, zIndex: 10000 },
})
