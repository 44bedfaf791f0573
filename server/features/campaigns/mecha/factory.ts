/*
 * Raises three mechas through five levels paid in parts, and lets the player activate the joined
 * cannon once they are all high enough. `levelsOf` is the only state kept here; whether the cannon
 * is owned, its star and its stage are read from the wardrobe. Activating and levelling up share
 * `raise`, while the two page handlers only report. The returned functions give other plays the
 * sum of the levels and tell whether something can be done now.
 */
import { FIT_CANNON, skinIdOf } from '@game/common/data/cannons';
import type { Award } from '@game/common/data/props';
import { props } from '@game/common/props/mecha';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../../accounts/Player';
import { diamonds, silverMissiles } from '../../../families/goods';
import { starCosts } from '../../../families/stars';
import { grant, MOST_STARS, owns, stageOf, starOf, starPower } from '../../../families/wardrobe';
import { type Kit, Refusal } from '../../../feature';
import { cores, fuel, MECHAS, Operation, type Operations, parts } from './goods';

/** What each level costs, and what it brings. The first level activates the mecha. */
const STEPS: readonly { cost: number; awards: readonly Award[] }[] = [
  { cost: 10, awards: [fuel(5)] },
  { cost: 20, awards: [fuel(5)] },
  { cost: 40, awards: [fuel(5), diamonds(20)] },
  { cost: 60, awards: [cores(1), diamonds(30)] },
  { cost: 100, awards: [cores(2), silverMissiles(1)] },
];
/** The mechas can join once each of them has this level. */
const FIT_LEVEL = 3;
const CANNON = skinIdOf(FIT_CANNON);

const Status = buildProto.MechaStatus;
const CannonStatus = buildProto.MechaCannonStatus;

/** Builds the mechas level by level, and at last the cannon that they join to. */
export function factory({ world, state, onPlayer }: Kit) {
  // A mecha without an entry is at level 0, which means not yet activated.
  const levelsOf = state((): Record<number, number> => ({}), { key: 'levels' });
  const levelOf = (player: Player, id: number) => levelsOf(player)[id] ?? 0;
  const partsOf = ({ wallet }: Player) => wallet.count(props.PART.id);
  const canFit = (player: Player) => MECHAS.every(id => levelOf(player, id) >= FIT_LEVEL);

  // With five steps, level 0 is inactive, 1 to 4 can be upgraded, and 5 is the highest.
  function statusOf(level: number): number {
    if (level === 0) return Status.INACTIVE;
    return level < STEPS.length ? Status.UPGRADABLE : Status.HIGHEST;
  }

  // Serves both operations: `isActive` is the state that the mecha must already be in, false for
  // activating and true for levelling up.
  function raise(player: Player, id: number, isActive: boolean): readonly Award[] {
    const level = levelOf(player, id);
    if (!MECHAS.includes(id)) throw new Refusal('机甲不存在');
    // Compares as `(level > 0) !== isActive`, so a mecha at level 0 refuses a level-up and one at
    // level 1 or more refuses activation.
    if (level > 0 !== isActive) throw new Refusal(isActive ? '请先激活机甲' : '该机甲已激活');
    // Must come before the step is read, because there is no `STEPS[5]` to take a cost from.
    if (level === STEPS.length) throw new Refusal('该机甲已至最大等级');
    // The current level is the index of the next step. At level 2 this is `STEPS[2]`: 40 parts are
    // taken, 5 fuel and 20 diamonds are given, and the mecha reaches level 3.
    const { cost, awards } = STEPS[level];
    // Taken before anything is given or stored, so a player with too few parts gets neither awards
    // nor level.
    player.wallet.take(parts(cost));
    player.wallet.give(...awards);
    levelsOf(player)[id] = level + 1;
    return awards;
  }

  onPlayer(CmdCode.MECHA_FACTORY_PAGE, { reply: buildProto.MechaFactoryPageRes }, ({ player, reply }) => {
    const infos = MECHAS.map(id => {
      const lv = levelOf(player, id);
      // At the highest level `STEPS.at(5)` is undefined, and spreading it adds nothing, so the
      // entry then has no cost or awards. `cannonNeed` reads "3,5".
      return { id, lv, status: statusOf(lv), cannonNeed: `${FIT_LEVEL},${STEPS.length}`, ...STEPS.at(lv) };
    });
    reply({ infos, have: parts(partsOf(player)), condition: MECHAS.map(id => ({ id, lv: FIT_LEVEL })) });
  });

  onPlayer(CmdCode.MECHA_COMPARE_PAGE, { reply: buildProto.MechaComparePage }, ({ player, reply }) => {
    const star = starOf(player, CANNON);
    // Applies only to an owned cannon; without one the reply says inactive, whatever the star.
    const raised = star < MOST_STARS ? CannonStatus.CANNON_UPGRADABLE : CannonStatus.CANNON_HIGHEST;
    reply({
      ptId: CANNON,
      stage: stageOf(player, CANNON),
      star,
      status: owns(world, player, CANNON) ? raised : CannonStatus.CANNON_INACTIVE,
      upgradeCost: starCosts(player, star),
      upDesc: range(1, MOST_STARS).map(it => ({ star: it, desc: `战力+${starPower(it)}` })),
    });
  });

  const operations: Operations = {
    [Operation.ACTIVATE]: (player, id) => raise(player, id, false),
    [Operation.LEVEL_UP]: (player, id) => raise(player, id, true),
    [Operation.ACTIVATE_CANNON](player) {
      if (!canFit(player)) throw new Refusal('相关机甲等级不足');
      if (owns(world, player, CANNON)) throw new Refusal('合体炮台已激活');
      grant(world, player, CANNON);
      return [];
    },
  };

  return {
    operations,
    // Three mechas at level 5 give 15. In the hunt such a sum adds 40 to a strike's base for each
    // level.
    strengthOf: (player: Player) => MECHAS.reduce((sum, id) => sum + levelOf(player, id), 0),
    // True when the parts suffice for some mecha's next step, activation included, or when the
    // cannon waits to be activated. Infinity keeps a mecha at the highest level from counting.
    isDue: (player: Player) =>
      MECHAS.some(id => partsOf(player) >= (STEPS.at(levelOf(player, id))?.cost ?? Infinity)) ||
      (canFit(player) && !owns(world, player, CANNON)),
    // Sets the levels without taking parts or giving awards. The level should lie from 0 to 5,
    // since `raise` uses it as an index into `STEPS`.
    setLevels(player: Player, level: number): void {
      for (const id of MECHAS) levelsOf(player)[id] = level;
    },
  };
}
