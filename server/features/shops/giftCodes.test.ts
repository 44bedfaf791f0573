/*
 * Types both gift codes as a guest and checks that the activity stays listed after the first and
 * disappears after the second, which is typed in lower case to show that case doesn't matter.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('leads to the gift codes for as long as one is left to type', () => {
  const server = new TestServer({ scenario: { activities: [500] } });
  const peer = server.guest();
  const isListed = () => server.game.world.calendar.activitiesOf(peer.player).length > 0;
  const type = (radPacketCoding: string) =>
    peer.send(CmdCode.EXCHANGE_CODE, buildProto.GetRadPacketReq, { radPacketCoding });
  const before = isListed();
  type('FISH888');
  const between = isListed();
  type('sea666');
  expect([before, between, isListed()]).toEqual([true, true, false]);
});
