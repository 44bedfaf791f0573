import type { WebGLRenderer } from 'pixi.js';
import { appState } from '../core/events';
import { guard } from '../core/log';
import type { PictureSource } from './PictureSource';

/** A frame that has taken this long copies only one slice. */
const BUSY_MS = 8;

const waiting: { picture: PictureSource; goOn: () => void }[] = [];

/**
 * Resolves when the graphics card has the picture, so that the first frame of a view doesn't have to copy all of its
 * pictures. A hidden page has no frames, so nothing waits there.
 */
export async function arrive(picture: PictureSource): Promise<void> {
  const onCard = new Promise<void>(goOn => waiting.push({ picture, goOn }));
  if (!appState.hidden) await onCard;
}

export function takeArrivals(renderer: WebGLRenderer, frameBegan: number): void {
  for (let isFirst = true; waiting.length > 0; isFirst = false) {
    if (!isFirst && performance.now() > frameBegan + BUSY_MS) return;
    const [{ picture, goOn }] = waiting;
    let isDone = true;
    // While the context is lost, pictures go on with their pixels, and the first frame that draws them brings these.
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
