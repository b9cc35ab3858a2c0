import type { TextProps } from 'react-native';

import { ZText } from './ZText';

/** A text that people may want to copy, as a card number. */
export const SelectableText = (props: TextProps) => <ZText selectable {...props} />;
