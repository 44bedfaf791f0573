import { assets, pictureSource } from '@game/engine';
import { lightSheetOf } from '@game/engine/assets/ArtManifest';
import { readManifestByLines, type SheetList } from '@game/engine/assets/sheetLists';
import { browserTextures } from '@game/engine/browser/browserTextures';
import { loadFonts } from '@game/engine/browser/loadFonts';
import { fetchManifest } from './fetchManifest';
import { registerArt } from './registerArt';

/** In points. A window can grow, but not beyond its screen. */
const LARGEST_PHONE_WIDTH = 500;

let entrance: SheetList;

/**
 * What the first screen needs: the list of all pictures grows with every feature. Its `fonts` are still on their way,
 * so that the pictures needn't wait for them.
 */
export async function loadEntranceArt(): Promise<{ fonts: Promise<void> }> {
  const { sheets, fonts } = readManifestByLines(await fetchManifest('entrance.json'));
  entrance = sheets;
  registerArt(forThisScreen(sheets), browserTextures);
  return { fonts: loadFonts(fonts) };
}

export async function loadOtherArt(): Promise<void> {
  const { sheets, fonts } = readManifestByLines(await fetchManifest('art.json'));
  // It lists everything, but what the first screen has loaded needn't be loaded twice.
  const others = { ...sheets, find: (path: string) => (entrance.find(path) ? undefined : sheets.find(path)) };
  assets.addSource(pictureSource(forThisScreen(others), browserTextures));
  void loadFonts(fonts.filter(font => !font.early));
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
