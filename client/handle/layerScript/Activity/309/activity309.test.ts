/*
 * Plays the event from the player's side: each test starts a game in the hall, opens the hub, taps
 * through its pages and checks texts, wallet and sent commands. Most begin with onTab, which
 * returns the game with a few helpers. Several tests add faults to the simulated server, to see
 * what the pages do when replies come late or not at all. Amounts build on one another within a
 * test, so the order of the taps matters.
 */
import { GameButtonLayer } from '@game/client/handle/Game/btn/GameButtonLayer';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/activity309';
import { buildProto, CmdCode } from '@game/common/proto';
import { host, List } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp } from '@game/tests/harness/startEvent';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';
import { ActivityEntrance } from '../ActivityEntrance';
import { DF2020ActivityLayer } from './DF2020ActivityLayer';
import { DF2020SubContent } from './DF2020ConstantVals';
import { DF2020Utils } from './DF2020Utils';

const { LEAF, CREDIT, TICKET, OFFER } = props;

/** From the large entrance to that tab. */
async function onTab(tab = 0, { scenario = '309', ...options }: Parameters<typeof startInHall>[0] = {}) {
  const game = await startInHall({ scenario, ...options });
  await game.tap(game.get(ActivityEntrance).node);
  // The hub may take a while to appear, so this waits for its component.
  const hub = await game.until(() => game.find('doubleFestival')?.getComponent(DF2020ActivityLayer));
  // Targets are tapped one after another, with 700 ms and a quiet game between them, so each tap
  // meets the result of the one before. Tests that need taps in quick succession use game.tap
  // instead.
  const press = async (...targets: Parameters<typeof game.tap>[0][]) => {
    for (const target of targets) {
      await game.tap(target);
      await game.step(700);
      await game.quiet();
    }
  };
  await game.step(600);
  // Tab 0 needs no tap, as the hub opens on it.
  if (tab > 0) await press(`tab${tab}`);
  const count = ({ id }: { id: number }) => game.player.wallet.count(id);
  const pages = () => hub.contentNode.children.map(({ name }) => name);
  return { game, hub, press, count, pages };
}

// One 万 is 10,000 and one 亿 is 100,000,000. So 12,345 becomes 1.2345万, and 99,999,999 keeps all
// its decimals instead of being rounded up to 1亿.
it.each([
  [9999, '9999'],
  [10_000, '1万'],
  [12_345, '1.2345万'],
  [99_999_999, '9999.9999万'],
  [300_000_000, '3亿'],
])('writes %d whole', (count, text) => expect(DF2020Utils.CountWithWanYi(count)).toBe(text));

