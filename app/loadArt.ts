import { assets, log, pictureSource } from '@game/engine';
import { type FontEntry, lightSheetOf } from '@game/engine/assets/ArtManifest';
import { readManifestByLines, type SheetList } from '@game/engine/assets/sheetLists';
import { browserTextures } from '@game/engine/browser/browserTextures';
import { fetchManifest } from './fetchManifest';
import { registerArt } from './registerArt';

/** In points. A window can grow, but not beyond its screen. */
const LARGEST_PHONE_WIDTH = 500;

let entrance: SheetList;

/**
 * What the first screen needs: the list of all pictures grows with every feature. The fonts are still on their way, so
 * that the pictures needn't wait for them: see `document.fonts.ready`.
 */
export async function loadEntranceArt(): Promise<void> {
  const { sheets, fonts } = readManifestByLines(await fetchManifest('entrance.json'));
  entrance = sheets;
  registerArt(forThisScreen(sheets), browserTextures);
  for (const font of fonts) void loadFont(font);
}

/** A label is drawn again when its font arrives. */
export async function loadOtherArt(): Promise<void> {
  const { sheets, fonts } = readManifestByLines(await fetchManifest('art.json'));
  // It lists everything, but what the first screen has loaded needn't be loaded twice.
  const others = { ...sheets, find: (path: string) => (entrance.find(path) ? undefined : sheets.find(path)) };
  assets.addSource(pictureSource(forThisScreen(others), browserTextures));
  for (const font of fonts) if (!font.early) void loadFont(font);
}

function forThisScreen(sheets: SheetList): SheetList {
  if (Math.min(screen.width, screen.height) > LARGEST_PHONE_WIDTH) return sheets;
  return {
    ...sheets,
    find(path) {
      const sheet = sheets.find(path);
      return sheet && lightSheetOf(sheet);
    },
  };
}

/** Without the file, the system's own font serves. */
async function loadFont({ family, file }: FontEntry): Promise<void> {
  const face = new FontFace(family, `url(${file})`);
  document.fonts.add(face);
  await face.load().catch(() => log.warn(`The font "${family}" can't be loaded`));
}
