import { memo, type NamedExoticComponent } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Path, Svg } from '../../platform/drawing';
import { moderateScale } from '../theme/scaling';

export interface PictureProps {
  /** Layout units, or a share of the parent such as "70%". Without a size the picture has its own, which grows as texts do. */
  width?: number | string;
  height?: number | string;
  /** Replaces the picture's main colour. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export type Picture = NamedExoticComponent<PictureProps>;

/** Tells a drawing from the bitmaps that stand beside it. */
export const isPicture = (image: unknown): image is Picture =>
  typeof image === 'object' && image !== null && '$$typeof' in image;

/** One path. "currentColor" stands for the picture's main colour. */
export interface Layer {
  d: string;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  strokeDasharray?: string;
  transform?: string;
}

/** The part of the drawing's plane that shows: left, top, width, height. */
export type Frame = readonly [number, number, number, number];

interface Artwork {
  layers: readonly Layer[];
  frame: Frame;
  size?: readonly [number, number];
  color?: string;
}

export const STROKE = 2;

export const picture = ({ layers, frame, size = [frame[2], frame[3]], color: ink }: Artwork): Picture => {
  const viewBox = frame.join(' ');
  const [ownWidth, ownHeight] = size.map((side) => moderateScale(side));
  const Drawn = ({ width = ownWidth, height = ownHeight, color = ink, style }: PictureProps) => (
    <Svg
      width={width}
      height={height}
      viewBox={viewBox}
      color={color}
      fill="none"
      strokeWidth={STROKE}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={style}
    >
      {layers.map((layer, index) => (
        <Path key={index} {...layer} />
      ))}
    </Svg>
  );
  return memo(Drawn);
};
