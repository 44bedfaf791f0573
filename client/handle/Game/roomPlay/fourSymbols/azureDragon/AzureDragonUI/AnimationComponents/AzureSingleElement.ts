/*
 * Puts the three pictures of one element onto the sprites of its slot; the caller picks the
 * frames, and this class only remembers which element it shows.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Sprite, type SpriteFrame } from '@game/engine';

/** A slot of the element row. */
export class AzureSingleElement extends ResourceKeepComponent {
  elementOnSprite = bind(Sprite);
  elementOffSprite = bind(Sprite);
  elementBgSprite = bind(Sprite);
  elementBgSprite_1 = bind(Sprite);

  currentElement?: number;

  setData(element: number, on: SpriteFrame, off: SpriteFrame, background: SpriteFrame): void {
    this.currentElement = element;
    this.elementOnSprite.spriteFrame = on;
    this.elementOffSprite.spriteFrame = off;
    // Two sprites share the background frame and have to change together.
    this.elementBgSprite.spriteFrame = this.elementBgSprite_1.spriteFrame = background;
  }
}
