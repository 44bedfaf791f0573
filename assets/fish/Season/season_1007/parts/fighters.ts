import { FighterId } from '@game/common/data/skyClimb';

/** The other monkey's pictures are kept like those of a kind of fish, under the season's number. */
export const MACAQUE = 1007;

/** By fighter: the kind of fish whose figure it has, the file of its prefab, and whether it strikes from afar. */
export const FIGHTERS = [
  { id: FighterId.HERO, kind: 115, file: 'monkey' },
  { id: FighterId.RIVAL, kind: MACAQUE, file: 'boss_0' },
  ...[216, 215, 214, 217, 218, 219, 220, 221, 222].map((kind, index) => ({
    id: index + 1,
    kind,
    file: `boss_${index + 1}`,
  })),
];
export type FighterLook = (typeof FIGHTERS)[number];

/** The lady of lightning needs no arms that reach. */
export const THROWER = 2;
