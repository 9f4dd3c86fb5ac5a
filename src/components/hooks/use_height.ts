import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The height of the view that is given `onLayout`. Covered, it measures nothing, which is no news. */
export const useHeight = (untilMeasured = 0) => {
  const [height, setHeight] = useState(untilMeasured);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height) setHeight(nativeEvent.layout.height);
  };
  return { height, onLayout };
};
