/*
 * Plays the festival through its screens against a simulated game. Each test enters by onTab,
 * presses nodes by name or text, and checks labels, the wallet and the number of requests sent.
 * Counting requests is how a press that must do nothing is told from one that was answered. Where
 * a display depends on times or amounts that are slow to reach, setData feeds the page directly.
 * Most tests finish with expectSettled.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { noteGain } from '@game/client/util/views/turns';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { amountOf, PropId } from '@game/common/data/props';
import { props } from '@game/common/props/activity342';
import { buildProto, CmdCode } from '@game/common/proto';
import { events, Slider } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { Yxxlh_coin } from './pages/Yxxlh_coin';
import { Yxxlh_feedback } from './pages/Yxxlh_feedback';
import { Yxxlh_rank } from './pages/Yxxlh_rank';
import { Yxxlh_reddle } from './pages/Yxxlh_reddle';
import { Yxxlh_sign } from './pages/Yxxlh_sign';

/**
 * The cue behind the chest and exchange tests. Their sums rest on its 1000 points: 250 spent
 * leaves 750.
 */
const EARN = 'earn a box, three chests and 1000 points';
/**
 * The amounts are chosen for the tests below: 7 sesame let the slider reach 7, two of each ball
 * pack exactly two gifts, and 50 diamonds outlast the riddle's retries.
 */
const HELD = [
  amountOf(props.SESAME.id)(7),
  amountOf(props.RED_KEY.id)(1),
  amountOf(PropId.DIAMOND)(50),
  ...[props.SESAME_BALL, props.PEANUT_BALL, props.BEAN_BALL, props.HAWTHORN_BALL, props.TEA_BALL].map(({ id }) => ({
    id,
    count: 2,
  })),
];

/** From the advert to a page of the hub. */
async function onTab(tab?: string, held = HELD) {
  const event = await startEvent(342, held);
  await event.press('立即参与');
  if (tab) await event.press(tab);
  return event;
}
type Event = Awaited<ReturnType<typeof onTab>>;

/**
 * Decoded operation requests so far; comparing lengths shows whether a press sent one.
 */
const requests = ({ game }: Event) => game.sent(CmdCode.XI_LE_HUI_OPT, buildProto.XiLeHuiOptReq);

it('opens on the riddles, and keeps a page until the next one has come', async () => {
  const { game } = await onTab();
  expect([CmdCode.XI_LE_HUI_DENG_MI_PAGE, CmdCode.XI_LE_HUI_MAIN_PAGE].map(it => game.sent(it).length)).toEqual([1, 1]);
  // The reply takes 1000 ms, so at 500 ms the old page must still stand, and it may go only when
  // the new one is there.
  game.world.faults.add({ kind: 'delay', command: CmdCode.XI_LE_HUI_SIAN_PAGE, ms: 1000 });
  await game.tap('元宵宝箱');
  await game.step(500);
  expect(game.find('pages/reddle')).toBeDefined();
  await game.until(() => game.find('pages/sign'));
  expect(game.find('pages/reddle')).toBeUndefined();
});

it('says when the chest can be claimed again, and claims it once', async () => {
  const event = await onTab('元宵宝箱');
  await event.press('领取');
  expect(await closeAwards(event.game)).toContain('2000');
  // The chest is claimed by now, so this press must not add a second request.
  await event.press('getBtns');
  expect(requests(event)).toHaveLength(1);
  const page = event.game.get(Yxxlh_sign);
  // 3725 s is 1 h 2 min 5 s, and the seconds are dropped. 90,000 s stays 25 hours instead of
  // turning into a day, 59 s rounds down to 0 minutes, and 0 means that no chest is left.
  for (const [leftSeconds, text] of [
    [3725, '1时2分钟后可再次领取'],
    [90_000, '25时0分钟后可再次领取'],
    [59, '0时0分钟后可再次领取'],
    [0, '本次活动的宝箱已领完'],
  ] as const) {
    page.setData({ awards: [], leftSeconds, status: 3 });
    expect(page.getAwardTime.string).toBe(text);
  }
  await expectSettled(event.game);
});

