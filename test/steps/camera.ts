import type { Page } from '@playwright/test';
import { messageOf } from '@/core/documents';
import { sandbox } from '../support';

interface PlayedCamera {
  picture?: ImageBitmap;
  /** What every start of the camera waits for. */
  start?: Promise<void>;
  streams: MediaStream[];
}

declare global {
  var playedCamera: PlayedCamera;
}

/** Runs in the page: a camera that sees whatever picture the journey holds before it. */
function playCamera() {
  const camera: PlayedCamera = { streams: [] };
  globalThis.playedCamera = camera;
  const { mediaDevices } = navigator;
  // Frames without a camera, as the pages of other hosts, have none to play.
  if (!mediaDevices) return;
  const real = mediaDevices.getUserMedia.bind(mediaDevices);
  mediaDevices.getUserMedia = async (wanted) => {
    if (!wanted?.video) return real(wanted);
    await camera.start;
    const canvas = Object.assign(document.createElement('canvas'), { width: 900, height: 1600 });
    const scene = canvas.getContext('2d') as CanvasRenderingContext2D;
    const stream = canvas.captureStream();
    const timer = setInterval(() => {
      if (!stream.active) clearInterval(timer);
      scene.fillStyle = '#8A8F98';
      scene.fillRect(0, 0, 900, 1600);
      if (!camera.picture) return;
      const width = camera.picture.width > camera.picture.height ? 780 : 400;
      const height = (width * camera.picture.height) / camera.picture.width;
      scene.drawImage(camera.picture, (900 - width) / 2, 680 - height / 2, width, height);
    }, 100);
    camera.streams.push(stream);
    return stream;
  };
}

/** Runs in the page: changes the picture, and waits until the app no longer sees the one before. */
async function show(base64: string) {
  const file = base64 && (await (await fetch(`data:image/png;base64,${base64}`)).blob());
  playedCamera.picture = file ? await createImageBitmap(file) : undefined;
  const video = document.querySelector('video');
  const frames = () => video?.getVideoPlaybackQuality().totalVideoFrames ?? 0;
  const enough = frames() + 3;
  while (video?.isConnected && video.srcObject && frames() < enough) {
    await new Promise(requestAnimationFrame);
  }
}

/** The address of a code as the sandbox draws it: `qr`, `bars`, `plate` or a `RecogType`. */
export const specimenUrl = (look: string | number, text = '') =>
  `${sandbox.url}/specimens/picture?${new URLSearchParams({ look: String(look), text })}`;

/** Gives a page a camera of its own. What is held before it stays there until it is lowered. */
export async function giveCamera(page: Page) {
  await page.addInitScript(playCamera);
  if (page.url() !== 'about:blank') await page.evaluate(playCamera);

  const hold = (picture: Buffer) => page.evaluate(show, picture.toString('base64'));

  const holdDrawn = async (look: string | number, text: string) =>
    hold(await (await page.request.get(specimenUrl(look, text))).body());

  return {
    /** Any picture, as a screenshot of the code on another person's screen. */
    hold,
    holdQRCode: (text: string) => holdDrawn('qr', text),
    holdBarCode: (digits: string) => holdDrawn('bars', digits),
    holdPlate: (plate: string) => holdDrawn('plate', plate),
    /** The specimen of a `RecogType`, with these fields in place of its own. */
    holdDocument: (recogType: number, fields: Record<string, string> = {}) =>
      holdDrawn(recogType, messageOf(fields)),
    lower: () => page.evaluate(show, ''),
    isOn: () => page.evaluate(() => playedCamera.streams.some(({ active }) => active)),
  };
}

/** Makes a page a computer without any camera. Call it before the page opens. */
export const removeCamera = (page: Page) =>
  page.addInitScript(() => {
    if (!navigator.mediaDevices) return;
    navigator.mediaDevices.getUserMedia = () =>
      Promise.reject(new DOMException('no camera', 'NotFoundError'));
  });
