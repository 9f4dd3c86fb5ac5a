import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import type { CustomLabelProps } from '../../../components/CustomLabel/CustomLabel';
import type { LabelType } from '../../../components/theme/typography';

interface HighlightedCustomLabelProps extends Pick<CustomLabelProps, 'style'> {
  text?: string;
  /** Found in any case, and taken literally. */
  searchText?: string;
  defaultLabelType: LabelType;
  highLightedLabelType: LabelType;
}

/** A text in which all places of the searched text stand out. */
export const HighlightedCustomLabel = ({
  text = '',
  searchText = '',
  defaultLabelType,
  highLightedLabelType,
  style,
}: HighlightedCustomLabelProps) => {
  const literally = searchText.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
  // Every other piece is a place of the searched text.
  const pieces = searchText.trim() ? text.split(new RegExp(`(${literally})`, 'gi')) : [text];
  return (
    <CustomLabel type={defaultLabelType} style={style} testId={text}>
      {pieces.map((piece, index) =>
        index % 2 ? (
          <CustomLabel key={index} type={highLightedLabelType} style={style} text={piece} testId={piece} />
        ) : (
          piece
        ),
      )}
    </CustomLabel>
  );
};
