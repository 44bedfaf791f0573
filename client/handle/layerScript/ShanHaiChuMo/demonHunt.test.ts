/*
 * Plays the demon hunt from the player's side, against a game server in the test, and checks the
 * texts, the open views, the messages sent and the goods owned. Each test opens the event on one
 * tab through `onTab`, which can give goods and run cues first. Faults, delays and cuts are put
 * into the simulated world to see that a page recovers. Many tests end with `expectSettled`, after
 * the views they opened have been dealt with.
 */
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { type Award, PropId } from '@game/common/data/props';
import { props } from '@game/common/props/demonHunt';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, List, ProgressBar } from '@game/engine';
import { drawTickets, pills, points, stones } from '@game/server/features/campaigns/demonHunt/goods';
import { diamonds } from '@game/server/families/goods';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { describe, expect, it, vi } from 'vitest';
import { ShanHaiChuMoLayer } from './ShanHaiChuMoLayer';
import { ShanHaiRichLabelTips as Tips, ShanHaiViewConstantVals as Views } from './ShanHaiConstanVals';

const AWARDS = ViewConstantVals.OPENAWARDLAYER;
/**
 * An art is held as a single piece, in the shape of an award.
 */
const skill = ({ id }: { id: number }) => ({ id, count: 1 });

/** The hunt is open on that tab, after the cues. */
async function onTab(tab: string, held?: Award[], cues?: Record<string, number>) {
  const event = await startEvent(313, held, cues);
  // Waits for the view before closing it, as it may follow an animation or a reply. The 600 ms
  // after it let the next step of a turn begin.
  const dismiss = async (view: ViewDescriptor, withinMs?: number) => {
    await event.game.until(() => event.isOpen(view), withinMs);
    PopLayerManger.closeView(view);
    await event.game.step(600);
  };
  // The tab can be pressed only after the entrance has opened the hub.
  await event.press('entrance313');
  await event.press(tab);
  return { ...event, dismiss };
}

describe('the hub', () => {
  it('shows the time left and the dots, and closes when the event is over', async () => {
    const { game, press, isOpen } = await onTab('试炼');
    // The hub and its first tab live on the same reply, so opening both takes one request.
    expect(game.sent(CmdCode.SHAN_HAI_MAIN_PAGE)).toHaveLength(1);
    // This page has no task part, and the hub must take its time and dots from it all the same.
    await game.push(CmdCode.SHAN_HAI_MAIN_PAGE, buildProto.ShanHaiMainPageResp, {
      actLeftMinutes: 3000,
      rpBaoZang: true,
    });
    await game.quiet();
    // 3000 minutes are 2 days of 1440 and another 120 minutes, thus 2 hours.
    expect(game.texts('timer')).toEqual(['倒计时:2天2时']);
    // The dot is the last child of a tab. Of the seven tabs just the fourth is to be lit.
    const lit = game.get('tagList').children.map(tab => Number(tab.children.at(-1)?.active));
    expect(lit.join('')).toBe('0001000');
    expect(RedPointManager.getRedPointByKey('ACT_313')).toBe(true);

    await game.cue('end the event');
    // The end is noticed at the next change of tab, which closes the hub.
    await press('排行');
    expect(isOpen(ViewConstantVals.ACTIVITY_313)).toBe(false);
  });

  it('ranks the player by the points that he has earned', async () => {
    const { game, press, dismiss } = await onTab('排行');
    expect(game.texts('myRank')).toContain('未上榜');
    // Points that are put straight into the wallet; the reward of a task then adds 40, which makes
    // 123496.
    game.player.wallet.give(points(123_456));
    await press('试炼');
    await press(game.get('tasks').component(List).getItemByListId(0)!.get('taskStateButton'));
    await dismiss(AWARDS);
    await press('排行');
    expect(game.texts('myRank')).toEqual(expect.arrayContaining(['1', '123496']));
    // The own row has the full score, while the list shortens it. 12.3496 is cut to 12.34 and not
    // rounded to 12.35.
    expect(game.texts('list')).toContain('12.34万');
    await expectSettled(game);
  });
});

