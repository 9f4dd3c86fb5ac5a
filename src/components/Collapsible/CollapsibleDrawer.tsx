import { StyleSheet, View } from 'react-native';

import { useHeight } from '../hooks/use_height';
import { LabelConstants } from '../theme/kit_labels';
import { useShieldAfter } from '../TouchShield/TouchShield';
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
  useShieldAfter(isOpen);
  const { height, onLayout } = useHeight(TAB_HEIGHT);
  // Android scrolls only what lies within its parents. The margin leaves the page below where it was.
  const room = isOpen && { height, marginBottom: TAB_HEIGHT - height };
  return (
    <View style={[styles.place, isOpen && frame.raised, room]}>
      <View style={styles.floating} onLayout={onLayout}>
        <Collapsible
          variant={LabelConstants.BANNER}
          content={content}
          isExpanded={isOpen}
          onHeaderPress={toggle}
          containerStyle={containerStyle}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { width: '100%', height: TAB_HEIGHT },
  floating: { position: 'absolute', top: 0, width: '100%' },
});
