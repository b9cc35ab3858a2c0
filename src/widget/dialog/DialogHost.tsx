import { Fragment, type ReactElement, useRef, useState } from 'react';

import { AppEvents } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppEvent } from '../useAppEvent';

type Answer<T> = (answer: T) => void;
type Dialog<T> = (answer: Answer<T>) => ReactElement;

const openDialogEvent = 'OpenDialog';

declare module '@/core/events' {
  interface EventPayloads {
    [openDialogEvent]: [dialog: Dialog<unknown>, resolve: Answer<unknown>];
  }
}

/**
 * Shows a dialog over every screen until it answers. The dialog is a `ModalBase` that `startsOpen`,
 * and it must answer however it closes.
 */
export const openDialog = <T = void>(dialog: Dialog<T>) =>
  new Promise<T>((resolve) => AppEvents.emit(openDialogEvent, dialog, resolve as Answer<unknown>));

/** For what a tap asks before it changes something: nothing for one that was meant for another row. */
export const openQuestion = async <T,>(dialog: Dialog<T | undefined>) =>
  NavigationService.isTapMeant ? openDialog(dialog) : undefined;

/** Mounted once, at the root. */
export function DialogHost() {
  const [open, setOpen] = useState<{ id: number; element: ReactElement }[]>([]);
  const lastId = useRef(0);

  useAppEvent(openDialogEvent, (dialog, resolve) => {
    const id = ++lastId.current;
    const element = dialog((answer) => {
      setOpen((now) => now.filter((other) => other.id !== id));
      resolve(answer);
    });
    setOpen((now) => [...now, { id, element }]);
  });

  return open.map(({ id, element }) => <Fragment key={id}>{element}</Fragment>);
}
