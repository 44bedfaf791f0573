/** The colours of a region, from the dimmest to the brightest. */
export const STAGES = ['#9ab4c0', '#6ad07a', '#ffc83a', '#ff5a4a'];
