import { type ArtManifest, assets, fontSource, pictureSource, typesetter } from '@game/engine';
import { fonts } from '@game/assets/theme/fonts';
import type { Textures } from '@game/engine/assets/pictureSource';

/** Tells the loader of the fonts and the baked pictures. Without `textures`, as in tests, pictures have only their sizes. */
export function registerArt(manifest: ArtManifest, textures?: Textures): void {
  assets.addSource(pictureSource(manifest.sheets, textures));
  assets.addSource(fontSource(fonts));
  typesetter.defaultFont = fonts.display;
}
