/*
 * Plays event 408 from the player's side in a simulated game. Most tests start with atSea, press
 * buttons by the text they show, move time or the world on with steps and cues, and then compare
 * item counts, shown texts and sent commands. The tables at the end check the box previews against
 * what the boxes really give, and the wording of durations.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { noteGain } from '@game/client/util/views/turns';
import { contentsOf } from '@game/common/data/contents';
import { amountOf, type Award, PropId, USE_OPERATION } from '@game/common/data/props';
import { props } from '@game/common/props/activity408';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { Activity408Data, hoursText } from './Activity408Data';

const { SMALL_TOKEN, SMALL_TOKEN_PIECE, HOURGLASS, SMALL_BOX, MIDDLE_BOX, BIG_BOX } = props;
const { tokenView, speedView, awardView } = Activity408Data;

const HOUR_MS = 3_600_000;

/**
 * Hands the event back only when its page is open and quiet, because the tests press buttons
 * straight away.
 */
async function atSea(held: readonly Award[]) {
  const event = await startEvent(408, held);
  await openPage(event.game);
  return event;
}

/**
 * Apart from atSea, the test of the last hours calls this too, to load the page afresh after the
 * clock has leapt.
 */
async function openPage(game: Game) {
  await game.open(ViewConstantVals.ACTIVITY, { type: 408 });
  await game.until('activityTime');
  await game.quiet();
}

/**
 * Four tokens pay for a two-hour voyage with two to spare, and the one hourglass is enough for a
 * single 加速.
 */
const seaman = [amountOf(SMALL_TOKEN.id)(4), amountOf(HOURGLASS.id)(1)];

it('sails for the chosen time, hurries home, and counts the whole voyage', async () => {
  const { game, press, count, isOpen } = await atSea(seaman);
  await press('unfold');
  noteGain();
  await game.step(3000);
  await press('2小时');
  expect(game.texts('options')).toEqual(['2小时', 'x2']);
  await press('出发');
  // Two hours cost two of the four tokens, as the 'x2' beside the option says.
  expect(count(SMALL_TOKEN)).toBe(2);
  expect(game.texts('shipStatus')).toContain('还剩:1小时59分钟');
  expect(game.texts('ship1/state')).toEqual(['航行中']);

  await press('加速');
  // The hourglass takes a whole hour off: 1小时59分钟 becomes 59分钟.
  expect(game.texts('shipStatus')).toContain('还剩:59分钟');
  // The only hourglass is gone, so this press leads to the packs instead of shortening the voyage
  // again.
  await press('加速');
  expect(isOpen(speedView)).toBe(true);
  await press('speedView/panel/close');

  // The page learns from the refusal that the ship is back.
  await game.cue('bring the ships home');
  await press('加速');
  await press('确定');
  await press('领取');
  await game.until(() => isOpen(ViewConstantVals.OPENAWARDLAYER));
  // Two boxes for two hours: the hour skipped with the hourglass is paid like one spent at sea.
  // The rank below counts it as well.
  expect(count(SMALL_BOX)).toBe(2);
  await expectSettled(game);
  await game.open(Activity408Data.rankView);
  await game.until('myRank');
  expect(game.texts('myRank')).toContain('2小时');
});

it('shows the ship back when its time is over', async () => {
  const { game, press } = await atSea(seaman);
  await press('出发');
  // The hour passes while the app is in the background, so the page has to find out that the ship
  // is back when it is shown again. No time was chosen, which makes it a voyage of one hour.
  appState.hidden = true;
  await game.step(HOUR_MS);
  appState.hidden = false;
  await game.until('领取');
});

it('shows a ship back that comes home while the player looks at another', async () => {
  const { game, press } = await atSea(seaman);
  await press('出发');
  // With the second ship selected, the first one's state must change without being looked at.
  await press('ship2');
  await game.cue('bring the ships home');
  await game.until(() => !game.texts('ship1/state').includes('航行中'), 20_000);
});

