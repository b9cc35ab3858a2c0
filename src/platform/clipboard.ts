import { getStringAsync, setStringAsync } from 'expo-clipboard';

let lastCopied = '';

export const Clipboard = {
  async setString(text: string): Promise<void> {
    lastCopied = text;
    await setStringAsync(text);
  },

  /** A browser may keep its clipboard to itself; then the text that was copied here last answers. */
  getString: (): Promise<string> => getStringAsync().catch(() => lastCopied),
};
