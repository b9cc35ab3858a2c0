/** A path as views and players take it: the phone's own files need a scheme, addresses have one. */
export const fileUri = (path: string) => (path.startsWith('/') ? `file://${path}` : path);
