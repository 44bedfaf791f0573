/*
 * Plays the festival through its real views against a test server, from tapping a tab to the
 * awards. Most cases go through onTab, which starts a game in the hall, opens the festival and
 * waits until it is quiet. Network faults, latency and the hidden app are set on the game or its
 * world, and stepped time stands in for waiting. One case talks to the server directly, without
 * any view.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { amountOf, PropId, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity440';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, Button } from '@game/engine';
import { drag } from '@game/engine/testing';
import { type Scenario, VETERAN } from '@game/server/scenarios/Scenario';
import { TestServer } from '@game/server/testing/TestServer';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { OpenAwardLayerScript } from '../../award/OpenAwardLayerScript';
import { Activity440QuShui } from './Activity440QuShui';

/**
 * Keeps the veteran's other data but opens only this festival, with none of the props that the
 * default scenario '440' brings.
 */
const WITHOUT_PROPS: Scenario = { ...VETERAN, activities: [440] };

/**
 * `awardsShown` is falsy until the award view is up, so it serves both as a condition for `until`
 * and as a check that nothing has come yet. `aim` replaces every roll of the world's dice, and
 * once its list is used up each further roll fails.
 */
async function onTab(tab: string, scenario: string | Scenario = '440') {
  const game = await startInHall({ scenario });
  await game.open(ViewConstantVals.ACTIVITY_440);
  await game.tap(tab);
  await game.quiet();
  const awardsShown = () =>
    PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER)?.getComponent(OpenAwardLayerScript);
  /** For each coming throw, whether it hits. */
  const aim = (...hits: boolean[]) =>
    vi.spyOn(game.world.dice, 'chance').mockImplementation(() => hits.shift() ?? false);
  return { game, awardsShown, aim };
}

// Signing in clears the first dot and lights the fourth, so the row goes from 1110000 to 0111000.
it('moves the red dots of tabs and entrance with what is due', async () => {
  const { game } = await onTab('每日签到', WITHOUT_PROPS);
  const dots = () =>
    game
      .get('hub')
      .get('rps')
      .children.map(dot => Number(dot.active))
      .join('');
  expect(dots()).toBe('1110000');
  expect(game.find('ACT_440')).toBeDefined();
  await game.tap('签到');
  await game.until('已签到');
  await game.quiet();
  expect(dots()).toBe('0111000');
  await expectSettled(game);
});

// The lock is looked for before and after the purchase, so its absence at the end is known to come
// from paying.
it('unlocks the paid line of the pass, also in the preview', async () => {
  const { game } = await onTab('流觞战令');
  expect(game.texts('preview')).toContain('10级');
  expect(game.find('lock1')).toBeDefined();
  await game.tap('buyBtnPlus');
  await game.tap('pay');
  await closeAwards(game);
  await game.until('已解锁');
  expect(game.find('lock1')).toBeUndefined();
  await expectSettled(game);
});

// The last column is the text that proves the purchase: the pass says it is unlocked, the pack has
// 0 left.
it.each([
  ['流觞战令', 'buyBtnPlus', '已解锁'],
  ['春日礼包', 'gift2/buyBtnPlus', '0 次'],
])('sells on %s for money where there are no coupons', async (tab, button, bought) => {
  const { game } = await onTab(tab, { ...WITHOUT_PROPS, tickets: 0, config: { feature_isShowGiftTicket: 0 } });
  // Read before the purchase, as the check compares the player's recharge total with it.
  const { recharged } = game.player.record;
  await game.tap(button);
  await game.tap('确定');
  await closeAwards(game);
  await game.until(bought);
  expect(game.player.record.recharged).toBeGreaterThan(recharged);
  await expectSettled(game);
});

it('greys a pack that is sold out', async () => {
  const { game } = await onTab('春日礼包');
  await game.tap('gift2/buyBtnPlus');
  await game.tap('pay');
  await game.until('0 次');
  expect(game.get('gift2/buyBtnPlus').component(Button).interactable).toBe(false);
});

