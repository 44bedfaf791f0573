/** How the pot is claimed: as it is, or doubled for tickets. */
export const PotClaim = { PLAIN: 0, DOUBLED: 1 } as const;
