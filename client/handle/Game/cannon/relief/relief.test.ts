/*
 * Plays a broke player's way from the empty wallet to the sign, one offer, the relief view and the
 * next shot, and checks which views open and which messages go out. The harness holds the server's
 * side in `game.player` and `game.world`, while `GameUtil.userInfo` is what the client believes,
 * so a test that empties one has to empty the other too. `goBroke`, `takeRelief` and
 * `expectToShoot` are the steps of a full round, in that order. `pushState` skips the asking and
 * hands the client a relief state directly, so that single fields of the answer can be tried.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { noteGain } from '@game/client/util/views/turns';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { OnStage } from '@game/client/util/views/stage';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode, type Draft, type TakeGoldUserInfoResp } from '@game/common/proto';
import { events, scenes } from '@game/engine';
import { RELIEF_TIERS } from '@game/common/data/relief';
import type { Game } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { watchViews } from '@game/tests/harness/watchViews';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { CannonData } from '../CannonData';
import { CannonLayer } from '../CannonLayer';

const SEA = { x: 300, y: 400 };
/**
 * The first tier is the one of a player without VIP, which the rooms here start with unless a test
 * sets a level.
 */
const [{ gold: RELIEF, takes: TAKES }] = RELIEF_TIERS;

const emptyWallet = ({ wallet }: Game['player']) => wallet.take(score(wallet.score));

/**
 * Empties the server's wallet and the client's score, since the client goes by its own number when
 * it decides whether a shot can be paid for. The tap on the sea then brings up the sign, which
 * asks for relief. The offer that follows is closed, so that the caller starts with the sign
 * alone.
 */
async function goBroke(game: Game): Promise<void> {
  emptyWallet(game.player);
  GameUtil.userInfo.lUserScore = 0;
  await game.step(300);
  await game.tap(SEA);
  await game.until('bankRuptcyView');
  await declineOffer(game);
}

/**
 * The offer opens in its turn, some time after the answer, hence the pause before looking for it.
 * Where something else has opened, or nothing, this closes nothing, so tests with other offers can
 * call it too.
 */
async function declineOffer(game: Game): Promise<void> {
  await game.quiet();
  await game.step(1000);
  if (game.find('assistance')) PopLayerManger.closeView(ViewConstantVals.assistanceMainView);
}

async function takeRelief(game: Game): Promise<void> {
  // The longest wait in these tests is 45 seconds, so 50 seconds outlast it.
  await game.until('可领取', 50_000);
  await game.tap('getRelief');
  await game.tap('take');
  await game.quiet();
  // The award covers the room for a while, and a following tap on the sea must not land on it.
  await game.until(() => !game.find('openAwardLayer'), 15_000);
}

/**
 * Measures the shot by the server's wallet, so it proves that the server took the shot and charged
 * its 10 gold, not just that the client drew one.
 */
async function expectToShoot(game: Game): Promise<void> {
  const before = game.player.wallet.score;
  await game.step(3000);
  await game.tap(SEA);
  await game.quiet();
  expect(game.player.wallet.score).toBe(before - 10);
}

/** Pushes the state of the relief to a player who can't pay for a shot. */
function pushState(game: Game, state: Draft<TakeGoldUserInfoResp>, carried = 0) {
  // With the default of 0 `canShoot` fails, which the state needs to get past the first check of
  // `takeReliefState`. No take is counted as done unless the state says so, so 0 of 5 leaves
  // relief to be claimed.
  GameUtil.userInfo.lUserScore = carried;
  return game.push(CmdCode.RELIEF_QUERY, buildProto.TakeGoldUserInfoResp, { reliefTotalCount: 5, ...state });
}

// A spied calendar, platform or `popView` would otherwise reach into the tests that follow.
afterEach(() => void vi.restoreAllMocks());

