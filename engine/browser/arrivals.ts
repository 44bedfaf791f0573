import type { WebGLRenderer } from 'pixi.js';
import { appState } from '../core/events';
import type { PictureSource } from './PictureSource';

/** In each frame. */
const UPLOADS_MS = 8;

const waiting: { picture: PictureSource; goOn: () => void }[] = [];

/**
 * Resolves when the graphics card has the picture, so that the first frame of a view doesn't have to copy all of its
 * pictures. A hidden page has no frames, so nothing waits there.
 */
export async function arrive(picture: PictureSource): Promise<void> {
  const onCard = new Promise<void>(goOn => waiting.push({ picture, goOn }));
  if (!appState.hidden) await onCard;
}

export function takeArrivals(renderer: WebGLRenderer): void {
  const end = performance.now() + UPLOADS_MS;
  while (waiting.length > 0 && performance.now() < end) {
    const [{ picture, goOn }] = waiting;
    if (picture.hasPixels && !picture.uploadSlice(renderer)) continue;
    waiting.shift();
    goOn();
  }
}

appState.on('hide', () => {
  for (const { goOn } of waiting) goOn();
});
