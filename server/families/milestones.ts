import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import type { Measure } from '../calendar/Tally';
import { Refusal, type Kit } from '../feature';
import { claims, ClaimStatus } from './claims';
import { mailLeftovers } from './leftovers';
import { type NumberedPack, packs } from './packs';
import { type Task, tasks } from './tasks';

const REACHED_BUT_LOCKED = 4;

interface Milestones {
  key: string;
  /** The tasks start afresh each day. The `exp` of each is what it adds to the counter. */
  list: readonly Task[];
  stages: readonly (readonly [need: number, ...awards: Award[]])[];
  /** What the stages count. Unless said, that is what the tasks have added. */
  counter?(player: Player): number;
  isUnlocked?(player: Player): boolean;
}

/** Tasks that feed a counter, and awards along it. */
export function milestones(kit: Kit, { key, list, stages, isUnlocked = () => true, ...plan }: Milestones) {
  const chores = tasks(kit, { key, per: 'day', list, feeds: key });
  const counter = plan.counter ?? chores.exp;
  const goals = claims(kit, {
    key: `${key}Stages`,
    isOpen: isUnlocked,
    goals: stages.map(([need, ...awards]) => ({ id: need, need, awards })),
    progress: counter,
  });

  const { tally } = kit.world;
  kit.cue(
    `add to the ${key} of ${kit.name}`,
    (player, amount = 10) => tally.add(player, `${kit.name}.${key}`, amount),
    'how much',
  );
  const isDue = (player: Player) => chores.isDue(player) || goals.isDue(player);

  return {
    earned: chores.exp,
    counter,
    claimTask: chores.claim,
    claimStage(player: Player, need: number): Award[] {
      if (!isUnlocked(player)) throw new Refusal('购买礼包后即可领取');
      return goals.claim(player, need);
    },
    isDue,
    /** The page fits a `TrainPage`, and makes up the greater part of the other pages. */
    page(player: Player) {
      const stateOf = (status: number) =>
        status === ClaimStatus.CLAIMABLE && !isUnlocked(player) ? REACHED_BUT_LOCKED : status;
      return {
        tasks: chores.rows(player).map(task => ({ task, other: task.exp })),
        awardInfo: goals.rows(player).map(({ need, status, awards }) => ({ need, awards, state: stateOf(status) })),
        meter: counter(player),
        rp: Number(isDue(player)),
      };
    },
  };
}

interface Hunt extends Omit<Milestones, 'counter' | 'isUnlocked'> {
  pool: readonly (Award & { weight: number })[];
  /** The pack that unlocks the stages. */
  pack: NumberedPack;
}

/** Tasks that give draws, and stages that count the draws made. */
export function hunt(kit: Kit, { key, pool, pack, ...plan }: Hunt) {
  const { tally, dice, mall } = kit.world;
  const draws: Measure = `${kit.name}.${key}Draws`;
  const period = kit.occasion ?? 'life';
  const isUnlocked = (player: Player) => mall.bought(player, `${pack.id}`) > 0;
  packs(kit, { list: [pack] });
  const track = milestones(kit, { key, ...plan, isUnlocked, counter: player => tally.count(player, period, draws) });
  const left = (player: Player) => track.earned(player) - track.counter(player);

  function drawOne(player: Player): Award {
    const { id, count } = dice.weighted(pool);
    tally.add(player, draws);
    return { id, count };
  }

  mailLeftovers(kit, undefined, player => Array.from({ length: left(player) }, () => drawOne(player)));

  const isDue = (player: Player) => left(player) > 0 || track.isDue(player);

  return {
    ...track,
    isDue,
    /** The page fits a `XiangZongPage`. */
    page: (player: Player) => ({
      ...track.page(player),
      lotteries: pool.map(({ id, count }) => ({ awards: [{ id, count }] })),
      leftTimes: left(player),
      lotTimes: track.counter(player),
      lbId: pack.id,
      lbState: isUnlocked(player),
      rp: Number(isDue(player)),
    }),
    draw(player: Player): Award[] {
      if (left(player) < 1) throw new Refusal('剩余次数不足，完成任务可获得更多次数');
      const prize = drawOne(player);
      player.wallet.give(prize);
      return [prize];
    },
  };
}
