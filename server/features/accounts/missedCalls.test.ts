/*
 * Checks that a call missed while offline or on a hidden page is told again only while it still
 * runs.
 */
import { MINUTE_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

// The call lasts 60 seconds: after 50 there are 10 left to tell, after 70 none.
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

// The call lasts 600 seconds, or ten minutes, so five minutes on it still runs and fifteen minutes
// on it is over.
it.each([
  [5, true],
  [15, false],
])('calls a player on another device, %i minutes after a call on a hidden page: %s', (minutes, isTold) => {
  const server = new TestServer();
  const phone = server.guest('ann');
  phone.player.push(CmdCode.LABOUR_UNION_WBOSS_BEGIN, buildProto.BossBeginAlertResp, { secondsLeft: 600 });
  server.clock.advance(minutes * MINUTE_MS);
  phone.send(CmdCode.SERVER_HEART);
  const tablet = server.connect().logIn('ann').send(CmdCode.GAMEROOM_RECOMMEND);
  expect(tablet.heard().includes('LABOUR_UNION_WBOSS_BEGIN')).toBe(isTold);
});
