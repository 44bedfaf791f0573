/*
 * Drives the activity centre in a test game and checks its rows, its page and the views it leads
 * to. Many tests go through centreWith, which keeps the server's own reply to the list request
 * away and pushes a list by hand, so the test alone decides what is listed. Page answers are
 * pushed the same way by answer. The remaining tests leave the list to the scenario and let the
 * simulated server reply, which covers the login queue, the notice view and purchases. Steps are
 * in milliseconds of game time.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/coupons';
import { buildProto, CmdCode } from '@game/common/proto';
import { assets, events } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { type Game, startGame } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { watchViews } from '@game/tests/harness/watchViews';
import { describe, expect, it, vi } from 'vitest';
import { ActivityAdComponent } from '../ActivityAdComponent';
import type { CentreData } from './ActivityLayerScript';
import { pageOf, rowPictureOf } from './rows';

const { LOGIN_SERVER_ACTIVITY_LIST: LIST, LOGIN_SERVER_ACTIVITY_QUERY: QUERY } = CmdCode;
/**
 * Gives the ids asked about in the order they were sent, so an empty array proves that no page has
 * queried at all.
 */
const queries = (game: Game) => game.sent(QUERY, buildProto.LoginServerQueryDaliyActivityReq).map(req => req.activeid);
/**
 * Comparing the whole array against a single name also proves that the page shown before has been
 * taken out of the area.
 */
const pages = (game: Game) => game.get('pageArea').children.map(({ name }) => name);
/**
 * Reads drawOrder instead of children, because the tests compare the order in which rows appear,
 * and that may differ from the order in which they were added.
 */
const rowNames = (game: Game) => game.get('activities/view/content').drawOrder.map(({ name }) => name);
const isOpen = () => PopLayerManger.getPopView(Views.ACTIVITY) !== null;

/** The centre with these types listed in this order, each with its type as its id. */
async function centreWith(types: number[], data?: CentreData) {
  const game = await startGame({ scenario: 'centre' });
  await game.login();
  GameUtil.setValForKey('room_privateroom_btn', '0');
  // Must come before the opening, which sends the list request. Otherwise the scenario's own list
  // would arrive too and compete with the pushed one.
  game.world.faults.add({ kind: 'swallow', command: LIST });
  await game.open(Views.ACTIVITY, data);
  await list(game, types);
  return game;
}

async function list(game: Game, types: number[]): Promise<void> {
  // The message carries the list as a JSON string, not as nested fields. With id equal to type,
  // one number serves for both the row and its query.
  const data = JSON.stringify(types.map(type => ({ type, id: type, extroinfo: '' })));
  await game.push(LIST, buildProto.LoginServerActivityListResp, { data });
  await game.step(600);
}

const answer = async (game: Game, activitiId: number, timeStr = '') => {
  await game.push(QUERY, buildProto.LoginServerQueryDaliyActivityResp, { activitiId, timeStr });
  await game.step();
};

