/** Maps the share of the time that has passed to the share of the way that is covered. */
export type Easing = (t: number) => number;

/**
 * Plays the curve backwards from its end: `quadOut` at 0.25 gives 1 - 0.75² = 0.4375.
 */
const reversed =
  (easing: Easing): Easing =>
  t =>
    1 - easing(1 - t);
/**
 * Squeezes the curve into the first half and its mirror into the second. The halves meet at 0.5
 * only if `easing(1)` is 1.
 */
const bothEnds =
  (easing: Easing): Easing =>
  t =>
    t < 0.5 ? easing(2 * t) / 2 : 1 - easing(2 - 2 * t) / 2;

const OVERSHOOT = 1.70158;

export const linear: Easing = t => t;

export const rateIn =
  (rate: number): Easing =>
  t =>
    t ** rate;
/**
 * The inverse power, not the mirror that `reversed` makes: rate 2 at 0.25 gives 0.5, where
 * `quadOut` gives 0.4375.
 */
export const rateOut = (rate: number): Easing => rateIn(1 / rate);
export const rateInOut = (rate: number): Easing => bothEnds(rateIn(rate));

export const sineIn: Easing = t => 1 - Math.cos((t * Math.PI) / 2);
export const sineOut = reversed(sineIn);
export const sineInOut = bothEnds(sineIn);

export const quadIn = rateIn(2);
export const quadOut = reversed(quadIn);
export const quadInOut = bothEnds(quadIn);

export const cubicIn = rateIn(3);
export const cubicOut = reversed(cubicIn);
export const cubicInOut = bothEnds(cubicIn);

export const circIn: Easing = t => 1 - Math.sqrt(1 - t * t);
export const circOut = reversed(circIn);

/**
 * The power alone would start at 2⁻¹⁰, about 0.001, so 0 is answered apart.
 */
export const expoIn: Easing = t => (t === 0 ? 0 : 2 ** (10 * (t - 1)));

/**
 * Below 0 until t is about 0.63, so users must bear values outside 0 to 1.
 */
export const backIn: Easing = t => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT);
export const backOut = reversed(backIn);
export const backInOut = bothEnds(backIn);
