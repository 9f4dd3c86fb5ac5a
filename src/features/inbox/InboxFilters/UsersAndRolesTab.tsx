/*
 * Shows the users and roles of the chosen departments as a checklist in four groups. The parent
 * owns both the request and the selection; this tab sorts the reply into groups, narrows the
 * selection to the people found there and passes changes up. If the departments may have changed
 * before the tab mounts, it asks for the users again.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FilterListItem } from '../../../api/types/schedule';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { AppImages } from '../../../components/images/AppImages';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { LabelConstants } from '../../../foundation/labels';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import type { RequestView } from '../../../session/use_request';
import type { InboxUserGroups } from '../../../store/session/inbox_users';
import { Checklist } from '../../filters/Checklist';

const TITLES = LabelConstants.UsersAndRolesFilterCategory;

interface UsersAndRolesTabProps {
  request: RequestView<InboxUserGroups>;
  selected?: readonly FilterListItem[];
  onChange: (selected: FilterListItem[]) => void;
  /**
   * When false, the checklist gets a picture and a hint to select a department as its placeholder.
   */
  hasDepartments: boolean;
  /** The departments may be others than those whose users are held. */
  isModified?: boolean;
}

const NoDepartment = () => (
  <View style={styles.noDepartment}>
    <AppImages.NoDataView width={moderateScale(220)} height={moderateScale(202)} />
    <CustomLabel
      type={LabelTypes.BODY_LARGE_SEMIBOLD}
      text={LabelConstants.INBOX_FILTERS.SELECT_DEPT_MSG}
      testId={LocatorIDConstants.SELECT_DEPT_MSG}
      style={styles.centred}
    />
  </View>
);

export const UsersAndRolesTab = ({
  request,
  selected,
  onChange,
  hasDepartments,
  isModified,
}: UsersAndRolesTabProps) => {
  const { reply } = request;
  // A missing reply or a missing group becomes an empty list, so the four titles keep their places
  // whatever the service returns.
  const groups = useMemo(
    () => [
      { title: TITLES.USERS, items: reply?.users ?? [] },
      { title: TITLES.STAFF, items: reply?.staff ?? [] },
      { title: TITLES.PRACTICE_ROLES, items: reply?.practiceRoles ?? [] },
      { title: TITLES.TESKEL, items: reply?.corviaUsers ?? [] },
    ],
    [reply],
  );
  // Those who work there no more stay selected, unseen, until the user changes the selection.
  const selectedHere = useMemo(() => {
    // With kim and lee in the groups and kim and gone selected, the result is kim alone. Changes
    // start from this narrowed list, which is how the unseen ones drop out at the first change.
    const codes = new Set(groups.flatMap(({ items }) => items.map(({ code }) => code)));
    return selected?.filter(({ code }) => codes.has(code));
  }, [groups, selected]);

  // An effect event sees the latest request and flag without making them dependencies of the
  // effect below.
  const askAnew = useEffectEvent(() => {
    if (isModified) request.load();
  });
  // Runs on mounting and not when isModified turns true later; otherwise the first tick of a user
  // would load the list again under the user's hands.
  useEffect(() => askAnew(), []);

  return (
    <DataFrame request={request}>
      {() => (
        <Checklist
          groups={groups}
          selected={selectedHere}
          idKey="code"
          onChange={onChange}
          annotation={MESSAGE_CONSTANTS_KEYS.INBOX_FILTER_ANNOTATION}
          placeholder={hasDepartments ? undefined : <NoDepartment />}
        />
      )}
    </DataFrame>
  );
};

const styles = StyleSheet.create({
  noDepartment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(16),
    padding: moderateScale(24),
  },
  centred: { textAlign: 'center' },
});