it('asks for the lanterns once the first of two counts has ended', async () => {
  const { game } = await onTab();
  const countDown = (lanternId: number, leftSeconds: number) => ({ lanternId, status: 2, leftSeconds });
  // Two counts of different length: 125 s reads 02:05, and only the first can end within the test.
  game.get(Yxxlh_reddle).setData({ itemList: [countDown(1, 2), countDown(2, 125)] });
  const counts = () => [0, 1].map(index => game.texts(`lantern${index}`).join());
  expect(counts()).toEqual(['00分02秒后解锁', '02分05秒后解锁']);
  const asked = () => game.sent(CmdCode.XI_LE_HUI_DENG_MI_PAGE).length;
  const before = asked();
  await game.step(1000);
  // After one second both labels have moved but nothing was asked, so ticking alone sends no
  // request.
  expect([counts(), asked()]).toEqual([['00分01秒后解锁', '02分04秒后解锁'], before]);
  await game.until(() => asked() === before + 1, 3000);
});

it('sells a new try after a wrong answer, and pays for the right one', async () => {
  const event = await onTab();
  const { game, press, count } = event;
  await press('lantern7');
  expect(event.isOpen(ViewConstantVals.ACTIVITY_342_ANSWER)).toBe(false);
  await press('lantern0');
  // Which answer is right isn't known beforehand, so the slots are tried in turn. From the second
  // on a new try must be bought first, at 5 diamonds; three retries would take 15 of the 50.
  for (let slot = 0; !game.find('right'); slot++) {
    const diamonds = count({ id: PropId.DIAMOND });
    if (slot > 0) {
      await press('retry');
      expect(count({ id: PropId.DIAMOND })).toBe(diamonds - 5);
    }
    await press(`answer${slot}`);
    const sent = requests(event).length;
    // Right or wrong, the riddle is closed to further answers now, so pressing the next slot must
    // send nothing.
    await press(`answer${(slot + 1) % 4}`);
    expect(requests(event)).toHaveLength(sent);
  }
  await closeAwards(game);
  await press('panel/close');
  expect(game.texts('lantern0')).toEqual(['已答对']);
  await expectSettled(game);
});

it('makes as many rice balls as the slider, plus and minus say', async () => {
  const { game, press, count, isOpen } = await onTab('做汤圆');
  // Only sesame is held, so the second ball can't be made and its pop-up stays shut.
  await press('pie1/make_btn');
  expect(isOpen(ViewConstantVals.ACTIVITY_342_MAKE_TANGYUAN)).toBe(false);
  await press('pie0/make_btn');
  const slider = game.get('slider').component(Slider);
  const chosen = () => [game.texts('totalCount')[0], slider.progress];
  expect(chosen()).toEqual(['7', 1]);
  // Three steps down from 7 leave 4, and the slider stands at 4/7.
  for (let i = 0; i < 3; i++) await game.tap('minus');
  expect(chosen()).toEqual(['4', 4 / 7]);
  // Under auto fire more falls out of the fish.
  game.player.wallet.give({ id: props.SESAME.id, count: 1 });
  // With the eighth sesame the maximum grows while the chosen 4 stays, so the slider has to move
  // from 4/7 to 4/8.
  noteGain();
  await game.until(() => chosen()[1] === 4 / 8);
  expect(chosen()[0]).toBe('4');
  await press('开始制作');
  expect(game.find('makeAnimate')).toBeDefined();
  await closeAwards(game);
  expect(isOpen(ViewConstantVals.ACTIVITY_342_MAKE_TANGYUAN)).toBe(false);
  // Four of 8 sesame are used up, and four balls join the 2 held.
  expect([props.SESAME, props.SESAME_BALL].map(count)).toEqual([4, 6]);
  expect(game.texts('pie0')).toContain('黑芝麻x4 ');
  await expectSettled(game);
});

