/*
 * Turns a plan of plain data into the pages and actions of a festival event. The race, the treats
 * and the steps keep no running counters: metres and spent props are summed from the tally, and
 * the ranking compares the points that the treats derive from it. Awards along the course, the
 * steps and the tasks go through claims, whose statuses are translated into the numbers that the
 * client knows. When the run ends, callbacks turn a half-finished stage and unopened treats into
 * mailed awards.
 */
import { TASK_STATES } from '@game/common/data/claims';
import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal } from '../feature';
import { merged } from './awards';
import { claims, ClaimStatus, type Goal } from './claims';
import { contest } from './contest';
import type { EventKit } from './event';
import { mailLeftovers, partOf } from './leftovers';
import { type NumberedPack, packs } from './packs';
import { pricesFor } from './prices';
import { refundRest } from './refund';
import { type Task, tasks } from './tasks';

/** A client sends this in place of a number to claim everything that is due. */
const ALL = -1;

/** The statuses of days, tasks and steps. */
export const DW_STATUS = { [ClaimStatus.CLAIMED]: 1, [ClaimStatus.CLAIMABLE]: 2, [ClaimStatus.UNFINISHED]: 3 };

interface Race {
  oar: number;
  oarsPerRow: number;
  /** How many metres a row gains. */
  metres: readonly [least: number, most: number];
  /** The pack that unlocks the luxury lane and carries the boat on at once. */
  pack: NumberedPack & { metres: number };
  /** The VIP level that gets the second award, for each lane. */
  vip: readonly [normal: number, luxury: number];
  stages: readonly Stage[];
}

/** The awards of each lane: one for everybody, one more for VIPs. */
type Stage = readonly [metres: number, normal: Award, normalVip: Award, luxury: Award, luxuryVip: Award];

/**
 * The four awards of a stage are numbered 0 to 3 in the order of the `Stage` tuple. Parts 0 and 1
 * lie on the normal lane, 2 and 3 on the luxury lane, and the odd part of each lane is the one for
 * VIPs. So part 3 is the luxury award for VIPs.
 */
const PARTS = 4;
const laneOf = (part: number) => Math.floor(part / 2);

