/*
 * Checks where a draw press leads, first by calling routeOf directly with made-up pages, then by
 * playing the page in a simulated hall. The played tests cover the purchase of tickets, a draw of
 * ten, leaving while an answer is under way, and a day with too few draws left.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/bulletGo';
import { buildProto, CmdCode } from '@game/common/proto';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { BulletGoGoGoMainSceneScript, routeOf } from './BulletGoGoGoMainSceneScript';

// The pairs sit on either side of a limit, such as 999 and 1000 beans for a ticket that costs
// 1000. The rows with 7 draws left show that this lack outweighs both enough tickets and enough
// beans.
it.each([
  [1, { leftCount: 0, tickets: 50 }, 'vip'],
  [1, { tickets: 0, userScore: 999 }, 'score'],
  [1, { tickets: 0, userScore: 1000 }, 'exchange'],
  [10, { tickets: 5, userScore: 4999 }, 'score'],
  [10, { tickets: 5, userScore: 5000 }, 'exchange'],
  [10, { tickets: 10, leftCount: 7 }, 'vip'],
  [10, { tickets: 5, leftCount: 7, userScore: 6000 }, 'vip'],
  [10, { tickets: 10 }, undefined],
])('leads a press for %i with %o to %s', (count, held, route) => {
  const page = { oneTimeTickets: 1, tenTimeTickets: 10, ticketPrice: 1000, leftCount: 20, ...held };
  expect(routeOf(count, buildProto.BulletGo2PageResp.create(page))).toBe(route);
});

it('sells only a count of digits, and credits all that ten draws win', async () => {
  const game = await startInHall({ scenario: '230' });
  await game.until('230Node');
  await game.open(ViewConstantVals.BULLETEGOGOGOLAYER);
  await game.until('10张抽十次');
  await game.tap('10张抽十次');
  await game.until('ticketCount');
  await game.type('ticketCount', '');
  await game.tap('sure');
  await game.until('您输入的数量有误,请重新选择或输入!');
  await game.tap('确定');
  await game.step(400);
  await game.type('ticketCount', '10');
  await game.tap('sure');
  await game.quiet();
  // One request in all: the empty count was stopped before anything was sent.
  expect(game.sent(CmdCode.BULLET_GO2_EXCHANGE)).toHaveLength(1);

  await game.tap('10张抽十次');
  await game.until('openAwardLayer', 60_000);
  // The label ends in a space, which the comparison has to include.
  expect(game.get(BulletGoGoGoMainSceneScript).todayLeftDrawCnt.string).toBe('今日剩余次数:40 ');
  await expectSettled(game);
});

it('tells what tickets have cost a player who leaves before the answer', async () => {
  const game = await startInHall({ scenario: '230' });
  await game.open(ViewConstantVals.BULLETEGOGOGOLAYER);
  await game.until('10张抽十次');
  await game.tap('10张抽十次');
  await game.until('确定');
  // Slows the network so that the back key falls between the request and its answer.
  game.network.latencyMs = 100;
  await game.tap('确定');
  GameUtil.onKeyDown({ key: 'Back' });
  await expectSettled(game);
  expect(game.sent(CmdCode.BULLET_GO2_EXCHANGE)).toHaveLength(1);
});

it('says that today’s draws don’t suffice before it leads to the mall', async () => {
  const game = await startInHall({ scenario: '230' });
  // Tickets enough for ten draws, so that the draws left are the only thing in the way.
  game.player.wallet.give({ id: props.TICKET.id, count: 70 });
  await game.open(ViewConstantVals.BULLETEGOGOGOLAYER);
  await game.until('10张抽十次');
  // Changes the client's copy of the page alone; the press is judged by it before anything is
  // sent.
  game.get(BulletGoGoGoMainSceneScript)['page'].leftCount = 7;
  await game.tap('10张抽十次');
  await game.until('抽奖次数不足');
});
