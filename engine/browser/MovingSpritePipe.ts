import { type Sprite, SpritePipe } from 'pixi.js';

/**
 * When a sprite has only moved or faded, PixiJS writes everything about it anew, and reads its picture for that. This
 * pipe writes only the corners and the colour, since a slow phone waits for whatever a frame reads.
 */
export class MovingSpritePipe extends SpritePipe {
  override updateRenderable(sprite: Sprite): void {
    if (sprite.didViewUpdate) return super.updateRenderable(sprite);
    const { _attributeStart: at, _batcher: batcher, bounds, transform } = this['_getGpuSprite'](sprite);
    const { minX, maxX, minY, maxY } = bounds;
    const { a, b, c, d, tx, ty } = transform;
    const { float32View: floats, uint32View: integers } = batcher.attributeBuffer;
    floats[at] = a * minX + c * minY + tx;
    floats[at + 1] = b * minX + d * minY + ty;
    floats[at + 6] = a * maxX + c * minY + tx;
    floats[at + 7] = b * maxX + d * minY + ty;
    floats[at + 12] = a * maxX + c * maxY + tx;
    floats[at + 13] = b * maxX + d * maxY + ty;
    floats[at + 18] = a * minX + c * maxY + tx;
    floats[at + 19] = b * minX + d * maxY + ty;
    integers[at + 4] = integers[at + 10] = integers[at + 16] = integers[at + 22] = sprite.groupColorAlpha;
    batcher.dirty = true;
  }
}
