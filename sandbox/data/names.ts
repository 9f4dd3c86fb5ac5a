/**
 * Holds the lists from which patients.ts draws names and addresses. Its draws pick from these
 * lists, so adding, removing or moving an entry can change what existing patients are called. Most
 * lists are one string split at spaces, so an entry there can't contain a space itself; names that
 * do are in longNames, which is written as arrays.
 */
export const firstNames = {
  F: 'Abigail Amina Beatriz Carol Chloe Denise Elena Fatima Grace Hannah Imani Ingrid Jasmine Joyce Keisha Leila Linda Maya Mei Nadia Olivia Patricia Rosa Ruth Sofia Tamara Valerie Wendy Yasmin Zoe'.split(
    ' ',
  ),
  M: 'Aaron Andre Benjamin Carlos Daniel David Emeka Frank George Hassan Ivan Jamal James Kenji Kevin Leo Luis Malik Martin Nathan Omar Paul Rafael Robert Samir Thomas Victor Walter Xavier Zachary'.split(
    ' ',
  ),
};

/** Names that need more than one line of a phone. */
export const longNames = {
  F: ['Wilhelmina-Josephine', 'Maria Concepcion', 'Alexandrina'],
  M: ['Bartholomew', 'Juan Sebastian', 'Muhammad Abdurrahman'],
  last: [
    'Featherstonehaugh-Villanueva',
    'Papadimitriou-Oyelaran',
    'de la Cruz y Montenegro',
    'Wickramasinghe',
  ],
};

export const lastNames =
  'Abbott Adeyemi Alvarez Bauer Bennett Blackwood Carver Castillo Chaudhry Cohen Delgado Dubois Eriksen Farrow Fischer Foster Garza Greene Haddad Hale Hernandez Hughes Ibarra Iverson Jensen Kaplan Kim Kowalski Larsen Lozano Maddox Mensah Mercer Moreau Nakamura Nguyen Novak Okoye Ortiz Parrish Patel Quinn Ramos Reyes Rowe Salazar Schmidt Shah Silva Sorensen Tran Underwood Vargas Vasquez Walsh Whitaker Yang Young Zamora Ziegler'.split(
    ' ',
  );

/**
 * Without the word Street, which patients.ts adds.
 */
export const streets =
  'Alder Birch Cedar Dogwood Elm Fir Hawthorn Juniper Laurel Maple Oak Poplar Spruce Willow'.split(' ');

/**
 * City, state and ZIP code, read by position. The code is text, or 02719 would lose its leading
 * zero.
 */
export const cities = [
  ['Fairhaven', 'MA', '02719'],
  ['Millbrook', 'NY', '12545'],
  ['Cedar Falls', 'IA', '50613'],
  ['Sun Valley', 'AZ', '86029'],
] as const;
