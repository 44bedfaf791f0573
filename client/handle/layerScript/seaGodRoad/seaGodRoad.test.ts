/*
 * Plays the sea-god road through its screens against a game world run by the test harness. Most
 * tests start with onTab, which begins the event with given goods and cues and opens the hub on
 * one tab. They then press nodes by name or by shown text, and compare labels, backpack counts and
 * sent commands with what the rules of the event should give. Where waiting would take too long, a
 * cue, a pushed reply or a direct change to the world's tally brings about the state.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { Award } from '@game/common/data/props';
import { props } from '@game/common/props/seaGodRoad';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button, List, ProgressBar, Sprite } from '@game/engine';
import { diamonds } from '@game/server/families/goods';
import { compasses, hearts, sails } from '@game/server/features/campaigns/seaGodRoad/goods';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { describe, expect, it, vi } from 'vitest';
import { barAt, exactPercentText } from './gifts/seaGodRoadGiftPackage';
import { SeaGodViewConstantVals as Views } from './SeaGodRoadConstanVals';

const HUB = ViewConstantVals.SEAGODROADMAINLAYER;

/** The road is open on that tab, after the cues. */
async function onTab(tab: string, held?: Award[], cues?: Record<string, number>) {
  const event = await startEvent(321, held, cues);
  await event.game.open(HUB);
  await event.game.step(1100);
  // The hub opens on the manual by itself, so that tab needs no press.
  if (tab !== '海神手册') await event.press(tab);
  return event;
}

describe('the hub', () => {
  it('opens on the manual, lights every tab until it is visited, and closes when the event is over', async () => {
    const { game, press, isOpen } = await onTab('海神手册');
    // One digit for each tab in order, 1 where its red point is lit.
    const lit = () => game.get('tagList').children.map(tab => Number(tab.get('red').active));
    expect(game.sent(CmdCode.HAI_SHEN_SHENG_JI_PAGE)).toHaveLength(1);
    expect(lit().join('')).toBe('0011111');
    await press('航海任务');
    // 93,784 seconds are one day, 2 hours, 3 minutes and 4 seconds. The step of one second below
    // takes off the last one, hence the 03 in the expected text.
    const main = { actLeftSeconds: 93_784, rpList: [0, 1, 0, 0, 0, 0, 0] };
    await game.push(CmdCode.HAI_SHEN_MAIN_PAGE, buildProto.HaiShenMainPageResp, main);
    await game.step(1000);
    // From 0011111, the second tab was lit by its 1 in rpList and the fourth went dark through the
    // visit. The zeros in rpList do not darken tabs that are still unvisited.
    expect(lit().join('')).toBe('0110111');
    expect(game.texts('timeLine')).toEqual(['活动剩余:01天02时03分03秒']);

    await game.cue('end the event');
    await press('海神礼包');
    expect(isOpen(HUB)).toBe(false);
  });
});

