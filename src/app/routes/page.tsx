import type { ReactNode } from 'react';
import type { RouteName, RouteParams } from '@/navigation/params';
import type { RouteEntry, Screen, ScreenProps } from '@/navigation/stack';
import { late } from '@/widget/late';

/** An entry that remembers what its screen asks for. The two fields exist only for the compiler. */
interface Page<Params, Field = FieldOf<Params>> extends RouteEntry {
  takes?: (params: Params) => void;
  /** Without it, a screen whose fields are all optional would fit under any route. */
  reads?: Field;
}

type FieldOf<Params> = Params extends object ? keyof Params : never;

/** Where callers may leave the parameters out, the screen finds an empty record. */
type Received<Params> = Params extends undefined ? Record<string, undefined> : Params;

/** Route names with their screens. */
export type RouteTable = {
  [Route in RouteName]?: Page<Received<RouteParams[Route]>, FieldOf<RouteParams[Route]>>;
};

const noParams = {};

/** A screen whose code is loaded when it is first opened. */
export function page<Params>(
  load: () => Promise<{ default: (props: ScreenProps<Params>) => ReactNode }>,
): Page<NoInfer<Params>> {
  const Content = late<ScreenProps<unknown>>(load as () => Promise<{ default: Screen }>);
  // biome-ignore lint/correctness/noComponentHookFactories: made once, where a module is read
  const Page = ({ route }: ScreenProps<unknown>) => (
    <Content route={route.params == null ? { ...route, params: noParams } : route} />
  );
  return { screen: Page, prepare: Content.prepare };
}
