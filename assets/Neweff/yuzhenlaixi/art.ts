import { alpha, emoji, layers, lettering, numbered, rect, under } from '@game/assets/art';

const fading = (color: string, opacity: number) => ({
  across: [alpha(color, 0), `${alpha(color, opacity)} 0.25`, `${alpha(color, opacity)} 0.75`, alpha(color, 0)],
});

const line = (y: number) => rect([900, 3], fading('#7fd6ff', 1), { at: [0, y] });

export default under('/Neweff/yuzhenlaixi/res/', {
  band: layers(rect([900, 104], fading('#04204a', 0.7)), line(52), line(-52)),
  title: lettering('鱼阵来袭', 68, { tone: 'gold' }),
  shoal: layers(
    emoji('tropical-fish', 64, { at: [-30, 0] }),
    emoji('fish', 42, { at: [22, 24] }),
    emoji('fish', 42, { at: [32, -20] }),
  ),
  ...numbered(1, 3, count => lettering(String(count), 84, { tone: 'gold' })),
});
