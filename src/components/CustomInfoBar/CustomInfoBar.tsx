/*
 * Draws a row with a notice, a tag or both, taken from remote configuration. A feature toggle is
 * asked first. Then the config object is read and its two fields are reduced to plain strings, and
 * those strings alone decide what is drawn. With the toggle off, or with both strings empty, the
 * component gives null and takes no room in the layout.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { LD_CONFIGS, readConfigValue } from '../../foundation/config_flags';
import { featureTogglesInUse, isParentFeatureEnabled } from '../../foundation/feature_toggles';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { StatusBadge } from '../StatusBadge/StatusBadge';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { LabelTypes } from '../theme/typography';

/**
 * The config arrives from outside, so its fields are typed unknown. A number or an object becomes
 * '' and then counts as absent, so it can't reach a label.
 */
const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/** A notice that the practice service switches on for everyone. Reads its flags at each drawing. */
export const CustomInfoBar = ({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) => {
  if (!isParentFeatureEnabled(featureTogglesInUse.ENABLE_CUSTOM_INFO_BAR, true)) return null;
  const config = readConfigValue<{ infoText?: unknown; tagText?: unknown } | null>(
    LD_CONFIGS.GLOBAL_CONFIGS.CUSTOM_INFO_BAR_CONFIG,
    true,
  );
  const notice = config ? textOf(config.infoText) : '';
  const tag = config ? textOf(config.tagText) : '';
  // Either text is enough: a tag alone is drawn in the bare row, without the padding and colour of
  // the bar.
  if (!notice && !tag) return null;
  return (
    <View style={[styles.row, notice ? styles.bar : null, customStyle]}>
      {notice ? (
        <CustomLabel type={LabelTypes.BODY_SMALL} style={styles.notice} text={notice} testId={notice} />
      ) : null}
      {tag ? <StatusBadge text={tag} variant="invertedNeutral" size="large" style={styles.tag} /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bar: {
    marginTop: moderateScale(20),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(8),
    paddingVertical: moderateScale(4),
    borderRadius: moderateScale(24),
    backgroundColor: Colors.corviaForge15,
  },
  // The notice gives way, so that the tag stays whole in a narrow window.
  notice: { maxWidth: '80%', flexShrink: 1 },
  tag: { marginLeft: moderateScale(10), maxWidth: '50%', flexShrink: 0 },
});
