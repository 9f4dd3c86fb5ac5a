import { useFonts } from 'expo-font';

import { fontFaces } from './font_faces';

/**
 * Registers the faces and tells when text can be drawn with them. A face that fails to load must not keep
 * anyone out of the app: its texts then show in the platform's own face.
 */
export const useFontFaces = (): boolean => {
  const [loaded, error] = useFonts(fontFaces);
  return loaded || error !== null;
};
