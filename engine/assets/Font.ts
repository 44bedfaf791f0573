import type { TextStyleOptions } from 'pixi.js';
import { Asset } from './Asset';

export type Letters = Readonly<Record<string, string>>;

/** A way of lettering: a list of families, perhaps with a fill and an outline of its own. */
export class Font extends Asset {
  constructor(
    readonly style: TextStyleOptions,
    /** Puts numbers, which change all the time, together from a sheet of glyphs. The outline is for letters of size 40. */
    readonly bitmap = false,
    /** What a letter shows, where that is not the letter itself. */
    private readonly letters?: Letters,
  ) {
    super();
  }

  /** A picture font with this one's look: its texts are codes, in which each of these letters stands for a word or sign. */
  showing(letters: Letters): Font {
    return new Font(this.style, this.bitmap, { ...this.letters, ...letters });
  }

  /** The text as a player reads it in this font. */
  spell(text: string): string {
    const { letters } = this;
    return letters ? Array.from(text, letter => letters[letter] ?? letter).join('') : text;
  }
}
