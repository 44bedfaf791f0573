/*
 * Draws a bowl of coins from simple shapes, painted from back to front.
 */
import { adjust, canvas, circle, emoji, path, type Picture, rect, sparkle, tones } from '@game/assets/art';

/** A treasure bowl that brims with coins. */
export function treasureBowl(): Picture {
  const gold = [tones.gold.rim, `${tones.gold.top} 0.25`, tones.gold.bottom];
  const edge = { stroke: tones.gold.edge, strokeWidth: 1.5 };
  const coin = (x: number, y: number, rotate: number) => emoji('coin', 22, { at: [x, y], rotate });
  // Coins and gem come first, so the bowl covers their lower parts. The path counts down from the
  // top: its edge at 32 is the canvas's middle, where the rim at 0 hides it.
  return canvas(
    64,
    coin(0, 19, 0),
    coin(-15, 11, 20),
    coin(15, 11, -20),
    emoji('gem-stone', 22, { at: [0, 8] }),
    rect([30, 8], gold, { corner: 4, at: [0, -25], ...edge }),
    path(64, 'M8 32H56C60 46 48 55 32 55S4 46 8 32Z', gold, edge),
    rect([58, 9], gold, { corner: 4.5, at: [0, 0], ...edge }),
    circle(12, [tones.red.top, tones.red.bottom], { at: [0, -13], stroke: tones.gold.rim, strokeWidth: 1.5 }),
    adjust(sparkle(18), { at: [20, 22] }),
  );
}
