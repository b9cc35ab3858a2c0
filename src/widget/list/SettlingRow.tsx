import {
  type ComponentProps,
  createContext,
  type ReactNode,
  use,
  useLayoutEffect,
  useState,
} from 'react';
import { type FlatListProps, View, type ViewProps } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';

/** In milliseconds: as long as a finger needs to follow what it sees, often under the overlay first. */
const settlingTime = 800;

/** Which row stands at each place of a list, and since when. */
type Places = Map<number, { id: unknown; since: number }>;

const ListPlaces = createContext<Places>(new Map());

/** Around the `SettlingRow`s of one list. */
export function SettlingRows({ children }: { children: ReactNode }) {
  const [places] = useState<Places>(() => new Map());
  return <ListPlaces value={places}>{children}</ListPlaces>;
}

interface SettlingRowProps extends Omit<ViewProps, 'id'> {
  id: unknown;
  index: number;
}

/**
 * A row whose place another one may take, because rows come or go above it. A finger on its way then
 * meant the row that stood there before: its tap may open a screen, but sends and deletes nothing.
 */
export function SettlingRow({ id, index, ...view }: SettlingRowProps) {
  const places = use(ListPlaces);
  useLayoutEffect(() => {
    const before = places.get(index);
    if (before?.id !== id) places.set(index, { id, since: before ? Date.now() : 0 });
  }, [places, id, index]);
  const touch = () => {
    const { since = 0 } = places.get(index) ?? {};
    // Either way: the phone's clock may have been set back.
    NavigationService.touchRow(Math.abs(Date.now() - since) > settlingTime);
    return false;
  };
  return <View {...view} onStartShouldSetResponderCapture={touch} />;
}

/** For the app's root, as each touch begins as meant, and for what only one row can have uncovered. */
export const touchAsMeant = () => {
  NavigationService.touchRow(true);
  return false;
};

type CellProps = ComponentProps<NonNullable<FlatListProps<unknown>['CellRendererComponent']>>;

/** For `CellRendererComponent`: what its list's `keyExtractor` says of a row tells it from others. */
export const SettlingCell = ({ cellKey, item: _item, ...cell }: CellProps) => (
  <SettlingRow id={cellKey} {...cell} />
);
