/*
 * Catches figures in a simulated sea or room and checks what their deaths lead to: result views,
 * wheels, coins, events and the moment of release. Most cases start from startWatchedSea, which
 * begins to record before the first catch, then call kill and step the game's time forward. The
 * last group runs a whole room, where taps, cuts and a change of scene act on the deaths, and
 * several of its cases end by expecting the room to have settled. Spies sit on shared objects and
 * are taken off after each case.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isAnyViewUp } from '@game/client/util/views/viewStack';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { FIGURE_KINDS } from '@game/common/fish/figures';
import { range } from '@game/common/range';
import { appState, assets, clock, events, Skeleton, WORLD_CENTRE } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startSea } from '@game/tests/harness/sea';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { startDeadAction } from '../../catch/deaths';
import { BulletCollisionType } from '../../fish/collision/CollisionData';
import type { Fish } from '../../fish/Fish';
import type { FishLayerScript } from '../../fish/FishLayerScript';
import { Path } from '../../fish/path/Path';
import { RESULT_VIEWS, resultViewOf } from '../results/resultViews';

/**
 * Seat numbers. startSea gets MINE, so a catch by chair 0 is another player's.
 */
const [MINE, OTHER] = [1, 0];
const SCORE = 4200;
/**
 * Starts at the right and ends beyond the left edge, so the fish that take it are those that swim
 * leftwards.
 */
const LEFTWARDS = Path.through({ x: 900, y: 200 }, { x: -200, y: 260 });

// popView, showCoinEff and assets.load belong to objects that all cases share. A spy left in place
// would carry its calls, or its null prefab, into the next case.
afterEach(() => vi.restoreAllMocks());

function kill(layer: FishLayerScript, fish: Fish, chairId = MINE): void {
  // The multiple here is 0. Cases that depend on one set fishMult on the fish itself before the
  // catch.
  const death = { total: SCORE, base: SCORE, jackpot: 0, special: 0, buff: 0, multiple: 0, animId: 0, extras: {} };
  startDeadAction(layer, fish, { ...death, chairId, isSingle: true });
}

/** A sea in which what the deaths lead to is written down. */
async function startWatchedSea() {
  const sea = await startSea(MINE);
  // The spy only listens and the views still open, which lets a case check afterwards that none is
  // left up.
  const views = vi.spyOn(PopLayerManger, 'popView');
  const wheels = sea.game.heard(ConstantVals.NOTIFY_SHOW_TURNTABLE);

  /** Catches the fish, and answers after how many seconds it was released. */
  async function secondsOfDeath(fish: Fish, chairId = MINE): Promise<number> {
    const start = clock.now();
    kill(sea.layer, fish, chairId);
    // Waits for the node's release, not for isDie, which is set much earlier. The limit of 20,000
    // milliseconds turns a death that never ends into a failure.
    await sea.game.until(() => !fish.isValid, 20_000);
    return (clock.now() - start) / 1000;
  }

  return {
    ...sea,
    secondsOfDeath,
    // Deaths that run side by side open their views in no fixed order, so names are compared
    // sorted.
    opened: () => views.mock.calls.map(([view]) => view.name).toSorted(),
    // toSorted without a comparer orders numbers as text. That equals numeric order here because
    // every kind has three digits.
    wheeled: () => wheels.map(([, kind]) => Number(kind)).toSorted(),
  };
}

/** The early kinds, which show a wheel for a catch of either seat. */
const WHEELED = [113, 114, 116, 119];

