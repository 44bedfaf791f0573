/*
 * Turns paid shots in listed rooms into points and lets a player claim one prize for a finished
 * stage. The stored state is two counters per player and day, shots and claimed; standingOf works
 * out points, goal and prizes due from them on demand, so nothing else has to be kept in step.
 * Shots come in through the fire listener and claims through the receive message, and both can
 * push the button's new numbers to the seat. Prizes left unclaimed go out by mail.
 */
import { type Award, score } from '@game/common/data/props';
import { ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, lamps, locks } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { Refusal } from '../../feature';
import { isListed } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';
import { seatForCue } from '../../scenarios/Scenario';

/**
 * The goals must stay multiples of this, or the cue below would ask for a fraction of a shot.
 */
const POINTS_PER_SHOT = 10;
/** The button is told only after so many shots. */
const SHOTS_PER_NEWS = 5;

/** A day's stages. The prizes of one stage are worth about the same. */
const STAGES: readonly { goal: number; prizes: readonly Award[] }[] = [
  { goal: 2000, prizes: [score(1500), diamonds(4), locks(3)] },
  { goal: 5000, prizes: [score(3000), diamonds(8), freezes(4), lamps(1)] },
  { goal: 10_000, prizes: [score(5000), diamonds(13), lamps(2), brassMissiles(1)] },
  { goal: 20_000, prizes: [score(8000), diamonds(20), lamps(3), brassMissiles(1)] },
  { goal: 40_000, prizes: [score(12_000), diamonds(30), lamps(5), brassMissiles(2)] },
];

const RULE = [
  `1. 活动期间，在${ROOMS_IN_WORDS}开炮即可获得积分，免费的炮弹不计。`,
  `2. 每开1炮获得${POINTS_PER_SHOT}积分，与炮倍无关。`,
  '3. 积分达到目标后，可从奖品中任选一个领取。',
  `4. 每天共有${STAGES.length}个阶段，每日0点重置。`,
].join('<br/>');

/**
 * The goals add up: stage 1 ends at 2000 points, stage 2 at 2000 + 5000 = 7000, the last at
 * 77,000, which is 7700 shots. For 0 the sum is 0.
 */
const pointsUpTo = (stage: number) => STAGES.slice(0, stage).reduce((sum, { goal }) => sum + goal, 0);

/** Shots earn points, and each stage of them a prize of the player's choice. */
export const activity331 = event({ type: 331, name: '开炮赢奖', centre: true }, (kit, owner) => {
  const { occasion, world } = kit;
  const progressOf = kit.state(() => ({ shots: 0, claimed: 0 }), { per: 'day' });
  /** The seats that show the button. They must be told when the event is over. */
  const watching = new WeakSet<Seat>();

  // After 250 shots a player has 2500 points: one stage is reached, the goal is 5000 and 500
  // points count towards it. Once all stages are reached the index is held at the last one, and
  // the bar stays full.
  function standingOf(player: Player) {
    const { shots, claimed } = progressOf(player);
    const points = shots * POINTS_PER_SHOT;
    const reached = STAGES.filter((_, stage) => points >= pointsUpTo(stage + 1)).length;
    const allDone = reached === STAGES.length;
    const { goal } = STAGES[Math.min(reached, STAGES.length - 1)];
    return {
      allDone: Number(allDone),
      goal,
      points: allDone ? goal : points - pointsUpTo(reached),
      due: reached - claimed,
    };
  }

  // The mail brings the first prize, since the player can't choose. The prizes of a stage are worth about the same.
  mailLeftovers(kit, 'day', player => {
    const progress = progressOf(player);
    // The stages are cut out before claimed moves on, because both the start of the slice and the
    // number due depend on it.
    const due = STAGES.slice(progress.claimed, progress.claimed + standingOf(player).due);
    progress.claimed += due.length;
    return due.map(({ prizes: [first] }) => first);
  });

  const infoFor = (player: Player) => {
    const { allDone, goal, points, due } = standingOf(player);
    return {
      leftSecs: occasion.secondsLeft(player),
      currentShift: goal,
      currentPoints: points,
      canReceiveAwardCount: due,
      allDone,
    };
  };
  const tell = (seat: Seat) =>
    seat.push(CmdCode.FIRE_WIN_PRIZE_INFO, buildProto.FireWinPrizeInfoResp, infoFor(seat.player));

  function fire(seat: Seat, shots: number): void {
    const before = standingOf(seat.player).due;
    progressOf(seat.player).shots += shots;
    const { due } = standingOf(seat.player);
    // A newly reached stage is told at once, even between two regular pushes.
    if (due > before || progressOf(seat.player).shots % SHOTS_PER_NEWS === 0) tell(seat);
  }

  kit.when('fire', (seat, { price }) => {
    if (!price.some(({ id, count }) => id === score(0).id && count > 0) || !isListed(seat.room.kind)) return;
    // The first paid shot after the event has closed tells a watching seat so; delete is true just
    // once, so later shots send nothing.
    if (occasion.isOpen(seat.player)) fire(seat, 1);
    else if (watching.delete(seat)) tell(seat);
  });

  // Clients ask this in every room, so it also answers while the event doesn't run.
  owner.onSeat(CmdCode.FIRE_WIN_PRIZE_INFO, {}, ({ seat }) => {
    if (occasion.isOpen(seat.player)) watching.add(seat);
    tell(seat);
  });

  kit.onSeat(CmdCode.FIRE_WIN_PRIZE_DETAIL, { reply: buildProto.FireWinPrizeDetailResp }, ({ player, reply }) => {
    const { allDone, goal, points, due } = standingOf(player);
    reply({
      allDone,
      rewards: STAGES[Math.min(progressOf(player).claimed, STAGES.length - 1)].prizes,
      leftMinus: Math.floor(occasion.secondsLeft(player) / 60),
      rules: RULE,
      status: Number(due > 0),
      diffPoints: goal - points,
    });
  });

  kit.onSeat(
    CmdCode.FIRE_WIN_PRIZE_RECV_REWARD,
    { request: buildProto.FireWinPrizeRecvRewardReq, reply: buildProto.FireWinPrizeRecvRewardResp },
    ({ seat, player, request: { index }, reply }) => {
      const progress = progressOf(player);
      if (standingOf(player).due === 0) throw new Refusal('积分不足，继续开炮吧');
      // A due prize means claimed is below the number of stages, so the lookup finds one. The
      // index is raised to 0 because at() counts negative numbers from the end; the next line then
      // refuses the negative ones and those past the list.
      const prize = STAGES[progress.claimed].prizes.at(Math.max(index, 0));
      if (!prize || index < 0) throw new Refusal('请选择一个奖品');
      progress.claimed++;
      player.wallet.give(prize);
      reply({ awards: [prize] });
      tell(seat);
    },
  );

  kit.cue('fill the bar of prizes for firing', player => {
    const { allDone, goal, points } = standingOf(player);
    if (allDone) throw new Refusal('Every stage of today is done');
    fire(seatForCue(world, player), (goal - points) / POINTS_PER_SHOT);
  });
});
