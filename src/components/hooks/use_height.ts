import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The height of the view that is given `onLayout`. Covered, it measures nothing, which is no news. */
export const useHeight = () => {
  const [height, setHeight] = useState(0);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height) setHeight(nativeEvent.layout.height);
  };
  return { height, onLayout };
};
