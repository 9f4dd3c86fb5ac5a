/*
 * Draws each entry of the two picture maps with its key beneath it, so a picture added to a map
 * turns up here by itself. A cell has three ways to draw: a bitmap in a fixed frame, an
 * illustration once at its own size, and anything else as an icon at three sizes.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { CustomLabel } from '../CustomLabel/CustomLabel';
import { AppImages } from '../images/AppImages';
import { KitIcons } from '../images/KitIcons';
import { isPicture, type Picture } from '../images/picture';
import { Colors } from '../theme/palette';
import { LabelTypes } from '../theme/typography';

const SIZES = [16, 24, 48];

/** Pictures that are white or pale, for a coloured ground. */
const onColor = /ToastIcon$|^TinyCheck$|^existing_log_in$/;
/**
 * Goes by the start of the key, capitals included: corviaLogoComplete is drawn once at its own
 * size, corviaLogo three times as a square. An illustration under a key that starts otherwise
 * needs its beginning added here.
 */
const illustration =
  /^(No|Empty|VitalsNone|Shocked|CheckYour|AccessY|AccessH|SearchFor|ViewPatient|corviaLogoC)/;

/**
 * Called while the module loads, not while drawing, so that each Demo stays the same component and
 * React keeps it mounted.
 */
const registry = (pictures: Record<string, Picture | ImageSourcePropType>) => () => (
  <View style={styles.sheet}>
    {Object.entries(pictures).map(([name, Drawn]) => (
      <View key={name} style={[styles.cell, onColor.test(name) && styles.dark]}>
        <View style={styles.row}>
          {!isPicture(Drawn) ? (
            <Image source={Drawn} style={styles.bitmap} />
          ) : illustration.test(name) ? (
            <Drawn />
          ) : (
            SIZES.map((size) => <Drawn key={size} width={size} height={size} />)
          )}
        </View>
        <CustomLabel type={LabelTypes.CAPTION} text={name} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 8 },
  cell: { padding: 8, borderRadius: 8 },
  dark: { backgroundColor: Colors.corviaLimeDark },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  bitmap: { width: 320, height: 150 },
});

export const pictures = [
  { title: 'Pictures of the widgets', Demo: registry(KitIcons) },
  { title: 'Pictures of the screens', Demo: registry(AppImages) },
];
