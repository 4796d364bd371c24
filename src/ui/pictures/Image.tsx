import { Image as ExpoImage, type ImageProps } from 'expo-image'

type Props = Omit<ImageProps, 'accessible' | 'accessibilityLabel' | 'aria-label'>

/** A picture that screen readers tell by its `alt`, and pass over without one. */
export const Image = ({ alt = '', ...picture }: Props) => (
  // In the browser the library hands its own `alt` to the placeholder alone.
  <ExpoImage {...picture} accessible={alt !== ''} accessibilityLabel={alt} />
)