describe('the trials', () => {
  it('pay a task of the list that is shown, whose points buy an item once', async () => {
    // One skipped beast is enough to finish the first task of the challenge list.
    const { game, press, dismiss, count } = await onTab('试炼', [], { 'skip beasts': 1 });
    const buySword = () => press(game.get('shop').get('view/content').children[0].get('a').children[0].get('buy'));
    // Without points the press ends in a message and not in the question.
    await buySword();
    expect(game.texts()).toContain(Tips.trialTaskByError);

    await press('挑战任务');
    await press(game.get('tasks').component(List).getItemByListId(0)!.get('taskStateButton'));
    await dismiss(AWARDS);
    expect(game.texts('tasks')).toContain('战胜3只妖兽');
    expect(game.texts('points')).toEqual(['40']);
    // The dot of the first tab is still lit, while that of the challenge tab is gone with its only
    // reward collected.
    expect([game.find('ShanHaiTask_Sing'), game.find('ShanHaiTask_Challeng')].map(Boolean)).toEqual([true, false]);

    await buySword();
    await press('取消');
    // Cancelling the question must not send the purchase.
    expect(game.sent(CmdCode.SHAN_HAI_TASK_BAO_KU_BUY)).toEqual([]);
    await buySword();
    // To a player who looks away and back the page comes anew, under the question.
    appState.hidden = true;
    // More than a minute away makes the client ask for the page again on return.
    await game.step(61_000);
    appState.hidden = false;
    // The three pages are the one at opening, the one after the task's reward and the one after
    // the return.
    await game.until(() => game.received(CmdCode.SHAN_HAI_MAIN_PAGE).length === 3);
    // The question was asked by an item that the new page has replaced, and still has to buy
    // through the shop.
    await press('确定');
    await dismiss(AWARDS);
    // The sword cost all 40 points.
    expect([count(props.SWORD_ART), count(props.POINT)]).toEqual([1, 0]);
    expect(game.texts('shop')).toContain('已拥有');
    await expectSettled(game);
  });
});

describe('the treasure', () => {
  it('pays one reward or all, and the paid ones only with the card', async () => {
    const { game, press, dismiss, count } = await onTab('宝藏', [], { 'earn treasure credit': 150 });
    const cell = (name: string) => game.get('levels').component(List).getItemByListId(0)!.get(name);
    // Of 150 credit, 100 went into a level and 50 count towards the next.
    expect(game.texts('progressBar')).toEqual(['50/100']);
    await press(cell('freeNode'));
    await dismiss(AWARDS);
    expect(count(props.PILL)).toBe(5);
    await press(cell('freeNode'));
    expect(game.texts()).toContain('亲，奖励已领取了哦~');
    // The second press is answered by the client, so the number of requests stays at one.
    expect(game.sent(CmdCode.SHAN_HAI_BAO_ZANG_GET_AWARD)).toHaveLength(1);
    // The level is reached, but without the card its paid reward isn't offered.
    expect(cell('paidNode_1').get('selectEffect').active).toBe(false);

    await game.step(2000);
    await press('upgrade');
    expect(game.texts('upgradeTip')).toEqual(expect.arrayContaining(['300积分', '300点券']));
    await press('confirmBtn');
    await press('pay');
    await dismiss(AWARDS);
    // The purchase closes the offer and removes the lock from the paid rewards.
    expect([game.find('upgradeTip'), game.find('locker')]).toEqual([undefined, undefined]);
    // The card adds 300 to the 150, and 450 credit at 100 a level makes level 4.
    expect(game.texts('ownLevel')).toEqual(['4级']);
    await press('一键领取');
    await dismiss(AWARDS);
    // The 5 pills taken before are included, so this claim brought 20.
    expect(count(props.PILL)).toBe(25);
    expect(game.find('selectEffect')).toBeUndefined();
    await expectSettled(game);
  });

  // At the highest level the bar has a text in place of its two figures.
  it.each([
    [0, '10级', '0/100'],
    [900, '20级', '0/100'],
    [9000, '30级', '已达最高等级'],
  ])('with %i credit previews %s', async (credit, milestone, progress) => {
    const { game } = await onTab('宝藏', [], { 'earn treasure credit': credit });
    expect(game.texts('milestone')[0]).toBe(milestone);
    expect(game.texts('progressBar')).toEqual([progress]);
  });
});

