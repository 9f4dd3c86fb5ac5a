/*
 * Shows a help page in a bottom sheet, with a spinner while it loads and an error view in its
 * place when it can't be shown. An effect follows the network: a connection clears the error, a
 * lost one sets the offline details, and the error view's button repeats the attempt by hand. The
 * page's own load events switch the spinner and time a trace named after the current route. The
 * sheet keeps no open state, so onCancel has to make the caller stop rendering it.
 */
import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useAppNetworkStatus } from '../../foundation/device';
import { LabelConstants } from '../../foundation/labels';
import { LocatorIDConstants, LocatorIDForUnitTestConstants } from '../../foundation/test_ids';
import { WebPage } from '../../platform/WebPage';
import { getOfflineErrorDetails, triggerOfflineAlert, type ErrorDetails } from '../../session/alerts';
import { TraceNames } from '../../telemetry/trace_names';
import { startTrace, stopTrace } from '../../telemetry/traces';
import { CustomActivityIndicator } from '../CustomActivityIndicator/CustomActivityIndicator';
import { CustomBottomSheet } from '../CustomBottomSheet/CustomBottomSheet';
import { sheetHeightOf } from '../CustomBottomSheet/sheet_height';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { ErrorComponent } from '../ErrorComponent/ErrorComponent';
import { AppImages } from '../images/AppImages';
import { Separator } from '../Separator/Separator';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { LabelTypes } from '../theme/typography';

interface HelpCenterBottomSheetProps {
  /** The address of the help page; empty where the practice has none. */
  source?: string;
  parentViewHeight: number;
  onCancel: () => void;
}

export const HelpCenterBottomSheet = ({ source, parentViewHeight, onCancel }: HelpCenterBottomSheetProps) => {
  const traceName = TraceNames.HELP_CENTER_LOAD(useRoute().name);
  // Undefined counts as neither online nor offline, hence the comparisons with false: until the
  // status is known, no error is set and a retry does nothing.
  const isConnected = useAppNetworkStatus();
  const [errorDetails, setErrorDetails] = useState<ErrorDetails>();
  // Starts true so that the spinner is there before the page reports its first onLoadStart.
  const [isLoading, setIsLoading] = useState(true);

  const showPage = useCallback(() => {
    // Without an address no WebPage is mounted and no onLoadEnd would ever clear the flag. With
    // one, the flag is left to the load events of the page that mounts once the error is gone.
    if (!source) setIsLoading(false);
    setErrorDetails(undefined);
  }, [source]);

  // A new source gives a new showPage, so this runs again for a changed address as well as for a
  // changed connection.
  useEffect(() => {
    if (isConnected) showPage();
    else if (isConnected === false) setErrorDetails(getOfflineErrorDetails());
  }, [isConnected, showPage]);

  // The offline details are already on screen when this runs without a network, so the alert is
  // the only visible answer to the press.
  const tryAgain = () => {
    if (isConnected) showPage();
    else if (isConnected === false) triggerOfflineAlert();
  };

  const header = (
    <View testID={LocatorIDForUnitTestConstants.HELP_CENTER_BS}>
      <View style={styles.titleRow}>
        <CustomLabel
          type={LabelTypes.HEADER1_SEMIBOLD}
          text={LabelConstants.HELP_CENTER}
          testId={LabelConstants.HELP_CENTER}
        />
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        {...TestID(LocatorIDConstants.CROSS)}
        onPress={() => onCancel()}
        style={styles.close}
      >
        <AppImages.CrossIcon width={moderateScale(24)} height={moderateScale(24)} />
      </Pressable>
      <Separator style={styles.separator} />
    </View>
  );

  // While it loads, the page is mounted but transparent, since it has to be there to load and
  // report its end. An error removes it altogether, so it loads from the start when it returns.
  const content = (
    <View style={{ height: sheetHeightOf(parentViewHeight) }}>
      {isLoading && !errorDetails && <CustomActivityIndicator style={StyleSheet.absoluteFill} />}
      {source && !errorDetails ? (
        <WebPage
          url={source}
          accessibilityLabel={LabelConstants.HELP_CENTER}
          onLoadStart={() => {
            startTrace(traceName);
            setIsLoading(true);
          }}
          onLoadEnd={() => {
            stopTrace(traceName);
            setIsLoading(false);
          }}
          style={isLoading && styles.transparent}
        />
      ) : (
        <View style={styles.error}>
          <ErrorComponent
            variant="screen"
            type={isConnected === false ? 'offline' : undefined}
            errorDetails={errorDetails}
            onSubmit={tryAgain}
          />
        </View>
      )}
    </View>
  );

  return (
    <CustomBottomSheet
      parentViewHeight={parentViewHeight}
      dismiss={onCancel}
      header={header}
      content={content}
    />
  );
};

const styles = StyleSheet.create({
  titleRow: { height: moderateScale(60), paddingTop: moderateScale(27), alignItems: 'center' },
  close: {
    position: 'absolute',
    left: moderateScale(12),
    top: moderateScale(18),
    padding: moderateScale(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  separator: { marginTop: moderateScale(10) },
  transparent: { opacity: 0 },
  error: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
