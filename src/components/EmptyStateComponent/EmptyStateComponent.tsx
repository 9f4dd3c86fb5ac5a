/*
 * Shows a centred picture with a title and an optional help text, and below them an optional
 * button. It holds no state: the caller supplies the texts and picture and does the work when the
 * button is pressed.
 */
import { memo, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CustomButton } from '../CustomButton/CustomButton';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { moderateScale } from '../theme/scaling';
import { LabelTypes } from '../theme/typography';

interface EmptyStateComponentProps {
  /**
   * An element created anew at each render of the parent is a new prop, so memo then draws again.
   * Keep it in a constant to profit from memo.
   */
  image?: ReactElement;
  title?: string;
  /**
   * Missing or empty, its label is left out along with its margin.
   */
  helpText?: string;
  /**
   * This alone brings up the button: passing onRefresh or buttonText is not enough.
   */
  isButtonAvailable?: boolean;
  buttonText?: string;
  /**
   * Called without the press event. The button may be shown without it, and a press then does
   * nothing.
   */
  onRefresh?: () => void;
  /** Of the block that holds picture and texts. */
  loaderStyle?: StyleProp<ViewStyle>;
}

/** Tells that a list has nothing to show. */
export const EmptyStateComponent = memo(
  ({
    image,
    title,
    helpText,
    isButtonAvailable = false,
    buttonText,
    onRefresh,
    loaderStyle,
  }: EmptyStateComponentProps) => (
    <View style={styles.container}>
      <View style={[styles.block, loaderStyle]}>
        <View>{image}</View>
        <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} style={styles.title} text={title} testId={title} />
        {helpText ? (
          <CustomLabel type={LabelTypes.BODY_SMALL} style={styles.help} text={helpText} testId={helpText} />
        ) : null}
      </View>
      {isButtonAvailable && (
        <CustomButton
          size="large"
          title={buttonText}
          testId={buttonText}
          style={styles.button}
          onSubmit={() => onRefresh?.()}
        />
      )}
    </View>
  ),
);
// The arrow function inside memo has no name of its own, so React's tools would show the component
// as anonymous.
EmptyStateComponent.displayName = 'EmptyStateComponent';

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'center' },
  block: { alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: moderateScale(16), textAlign: 'center' },
  help: { marginTop: moderateScale(6), textAlign: 'center', width: '60%' },
  button: { marginTop: moderateScale(16), alignSelf: 'center' },
});