describe('the manual', () => {
  it('pays one reward or all that is due, and the paid ones once a pack is bought', async () => {
    const { game, press, count } = await onTab('海神手册', [], { 'earn sea-god credit': 250 });
    const cell = (name: string) => game.get('levels').component(List).getItemByListId(0)!.get(name);
    await press('查看可领');
    // A level takes 100 credit, so 250 credit make two levels with 50 over, and two free rewards
    // wait.
    expect([...game.texts('badge'), ...game.texts('progressBar')]).toEqual(['2', ' 50/100 ']);
    await press(cell('freeNode'));
    await closeAwards(game);
    expect([count(props.COMPASS), ...game.texts('badge')]).toEqual([2, '1']);
    // The same reward once more: the player gets a notice that it was already taken.
    await press(cell('freeNode'));
    expect(game.texts()).toContain('亲，奖励已领取了哦~');
    await game.step(2000);

    await press('解锁');
    await press(game.get('packs/primary').get('BuyBtn'));
    await press('pay');
    await closeAwards(game);
    // Buying the primary pack disables its own button and leaves the advanced pack on sale.
    expect(game.get('packs').children.map(pack => pack.get('BuyBtn', Button).interactable)).toEqual([false, true]);

    await press('海神手册');
    expect(game.find('locker')).toBeUndefined();
    // Five levels: four free rewards are left, and two paid ones on each.
    expect(game.texts('badge')).toEqual(['14']);
    const redPoint = game.get('tagList').children[1].get('red');
    expect(redPoint.active).toBe(true);
    await press('一键领取');
    await closeAwards(game);
    // With nothing left to take the count is 0, which switches the badge's node off, so find has
    // nothing to return.
    expect([game.find('selectEffect'), game.find('badge')]).toEqual([undefined, undefined]);
    expect(redPoint.active).toBe(false);
    await expectSettled(game);
  });

  it('is paid with money where there are no coupons', async () => {
    const game = await startInHall({ scenario: { activities: [321], config: { feature_isShowGiftTicket: 0 } } });
    // The stub keeps the SDK's payment from running. The test ends at the call and checks its
    // first three arguments: the player, the pack's name and the price.
    const pay = vi.spyOn(MySdk.ins, 'pay').mockReturnValue(undefined);
    await game.open(HUB);
    await game.tap('开启手册');
    await game.until('68元');
    expect(game.texts('advanced')).toContain('68万');
    await game.tap('68元');
    expect(pay.mock.lastCall?.slice(0, 3)).toEqual([game.player.id, '高级海神手册', 68]);
  });

  // 900 credit make nine full levels with nothing over. 9000 would make ninety, but the ladder
  // ends at 30, where a full-level text takes the place of the numbers.
  it.each([
    [0, '0', 'LV10', ' 0/100 '],
    [900, '9', 'LV20', ' 0/100 '],
    [9000, '30', 'LV30', '已满级'],
  ])('with %i credit stands at level %s and previews %s', async (credit, level, milestone, progress) => {
    const { game } = await onTab('海神手册', [], { 'earn sea-god credit': credit });
    expect([...game.texts('ownLevel'), game.texts('milestone')[0], ...game.texts('progressBar')]).toEqual([
      level,
      milestone,
      progress,
    ]);
  });

  it('survives an empty ladder and packs that the catalogue lacks', async () => {
    const { game } = await onTab('开启手册');
    // One pack has an id without a catalogue entry and the other is absent, so showPack must cope
    // without price information and the list of packs must shrink to one.
    await game.push(CmdCode.HAI_SHEN_SHOU_CE_PAGE, buildProto.HaiShenShouCePageResp, { lv1LiBao: { liBaoId: 'x' } });
    // An empty reply has no levels, so the last entry that ladderOf looks at is undefined.
    await game.push(CmdCode.HAI_SHEN_SHENG_JI_PAGE, buildProto.HaiShenShengJiPageResp, {});
    await game.quiet();
    expect(game.find('milestone')).toBeUndefined();
  });
});

