/*
 * Leads each player through a fixed row of tasks, some with a time limit. The state holds the
 * current stop, whether it is reached, when it began and the tally at that moment; progress is
 * today's tally minus that baseline. Tally events and the page both call update, which marks a
 * stop reached or restarts a failed one. Claiming the free awards is what moves a player on, and
 * claiming the last stop makes the final prize due. Premium awards are recorded per stop, so they
 * can be claimed later.
 */
import { type Award, score } from '@game/common/data/props';
import { SeaGodTaskStatusType as Status } from '@game/common/data/seaGodRoad';
import { MINUTE_MS } from '@game/common/days';
import { kindsNamed } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { Measure, TallyFilter } from '../../../calendar/Tally';
import { rulesOf } from '../../../core/markup';
import { merged } from '../../../families/awards';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, goldMissiles, silverMissiles } from '../../../families/goods';
import { mailLeftovers } from '../../../families/leftovers';
import { Refusal } from '../../../feature';
import { compasses, credit, hearts, sails } from './goods';

/**
 * A stop is itself a tally filter: it is handed whole to tally.count, where kinds narrows what
 * counts.
 */
interface Stop extends TallyFilter {
  desc: string;
  measure: Measure;
  need: number;
  star: number;
  /** The time limit. */
  minutes?: number;
}

/**
 * The overrides are spread last, so a stop for certain kinds replaces the general text about fish.
 */
const catching = (need: number, star: number, more: Partial<Stop> = {}): Stop => ({
  desc: `捕获${need}条鱼`,
  measure: 'catches',
  need,
  star,
  ...more,
});

/**
 * Players' state stores positions in this list, and task ids are position plus 1. Reordering or
 * inserting stops would change what saved progress means.
 */
const STOPS: readonly Stop[] = [
  catching(20, 1),
  { desc: '开炮300次', measure: 'shots', need: 300, star: 1 },
  catching(10, 2, { desc: '捕获10只螃蟹或龙虾', kinds: kindsNamed('螃蟹', '龙虾') }),
  catching(60, 2, { minutes: 30 }),
  catching(15, 3, { desc: '捕获15只水母或乌贼', kinds: kindsNamed('水母', '乌贼') }),
  catching(5, 3, { desc: '捕获5只海龟', kinds: kindsNamed('海龟') }),
  catching(100, 3, { minutes: 40 }),
  catching(8, 4, { desc: '捕获8条鲨鱼', kinds: kindsNamed('鲨') }),
  catching(160, 4, { minutes: 60 }),
  catching(3, 5, { desc: '捕获3只海豚', kinds: kindsNamed('海豚'), minutes: 120 }),
];

/** How long a crew rests after a failure before it tries the same stop again. */
const REST_MINUTES = 5;

const freeAt = ({ star }: Stop): Award[] => [credit(40 * star), compasses(star), hearts(2 * star)];
/**
 * Three stars give 60 credit, 24,000 beans and 1 + 1 = 2 sails; two stars give only 1 sail, since
 * 2 / 3 rounds down to 0.
 */
const premiumAt = ({ star }: Stop): Award[] => [credit(20 * star), score(8000 * star), sails(1 + Math.floor(star / 3))];
const FINAL_AWARDS = [goldMissiles(1), silverMissiles(1), brassMissiles(2), diamonds(50)];

const RULES = rulesOf(
  '航海任务共10站，依次完成，领取奖励后开启下一站。',
  `限时任务超时即失败，船队休整${REST_MINUTES}分钟后会自动重新出发。`,
  '拥有海神手册可领取高级奖励，购买手册前已完成的站点也可补领。',
  '完成全部任务即可领取通关大奖。',
);