describe('the hub', () => {
  it.each([
    ['309', ViewConstantVals.ACTIVITY_309],
    ['309new', ViewConstantVals.ACTIVITY_309NEW],
  ])('of scenario %s shows one page at a time, and closes', async (scenario, view) => {
    const { game, press, pages } = await onTab(0, { scenario });
    expect(PopLayerManger.getPopView(view)).not.toBeNull();
    const shown = [];
    // Tab 0 comes last because it is open at the start, so every tap here changes the page.
    for (const tab of [1, 2, 3, 4, 0]) {
      await press(`tab${tab}`);
      // All pages present are added, so an old page left beside the new one would make the list
      // too long.
      shown.push(...pages());
    }
    expect(shown).toEqual(['dailyTask', 'recharge', 'luckyDraw', 'doubleFestival', 'creditReward']);
    await press('close');
    expect(PopLayerManger.getPopView(view)).toBeNull();
    await expectSettled(game);
  });

  it('opens in a room too, and lets no shot through', async () => {
    const game = await startInHall({ scenario: '309' });
    await game.enterRoom();
    await game.step(2000);
    await game.tap(game.get(GameButtonLayer).activiytBtnRedPointNode.parent!);
    await game.step(500);
    await game.tap(game.get(ActivityEntrance).node);
    await game.until(() => game.find('creditReward'));
    // These taps and the purchase happen over the room, where one that fell through would fire a
    // shot.
    for (const tab of ['tab1', 'tab2', 'tab3', 'tab4']) await game.tap(tab);
    await game.tap('dcljBuy');
    await closeAwards(game);
    expect(game.sent(CmdCode.GAMESERVER_FISHFIRE)).toEqual([]);
    await expectSettled(game);
  });

  it('counts the minutes down, also over a change of pages', async () => {
    const { game, hub, press } = await onTab();
    // A day has 1440 minutes, so 1441 reads as one day and one minute. The minute that passes
    // after the change of page takes it to exactly one day.
    await game.push(CmdCode.DKH_ACT_PAGE_INFO, buildProto.DkhHomePageResp, { actLeftMins: 1441 });
    expect(hub.countdownLabel.string).toBe('1天00小时01分钟');
    await press('tab1');
    await game.step(60_000);
    expect(hub.countdownLabel.string).toBe('1天00小时00分钟');
  });

  it('lets the player go on when a reply is lost, and shows no page that was left since', async () => {
    const { game, press, pages } = await onTab();
    // The reply takes 5000 ms. Tab 3 is opened after 3100 ms, and the last 3000 ms carry the test
    // past the late reply, which must not bring the old page back.
    game.world.faults.add({ kind: 'delay', command: CmdCode.DKH_DAILY_TASK_PAGE_INFO, ms: 5000 });
    await game.tap('tab1');
    await game.step(3100);
    await press('tab3');
    await game.step(3000);
    expect(pages()).toEqual(['luckyDraw']);
  });

  it('shows the page that was loading when the line broke, once it is back', async () => {
    const { game, pages } = await onTab();
    // The first reply is dropped and the line cut, so the page can appear only if it is asked for
    // again after the connection returns.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.DKH_DAILY_TASK_PAGE_INFO, times: 1 });
    await game.tap('tab1');
    game.cut();
    await game.until(() => pages()[0] === 'dailyTask');
    await expectSettled(game);
  });

  it('lights what is due or new to the player', async () => {
    const { game, press } = await onTab();
    const isLit = () => RedPointManager.getRedPointByKey('ACT_309');
    // Makes sure that the daily tasks have not been seen yet, on which the first check below
    // rests.
    expect(host.storage.getItem('DF2020_DailyTaskRedPoint')).toBeFalsy();
    const flags = ['PointsAward', 'Task', 'Charge', 'LuckyDraw', 'SignIn'].map(part => `DaKuangHuan${part}`);
    // Without an argument every flag is sent as not due.
    const tell = (due?: string) =>
      game.push(CmdCode.RED_POINT_QUERY, buildProto.RedPointResp, {
        redpoints: flags.map(type => ({ type, red: type === due })),
      });
    await tell();
    // Lit although the server reports nothing due, because the page is still new to the player.
    expect(RedPointManager.getRedPointByKey('DaKuangHuanTask')).toBe(true);
    // Once these pages have been visited, the light depends on the server's flags alone.
    await press('tab1', 'tab2', 'tab3', 'tab4');
    await tell();
    expect(isLit()).toBe(false);
    await tell('DaKuangHuanTask');
    expect(isLit()).toBe(true);
    expect(RedPointManager.getRedPointByKey('DaKuangHuanTask')).toBe(true);
  });
});

it('pays one level or all, and the paid rewards only with the card', async () => {
  const { game, press, count } = await onTab();
  expect(game.texts('progressBar')).toEqual(['40/100']);
  const levels = game.get('levels').component(List);
  // The page scrolls to the player's own level on start, so the list is brought back to its first
  // row.
  levels.scrollTo(0, 0);
  await game.step(100);
  // Looked up at each use, since a claim may have redrawn the rows.
  const cell = (name: string) => levels.getItemByListId(0)!.get(name);
  const leaves = count(LEAF);
  await press(cell('freeNode'));
  await closeAwards(game);
  expect(count(LEAF)).toBe(leaves + 5);
  // A second tap on the same reward gives a message and no further leaves.
  await press(cell('freeNode'));
  expect(game.texts()).toContain('亲，奖励已领取了哦~');
  await game.step(2000);

  await press('upgrade');
  expect(game.texts('upgradeTip')).toEqual(expect.arrayContaining(['300积分', '300点券']));
  await press('confirmBtn', 'pay');
  await closeAwards(game);
  // Buying the card closes the offer by itself and takes the lock away.
  expect([game.find('upgradeTip'), game.find('locker')]).toEqual([undefined, undefined]);
  expect(game.texts('ownLevel')).toEqual(['15级']);
  await press('一键领取');
  await closeAwards(game);
  // No reward is left highlighted on either track after claiming all.
  expect(game.find('selectEffect')).toBeUndefined();
  await expectSettled(game);
});

it('pays the finished task, then has nothing left for all', async () => {
  const { game, press, count } = await onTab(1);
  const credit = count(CREDIT);
  await press('领取');
  await closeAwards(game);
  expect(count(CREDIT) - credit).toBe(50);
  expect(game.texts('taskList')).not.toContain('领取');
  await press('一键领取');
  // The single claim carries the task's id, and the one for all carries -1. The second is sent
  // even though nothing is left, and opens no awards to close.
  expect(game.sent(CmdCode.DKH_DAILY_TASK_AWARD, buildProto.DkhTaskAwardReq)).toEqual([{ taskId: 1 }, { taskId: -1 }]);
  await expectSettled(game);
});

