/** What client and server both know of the hunt for the demons of mountain and sea. */

/** All is as many fights as the strength allows. */
export const BattleType = { ALL: 0, ONE: 1 } as const;

/** How rare a prize on the ring is. */
export const Rarity = { COMMON: 0, RARE: 1, SUPREME: 2 } as const;
