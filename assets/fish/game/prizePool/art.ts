/*
 * Draws the back of the prize cards and one "draw this stage" caption per stage numeral.
 */
import {
  adjust,
  canvas,
  colors,
  emblem,
  layers,
  lettering,
  plate,
  rect,
  sparkle,
  tones,
  under,
} from '@game/assets/art';
import { STAGE_NUMERALS } from '@game/common/data/prizePool';

/**
 * Equals CARD_SIZE in parts/cards.tsx, where this back shares a card with a face of that size;
 * change them together.
 */
const CARD = [150, 200] as const;

export default under('fish/game/prizePool/res/', {
  back: canvas(
    CARD,
    plate(CARD, { ...tones.purple, rim: tones.gold.top }, { corner: 20, rim: 4, gloss: 0 }),
    rect([122, 168], 'none', { corner: 12, stroke: '#ffe68088', strokeWidth: 2, at: [0, 1.5] }),
    layers(
      emblem('trident', 88, { tone: 'gold', glow: colors.gold }),
      adjust(sparkle(28), { at: [38, 52] }),
      adjust(sparkle(20), { at: [-40, -50] }),
    ),
  ),
  ...Object.fromEntries(
    STAGE_NUMERALS.map((numeral, index) => [
      `drawTip${index}`,
      lettering(`请抽${numeral}阶奖励`, 28, { tone: 'orange' }),
    ]),
  ),
});