describe('the practice', () => {
  it('takes the pills that there are, then sells more up to the limit', async () => {
    const { game, press, isOpen, dismiss } = await onTab('修炼', [pills(2), diamonds(120)]);
    await press('raise');
    // Two pills give 20 of the 50 that the level needs, so no new level is announced.
    expect(game.texts('expBar')).toEqual(['20/50']);
    expect(isOpen(Views.Practice_LevelUp)).toBe(false);

    // No pills are left, so this press leads to a question, and its confirmation to the sale.
    await press('raise');
    await press('确定');
    // Five purchases use up the daily limit of 50, and the sixth is refused.
    for (let purchase = 0; purchase < 5; purchase++) {
      await press('buy');
      await dismiss(AWARDS);
    }
    expect(game.texts()).toContain('每日限购50经验丹 (50/50)');
    await press('buy');
    expect(game.texts()).toContain('购买失败，已达到购买上限');
    await dismiss(Views.BuyExp);

    await press('raise');
    await dismiss(AWARDS);
    expect(game.texts('levelUp')).toEqual(expect.arrayContaining(['等级:  1', '等级:  2', '攻击:  140']));
    // Longer than the three seconds that the tips count down, after which they close by
    // themselves.
    await game.step(3500);
    expect(isOpen(Views.Practice_LevelUp)).toBe(false);
    await expectSettled(game);
  });

  it('closes the pills’ sale when its offer doesn’t come', async () => {
    const { game, press, isOpen } = await onTab('修炼');
    // The request is swallowed, and 11 seconds are more than the client waits for an answer. The
    // view must not stay open without its offer.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.SHAN_HAI_XIU_LIAN_BUY_EXP_PELLET_PAGE });
    await press('购买');
    await game.step(11_000);
    expect(isOpen(Views.BuyExp)).toBe(false);
  });

  it('breaks through under the mask, if there are stones enough', async () => {
    // One stone is not enough for the step after level 5.
    const { game, press, dismiss } = await onTab('修炼', [stones(1)], { 'set the hunter’s level': 5 });
    await press('raise');
    expect(game.texts()).toContain('突破失败，突破石不足，少侠可以在祈福礼包中购买哦~');
    await press('确定');
    game.player.wallet.give(stones(1));
    // The stone came without a message to the client, so leaving the tab and coming back fetches
    // the new count.
    await press('排行');
    await press('修炼');
    await press('raise');
    // The press on another tab falls on the mask, so the break-through has to be still there
    // afterwards.
    await press('排行');
    expect(game.find('breakThrough')).toBeDefined();
    await dismiss(AWARDS);
    await dismiss(Views.Practice_LevelUp);
    expect(game.texts('practice')).toContain('筑基期');
    await expectSettled(game);
  });

  it('raises a skill also after a refusal, and refreshes its details in place', async () => {
    const { game, press, isOpen } = await onTab('修炼', [skill(props.BELL_ART), points(200), pills(20)]);
    await press('skill');
    expect(game.find('isNewIcon')).toBeUndefined();
    // Only the first request is refused; the second press shows that the page isn't left locked.
    game.world.faults.add({ kind: 'refuse', command: CmdCode.SHAN_HAI_XIU_LIAN_GONGFA_UPGRADE, times: 1 });
    await press('promote');
    await press('确定');
    await press('promote');
    expect(game.texts('kongfuLevelUp')).toEqual(expect.arrayContaining(['2级', '+40防御']));
    // A tap right after the opening must not close the view. After 1200 ms it is still open, and
    // then a press does close it.
    await game.tap('kongfuLevelUp');
    await game.step(1200);
    expect(isOpen(Views.Practice_KongFuLevelUp)).toBe(true);
    await press('kongfuLevelUp');
    expect(game.texts('kongfuInfoTips')).toEqual(expect.arrayContaining(['2级', '+60防御', '筑基期']));
    // The next level needs a higher realm than the hunter has.
    await press('promote');
    expect(game.texts()).toContain('升级失败，境界未达标，请先升级人物等级哦~');
    await expectSettled(game);
  });
});

