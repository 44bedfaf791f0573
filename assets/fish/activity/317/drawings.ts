import type { Picture } from '@game/assets/art';
import { skull } from '@game/assets/fish/fish/drawings/bosses';
import { drawing, glints, GOLD, line, moved, oval, solid, times } from '@game/assets/fish/fish/drawings/pen';

/** What a beaten boss leaves: a skull on a golden coin with a ragged rim. */
export const bossMedal = (): Picture =>
  drawing(
    [150, 150],
    times(10, i => moved(`rotate(${i * 36})`, solid('M-12-54L0-72L12-54Z', ['#fff0a0', '#f0980c'], GOLD.edge))),
    solid(oval(0, 0, 58), ['#fff3a0', '#ffc21a', '#e0840c'], GOLD.edge, line(oval(0, 0, 46), '#b8600c', 3)),
    skull(0, 0, 1.9),
    glints([-44, -42, 9], [40, 36, 6]),
  );
