import { DESIGN } from '@game/engine';

/** The heights at which notices run over the sea. They come when they will, so each kind keeps to its own lane. */
export const LANES = {
  marquee: 492,
  /** 70 % of the screen's height. */
  officers: 0.7 * DESIGN.height,
  activities: 404,
};
