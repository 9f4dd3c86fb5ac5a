/*
 * Draws text in one of the app's type styles, at a size that ignores the system's font scaling,
 * and marks titles as headers for screen readers.
 */
import { Text, type TextProps } from 'react-native';

import { TestID } from '../theme/test_id';
import { defaultText, isTitle, typography, type LabelType } from '../theme/typography';

export interface CustomLabelProps extends TextProps {
  type?: LabelType;
  /** Drawn after the nested content, in the same paragraph. */
  text?: string;
  testId?: string;
}

/**
 * The caller's style comes last and so wins over the typography. The other props follow the
 * defaults and can replace them, the role for example.
 */
export const CustomLabel = ({ type, text, testId, style, children, ...rest }: CustomLabelProps) => (
  <Text
    allowFontScaling={false}
    accessibilityRole={isTitle(type) ? 'header' : undefined}
    style={[(type && typography[type]) ?? defaultText, style]}
    {...TestID(testId)}
    {...rest}
  >
    {children}
    {text}
  </Text>
);
