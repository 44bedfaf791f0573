import type { WebGLRenderer } from 'pixi.js';
import { appState } from '../core/events';
import { guard } from '../core/log';
import { type PictureSource, SLICE_PIXELS } from './PictureSource';

/** A frame that has taken this long copies only one slice, or as many small pictures, for each frame's time that has passed. */
const BUSY_MS = 8;
const FRAME_SECONDS = 1 / 60;

const waiting: { picture: PictureSource; goOn: () => void }[] = [];

/**
 * Resolves when the graphics card has the picture, so that the first frame of a view doesn't have to copy all of its
 * pictures. A hidden page has no frames, so nothing waits there.
 */
export async function arrive(picture: PictureSource): Promise<void> {
  const onCard = new Promise<void>(goOn => waiting.push({ picture, goOn }));
  if (!appState.hidden) await onCard;
}

/** Copies waiting pictures. Where frames are slow each copies more, or the slowest machines would wait the longest. */
export function takeArrivals(renderer: WebGLRenderer, frameBegan: number, secondsSinceLast: number): void {
  const due = SLICE_PIXELS * Math.max(1, secondsSinceLast / FRAME_SECONDS);
  let copied = 0;
  while (waiting.length > 0 && (copied < due || performance.now() < frameBegan + BUSY_MS)) {
    const [{ picture, goOn }] = waiting;
    copied += Math.min(SLICE_PIXELS, picture.pixelWidth * picture.pixelHeight);
    let isDone = true;
    // While the context is lost, pictures keep their pixels, and the first frame that draws them copies these.
    if (picture.hasPixels && !renderer.gl.isContextLost())
      guard('copying a picture', () => (isDone = picture.uploadSlice(renderer)));
    if (!isDone) continue;
    waiting.shift();
    goOn();
  }
}

appState.on('hide', () => {
  for (const { goOn } of waiting) goOn();
});
