import * as Clipboard from 'expo-clipboard';

export const copyText = async (text: string): Promise<void> => {
  await Clipboard.setStringAsync(text);
};

/** Reports every copy; answers how to end it. */
export const watchClipboard = (report: () => void): (() => void) => {
  const subscription = Clipboard.addClipboardListener(report);
  return () => subscription.remove();
};
