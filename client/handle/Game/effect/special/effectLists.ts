/** Which kinds of fish get which effect at their death. */
import { BLUE_FISH, GREEN_FISH, ONE_ALL_FISH, RED_FISH } from '@game/common/fish/kinds';
import { SKILL_IDS } from '@game/common/ids';
import { range } from '@game/common/range';

const kinds = (...members: (number | Iterable<number>)[]): ReadonlySet<number> =>
  new Set(members.flatMap(member => (typeof member === 'number' ? member : [...member])));

/** Kinds whose death both shatters stones and spills coins. */
const HEAVY = kinds(
  [19, 21, 23, 68, 73, 77, 111, 131, 136, 139, 140, 155, 167, 209],
  range(116, 120),
  range(180, 186),
  range(190, 192),
  range(211, 222),
);

export const _effectChildZindex = { bomb: 10, burstMoney: 1 };

export const _killFishTipsNumMap = kinds(23, 71, 89);
export const _bluePaoFishMap = kinds(BLUE_FISH.keys());
export const _greenPaoFishMap = kinds(GREEN_FISH.keys());
export const _stoneEffectFishMap = kinds(HEAVY, 153, 154);
export const _bomCoinEffectFishMap = kinds(HEAVY, 18, 69, 72, 74, 75, 89, 107, 169, range(100, 104), range(156, 161));
/** Two missiles are listed by their skill ids among the fish. */
export const _sceneShakeMap = kinds(
  [SKILL_IDS.SKILL_NUCLEARMISSILE, SKILL_IDS.SKILL_ROSEFINCHMISSILE],
  [18, 19, 21, 23, 28, 75, 76, 77, 84, 85, 86, 89, 97, 98, 190],
  range(68, 73),
  range(201, 206),
);
export const _sameFishMap = kinds(range(13, 16), ONE_ALL_FISH.keys());
export const _veryGoodFishArray = kinds(RED_FISH.keys());
export const _burstMoneyArray = kinds(28, 73, 94, range(105, 109), 112, 180, 207);
export const _gunlunFishArray = kinds(23, 73);
/** Kinds whose own scripts show the result. */
export const _unActArray = kinds(
  [114, 156, 157, 158, 168, 169, 170, 173, 174, 175, 196, 197, 200, 209, 211],
  range(184, 194),
);
export const _virtPropFishArray = kinds(range(156, 161));
/** Seconds that a long death takes before its effects begin. */
export const _delayTimeMap: ReadonlyMap<number, number> = new Map([
  [111, 1.3],
  [139, 5],
]);
