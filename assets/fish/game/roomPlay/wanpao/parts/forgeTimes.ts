/** The seconds of the bow's clip at which the hammer strikes, and at which the bow stands there. */
export const BLOWS = [2.2, 2.9, 3.6, 4.3];
export const REVEAL = 4.6;
