/** A secret as it may stand in a log: enough to tell two of them apart. */
export const mask = (secret: string) => secret && `***${secret.slice(-3)}`;
