/*
 * Checks that the short update of something that has only moved leaves the same bytes as PixiJS's
 * full packing. Each case supplies a picture, its batch entry and its pipe. The entry is packed
 * once, the picture moved and updated through the pipe, then packed afresh into the same buffer to
 * compare.
 */
import '@game/engine/testing';
import { DefaultBatcher, type Renderer, Sprite, type SpritePipe, Texture, ViewableBuffer } from 'pixi.js';
import { expect, it } from 'vitest';
import { Strip, StripPipe } from '../animation/Strip';
import { MovingSpritePipe } from './MovingSpritePipe';

const renderer = { uid: 0, _roundPixels: 0 } as unknown as Renderer;

function spriteInBatch() {
  const sprite = new Sprite(Texture.WHITE);
  // Off centre, the four corners differ in distance from the origin, so mixed-up corners show.
  sprite.anchor.set(0.3, 0.8);
  const pipe = new MovingSpritePipe(renderer);
  return { picture: sprite, entry: (pipe as SpritePipe)['_getGpuSprite'](sprite), pipe };
}

function stripInBatch() {
  const strip = new Strip(Texture.WHITE);
  strip.corners.forEach((_, i, corners) => (corners[i] = i * i));
  return { picture: strip, entry: strip.element, pipe: new StripPipe(renderer) };
}

it.each([spriteInBatch, stripInBatch])(
  '%o: what has only moved lies in the batch as if it were written anew',
  inBatch => {
    const { picture, entry, pipe } = inBatch();
    const attributeBuffer = new ViewableBuffer(4096);
    const { float32View, uint32View, uint8View } = attributeBuffer;
    const { packAttributes, packQuadAttributes } = DefaultBatcher.prototype;
    const pack = entry.packAsQuad ? packQuadAttributes : packAttributes;
    const writeAnew = () => pack(entry as never, float32View, uint32View, 12, 5);
    Object.assign(entry, { _attributeStart: 12, _textureId: 5, _batcher: { attributeBuffer } });
    writeAnew();

    // If this were true, the sprite's pipe would hand over to PixiJS's full update.
    picture.didViewUpdate = false;
    picture.relativeGroupTransform.set(2, 0.5, -0.25, 3, 40, -7);
    picture.groupColorAlpha = 0x80ff8040;
    const before = uint8View.slice();
    pipe.updateRenderable(picture as never);
    const moved = uint8View.slice();
    writeAnew();
    expect(moved).toEqual(uint8View);
    // A move that changed no byte would pass the comparison above even if the pipe wrote nothing.
    expect(moved).not.toEqual(before);
  },
);
