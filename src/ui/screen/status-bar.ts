import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { StatusBar } from 'react-native'

/**
 * Draws the status bar's signs light (over a picture or a dark header) or dark (over white) each
 * time the screen gains focus. The bar itself is see-through on every phone, so the screen beneath
 * gives its colour.
 */
export function useStatusBarEffect(light: boolean) {
  // Outside a navigator, as on the splash screen, there is no focus to wait for.
  const navigation = useContext(NavigationContext)

  useEffect(() => {
    const apply = () => StatusBar.setBarStyle(light ? 'light-content' : 'dark-content')
    if (!navigation || navigation.isFocused()) apply()
    return navigation?.addListener('focus', apply)
  }, [navigation, light])
}
