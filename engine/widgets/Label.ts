/*
 * Shows one run of text in one of two ways: put together from a sheet of glyphs, or written by
 * Pixi's `Text`. `draw` chooses between them, then places and tints either result alike. Both
 * helpers return a picture and the scale that it needs, and take over the present picture if it is
 * already of their kind.
 */
import { Text, type TextStyleOptions } from 'pixi.js';
import { WHITE } from '../core/color';
import { Glyphs, glyphsFor } from './text/Glyphs';
import type { Run } from './text/lines';
import { TextWidget } from './text/TextWidget';
import { typesetter } from './text/typesetter';

/**
 * Indexed by `alignShare * 2`, so 0, 0.5 and 1 pick left, center and right.
 */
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
    const { block, corner, alignShare, face, fontSize } = this;
    if (block.width === 0) return this.showPicture(null);
    const text = this.shownLines.join('\n');
    const look = { fontSize, lineHeight: block.height / block.lines.length, align: ALIGNMENTS[alignShare * 2] };
    const isFromSheet = face.bitmap && typesetter.isNumber(text);
    const { picture, scale } = isFromSheet ? this.putTogether(text, look) : this.write(text, look);
    const sag = isFromSheet ? fontSize * GLYPH_SAG : 0;
    const middle = { x: corner.x + block.width * alignShare, y: corner.y + block.height / 2 };
    // The pivot counts in the picture's unscaled units, hence the division: a middle at x 60 with
    // scale 0.5 gives -120, which the stretch below turns back into 60 before `block.scale`
    // applies.
    picture.pivot.set(-middle.x / scale, (sag - middle.y) / scale);
    this.showPicture(picture, false);
    // A white tint leaves written text in the colours of its own style.
    picture.tint = face.bitmap ? this.inkOf(this.node.color) : WHITE;
    this.node.stretchPicture(block.scale * scale, block.scale * scale);
  }

  private putTogether(text: string, look: TextStyleOptions) {
    const { letterSpacing, alignShare } = this;
    const style = typesetter.glyphStyleOf(this.face, { ...look, letterSpacing });
    const { glyphs, scale } = glyphsFor(text, style, alignShare);
    const picture = this.picture instanceof Glyphs ? this.picture : new Glyphs();
    picture.show(glyphs);
    return { picture, scale };
  }

  private write(text: string, look: TextStyleOptions) {
    const picture = this.picture instanceof Text ? this.picture : new Text();
    picture.style = this.styleOf(look);
    picture.text = text;
    // Puts the text's origin at the point that `draw` computes as `middle`.
    picture.anchor.set(this.alignShare, 0.5);
    return { picture, scale: 1 };
  }
}
