/** Stands for all plots or all seeds in a request. */
export const ALL = -1;
