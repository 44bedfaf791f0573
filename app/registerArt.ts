import { assets, fontSource, pictureSource, typesetter } from '@game/engine';
import { fonts } from '@game/assets/theme/fonts';
import { inkFor } from '@game/assets/theme/inkFor';
import type { Textures } from '@game/engine/assets/pictureSource';
import type { SheetList } from '@game/engine/assets/sheetLists';

/** Tells the loader of the fonts and the baked pictures. Without `textures`, as in tests, pictures have only their sizes. */
export function registerArt(sheets: SheetList, textures?: Textures): void {
  assets.addSource(pictureSource(sheets, textures));
  assets.addSource(fontSource(fonts));
  typesetter.defaultFont = fonts.display;
  typesetter.inkFor = inkFor;
}
