import * as Clipboard from 'expo-clipboard';

export const copyText = async (text: string): Promise<void> => {
  await Clipboard.setStringAsync(text);
};

/** A page learns only of what is copied from itself. */
export const watchClipboard = (report: () => void): (() => void) => {
  document.addEventListener('copy', report);
  return () => document.removeEventListener('copy', report);
};
