/*
 * Shows a browser's camera in a video element, looks for codes in its picture and takes photos
 * from it. One effect owns the stream and puts it into state, so that the torch is set as soon as
 * there are tracks. The reading loop does not wait for that: it looks at the element itself and
 * passes over it until it has a picture.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { BarCodeType, CameraProps } from './codes';
import { makeDecoder } from './decoder.web';

/** In milliseconds, from one look for a code to the next. */
const pause = 200;

const wanted = { video: { facingMode: 'environment', width: { ideal: 1280 } } };

function switchOff(stream: MediaStream | undefined): void {
  for (const track of stream?.getTracks() ?? []) track.stop();
}

/** Our own video element: Expo's leaves the camera on when it is closed while it starts. */
export default function Camera({ barCodeTypes, onRead, onFail, isTorchOn, ref }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [stream, setStream] = useState<MediaStream>();
  const read = useEffectEvent((text: string) => onRead?.(text));
  const fail = useEffectEvent((error: unknown) => {
    console.log('camera:', error);
    onFail();
  });

  useEffect(() => {
    let isOpen = true;
    let started: MediaStream | undefined;
    const start = async () => {
      started = await navigator.mediaDevices.getUserMedia(wanted);
      // The view may have gone while the browser was still asking for permission. The clean-up
      // then had no stream to stop, so it is stopped here.
      if (!isOpen || !video.current) return switchOff(started);
      video.current.srcObject = started;
      setStream(started);
    };
    start().catch((error) => isOpen && fail(error));
    return () => {
      isOpen = false;
      switchOff(started);
    };
  }, []);

  useEffect(() => {
    const torch = { advanced: [{ torch: !!isTorchOn } as MediaTrackConstraintSet] };
    // Few cameras have a torch.
    for (const track of stream?.getTracks() ?? []) track.applyConstraints(torch).catch(() => {});
  }, [stream, isTorchOn]);

  // A string, so that a new array with the same types does not start the loop and load the decoder
  // again.
  const types = onRead ? barCodeTypes.join() : '';
  useEffect(() => {
    if (!types) return;
    let isReading = true;
    const keepReading = async () => {
      const decode = await makeDecoder(types.split(',') as BarCodeType[]);
      while (isReading) {
        const frames = video.current;
        // Without a width there is no picture yet. A look that fails counts as no code, and the
        // loop goes on.
        const code = frames?.videoWidth ? await decode(frames).catch(() => undefined) : undefined;
        // Decoding takes time, and the loop may have ended meanwhile.
        if (code && isReading) read(code.text);
        await new Promise((resolve) => setTimeout(resolve, pause));
      }
    };
    keepReading().catch((error) => isReading && fail(error));
    return () => {
      isReading = false;
    };
  }, [types]);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      if (!video.current) throw new Error('the camera is off');
      const canvas = new OffscreenCanvas(video.current.videoWidth, video.current.videoHeight);
      canvas.getContext('2d')?.drawImage(video.current, 0, 0);
      return URL.createObjectURL(await canvas.convertToBlob());
    },
  }));

  return <video ref={video} autoPlay muted playsInline style={fill} />;
}

const fill = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
