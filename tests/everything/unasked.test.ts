/*
 * Plays cues of the server's own making against a running game, one after another, and checks that
 * none of them gets in the way of a player who is busy. The first test shoots on while a cue plays
 * out and records buttons pressed by mistake; the other two look at which view lies on top after
 * each cue. Slips are gathered over the whole run and compared with an empty list at the end, so
 * one failure names them all. Where a cue has disturbed the play, a fresh game is started before
 * the next.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type OpenView, openViews, topView } from '@game/client/util/views/viewStack';
import { Button, buttons, clock, events, type Point, touch } from '@game/engine';
import { expect, test } from 'vitest';
import { anyPoint, pass, stroke } from '../hardUse/hand';
import { oneIn } from '../hardUse/seeds';
import type { Game } from '../harness';
import { startRoom } from '../harness/room';
import { startInHall } from '../harness/startInHall';
import { EVERYTHING } from './viewCases';

const FIRING_MS = 1000;
const WATCHED_MS = 3000;
const PAUSE_MS = 150;
/** The player shoots every fifth of a second, so many shots come before he notices what has covered the sea. */
const AIMED_AHEAD = 3;

const { SENDPROP, PAYSUCCESS, SEASON_1_MATCH3MAIN, SEASON_1_LZSPLAY, LUCKCARPSTARTTIPSVIEW } = ViewConstantVals;
/** These may cover a play at once: the answers to a payment, and other plays. */
const AT_ONCE: unknown[] = [SENDPROP, PAYSUCCESS, SEASON_1_MATCH3MAIN, SEASON_1_LZSPLAY, LUCKCARPSTARTTIPSVIEW];

/** The cues for whatever the server can do by itself. */
const cuesOf = ({ world }: Game) =>
  oneIn(
    4,
    world.scenarios.cues.pairs.filter(([, { asks }]) => !asks).map(([name]) => name),
  );

/** Some cues have nothing to do here, and say so. */
const play = (game: Game, cue: string) => game.cue(cue).catch(() => {});

const isSea = (point: Point) => touch.topmostAt(point)?.name === 'cannonLayer';

/**
 * Fires about the sea, and answers whether the player could. He aims at what he sees, and hits what has come there
 * since. So he stops once he has noticed it.
 */
function gunner(): (ms: number) => Promise<boolean> {
  // The queue outlives each call and holds three aims between rounds. Every round adds one and
  // takes the oldest, so a shot goes where the sea was seen three rounds earlier, and the first
  // three rounds fire nothing.
  const aims: (Point | null)[] = Array.from({ length: AIMED_AHEAD }, () => null);
  return async ms => {
    let hasFired = false;
    // The pause stands in the loop's update, so a round that ends in `continue` still lets time
    // pass.
    for (const begun = clock.elapsed(); clock.elapsed() - begun < ms; await pass(PAUSE_MS)) {
      const point = anyPoint();
      // A covered point is queued as null rather than left out, or the later aims would move up
      // and the delay would shrink.
      aims.push(isSea(point) ? point : null);
      const aim = aims.shift();
      if (!aim) continue;
      await stroke([aim]);
      hasFired = true;
    }
    return hasFired;
  };
}

async function sitAtCards(): Promise<[Game, OpenView]> {
  const { game } = await startRoom({ scenario: EVERYTHING });
  await game.cue('play earthGod');
  const cards = () => [...openViews].find(({ descriptor }) => descriptor === ViewConstantVals.LANDGODFISHVIEW);
  // The first check matters: with no view open, both sides of the comparison could be undefined
  // and would count as equal.
  await game.until(() => cards() && topView() === cards(), 20_000);
  return [game, cards()!];
}

test('a player who fires presses nothing that has just come', { timeout: 300_000 }, async () => {
  let { game } = await startRoom({ scenario: EVERYTHING });
  const fire = gunner();
  const slips = new Set<string>();
  for (const cue of cuesOf(game)) {
    // Firing for a second first proves that the sea can be reached and fills the queue with
    // current aims. If not one shot was possible, a new room is started and tried.
    while (!(await fire(FIRING_MS))) ({ game } = await startRoom({ scenario: EVERYTHING }));
    // Taken before the cue plays, so that a button which appears while it is still playing counts
    // as new.
    const playedAt = clock.elapsed();
    let hasAsked = false;
    const pressed = ({ node, shownAt }: Button) => {
      // What a button opens that was there before hasn't come by itself.
      hasAsked ||= shownAt < playedAt;
      // If the cue plays at 5000, pressing a button shown at 5200 is a slip. After a press on one
      // shown at 4000, nothing more counts for this cue.
      if (!hasAsked) slips.add(`${cue}: ${node.path}`);
    };
    await play(game, cue);
    buttons.on('click', pressed);
    await fire(WATCHED_MS);
    buttons.off('click', pressed);
    for (const tip of ['tipsOne', 'tipsTwo'] as const) events.emit(tip);
    for (const { descriptor } of openViews) PopLayerManger.closeView(descriptor);
  }
  expect([...slips]).toEqual([]);
});

test('nothing that comes by itself covers a play', { timeout: 300_000 }, async () => {
  let [game, cards] = await sitAtCards();
  const slips = [];
  for (const cue of cuesOf(game)) {
    await play(game, cue);
    await game.step(2000, 50);
    const top = topView();
    // If the cards have closed, whatever is on top has followed them and doesn't cover them.
    if (top && openViews.has(cards) && top !== cards && !AT_ONCE.includes(top.descriptor))
      slips.push(`${cue}: ${top.descriptor.path}`);
    if (top !== cards) [game, cards] = await sitAtCards();
  }
  expect(slips).toEqual([]);
});

async function dodgeHooks(): Promise<Game> {
  const game = await startInHall({ scenario: EVERYTHING });
  await game.cue('begin a lucky-bag round');
  await game.tap(await game.until('立即参与'));
  await game.until('goldfish');
  GameUtil.globalDataInfo._qmfdInfo.life = 99;
  return game;
}

async function fightMatch(): Promise<Game> {
  const game = await startInHall({ scenario: EVERYTHING });
  await game.tap('比赛');
  for (const button of ['slot0', 'enroll', '确认报名', '进入比赛']) await game.tap(await game.until(button, 25_000));
  await game.until('startTip', 15_000);
  return game;
}

test.each([
  ['the lucky-bag game', dodgeHooks, ConstantVals.QMFDSCENE, ViewConstantVals.QMFDNEWENDVIEW],
  ['a match', fightMatch, ConstantVals.GAMESCENENAME, ViewConstantVals.MATCHGAMEENDCERVIEW],
])('nothing that comes by itself covers %s', { timeout: 300_000 }, async (_, start, scene, end) => {
  let game = await start();
  const slips = [];
  for (const cue of cuesOf(game)) {
    await play(game, cue);
    await game.step(1000, 50);
    const top = topView()?.descriptor;
    // A round that has ended by itself is no slip, whether its end view is showing or the scene
    // has changed.
    const isOver = game.scene !== scene || top === end;
    if (top && !isOver && !AT_ONCE.includes(top)) slips.push(`${cue}: ${top.path}`);
    if (top || isOver) game = await start();
  }
  expect(slips).toEqual([]);
});
