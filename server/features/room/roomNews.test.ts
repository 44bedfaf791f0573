/*
 * Makes twelve catches without moving the test's clock on, so the marquee's allowance regains
 * nothing and only the three lines it grants at once go out.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('tells of no more catches than a marquee can run, so that the operator is heard', () => {
  const server = new TestServer();
  const peer = server.guest().enterRoom();
  server.roll = 0;
  for (let i = 0; i < 12; i++) peer.fire(i).hit(i, peer.seat.room.spawner.release(70, [0], 30)[0].id);
  expect(peer.takeAll(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage)).toHaveLength(3);
});
