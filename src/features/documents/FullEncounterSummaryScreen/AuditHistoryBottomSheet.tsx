/*
 * Shows the audit history of one encounter in a bottom sheet. The request belongs to the sheet,
 * `DataFrame` stands in until the reply is there, and `WrittenText` then draws its HTML with the
 * style sheet for audit histories.
 */
import { View } from 'react-native';

import type { Id } from '../../../api/types/common';
import { CustomBottomSheet } from '../../../components/CustomBottomSheet/CustomBottomSheet';
import { sheetHeightOf } from '../../../components/CustomBottomSheet/sheet_height';
import { SheetHeader } from '../../../components/CustomBottomSheet/SheetHeader';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { LabelConstants } from '../../../foundation/labels';
import { SCREENS } from '../../../foundation/screens';
import { auditHistory } from '../../../session/requests/encounters';
import { useRequest } from '../../../session/use_request';
import type { SheetFrame } from '../../document_parts/DetailFrame/page_sheet';
import { auditHistoryStyleSheet } from '../html_styles';
import { WrittenText } from '../WrittenText';

const { AUDIT_HISTORY, LOADING_AUDIT_HISTORY } = LabelConstants;

/** Who did what in an encounter that is closed. It is asked for whenever the sheet opens. */
export const AuditHistoryBottomSheet = ({
  encounterId,
  parentViewHeight,
  dismiss,
}: SheetFrame & { encounterId: Id }) => {
  // Not lazy, so mounting the sheet is what asks. To be asked again on the next opening, the sheet
  // has to be unmounted when it closes, not merely hidden.
  const request = useRequest(auditHistory(encounterId), { screen: SCREENS.FULL_ENCOUNTER_SUMMARY });
  // The frame and the content take their height from the same `parentViewHeight`, so they have to
  // change together. `dismiss` likewise serves both the frame and the close button in the header.
  return (
    <CustomBottomSheet
      parentViewHeight={parentViewHeight}
      dismiss={dismiss}
      header={<SheetHeader title={AUDIT_HISTORY} onClose={dismiss} />}
      content={
        <View style={{ height: sheetHeightOf(parentViewHeight) }}>
          <DataFrame request={request} loadingText={LOADING_AUDIT_HISTORY}>
            {(reply) => (
              <WrittenText
                html={reply.auditHistory}
                styleSheet={auditHistoryStyleSheet}
                accessibilityLabel={AUDIT_HISTORY}
              />
            )}
          </DataFrame>
        </View>
      }
    />
  );
};
