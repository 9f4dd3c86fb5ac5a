import { useNavigation } from '@react-navigation/native';

import { useNetworkStatus } from '../../../foundation/device';
import { PATIENT_CHART } from '../../../foundation/routes';
import { triggerOfflineAlert } from '../../../session/alerts';

/** What the banner's Chart button does on pages that were opened from the inbox. */
export const useChartButton = (onOpen?: () => void): (() => void) => {
  const navigation = useNavigation();
  const isConnected = useNetworkStatus();
  return () => {
    if (!isConnected) return triggerOfflineAlert();
    onOpen?.();
    navigation.navigate(PATIENT_CHART, { title: '' });
  };
};
