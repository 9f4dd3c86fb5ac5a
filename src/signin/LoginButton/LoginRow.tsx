import { memo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { LoginButton, type LoginVariant } from './LoginButton';

interface LoginRowProps<Item> {
  name: string;
  variant: LoginVariant;
  /** Handed back on a press, so that a list can share one handler and its rows stay as they are. */
  item: Item;
  onPress: (item: Item) => void;
}

const Row = <Item,>({ name, variant, item, onPress }: LoginRowProps<Item>) => {
  const press = () => onPress(item);
  return (
    <TouchableOpacity accessibilityRole="button" onPress={press} style={styles.row}>
      <CustomLabel type={LabelTypes.HEADER3_SEMIBOLD} style={styles.name} text={name} testId={name} />
      <LoginButton variant={variant} onPress={press} />
    </TouchableOpacity>
  );
};

/** A practice, or a way to sign in to one. The whole row and its button do the same. */
export const LoginRow = memo(Row) as typeof Row;

const styles = StyleSheet.create({
  row: {
    minHeight: moderateScale(42),
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: moderateScale(16),
    paddingLeft: moderateScale(16),
    paddingRight: moderateScale(8),
    paddingVertical: moderateScale(6),
    borderWidth: 1.5,
    borderColor: Colors.corviaMist01,
    borderRadius: moderateScale(25),
  },
  name: { flex: 1, marginRight: moderateScale(8) },
});
