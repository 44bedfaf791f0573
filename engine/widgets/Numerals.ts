import { SpriteFrame } from '../assets/SpriteFrame';
import { bindAll } from '../prefab/bind';
import { Label } from './Label';
import { Glyphs } from './text/Glyphs';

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
    const picture = this.picture instanceof Glyphs ? this.picture : new Glyphs();
    let width = 0;
    const glyphs = [...text].map(digit => {
      const { texture } = this.digits[Number(digit)];
      const x = width;
      width += texture.width * (1 - OVERLAP);
      return { texture, x, y: 0 };
    });
    const [{ texture }] = glyphs;
    width += texture.width * OVERLAP;
    picture.show(glyphs);
    this.showPicture(picture);
    const { node } = this;
    const scale = Math.min(node.width / width, node.height / texture.height);
    picture.pivot.set(width * node.anchorX, texture.height * (1 - node.anchorY));
    node.stretchPicture(scale, scale);
  }
}
