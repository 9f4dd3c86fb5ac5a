/**
 * The key of a row in a list that the service fills. Ids can repeat or be absent, and React never takes away a row whose
 * key another one shares: the position tells them apart. Name whatever else identifies the record, so that no other one
 * takes over what its row keeps.
 */
export const rowKey = (index: number, ...ids: readonly unknown[]) => [...ids, index].join('/');
