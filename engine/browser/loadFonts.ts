import type { FontEntry } from '../assets/ArtManifest';
import { log } from '../core/log';
import { typesetter } from '../widgets/text/typesetter';

/**
 * Settles when all fonts have arrived or failed. Only then are texts drawn again: Safari tells nobody of a late font,
 * neither by "loadingdone" nor by `document.fonts.ready`.
 */
export async function loadFonts(fonts: FontEntry[]): Promise<void> {
  await Promise.all(fonts.map(loadFont));
  typesetter.fontsChanged();
}

/**
 * Texts show in the system's own font until this one is there, and for good if it never comes. The page learns of the
 * font only when it has arrived: texts would have gaps for one that is still on its way.
 */
async function loadFont({ family, file }: FontEntry): Promise<void> {
  try {
    document.fonts.add(await new FontFace(family, `url(${file})`).load());
  } catch {
    log.warn(`The font "${family}" can't be loaded`);
  }
}
