import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

import { Row } from './Row';

interface RadioRowProps extends Omit<ComponentProps<typeof Row>, 'onPress'> {
  isChosen: boolean;
  onChoose: () => void;
}

/** One of several rows of which one is chosen, as the ways to pay. Its child is its mark. */
export const RadioRow = ({ isChosen, onChoose, ...row }: RadioRowProps) => (
  <Pressable role="radio" aria-checked={isChosen} onPress={onChoose}>
    <Row {...row} />
  </Pressable>
);
