/*
 * Recognizes a document by the QR code in its picture. The code's text has to fit the wanted type,
 * and the place of the code is what the card and the portrait are found by.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { DocumentRead } from '@/core/documents';
import { type Area, findPart, isSpecimenOf, specimenLayout } from '@/core/specimens';
import { findCode } from './decoder';

export { findCode };

/** Reads the specimen of a document in a picture, and cuts it out. Any other picture reads empty. */
export async function readDocument(uri: string, recogType: number): Promise<DocumentRead> {
  const code = await findCode(uri);
  if (!code || !isSpecimenOf(recogType, code.text)) return new DocumentRead();
  // Rendered for findPart, which places a part by the code's area and this image.
  const photo = await ImageManipulator.manipulate(uri).renderAsync();
  const cut = async (part: Area) => {
    const { x: originX, y: originY, width, height } = findPart(part, code.area, photo);
    const image = ImageManipulator.manipulate(uri).crop({ originX, originY, width, height });
    const options = { format: SaveFormat.JPEG, compress: 0.9, base64: true };
    const { uri: path, base64 = '' } = await (await image.renderAsync()).saveAsync(options);
    // Some platforms give a whole data address here: "data:image/jpeg;base64,AAAA" is cut down to
    // "AAAA".
    return { path, base64: base64.replace(/^data:[^,]*,/, '') };
  };
  const card = await cut(specimenLayout.card);
  const portrait = await cut(specimenLayout.portrait);
  return {
    message: code.text,
    cropImageBase64: card.base64,
    cropImagePath: card.path,
    headerImageBase64: portrait.base64,
    headerImagePath: portrait.path,
  };
}