it('shows a miss as a hint, and a hit as an arrow in the pot and an award', async () => {
  const { game, aim, awardsShown } = await onTab('雅趣投壶');
  // The first throw misses and the second hits.
  aim(false, true);
  await game.tap('投一次');
  await game.until('差一点，再试一次！');
  // A second more gives a wrong award the time to appear before its absence is checked.
  await game.step(1000);
  expect(awardsShown()).toBeFalsy();
  await game.tap('投一次');
  await game.until(awardsShown);
  expect(game.texts('first')).toContain('1/4');
  expect(
    game
      .get('pitch')
      .get('arrow')
      .children.filter(arrow => arrow.active),
  ).toHaveLength(1);
  await expectSettled(game);
});

// A series ends at the first miss or when the round is won: the first case shows three rows, the
// second only four although five hits are lined up.
it.each([
  [[true, true, false], 'failed', ['命中', '命中', '未命中']],
  [[true, true, true, true, true], 'success', ['命中', '命中', '命中', '命中']],
])('holds the awards of the series %j back until its record is closed', async (hits, title, rows) => {
  const { game, aim, awardsShown } = await onTab('雅趣投壶');
  aim(...hits);
  await game.tap('连投');
  await game.until(`title/${title}`);
  // The record stays open for this second, in which no awards may show.
  await game.step(1000);
  expect(game.texts('act440Record').filter(text => text.endsWith('命中'))).toEqual(rows);
  expect(awardsShown()).toBeFalsy();
  await game.tap('确定');
  await game.until(awardsShown);
  await expectSettled(game);
});

it('leads a player without arrows to the packs', async () => {
  const { game } = await onTab('雅趣投壶', WITHOUT_PROPS);
  await game.tap('投一次');
  await game.until('道具数量不足,是否补充');
  await game.tap('确定');
  await game.until('踏青礼包');
  // The shortage is noticed before anything is sent to the server.
  expect(game.sent(CmdCode.SMSH_SHOOT_AWARD)).toEqual([]);
});

it('reports what the tray has caught, and keeps the tabs shut meanwhile', async () => {
  const { game, awardsShown } = await onTab('tab4');
  const page = game.get(Activity440QuShui);
  await game.tap('开始流觞');
  await game.until('30');
  // The tab, the close button and the Back key are all tried during the round, and none may end
  // it. The empty list of gift page requests below shows that the tab did not change.
  await game.tap('春日礼包');
  await game.tap('hub/close');
  appState.emit('keydown', { key: 'Back' });
  await drag(page.node, { x: 45, y: 0 });
  expect(page.receiverNode.x).toBeCloseTo(45);
  // The 30 on the clock marks the start, so after 29 seconds about one is left, and `until` covers
  // the rest.
  await game.step(29_000);
  await game.until(awardsShown);
  const [{ awards }] = game.sent(CmdCode.SMSH_GAME_PLAY, buildProto.SmshGamePlayReq);
  expect(game.received(CmdCode.SMSH_GAME_PLAY, buildProto.CmGetAwardsResp)[0].awards).toEqual(awards);
  expect(game.sent(CmdCode.SMSH_LIBAO_PAGE)).toEqual([]);
  expect(game.texts('purse')).toEqual(['4']);
  await expectSettled(game);
});

// Columns are the seconds left when the line breaks, the length of the break and the latency, both
// in milliseconds. With 5 seconds left and 8000 ms of break, the round ends offline, about 3
// seconds before the line returns.
it.each([
  [5, 8000, 0],
  [1, 1000, 0],
  [1, 1500, 800],
])('pays what was caught though the line broke at %i s to go, for %i ms, and is %i ms long', async (left, down, ms) => {
  const { game, awardsShown } = await onTab('tab4');
  game.network.latencyMs = ms;
  await game.tap('开始流觞');
  await game.until(`${left}`, 40_000);
  game.cut({ stayDown: true });
  await game.step(down);
  game.network.isDown = false;
  await game.until(awardsShown, 30_000);
  game.network.latencyMs = 0;
  // However often the catch was reported, exactly one reply has come through.
  expect(game.received(CmdCode.SMSH_GAME_PLAY)).toHaveLength(1);
  await expectSettled(game);
});

