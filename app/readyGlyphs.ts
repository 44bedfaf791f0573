import { fonts } from '@game/assets/theme/fonts';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { type Node, scenes } from '@game/engine';
import type { Display } from '@game/engine/browser/Display';

/** What a catch brings. The other numbers' fonts are on the screen before the first shot. */
const AWARD_FONTS = [fonts.white, fonts.gold, fonts.silver];

/** The first catch in a room doesn't wait for glyphs: they come before the room's first frame. */
export function readyGlyphs(display: Display): void {
  scenes.on('launched', ({ name }: Node) => {
    if (!name.startsWith(ConstantVals.GAMESCENENAME)) return;
    AWARD_FONTS.forEach(font => display.readyGlyphs(font));
  });
}
