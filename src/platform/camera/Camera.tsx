/*
 * Shows the phone's camera through Expo's view and passes the text of each scanned code to the
 * caller, who takes photos through the ref.
 */
import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { CameraProps } from './codes';
import { textOf } from './decoder';

export default function Camera({ barCodeTypes, onRead, onFail, isTorchOn, ref }: CameraProps) {
  const view = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      // The ref is null before the view is mounted and after it has gone; the promise then
      // rejects.
      if (!view.current) throw new Error('the camera is off');
      return (await view.current.takePictureAsync({ shutterSound: false })).uri;
    },
  }));
  return (
    <CameraView
      ref={view}
      style={StyleSheet.absoluteFill}
      animateShutter={false}
      enableTorch={isTorchOn}
      barcodeScannerSettings={{ barcodeTypes: [...barCodeTypes] }}
      onBarcodeScanned={onRead && ((code) => onRead(textOf(code)))}
      onMountError={onFail}
    />
  );
}