it('reports a catch once more when the reply to it is lost, and then leaves it', async () => {
  const { game, awardsShown } = await onTab('tab4');
  game.world.faults.add({ kind: 'mute', command: CmdCode.SMSH_GAME_PLAY });
  await game.tap('开始流觞');
  await game.until(awardsShown, 60_000);
  await game.step(10_000);
  // Two reports, the first unanswered and one repeat. Ten more seconds have brought no third, and
  // no dialog is left to confirm.
  expect(game.sent(CmdCode.SMSH_GAME_PLAY)).toHaveLength(2);
  expect(game.find('确定')).toBeUndefined();
  await expectSettled(game);
});

it.each([
  ['雅趣投壶', '投一次', CmdCode.SMSH_SHOOT_AWARD, '29'],
  ['tab4', '开始流觞', CmdCode.SMSH_GAME_START, '5'],
])('shows on %s what is left when the reply is lost, and goes on', async (tab, button, command, left) => {
  const { game } = await onTab(tab, '440');
  game.world.faults.add({ kind: 'mute', command });
  await game.tap(button);
  await game.step(12_000);
  expect(game.texts('purse')).toEqual([left]);
  await game.tap(button);
  await game.quiet();
  // The one reply belongs to the second tap, since the first was muted.
  expect(game.received(command)).toHaveLength(1);
  // Long enough for a catch game of 30 seconds to run out before the final check.
  await game.step(32_000);
  await expectSettled(game);
});

it('pays a catch game once, not too early, and no more than was dealt', () => {
  const server = new TestServer({ scenario: { activities: [440] } });
  const peer = server.guest();
  const { wallet } = peer.player;
  // Tells payment by the change of the wallet's score, not by the reply.
  function isPaid(count: number): boolean {
    const before = wallet.score;
    peer.send(CmdCode.SMSH_GAME_PLAY, buildProto.SmshGamePlayReq, { awards: [score(count)] });
    return wallet.score !== before;
  }
  wallet.give({ id: props.CUP.id, count: 1 });
  peer.send(CmdCode.SMSH_GAME_START);
  expect(isPaid(100)).toBe(false);
  server.clock.advance(30_000);
  // The order matters, since all four claims meet the same game: too much and a negative count are
  // refused, the first 100 is paid, and the repeated 100 is not.
  expect([1e6, -5, 100, 100].map(isPaid)).toEqual([false, false, true, false]);
});

it('shows a pack as bought though the reply to its purchase was lost', async () => {
  const { game } = await onTab('tab5', { ...WITHOUT_PROPS, props: [amountOf(PropId.TICKET)(5000)] });
  const left = () => game.texts('gift0/left_times').join();
  expect(left()).toContain('3 次');
  game.world.faults.add({ kind: 'mute', command: CmdCode.TICKET_MALL_EXCHANGE, times: 1 });
  await game.tap('gift0/buyBtnPlus');
  await game.tap('pay');
  // Time enough for the page to give up on the reply and show the new count, 2 instead of 3.
  await game.step(12_000);
  expect(left()).toContain('2 次');
});

it('goes on with the catch game when the player has looked away', async () => {
  const { game, awardsShown } = await onTab('tab4');
  await game.tap('开始流觞');
  await game.step(5000);
  appState.hidden = true;
  // The hidden minute must not count: 5 seconds before it and 20 after make 25 of 30, so nothing
  // has been reported yet.
  await game.step(60_000, 1000);
  appState.hidden = false;
  await game.step(20_000);
  expect(game.sent(CmdCode.SMSH_GAME_PLAY)).toEqual([]);
  await game.until(awardsShown, 10_000);
  await expectSettled(game);
});
