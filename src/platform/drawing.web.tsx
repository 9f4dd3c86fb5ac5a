import type { SVGProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';

interface SvgProps extends Omit<SVGProps<SVGSVGElement>, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** A browser draws vectors by itself; only styles have to be translated. Each screen holds dozens of them. */
export const Svg = ({ style, ...props }: SvgProps) =>
  style ? createElement('svg', { style, ...props }) : <svg {...props} />;

export const Path = 'path';
