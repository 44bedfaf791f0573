import { expect, it } from 'vitest';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature, type Kit } from '../feature';
import { TestServer } from '../testing/TestServer';
import { claims } from './claims';
import { draw } from './draw';
import { exchange } from './exchange';
import { rank } from './rank';
import { signIn } from './signIn';

const DAY = 24 * 3_600_000;
const { ACT_NQJYZ_AWARD: command, ACT_NQJYZ_INFO: page } = CmdCode;
const lamps = (count: number) => [{ id: PropId.LAMP, count }];
const diamonds = (count: number) => [{ id: PropId.DIAMOND, count }];

function start<Family>(declare: (kit: Kit) => Family) {
  let family!: Family;
  const server = TestServer.bare({ extraFeatures: [feature('event', kit => (family = declare(kit)))] });
  const peer = server.guest();
  /** Sends the command and tells how many lamps the player owns, or that it was refused. */
  const ask = (param = 0) =>
    peer.send(command, buildProto.CmOneIntParamReq, { param }).heard().includes('SERVER_ERROR')
      ? 'refused'
      : peer.player.wallet.count(PropId.LAMP);
  return { server, peer, family, ask };
}

it('claims pay a reached goal once, and again the next day when they are daily', () => {
  const goals = [1, 9].map(need => ({ id: need, need, awards: lamps(2) }));
  const { server, peer, family, ask } = start(kit =>
    claims(kit, { command, goals, daily: true, progress: player => player.level }),
  );
  expect([ask(9), ask(5), ask(1), ask(1)]).toEqual(['refused', 'refused', 2, 'refused']);
  expect(family.rows(peer.player).map(row => row.status)).toEqual([3, 2]);
  server.clock.advance(DAY);
  expect(ask(1)).toBe(4);
});

it('a sign-in calendar moves on one day at a time', () => {
  const { server, peer, ask } = start(kit => signIn(kit, { command, page, days: [lamps(1), lamps(2), lamps(3)] }));
  expect([ask(), ask()]).toEqual([1, 'refused']);
  server.clock.advance(3 * DAY);
  expect(
    peer
      .send(page)
      .take(page, buildProto.CmSignPage)
      .signInfo.map(day => day.state),
  ).toEqual([2, 1, 0]);
  expect([ask(), ask()]).toEqual([3, 'refused']);
});

it('an exchange keeps to its limit and takes nothing when a part of the cost is missing', () => {
  const offers = [
    { id: 1, cost: diamonds(10), awards: lamps(1), limit: 2 },
    { id: 2, cost: [...diamonds(10), { id: PropId.HAMMER, count: 1 }], awards: lamps(1) },
  ];
  const { peer, ask } = start(kit => exchange(kit, { command, offers }));
  expect([ask(2), ask(1), ask(1), ask(1)]).toEqual(['refused', 1, 2, 'refused']);
  expect(peer.player.wallet.count(PropId.DIAMOND)).toBe(30);
});

it('a draw charges for each time and picks by weight', () => {
  const pool = [
    { ...lamps(1)[0], weight: 3 },
    { ...lamps(100)[0], weight: 1 },
  ];
  const { server, ask } = start(kit => draw(kit, { command, cost: diamonds(10), pool }));
  server.roll = 0.74;
  expect([ask(0), ask(6), ask(3)]).toEqual(['refused', 'refused', 3]);
  server.roll = 0.76;
  expect(ask(1)).toBe(103);
});

it('a board ranks a player among its rivals, also beyond its last row', () => {
  const { peer, family } = start(kit =>
    rank(kit, { measure: player => player.wallet.tickets, rivals: [50, 900, 300], size: 2 }),
  );
  expect(family(peer.player)).toMatchObject({ top: [{ value: 900 }, { value: 300 }], own: { rank: 3, value: 100 } });
});
