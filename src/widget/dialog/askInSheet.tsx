import type { ReactElement } from 'react';

import { BottomPopDialog } from './BottomPopDialog';
import { openDialog } from './DialogHost';

/** Shows a sheet at the bottom edge until it answers. Closed in any other way it answers nothing. */
export const askInSheet = <T,>(sheet: (answer: (answer?: T) => void) => ReactElement) =>
  openDialog<T | undefined>((answer) => (
    <BottomPopDialog showModal pressDarkArea={() => answer(undefined)} renderItem={sheet(answer)} />
  ));
