import type { Person } from '../../api/types/patient';

type Named = Pick<Person, 'alternateFirstName' | 'firstName' | 'middleName' | 'lastName' | 'suffix'>;

/** As the patient is called: "Bea Louise Moreno, Jr." */
export const getPatientName = ({ alternateFirstName, firstName, middleName, lastName, suffix }: Named) => {
  const name = [alternateFirstName || firstName, middleName, lastName].filter(Boolean).join(' ');
  return suffix ? `${name}, ${suffix}` : name;
};
