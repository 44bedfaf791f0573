import { type ArtManifest, log } from '@game/engine';
import type { FontEntry } from '@game/engine/assets/ArtManifest';
import { browserTextures } from '@game/engine/browser/browserTextures';
import { registerArt } from './registerArt';

/** Fetches the list of what was baked and the first screen's fonts; the other fonts follow in the background. */
export async function loadArt(): Promise<void> {
  const response = await fetch('art.json', { cache: 'no-cache' });
  if (!response.ok) throw new Error(`art.json can't be read: status ${response.status}`);
  const manifest: ArtManifest = await response.json();
  registerArt(manifest, browserTextures);
  await Promise.all(manifest.fonts.filter(font => font.early).map(loadFont));
  void Promise.all(manifest.fonts.filter(font => !font.early).map(loadFont));
}

/** Without the file, the system's own font serves. */
async function loadFont({ family, file }: FontEntry): Promise<void> {
  const face = new FontFace(family, `url(${file})`);
  document.fonts.add(face);
  await face.load().catch(() => log.warn(`The font "${family}" can't be loaded`));
}
