/** How far above the middle of the podium the three best stand, by rank. */
export const STEPS = [22, -25, -50];
