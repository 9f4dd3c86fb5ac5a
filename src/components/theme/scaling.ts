import { Dimensions } from 'react-native';

/** The window in which a scaled size equals its nominal one. */
const REFERENCE = { width: 350, height: 680 };

// Read once: every style table of the app is built from these two numbers when it loads, so a later rotation
// or split screen must not give half of the sizes another scale.
const { width, height } = Dimensions.get('window');

export const scale = (size: number): number => (width / REFERENCE.width) * size;

export const verticalScale = (size: number): number => (height / REFERENCE.height) * size;

/** Moves a nominal size by `factor` of the way to the size in proportion to the window's width. */
export const moderateScale = (size: number, factor = 0.5): number => size + (scale(size) - size) * factor;