/** A boat that is rowed past awards on two lanes. */
function race(kit: EventKit, { oar, oarsPerRow, metres, pack, vip, stages }: Race) {
  const { dice, mall, tally } = kit.world;
  const distanceOf = (player: Player) => tally.count(player, kit.occasion, `${kit.name}.metres`);
  const move = (player: Player, by: number) => tally.add(player, `${kit.name}.metres`, by);
  kit.offer({
    cid: `${pack.id}`,
    name: pack.name,
    price: pack.price,
    awards: pack.awards,
    limit: { times: 1, per: kit.occasion },
    onBought: player => move(player, pack.metres),
  });
  // The purchase itself is the record of the unlocked lane. No separate flag has to be kept in
  // step with it.
  const isLuxurious = (player: Player) => mall.bought(player, `${pack.id}`) > 0;

  function isFor(player: Player, part: number): boolean {
    const lane = laneOf(part);
    return (lane === 0 || isLuxurious(player)) && (part % 2 === 0 || player.record.vip >= vip[lane]);
  }

  // Claim ids run from 1 without gaps: the second award of the third stage has index 2 and part 1,
  // hence the id 4 * 2 + 1 + 1 = 10. The page relies on this order when it cuts the rows into
  // fours.
  const prizes = claims(kit, {
    key: 'race',
    goals: stages.flatMap(([need, ...awards], index) =>
      awards.map((award, part) => ({ id: PARTS * index + part + 1, need, awards: [award], stage: index + 1, part })),
    ),
    // A part that isn't open to the player shows no progress. Once he buys the pack or reaches the
    // VIP level, his whole distance counts for it, including the stages that he has already
    // passed.
    progress: (player, { part }) => (isFor(player, part) ? distanceOf(player) : 0),
  });

  /** What the player was mailed of the luxury awards that he was on his way to. */
  const mailedTo = kit.state((): Award[] => [], { key: 'luxuryMailed' });
  refundRest(kit, {
    packs: [pack],
    // What the luxury lane has brought, claimed or mailed. The normal awards stay out, since a
    // player gets them without the pack.
    gainsOf: player => [
      ...mailedTo(player),
      ...prizes
        .rows(player)
        .filter(({ part, status }) => laneOf(part) > 0 && status === ClaimStatus.CLAIMED)
        .flatMap(({ awards }) => awards),
    ],
  });

  // The stages must be in ascending order and not empty: the last one marks the end of the course,
  // and the searches below take the first stage ahead and the last one passed.
  const [courseEnd] = stages[stages.length - 1];
  const hasArrived = (player: Player) => distanceOf(player) >= courseEnd;
  const canRow = (player: Player) => !hasArrived(player) && player.wallet.count(oar) >= oarsPerRow;

  kit.cue(`carry the boat of ${kit.occasion.plan.name} on`, (player, by = 1000) => move(player, by), 'how many metres');

  /** When the event ends, the metres since the last stage bring their part of the next stage's awards. */
  mailLeftovers(kit, undefined, player => {
    // With stages at 100 and 300 metres and a boat at 150, the player has gone 50 of the 200
    // metres between them and gets a quarter of the awards of the stage at 300. Past the last
    // stage there is nothing to share out, and before the first one the stretch begins at 0.
    const distance = distanceOf(player);
    const next = stages.find(([need]) => need > distance);
    if (!next) return [];
    const [need, ...awards] = next;
    const from = stages.findLast(([passed]) => passed <= distance)?.[0] ?? 0;
    // Sets the boat back to the last stage, from 150 to 100 in the example, so that the same
    // metres don't pay again if this runs once more. The share below still uses the distance read
    // before.
    move(player, from - distance);
    const [normal, luxury] = [0, 1].map(lane =>
      partOf(
        awards.filter((_, part) => laneOf(part) === lane && isFor(player, part)),
        (distance - from) / (need - from),
      ),
    );
    // These awards never become claimed rows, so they are noted here for `gainsOf` to count them.
    mailedTo(player).push(...luxury);
    return [...normal, ...luxury];
  });

  return {
    isDue: (player: Player) => canRow(player) || prizes.isDue(player),

    page(player: Player) {
      const rows = prizes.rows(player);
      // The stage to show is the first that has something to claim, even if the boat is far beyond
      // it, or else the first ahead. Without either it is the last stage. Stages count from 1,
      // while `currentStage` counts from 0.
      const next = rows.find(
        ({ status, part, need }) => status === ClaimStatus.CLAIMABLE || (part === 0 && need > distanceOf(player)),
      );
      return {
        currentDistance: distanceOf(player),
        costOarOnceRow: oarsPerRow,
        currentOar: player.wallet.count(oar),
        hasBoughtLiBao: Number(isLuxurious(player)),
        libaoId: pack.id,
        liBaoPrice: pricesFor(kit.world, player).amount(pack.price),
        liBaoName: pack.name,
        liBaoAwardDistance: pack.metres,
        currentStage: (next?.stage ?? stages.length) - 1,
        stageAwardAndReceiveStatus: stages.map(([stageVal], index) => {
          const [normal, normalVip, luxury, luxuryVip] = rows
            .slice(PARTS * index, PARTS * (index + 1))
            .map(({ awards, status }) => ({ awards, status: TASK_STATES[status] }));
          return {
            stage: index + 1,
            stageVal,
            normalAwards: normal.awards,
            normalAwardReceiveStatus: normal.status,
            normalVipAward: { reward: normalVip.awards, vipLimit: vip[0] },
            normalVipAwardReceiveStatus: normalVip.status,
            specialAwards: luxury.awards,
            specialAwardReceiveStatus: luxury.status,
            specialVipAward: { reward: luxuryVip.awards, vipLimit: vip[1] },
            specialVipAwardReceiveStatus: luxuryVip.status,
          };
        }),
      };
    },

    row(player: Player) {
      // Checked before the oars are taken, so that a boat at the end costs nothing. The last
      // stroke isn't cut short: a boat may come to lie beyond the final stage.
      if (hasArrived(player)) throw new Refusal('您已抵达终点，无需再划');
      player.wallet.take({ id: oar, count: oarsPerRow });
      const incDistance = dice.integer(...metres);
      move(player, incDistance);
      return { currentDistance: distanceOf(player), incDistance };
    },

    claim(player: Player, { stageShift, type }: { stageShift: number; type: number }) {
      if (stageShift === ALL) return { awards: prizes.claimAll(player) };
      // `type` is the lane, 0 or 1. One request claims both the common and the VIP award of that
      // lane, as far as they are due, and the answer lists each prop once.
      const due = prizes
        .rows(player)
        .filter(
          ({ stage, part, status }) =>
            stage === stageShift && laneOf(part) === type && status === ClaimStatus.CLAIMABLE,
        );
      if (due.length === 0) throw new Refusal(Refusal.NOT_DUE);
      return { awards: merged(due.flatMap(({ id }) => prizes.claim(player, id))) };
    },
  };
}

interface Treat {
  id: number;
  perDay: number;
  /** What each opened prop adds to the player's points. */
  points: number;
  pool: readonly (Award & { weight: number })[];
}

