/*
 * Sends mechas out on timed jobs: hiring takes the price at once, and the pay comes only when the
 * player collects it after the job has ended. `worksOf` holds a mecha's end time from the hire
 * until the collection, and `hiredToday` counts hires against the daily limit. The page handler
 * reads both, the operations change them, and `isDue` finds finished work that still waits.
 */
import type { Award } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { awardName } from '../../../families/awards';
import { diamonds } from '../../../families/goods';
import { type Kit, Refusal } from '../../../feature';
import { cores, fuel, Operation, type Operations, parts } from './goods';

interface Job {
  minutes: number;
  cost: Award;
  pay: readonly Award[];
}

/** The jobs by mecha. */
const JOBS: Record<number, Job> = {
  1: { minutes: 10, cost: diamonds(2), pay: [fuel(3)] },
  2: { minutes: 30, cost: diamonds(5), pay: [fuel(4), parts(4)] },
  3: { minutes: 60, cost: diamonds(10), pay: [parts(8), cores(1)] },
};
/**
 * Counted for each mecha by itself, so hiring one leaves the others' hires untouched.
 */
const TIMES_A_DAY = 2;
const TIPS = Object.values(JOBS)
  .map(({ minutes, pay }) => `${minutes}分钟得${pay.map(awardName).join('、')}`)
  .join('；');

/** Mechas that are sent out to work, and come home with what they have earned. */
export function employment(kit: Kit) {
  const { world, state, onPlayer } = kit;
  /** For each mecha, the time at which its work ends. */
  const worksOf = state((): Record<number, number> => ({}), { key: 'works' });
  // Kept apart from `worksOf`, which has no period, so a job that runs past the day's change can
  // still be collected.
  const hiredToday = state((): Record<number, number> => ({}), { key: 'hired', per: 'day' });
  // Rounds up, so 1 ms left still gives 1, and 0 means that the end has been reached.
  const secondsLeft = (endsAt: number) => Math.max(0, Math.ceil((endsAt - world.clock.now()) / 1000));
  const leftToday = (player: Player, id: number) => TIMES_A_DAY - (hiredToday(player)[id] ?? 0);

  onPlayer(CmdCode.MECHA_EMPLOY_PAGE, { reply: buildProto.MechaEmployPageRes }, ({ player, reply }) => {
    const employInfo = Object.entries(JOBS).map(([key, { cost }]) => {
      const id = Number(key);
      const endsAt = worksOf(player)[id] ?? 0;
      // `work` stays true after the end until the pay is collected; true with 0 seconds remaining
      // means ready to collect.
      return { id, cost, work: endsAt > 0, workTimeRemain: secondsLeft(endsAt), remain: leftToday(player, id) };
    });
    reply({ tips: TIPS, employInfo });
  });

  const operations: Operations = {
    [Operation.EMPLOY](player, id) {
      const job = JOBS[id];
      if (!job) throw new Refusal('机甲不存在');
      // Finished work that has not been collected refuses too, since a new hire would overwrite
      // its end time and lose its pay.
      if (worksOf(player)[id]) throw new Refusal('机甲正在工作中');
      if (leftToday(player, id) <= 0) throw new Refusal('今日雇佣次数已用完');
      // Paying comes first, so a player who cannot pay is refused before a hire is counted or
      // begun.
      player.wallet.take(job.cost);
      hiredToday(player)[id] = (hiredToday(player)[id] ?? 0) + 1;
      worksOf(player)[id] = world.clock.now() + job.minutes * 60_000;
      world.tally.add(player, 'mecha.hires');
      return [];
    },
    [Operation.COLLECT](player, id) {
      const endsAt = worksOf(player)[id];
      // The missing entry needs its own test: without an end time `secondsLeft` gives NaN, and NaN
      // > 0 is false, so the pay would go out.
      if (!endsAt || secondsLeft(endsAt) > 0) throw new Refusal('机甲尚未完工');
      // Removing the entry ends the job, so it pays once and the mecha can be hired again.
      delete worksOf(player)[id];
      player.wallet.give(...JOBS[id].pay);
      return JOBS[id].pay;
    },
  };

  return {
    operations,
    isDue: (player: Player) => Object.values(worksOf(player)).some(endsAt => secondsLeft(endsAt) === 0),
    // Moves the end times to now but keeps the entries, so the pay can still be collected.
    finish(player: Player): void {
      for (const id of Object.keys(worksOf(player))) worksOf(player)[Number(id)] = world.clock.now();
    },
  };
}
