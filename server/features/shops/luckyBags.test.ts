/*
 * Checks when lucky bags reach a player: an offer that a lost line swallowed comes again when the
 * payer returns, and the system's bag waits until a boss fight is over.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { range } from '@game/common/range';
import { expect, it } from 'vitest';
import { land } from '../../room/catches';
import { TestServer } from '../../testing/TestServer';

it.each([
  ['breaks before anybody else is there', ['pay', 'lose', 'join']],
  ['had died without a word', ['join', 'pay', 'lose']],
] as const)('offers a lucky bag again to a payer whose line %s', (_how, course) => {
  const server = new TestServer({ scenario: 'luckyBags' });
  const payer = server.guest('payer').enterRoom();
  const steps = {
    pay: () => server.post('/index.php/Pay/Getorder/order.php', { userid: `${payer.player.id}`, paymoney: '68' }),
    lose: () => payer.connection.closed(),
    join: () => server.guest('friend').enterRoom(),
  };
  for (const step of course) steps[step]();
  const back = server.guest('payer').enterRoom();
  const offers = back.takeAll(CmdCode.GAME_SERVER_RED_PACK_SEND_REQ, buildProto.GameServerRedPackRuleResp);
  // Exactly one offer may arrive. For 68 yuan it holds 68 × 500 = 34,000 beans and 68 diamonds.
  expect(offers).toMatchObject([{ toolItem: [{ count: 34_000 }, { count: 68 }] }]);
});

it('sends the system’s own bag, which opens by itself, with the first catch after a fight', () => {
  const peer = new TestServer().guest().enterRoom();
  const { seat } = peer;
  const { sea, spawner } = seat.room;
  const boss = spawner.releaseBoss({ kind: FISHNAMETYPE.OCTOPUS, onHit: () => {} });
  function catchFish(count: number): boolean {
    for (const _fish of range(1, count)) land(seat, { id: 0, multiple: 10, power: 1 }, spawner.release(1, [0]));
    return peer.heard().includes('GAME_SERVER_RED_PACK_INFO');
  }
  // The count stops at 999 during the fight, because the catch that would make it 1000 isn't
  // counted. So even 1001 catches bring no bag.
  expect(catchFish(1001)).toBe(false);
  sea.remove(boss);
  // With the boss gone, the next catch is number 1000 and brings the bag; number 1001 brings none.
  expect([catchFish(1), catchFish(1)]).toEqual([true, false]);
});