it('takes one press for one level of a skill on a slow line, whose next one costs more', async () => {
  const { game, press } = await onTab('修炼', [skill(props.BELL_ART), points(900), pills(90)]);
  await press('skill');
  // Set after the details have opened, so that just the promotion and its page are slow.
  game.network.latencyMs = 700;
  await press('promote');
  await game.until('kongfuLevelUp');
  PopLayerManger.closeView(Views.Practice_KongFuLevelUp);
  await game.step(200);
  // Comes while the page with the new price is still on its way. The tap must not start a second
  // promotion at the old price.
  await game.tap('promote');
  await game.step(3000);
  expect(game.sent(CmdCode.SHAN_HAI_XIU_LIAN_GONGFA_UPGRADE)).toHaveLength(1);
});

describe('the challenge', () => {
  it('replays a win blow by blow, and goes on to the next demon', async () => {
    const { game, press, isOpen } = await onTab('除魔');
    await press('挑战');
    // The expected values come from the reply that was received, so the test doesn't depend on how
    // the dice fell.
    const [{ battleList }] = game.received(CmdCode.SHAN_HAI_SHI_LIAN_BATTLE, buildProto.ShanHaiBossBattleResp);
    const life = (side: string) => game.get('challengeAttackView').get(`${side}/life`, ProgressBar).progress;
    await game.until(`-${battleList[0].damageList[1]}`);
    // The hunter of level 1 has 240 life: a first blow of 24 would leave the bar at 0.9.
    expect(life('left')).toBeCloseTo(1 - battleList[0].damageList[1] / 240);
    await game.until(() => life('right') === 0, 10_000);
    expect(game.find('right/defeat')).toBeDefined();
    await game.until(() => isOpen(Views.ChallengeWin));
    await game.step(1000);
    await press('继续挑战');
    expect(game.texts('right')).toContain('Lv.2 蛤蟆精');
    await press('跳过');
    await expectSettled(game);
  });

  it('goes on to the next demon on a slow line, too', async () => {
    const { game, press, isOpen } = await onTab('除魔');
    await press('挑战');
    // The battle is already there; what is slow is the page that names the next demon.
    game.network.latencyMs = 700;
    await press('跳过');
    await game.until(() => isOpen(Views.ChallengeWin));
    await press('继续挑战');
    await game.until('Lv.2 蛤蟆精');
  });

  // The same eleventh demon beats a hunter of level 1 and loses to one of level 20, so both
  // endings are seen.
  it.each([
    [1, Tips.challengAttackError],
    [20, '继续挑战'],
  ])('ends the eleventh fight of a hunter of level %i with "%s"', async (level, text) => {
    const { game, press } = await onTab('除魔', [], { 'skip beasts': 10, 'set the hunter’s level': level });
    await press('挑战');
    await press('跳过');
    expect(game.texts()).toContain(text);
    await expectSettled(game);
  });

  it('ends a fight that has no blows', async () => {
    const { game, isOpen } = await onTab('除魔');
    // The fight is won but has no list of damage, so there is no blow whose end could bring up the
    // result.
    const resp = buildProto.ShanHaiBossBattleResp.create({ battleList: [{ bossImage: 1, win: 1 }] });
    await game.open(Views.ChallengeAttackLayer, { resp, mLv: 1, mHp: 1, oName: '', oLv: 1, oHp: 1 });
    await game.until(() => isOpen(Views.ChallengeWin), 4000);
  });

  it('fights until the strength is gone, a line a second, and then sells more', async () => {
    const { game, press, dismiss } = await onTab('除魔', [diamonds(30)], { 'set the hunter’s level': 40 });
    await press('一键挑战');
    await game.step(2200);
    // After 2.2 seconds the lines of seconds 0, 1 and 2 are there.
    expect(game.texts('challengeAttackQuickView').filter(text => text.startsWith('您挑战了'))).toHaveLength(3);
    await press('结束');
    await dismiss(AWARDS);
    // Ten demons were beaten until the strength ran out, so the eleventh is next.
    expect([...game.texts('gameLevel'), ...game.texts('strength')]).toEqual(['11', '0']);

    await press('挑战');
    await press('确定');
    await press('buy');
    expect(game.texts('strength')).toEqual(['100']);
    // With the strength full again, there is nothing left to count down.
    expect(game.find('timeBox')).toBeUndefined();
    await expectSettled(game);
  });

  it('keeps the count-downs folded away when a new page comes', async () => {
    const { game, press } = await onTab('除魔', [], { 'tire the hunter out': 0 });
    expect(game.find('timeBox')).toBeDefined();
    await press('恢复时间');
    // Both times are still running in this page, so only the player's press can be the reason that
    // the box stays hidden.
    const page = { recoverSeconds1: 9, recoverSeconds2: 99 };
    await game.push(CmdCode.SHAN_HAI_SHI_LIAN_PAGE, buildProto.ShanHaiBossPageResp, page);
    expect(game.find('timeBox')).toBeUndefined();
  });

  it('shows bought strength after a cut that took the reply', async () => {
    const { game, press, isOpen } = await onTab('除魔', [diamonds(30)], { 'tire the hunter out': 0 });
    await press('挑战');
    await press('确定');
    // The purchase is carried out, but its reply doesn't arrive. After the cut, the client has to
    // learn of it from a new page.
    game.world.faults.add({ kind: 'mute', command: CmdCode.SHAN_HAI_SHI_LIAN_BUY_STRENGTH, times: 1 });
    await press('buy');
    game.cut();
    await game.until(() => game.texts('strength')[0] === '100', 20_000);
    await game.until(() => !isOpen(Views.BuyStength));
    await expectSettled(game);
  });

  it('asks again once when a point of strength has come back', async () => {
    const { game } = await onTab('除魔', [], { 'tire the hunter out': 0 });
    // One point of strength comes back in five minutes.
    expect(game.texts('nextPoint')[0]).toMatch(/^00:04:5\d$/);
    // Every view asks at a full ten minutes, too.
    await game.step(295_000);
    const before = game.sent(CmdCode.SHAN_HAI_SHI_LIAN_PAGE).length;
    await game.step(8000);
    expect(game.texts('strength')).toEqual(['1']);
    // Exactly one more: the end of the count-down must not ask repeatedly.
    expect(game.sent(CmdCode.SHAN_HAI_SHI_LIAN_PAGE)).toHaveLength(before + 1);
  });
});

