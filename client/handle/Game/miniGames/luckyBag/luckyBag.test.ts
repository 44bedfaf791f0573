/*
 * Plays lucky-bag rounds in the test harness and checks above all what reaches the player's
 * wallet, whether the round ends by lost lives, by the clock, by a cut line or on another device.
 * The helpers follow the course of a round: join, swim and eat, lose the lives, leave. Where
 * eating is not the point, a test writes scores or lives straight into round(). Time moves by the
 * steps a test asks for, so the order of steps and faults matters.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { topView } from '@game/client/util/views/viewStack';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, type Point, stage } from '@game/engine';
import { drag } from '@game/engine/testing';
import { HOUR_MS, startOfDay } from '@game/common/days';
import { MODULE_STEPS } from '@game/server/features/hall/guides/texts';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { ACCOUNT, type Game, PASSWORD } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { hallIsReady, startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { QMFDSceneScript } from './QMFDSceneScript';
import { bagPictureOf } from './QmfdUiLayerScript';
import { round } from './round';

/**
 * Goes from the hall into a running round. The callback runs when the invitation is up but before
 * it is tapped, so lives set there are in place when the fish appears.
 */
async function join(before?: () => unknown, scenario = '102'): Promise<Game> {
  const game = await startInHall({ scenario });
  await game.cue('begin a lucky-bag round');
  await game.until('立即参与');
  before?.();
  await game.tap('立即参与');
  await game.until('goldfish');
  await game.step(200);
  return game;
}

/**
 * The drag takes a distance, not a target, and measures it from the middle of the fish: a fish at
 * x 100 with a width of 80 needs 160 to reach 300.
 */
async function swimTo(game: Game, { x, y }: Point): Promise<void> {
  const fish = game.get('goldfish');
  await drag(fish, { x: x - fish.x - fish.width / 2, y: y - fish.y - fish.height / 2 });
}

/**
 * Chases bags within a band of heights until the first score is booked. A bag that holds only
 * props leaves allGetScore at 0, so the chase goes on.
 */
async function eatBeans(game: Game): Promise<void> {
  while (round().data.allGetScore === 0) {
    const bag = game.get('bags').children.find(({ y }) => y < 450 && y > 100);
    if (bag) await swimTo(game, bag.position);
    await game.step(100);
  }
}

/**
 * Steers the fish into hooks until the scene reports the end of the game.
 */
async function loseAllLives(game: Game): Promise<void> {
  const scene = game.get(QMFDSceneScript);
  while (!scene.bEndGame) {
    const hook = scene.hookNode.children.find(({ y }) => y < -140 && y > -560);
    // Hooks lie 640 lower in their own coordinates than the fish's target: the band from -140 to
    // -560 becomes 500 to 80.
    if (hook) await swimTo(game, { x: hook.x, y: hook.y + 640 });
    await game.step(200);
  }
}

/**
 * Waits for the hall to be ready, so the caller can open its views at once.
 */
async function leave(game: Game): Promise<void> {
  await game.step(11_000);
  await game.tap('返回大厅');
  await hallIsReady(game);
}

it('pays what the fish has eaten, with the VIP addition, when its lives are spent', async () => {
  const game = await join();
  const before = game.player.wallet.score;
  await eatBeans(game);
  await loseAllLives(game);
  await leave(game);

  // Collecting the rest of the list proves that the commit was sent exactly once.
  const [commit, ...more] = game.sent(CmdCode.FU_DAI_COMMIT, buildProto.FuDaiCommitReq);
  expect(more).toEqual([]);
  expect(commit.additionScore).toBeGreaterThan(0);
  // The server must pay both parts just as the client claimed them.
  expect(game.player.wallet.score).toBe(before + commit.originScore + commit.additionScore);

  // A second attempt in the same round is refused, with the message for a fish that lost its
  // lives.
  await game.open(ViewConstantVals.ACTIVITY, { type: 102 });
  await game.until('立即参加');
  await game.tap('立即参加');
  await game.until('您的全民福袋已损失最大生命值,请下次参加~');
  await expectSettled(game);
});

