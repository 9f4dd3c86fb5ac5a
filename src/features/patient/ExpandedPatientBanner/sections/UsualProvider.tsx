/*
 * Names the patient's usual provider by looking up the id from the patient record in the
 * practice's provider list. Without an id, or when the list was never asked for, it shows "None
 * recorded"; otherwise BannerData follows the request and treats a provider who isn't in the list
 * as empty.
 */
import type { PatientDetailsRecord } from '../../../../api/types/patient';
import type { ProviderRecord } from '../../../../api/types/schedule';
import { CustomLabel } from '../../../../components/CustomLabel/CustomLabel';
import { LabelTypes } from '../../../../components/theme/typography';
import { LabelConstants } from '../../../../foundation/labels';
import { useAppSelector } from '../../../../session/dispatch';
import { providers } from '../../../../session/requests/session';
import { NoneRecorded } from '../../LabelledValue/LabelledValue';
import { BannerData, BannerSection, useBannerData } from './BannerSection';

/** "Grace Okafor, MD (GO)" */
const getUsualProviderText = ({ fullName, firstName, lastName, role, schedulingName }: ProviderRecord) => {
  const name = [firstName, lastName].filter(Boolean).join(' ') || fullName;
  // Each part carries its own separator, so a missing role or scheduling name leaves no stray
  // comma or brackets.
  return [name, role?.value && `, ${role.value}`, schedulingName && ` (${schedulingName})`]
    .filter(Boolean)
    .join('');
};

/** The practice's providers are loaded at sign-in; when that failed, the section offers to try again. */
export const UsualProvider = ({ patient }: { patient?: PatientDetailsRecord }) => {
  const request = useBannerData(providers);
  const isAsked = useAppSelector((state) => Object.keys(providers.select(state)).length > 0);
  const id = patient?.primaryProviderId;
  // Ids are compared as text, since one side may be a number and the other a string. An entry
  // without a fullName counts as not found.
  const find = (list: readonly ProviderRecord[]) =>
    list.find(({ userId, fullName }) => String(userId) === String(id) && fullName);
  return (
    <BannerSection title={LabelConstants.USUAL_PROVIDER}>
      {id && isAsked ? (
        <BannerData request={request} isEmpty={(list) => !find(list)}>
          {(list) => {
            const text = getUsualProviderText(find(list) ?? {});
            return <CustomLabel type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} text={text} testId={text} />;
          }}
        </BannerData>
      ) : (
        <NoneRecorded />
      )}
    </BannerSection>
  );
};
