import { GodWarOpt } from '@game/common/data/godWar';
import { type Award, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { Timer } from '../../../core/environment';
import { type Kit, Refusal } from '../../../feature';
import { mailLeftovers } from '../../../families/leftovers';
import type { Fish } from '../../../room/Sea';
import type { Seat } from '../../../room/Seat';
import { seatForCue } from '../../../scenarios/Scenario';
import type { Camps } from './camps';
import { onOption } from './options';

interface Trial {
  name: string;
  text: string;
  need: number;
  seconds: number;
  counts(fish: Fish): boolean;
  awards: readonly Award[];
}

const TRIALS: Trial[] = [
  { name: '初试锋芒', text: '捕获30条鱼', need: 30, seconds: 240, counts: () => true, awards: [score(10_000)] },
  {
    name: '深海猎手',
    text: '捕获8条10倍以上的鱼',
    need: 8,
    seconds: 300,
    counts: ({ species }) => species.worth >= 10,
    awards: [score(20_000)],
  },
  {
    name: '弑神之路',
    text: '捕获2条50倍以上的鱼',
    need: 2,
    seconds: 420,
    counts: ({ species }) => species.worth >= 50,
    awards: [score(30_000)],
  },
];
/** The pause before the first trial at a seat, and after the end of each. */
const PAUSE_MS = 20_000;

/** Gives a player one timed trial after the other while he stays in a camp's room. */
export function setTrials(kit: Kit, { campAt, campOf }: Camps) {
  const { world, when, onSeat } = kit;
  const trialOf = kit.state(() => ({ index: 0, endsAt: 0, done: 0, isClaimed: true }), { key: 'trial' });
  /** The awards of the day's trials that were passed, and not claimed in time. */
  const missedOf = kit.state((): Award[] => [], { key: 'missedTrials' });

  const secondsLeft = (player: Player) => {
    const { endsAt, isClaimed } = trialOf(player);
    return isClaimed ? 0 : Math.max(0, Math.ceil((endsAt - world.clock.now()) / 1000));
  };
  const isDone = (player: Player) => trialOf(player).done >= TRIALS[trialOf(player).index].need;
  const newsFor = (player: Player) => ({ remainSeconds: secondsLeft(player), rp: isDone(player) });

  function tell(seat: Seat): void {
    seat.push(CmdCode.GOD_FIGHT_TRIGGER_TASK, buildProto.GodFightQueryTaskResp, newsFor(seat.player));
  }

  function awardsFor(player: Player): Award[] {
    const camp = campOf(player);
    const arms = camp ? [camp.weapon, camp.shield].map(({ id }) => ({ id, count: 1 })) : [];
    return [...TRIALS[trialOf(player).index].awards, ...arms];
  }

  function claim(player: Player): Award[] {
    trialOf(player).isClaimed = true;
    return awardsFor(player);
  }

  /** Ends a trial whose time is over. If it was passed, its awards are kept for the player. */
  function close(player: Player): void {
    if (!trialOf(player).isClaimed && isDone(player) && secondsLeft(player) === 0)
      missedOf(player).push(...claim(player));
  }

  mailLeftovers(kit, 'day', player => {
    close(player);
    return missedOf(player).splice(0);
  });

  function begin(seat: Seat): void {
    close(seat.player);
    const index = world.dice.integer(0, TRIALS.length - 1);
    const endsAt = world.clock.now() + 1000 * TRIALS[index].seconds;
    Object.assign(trialOf(seat.player), { index, endsAt, done: 0, isClaimed: false });
    tell(seat);
  }

  const planned = new WeakMap<Seat, Timer>();

  /** Plans the next trial. It begins some time after this one's end, however early the award was claimed. */
  function plan(seat: Seat): void {
    const wait = PAUSE_MS + Math.max(0, trialOf(seat.player).endsAt - world.clock.now());
    const next = world.timers.after(wait, () => {
      if (secondsLeft(seat.player) === 0) begin(seat);
      plan(seat);
    });
    planned.set(seat, next);
  }

  when('enterRoom', seat => {
    if (!campAt(seat)) return;
    // The player may have missed the trial's start while his line was down.
    if (secondsLeft(seat.player) > 0) tell(seat);
    // A player who comes back to his seat still has his next trial planned.
    if (!planned.has(seat)) plan(seat);
  });
  when('leaveRoom', seat => planned.get(seat)?.cancel());
  when('caught', (seat, { fish }) => {
    const { player } = seat;
    if (!campAt(seat) || secondsLeft(player) === 0 || isDone(player)) return;
    const trial = trialOf(player);
    trial.done += fish.filter(caught => TRIALS[trial.index].counts(caught.fish)).length;
    if (isDone(player)) tell(seat);
  });

  // Any answer shows an entrance in the room, so there is none without a trial.
  onSeat(CmdCode.GOD_FIGHT_TRIGGER_TASK, { reply: buildProto.GodFightQueryTaskResp }, ({ player, reply }) => {
    if (secondsLeft(player) > 0) reply(newsFor(player));
  });
  onSeat(CmdCode.GOD_FIGHT_QUERY_TASK, { reply: buildProto.GodFightTaskResp }, ({ player, reply }) => {
    const { index, done } = trialOf(player);
    const { name, text, need } = TRIALS[index];
    const remainSeconds = secondsLeft(player);
    reply({
      taskName: name,
      taskDesc: text,
      remainSeconds,
      process: Math.min(done, need),
      limit: need,
      awards: awardsFor(player),
      canReceive: remainSeconds > 0 && isDone(player),
    });
  });
  onOption(kit, GodWarOpt.TASK_AWARD, seat => {
    const { player } = seat;
    if (secondsLeft(player) === 0) throw new Refusal('任务已结束');
    if (!isDone(player)) throw new Refusal('任务尚未完成');
    const awards = claim(player);
    player.wallet.give(...awards);
    return { awards };
  });

  kit.cue('begin a god-war trial', player => begin(seatForCue(world, player)));
  kit.cue('complete the god-war trial', player => {
    const seat = seatForCue(world, player);
    trialOf(player).done = TRIALS[trialOf(player).index].need;
    tell(seat);
  });
}
