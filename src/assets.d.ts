declare module '*.png' {
  import type { ImageSourcePropType } from 'react-native'

  const picture: ImageSourcePropType
  export default picture
}

declare module '*.otf' {
  const address: string
  export default address
}