it('ends when the time is up, and agrees with the server though the answer is lost', async () => {
  // With 99 lives the hooks cannot end the round first, so the clock does.
  const game = await join(() => Object.assign(round(), { life: 99 }));
  game.world.faults.add({ kind: 'mute', command: CmdCode.FU_DAI_COMMIT });
  Object.assign(round().data, { normalGetScore: 100, propGetList: { [PropId.DIAMOND]: { count: 2, quality: 3 } } });
  await game.until('返回大厅', 100_000);
  // The value that the timer writes when it ends a round.
  expect(round().leftTime).toBe(-1);
  await leave(game);
  await game.open(ViewConstantVals.ACTIVITY, { type: 102 });
  await game.tap('立即参加');
  // The client never got the answer, yet the server counts the round as played.
  await game.until('本场您已参加过');
  await expectSettled(game);
});

it('is paid though the line broke as it ended', async () => {
  const game = await join(() => Object.assign(round(), { life: 99 }));
  Object.assign(round().data, { normalGetScore: 100, propGetList: { [PropId.DIAMOND]: { count: 2, quality: 3 } } });
  // Taken before the line breaks, so the two diamonds show up as the difference.
  const before = game.player.wallet.count(PropId.DIAMOND);
  await game.step(87_000);
  // The line falls silent shortly before the clock runs out, so the commit meets a dead connection
  // and payment has to follow later.
  game.network.socket.isSilent = true;
  await game.until('返回大厅');
  await hallIsReady(game);
  await game.quiet();
  expect(game.player.wallet.count(PropId.DIAMOND)).toBe(before + 2);
  await expectSettled(game);
});

it('waits for a player who looks away', async () => {
  const game = await join(() => Object.assign(round(), { life: 99 }));
  await game.step(5000);
  const { leftTime } = round();
  appState.hidden = true;
  // Two hidden minutes are longer than a whole round, so a clock that ran on would have ended it.
  await game.step(120_000, 1000);
  appState.hidden = false;
  await game.step(5000);
  // Five seconds were played after the return; the limit of 7 leaves room for uneven steps but not
  // for the hidden time.
  expect(leftTime - round().leftTime).toBeLessThan(7);
  await game.until('返回大厅', 100_000);
  await leave(game);
  await expectSettled(game);
});

it.each(['the hall', 'a room'])(
  'takes a player from his seat, and pays what a cut line has left of it in %s',
  async place => {
    // The place matters only further down, where the player may enter a room before the money
    // arrives.
    const game = await startInHall({ scenario: '102' });
    await game.enterRoom();
    await game.step(4000);
    await game.cue('begin a lucky-bag round');
    await game.until('立即参与');
    await game.tap('立即参与');
    await game.until('goldfish');
    await game.step(3000);
    expect(game.world.rooms.seatOf(game.player)).toBeUndefined();
    // Fixed winnings without props make the expected payment exactly 100.
    Object.assign(round().data, { normalGetScore: 100, allGetScore: 100, propGetList: {} });
    const before = game.player.wallet.score;
    await game.cut();
    await hallIsReady(game);
    expect(game.texts()).toContain('网络连接失败，请检查网络并重试');
    // Nothing was committed before the cut, so the later payment must come from what the client
    // had kept.
    expect(game.sent(CmdCode.FU_DAI_COMMIT)).toEqual([]);
    await game.until('立即参与');
    // The invitation is back because the round is still open; closing it keeps the player from
    // joining again.
    PopLayerManger.closeView(ViewConstantVals.QMFDSTARTTIPS);
    if (place === 'a room') await game.enterRoom();
    await game.until(() => game.player.wallet.score === before + 100, 100_000);
    expect(await closeAwards(game)).toContain('100');
    await expectSettled(game);
  },
);

it('pays what a closed page has left of it, when its player is back', async () => {
  const game = await join(() => Object.assign(round(), { life: 99 }));
  const before = game.player.wallet.score;
  await eatBeans(game);
  // Read before the scene changes, to compare with the payment after the new login.
  const eaten = round().data.allGetScore;
  await game.goTo(ConstantVals.LONGINSCENENAME);
  // The round runs out while nobody is logged in.
  await game.step(100_000, 1000);
  await game.login();
  await game.goTo(ConstantVals.HALLSCENENAME);
  await game.until(() => game.player.wallet.score === before + eaten);
  expect(await closeAwards(game)).toContain(`${eaten}`);
  await expectSettled(game);
});