describe('all species', () => {
  async function catchAll(chairId: number) {
    const sea = await startWatchedSea();
    for (const kind of FIGURE_KINDS) await sea.swim(kind, LEFTWARDS, 10);
    const all = sea.layer.livingFish;
    for (const fish of all) kill(sea.layer, fish, chairId);
    // All deaths run at once, so these 17 seconds have to cover the longest of them together with
    // its result view.
    await sea.game.step(17_000);
    // Guards the checks below, which an empty list would pass.
    expect(all).toHaveLength(FIGURE_KINDS.size);
    expect(all.filter(fish => fish.isValid).map(fish => fish.fishType)).toEqual([]);
    expect(sea.layer.fishNode.children).toEqual([]);
    return sea;
  }

  it('show the player their results once, and some a wheel', async () => {
    const { opened, wheeled } = await catchAll(MINE);
    // A kind without a result view yields an empty array, which flatMap drops. The exact match
    // also fails on a view that opens twice.
    expect(opened()).toEqual([...FIGURE_KINDS].flatMap(kind => RESULT_VIEWS.get(kind) ?? []).toSorted());
    // Some of these come straight from the payout, as with 159 or 210. Others come from the
    // callback that `result` hands to its view.
    expect(wheeled()).toEqual([...WHEELED, 156, 157, 158, 159, 160, 161, 168, 169, 170, 210]);
    expect(isAnyViewUp()).toBe(false);
  });

  it('show no result and no sound for the other seat, and most a wheel', async () => {
    const { game, opened, wheeled } = await catchAll(OTHER);
    expect(opened()).toEqual([]);
    expect(game.sounds.effects.filter(path => path.includes('species'))).toEqual([]);
    // Above 155 the other seat's wheel is the rule. Among the earlier kinds, those in WHEELED show
    // one and the rest stay quiet.
    expect(wheeled()).toEqual([...FIGURE_KINDS].filter(kind => kind > 155 || WHEELED.includes(kind)));
  });
});

it.each([
  [113, 6.4],
  [129, 4],
  [134, 4.5],
  [155, 4],
  [173, 5.6],
  [174, 6],
  [175, 5.5],
  [209, 1],
  [222, 1],
])('kind %i is released after all of its rounds and pauses: %d seconds', async (kind, seconds) => {
  const { swim, secondsOfDeath } = await startWatchedSea();
  // The slack allows for the step in which the release falls. It is far below the linger of 2.5 or
  // 3 seconds of kinds 175 and 174, so a lost pause still fails.
  expect(Math.abs((await secondsOfDeath(await swim(kind))) - seconds)).toBeLessThan(0.15);
});

it.each([
  [174, 10],
  [175, 5],
  [187, 3],
  [188, 3],
])('kind %i lives to see its %i bursts of coins', async (kind, bursts) => {
  // The counts come from the species' own numbers: 174 has five strikes of two bursts, 175 five of
  // one, and 188 bursts at 8, 9 and 10 seconds. A release that came too early would cut them
  // short.
  const { swim, secondsOfDeath } = await startWatchedSea();
  const shown = vi.spyOn(GameUtil, 'showCoinEff');
  await secondsOfDeath(await swim(kind));
  expect(shown).toHaveBeenCalledTimes(bursts);
});

it.each([
  [115, ConstantVals.SUNWUKONGSKILL, [{ score: SCORE, mult: 360 }]],
  [139, ConstantVals.WORLDCUPPLAYERCARD, []],
])('kind %i hands the player’s catch on to %s', async (kind, event, payload) => {
  const { game, swim, secondsOfDeath } = await startWatchedSea();
  const heard = game.heard(event);
  // The other seat goes first. As one payload is expected after both catches, that one must have
  // emitted nothing.
  for (const chairId of [OTHER, MINE])
    await secondsOfDeath(Object.assign(await swim(kind), { fishMult: 360 }), chairId);
  expect(heard).toEqual([payload]);
});

