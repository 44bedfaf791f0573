import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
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
  expect(offers).toMatchObject([{ toolItem: [{ count: 34_000 }, { count: 68 }] }]);
});