/** Props that a player opens one at a time, so many a day. When the run ends, those that he has left are opened. */
function treats(kit: EventKit, kinds: readonly Treat[]) {
  const { dice, tally } = kit.world;
  // Opening a treat raises no counter here. Both the daily limit and the points rest on the tally
  // of spent props.
  const openedToday = (player: Player, { id }: Treat) => tally.count(player, 'day', 'spent', { kinds: [id] });
  // Three treats of 10 points and two of 5 make 40 points. The sum covers the whole occasion,
  // unlike the daily limit.
  const points = (player: Player) =>
    kinds.reduce(
      (sum, { id, points: each }) => sum + each * tally.count(player, kit.occasion, 'spent', { kinds: [id] }),
      0,
    );

  // Takes the treat and draws its award, but doesn't hand the award over. `open` gives it to the
  // wallet, while the leftovers return it to be mailed.
  function openOne(player: Player, { id: treat, pool }: Treat): Award {
    player.wallet.take({ id: treat, count: 1 });
    const { id, count } = dice.weighted(pool);
    return { id, count };
  }

  // The daily limit doesn't hold here. The number of treats is read before the first is taken, so
  // the shrinking stock doesn't cut the loop short, and each treat gets a draw of its own.
  mailLeftovers(
    kit,
    undefined,
    player => kinds.flatMap(kind => Array.from({ length: player.wallet.count(kind.id) }, () => openOne(player, kind))),
    kinds.map(({ id }) => id),
  );

  return {
    points,
    isDue: (player: Player) =>
      kinds.some(kind => player.wallet.count(kind.id) > 0 && openedToday(player, kind) < kind.perDay),

    page: (player: Player) => ({
      zongZiList: kinds.map(kind => ({
        itemId: kind.id,
        itemCount: player.wallet.count(kind.id),
        hasPeelCount: openedToday(player, kind),
        dailyPeelLimit: kind.perDay,
      })),
      points: points(player),
    }),

    // Both refusals come before `openOne`, so a refused request uses up no treat.
    open(player: Player, { itemId }: { itemId: number }) {
      const kind = kinds.find(({ id }) => id === itemId);
      if (!kind) throw new Refusal(Refusal.INVALID);
      if (openedToday(player, kind) >= kind.perDay) throw new Refusal('今日已达上限');
      const reward = openOne(player, kind);
      player.wallet.give(reward);
      return { rewards: [reward] };
    },
  };
}

/** Awards along a running total. */
function steps(kit: EventKit, { total, goals }: { total(player: Player): number; goals: readonly Goal[] }) {
  const rewards = claims(kit, { key: 'steps', goals, progress: total });
  return {
    isDue: rewards.isDue,
    page: (player: Player) => ({
      totalRecharge: total(player),
      items: rewards.rows(player).map(({ need, status, awards }) => ({
        stepVal: need,
        status: DW_STATUS[status],
        rewards: awards,
      })),
    }),
    // The client names a step by its total, which therefore has to be the id of its goal, as
    // `boatFestival` sets it. Two steps can't share a total.
    claim: (player: Player, { stepVal }: { stepVal: number }) => ({ awards: rewards.claim(player, stepVal) }),
  };
}

interface Plan {
  race: Race;
  treats: readonly Treat[];
  chores: readonly Task[];
  /** The packs that are sold anew each day. */
  stall: readonly NumberedPack[];
  /** What the steps count. Each step has the total that it needs, and its awards. */
  total(player: Player): number;
  steps: readonly (readonly [need: number, ...awards: Award[]])[];
}

/**
 * A boat race, treats that fish drop, tasks, packs, steps and a ranking. Its pages have the shape of the messages of
 * `boatFestival.proto`.
 */
export function boatFestival(kit: EventKit, plan: Plan) {
  const { mall } = kit.world;
  const chores = tasks(kit, { per: 'day', list: plan.chores });
  const opened = treats(kit, plan.treats);
  // The ranking measures the points of the treats, so these have to be set up first.
  const ranking = contest(kit, { points: opened.points, rivals: { count: 50, best: 900, least: 20 } });
  packs(kit, { per: 'day', list: plan.stall });

  return {
    race: race(kit, plan.race),
    treats: opened,
    steps: steps(kit, {
      total: plan.total,
      goals: plan.steps.map(([need, ...awards]) => ({ id: need, need, awards })),
    }),
    chores: {
      isDue: chores.isDue,
      page: (player: Player) => ({
        dailyTasks: chores.rows(player).map(task => ({ ...task, status: DW_STATUS[task.status] })),
      }),
      claim(player: Player, { taskId }: { taskId: number }) {
        const awards = taskId === ALL ? chores.claimAll(player) : chores.claim(player, taskId);
        return { awards, totalScore: player.wallet.score };
      },
    },
    // Minutes are rounded down: with 59 seconds left the page says 0.
    stallPage: (player: Player) => ({
      leftMins: Math.floor(kit.occasion.secondsToRefresh(player) / 60),
      libaoList: plan.stall.map(({ id, name, price, awards }) => ({
        liBaoId: id,
        name,
        price: pricesFor(kit.world, player).amount(price),
        awards,
        canBuyCount: mall.left(player, `${id}`),
      })),
    }),
    // The player's own score comes straight from the treats and not from his row in the ranking.
    rankPage(player: Player) {
      const { rankList, myRank } = ranking.page(player);
      return {
        rankingList: rankList.map(({ points, ...row }) => ({ ...row, score: points })),
        score: opened.points(player),
        myRank: myRank.rank,
      };
    },
    minutesLeft: (player: Player) => Math.floor(kit.occasion.secondsLeft(player) / 60),
  };
}
