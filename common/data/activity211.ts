/** In the place of a plot or a seed. */
export const ALL = -1;