it('packs all gifts at once, and pays when the pop-up is closed in mid-show', async () => {
  const { game, press, count } = await onTab('做汤圆');
  await press('去制作');
  await game.tap('一键制作');
  // Far enough to be inside the show; closing here must not lose the awards.
  await game.step(600);
  PopLayerManger.closeView(ViewConstantVals.ACTIVITY_342_MAKE_GIFT);
  await closeAwards(game);
  // Two of each ball make two gifts and leave none over.
  expect([props.GIFT, props.TEA_BALL].map(count)).toEqual([2, 0]);
  await press('去制作');
  const sent = game.sent(CmdCode.XI_LE_HUI_OPT).length;
  // Nothing is left to pack, so the button must not send.
  await press('oneKey');
  expect(game.sent(CmdCode.XI_LE_HUI_OPT)).toHaveLength(sent);
  await expectSettled(game);
});

it('multiplies the pot with a task, and sells it only to a player who can pay', async () => {
  // One ticket short of the price of 30, which the next test shows as 100 falling to 70.
  const event = await onTab('暴击福罐', [...HELD, amountOf(PropId.TICKET)(29)]);
  const { game, press } = event;
  // No task is done yet, so the pot can't be bought and nothing is sent.
  await press('titckNode');
  expect(requests(event)).toEqual([]);
  await press('暴击');
  await game.until('已结束');
  // The multiplier is random; the pattern admits 1.50, 1.60, 1.70 and 1.80, with two decimals.
  expect(game.texts('curBaoJiMult')[0]).toMatch(/^1\.[5-8]0$/);
  await press('can_buy');
  expect(game.texts()).toContain('您的点券数量不足，是否补充？');
  // The one request is the task's. The purchase stopped at the prompt.
  expect(requests(event)).toHaveLength(1);
  await press('close');
  await game.cue('go on a day');
  // The new day must bring back a pot that can't be bought yet.
  events.emit(ConstantVals.TODAYEND);
  await game.until('un_buy');
});

it('closes all tasks of a pot that is bought', async () => {
  const event = await onTab('暴击福罐', [...HELD, amountOf(PropId.TICKET)(100)]);
  const { game, press, count } = event;
  await press('暴击');
  await game.until('can_buy');
  await press('can_buy');
  await closeAwards(game);
  expect(count({ id: PropId.TICKET })).toBe(70);
  // Buying closes even the four tasks that were never done.
  expect(game.get(Yxxlh_coin).taskLayout.children.flatMap(row => game.texts(row.get('state')))).toEqual(
    Array(5).fill('已结束'),
  );
  await expectSettled(game);
});

it('opens chests, boxes and keys', async () => {
  const { game, press, count } = await onTab();
  await game.cue(EARN);
  await press('元宵回馈');
  expect(game.texts('bxCount')).toEqual(['1']);
  await press('chest0/award/icon');
  await game.until('立即使用');
  await game.step(1500);
  await game.tap('立即使用');
  await closeAwards(game);
  expect([count(props.GREEN_KEY), game.texts('key0')[0]]).toEqual([0, '0']);
  await press('打开福盒');
  await closeAwards(game);
  expect(game.find('bxCount')).toBeUndefined();
  // Counted after the box was opened, so the difference below is the chest's key alone.
  const keys = count(props.RED_KEY);
  await press('key1/state');
  expect(await closeAwards(game)).toContain('6000');
  expect(count(props.RED_KEY)).toBe(keys - 1);
  await press('chest4/award/icon');
  expect(game.sent(CmdCode.XI_LE_HUI_OPT)).toHaveLength(2);
  const page = game.get(Yxxlh_feedback);
  // 90,061 s is one day, one hour, one minute and a second, which is dropped. Above 99 boxes the
  // badge reads 99+.
  page.setData({ ...page['data']!, actLeftSeconds: 90_061, leftBoxes: 100 });
  expect([page.actTime.string, game.texts('bxCount')[0]]).toEqual(['剩余时间:1天1时1分', '99+']);
  await expectSettled(game);
});