describe('a death always ends', () => {
  it.each([170, 187, 211])('of kind %i without the prefab that it waits for', async kind => {
    const { swim, secondsOfDeath, wheeled } = await startWatchedSea();
    const fish = await swim(kind);
    // Set only after the fish is in the sea, so that its own assets load and just those of its
    // death come back as null.
    vi.spyOn(assets, 'load').mockResolvedValue(null);
    // For the other seat the wheel follows the release, so one wheel of this kind shows that the
    // death ran to its end and paid once.
    await secondsOfDeath(fish, OTHER);
    expect(wheeled()).toEqual([kind]);
  });

  it.each([117, 191])('of kind %i without its clips', async kind => {
    const { swim, secondsOfDeath, opened } = await startWatchedSea();
    const fish = await swim(kind);
    // With no clip to play, no completion can arrive, and the death has to go on without one.
    fish.node.component(Skeleton).clips = [];
    await secondsOfDeath(fish);
    expect(opened()).toEqual([resultViewOf(kind).name]);
  });

  it('of a god who is caught just before he appears', async () => {
    const { game, swim, secondsOfDeath, opened } = await startWatchedSea();
    const [odin, zeus] = [await swim(153), await swim(154)];
    // Half a second short of the 3 seconds for which an Apparition stays hidden.
    await game.step(2500);
    expect(zeus.node).toMatchObject({ opacity: 0, x: 568, y: 235 });
    await secondsOfDeath(odin);
    expect(opened()).toEqual(['GODWAR_RESULT_AD']);
    // The uncaught one is the control: it has meanwhile shown itself and gone on to its running
    // clip, untouched by the other's death.
    expect([zeus.node.opacity, zeus.node.component(Skeleton).animation]).toEqual([255, 'fish154run']);
  });

  it('of a fish that was fleeing a change of scene', async () => {
    const { layer, swim, secondsOfDeath, opened } = await startWatchedSea();
    const fish = await swim(184);
    layer.clearAllFishAnimation();
    await secondsOfDeath(fish);
    expect(opened()).toEqual(['FISH184_FINALRESULT']);
  });
});

it('a general dies over the room’s centre and still reports where he was caught', async () => {
  const { game, layer, swim } = await startWatchedSea();
  const fish = await swim(158, LEFTWARDS);
  const caughtAt = fish.node.position;
  kill(layer, fish);
  // Just past the 5 seconds over which ownScore counts, so the text has reached the full score.
  await game.step(5200);
  expect(fish.node.worldPosition).toEqual(WORLD_CENTRE);
  // The node now stands at the canvas's origin, so only the place kept by OverTheRoom can give
  // this answer.
  expect(fish.getPostion()).toEqual(caughtAt);
  expect(game.texts(fish.node)).toEqual([String(SCORE)]);
});

it('the otter cracks its multiple into four parts, then leaves their sum', async () => {
  const { game, layer, swim } = await startWatchedSea();
  const fish = Object.assign(await swim(191), { fishMult: 300 });
  kill(layer, fish);
  await game.step(4000);
  // parseInt reads the leading digits and drops whatever sign follows them, as in the final text
  // of 300.
  const parts = game.texts(fish.node).map(text => Number.parseInt(text));
  expect(parts.reduce((sum, part) => sum + part)).toBe(300);
  // Only the first three parts are held to 100. The last takes what remains of the 300 and may be
  // larger.
  expect(parts.map(part => part <= 100).slice(0, 3)).toEqual([true, true, true]);
  await game.step(800);
  expect(game.texts(fish.node)).toEqual(['300倍']);
});

// The second number is the direction in which the dragon's own height counts in the room: the view
// of chair 0 is turned upside down.
it.each([
  [1, 1],
  [0, -1],
])(
  'the dragon is hit along its body in the view of chair %i, through a lock and a freeze, until it leaves',
  async (chairId, up) => {
    const { game, swim, ids } = await startWatchedSea();
    GameUtil.userInfo.chairId = chairId;
    const dragon = await swim(211, undefined, 50);
    const isHitAt = (bone: string) =>
      dragon.hitTest(
        dragon.node.get(bone === '' ? '.' : `bones/${bone}`).worldPosition,
        15,
        BulletCollisionType.Default,
      );
    // The dragon starts outside the room, where it must not be hit even at its own origin.
    expect([dragon.inScreen, isHitAt('')]).toEqual([false, false]);
    events.emit(ConstantVals.OPERATION_ALL_FISH_RUNING, { value: true });
    dragon.isLocked = true;
    await game.step(10_000);
    expect([dragon.inScreen, ...['head', 'link7', 'link22'].map(isHitAt)]).toEqual([true, true, true, true]);
    const head = dragon.node.get('bones/head');
    expect(head.worldPosition.y - WORLD_CENTRE.y).toBeCloseTo(up * head.y);
    // This brings the total to 19.8 seconds with the dragon still there. The next step passes 20
    // seconds, by which it must have left.
    await game.step(9800);
    expect(ids()).toHaveLength(1);
    await game.step(400);
    expect(ids()).toEqual([]);
  },
);

