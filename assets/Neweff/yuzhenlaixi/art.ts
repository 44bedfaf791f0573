/*
 * Draws the banner that announces a shoal: a dark band with a bright line along each edge, the
 * title, three small fish and the digits of the countdown.
 */
import { alpha, layers, lettering, numbered, rect, under } from '@game/assets/art';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { clownfish, minnow, tang } from '@game/assets/fish/fish/drawings/reefFish';

/**
 * Clear at both ends and full between a quarter and three quarters of the width, so the band has
 * no hard ends.
 */
const fading = (color: string, opacity: number) => ({
  across: [alpha(color, 0), `${alpha(color, opacity)} 0.25`, `${alpha(color, opacity)} 0.75`, alpha(color, 0)],
});

const line = (y: number) => rect([900, 3], fading('#7fd6ff', 1), { at: [0, y] });

export default under('/Neweff/yuzhenlaixi/res/', {
  band: layers(rect([900, 104], fading('#04204a', 0.7)), line(52), line(-52)),
  title: lettering('鱼阵来袭', 68, { tone: 'gold' }),
  shoal: layers(
    sized(clownfish(), 68, { flip: true, at: [-30, 0] }),
    sized(minnow(), 44, { flip: true, at: [26, 24] }),
    sized(tang(), 44, { flip: true, at: [34, -20] }),
  ),
  ...numbered(1, 3, count => lettering(String(count), 84, { tone: 'gold' })),
});
