import type { TextStyleOptions } from 'pixi.js';
import { Asset } from './Asset';

/** A way of lettering: a list of families, perhaps with a fill and an outline of its own. */
export class Font extends Asset {
  constructor(
    readonly style: TextStyleOptions,
    /** Drawn from a sheet of glyphs: for digits that change all the time. */
    readonly bitmap = false,
  ) {
    super();
  }
}
