import { Container, Sprite, type Texture } from 'pixi.js';
import { SpriteFrame } from '../assets/SpriteFrame';
import { bindAll } from '../prefab/bind';
import { Label } from './Label';

const NUMBER = /^\d+$/;
/** How far neighbours overlap, as a share of their width: the pictures have room for an outline and a shadow. */
const OVERLAP = 0.16;

/**
 * A number that is put together from pictures of its digits: for one so large that the sheet of glyphs would blur. It
 * fills its node's box as far as its shape allows. Any other text is a plain label's.
 */
export class Numerals extends Label {
  /** The pictures of 0 to 9. */
  digits = bindAll(SpriteFrame);

  protected override draw(): void {
    const text = this.string;
    if (!NUMBER.test(text) || this.digits.length === 0) return super.draw();
    const row = this.picture instanceof Row ? this.picture : new Row();
    const { width, height } = row.show([...text].map(digit => this.digits[Number(digit)].texture));
    this.showPicture(row);
    const { node } = this;
    const scale = Math.min(node.width / width, node.height / height);
    row.pivot.set(width * node.anchorX, height * (1 - node.anchorY));
    node.stretchPicture(scale, scale);
  }
}

/** Sprites side by side, which are kept as the number runs. */
class Row extends Container<Sprite> {
  show(textures: readonly Texture[]): { width: number; height: number } {
    while (this.children.length < textures.length) this.addChild(new Sprite());
    let right = 0;
    for (const [place, sprite] of this.children.entries()) {
      sprite.visible = place < textures.length;
      if (!sprite.visible) continue;
      const texture = textures[place];
      sprite.texture = texture;
      sprite.x = right;
      right += texture.width * (1 - OVERLAP);
    }
    return { width: right + textures[0].width * OVERLAP, height: textures[0].height };
  }
}
