import { CLOSEGAMECODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('announces a noble who comes online, and not again when only his line has broken', () => {
  const server = new TestServer({ scenario: 'noble' });
  const witness = server.guest('witness');
  server.guest('duke');
  server.connect().logIn('duke');
  expect(witness.takeAll(CmdCode.NOBLE_NOTICE, buildProto.NobleNoticeRes)).toHaveLength(1);
});

it('leaves a noble the time to lock the chair opposite whenever it gets free', () => {
  const server = new TestServer({ scenario: 'noble', robots: true });
  const { seat } = server.guest('duke').enterRoom();
  const secondsAlone = () => {
    let seconds = 0;
    for (; !seat.opposite; seconds++) server.clock.advance(1000);
    return seconds;
  };
  const first = secondsAlone();
  const guest = server.guest('guest').enterRoom();
  expect(seat.opposite?.player).toBe(guest.player);
  guest.send(CLOSEGAMECODE);
  expect([first, secondsAlone()]).toEqual([15, 15]);
});
