import { type Container, DefaultBatcher, generateTextureBatchBitGl } from 'pixi.js';
import { LIGHT } from '../core/haze';

/** What is drawn in a batch with others. */
interface Element {
  roundPixels: number;
  renderable?: Container & { haze?: number; addsLight?: boolean };
}
type Pack = (
  this: DefaultBatcher,
  element: Element,
  floats: unknown,
  integers: unknown,
  at: number,
  id: number,
) => void;

/**
 * Has PixiJS draw each picture with its `haze`, or as a light, in the batch that it shares with all others. The batch sends
 * sixteen bits with each corner to say whether that lies on a whole pixel, which is 1 or, in this game, always 0: there the
 * haze travels, and the mark of a light in the highest bit. Colours come multiplied by their opacity, so without any they
 * are added to what lies beneath.
 */
export function addHazeToBatches(maxTextures: number): void {
  // The library keeps this part of the batch's shader and puts the shader together when it first draws.
  const { vertex, fragment } = generateTextureBatchBitGl(maxTextures);
  vertex!.header += 'out vec4 vHaze;';
  vertex!.main += `vHaze = floor(aTextureIdAndRound.x / vec4(64, 8, 1, 512));
if (vHaze.a > 63.0) vColor.a = 0.0;
vHaze = vec4(mod(vHaze.rgb, 8.0) / 7.0, mod(vHaze.a, 64.0) / 63.0);`;
  fragment!.header += 'in vec4 vHaze;';
  // Mixed with one flat colour, gold would turn grey. So the water lends its hue to light and shade, and lets through a
  // little of the picture's own.
  fragment!.main += `if (vHaze.a > 0.0) {
vec3 own = outColor.rgb, water = vHaze.rgb;
float light = dot(own, vec3(0.3, 0.5, 0.2));
outColor.rgb = mix(own, own * (0.02 + 0.2 * water) + water * (0.34 * outColor.a + 0.57 * light) + 0.1 * light, vHaze.a);
}`;

  const batcher = DefaultBatcher.prototype as unknown as Record<string, Pack>;
  for (const name of ['packAttributes', 'packQuadAttributes']) {
    const pack = batcher[name];
    batcher[name] = function (element, floats, integers, at, id) {
      const { haze = 0, addsLight = false } = element.renderable ?? {};
      element.roundPixels = haze + (addsLight ? LIGHT : 0);
      pack.call(this, element, floats, integers, at, id);
    };
  }
}
