/*
 * Gives the details page its history feature as two pieces, a button and a function that renders
 * the bottom sheet. Both share the open state and one lazy request held in the hook. Pressing the
 * button opens the sheet and loads the events, DataFrame deals with the state of the request, and
 * getTimeline prepares the reply for the cards. The request finds its medication through the
 * session store, so the ids must be written there before it is built.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { MedicationRecord } from '../../../api/types/chart';
import { CustomBottomSheet } from '../../../components/CustomBottomSheet/CustomBottomSheet';
import { sheetHeightOf } from '../../../components/CustomBottomSheet/sheet_height';
import { SheetHeader } from '../../../components/CustomBottomSheet/SheetHeader';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { AppImages } from '../../../components/images/AppImages';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { Touchable } from '../../../components/Touchable/Touchable';
import { featureTogglesInUse, isParentFeatureEnabled } from '../../../foundation/feature_toggles';
import { TimelineCardVariant } from '../../../foundation/labels';
import { SCREENS } from '../../../foundation/screens';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../../foundation/session_store';
import { medicationHistory } from '../../../session/requests/chart';
import { useRequest } from '../../../session/use_request';
import { TimeLineCard } from '../../document_parts/history/TimeLineCard';
import { getTimeline } from './timeline_events';

/** The request names the medication out of the session store. */
const historyOf = ({ fdbMedicationId, fdbMedicationNameId }: MedicationRecord) => ({
  ...medicationHistory,
  // The ids are stored at build time, not at render, so the request is made for this medication
  // even if the store was changed in between. Both are written on each build, a missing one as an
  // empty string, so that an id of another medication is not left beside this one.
  build: () => {
    setValuesInCommonDataStore(AllowedCommonDataStoreKeys.FDB_MEDICATION_ID, fdbMedicationId || '');
    setValuesInCommonDataStore(AllowedCommonDataStoreKeys.FDB_MEDICATION_NAME_ID, fdbMedicationNameId || '');
    return medicationHistory.build();
  },
});

/** All that happened to a medication: a button, where the practice offers it, and the sheet that it opens. */
export function useTimeline(medication: MedicationRecord) {
  const [isOpen, setOpen] = useState(false);
  // Lazy, because the history is wanted only once somebody opens the sheet.
  const request = useRequest(historyOf(medication), {
    screen: SCREENS.MEDICATIONS_DETAIL,
    isLazy: true,
    alertsOffline: true,
  });

  // Each press asks for the history again, as closing the sheet leaves the request in the hook.
  const open = () => {
    setOpen(true);
    request.load();
  };

  const { medicationName = '', fdbMedicationId, fdbMedicationNameId } = medication;
  // One of the two ids is enough. With neither, the request could not name the medication, so no
  // button is shown even where the feature is on.
  const isOffered =
    Boolean(isParentFeatureEnabled(featureTogglesInUse.ENABLE_MEDICATION_TIMELINE)) &&
    Boolean(fdbMedicationId || fdbMedicationNameId);
  return {
    button: isOffered && (
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={`History of ${medicationName}`}
        onPress={open}
        style={styles.button}
      >
        <AppImages.GraphIcon width={moderateScale(14)} height={moderateScale(14)} />
      </Touchable>
    ),
    // A function, because the height comes from the page that renders the sheet. It yields false
    // while the sheet is closed.
    sheet: (pageHeight: number) =>
      isOpen && (
        <CustomBottomSheet
          parentViewHeight={pageHeight}
          dismiss={() => setOpen(false)}
          header={<SheetHeader title={`History of ${medicationName}`} onClose={() => setOpen(false)} />}
          content={
            <View style={{ height: sheetHeightOf(pageHeight) }}>
              <DataFrame request={request}>
                {(events) => {
                  // Built here because the last card must be told apart by the length after hidden
                  // events are gone, not by that of the reply.
                  const timeline = getTimeline(events, medication);
                  return (
                    <FlatList
                      data={timeline}
                      keyExtractor={(_, index) => String(index)}
                      renderItem={({ item, index }) => (
                        <TimeLineCard
                          variant={TimelineCardVariant.CHART}
                          data={item}
                          isLastCardItem={index === timeline.length - 1}
                        />
                      )}
                      contentContainerStyle={styles.cards}
                    />
                  );
                }}
              </DataFrame>
            </View>
          }
        />
      ),
  };
}

const styles = StyleSheet.create({
  button: {
    width: moderateScale(30),
    height: moderateScale(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(15),
    backgroundColor: Colors.corviaMist02,
  },
  cards: { padding: moderateScale(16) },
});
