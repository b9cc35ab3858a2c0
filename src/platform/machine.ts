import { Dimensions, Keyboard, PixelRatio, Platform } from 'react-native';
import { machine } from '@/core/machine';
import { phone } from './phone';

Object.assign(machine, {
  ...phone,
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  pixelRatio: PixelRatio.get(),
  fontScale: PixelRatio.getFontScale(),
  window: () => Dimensions.get('window'),
  dismissKeyboard: () => Keyboard.dismiss(),
} satisfies typeof machine);
