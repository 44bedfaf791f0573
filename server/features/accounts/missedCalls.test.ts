import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it.each([
  [50_000, true],
  [70_000, false],
])('tells a call of a minute again after %i ms: %s', (awayMs, isTold) => {
  const server = new TestServer();
  const { connection, player } = server.guest('ann');
  connection.closed();
  player.push(CmdCode.LABOUR_UNION_WBOSS_BEGIN, buildProto.BossBeginAlertResp, { secondsLeft: 60 });
  server.clock.advance(awayMs);
  const back = server.connect().logIn('ann').send(CmdCode.GAMEROOM_RECOMMEND);
  expect(back.heard().includes('LABOUR_UNION_WBOSS_BEGIN')).toBe(isTold);
});