describe('the voyage', () => {
  it('goes from stop to stop, and pays the premium rewards of a manual bought later', async () => {
    const { game, press, count } = await onTab('航海任务');
    expect(game.texts('stop0')).toEqual(['捕获20条鱼', '不限时']);
    // The second stop is still locked while the first is under way. Its details open, but the
    // button there must not send a claim.
    await press('stop1');
    await press('action');
    expect(game.sent(CmdCode.HAI_SHEN_TASK_AWARD)).toEqual([]);
    await press('taskDetail/panel/close');

    // The catches are added in the world, behind the client's back. Leaving the tab and coming
    // back brings the voyage page up to date.
    game.world.tally.add(game.player, 'catches', 20);
    await press('海域探宝');
    await press('航海任务');
    await press('stop0');
    await press('action');
    await closeAwards(game);
    // The first stop paid 40 credit, and the second now shows its task, which a stop does while it
    // is under way.
    expect([count(props.CREDIT), ...game.texts('stop1')]).toEqual([40, '开炮300次', '不限时']);

    // The manual is sold directly in the world, without the client's payment steps, and the
    // backpack is then pushed to the client.
    game.world.mall.sell(game.player, 'DJ_32100', 1);
    game.player.pushBackpack();
    await press('海域探宝');
    await press('航海任务');
    await press('stop0');
    await press('action');
    await closeAwards(game);
    // The first stop was claimed before the manual was bought, yet its premium reward can still be
    // fetched.
    expect(count(props.SAIL)).toBe(1);
    await press('stop0');
    await press('action');
    // Two claims in total, one for the free and one for the premium rewards. The last press found
    // nothing due and sent none.
    expect(game.sent(CmdCode.HAI_SHEN_TASK_AWARD)).toHaveLength(2);
  });

  it('fails a stop whose time runs out, and tries it again after a rest', async () => {
    const { game, press } = await onTab('航海任务', [], { 'sail to a stop of the voyage': 4 });
    // The pattern allows for up to ten seconds gone since the start. The stop writes its time with
    // full-width colons, while the details below use plain ones.
    expect(game.texts('stop3')).toEqual(['捕获60条鱼', expect.stringMatching(/^00：(30：00|29：5\d)$/)]);
    await press('stop3');
    expect(game.texts('timeLeft')[0]).toMatch(/^00:29:5\d$/);
    await press('taskDetail/panel/close');
    // One short of the 60 that are needed, so the task must fail when its time is over.
    game.world.tally.add(game.player, 'catches', 59);

    const asked = () => game.sent(CmdCode.HAI_SHEN_TASK_PAGE).length;
    const before = asked();
    // Half an hour in milliseconds, the whole time limit of this stop.
    await game.step(30 * 60_000);
    // Once at the end, and whenever a view looks whether something has begun.
    expect(asked()).toBeLessThan(before + 6);
    expect(game.get('stop3').get('stop/word', Sprite).spriteFrame?.path).toContain('wz_renwushibai');
    // Caught during the rest, so it must not complete the failed try or count for the next.
    game.world.tally.add(game.player, 'catches', 1);
    await game.step(5 * 60_000);
    expect(game.texts('stop3')).toEqual(['捕获60条鱼', expect.stringMatching(/^00：(30：00|29：5\d)$/)]);
    await press('stop3');
    // The new try starts from nothing: neither the 59 earlier catches nor the one made during the
    // rest are carried over.
    expect(game.texts('progressBar')).toContain('0/60');
  });

  it('pays the award for the whole voyage once', async () => {
    const { game, press } = await onTab('航海任务', [], { 'sail to a stop of the voyage': 11 });
    // The voyage has ten stops, so going on to an eleventh means that all ten are done.
    expect(game.texts('done')).toEqual(['10/10']);
    expect(game.find('light')).toBeDefined();
    await press('palace');
    await closeAwards(game);
    // The light marks a final award that is due, so it must go out once the award has been paid.
    expect(game.find('light')).toBeUndefined();
    await expectSettled(game);
  });

  it('leads to a room that suits the player', async () => {
    const { game, isOpen } = await onTab('航海任务');
    await game.tap('stop0');
    await game.step(1100);
    await game.tap('action');
    // Joining a room takes several steps, so the test waits for both a session and a seat before
    // it looks at the views.
    await game.until(() => game.player.session && game.world.rooms.seatOf(game.player), 20_000);
    expect({ details: isOpen(Views.TaskDetailLayer), hub: isOpen(HUB) }).toEqual({ details: false, hub: false });
  });
});

