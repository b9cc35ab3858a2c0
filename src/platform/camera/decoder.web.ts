import { Asset } from 'expo-asset';
import { type BarCodeType, codeFormats, type FoundCode } from './codes';
import type * as phone from './decoder';

/** Left alone, the decoder would ask an outside host for its code. */
const overrides = {
  locateFile: () => Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm')).uri,
};

/** Loads the decoder, and fails when it cannot be had. */
export async function makeDecoder(types: readonly BarCodeType[]) {
  const { BarcodeDetector, prepareZXingModule, purgeZXingModule } = await import(
    'barcode-detector/ponyfill'
  );
  await prepareZXingModule({ overrides, fireImmediately: true }).catch((error) => {
    // Or the failure would be kept for good.
    purgeZXingModule();
    throw error;
  });
  const detector = new BarcodeDetector({ formats: types.map((type) => codeFormats[type]) });
  return async (picture: Blob | HTMLVideoElement): Promise<FoundCode | undefined> => {
    const [code] = await detector.detect(picture);
    return code && { text: code.rawValue, area: code.boundingBox };
  };
}

export const findCode: typeof phone.findCode = async (uri) => {
  const [decode, answer] = await Promise.all([makeDecoder(['qr']), fetch(uri)]);
  return decode(await answer.blob());
};
