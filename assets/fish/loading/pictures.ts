/*
 * Draws the small pictures for the loading scene: the ship, its waves, the title above the tips
 * and a New Year banner between two lanterns.
 */
import { captioned, emoji, layers, path, under } from '@game/assets/art';

/**
 * T mirrors the last control point, so the single Q at (15, -4) sets off the whole swell: the next
 * controls are (45, 24), (75, -4) and (105, 24), giving crest, trough, crest, trough. The last two
 * curves close the underside at y 38.
 */
const WAVES = 'M0 12 Q15 -4 30 10 T60 10 T90 10 T120 12 Q116 38 60 38 Q4 38 0 12 Z';

/** They lie on the first screen's sheet. */
export const loadingPictures = under('/fish/loading/res/', {
  ship: emoji('sailboat', 104, { shadow: true }),
  waves: path([120, 40], WAVES, ['#8fe9ff', '#1c8fe0'], { outline: '#ffffff' }),
  title: captioned('航海指南', [170, 46], 'gold'),
  jindutiao: layers(
    captioned('新年快乐', [200, 50], 'red'),
    emoji('red-paper-lantern', 56, { at: [-126, 0] }),
    emoji('red-paper-lantern', 56, { at: [126, 0] }),
  ),
});