describe('the treasure hunt', () => {
  it('sails, comes home and pays', async () => {
    const { game, press, count } = await onTab('海域探宝', [compasses(2), sails(1)]);
    await press('area2');
    // The two compasses and one sail held are too few for this area, so the hunt does not start
    // and a notice says so.
    await press('action');
    expect(game.texts()).toContain('数量不足!');
    await game.step(1000);
    await press('details/close');

    await press('area0');
    expect(game.texts('details')).toEqual(expect.arrayContaining(['必得x10', '最高x2', 'x1', '探宝']));
    await press('action');
    // Setting out closes the details and costs one compass of the two.
    expect([game.find('details'), count(props.COMPASS)]).toEqual([undefined, 1]);
    expect(game.texts('area0')[0]).toMatch(/^09:5\d$/);

    const [page] = game.received(CmdCode.HAI_SHEN_TAN_BAO_PAGE, buildProto.HaiShenTanBaoPageResp).slice(-1);
    // A copy of the last page in which the first area, with mapId 1, has four seconds left and the
    // others have -1. The client's countdown can then run out within the test, while the cue
    // brings the hunters home in the world.
    const soon = { ...page, mapList: page.mapList.map(area => ({ ...area, leftSeconds: area.mapId === 1 ? 4 : -1 })) };
    await game.cue('bring the treasure hunters home');
    await game.push(CmdCode.HAI_SHEN_TAN_BAO_PAGE, buildProto.HaiShenTanBaoPageResp, soon);
    await press('area0');
    expect(game.texts('details')).toContainEqual(expect.stringMatching(/^探宝中00:0\d$/));
    await game.until(() => !game.find('details'));
    // The details close by themselves when the time is up. The area still reads 00:00 at that
    // moment, and a second later it offers the reward.
    expect(game.texts('area0')[0]).toBe('00:00');
    await game.step(1000);
    expect(game.texts('area0')).toEqual(['探宝完成', '领取']);
    await press('area0');
    // A tap on an area that is done does not open its details again; the reward has its own
    // button.
    expect(game.find('details')).toBeUndefined();
    await press('领取');
    await closeAwards(game);
    expect([count(props.CREDIT), game.find('area0/Preview')]).toEqual([10, undefined]);
    await expectSettled(game);
  });

  it('can be finished at once, without closing the details of another area', async () => {
    const { game, press, count } = await onTab('海域探宝', [compasses(3), sails(1)]);
    await press('area1');
    await press('action');
    await press('立即完成');
    expect(game.texts('details')).toEqual(expect.arrayContaining(['x1', '加速']));
    await press('action');
    // Finishing at once spends the one sail, and the reward is ready without any waiting.
    expect([count(props.SAIL), ...game.texts('area1')]).toEqual([0, '探宝完成', '领取']);
  });

  it('offers what an area allows when the reply was lost under its details', async () => {
    const { game, press } = await onTab('海域探宝', [compasses(1), sails(1)]);
    await press('area0');
    // The hunt has begun in the world although its reply never came. Once the client has caught
    // up, the open details must offer to speed the hunt up.
    await expectCatchUp(game, 'action', CmdCode.HAI_SHEN_TAN_BAO_OPT, () => game.texts('action'));
    expect(game.texts('action')).toContain('加速');
  });
});

describe('the wishes', () => {
  it('cost hearts or diamonds, fill the boxes, and end with the day’s limit', async () => {
    const { game, press, count } = await onTab('海神许愿', [hearts(11), diamonds(300)]);
    await press('yellowBtn');
    await closeAwards(game);
    // One wish costs nine hearts, which leaves 2 of the 11, and it pays 50 credit.
    expect([count(props.HEART), count(props.CREDIT), ...game.texts('progress')]).toEqual([2, 50, '6%']);
    expect(game.get('track').component(ProgressBar).progress).toBeCloseTo(0.2);

    await press(game.get('boxes').children[0].get('slots/prop_1'));
    await closeAwards(game);
    expect(count(props.COMPASS)).toBe(2);
    // Two hearts do not pay for a second wish, so a message about the missing hearts appears and
    // has to be confirmed.
    await press('yellowBtn');
    expect(game.texts()).toContain('海洋之心不足');
    await press('确定');

    // Five wishes for diamonds use up the day's limit, so the sixth press below is refused with a
    // notice.
    for (let wish = 0; wish < 5; wish++) {
      await press('greenBtn');
      await closeAwards(game);
    }
    expect(game.texts('descLab')).toEqual(['限购次数: 5 /5 ']);
    await press('greenBtn');
    expect(game.texts()).toContain('今日绿钻许愿次数已用完');
    await expectSettled(game);
  });
});

describe('the lottery', () => {
  it('draws among the day’s wishers at midnight, mails the prizes and lists the winners', async () => {
    const { game, press } = await onTab('海神赐福', [hearts(10)]);
    // The number of rows in the winners' list of each of the three days.
    const winners = () =>
      ['day0', 'day1', 'day2'].map(day => game.get('winnersList').get(`panel/body/${day}/list`, List).numItems);
    await press('得奖名单');
    expect(winners(), 'before its first draw').toEqual([0, 0, 0]);
    PopLayerManger.closeView(Views.NameListLayer);

    // A count far above what the page writes out, so 99+ stands in its place.
    game.world.tally.add(game.player, 'seaGodRoad.wishes', 1_000_000);
    await press('海神许愿');
    await press('海神赐福');
    expect([game.texts('count'), game.texts('more')]).toEqual([[], ['99+']]);
    await game.cue('go on a day');
    await press('得奖名单');
    expect(game.world.post.boxOf(game.player)[0]).toMatchObject({ title: '海神赐福排行奖励' });
    expect(game.texts('day0')).toContain(`${GameUtil.userInfo.szNickName} `);
    // One midnight has passed, so the latest day has its ten winners and the two other lists are
    // still empty.
    expect(winners()).toEqual([10, 0, 0]);
  });
});

