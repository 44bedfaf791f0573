/*
 * Plays the red-packet activity through taps and stepped time, then checks on-screen text,
 * received replies and the shared record. Apart from the hall test, each test begins with sitDown,
 * which starts the room and fills that record. Steps within a test depend on their order, because
 * open layers and changes to the record carry over from one tap to the next.
 */
import { fillRecord } from '@game/assets/fish/game/winRed100/parts/sampleRecord';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { GameSceneHandle } from '../GameSceneHandle';
import { winRed100DrawLayer } from './winRed100DrawLayer';
import { winRed100GameComponent } from './winRed100GameComponent';
import { ConstantVals, ViewConstantVals as Views } from './winRed100InnerUse';
import { winRed100SharedData as shared } from './winRed100SharedData';

async function sitDown(record?: Parameters<typeof fillRecord>[0]) {
  const { game } = await startRoom({ scenario: 'winRed100' });
  // Entering the room must request the record exactly once, and nothing may be stored yet; only
  // then does fillRecord put the sample in place.
  expect([game.sent(CmdCode.USER_REDENVELOPES_INFO).length, shared.data]).toEqual([1, null]);
  fillRecord(record);
  const tap = async (target: string, ms = 600) => {
    await game.tap(target);
    await game.step(ms);
  };
  return { game, tap };
}

it('shows its rules from the hall', async () => {
  const game = await startInHall();
  await game.tap('赢红包');
  await game.until('赢红包规则');
});

it('counts shots on its button, leads through the rules once, and ends on time', async () => {
  const { game, tap } = await sitDown({ nowScore: 9850 });
  await game.get(GameSceneHandle).spawn(ConstantVals.enterButtonPrefabPath);
  await tap('openDraw');
  await tap('close');
  await tap('draw');
  await game.until('还需2发!');
  await game.step(3000);
  await tap('closeBtn');
  // Two taps on the scene stand for the 2 shots that the message still asked for, so the button
  // then turns to ready.
  for (const x of [800, 820]) {
    await game.tap({ x, y: 400 });
    await game.step(400);
  }
  await game.until('ready');
  // An end time of 0 has already passed, but the button shows it only once the timer is started
  // again.
  shared.filled.endTime = 0;
  game.get(winRed100GameComponent).startTimer();
  await game.until('over');
  await tap('openDraw');
  await game.until('活动已结束!');
});

it('offers the packets again after a lost draw, then opens the chosen one and reveals the others', async () => {
  const { game, tap } = await sitDown();
  await game.open(Views.drawLayer);
  await game.until('2天3小时后结束');
  await tap('draw', 1600);
  // Only one draw command is lost, so packet1 gets no result and the choice returns after the 11
  // seconds, while packet3 succeeds.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.DRAW_REDENVELOPES, times: 1 });
  await tap('packet1', 11_000);
  await game.until('请选择一个红包');
  await tap('packet3', 2000);
  const [{ redEnvelopesItem, money }] = game.received(CmdCode.DRAW_REDENVELOPES, buildProto.DrawRedEnvelopesResp);
  // Money arrives in tenths of a yuan: 50 becomes 5, shown as "5y".
  const yuan = (redEnvelopesItem?.money ?? 0) / 10;
  await game.until(`${yuan}元红包`);
  const shown = game.get(winRed100DrawLayer).redPackMoneyLabelList.map(label => label.string);
  // Index 3 is the chosen packet. Sorting compares text, which puts "10y" before "1y" because "0"
  // precedes "y".
  expect([shown[3], shown.toSorted()]).toEqual([`${yuan}y`, ['10y', '1y', '2y', '50y', '5y']]);
  expect(shared.data).toMatchObject({ money, times: 2, nowScore: 0 });
  await tap('take');
  await tap('closeBtn');
  await expectSettled(game);
});

it('exchanges the balance for a prop, and tells why a room is barred', async () => {
  const { game, tap } = await sitDown();
  GameUtil.userInfo.mobilePhone = '13800000000';
  await game.open(Views.exchangeLayer);
  await game.step(600);
  await tap('spend');
  // Confirming with no item selected must only bring up the prompt; the exchange goes through
  // after the first child is tapped.
  await tap('confirm');
  await game.until('先选一个需要兑换的物品!');
  await game.step(3000);
  await game.tap(game.get('view/content').children[0]);
  await tap('confirm');
  await game.until('兑换成功!请前往邮件查看!');
  await game.until('2.0');
  await game.step(3000);
  await tap('close');
  GameUtil.userInfo.lUserScore = 0;
  await tap('room3');
  await game.until('您的幸运豆不足');
});