describe('the list', () => {
  it('folds children into one row at the top, and leaves out what it has no page for', async () => {
    // Neither 999 nor 215 gets a row. 31802 and 31801 share row318, which comes first although 23
    // was listed before them.
    const game = await centreWith([999, 23, 31802, 215, 31801]);
    expect(rowNames(game)).toEqual(['row318', 'row23']);
    expect(pages(game)).toEqual(['318AdLayer']);
    expect(queries(game)).toEqual([]);
  });

  it.each([
    [226, '226Node'],
    [7, '22Node'],
  ])('asked for type %i, shows %s and keeps it when the list changes', async (type, page) => {
    // 226 is listed last and still opens, while 7 is not listed at all and falls back to the first
    // row, 22.
    const game = await centreWith([22, 23, 25, 203, 222, 225, 216, 230, 226], { type });
    // parseInt reads only the leading digits, so "226Node" gives row226.
    expect(game.find(`row${parseInt(page, 10)}`)).toBeDefined();
    // The second list drops six types and puts 25 first. A centre that started over at the first
    // row would show 25Node instead of the page it had.
    await list(game, [25, 226, 22]);
    expect(rowNames(game)).toEqual(['row25', 'row226', 'row22']);
    expect(pages(game)).toEqual([page]);
  });

  it('turns to what it was asked for once that is listed, and away from what has ended', async () => {
    const game = await centreWith([22, 23], { type: 226 });
    expect(pages(game)).toEqual(['22Node']);
    // 22 is still listed here, but it was only the stand-by for 226, so it gives way as soon as
    // 226 appears.
    await list(game, [22, 226]);
    expect(pages(game)).toEqual(['226Node']);
    await list(game, [23]);
    expect(pages(game)).toEqual(['23Node']);
  });

  it('opens at a far row without fetching those on the way', async () => {
    // The spy has to be in place before the game starts, since the pictures are loaded while the
    // centre opens.
    const load = vi.spyOn(assets, 'load');
    const far = [22, 23, 25, 203, 207, 208, 209, 211, 212, 214, 216, 222, 224, 225, 229, 230, 233, 238, 240, 226];
    await centreWith(far, { type: 226 });
    const asked = load.mock.calls.map(([path]) => path);
    // 226 is the last of twenty rows and 214 the tenth. The picture of the first is loaded, that
    // of the second is not, so the list jumps to its place instead of passing through every row.
    expect([226, 214].map(type => asked.includes(`/fish/activity/res/normal_${type}`))).toEqual([true, false]);
  });

  it.each([
    ['', '106Node', false, 'normal_106'],
    ['2', '1062Node', true, 'normal1_106'],
  ])('gives the dragon treasure with "%s" the page %s', (extroinfo, page, isQueried, picture) => {
    // Type and id are the same in both cases. Only extroinfo picks the page, its picture and
    // whether the server is queried: "2" leads to 1062Node with a query, the empty string to
    // 106Node without one.
    const row = { type: 106, id: 1, extroinfo };
    expect(pageOf(row)).toEqual({ path: `/fish/activity/106/${page}`, isQueried });
    expect(rowPictureOf(row, 'normal')).toBe(`/fish/activity/res/${picture}`);
  });

  it('follows red points, and tells at its closing whether one is left', async () => {
    const game = await centreWith([22, 323]);
    const told = game.heard(ConstantVals.SENDACTIVITYRP);
    // The event names its row by the string "323", whereas the list carries numbers, so the match
    // has to work across both.
    events.emit(ConstantVals.CHANGEACTRP, { type: '323', rp: false });
    expect(['row22/redDot', 'row323/redDot'].map(dot => game.find(dot) !== undefined)).toEqual([false, true]);
    await game.tap('close');
    // One closing gives exactly one event. It carries rp: true because row 323 still has its dot.
    expect(told).toEqual([[{ rp: true }]]);
  });

  // A refusal is an answer and a swallowed request gets none, so the two reach the client by
  // different ways. After both, the global flag must be down again.
  it.each(['refuse', 'swallow'] as const)('can be closed after its request met the fault "%s"', async kind => {
    const game = await startGame({ scenario: 'centre' });
    await game.login();
    GameUtil.sendQueryThinPackInfo();
    game.world.faults.add({ kind, command: LIST });
    await game.open(Views.ACTIVITY);
    await expectSettled(game);
    expect(GameUtil.globalDataInfo.bActivityLayerShow).toBe(false);
  });
});

it('opens without a word at another row when the event has ended that was the first', async () => {
  const game = await startInHall({ scenario: { activities: [229, 209] } });
  await game.open(Views.ACTIVITY);
  // The login's advert opens it once more.
  for (await game.step(1000); game.find('pageArea'); await game.step(1500)) await game.tap('close');
  const { scenarios } = game.world;
  // Replaces the programme by a copy that lists 209 alone, so the server's next list lacks 229,
  // the row that was first when the centre was last open.
  scenarios.programme = scenarios.programme && { ...scenarios.programme, activities: [209] };
  await game.open(Views.ACTIVITY);
  await game.step(1000);
  // The second value looks for the notice that an activity has ended. Undefined means that the
  // player was not bothered with it.
  expect([pages(game), game.find('活动已结束')]).toEqual([['209Node'], undefined]);
});

