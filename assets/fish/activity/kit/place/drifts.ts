/** What drifts through the air behind an event's frame: the `drift` of its look. Each turns about its middle as it goes. */

import { type Picture } from '@game/assets/art';
import { darker, paler } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, type Ink, line, oval, shape, solid, spots, times } from '@game/assets/fish/fish/drawings/pen';

const small = (...inks: Ink[]): Picture => drawing([40, 40], ...inks);

export const petal = (colour: string): Picture =>
  small(
    shape(
      'M-15 6C-12-10 4-16 16-11Q12-8 15-3C10 10-6 14-15 6Z',
      [paler(colour, 0.65), colour],
      darker(colour, 0.3),
      1.4,
    ),
  );

export const leaf = (colour: string): Picture =>
  small(
    solid(
      'M-17 8C-12-12 6-15 17-9C13 9-2 15-17 8Z',
      [paler(colour), colour],
      darker(colour, 0.5),
      line('M-19 10Q-2 4 12-6', darker(colour, 0.35), 1.6),
    ),
  );

export const snowflake = (): Picture =>
  small(times(6, i => at([0, 0, 1, i * 60], line('M0 0V-16M-5-13L0-8L5-13', '#ffffff', 2.8))));

/** Scraps of paper in these colours. */
export const confetti = (...colours: readonly string[]): Picture =>
  small(
    ...colours.map((colour, i) =>
      at(
        [11 * Math.cos(i * 2.1), 11 * Math.sin(i * 2.1), 1, i * 65],
        shape('M-6-3Q0-6 6-3V3Q0 0-6 3Z', [paler(colour, 0.4), colour]),
      ),
    ),
  );

/** A light that floats: a spark, a firefly or a star. */
export const spark = (colour: string): Picture =>
  small(
    shape(oval(0, 0, 18), { radial: [colour, `${colour}66 0.45`, `${colour}00`] }),
    shape('M0-13Q2-2 13 0Q2 2 0 13Q-2 2-13 0Q-2-2 0-13Z', paler(colour, 0.8)),
  );

/** A paper lantern that hot air carries. */
export const skyLantern = (): Picture =>
  small(
    shape(oval(0, 0, 19), { radial: ['#ffd86acc', '#ffb03c00'] }),
    shape('M-9-12Q0-17 9-12L11 8Q0 12-11 8Z', ['#ff8a3c', '#ffd86a', '#fff6c0'], '#a83a14', 1.4),
    spots('#ffffffcc', [0, 5, 3]),
  );
