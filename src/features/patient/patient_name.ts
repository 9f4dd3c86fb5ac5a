type Named = {
  [part in 'alternateFirstName' | 'firstName' | 'middleName' | 'lastName' | 'suffix']?: string | null;
};

/** As the patient is called: "Bea Louise Moreno, Jr." */
export const getPatientName = ({ alternateFirstName, firstName, middleName, lastName, suffix }: Named) => {
  const name = [alternateFirstName || firstName, middleName, lastName].filter(Boolean).join(' ');
  return suffix ? `${name}, ${suffix}` : name;
};
