import type { Container } from 'pixi.js';

/**
 * Makes a picture add its colours to what lies beneath. The library's own blend mode would end a draw call before each
 * such picture and begin one after it: see `hazyBatch.ts`.
 */
export function addLight(picture: Container, addsLight = true): void {
  Object.assign(picture, { addsLight });
}
