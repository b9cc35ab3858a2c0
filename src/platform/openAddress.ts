import { Linking } from 'react-native';

/** Hands an address to the app that the phone has for it, if it has one. */
export async function openAddress(url: string): Promise<void> {
  try {
    if (await Linking.canOpenURL(url)) await Linking.openURL(url);
  } catch (error) {
    console.error('An error occurred', url, error);
  }
}