describe('a broke player', () => {
  it('waits a few seconds, takes relief and plays on', async () => {
    const { game } = await startRoom();
    await goBroke(game);
    expect(game.texts('bankRuptcyView')).toContain('00:05');
    // The button is there during the countdown but can't be pressed, so the relief view must stay
    // away.
    await game.tap('getRelief');
    expect(game.find('jiujijin')).toBeUndefined();

    await takeRelief(game);
    // The server's gold and the client's copy must agree, or the seat would soon take itself for
    // bankrupt again.
    expect([game.player.wallet.score, GameUtil.userInfo.serverScore]).toEqual([RELIEF, RELIEF]);
    expect(game.texts('bottomInfo')).toContain(String(RELIEF));
    expect(game.find('bankRuptcyView')).toBeUndefined();
    expect(game.get(CannonLayer).bankRuptcy).toBe(false);
    await expectToShoot(game);
  });

  it('gets one offer, however often he taps before the answer', async () => {
    const { game } = await startRoom();
    emptyWallet(game.player);
    GameUtil.userInfo.lUserScore = 0;
    // The answer takes longer than the 700 ms between two taps, so a further tap comes while
    // `isAsking` is still set and must not send a second query.
    game.network.latencyMs = 1500;
    for (let taps = 0; taps < 4; taps++) {
      events.emit(ConstantVals.QUERYGOLDLESS);
      await game.step(700);
    }
    await game.until('assistance');
    await game.quiet();
    PopLayerManger.closeView(ViewConstantVals.assistanceMainView);
    await game.step(500);
    expect(game.received(CmdCode.RELIEF_QUERY)).toHaveLength(1);
  });

  it('gets one offer though he taps on while a show keeps it back', async () => {
    const { game } = await startRoom();
    const show = scenes.canvas!.addComponent(OnStage);
    // Pushed answers get round `isAsking`, so here `_isHelpDue` alone has to keep three answers
    // from queuing three offers.
    for (let answers = 0; answers < 3; answers++) await pushState(game, {});
    show.destroy();
    await game.until('assistance');
    await declineOffer(game);
    // Leaves a second offer, had one been queued, the time to open.
    await game.step(2000);
    expect(game.find('assistance')).toBeUndefined();
  });

  it('is helped in the middle of a contest, too', async () => {
    const { game } = await startRoom();
    // A match takes the relief off the sign, but the choice of an offer doesn't look at the kind
    // of game.
    GameUtil.gameType = ConstantVals.GAME_TYPE_WORLD_BOSS;
    await pushState(game, {});
    await game.until('assistance');
  });

  it('comes back from the hall to the newbie room, with savings too small to live on', async () => {
    // No gold in the props and 100 in the bank: too little to be sent to the bank, so an offer and
    // relief must follow without a tap on the sea.
    const game = await startInHall({ player: ({ record }) => Object.assign(record, { props: {}, bank: 100 }) });
    await game.tap('经典捕鱼');
    await game.tap('新手房');
    await game.until('assistance');
    await declineOffer(game);
    await takeRelief(game);
    await expectToShoot(game);
  });

  it('is sent to savings that he can live on, and promised no relief', async () => {
    const { game } = await startRoom();
    game.player.record.bank = 5000;
    await goBroke(game);
    PopLayerManger.closeView(ViewConstantVals.GAMEBANK);
    // Longer than the first wait of 5 seconds, so a countdown running unseen would have ended by
    // now. The sign itself stays, since the seat still can't pay.
    await game.step(6000);
    expect([game.find('bankRuptcyView') !== undefined, game.find('getRelief')]).toEqual([true, undefined]);
  });

  it('finds the sign again after closing the relief view', async () => {
    const { game } = await startRoom();
    await goBroke(game);
    await game.until('可领取');
    await game.tap('getRelief');
    await game.until('take');
    await game.tap('close');
    await game.tap(SEA);
    // Pressing the button took the sign down, and the tap brings it back with a new query. Half a
    // second is too short for another countdown, so the wait already served must still count.
    await game.until('可领取', 500);
  });

  it('is shown the terms of the VIP level that he has just bought', async () => {
    const { game } = await startRoom();
    await game.open(ViewConstantVals.JIUJIJIN);
    await game.until('成为VIP');
    // Changed on the server alone. The view is open already and has to fetch the new terms without
    // being opened again.
    game.player.record.vip = RELIEF_TIERS.at(-1)!.vip;
    noteGain();
    await game.until('您已享有最高等级的救济金');
  });

  it('waits longer for each take, and starts afresh the next', async () => {
    const { game } = await startRoom();
    // Reads the latest answer, in seconds, as the label on the sign has begun to run down by the
    // time of the check.
    const lastWait = () => game.received(CmdCode.RELIEF_QUERY, buildProto.TakeGoldUserInfoResp).at(-1)!.nextTakeSeconds;
    for (const seconds of [5, 10, 20, 30, 45]) {
      await goBroke(game);
      expect(lastWait()).toBe(seconds);
      await takeRelief(game);
      await expectToShoot(game);
    }

    // One day on, the takes of the day before no longer count, and the wait falls from 45 seconds
    // back to 5.
    vi.spyOn(game.world.calendar, 'today').mockReturnValue(game.world.today() + 1);
    await goBroke(game);
    expect(lastWait()).toBe(5);
  });

  it('takes after midnight what he has waited for before', async () => {
    const { game } = await startRoom();
    await goBroke(game);
    await game.until('可领取');
    // The day changes between the end of the wait and the take. The new day must not ask for a new
    // wait.
    vi.spyOn(game.world.calendar, 'today').mockReturnValue(game.world.today() + 1);
    await takeRelief(game);
    expect(game.player.wallet.score).toBe(RELIEF);
  });

  // In the first case the 5 seconds have hardly begun. In the second they are over after 6000 ms,
  // but 10 gold given meanwhile pay for a shot, so the server refuses all the same.
  it.each([
    ['before the wait is over', true, 0],
    ['while he can still pay', false, 6000],
  ])('gets nothing %s, and is not left waiting', async (_when, isBroke, waitMs) => {
    const { game } = await startRoom();
    await goBroke(game);
    if (!isBroke) game.player.wallet.give(score(10));
    await game.step(waitMs);
    const before = game.player.wallet.score;
    await game.open(ViewConstantVals.JIUJIJIN);
    await game.tap('take');
    await game.step(300);
    expect([game.player.wallet.score, GameUtil.userInfo.serverScore]).toEqual([before, before]);
    // One query came from the sign, the other from `takeGold`, which asks again when nothing was
    // granted.
    expect(game.sent(CmdCode.RELIEF_QUERY)).toHaveLength(2);
    await declineOffer(game);
    // Opening another view shows that the wait for that second answer has ended and the screen
    // takes taps again.
    await game.tap('jifen');
    await game.until('wingMainView');
  });
});

