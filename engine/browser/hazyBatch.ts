import { type Container, DefaultBatcher, generateTextureBatchBitGl } from 'pixi.js';

/** What is drawn in a batch with others. */
type Element = Parameters<DefaultBatcher['packAttributes' | 'packQuadAttributes']>[0] & {
  renderable?: Container & { haze?: number };
};

/**
 * Has PixiJS draw each picture with its `haze`, in the batch that it shares with all others. The batch sends sixteen bits
 * with each corner to say whether that lies on a whole pixel, which is 1 or, in this game, always 0: there the haze travels.
 */
export function addHazeToBatches(maxTextures: number): void {
  // The library keeps this part of the batch's shader and puts the shader together when it first draws.
  const { vertex, fragment } = generateTextureBatchBitGl(maxTextures);
  vertex!.header += 'out vec4 vHaze;';
  vertex!.main += `
    vec4 haze = floor(aTextureIdAndRound.x / vec4(64.0, 8.0, 1.0, 512.0));
    vHaze = vec4(mod(haze.rgb, 8.0) / 7.0, haze.a / 63.0);`;
  fragment!.header += 'in vec4 vHaze;';
  // Mixed with one flat colour, gold would turn grey. So the water filters the picture's own colours, and lends its hue to
  // light and shade.
  fragment!.main += `
    if (vHaze.a > 0.0) {
      float light = dot(outColor.rgb, vec3(0.3, 0.5, 0.2));
      vec3 filtered = outColor.rgb * (0.1 + 1.1 * vHaze.rgb);
      vec3 distant = vHaze.rgb * (0.42 * outColor.a + 0.7 * light) + 0.12 * light;
      outColor.rgb = mix(outColor.rgb, mix(filtered, distant, 0.82), vHaze.a);
    }`;

  const { prototype } = DefaultBatcher;
  const { packAttributes, packQuadAttributes } = prototype;
  prototype.packAttributes = function (element, floats, integers, index, textureId) {
    carryHaze(element);
    packAttributes.call(this, element, floats, integers, index, textureId);
  };
  prototype.packQuadAttributes = function (element, floats, integers, index, textureId) {
    carryHaze(element);
    packQuadAttributes.call(this, element, floats, integers, index, textureId);
  };
}

function carryHaze(element: Element): void {
  element.roundPixels = (element.renderable?.haze ?? 0) as 0;
}