it('draws free first, then for tickets, and not without', async () => {
  const { game, press, count } = await onTab(3);
  expect(game.texts('drawOne')).toContain('免费');
  await press('抽1次');
  await closeAwards(game);
  // The free draw leaves the 12 tickets untouched, and the button loses its free mark.
  expect([count(TICKET), game.texts('drawOne')]).toEqual([12, ['抽1次']]);
  await game.tap('抽5次');
  // The second tap comes while the first draw is under way and must not count: 12 tickets less 5
  // leave 7, not 2.
  await game.tap('抽5次');
  await closeAwards(game);
  expect([count(TICKET), game.texts('leftTimes')]).toEqual([7, ['7']]);
  await press('抽5次');
  await closeAwards(game);
  // With 2 tickets left, five draws are refused, and neither the wallet nor the label changes.
  await press('抽5次');
  expect([count(TICKET), game.texts('leftTimes')]).toEqual([2, ['2']]);
  expect(game.texts()).toContain('抽奖次数不足, 抽奖失败!');
  await expectSettled(game);
});

it('pays for money charged, and sells its offer once', async () => {
  const { game, press, count } = await onTab(2, { config: { feature_isShowGiftTicket: 0 } });
  expect(game.texts('steps')).toContain('(0/30)');
  await press('立即购买', '确定');
  await game.step(1000);
  await closeAwards(game);
  expect(game.texts('offer')).toContain('已购买');
  // The purchase itself counts as money charged, which fills the step of 30.
  expect(game.texts('steps')).toContain('(30/30)');
  expect(count({ id: PropId.SILVER_MISSILE })).toBeGreaterThanOrEqual(15);
  const leaves = count(LEAF);
  await press('领取');
  await closeAwards(game);
  expect(count(LEAF)).toBe(leaves + 20);
  // The claimed step has lost its button, and one other step can still be collected.
  expect(game.texts('steps').filter(text => text === '领取')).toHaveLength(1);
  await expectSettled(game);
});

it('offers the VIP pack to VIP players only', async () => {
  const { game, press } = await onTab(2);
  // Set after the page has opened, which works because the purchase reads it at the tap.
  GameUtil.userInfo.newUserMemberOrder = 0;
  await press('立即购买');
  expect(game.texts()).toContain('您不是VIP玩家, 是否成为尊贵的VIP玩家?');
  expect(game.texts()).toContain(OFFER.fullname);
  // The first charge isn't sold here.
  await press('确定');
  await game.until('商城');
});

it('pays for what was found, opens boxes for leaves, and gives the three final rewards', async () => {
  const { game, press, count } = await onTab(4);
  const { score } = game.player.wallet;
  await press(game.get('zqItems').children[0]);
  await closeAwards(game);
  expect(game.player.wallet.score).toBe(score + 2000);

  await press('dcljBuy');
  await closeAwards(game);
  await press('shzlBuy');
  await closeAwards(game);
  expect(count(LEAF)).toBe(8);
  expect(game.texts('leaves')).toEqual(['x8']);
  // The 8 leaves left don't pay for another box, so the disabled button sends nothing and the
  // count of exchanges stays at 2.
  await press('dcljBuy');
  expect(game.sent(CmdCode.DKH_SIGN_IN_EXCHANGE_GIFT)).toHaveLength(2);

  await game.cue('find everything of both festivals');
  // Leaving the page and coming back loads what the cue has changed.
  await press('tab0', 'tab4');
  for (const target of ['getZq', 'gq_tag', 'getGq', 'getBoth']) {
    await press(target);
    // Changing the tag pays nothing, so there are no awards to close.
    if (target !== 'gq_tag') await closeAwards(game);
  }
  expect(game.find('getBoth')).toBeUndefined();
  await expectSettled(game);
});

it('marks what was claimed in the newest list, if that came before the claim’s reply', async () => {
  const { game, hub } = await onTab(4);
  const due = () => game.get('zqItems').children.filter(item => item.get('selectEffect').active).length;
  expect(due()).toBe(1);
  // The delay of 800 ms lets the newly fetched list arrive before the claim's reply.
  game.world.faults.add({ kind: 'delay', command: CmdCode.DKH_SIGN_IN_GET_PROP_REWARD, ms: 800 });
  await game.tap(game.get('zqItems').children[0]);
  await game.cue('find everything of both festivals');
  void hub.fecthSubContentData(DF2020SubContent.DoubleFestival);
  await closeAwards(game);
  // The newer list must survive with the claimed find marked in it. Writing back the old list
  // would lose the finds that the cue added.
  expect(due()).toBe(3);
});

// One page for each kind of turn: a claim, a draw and an exchange. After a lost reply each has to
// fetch its data again, as it can't tell what was taken.
it.each([
  [1, '领取', CmdCode.DKH_DAILY_TASK_AWARD],
  [3, '抽1次', CmdCode.DKH_LUCK_DRAW_DO_DRAW],
  [4, 'dcljBuy', CmdCode.DKH_SIGN_IN_EXCHANGE_GIFT],
])('on tab %i catches up when the reply to "%s" is lost', async (tab, button, command) => {
  const { game, hub } = await onTab(tab);
  await expectCatchUp(game, button, command, () => game.texts(hub.contentNode));
  await expectSettled(game);
});
