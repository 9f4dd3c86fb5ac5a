import type { PatientDetailsRecord } from '../../api/types/patient';
import { getFormatedContactNo } from '../../foundation/phone';
import { CONTACT_TYPE } from '../../foundation/screens';

/** A number that can be called. */
export interface ContactObject {
  id: string;
  /** "Mobile", "Home" or "Work". */
  contactType?: string;
  contactString: string;
  isPrimary?: boolean | null;
}

/** The patient's own numbers, of those that are known. */
export const getPersonalContactNumberList = ({
  cellPhoneNumber,
  homePhoneNumber,
  workPhoneNumber,
}: Pick<PatientDetailsRecord, 'cellPhoneNumber' | 'homePhoneNumber' | 'workPhoneNumber'>): ContactObject[] =>
  (
    [
      [CONTACT_TYPE.MOBILE, cellPhoneNumber],
      [CONTACT_TYPE.HOME, homePhoneNumber],
      [CONTACT_TYPE.WORK, workPhoneNumber],
    ] as const
  ).flatMap(([contactType, number]) =>
    number
      ? [{ id: contactType, contactType, contactString: getFormatedContactNo(number), isPrimary: null }]
      : [],
  );

type Address = Partial<
  Record<'street' | 'area' | 'cityName' | 'stateName' | 'zipcodeName' | 'country', string>
>;

/** On one line, without what is not known. */
export const getAddress = ({ street, area, cityName, stateName, zipcodeName, country }: Address): string =>
  [street, area, cityName, stateName, zipcodeName, country].filter(Boolean).join(', ');
