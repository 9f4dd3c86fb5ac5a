/** The page's own requests share the browser's cookies: no window needs to open. */
export const visitEndSession = async (url: string): Promise<boolean> => {
  // The answer of another origin can't be read; only one of our own can tell of a refusal.
  const reply = await fetch(url, { mode: 'no-cors', credentials: 'include' });
  return reply.type === 'opaque' || reply.ok;
};