it('leads to the tokens when a voyage costs too much, where pieces make one', async () => {
  // Twelve pieces but no token: even the shortest voyage is too dear, while one exchange is
  // possible.
  const { game, press, count, isOpen } = await atSea([amountOf(SMALL_TOKEN_PIECE.id)(12)]);
  await press('出发');
  expect(isOpen(tokenView)).toBe(true);
  expect(game.find('unEnoughTips')).toBeDefined();
  // The shortage is noticed before anything is sent, so the server never hears of this departure.
  expect(game.sent(CmdCode.SHTX_SHIP_FORWARD)).toEqual([]);
  await press('合成');
  await game.step(1000);
  // The exchange takes ten of the twelve pieces and gives one token.
  expect([count(SMALL_TOKEN), count(SMALL_TOKEN_PIECE)]).toEqual([1, 2]);
  expect(game.texts('body/exchange')).toContain('2/10');
  // The tip goes away once there is a token.
  expect(game.find('unEnoughTips')).toBeUndefined();
  await expectSettled(game);
});

it('sends no ship in the last hours, but still unloads one', async () => {
  const { game, press, count } = await atSea(seaman);
  await press('出发');
  const event = game.world.calendar.activities.find(({ type }) => type === 408)!;
  // From now to the end of the event, less one hour, so the clock stops exactly one hour before
  // the end. The voyage of one hour is long over by then.
  game.world.clock.leap(event.endsAt(game.player) - game.world.clock.now() - HOUR_MS);
  PopLayerManger.closeAllPopView();
  await openPage(game);
  await press('领取');
  expect(count(SMALL_BOX)).toBe(1);
  // The awards have to be closed before the next departure can be tried.
  PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
  // The device's clock is late, so the server has to say it.
  await press('出发');
  expect(game.find('探险已截止')).toBeDefined();
  await press('确定');
  // An end time of 1 lies far in the past, so from here on the page itself knows that it is too
  // late.
  await game.push(CmdCode.SHTX_MAIN_PAGE, buildProto.ShenHaiTanXianMainPageResp, { endTime: 1 });
  await press('出发');
  expect(game.find('探险已截止')).toBeDefined();
  // The first departure and the one the server refused; the last press sent nothing.
  expect(game.sent(CmdCode.SHTX_SHIP_FORWARD)).toHaveLength(2);
});

it('mails what the ships have brought home when the event ends', async () => {
  const { game, press } = await atSea(seaman);
  await press('出发');
  await game.cue('end the event');
  // Read anew at each call, since until repeats it while the mails are still on their way.
  const boxes = () => game.player.record.mails.flatMap(({ awards }) => awards.filter(({ id }) => id === SMALL_BOX.id));
  await game.until(() => boxes().length > 0);
  // Comparing the whole list also fails if the same box is mailed twice.
  expect(boxes()).toEqual([amountOf(SMALL_BOX.id)(1)]);
});

it('shows the ship at sea when the reply to its departure is lost', async () => {
  const { game } = await atSea(seaman);
  await expectCatchUp(game, '出发', CmdCode.SHTX_SHIP_FORWARD, () => game.texts('ship1/state'));
});

// The two boxes lie on either side of the preview's limit, so both ways of showing awards are
// covered.
it.each([
  { box: MIDDLE_BOX, cells: 'layout' },
  { box: BIG_BOX, cells: 'list' },
])('tells in a $cells what $box.fullname holds, and opens it in the backpack', async ({ box, cells }) => {
  const { game, count } = await startEvent(408, [amountOf(box.id)(1)]);
  await game.open(awardView, box.id);
  await game.until(`body/${cells}`);
  // Score goes to the wallet and can't be counted like an item, so it is left out here and checked
  // through the wallet below.
  const contents = contentsOf(box.quantity).filter(({ id }) => id !== PropId.SCORE);
  // Taken before the box is opened, so that only the gain is compared and not what the player
  // started with.
  const before = contents.map(count);
  const { wallet } = game.player;
  const score = wallet.score;
  const use = { itemid: box.id, operation: USE_OPERATION, count: 1 };
  WebSocketUtil.sendLoginMsg(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageReq.encode(use));
  await game.quiet();
  expect(contents.map(count)).toEqual(contents.map((award, index) => before[index] + award.count));
  expect([count(box), wallet.score > score]).toEqual([0, true]);
});

// 3720 seconds are 3600 and 120, thus one hour and two minutes. Zero minutes are left out, and
// less than one minute leaves no text.
it.each([
  [3720, '1小时2分钟'],
  [7200, '2小时'],
  [45, ''],
])('writes %i seconds as "%s"', (seconds, text) => expect(hoursText(seconds)).toBe(text));
