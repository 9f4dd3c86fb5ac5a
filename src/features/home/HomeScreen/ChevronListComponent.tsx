/*
 * Draws one link as a pressable row with an optional picture. It hands each press straight to
 * `onClick`, so the caller decides where the link leads and what happens offline.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import type { Picture } from '../../../components/images/picture';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { pill } from './pill';

interface ChevronListComponentProps {
  text: string;
  /**
   * May be undefined, and the row then shows its text alone.
   */
  Image?: Picture;
  onClick: () => void;
}

/** A link to help and support. */
export const ChevronListComponent = ({ text, Image, onClick }: ChevronListComponentProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={onClick} style={[pill.row, styles.link]}>
    {Image && <Image width={moderateScale(18)} height={moderateScale(18)} />}
    <CustomLabel type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} text={text} testId={text} />
  </TouchableOpacity>
);

/**
 * Stands after `pill.row` in the style array, so this background wins over one set there.
 */
const styles = StyleSheet.create({ link: { backgroundColor: Colors.corviaMist03 } });
