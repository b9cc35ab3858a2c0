import { Linking } from 'react-native';
import { showAlert } from './alert';

/**
 * Hands an address to the app that the phone has for it. Answers whether there is one: asked ahead,
 * Android would deny those that the app's manifest does not name.
 */
export async function openAddress(url: string): Promise<boolean> {
  try {
    await Linking.openURL(url);
    return true;
  } catch (error) {
    console.log('openAddress:', error);
    return false;
  }
}

/** Opens the phone's dialler with a number. */
export async function dial(number: string): Promise<void> {
  if (!(await openAddress(`tel:${number}`))) showAlert(`无法拨打电话${number}`);
}