it('exchanges points for a prize, and stays on the day’s board', async () => {
  const { game, press, count, isOpen } = await onTab();
  await game.cue(EARN);
  await press('积分排行');
  await press('日榜');
  // This prize can't be exchanged here, so no pop-up may open.
  await press('prize3/state');
  expect(isOpen(ViewConstantVals.ACTIVITY_342_EXCHANGE)).toBe(false);
  await press('prize2/state');
  expect(game.texts('cost')).toEqual(['250积分']);
  await press('body/btn');
  await closeAwards(game);
  expect(isOpen(ViewConstantVals.ACTIVITY_342_EXCHANGE)).toBe(false);
  expect(count({ id: PropId.BRASS_MISSILE })).toBe(1);
  expect(game.texts('leftScore')).toEqual(['750']);
  // The refresh after the exchange must not throw the player back to the total board.
  expect([game.get(Yxxlh_rank).rank_every.active, game.find('rank_total')]).toEqual([true, undefined]);
  await game.cue('end the day');
  await game.step(11_000);
  expect(game.world.post.boxOf(game.player).map(({ title }) => title)).toContain('元宵日榜排行奖励');
  await expectSettled(game);
});

it('calls no unlocked prize locked, but says what is short', async () => {
  const { game, press } = await onTab();
  await game.cue(EARN);
  await press('积分排行');
  // Four exchanges at 250 use up all 1000 points, so the next one fails for want of points and not
  // for a lock.
  for (let bought = 0; bought < 4; bought++) {
    await press('prize2/state');
    await press('body/btn');
    await closeAwards(game);
  }
  // One prize costs points and the other gift boxes; each must open and name its own shortage.
  for (const [prize, cost, shortage] of [
    ['prize2', '250积分', '积分不足'],
    ['prize1', '2', '元宵礼盒不足'],
  ]) {
    await press(`${prize}/state`);
    expect(game.texts('cost')).toEqual([cost]);
    await game.tap('body/btn');
    await game.until(shortage);
    await press('确定');
    await press('panel/close');
  }
  await expectSettled(game);
});

it('leaves the exchange open until it was made, and closes it also after a lost reply', async () => {
  const { game, press, isOpen } = await onTab();
  await game.cue(EARN);
  await press('积分排行');
  await press('prize2/state');
  // Under auto fire the page comes again every few seconds, and now and then a rival has moved.
  const asked = game.sent(CmdCode.XI_LE_HUI_RANK).length;
  // Ten minutes give the ranking time to change, so the refreshed page differs from the one the
  // pop-up was opened on.
  await game.step(600_000);
  noteGain();
  await game.step(3000);
  expect(game.sent(CmdCode.XI_LE_HUI_RANK).length).toBeGreaterThan(asked);
  expect(isOpen(ViewConstantVals.ACTIVITY_342_EXCHANGE)).toBe(true);
  // Only the reply is lost: the exchange still takes place, as the 750 points left show.
  game.world.faults.add({ kind: 'mute', command: CmdCode.XI_LE_HUI_OPT });
  await game.tap('body/btn');
  await game.until(() => !isOpen(ViewConstantVals.ACTIVITY_342_EXCHANGE), 12_000);
  expect(game.texts('leftScore')).toEqual(['750']);
  await expectSettled(game);
});

it('closes when the festival is over', async () => {
  const { game, press, isOpen } = await onTab();
  // The hub is still open when the event ends; the next tab press must close it.
  await game.cue('end the event');
  await press('做汤圆');
  expect(isOpen(ViewConstantVals.ACTIVITY_342)).toBe(false);
});