describe('the page area', () => {
  it('takes neither a late answer nor a late page of a row that was left', async () => {
    const game = await centreWith([22, 216, 23]);
    // The page of 216 is still loading when the next row is selected.
    for (const type of [216, 23]) events.emit(ConstantVals.ACTIVITYITEMCLICK, { nType: type, nID: type });
    // Waits for the page of 23, the later choice. The page of 216 may finish loading at any time
    // around this and must not be put in beside it.
    await game.until('23Node');
    // This answer belongs to 22, which was left two selections ago.
    await answer(game, 22);
    expect(pages(game)).toEqual(['23Node']);
  });

  it('lets an advert ask for its own dates and open its event', async () => {
    const game = await centreWith([]);
    // The centre opens with an empty list, so the fault is in place before 327 is listed and its
    // page sends the query. The only answer is then the pushed one.
    game.world.faults.add({ kind: 'swallow', command: QUERY });
    await list(game, [327]);
    await answer(game, 327, '11月11日');
    expect(queries(game)).toEqual([327]);
    expect(game.texts('advert')).toContain('11月11日');
    const opened = watchViews();
    game.get(ActivityAdComponent).onClick();
    await game.step();
    // The first view opened after the click must be the event's own, and the centre must have
    // closed to make way for it.
    expect([opened()[0][0], isOpen()]).toEqual(['FESTIVAL11', false]);
  });

  it.each([
    [22, '60点券 300点券 680点券 ', '6元 30元 68元 '],
    [23, '300 点券 ', '30元'],
    [203, '300点券、680点券、', '30元、68元、'],
  ])('writes the amounts of %i in coupons, or else in money', async (type, coupons, money) => {
    const game = await startGame({ scenario: 'centre' });
    await game.login();
    await game.open(Views.ACTIVITY, { type });
    await game.until(coupons);
    // The switch is changed while the page is open, so the same row is selected again below to
    // have its amounts written anew. Ten coupons stand for one yuan: 300点券 becomes 30元.
    GameUtil.setValForKey(ConstantVals.feature_isShowGiftTicket, '0');
    events.emit(ConstantVals.ACTIVITYITEMCLICK, { nType: type, nID: type });
    await game.until(money);
  });

  it.each([
    [216, '去许愿', 'PROMISETREE'],
    [230, '立即前往', 'BULLETEGOGOGOLAYER'],
    [238, '立即前往', 'MONEYTREE'],
    [305, '立即参加', 'TESTTREASURE'],
  ] as const)('leads from the poster of %i by "%s" to %s', async (type, caption, view) => {
    const game = await centreWith([]);
    game.world.faults.add({ kind: 'swallow', command: QUERY });
    await list(game, [type]);
    await answer(game, type);
    const opened = watchViews();
    await game.tap(caption);
    // The table holds keys of Views while the watcher reports view names, hence the lookup.
    expect(opened().map(([name]) => name)).toContain(Views[view].name);
  });

  it('counts down to the end of an offer, and leads to the mall', async () => {
    const game = await centreWith([25]);
    // Five days, 13 hours and 10.5 minutes from now. The half minute gives slack: the page first
    // shows 10 minutes, and 31 seconds later 9 minutes and 59 seconds are left, shown as 09.
    const endTime = game.world.clock.now() + ((5 * 24 + 13) * 60 + 10.5) * 60_000;
    await game.push(QUERY, buildProto.LoginServerQueryDaliyActivityResp, { activitiId: 25, endTime });
    await game.step();
    expect(game.texts('25Node').join('')).toContain('05天13时10分');
    await game.step(31_000);
    expect(game.texts('25Node').join('')).toContain('05天13时09分');
    const mall = vi.spyOn(PopLayerManger, 'popMallView');
    await game.tap('前往商城');
    expect(mall).toHaveBeenCalledWith(Views.MALL, { type: 1 });
  });
});

it('comes by itself after a login, and lets the queue go on when it is closed', async () => {
  const game = await startInHall({ scenario: { ...VETERAN, activities: [22] } });
  await game.until('22Node', 10_000);
  // While the centre is up the queue of login views is held. It must be released by the closing,
  // or the views behind it would not come.
  expect(GameUtil.getPopViewAdListUnlock()).toBe(false);
  await game.tap('activityCentre/panel/close');
  await game.until(() => game.sent(CmdCode.BIRTHDAY_BENEFITS).length > 0 && GameUtil.getPopViewAdListUnlock());
});

it('stays away after a login when nothing is listed', async () => {
  // Watching starts before the login, so an opening during the start would be noticed too.
  const opened = watchViews();
  const game = await startInHall({ scenario: VETERAN });
  // Waits until the list has really arrived. Without this the absence of the centre would prove
  // nothing.
  await game.until(() => game.received(LIST).length > 0, 10_000);
  await game.step(1000);
  expect(opened().map(([name]) => name)).not.toContain(Views.ACTIVITY.name);
});

it('starts in the notice view only when its tab is first selected', async () => {
  const game = await startGame({ scenario: 'centre' });
  await game.login();
  await game.open(Views.NOTICEVIEW, { notice: true });
  expect(game.sent(LIST)).toHaveLength(0);
  // The activity tab is selected twice with the notice tab in between, yet only one list request
  // may go out.
  for (const tab of ['活动', '公告', '活动']) {
    await game.tap(tab);
    await game.step(300);
  }
  expect([game.sent(LIST).length, pages(game)]).toEqual([1, ['22Node']]);
});

it('pays what its posters promise, and the first-purchase bonus only once', async () => {
  const game = await startGame({ scenario: 'centre' });
  await game.login();
  GameUtil.sendQueryThinPackInfo();
  const owned = () => [PropId.SCORE, props.DOUBLE_CARD.id, PropId.LOCK].map(id => game.player.wallet.count(id));
  // The same item is bought twice. The first purchase gives 512,000 beans and the second 352,000,
  // so the bonus is 160,000. The card and the five locks come both times.
  for (const beans of [512_000, 352_000]) {
    const before = owned();
    GameUtil.sendExchangeGameProp('SC_300', 1);
    await game.quiet();
    expect(owned().map((count, index) => count - before[index])).toEqual([beans, 1, 5]);
  }
  await expectSettled(game);
});
