/*
 * Joins the kind tables, the node factory and the fish pool in one object, so that callers can ask
 * about a kind and build or recycle its node in one place. The questions read the imported tables
 * at the time of the call and store nothing here.
 */
import {
  ALL_KILL_EXEMPT,
  ALL_KILL_FISH,
  BLUE_AND_GREEN_FISH,
  BLUE_FISH,
  BOSS_FISH,
  FishClass,
  FISHNAMETYPE,
  GREEN_FISH,
  NORMAL_FISH,
  ONE_ALL_FISH,
  RED_FISH,
} from '@game/common/fish/kinds';
import { NEVER_POOLED, NEVER_RELEASED } from '@game/common/fish/prefabs';
import * as factory from './factory/fishFactory';
import { fishPools } from './factory/fishPools';

const { GOLDFROG, CHANGE, LANDGOD, BONUS, CRYSTALFISH, ALLSCREENBOMFISH } = FISHNAMETYPE;
/**
 * A kind without an entry counts as 0 seconds in `getFishDieAnimTime`.
 */
const DEATH_SECONDS: Readonly<Record<number, number>> = { [BONUS]: 2.17 };

/**
 * Needs only `has`, so a Set and a Map serve alike.
 */
const isIn = (table: { has(kind: number): boolean }) => (kind: number) => table.has(kind);

/** The catalogue of fish kinds, and the factory of their nodes. */
export const FishDescription = {
  FISHNAMETYPE,
  ...FishClass,
  GOLDFROG,
  CHANGE,
  LANDGOD,
  BONUS,
  CRYSTALFISH,
  ALLSCREENBOMFISH,

  isNormalFish: isIn(NORMAL_FISH),
  isBossFish: isIn(BOSS_FISH),
  isRedFish: isIn(RED_FISH),
  isBlueFish: isIn(BLUE_FISH),
  isGreeFish: isIn(GREEN_FISH),
  isOneAllFish: isIn(ONE_ALL_FISH),
  isAllKillFish: isIn(ALL_KILL_FISH),
  isDontAllKillFish: isIn(ALL_KILL_EXEMPT),
  checkDoNotCacheFish: isIn(NEVER_POOLED),
  checkDoNotReleaseFish: isIn(NEVER_RELEASED),

  getOneAllFishChild: (kind: number) => ONE_ALL_FISH.get(kind),
  getRedFishChild: (kind: number) => RED_FISH.get(kind),
  // Hands out the table itself, not a copy: a change to it would also change what `isGreeFish`
  // answers.
  getAllGreeFishMap: () => GREEN_FISH,
  getAllBlueAndGreeFishMap: () => BLUE_AND_GREEN_FISH,
  getBoosFishMap: () => BOSS_FISH,
  getRedFishMapKeys: () => [...RED_FISH.keys()],
  // A kind in both tables would be listed twice.
  getOneAllFishAndGreeBlueMapFishType: () => [...ONE_ALL_FISH.keys(), ...BLUE_AND_GREEN_FISH.keys()],
  getFishDieAnimTime: (kind: number) => DEATH_SECONDS[kind] ?? 0,

  ...factory,
  recycleFish: fishPools.recycle,
  destroyFishPool: fishPools.destroyAll,
};
