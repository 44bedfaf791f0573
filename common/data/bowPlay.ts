/** How often the bow is forged. All is as often as the fire lasts. */
export const ForgeTimes = { ALL: 0, ONCE: 1 } as const;
