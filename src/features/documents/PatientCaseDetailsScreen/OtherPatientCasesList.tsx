/*
 * Lists the patient's other open cases on the page of one case and opens the one that is pressed.
 * The cases arrive as a request from the parent; closed ones and the case on the page are taken
 * out before the rest are sorted. A press first asks whether the user may open the patient, then
 * writes the details of the chosen case to the shared store, and last pushes a new page. That
 * order matters, because a refusal must leave both the store and the navigation as they were.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AssociatedPatientCase } from '../../../api/types/documents';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { rowKey } from '../../../components/row_key';
import { Separator } from '../../../components/Separator/Separator';
import {
  StatusBadge,
  StatusBadgeSizes,
  StatusBadgeVariants,
} from '../../../components/StatusBadge/StatusBadge';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateWithFormat } from '../../../foundation/dates';
import { capitalize, dotted } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import { PATIENT_CASE_DETAILS } from '../../../foundation/routes';
import { isCode } from '../../../foundation/service_codes';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
  type Scalar,
} from '../../../foundation/session_store';
import { sortListOfObjectsByDateTimeDescending } from '../../../foundation/sorting';
import { useAppSelector } from '../../../session/dispatch';
import type { RequestView } from '../../../session/use_request';
import { Section } from '../../document_parts/Section';
import type { UserPermissionProps } from '../../patient/access/with_user_permissions';
import { ChartRow, RowLine } from '../../patient/ChartRow/ChartRow';
import type { InboxDetailsRouteParams } from '../../patient/routes';

const { OTHER_PATIENT_CASES: LABELS } = LabelConstants;
const URGENT = '1';

/** The newest first, without the one on the page. */
const getSortedOtherPatientCases = (
  cases: readonly AssociatedPatientCase[],
  shownId: Scalar,
): AssociatedPatientCase[] => {
  // The ids are compared strictly, so shownId must have the same type as patientCaseId: the text
  // '12' would not take out the number 12.
  const others = cases.filter(
    ({ patientCaseId, status }) => patientCaseId !== shownId && !isCode(status, LABELS.CLOSED),
  );
  // Sorts in place, which is harmless to the reply because filter has made a new array. The order
  // goes by createdDate, though the row shows createdDateTime.
  sortListOfObjectsByDateTimeDescending(others, 'createdDate');
  return others;
};

/**
 * A case without a subject, or with an empty one, goes by its message description. Without a
 * creator the "created" heading is dropped along with the name.
 */
const OtherCaseRow = ({ item, onPress }: { item: AssociatedPatientCase; onPress: () => void }) => {
  const { subject, messageDescription, status, priority, createdBy, createdDateTime, timeZone } = item;
  return (
    <ChartRow title={subject || capitalize(messageDescription)} onPress={onPress}>
      <View style={styles.status}>
        {status && <CustomLabel type={LabelTypes.CAPTION_SEMIBOLD} text={capitalize(status)} />}
        {isCode(priority, URGENT) && (
          <StatusBadge
            text={LABELS.URGENT}
            variant={StatusBadgeVariants.ALERT}
            size={StatusBadgeSizes.LARGE}
          />
        )}
      </View>
      <RowLine
        heading={createdBy && `${LABELS.CREATED}: `}
        text={dotted(createdBy, getDateWithFormat(createdDateTime, timeZone))}
      />
    </ChartRow>
  );
};

interface OtherPatientCasesListProps {
  request: RequestView<AssociatedPatientCase[]>;
  /** The case on the page, which is not among the others. */
  shownId: Scalar;
  /**
   * Resolves to whether the patient may be opened; a falsy answer stops the press.
   */
  openPatientOf: UserPermissionProps['checkUserPermissionsForListItem'];
}

/** The patient's other open cases, each of which opens on top of this one; without any, it takes no room. */
export const OtherPatientCasesList = ({ request, shownId, openPatientOf }: OtherPatientCasesListProps) => {
  const navigation = useNavigation();
  // The patient whose page this is; it fills in what a case does not tell about its patient.
  const patient = useAppSelector((state) => state.patientDetails.data.reply?.[0]);
  const others = getSortedOtherPatientCases(request.reply ?? [], shownId);

  const open = async ({ patientCaseId, personId, locationId }: AssociatedPatientCase) => {
    // The fields after the spread win over those of the stored patient. The case's own location is
    // used only when the store holds null or undefined for it; an empty string would be kept.
    const isOpen = await openPatientOf({
      ...patient,
      patientId: personId,
      // As on this page, to which the user comes back.
      locationId: getValuesFromCommonDataStore(KEYS.PATIENT_LOCATION_ID) ?? locationId,
      patientAge: getValuesFromCommonDataStore(KEYS.PATIENT_AGE),
      patientGender: getValuesFromCommonDataStore(KEYS.PATIENT_GENDER),
    });
    // Nothing has been written or pushed up to here, so a refusal leaves no trace on this page.
    if (!isOpen) return;
    // Written before the push, so the values are in place when the new page first renders. The
    // location here is the case's own, unlike the one used for the check above.
    setValuesInCommonDataStore(KEYS.PATIENT_COMMON_DETAILS, {
      documentTypeId: patientCaseId,
      personId,
      personLocationId: locationId,
    });
    const params: InboxDetailsRouteParams = {
      navigationSource: PATIENT_CASE_DETAILS,
      itemIndex: 0,
      documentTypeId: patientCaseId,
      isInvokedFromPatientChart: false,
    };
    // A push adds a page even if the same route is already on top, so going back returns to this
    // case.
    navigation.dispatch(StackActions.push(PATIENT_CASE_DETAILS, params));
  };

  // While loading with no cases yet, nothing is drawn, and the same holds when the only case in
  // the reply is the one on the page. A failure still draws the section, so that the frame inside
  // can show it. The return must stay below the hooks.
  if (request.status !== 'failed' && !others.length) return null;
  return (
    <Section title={LABELS.OTHER_OPEN_CASES}>
      <DataFrame variant="section" request={request}>
        {() => (
          <View style={styles.list}>
            {others.map((item, index) => (
              <Fragment key={rowKey(index, item.patientCaseId)}>
                {index > 0 && <Separator />}
                <OtherCaseRow item={item} onPress={() => void open(item)} />
              </Fragment>
            ))}
          </View>
        )}
      </DataFrame>
    </Section>
  );
};

const styles = StyleSheet.create({
  // The rows bring their own margins.
  list: { marginHorizontal: moderateScale(-16) },
  status: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) },
});
