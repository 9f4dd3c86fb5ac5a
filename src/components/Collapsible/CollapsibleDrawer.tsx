import { StyleSheet, View } from 'react-native';

import { LabelConstants } from '../theme/kit_labels';
import { Collapsible, type CollapsibleProps } from './Collapsible';
import { frame } from './frame';
import { TAB_HEIGHT } from './PullTab';
import { useOpenState } from './use_open_state';

type CollapsibleDrawerProps = Pick<
  CollapsibleProps,
  'content' | 'isExpanded' | 'onHeaderPress' | 'containerStyle'
>;

/**
 * A drawer that opens from the row before it and floats over what follows it. Closed, it takes the room of its tab. A
 * view around row and drawer must itself be raised while the drawer is open.
 */
export const CollapsibleDrawer = ({
  isExpanded,
  onHeaderPress,
  containerStyle,
  content,
}: CollapsibleDrawerProps) => {
  const [isOpen, toggle] = useOpenState(isExpanded, onHeaderPress);
  return (
    <View style={[styles.place, isOpen && frame.raised]}>
      <Collapsible
        variant={LabelConstants.BANNER}
        content={content}
        isExpanded={isOpen}
        onHeaderPress={toggle}
        containerStyle={[styles.floating, containerStyle]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  place: { width: '100%', height: TAB_HEIGHT },
  floating: { position: 'absolute', top: 0 },
});
