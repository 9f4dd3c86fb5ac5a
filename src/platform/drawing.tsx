/*
 * On a phone, vectors are drawn by react-native-svg's own components.
 */
import Svg, { Path } from 'react-native-svg';

export { Path, Svg };
