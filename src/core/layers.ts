/** What lies over the screens, the topmost last: how each closes without an answer. */
const layers: (() => void)[] = [];

/** For what lies over the screen: the back key closes the layer that opened last. */
export function onBackKey(close: () => void) {
  layers.push(close);
  return { remove: () => void layers.splice(layers.lastIndexOf(close), 1) };
}

/** Whether something lies over the screen. */
export const hasLayers = () => layers.length > 0;

export const layerCount = () => layers.length;

export const closeTopLayer = () => layers.at(-1)?.();

/** Takes back every question that lies over the screens: the next user is not to answer it. */
export function closeLayers(): void {
  for (const close of [...layers].reverse()) close();
}
