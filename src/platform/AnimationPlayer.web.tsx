import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import type { AnimationPlayerProps } from './animation_player_types';

/** Plays a vector animation without end. The player itself loads with the first one. */
export const AnimationPlayer = ({ source, ...rest }: AnimationPlayerProps) => {
  const box = useRef<View>(null);
  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isGone = false;
    void import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
      if (isGone) return;
      animation = player.loadAnimation({
        container: box.current as unknown as Element,
        renderer: 'svg',
        loop: true,
        autoplay: true,
        // The player writes into its document.
        animationData: structuredClone(source),
      });
    });
    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, [source]);
  return <View ref={box} {...rest} />;
};
