/** The monsters of the north sea, in the order of every list of their pictures. */
export const MONSTERS = [
  { kind: 195, name: '北海巨妖' },
  { kind: 227, name: '怪兽之王' },
  { kind: 228, name: '高岭雪怪' },
] as const;

export const monsterIndex = (fishType: number): number => MONSTERS.findIndex(({ kind }) => kind === fishType);

export const monsterName = (fishType: number): string => MONSTERS[monsterIndex(fishType)]?.name ?? '';

/** How long a monster stays. Then the next one comes. */
export const BATTLE_MS = 20 * 60_000;

export const MonsterStatus = { WAITING: 1, OPEN: 2, DEAD: 3 } as const;

export const RankAwardType = { PLACE: 1, TAKING_PART: 2, NONE: 3 } as const;

export const NOT_RANKED = -1;
