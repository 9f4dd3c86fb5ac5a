import LottieView, { type AnimationObject } from 'lottie-react-native';

import type { AnimationPlayerProps } from './animation_player_types';

/** Plays a vector animation without end. */
export const AnimationPlayer = ({ source, ...rest }: AnimationPlayerProps) => (
  <LottieView autoPlay loop resizeMode="contain" source={source as AnimationObject} {...rest} />
);
