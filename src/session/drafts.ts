/** Texts that the user has typed and not yet sent, in memory only: they outlive a lock, but no full logout. */
export const drafts = new Map<string, object>();

let author: string | undefined;

/** Whoever signs in finds the own texts again, and never those of another. */
export const openDraftsOf = (userId: string | null | undefined): void => {
  const user = userId?.toLowerCase();
  if (user !== author) drafts.clear();
  author = user;
};
