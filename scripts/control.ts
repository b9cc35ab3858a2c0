/** Makes the sandbox at an address do what no person can do in the app. */
export const controlOf =
  (url: string) =>
  // biome-ignore lint/suspicious/noExplicitAny: each control has an answer of its own
  async <T = any>(name: string, body: object = {}): Promise<T> => {
    const reply = await fetch(`${url}/control/${name}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`control ${name}: ${reply.status} ${await reply.text()}`);
    return reply.json() as Promise<T>;
  };
