import type { IMEvents, IMModule } from './IMModule';

export const startStandIn = () =>
  ({ addListener: () => ({ remove() {} }) }) as unknown as IMModule & IMEvents;
