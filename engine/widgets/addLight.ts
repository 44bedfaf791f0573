import { colorBitGl, type ViewContainer } from 'pixi.js';

/** The library hands this number to its shader with each corner of a picture, and itself knows only 0 and 1. */
const ADDS = 2;
// Colours come multiplied by their opacity. Without any, they cover nothing of what lies beneath.
Object.assign(colorBitGl.vertex, { end: `if (aTextureIdAndRound.x == ${ADDS}.) vColor.a = 0.;` });

/**
 * Makes a picture add its colours to what lies beneath, from when it is first drawn. The library's own blend mode would
 * end a draw call before each such picture and begin one after it.
 */
export function addLight(picture: ViewContainer, adds = true): void {
  Object.assign(picture, { _roundPixels: adds ? ADDS : 0 });
}
