/*
 * Draws the registry's sections one below the other, each as a title with its demo. The toast and
 * the alert stand beside the scrolling list, for demos that call their `show` without rendering
 * them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useFontFaces } from '../../platform/fonts';
import { AlertModal } from '../AlertModal/AlertModal';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { ToastMessage } from '../ToastMessage/ToastMessage';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { LabelTypes } from '../theme/typography';
import { sections } from './registry';

/** Every widget in its states, for development. `/app?gallery=Toasts` shows one section alone. */
export const Gallery = () => {
  // Where there is no `location`, `chosen` is null and all sections are shown. Otherwise the title
  // must match exactly, capitals included; an unknown one leaves the list empty.
  const chosen = new URLSearchParams(globalThis.location?.search).get('gallery');
  if (!useFontFaces()) return null;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.list} keyboardShouldPersistTaps="handled">
        {sections
          .filter(({ title }) => !chosen || title === chosen)
          .map(({ title, Demo }) => (
            <View key={title}>
              <CustomLabel type={LabelTypes.HEADER1_BOLD} style={styles.title} text={title} />
              <Demo />
            </View>
          ))}
      </ScrollView>
      <ToastMessage />
      <AlertModal />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.corviaMist04 },
  list: { padding: moderateScale(16), gap: moderateScale(24) },
  title: { marginBottom: moderateScale(8), color: Colors.corviaPurpleBrand },
});
