import { type ArtManifest, assets, pictureSource } from '@game/engine';
import type { Textures } from '@game/engine/assets/pictureSource';

/** Tells the loader of the baked pictures. Without `textures`, as in tests, they have only their sizes. */
export function registerArt(manifest: ArtManifest, textures?: Textures): void {
  assets.addSource(pictureSource(manifest.sheets, textures));
}
