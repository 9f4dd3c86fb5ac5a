import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View, type ViewStyle } from 'react-native';

import { useZoom } from './use_zoom';
import { fit, type Size } from './zoom';

interface ImageViewerProps {
  imageUrl: string;
  onError: () => void;
}

/** One picture that can be enlarged. It needs a `key` for each picture, so that each opens whole. */
export const ImageViewer = ({ imageUrl, onError }: ImageViewerProps) => {
  const [frame, setFrame] = useState<Size>({ width: 0, height: 0 });
  const [natural, setNatural] = useState<Size>();
  const content = natural ? fit(natural, frame) : frame;
  const { box, panHandlers, transform } = useZoom(frame, content);

  useEffect(() => {
    let isShown = true;
    Image.getSize(
      imageUrl,
      (width, height) => isShown && setNatural({ width, height }),
      // Then it fills the frame; whether it can be drawn at all, it tells itself.
      () => undefined,
    );
    return () => void (isShown = false);
  }, [imageUrl]);

  return (
    <View
      ref={box}
      style={[styles.frame, ownTouches]}
      onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}
      {...panHandlers}
    >
      <Animated.View style={{ transform }}>
        <Image source={{ uri: imageUrl }} resizeMode="contain" style={content} onError={onError} />
      </Animated.View>
    </View>
  );
};

/** Otherwise the browser zooms the whole page. */
const ownTouches = { touchAction: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