describe('the offers', () => {
  const bought = { brokenFondV2Done: true, lianGouDone: true, firstChargeDone: true };

  // The rows follow the order of `openOffer`, each with one more offer bought. ACTIVITY_417 comes
  // second, after the first offer is closed. The last row has no offer left and goes to the mall,
  // where `makeOffer` returns before it looks at `guiXiangLibao`.
  it.each([
    [{}, ['assistanceMainView']],
    [{ guiXiangLibao: 1 }, ['assistanceMainView', 'ACTIVITY_417']],
    [{ brokenFondV2Done: true }, ['ACTIVITY_347']],
    [{ ...bought, firstChargeDone: false }, ['FIRSTRECHARGE']],
    [bought, ['DAYGIFT']],
    [{ ...bought, meiRiLiBaoDone: true, guiXiangLibao: 1 }, ['MALL']],
  ])('for %o are %o', async (state, expected) => {
    const { game } = await startRoom();
    const opened = watchViews();
    GameUtil.userInfo.firstChargeDone = 1;
    await pushState(game, state);
    await declineOffer(game);
    await game.step(1000);
    expect(opened().map(([name]) => name)).toEqual(expected);
    // One request goes with a second view and none with a single one, so two expected views mean 1
    // and one means 0.
    expect(game.sent(CmdCode.GUI_XIANG_TIME)).toHaveLength(expected.length - 1);
  });

  it('tell what has been paid for while the first is open, and keep the next back', async () => {
    const { game } = await startRoom({ scenario: { vip: 15, tickets: 0 } });
    await pushState(game, { guiXiangLibao: 1 });
    await game.until('assistance');
    await game.quiet();
    GameUtil.buyTicketPackage('SC_60', '');
    for (const button of ['pay', 'topUp', '确定']) {
      await game.until(button);
      await game.quiet();
      await game.tap(button);
    }
    await game.until('立即购买', 8000);
    // The purchase was told with the offer still open. `makeOffer` is therefore still waiting for
    // it to close and hasn't queued ACTIVITY_417.
    expect(game.find('assistance')).toBeDefined();
  });

  // A single gold decides between the first two rows: with 1 carried, 4999 in the bank are enough
  // to live on and 4998 are not. In the third, 9 is just short of the 10 for a shot, so help is
  // still due.
  it.each([
    [1, 4999, 'GAMEBANK'],
    [1, 4998, 'assistanceMainView'],
    [9, 0, 'assistanceMainView'],
  ])('for a score of %i and %i in the bank begin with %s', async (carried, bankScore, view) => {
    const { game } = await startRoom();
    // Resolves at once and opens nothing, so the calls alone tell what was chosen.
    const popView = vi.spyOn(PopLayerManger, 'popView').mockResolvedValue(undefined);
    const states = game.heard(ConstantVals.SETCANNONBANKRUPTCYTIME);
    await pushState(game, { bankScore }, carried);
    await game.step(1000);
    expect(popView.mock.calls.map(([{ name }]) => name)).toEqual([view]);
    expect(states).toMatchObject([[{ v: view !== 'GAMEBANK' }]]);
  });

  it('wait until the player has closed what he was looking at while the cannon fired', async () => {
    const { game } = await startRoom();
    await game.open(ViewConstantVals.MAIL);
    await pushState(game, {});
    await game.step(1000);
    expect(game.find('assistance')).toBeUndefined();
    PopLayerManger.closeView(ViewConstantVals.MAIL);
    await game.until('assistance');
  });

  it('neither open nor begin to run for a player who has come by gold since he asked', async () => {
    // The activity is on, so a `guiXiangLibao` of 0 in the answer is due to the player's gold and
    // not to a closed activity.
    const { game } = await startRoom({ scenario: { activities: [417] } });
    const opened = watchViews();
    events.emit(ConstantVals.QUERYGOLDLESS);
    await game.step(1000);
    const [state] = game.received(CmdCode.RELIEF_QUERY, buildProto.TakeGoldUserInfoResp);
    expect([state.guiXiangLibao, opened()]).toEqual([0, []]);
  });

  it('are the host’s where it may not sell, and none over the exit view', async () => {
    const { game } = await startRoom();
    const opened = watchViews();
    const freeDraw = vi.fn();
    const closedPay = { isWeChatIos: () => true, registerWeChatFreeDrawInfo: freeDraw };
    // The real platform becomes the prototype, so whatever the two overrides don't cover still
    // works.
    const platform = Object.setPrototypeOf(closedPay, PlatformAPI.instance);
    vi.spyOn(PlatformAPI, 'instance', 'get').mockReturnValue(platform);
    await pushState(game, { guiXiangLibao: 1 });
    CannonData.instance.isExitView = true;
    await pushState(game, {});
    CannonData.instance.isExitView = false;
    await game.step(1000);
    // The first state reaches the host once and, despite its `guiXiangLibao` of 1, opens no view.
    // The second is dropped because the exit view is up.
    expect([freeDraw.mock.calls.length, opened()]).toEqual([1, []]);
  });
});