describe('the lottery', () => {
  it('stops ten times, and tells of each skill that became experience after the awards', async () => {
    // Nine tickets pay for ten draws.
    const { game, press, isOpen, dismiss, count } = await onTab('夺宝', [drawTickets(9)]);
    // The prizes of the ten draws by their place. Place 0 comes three times: the first gives the
    // skill, and the other two become experience.
    const slots = [0, 0, 1, 2, 0, 4, 6, 8, 11, 12];
    // When the list is used up, later draws get place 1.
    vi.spyOn(game.world.dice, 'weighted').mockImplementation(prizes => prizes[slots.shift() ?? 1]);
    await press('夺宝十次');
    await game.until(() => game.get('won').children.length === 10, 20_000);
    expect(game.find('controls')).toBeUndefined();
    await game.until(() => isOpen(AWARDS));
    // The notice of a conversion has to wait until the awards are closed.
    expect(isOpen(Views.ConverExpTips)).toBe(false);
    await dismiss(AWARDS);
    await dismiss(Views.ConverExpTips);
    // Two closings for the two repeated skills, each with a notice of its own.
    await dismiss(Views.ConverExpTips);
    expect([count(props.THUNDER_ART), count(props.PILL)]).toEqual([1, 22]);
    expect(game.texts('drawsLeft')).toEqual(['40']);
    // All nine tickets are spent, so even a single draw ends in a message.
    await press('夺宝一次');
    expect(game.texts()).toContain(Tips.lotteryCountError);
    await expectSettled(game);
  });

  it('lifts the mask and pays when another page cuts the run short', async () => {
    const { game, press, dismiss } = await onTab('夺宝', [drawTickets(9)]);
    await press('夺宝十次');
    // Asks for another page in the middle of the run, as no button can be reached under the mask.
    // The awards have to come nevertheless.
    game.get(ShanHaiChuMoLayer).sendLoginMsg(CmdCode.SHAN_HAI_RANK_PAGE);
    await dismiss(AWARDS);
    expect(game.find('hub/mask')).toBeUndefined();
    await expectSettled(game);
  });
});

