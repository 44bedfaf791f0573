/*
 * Plays the triple gift's tabs in a simulated game and checks what the player sees and which
 * requests go out. Each test starts through openTab, which logs in under the scenario and waits
 * for the hub. Claims are pressed through claimFirst, which also closes the award view so that the
 * next tap can reach the page. The sent claims are then compared as pairs of kind and id, so both
 * their order and their number matter.
 */
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { Activity329ContinueLogin } from './Activity329ContinueLogin';
import { Activity329Gift } from './Activity329Gift';
import { Activity329Main } from './Activity329Main';
import { Activity329Task } from './Activity329Task';

/** The hub opens by itself after the login. */
async function openTab(tab: string): Promise<Game> {
  const game = await startInHall({ scenario: '329' });
  await game.until(tab);
  // The hub already shows the login tab when it opens, so that tab needs no tap.
  if (tab !== '登录豪礼') await game.tap(tab);
  await game.quiet();
  return game;
}

async function closeAwards(game: Game): Promise<void> {
  // Time runs before the close so that the award view can appear, and after it so that the view
  // can go.
  await game.step(1500);
  PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
  await game.step(1000);
}

/** Presses the first button that says "claim". */
async function claimFirst(game: Game): Promise<void> {
  const buttons = game.get(Activity329Main).node.getComponentsInChildren(TaskStateButton);
  // The claim state is recognised by the button's picture. The search below also demands an active
  // node, which passes over buttons on hidden tabs.
  const isClaim = (button: TaskStateButton) => button.getChildSp()?.spriteFrame?.path === 'widgets/claim';
  await game.tap(buttons.find(button => button.node.activeInHierarchy && isClaim(button))!.node);
  await closeAwards(game);
}

/**
 * Reads the claims back from the requests that were sent, in order, as pairs such as [3, 100].
 */
const claims = (game: Game) =>
  game.sent(CmdCode.SAN_CHONG_LI_AWARD, buildProto.SanChongLiAwardReq).map(({ tagType, aid }) => [tagType, aid]);

it('pays a gift a day, and the final box once all are claimed', async () => {
  const game = await openTab('登录豪礼');
  const page = game.get(Activity329ContinueLogin);
  // While the box can't be claimed yet, one tap shows its awards and the next hides them.
  await game.tap('box');
  expect(page.p_awardNode.node.active).toBe(true);
  await game.step(1000);
  await game.tap('box');
  expect(page.p_awardNode.node.active).toBe(false);
  for (let day = 1; day <= 5; day++) {
    await claimFirst(game);
    // Five claims need four changes of day, so the last round skips the cue. Leaving the tab and
    // coming back then shows the page anew.
    if (day < 5) await game.cue('go on a day');
    await game.tap('福利任务');
    await game.tap('登录豪礼');
    await game.quiet();
  }
  await game.tap('box');
  await closeAwards(game);
  // This second tap must not send another claim: the list below holds a single 0.
  await game.tap('box');
  // The ids 1 to 5 are the days and 0 is the final box, all under kind 1.
  expect(claims(game)).toEqual([1, 2, 3, 4, 5, 0].map(aid => [1, aid]));
  await expectSettled(game);
});

it('pays for tasks, and a box for many of them', async () => {
  const game = await openTab('福利任务');
  const page = game.get(Activity329Task);
  const bubble = page.p_boxTipsNode.node;
  await game.tap('box0');
  expect([bubble.active, bubble.y]).toEqual([true, 228]);
  await game.tap('box1');
  // Pressing the second box closes the open bubble, yet moves it to that box's height of 80
  // already.
  expect([bubble.active, bubble.y]).toEqual([false, 80]);

  await game.cue('finish the triple gift’s tasks');
  await game.tap('登录豪礼');
  await game.tap('福利任务');
  await game.quiet();
  await claimFirst(game);
  await game.tap('box1');
  await closeAwards(game);
  // The task row goes out with its id, 102, and the box with the number of tasks it asks for, 6.
  // Both are of kind 2.
  expect(claims(game)).toEqual([
    [2, 102],
    [2, 6],
  ]);
  // Of the three boxes, just the middle one is marked as received.
  expect(page.p_ygmNode.map(mark => mark.active)).toEqual([false, true, false]);
  await expectSettled(game);
});

it('sells a pack until its limit, and returns part of the price', async () => {
  const game = await openTab('超值礼包');
  const last = game.get(Activity329Gift).giftNode.children[2];
  await game.tap(last.get('state'));
  await game.tap('pay');
  await closeAwards(game);
  expect(game.texts(last)).toContain('剩 余 0 次');
  expect(last.get('state/over').active).toBe(true);
  // A tap on the sold-out pack must not buy again, so the count of exchanges stays at 1.
  await game.tap(last.get('state'));
  expect(game.sent(CmdCode.TICKET_MALL_EXCHANGE)).toHaveLength(1);

  // Read after the purchase and before the claim, so the difference of 10,000 measures the rebate
  // alone.
  const before = game.player.wallet.count(PropId.SCORE);
  await game.tap('消费返利');
  await game.quiet();
  await claimFirst(game);
  expect(claims(game)).toEqual([[3, 100]]);
  expect(game.player.wallet.count(PropId.SCORE)).toBe(before + 10_000);
  await expectSettled(game);
});

it('lights each tab until its first choice, and then as the server says', async () => {
  const game = await openTab('登录豪礼');
  // One entry for each tab, true while the node of its red point can be found.
  const dots = () => [1, 2, 3, 4].map(tab => game.find(`ACT_329:rp${tab}`) !== undefined);
  expect(dots()).toEqual([true, true, true, true]);
  await game.tap('超值礼包');
  await game.quiet();
  // Choosing the pack tab puts out its own dot, the fourth. The other three still burn, and so
  // does the point of the whole activity.
  expect(dots()).toEqual([true, true, true, false]);
  expect(RedPointManager.getRedPointByKey('ACT_329')).toBe(true);
});

it('closes when a page says that the time is up', async () => {
  const game = await openTab('登录豪礼');
  const hub = game.get(Activity329Main);
  // Zero minutes left still counts as running; it takes a negative number to end the activity.
  await game.push(CmdCode.SAN_CHONG_LI_MAIN_PAGE, buildProto.SanChongLiHomePageResp, { leftMinutes: 0 });
  await game.step(100);
  expect([hub.isValid, hub.p_timeLb.string]).toEqual([true, '0天0时0分后结束']);
  await game.push(CmdCode.SAN_CHONG_LI_MAIN_PAGE, buildProto.SanChongLiHomePageResp, { leftMinutes: -1 });
  await game.until('该活动已结束!');
  expect(hub.isValid).toBe(false);
  await game.tap('确定');
  // The page's word alone closed the hub: the general check still reports the activity as open.
  expect(GameUtil.getActIsOpen(329)).toBe(true);
});
