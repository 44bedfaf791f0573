/**
 * Holds the picture folder, without a closing slash, to which the prefabs add `/name`.
 */
export const res = 'fish/Season/match3Play/res';