it('pays what one device has left of a round though the next was played on another', async () => {
  const game = await join();
  const { id } = round();
  const before = game.player.wallet.score;
  const tablet = new ScriptedPeer(game.server);
  // Commits from a second device on the same account, naming the round it belongs to.
  const commit = (won: number, of: number) =>
    tablet.send(CmdCode.FU_DAI_COMMIT, buildProto.FuDaiCommitReq, { originScore: won, round: of });
  await game.goTo(ConstantVals.LONGINSCENENAME);
  tablet.logIn(ACCOUNT, PASSWORD);
  await game.step(1000);
  await game.cue('begin a lucky-bag round');
  const next = tablet.send(CmdCode.FU_DAI_JOIN).take(CmdCode.FU_DAI_JOIN, buildProto.FuDaiUserJoinResp).round;
  // The newer round is committed first, and each commit is sent twice. The wallet may grow by 200
  // and 100 only, so repeats pay nothing and the older round still counts.
  for (let times = 0; times < 2; times++) commit(200, next);
  for (let times = 0; times < 2; times++) commit(100, id);
  expect(game.player.wallet.score).toBe(before + 300);
});

it('lets fall only what is still to come when its player goes on with a round', async () => {
  const game = await startInHall({ scenario: '102' });
  await game.cue('begin a lucky-bag round');
  const peer = new ScriptedPeer(game.server).logIn(ACCOUNT, PASSWORD);
  // Joins anew on each call and returns the drops of each stream.
  const drops = () =>
    peer
      .send(CmdCode.FU_DAI_JOIN)
      .take(CmdCode.FU_DAI_JOIN, buildProto.FuDaiUserJoinResp)
      .groupList.map(it => it.itemList);
  const all = drops();
  await game.step(42_000);
  // After 42 seconds the answer leaves out what has fallen by then: the first stream has lost 21
  // drops, one every two seconds, and the last stream a single one.
  expect(drops()).toEqual(all.map((items, stream) => items.slice([21, 14, 5, 2, 2, 1][stream])));
});

it('commits once for a fish that joins without a life', async () => {
  // The missing life and the clock could both end this round; 95 seconds give each its chance.
  const game = await join(() => Object.assign(round(), { life: 0 }));
  await game.step(95_000);
  expect(game.sent(CmdCode.FU_DAI_COMMIT)).toHaveLength(1);
});

it('opens at the hours that the page names, and for ten minutes', async () => {
  const game = await startInHall({ scenario: '102' });
  const { world } = game;
  // The clock leaps by a distance, so the present time is taken off the target. Hours may be
  // fractions: 15 - 10 / 3600 is ten seconds before three, and 15 + 1 / 6 is ten past.
  const leapTo = (hour: number) => world.clock.leap(startOfDay(world.today()) + hour * HOUR_MS - world.clock.now());
  leapTo(15 - 10 / 3600);
  await game.open(ViewConstantVals.ACTIVITY, { type: 102 });
  await game.tap('立即参加');
  await game.until('活动未开启,请耐心等待!');
  await game.tap('确定');
  // Ten seconds are left until the opening, and the invitation must then come by itself.
  await game.until('立即参与', 12_000);
  leapTo(15 + 1 / 6);
  await game.tap('立即参与');
  await game.until('活动未开启,请耐心等待!');
});

it('begins a round only in its scene, however often the player has asked for the way there', async () => {
  const game = await startInHall({ scenario: '102' });
  await game.cue('begin a lucky-bag round');
  await game.until('立即参与');
  // Only the first answer is lost, so the second tap comes from a player who is still waiting.
  game.world.faults.add({ kind: 'mute', command: CmdCode.FU_DAI_JOIN, times: 1 });
  await game.tap('立即参与');
  await game.step(11_000);
  await game.tap('立即参与');
  await game.until('goldfish');
  await game.step(1500);
  // Little more than the last 1.5 seconds may be gone; the eleven seconds of waiting must not
  // count.
  expect(round().leftTime).toBeGreaterThan(88);
});