it('the dragon has swum on behind a hidden page', async () => {
  const { game, swim } = await startWatchedSea();
  const head = (await swim(211, undefined, 50)).node.get('bones/head');
  const since = clock.elapsed();
  appState.hidden = true;
  await game.step(10_000);
  appState.hidden = false;
  await game.step(100);
  // Measures from x = -880 over the whole time, hidden seconds included. Had the dragon stood
  // still meanwhile, this speed would fall far below that of the next two seconds. A precision of
  // -1 allows a difference of less than 5.
  const back = { x: head.x, seconds: (clock.elapsed() - since) / 1000 };
  await game.step(2000);
  // The dragon crosses the room at a steady pace.
  expect((back.x + 880) / back.seconds).toBeCloseTo((head.x - back.x) / 2, -1);
});

describe('in the room', () => {
  const AHEAD = { x: 568, y: 330 };

  it('the blade flashes each fish in its way once a sweep, and catches none', async () => {
    const { game, fishLayer, place, chairIdOther } = await startRoom();
    const [hero, inTheWay] = [await place(134, { x: 200, y: 300 }), await place(12, { x: 900, y: 320 })];
    // This one swims clear of the blade, so a flash at its place would fail the exact list below.
    await place(12, { x: 900, y: 520 });
    const flashes = game.heard(ConstantVals.NOTIFY_SHOW_CUSTOMBULELIGHTEFFECT);
    kill(fishLayer, hero, chairIdOther);
    await game.step(5000);
    // Three sweeps with the two effects b1 and b3 make six flashes, all at the one fish in the
    // way.
    expect(flashes.map(([name, at]) => [name, at])).toEqual(
      range(1, 3).flatMap(() => ['b1', 'b3'].map(name => [name, inTheWay.node.position])),
    );
    expect(fishLayer.livingFish).toHaveLength(2);
  });

  it.each([134, 151, 157, 213])('a touch catches kind %i, and afterwards all is as the server says', async kind => {
    const { game, place, setLuck } = await startRoom();
    const fish = await place(kind, AHEAD);
    setLuck(true);
    await game.tap(AHEAD);
    await game.until(() => fish.isDie);
    await game.until(`result${kind}`, 20_000);
    await game.until(() => !game.find(`result${kind}`));
    await expectSettled(game);
  });

  it('their scenario calls a figure and lets it fall to a few shots', async () => {
    const { game, fishLayer } = await startRoom({ scenario: 'figures' });
    await game.cue('call the next figure');
    const cat = await game.until(() => fishLayer.getFishForFishType(111));
    // The figure is held in front of the cannon, because the same spot is tapped again and again,
    // up to 25 times at half-second intervals.
    cat.operationFishMove(true);
    cat.resetPosCenter(AHEAD);
    for (let shots = 0; shots < 25 && !cat.isDie; shots++) {
      await game.tap(AHEAD);
      await game.step(500);
    }
    expect(cat.isDie).toBe(true);
    await game.step(4000);
    await expectSettled(game);
  });

  it('a cut in mid-show leaves the room playable and the score right', async () => {
    const { game, place, setLuck } = await startRoom();
    const fish = await place(158, AHEAD);
    setLuck(true);
    await game.tap(AHEAD);
    await game.until(() => fish.isDie);
    await game.cut();
    await game.step(15_000);
    expect([fish.isValid, game.find('result158'), game.scene]).toEqual([false, undefined, ConstantVals.GAMESCENENAME]);
    await expectSettled(game);
  });

  it('a show ends with the room, and brings no result to the hall', async () => {
    const { game, fishLayer, place } = await startRoom();
    const views = vi.spyOn(PopLayerManger, 'popView');
    const all = [await place(157, AHEAD), await place(187, AHEAD), await place(211, AHEAD)];
    for (const fish of all) kill(fishLayer, fish);
    // Long enough for the deaths to be under way, and too short for them to have finished when the
    // scene changes.
    await game.step(1000);
    await game.goTo(ConstantVals.HALLSCENENAME);
    await game.step(8000);
    expect(views.mock.calls.filter(([{ path }]) => path.includes('result'))).toEqual([]);
    expect(all.filter(fish => fish.isValid)).toEqual([]);
  });
});
