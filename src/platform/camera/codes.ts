import type { Ref } from 'react';
import type { Area } from '@/core/specimens';

/** The kinds of code that can be read, each with the name that browsers have for it. */
export const codeFormats = {
  qr: 'qr_code',
  ean13: 'ean_13',
  ean8: 'ean_8',
  upc_a: 'upc_a',
  upc_e: 'upc_e',
  code128: 'code_128',
  code39: 'code_39',
  code93: 'code_93',
  codabar: 'codabar',
  itf14: 'itf',
  datamatrix: 'data_matrix',
  pdf417: 'pdf417',
  aztec: 'aztec',
} as const;

export type BarCodeType = keyof typeof codeFormats;

export interface FoundCode {
  text: string;
  /** In the picture's pixels. */
  area: Area;
}

export interface CameraHandle {
  /** Answers where the photo lies. */
  takePhoto(): Promise<string>;
}

/** The camera is on for as long as its view is mounted. */
export interface CameraProps {
  barCodeTypes: readonly BarCodeType[];
  /** Told again and again while a code stays in view. Left out, the camera only shows. */
  onRead?: (text: string) => void;
  /** There is no camera, or it cannot be used. */
  onFail: () => void;
  isTorchOn?: boolean;
  ref?: Ref<CameraHandle>;
}
