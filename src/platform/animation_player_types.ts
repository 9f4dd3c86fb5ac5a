import type { StyleProp, ViewStyle } from 'react-native';

/** A vector animation in the Lottie format. */
export type AnimationDocument = object;

export interface AnimationPlayerProps {
  source: AnimationDocument;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}
