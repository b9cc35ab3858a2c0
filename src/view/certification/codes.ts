/** A move-car or band code is a link that ends in its id. */
export const codeId = (link: string) => link.slice(link.lastIndexOf('/') + 1);
