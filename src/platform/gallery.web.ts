/*
 * Fetches a picture and hands it to the browser as a download; false means that the address
 * answered with an error.
 */
import type * as phone from './gallery';

/** A browser's gallery is its folder of downloads. */
export const saveToGallery: typeof phone.saveToGallery = async (picture) => {
  const answer = await fetch(picture);
  if (!answer.ok) return false;
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await answer.blob());
  link.download = `Lumo-${Date.now()}.jpg`;
  link.click();
  URL.revokeObjectURL(link.href);
  return true;
};
