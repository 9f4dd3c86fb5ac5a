/*
 * Shows the calendar in a bottom sheet whose header applies or closes. The picked day stays inside
 * Calendar until Apply asks for it through the ref, so closing the sheet reports nothing.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { CustomBottomSheet } from '../../../components/CustomBottomSheet/CustomBottomSheet';
import { SheetHeader } from '../../../components/CustomBottomSheet/SheetHeader';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelConstants } from '../../../foundation/labels';
import { Calendar, type CalendarHandle } from '../Calendar/Calendar';

interface CalendarSheetProps {
  /** As "2024-01-05". */
  day: string;
  timezone: string;
  parentViewHeight: number;
  onApply: (day: string) => void;
  dismiss: () => void;
}

export const CalendarSheet = ({ day, timezone, parentViewHeight, onApply, dismiss }: CalendarSheetProps) => {
  const calendar = useRef<CalendarHandle>(null);

  const apply = () => {
    // Without a mounted calendar or a chosen day nothing is reported. The sheet does not dismiss
    // itself after applying either; closing it is left to the owner's onApply.
    const chosen = calendar.current?.doneClickHandler();
    if (chosen) onApply(chosen);
  };

  // The content takes at most 80% of the parent, so no more than 400 in a parent 500 high.
  return (
    <CustomBottomSheet
      parentViewHeight={parentViewHeight}
      dismiss={dismiss}
      header={<SheetHeader title={LabelConstants.CALENDAR.SELECT_DATE} onClose={dismiss} onApply={apply} />}
      content={
        <View
          {...TestID('CALENDAER_CONTAINER')}
          style={{ height: Math.min(moderateScale(490), parentViewHeight * 0.8) }}
        >
          <Calendar ref={calendar} isShowTodayButton selectedDate={day} timezone={timezone} />
        </View>
      }
    />
  );
};
