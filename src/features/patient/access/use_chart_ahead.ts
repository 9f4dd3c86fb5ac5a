import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { PATIENT_CHART } from '../../../foundation/routes';
import { whenIdle } from '../../../platform/idle';
import { useAppSelector } from '../../../session/dispatch';
import { chartOptions } from '../../../session/requests/chart';

/**
 * For lists that lead to charts: draws the next one unseen while the user reads the list, so that a tap only has to
 * bring it to the front. Until then it asks for nothing, and holds no more than the store does: the patient before.
 */
export const useChartAhead = (leadsToCharts = true) => {
  const navigation = useNavigation();
  const hasSections = useAppSelector((state) => chartOptions.select(state).reply !== undefined);
  const isUseful = leadsToCharts && hasSections;
  useFocusEffect(
    useCallback(() => {
      if (!isUseful) return;
      return whenIdle(() => navigation.preload(PATIENT_CHART, { title: '' }));
    }, [isUseful, navigation]),
  );
};
