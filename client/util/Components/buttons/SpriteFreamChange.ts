/*
 * Keeps a list of pictures and the index of the one shown. The setters end in
 * `setSpriteFreamByIndex`, which `onLoad` also calls, so an index chosen before loading is the one
 * that appears.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bindAll, Sprite, SpriteFrame } from '@game/engine';

/** A picture's name is the end of its path. */
const isNamed = (name: string) => (frame: SpriteFrame) => frame.path.split('/').at(-1) === name;

/** Shows one of a list of pictures in its node's sprite. */
export class SpriteFreamChange extends ResourceKeepComponent {
  sprite = bindAll(SpriteFrame);
  index = 0;

  override onLoad(): void {
    this.setSpriteFreamByIndex(this.index);
  }

  setSpriteFreamByIndex(index: number): void {
    // An index outside the list is kept too, and the sprite is then left without a picture.
    this.index = index;
    this.node.getOrAddComponent(Sprite).spriteFrame = this.getSpriteFreamByIndex(index);
  }

  setSpriteFreamByName(name: string): void {
    // Of two pictures with the same name this takes the last, whereas `getSpriteFreamByName`
    // returns the first. An unknown name changes nothing.
    const index = this.sprite.findLastIndex(isNamed(name));
    if (index >= 0) this.setSpriteFreamByIndex(index);
  }

  getSpriteFreamByIndex(index: number): SpriteFrame | null {
    return this.sprite[index] ?? null;
  }

  getSpriteFreamByName(name: string): SpriteFrame | null {
    return this.sprite.find(isNamed(name)) ?? null;
  }

  getSpriteFreamIndex(): number {
    return this.index;
  }

  getSpriteNum(): number {
    return this.sprite.length;
  }
}
