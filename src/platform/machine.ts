import { Dimensions, Keyboard, PixelRatio, Platform } from 'react-native';
import { machine } from '@/core/machine';
import { phone } from './phone';

/** The browser counts as Android, unless the page that hosts the app says otherwise. */
const os = (globalThis as { __LUMO__?: { os?: string } }).__LUMO__?.os ?? Platform.OS;

Object.assign(machine, {
  ...phone,
  os: os === 'ios' ? 'ios' : 'android',
  isOffline: false,
  pixelRatio: PixelRatio.get(),
  fontScale: PixelRatio.getFontScale(),
  window: () => Dimensions.get('window'),
  dismissKeyboard: () => Keyboard.dismiss(),
} satisfies typeof machine);
