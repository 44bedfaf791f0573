/*
 * Draws a box and a light for three grades of award that differ in name and colour. The toned
 * plate of 492 lies on a gold one of 520, which leaves a gold rim of 14 on either side, and the
 * wings are listed first so that both plates cover their roots.
 */
import { emblem, glow, layers, plate, rays, type ToneName, under } from '@game/assets/art';

const style = (box: string, light: string, tone: ToneName, color: string) => ({
  [box]: layers(
    emblem('feathered-wing', 170, { tone: 'gold', at: [290, 30] }),
    emblem('feathered-wing', 170, { tone: 'gold', at: [-290, 30], flip: true }),
    plate([520, 150], 'gold', { corner: 48 }),
    plate([492, 118], tone, { corner: 38, foot: 0, at: [0, 3] }),
  ),
  [light]: layers(glow(300, color), rays(320, color)),
});

export default under('fish/common3/award1/texture/', {
  ...style('wfxyjk', 'wfxyjg', 'blue', '#7fd6ff'),
  ...style('wfzjk', 'wfzjg', 'purple', '#d0a8ff'),
  ...style('wfdjk', 'wfdjg', 'red', '#ffb46a'),
});