/** Ten tasks in a row. The result tells whether a player has something to claim. */
export function voyage(kit: EventKit, isPremium: (player: Player) => boolean) {
  const { clock, tally } = kit.world;
  // `stop` is an index into STOPS and equals STOPS.length once the last one is claimed. As `since`
  // begins at 0, the first stop can't have a time limit: it would count as failed at once.
  const voyageOf = kit.state(
    // `countBefore` begins at 0, so the first stop counts everything since the event began.
    () => ({ stop: 0, isDone: false, since: 0, countBefore: 0, premiumPaid: [] as number[], isCleared: false }),
    { key: 'voyage' },
  );
  const countOf = (player: Player, stop: Stop) => tally.count(player, kit.occasion, stop.measure, stop);
  const minutesAt = (player: Player) => (clock.now() - voyageOf(player).since) / MINUTE_MS;
  // A stop without a limit gets Infinity and can't fail. One that is already reached can't fail
  // either, however late its awards are claimed. Exactly 30 minutes on a 30-minute stop is a
  // failure.
  const hasFailed = (player: Player, { minutes = Infinity }: Stop) =>
    !voyageOf(player).isDone && minutesAt(player) >= minutes;

  // Also used to retry the same stop, with a fresh clock and baseline. If 35 matching fish were
  // counted before arrival, a stop that needs 60 is reached at 95. Past the last stop there is
  // nothing to count, so the baseline is 0. Premium and final claims stay as they are.
  function sailTo(player: Player, stop: number): void {
    const countBefore = STOPS[stop] ? countOf(player, STOPS[stop]) : 0;
    Object.assign(voyageOf(player), { stop, isDone: false, since: clock.now(), countBefore });
  }

  const doneAt = (player: Player, stop: Stop) =>
    Math.min(stop.need, countOf(player, stop) - voyageOf(player).countBefore);

  /** Brings the current stop up to date: it is reached, or begins anew after a failure. */
  function update(player: Player): void {
    const current = voyageOf(player);
    const stop = STOPS[current.stop];
    if (!stop || current.isDone) return;
    // Failure is tested first, so a count that comes after the limit can't complete the stop. A
    // 30-minute stop fails at 30 and may restart from 35, but the new clock starts at the update
    // that notices it, so time spent away isn't lost.
    if (!hasFailed(player, stop)) current.isDone = doneAt(player, stop) >= stop.need;
    else if (minutesAt(player) >= (stop.minutes ?? 0) + REST_MINUTES) sailTo(player, current.stop);
  }

  // Every count updates the stop, so that a catch within the time limit is noted in time.
  kit.when('tallied', (player, measure) => {
    if (kit.occasion.isOpen(player) && STOPS[voyageOf(player).stop]?.measure === measure) update(player);
  });

  // This doesn't ask whether the stop was reached; statusOf answers that first.
  const owesPremium = (player: Player, index: number) =>
    isPremium(player) && !voyageOf(player).premiumPaid.includes(index);

  function statusOf(player: Player, index: number): number {
    const { stop, isDone } = voyageOf(player);
    if (index > stop) return Status.NONE;
    // The free awards of a passed stop are gone, so only premium ones can be left. Buying a manual
    // later makes such stops claimable again.
    if (index < stop) return owesPremium(player, index) ? Status.CANGET : Status.GONE;
    if (isDone) return Status.CANGET;
    return hasFailed(player, STOPS[index]) ? Status.FAILED : Status.GOING;
  }

  const isFinalDue = (player: Player) => voyageOf(player).stop === STOPS.length && !voyageOf(player).isCleared;

  function claimFinal(player: Player): readonly Award[] {
    if (!isFinalDue(player)) throw new Refusal(Refusal.NOT_DUE);
    // Set before the awards are returned, so a second claim is refused. The caller hands them
    // over.
    voyageOf(player).isCleared = true;
    return FINAL_AWARDS;
  }

  function claimStop(player: Player, index: number): readonly Award[] {
    const stop = STOPS[index];
    // An index outside the list finds no stop and is refused like one that isn't due.
    if (!stop || statusOf(player, index) !== Status.CANGET) throw new Refusal(Refusal.NOT_DUE);
    const awards: Award[] = [];
    if (owesPremium(player, index)) {
      voyageOf(player).premiumPaid.push(index);
      awards.push(...premiumAt(stop));
    }
    // For the current stop the free awards come too, and the next stop's clock starts now. For an
    // earlier stop only the premium part is paid, and the voyage stays where it is.
    if (index === voyageOf(player).stop) {
      awards.push(...freeAt(stop));
      sailTo(player, index + 1);
    }
    return merged(awards);
  }

  // The order matters: claiming the tenth stop moves the player past the end, and only then is the
  // final prize tested, so both can go out in one pass.
  mailLeftovers(kit, kit.occasion, player => [
    ...STOPS.flatMap((_, index) => (statusOf(player, index) === Status.CANGET ? claimStop(player, index) : [])),
    ...(isFinalDue(player) ? claimFinal(player) : []),
  ]);

  /** The seconds until the time is up or, after a failure, until the crew sets out again. */
  function secondsLeft(player: Player, { minutes }: Stop, taskStatus: number): number {
    if (!minutes || (taskStatus !== Status.GOING && taskStatus !== Status.FAILED)) return 0;
    // With a 30-minute limit, 12.5 minutes in leaves 1050 seconds. After a failure, at minute 32,
    // the end is 35 and 180 seconds are left.
    const end = taskStatus === Status.FAILED ? minutes + REST_MINUTES : minutes;
    return Math.ceil(60 * (end - minutesAt(player)));
  }

  function rowOf(player: Player, stop: Stop, index: number) {
    const taskStatus = statusOf(player, index);
    const { minutes = 0, need, desc, star } = stop;
    // Compares status numbers, so it relies on CANGET and GONE ranking above the other states.
    const isReached = taskStatus >= Status.CANGET;
    const isCurrent = index === voyageOf(player).stop;
    return {
      taskId: index + 1,
      taskStatus,
      desc,
      star,
      doneCount: isReached ? need : isCurrent ? doneAt(player, stop) : 0,
      needCount: need,
      timeLimitMins: minutes,
      leftSeconds: secondsLeft(player, stop, taskStatus),
      // Jump codes count the rooms from 1.
      roomId: kit.world.rooms.hallRoomFor(player).typeId,
      freeAwards: freeAt(stop),
      freeAwardDone: index < voyageOf(player).stop,
      seniorAwards: premiumAt(stop),
      seniorAwardDone: voyageOf(player).premiumPaid.includes(index),
    };
  }

  kit.page(CmdCode.HAI_SHEN_TASK_PAGE, buildProto.HaiShenTaskPageResp, player => {
    // Must come before the rows are built, so that a crew that has rested sets out again when the
    // page opens.
    update(player);
    return {
      playRule: RULES,
      totalTasks: STOPS.length,
      totalDoneTasks: voyageOf(player).stop,
      finalAward: FINAL_AWARDS,
      finalAwardDone: voyageOf(player).isCleared,
      seniorOpen: isPremium(player),
      taskList: STOPS.map((stop, index) => rowOf(player, stop, index)),
    };
  });

  const claim = { request: buildProto.HaiShenTaskAwardReq, reply: buildProto.HaiShenTaskAwardResp };
  kit.onPlayer(CmdCode.HAI_SHEN_TASK_AWARD, claim, ({ player, request: { taskId }, reply }) => {
    // Task 0 stands for the final prize; the stops are numbered from 1. Both claims throw when
    // nothing is due, before the wallet is touched.
    const awards = taskId === 0 ? claimFinal(player) : claimStop(player, taskId - 1);
    player.wallet.give(...awards);
    reply({ awards });
  });

  kit.cue('reach the next stop of the voyage', player => {
    if (voyageOf(player).stop < STOPS.length) voyageOf(player).isDone = true;
  });
  // The number is clamped: 1 gives index 0, and 11 gives index 10, past the last stop. Without a
  // number it is the tenth stop.
  kit.cue(
    'sail to a stop of the voyage',
    (player, stop = STOPS.length) => sailTo(player, Math.max(0, Math.min(STOPS.length, stop - 1))),
    'its number, or 11 for the end',
  );
  kit.cue('let the voyage’s time run out', player => {
    const { stop } = voyageOf(player);
    // Moves the start back by exactly the limit, which is enough because hasFailed includes the
    // limit itself. A stop without a limit only gets a new start time.
    voyageOf(player).since = clock.now() - (STOPS[stop]?.minutes ?? 0) * MINUTE_MS;
  });

  return (player: Player) => isFinalDue(player) || STOPS.some((_, index) => statusOf(player, index) === Status.CANGET);
}
