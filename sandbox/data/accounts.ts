import { filterItem } from '../../src/store/session/filter_item';
import { departments } from './departments';
import { staffMember } from './staff';

/** Every account signs in with this password. */
export const password = 'lumora';

/** The accounts that the start command offers. */
export const accounts = [
  { userName: 'drivera', about: 'physician with a full schedule and inbox' },
  { userName: 'mchen', about: 'medical assistant' },
  { userName: 'nnewcomb', about: 'first sign-in: agreement, department and onboarding pages' },
] as const;

/** The account with which app stores' reviewers sign in. */
export const demoAccount = { id: 'storereview', name: 'lumorareview', password: 'review-lumora' };

/** Whether this user has still to accept the agreement, choose a department and see the onboarding pages. */
const isNewcomer = (userName: string) => userName === 'nnewcomb';

/** The settings that the service keeps for a user before the user has saved any. */
export const initialUserConfig = (userName: string): Record<string, unknown> => {
  if (isNewcomer(userName))
    return { EulaStatus: { isAccepted: false, isShow: true }, OnboardingStatusAndroid: { isShow: true } };
  const member = staffMember(userName);
  const own = member?.locationIds[0];
  const { locationId, locationName } =
    departments.find((department) => department.locationId === own) ?? departments[0]!;
  return {
    EulaStatus: { isAccepted: true, isShow: false },
    OnboardingStatusAndroid: { isShow: false },
    GlobalDepartmentDefaultFilter: { locationId, locationName },
    // All others choose first whose inbox they look after.
    ...(member?.isPhysician && {
      notificationDefaultFilter: {
        sectionDataWithCodes: {
          departments: [filterItem(locationName, Number(locationId))],
          physicians: [filterItem(`${member.fullName}, ${member.role.code}`, member.userId, userName)],
        },
      },
    }),
  };
};
