/*
 * Draws the pictures of the newcomer guides and files them under the folder that RES names in the
 * guide pieces.
 */
import { adjust, canvas, emoji, layers, plate, rect, sliced, under } from '@game/assets/art';
import { shellMermaid } from '@game/assets/fish/fish/drawings/figures/fairies';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { colors } from '@game/assets/theme/tokens';

/**
 * The ring has a clear fill, so its target shows through, and a thin pale line over a wider amber
 * one. Its slices keep 26 of the 64 on either side, which leaves 12 in the middle to stretch
 * around a target of another size.
 */
export default under('/fish/newPlayerGuide/res/', {
  guide: adjust(portrait(shellMermaid()), { scale: 1.2, flip: true }),
  finger: emoji('backhand-index-pointing-up', 84, { rotate: 20 }),
  bubble: plate([120, 60], 'paper', { corner: 22, rim: 4 }),
  shell: emoji('spiral-shell', 50, { outline: colors.white, rotate: 15 }),
  ring: sliced(
    canvas(
      64,
      layers(
        rect(57, '#00000000', { corner: 17, stroke: '#ffb52e', strokeWidth: 7 }),
        rect(57, '#00000000', { corner: 17, stroke: '#fff7c8', strokeWidth: 3 }),
      ),
    ),
    26,
  ),
});
