/*
 * Draws the screen header in four states, stacked in a column, from a bare title to a long one
 * with help, backward and forward props and a filter text. The exported list hands the demo to the
 * gallery's registry, which spreads it among the other sections.
 */
import { StyleSheet, View } from 'react-native';

import { CustomHeader } from '../CustomHeader/CustomHeader';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { LabelTypes } from '../theme/typography';

/**
 * Lets a header be drawn with a back handler while a press on it changes nothing here.
 */
const ignore = () => undefined;
const action = <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text="New case" />;

const Headers = () => (
  <View style={styles.column}>
    <CustomHeader title="Inbox" />
    <CustomHeader title="Support" backHandler={ignore} isHelpCenterEnabled rightHeader={action} />
    <CustomHeader
      title="Lab result"
      backHandler={ignore}
      isHelpCenterEnabled
      isBackwardForwardAvailable
      isForwardButtonEnabled
    />
    <CustomHeader
      title="A title that is much longer than the line on which it starts"
      backHandler={ignore}
      isHelpCenterEnabled
      isBackwardForwardAvailable
      isBackwardButtonEnabled
      filterText="Assigned to me, Open, Main Street Family Practice, High priority, Today"
    />
  </View>
);

const styles = StyleSheet.create({ column: { gap: 12 } });

export const headers = [{ title: 'Screen headers', Demo: Headers }];
