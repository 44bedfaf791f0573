/**
 * Holds what the trigram screen and its drawings must agree on: the picture path, the sets and the
 * number of segments.
 */
export const look = 'fish/Season/season_3/bagua';

/** The wheels' sets. */
export const SETS = [
  { name: '天卦', colour: '#3a9ae8' },
  { name: '地卦', colour: '#e8a02a' },
  { name: '龙卦', colour: '#e8484a' },
] as const;

export const SEGMENTS = 5;
