import { StyleSheet } from 'react-native';

import { LabelConstants } from '../theme/kit_labels';
import { Collapsible, type CollapsibleProps } from './Collapsible';

type CollapsibleDrawerProps = Pick<
  CollapsibleProps,
  'content' | 'isExpanded' | 'onHeaderPress' | 'containerStyle'
>;

/** A drawer that floats over what follows it. */
export const CollapsibleDrawer = ({ containerStyle, ...props }: CollapsibleDrawerProps) => (
  <Collapsible
    {...props}
    variant={LabelConstants.BANNER}
    containerStyle={[styles.floating, containerStyle]}
  />
);

const styles = StyleSheet.create({ floating: { position: 'absolute' } });
