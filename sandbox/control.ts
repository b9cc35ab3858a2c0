// biome-ignore lint/suspicious/noExplicitAny: each control reads its own body
type Control = (body: any) => unknown;

const controls = new Map<string, Control>();

/** Lets a test or a developer play what the app cannot: the other side, the weather, a broken line. */
export function addControls(named: Record<string, Control>): void {
  for (const [name, control] of Object.entries(named)) controls.set(name, control);
}

export const findControl = (name: string) => controls.get(name);
