import type { FontEntry } from '../assets/ArtManifest';
import { log } from '../core/log';
import { lettering } from '../widgets/text/lettering';

/** Resolves with the fonts of the first screen; the larger ones follow behind it. A system font serves where one fails. */
export async function loadFonts(entries: readonly FontEntry[]): Promise<void> {
  await addFonts(entries.filter(({ early }) => early));
  void addFonts(entries.filter(({ early }) => !early));
}

async function addFonts(entries: readonly FontEntry[]): Promise<void> {
  const loads = entries.map(async ({ family, file }) => {
    try {
      document.fonts.add(await new FontFace(family, `url(${file})`).load());
    } catch (error) {
      log.warn(`The font "${family}" can't be loaded:`, error);
    }
  });
  await Promise.all(loads);
  lettering.fontsChanged();
}
