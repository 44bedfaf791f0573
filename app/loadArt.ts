import { type ArtManifest, assets, log, pictureSource } from '@game/engine';
import { type FontEntry, lightSheetOf } from '@game/engine/assets/ArtManifest';
import { browserTextures } from '@game/engine/browser/browserTextures';
import { fetchJson } from './fetchJson';
import { registerArt } from './registerArt';

/** In points. A window can grow, but not beyond its screen. */
const LARGEST_PHONE_WIDTH = 500;

const knownFiles = new Set<string>();

/**
 * What the first screen needs: the list of all pictures grows with every feature. The fonts are still on their way, so
 * that the pictures needn't wait for them: see `document.fonts.ready`.
 */
export async function loadEntranceArt(): Promise<void> {
  const { sheets, fonts } = await fetchNews('entrance.json');
  registerArt({ sheets, fonts }, browserTextures);
  for (const font of fonts) void loadFont(font);
}

/** A label is drawn again when its font arrives. */
export async function loadOtherArt(): Promise<void> {
  const { sheets, fonts } = await fetchNews('art.json');
  assets.addSource(pictureSource(sheets, browserTextures));
  for (const font of fonts) void loadFont(font);
}

/** The entries of a list that no earlier one had. */
async function fetchNews(list: `${string}.json`): Promise<ArtManifest> {
  const manifest = await fetchJson<ArtManifest>(list);
  const isNew = ({ file }: { file: string }) => !knownFiles.has(file);
  const sheets = manifest.sheets.filter(isNew);
  const fonts = manifest.fonts.filter(isNew);
  for (const { file } of [...sheets, ...fonts]) knownFiles.add(file);
  const isPhone = Math.min(screen.width, screen.height) <= LARGEST_PHONE_WIDTH;
  return { sheets: isPhone ? sheets.map(lightSheetOf) : sheets, fonts };
}

/** Without the file, the system's own font serves. */
async function loadFont({ family, file }: FontEntry): Promise<void> {
  const face = new FontFace(family, `url(${file})`);
  document.fonts.add(face);
  await face.load().catch(() => log.warn(`The font "${family}" can't be loaded`));
}