describe('the gift packs', () => {
  it('open with the credit, and move on when one is bought up for the day', async () => {
    const { game, press } = await onTab('海神礼包', [], { 'earn sea-god credit': 650 });
    const boxes = () =>
      game
        .get('gifts')
        .subtree()
        .filter(node => node.name === 'Icon' && node.parent?.name === 'Box');
    // With 650 credit the first three packs are open and the last two are still locked.
    expect(boxes().map(box => box.component(Button).interactable)).toEqual([true, true, true, false, false]);
    await press(boxes()[2]);
    // The button of the card behind would lie here.
    const { x, y } = game.get('card1').get('buy').worldPosition;
    await press({ x: x - 130, y });
    expect(game.find('pay')).toBeUndefined();
    // The limit is two a day: the card reads 0 / 2 before the first purchase and 1 / 2 before the
    // second.
    for (let purchase = 1; purchase <= 2; purchase++) {
      expect(game.texts('card1')).toContain(`每日限购 ${purchase - 1} / 2次`);
      await press(game.get('card1').get('buy'));
      await press('pay');
      await closeAwards(game);
    }
    // The other card is in front now, with the first pack.
    expect([game.get('card0').zIndex, game.get('card1').zIndex]).toEqual([1, 0]);
    expect(game.texts('card0')).toContain('每日限购 0 / 3次');
    await expectSettled(game);
  });

  // The percentage is taken of the last threshold, 500, and may pass 100: 600 gives 120%. The bar
  // is not linear, with 200 at about a quarter, and it stops at 1.
  it.each([
    [0, 0, '0%'],
    [50, 0.0345, '10%'],
    [150, 0.157, '30%'],
    [200, 0.245, '40%'],
    [500, 1, '100%'],
    [600, 1, '120%'],
  ])('shows a progress of %i at %d, as %s', (progress, bar, percent) => {
    expect(barAt(progress, [100, 200, 300, 400, 500])).toBeCloseTo(bar);
    expect(exactPercentText(progress, 500)).toBe(percent);
  });

  // Digits past the second decimal are cut, not rounded, so 2 of 3 gives 66.66%. 145 of 500 guards
  // against binary fractions: 0.29 × 100 comes out just below 29, and plain cutting would show
  // 28.99%.
  it.each([
    [1, 8, '12.50%'],
    [2, 3, '66.66%'],
    [1, 500, '0.20%'],
    [145, 500, '29%'],
  ])('cuts %i of %i to %s', (progress, need, text) => expect(exactPercentText(progress, need)).toBe(text));
});

it.each([
  ['海神手册', '一键领取', CmdCode.HAI_SHEN_SHENG_JI_AWARD],
  ['海神许愿', 'purpleBtn', CmdCode.HAI_SHEN_WISH_OPT],
  ['航海任务', 'palace', CmdCode.HAI_SHEN_TASK_AWARD],
])('on the tab %s, a lost reply to "%s" leaves the page as the server has it', async (tab, button, command) => {
  // One setting serves the three rows: 100 credit make one level with a reward to take, and a
  // finished voyage leaves its final award due.
  const cues = { 'earn sea-god credit': 100, 'sail to a stop of the voyage': 11 };
  const { game } = await onTab(tab, [hearts(9)], cues);
  // The texts of the pages and the two marks for waiting rewards are what must agree with the
  // server after the lost reply.
  const look = () => [game.texts('pages'), game.find('selectEffect') !== undefined, game.find('light') !== undefined];
  await expectCatchUp(game, button, command, look);
  await expectSettled(game);
});