describe('the wishes', () => {
  const wish = async ({ game, press }: Awaited<ReturnType<typeof onTab>>, altar: string) => {
    await press(game.get(altar).get('wish/btn'));
    // The wish goes on once the shaking lots are tapped away.
    await press('drawAnimation');
  };

  // Three ways for a wish to fail: an answer that refuses it, no answer at all, and a dropped
  // line.
  it.each(['refuse', 'swallow', 'drop'] as const)('can be made again after the fault "%s"', async kind => {
    const hunt = await onTab('祈福');
    const { game, dismiss, count } = hunt;
    game.world.faults.add({ kind, command: CmdCode.SHAN_HAI_QI_FU_QIYUAN, times: 1 });
    await wish(hunt, 'stones');
    // A refusal shows a message to confirm; for the others the wait outlasts the client's
    // patience.
    await (kind === 'refuse' ? hunt.press('确定') : game.step(11_000));
    // Made on another altar, which works only if the flag that all slots share was lowered after
    // the failure.
    await wish(hunt, 'pills');
    await dismiss(AWARDS);
    expect(count(props.PILL)).toBeGreaterThan(0);
    // One of the three daily wishes is used; the failed one was of another kind.
    expect(game.texts('pills')).toContain('祈愿经验 ( 2 / 3 )');
    await expectSettled(game);
  });

  it('turn a known skill into experience, and offer the pack of a kind that is used up', async () => {
    const hunt = await onTab('祈福', [skill(props.SWORD_ART)]);
    const { game, press, dismiss, count } = hunt;
    // Forces the skill that the player already owns.
    vi.spyOn(game.world.dice, 'pick').mockImplementationOnce(items => items[0]);
    await wish(hunt, 'skills');
    expect(game.texts()).toContain('您已拥有【御剑诀】，为您转化为经验');
    await dismiss(Views.ConverExpTips);
    // The only wish of this kind is used, so the pack has taken its place.
    expect(game.texts('skills')).toEqual(expect.arrayContaining(['功法礼包', '18万', '180']));
    await press('pack/btn');
    await press('pay');
    // The pack costs 180 of the player's tickets and brings 9 of the hunt's own.
    expect([count(props.TICKET), count({ id: PropId.TICKET })]).toEqual([9, VETERAN.tickets - 180]);
    await expectSettled(game);
  });

  it('tell of the experience also when the hunt was closed before the answer', async () => {
    const hunt = await onTab('祈福', [skill(props.SWORD_ART)]);
    const { game } = hunt;
    vi.spyOn(game.world.dice, 'pick').mockImplementationOnce(items => items[0]);
    // Leaves two seconds in which the hunt can be closed before the answer comes.
    game.world.faults.add({ kind: 'delay', command: CmdCode.SHAN_HAI_QI_FU_QIYUAN, ms: 2000 });
    await wish(hunt, 'skills');
    PopLayerManger.closeView(ViewConstantVals.ACTIVITY_313);
    // The notice has to appear without the hunt's views, since the session itself listens for it.
    await game.until('您已拥有【御剑诀】，为您转化为经验');
  });
});

// Each row names a tab, a button and the command whose reply gets lost.
it.each([
  ['除魔', '挑战', CmdCode.SHAN_HAI_SHI_LIAN_BATTLE],
  ['夺宝', '夺宝十次', CmdCode.SHAN_HAI_DUO_BAO_DO_DRAW],
  ['宝藏', '一键领取', CmdCode.SHAN_HAI_BAO_ZANG_GET_ALL_AWARD],
  ['修炼', 'raise', CmdCode.SHAN_HAI_XIU_LIAN_UPGRADE],
])('on the tab %s, a lost reply to "%s" leaves the page as the server has it', async (tab, button, command) => {
  const { game } = await onTab(tab, [pills(9), drawTickets(9)], { 'earn treasure credit': 100 });
  // What has to agree with the server: the texts of the pages, and whether any reward is still
  // marked as ready.
  const look = () => [game.texts('pages'), game.find('selectEffect') !== undefined];
  await expectCatchUp(game, button, command, look);
  await expectSettled(game);
});