it('waits for the first touch while the guide shows, and has the whole round then', async () => {
  const game = await join(undefined, 'luckyBagGuide');
  expect(game.texts('guideUI')).toEqual(MODULE_STEPS[116]);
  expect(game.sent(CmdCode.FU_DAI_JOIN)).toHaveLength(1);
  // Long enough to show if the round's time were running behind the guide.
  await game.step(40_000);
  await game.tap('finger');
  await game.tap({ x: 200, y: 200 });
  await game.step(1500);
  expect(round().leftTime).toBeGreaterThan(88);
  // The first touch joins a second time, which is where the full time comes from.
  expect(game.sent(CmdCode.FU_DAI_JOIN)).toHaveLength(2);
  expect([game.find('guideUI'), game.player.record.guide?.done]).toEqual([undefined, expect.arrayContaining([116])]);
  expect(game.scene).toBe(ConstantVals.QMFDSCENE);
});

it('is paid no more than could have fallen, and only once a round', async () => {
  const game = await join();
  const { wallet } = game.player;
  const before = wallet.score;
  // Calls the scene's sending method directly, with a score and a prop that no play could have
  // brought.
  const cheat = () => game.get(QMFDSceneScript).sendGameScore(1e9, 1e9, [{ id: PropId.GOLD_MISSILE, count: 5 }]);
  cheat();
  await game.quiet();
  const paid = wallet.score - before;
  cheat();
  await game.quiet();
  expect(paid).toBeLessThan(25_000);
  // The second claim changes nothing, and the prop is not granted at all.
  expect([wallet.score, wallet.count(PropId.GOLD_MISSILE)]).toEqual([before + paid, 0]);
});

// The counts on both sides of each limit.
it.each([
  [300, 'fudai1'],
  [301, 'fudai2'],
  [499, 'fudai2'],
  [500, 'fudai3'],
])('a bag of %i is a %s', (itemCount, picture) => {
  // The id must be that of the lucky score, as bagPictureOf gives no picture for other plain
  // items.
  expect(bagPictureOf(buildProto.FuDaiDrop.create({ itemId: -1, itemCount }))).toMatch(picture);
});

it('runs at the full pace, and no call covers it until the back key has led out', async () => {
  const game = await join();
  expect(stage.frameRate).toBe(60);
  // A club's call arrives in the middle of the round; it has to wait and appear once the hall is
  // back.
  await game.push(CmdCode.LABOUR_UNION_RECEIVE_DONATION_PUSH, buildProto.LabourUnionInitiateDonate, {});
  await game.step(2000);
  expect(topView()).toBeUndefined();
  appState.emit('keydown', { key: 'Back' });
  await hallIsReady(game);
  await game.until(() => topView()?.descriptor === ViewConstantVals.CLUBJKREQUEST, 10_000);
});

it('has all its lives again in a round that opened while the line was down', async () => {
  // The 99 lives belong to the first round and must not be carried into the second.
  const game = await join(() => Object.assign(round(), { life: 99 }));
  await game.until('返回大厅', 100_000);
  await leave(game);
  await game.cut({ stayDown: true });
  await game.cue('begin a lucky-bag round');
  game.network.isDown = false;
  await game.step(10_000);
  await game.open(ViewConstantVals.ACTIVITY, { type: 102 });
  await game.tap(await game.until('立即参加'));
  await game.until('goldfish');
  await game.step(1000);
  expect(round().life).toBe(3);
});

it('takes the call away from a page that is hidden until the round is over', async () => {
  const game = await startInHall({ scenario: '102' });
  await game.cue('begin a lucky-bag round');
  await game.until('立即参与');
  appState.hidden = true;
  // Ten minutes outlast the time in which the round can be joined.
  await game.step(10 * 60_000, 1000);
  appState.hidden = false;
  await game.step(1000);
  expect(game.find('立即参与')).toBeUndefined();
});
