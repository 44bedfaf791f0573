import { BitmapFontManager, Container, Sprite, type TextStyle, type Texture } from 'pixi.js';

export interface Glyph {
  texture: Texture;
  /** Its top left corner. */
  x: number;
  y: number;
}

/**
 * A text that is put together from pictures, which stay while the text changes. PixiJS would make its whole drawing
 * list anew for each picture that comes or goes, and for any change of its own bitmap text, while the numbers of a room
 * run all the time.
 */
export class Glyphs extends Container<Sprite> {
  show(glyphs: readonly Glyph[]): void {
    while (this.children.length < glyphs.length) this.addChild(new Sprite());
    for (const [place, sprite] of this.children.entries()) {
      sprite.visible = place < glyphs.length;
      if (!sprite.visible) continue;
      const { texture, x, y } = glyphs[place];
      sprite.texture = texture;
      sprite.position.set(x, y);
    }
  }
}

/** The text from the sheet of the style's font, around the middle of its height, and the scale that gives it its size. */
export function glyphsFor(text: string, style: TextStyle, alignShare: number): { glyphs: Glyph[]; scale: number } {
  const font = BitmapFontManager.getFont(text, style);
  const { lines, width, height, offsetY, scale } = BitmapFontManager.getLayout(text, style);
  const lineHeight = style.lineHeight / scale;
  const air = (lineHeight - style.fontSize / scale) / 2;
  const top = font.baseLineOffset + (air < font.baseLineOffset ? 0 : air);
  const glyphs: Glyph[] = [];
  for (const [line, { chars, charPositions }] of lines.entries()) {
    for (const [index, letter] of chars.entries()) {
      const { texture, xOffset, yOffset } = font.chars[letter];
      const x = Math.round(charPositions[index] + xOffset) - width * alignShare;
      const y = Math.round(top + line * lineHeight + yOffset) - (height + offsetY) / 2;
      if (texture) glyphs.push({ texture, x, y });
    }
  }
  return { glyphs, scale };
}
