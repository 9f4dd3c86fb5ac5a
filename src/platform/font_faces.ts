import { PTSerif_400Regular } from '@expo-google-fonts/pt-serif/400Regular';
import { PTSerif_400Regular_Italic } from '@expo-google-fonts/pt-serif/400Regular_Italic';
import { PTSerif_700Bold } from '@expo-google-fonts/pt-serif/700Bold';
import { PTSerif_700Bold_Italic } from '@expo-google-fonts/pt-serif/700Bold_Italic';
// This package's own entry would add the files of all its twelve faces to the app.
import SourceSansPro_400Regular from '@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf';
import SourceSansPro_600SemiBold from '@expo-google-fonts/source-sans-pro/SourceSansPro_600SemiBold.ttf';
import SourceSansPro_700Bold from '@expo-google-fonts/source-sans-pro/SourceSansPro_700Bold.ttf';

/** The file of each face, by the name under which styles ask for it. */
export const fontFaces = {
  'PTSerif-Bold': PTSerif_700Bold,
  'PTSerif-Regular': PTSerif_400Regular,
  'PTSerif-Italic': PTSerif_400Regular_Italic,
  'PTSerif-BoldItalic': PTSerif_700Bold_Italic,
  // The one sans serif under its other name.
  'SFPro-Regular': SourceSansPro_400Regular,
  'SourceSansPro-Bold': SourceSansPro_700Bold,
  'SourceSansPro-SemiBold': SourceSansPro_600SemiBold,
  'SourceSansPro-Regular': SourceSansPro_400Regular,
};
