import { type ArtManifest, log } from '@game/engine';
import { type FontEntry, lightSheetOf } from '@game/engine/assets/ArtManifest';
import { browserTextures } from '@game/engine/browser/browserTextures';
import { registerArt } from './registerArt';

/** In points. A window can grow, but not beyond its screen. */
const LARGEST_PHONE_WIDTH = 500;

let fonts: readonly FontEntry[] = [];

/** Fetches the list of what was baked and the first screen's fonts; `loadOtherFonts` may wait until that is shown. */
export async function loadArt(): Promise<void> {
  const response = await fetch('art.json', { cache: 'no-cache' });
  if (!response.ok) throw new Error(`art.json can't be read: status ${response.status}`);
  const manifest: ArtManifest = await response.json();
  const isPhone = Math.min(screen.width, screen.height) <= LARGEST_PHONE_WIDTH;
  registerArt(isPhone ? { ...manifest, sheets: manifest.sheets.map(lightSheetOf) } : manifest, browserTextures);
  fonts = manifest.fonts;
  await Promise.all(fonts.filter(font => font.early).map(loadFont));
}

export function loadOtherFonts(): void {
  for (const font of fonts) if (!font.early) void loadFont(font);
}

/** Without the file, the system's own font serves. */
async function loadFont({ family, file }: FontEntry): Promise<void> {
  const face = new FontFace(family, `url(${file})`);
  document.fonts.add(face);
  await face.load().catch(() => log.warn(`The font "${family}" can't be loaded`));
}
