import { BitmapText, Text } from 'pixi.js';
import type { Run } from './text/lines';
import { TextWidget } from './text/TextWidget';
import { typesetter } from './text/typesetter';

const ALIGNMENTS = ['left', 'center', 'right'] as const;
/** Text from a sheet of glyphs sits this much lower in its line than drawn text, in font sizes. */
const GLYPH_SAG = 0.11;

/** A text in one look. Its colour is its node's. */
export class Label extends TextWidget {
  /** What a player reads: in a picture font, `string` is a code. */
  get reading(): string {
    return this.face.spell(this.string);
  }

  protected runs(): Run[] {
    return [{ text: this.reading, size: this.fontSize, color: null }];
  }

  protected draw(): void {
    const { block, corner, alignShare } = this;
    if (block.width === 0) return this.showPicture(null);
    const { face, fontSize, letterSpacing } = this;
    const text = this.shownLines.join('\n');
    const isFromSheet = face.bitmap && typesetter.isNumber(text);
    const Kind = isFromSheet ? BitmapText : Text;
    const picture = this.picture instanceof Kind ? this.picture : new Kind();
    const look = { fontSize, lineHeight: block.height / block.lines.length, align: ALIGNMENTS[alignShare * 2] };
    picture.style = isFromSheet ? typesetter.glyphStyleOf(face, { ...look, letterSpacing }) : this.styleOf(look);
    picture.text = text;
    picture.anchor.set(alignShare, 0.5);
    const sag = isFromSheet ? fontSize * GLYPH_SAG : 0;
    picture.pivot.set(-corner.x - block.width * alignShare, sag - corner.y - block.height / 2);
    this.showPicture(picture, face.bitmap);
    this.node.stretchPicture(block.scale, block.scale);
  }
}
