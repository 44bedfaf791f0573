/*
 * Follows the discount offer from its first appearance to its end, in a room and in the hall. The
 * tests look at the icon and the view together, since a purchase, the end of the time or a lost
 * reply has to leave both in the same state. Time is moved by hand with `step`, and faults on the
 * buy command stand in for a bad connection.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { Activity417Entrance } from './Activity417Entrance';
import { Activity417MainView } from './Activity417MainView';

const { ACTIVITY_417 } = ViewConstantVals;
const isOpen = () => PopLayerManger.getPopView(ACTIVITY_417) !== null;

it('follows the first offer to a player who has run out, and leaves with its icon once it is bought', async () => {
  const { game } = await startRoom({ scenario: { vip: 1, tickets: 200, activities: [417] } });
  const { wallet } = game.player;
  // The player's wallet is emptied and the client's own score set to 0 as well, so that both sides
  // agree that nothing is left.
  wallet.take(score(wallet.score));
  GameUtil.userInfo.lUserScore = 0;
  events.emit(ConstantVals.QUERYGOLDLESS);
  await game.until('assistance');
  PopLayerManger.closeView(ViewConstantVals.assistanceMainView);
  // The offer comes only after the assistance view has been closed, hence the long wait for both
  // the view and the icon.
  await game.until(() => isOpen() && game.find('417'), 15_000);
  await game.quiet();
  expect([game.get(Activity417Entrance).actTime.string, game.get(Activity417Entrance).node.width]).toEqual([
    expect.stringMatching(/^0[12]:\d\d:\d\d$/),
    80,
  ]);
  await game.tap('DragonTreasure/buyBtn');
  await game.until(() => !isOpen());
  await game.step(1000);
  // 200 tickets less the price of 120 leave 80, and the emptied score now holds what the pack
  // brought.
  expect([wallet.tickets, wallet.score, game.find('417')]).toEqual([80, 200_000, undefined]);

  events.emit(ConstantVals.QUERYGOLDLESS);
  await game.step(3000);
  // Running out again after the purchase must not bring the offer back.
  expect(game.received(CmdCode.RELIEF_QUERY, buildProto.TakeGoldUserInfoResp).at(-1)?.guiXiangLibao).toBe(0);
});

it('comes along into the next room', async () => {
  const { game } = await startRoom({ scenario: { vip: 1, level: 10, activities: [417] } });
  await game.cue('offer the discount gift');
  await game.until(isOpen);
  // The node of the first room is kept, to tell its icon from the one that appears in the next
  // room.
  const { node } = game.get(Activity417Entrance);
  LoginManger.sendGameLgin(ROOM_KINDS[1].serverId, ConstantVals.GAME_TYPE_NORMAL);
  await game.until(() => !node.isValid, 15_000);
  await game.until('417');
});

it('counts down in the hall, where it has its place, and takes its view along at the end', async () => {
  const game = await startInHall({ scenario: '417' });
  const icon = game.get(Activity417Entrance);
  expect(icon.node.width).toBeGreaterThan(0);
  await game.tap(icon.node);
  await game.until(isOpen);
  await game.quiet();
  expect(game.get(Activity417MainView).actTime.string).toMatch(/^温馨提示:0[12]小时\d\d分后结束$/);
  // Cuts only the icon's time to 2 seconds. The view's own countdown still has hours to go, so it
  // is the icon that closes the view here.
  icon.initEntranceData({ showTime: 2 });
  await game.step(2500);
  expect([icon.actTime.string, isOpen()]).toEqual(['活动结束', false]);
  await game.step(1000);
  expect(icon.isValid).toBe(false);
});

it('asks for more tickets when they are short, and sends nothing', async () => {
  const game = await startInHall({ scenario: '417' });
  // Leaves 119 tickets, one short of the price.
  game.player.wallet.take({ id: PropId.TICKET, count: game.player.wallet.tickets - 119 });
  // Tells the client the new amount, since it checks the price before it sends anything.
  game.player.pushBackpack();
  await game.open(ACTIVITY_417);
  await game.quiet();
  await game.tap('DragonTreasure/buyBtn');
  await game.until('您的点券数量不足，是否补充？');
  expect(game.sent(CmdCode.GUI_XIANG_BUY)).toEqual([]);
});

it.each([
  ['mute', false],
  ['swallow', true],
] as const)('learns after a reply that was lost (%s) whether the offer still stands', async (kind, stands) => {
  const game = await startInHall({ scenario: '417' });
  const icon = game.get(Activity417Entrance);
  await game.open(ACTIVITY_417);
  await game.quiet();
  // Only the first buy command is hit. With `mute` the pack was sold all the same and the offer is
  // gone; with `swallow` it still stands.
  game.world.faults.add({ kind, command: CmdCode.GUI_XIANG_BUY, times: 1 });
  await game.tap('DragonTreasure/buyBtn');
  // Long enough for the turn to give up waiting and for the question about the time to be
  // answered.
  await game.step(12_000);
  expect([isOpen(), icon.isValid]).toEqual([stands, stands]);
  await expectSettled(game);
});

it.each([
  [3725, '01:02:05'],
  [90_000, '01:00:00'],
])('writes %i seconds as %s', async (seconds, text) => {
  const game = await startInHall({ scenario: '417' });
  game.get(Activity417Entrance).initEntranceData({ showTime: seconds });
  expect(game.get(Activity417Entrance).actTime.string).toBe(text);
});