describe('the sign', () => {
  it('counts anew from each state, and offers nothing in a match', async () => {
    const { game } = await startRoom();
    await goBroke(game);
    await game.until('可领取');
    await pushState(game, { nextTakeSeconds: 65 });
    expect(game.texts('bankRuptcyView')).toContain('01:05');
    await game.tap('getRelief');
    await game.until('00:59');
    expect(game.find('jiujijin')).toBeUndefined();

    // Without a wait and with takes left, this state would make the button ready elsewhere, so the
    // kind of game alone hides it.
    GameUtil.gameType = ConstantVals.GAME_TYPE_MATCH;
    await pushState(game, {});
    expect(game.find('getRelief')).toBeUndefined();
  });
});

describe('the relief view', () => {
  // Below the highest tier the plain button is there and the VIP button sends no take. At the
  // highest the plain one is gone and the VIP button takes. The 8000 promised at VIP 0 is the
  // player's own at VIP 1.
  it.each([
    [0, [`0/${TAKES}`, '5000', '8000', '1'], 0],
    [1, ['8000', '10000', '1万', '3'], 0],
    [3, ['10000', '8次', '4'], 0],
    [9, ['20000', '您已享有最高等级的救济金'], 1],
  ])('at VIP %i shows %o, and its VIP button takes %i times', async (vip, texts, takes) => {
    const { game } = await startRoom();
    game.player.record.vip = vip;
    const view = await game.open(ViewConstantVals.JIUJIJIN);
    expect(game.texts(view)).toEqual(expect.arrayContaining(texts));
    expect(game.find('take') === undefined).toBe(takes === 1);
    await game.tap('vipTake');
    expect(game.sent(CmdCode.TAKE_GOLD)).toHaveLength(takes);
  });

  it('tells of the takes that the next VIP level adds', async () => {
    const { game } = await startRoom();
    // Drops the server's own answer, which would otherwise compete with the terms pushed below.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.GET_RELIEF_GOLD_INFO });
    const view = await game.open(ViewConstantVals.JIUJIJIN);
    // The gold is equal on both levels, so the rise from 5 takes to 6 is all that the view has to
    // tell.
    const sameGold = { canTakeScoreCount: 100, nextVipCanTakeScoreCount: 100 };
    const terms = { ...sameGold, totalCount: 5, nextVip: 1, nextVipTotalCount: 6 };
    await game.push(CmdCode.GET_RELIEF_GOLD_INFO, buildProto.GetReliefGoldInfoResp, terms);
    await game.quiet();
    expect(game.texts(view)).toEqual(expect.arrayContaining(['0/5', '6次']));
  });
});
