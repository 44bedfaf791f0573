/*
 * Plays the boat match as a client does, through commands, and checks the pages, the wallet and
 * the mails. Most tests get a fresh server from `start`, whose guest holds 100 horns, while the
 * last one sets up event 422. The clock is moved by hand to let seats run out and the event end.
 */
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/activity441';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { DAY_MS } from '@game/common/days';
import { activity441 } from '../features/events/activity441';
import { VETERAN } from '../scenarios/Scenario';
import { TestServer } from '../testing/TestServer';

const HORNS = { id: props.HORN.id, count: 100 };

function start() {
  const server = TestServer.bare({
    extraFeatures: [activity441],
    scenario: { ...VETERAN, activities: [441], props: [HORNS] },
  });
  const peer = server.guest();
  const page = () => peer.send(CmdCode.DWZB_MATCH_PAGE).take(CmdCode.DWZB_MATCH_PAGE, buildProto.MatchPage);
  const isRefused = () => peer.heard().includes('SERVER_ERROR');
  return {
    server,
    peer,
    page,
    // The comma sends the request first and then asks whether it was refused, so true means
    // accepted. `join` works alike.
    cheer: (team: number, count: number) =>
      !(peer.send(CmdCode.DWZB_MATCH_CHEER, buildProto.MatchCheerReq, { team, count }), isRefused()),
    join: (team: number) => !(peer.send(CmdCode.DWZB_MATCH_JOIN, buildProto.MatchJoinReq, { team }), isRefused()),
  };
}

it('answers the rank page’s second question, which names no boat, for the boat that the page shows', () => {
  const { peer } = start();
  const leaderOf = (team?: number) =>
    peer
      .send(CmdCode.DWZB_MATCH_RANK, buildProto.MatchRankReq, { team })
      .take(CmdCode.DWZB_MATCH_RANK, buildProto.MatchRankResp).ranks[0].nickname;
  const [green, red] = [leaderOf(1), leaderOf(2)];
  // Boat 2 was named last, so its leader must come back. If both boats had the same leader, this
  // would prove nothing.
  expect([green === red, leaderOf()]).toEqual([false, red]);
});

it('takes cheers for one boat only, and none that cost nothing', () => {
  const { cheer, peer } = start();
  // In turn: no horns, a negative number, a boat that doesn't exist, one horn more than he holds,
  // a valid cheer, and another boat after he has sided with boat 2.
  expect([cheer(2, 0), cheer(2, -5), cheer(4, 1), cheer(2, 101), cheer(2, 10), cheer(1, 1)]).toEqual([
    false,
    false,
    false,
    false,
    true,
    false,
  ]);
  // Only the accepted cheer took its 10 horns.
  expect(peer.player.wallet.count(HORNS.id)).toBe(90);
});

it('sells a seat for a day, which pays at once and raises each cheer', () => {
  const { server, peer, page, cheer, join } = start();
  const mine = () => page().red?.members.filter(({ me }) => me).length;
  const { wallet } = peer.player;
  const { score } = wallet;
  expect(join(2)).toBe(true);
  expect([wallet.tickets, wallet.score]).toEqual([VETERAN.tickets - 30, score + 30_000]);
  expect([join(2), join(1), mine()]).toEqual([false, false, 1]);
  const before = page().red!.cheer;
  cheer(2, 10);
  // Each horn counts 10 points, and the seat adds a fifth: 10 * 10 * 1.2 = 120.
  expect(page().red!.cheer - before).toBe(120);
  server.clock.advance(DAY_MS);
  expect([mine(), join(2), mine()]).toEqual([0, true, 1]);
});

it('always has a seat to sell, and shares the pool out when the event ends', () => {
  const { server, peer, page, cheer } = start();
  for (let hour = 0; hour < 48; hour++) {
    const { green, red, blue } = page();
    for (const team of [green, red, blue]) expect(team?.members.length).toBeLessThan(6);
    server.clock.advance(DAY_MS / 24);
  }
  peer.player.wallet.give({ ...HORNS, count: 10_000 });
  // The horns in hand are the limit, not the usual 999 at once.
  expect(cheer(3, 10_000)).toBe(true);
  const pool = page().blue!.prize;
  server.clock.advance(6 * DAY_MS);
  server.game.world.today();
  const [mail] = peer.player.record.mails.filter(({ title }) => title === '龙舟争霸排行奖励');
  const share = mail.awards.find(({ id }) => id === PropId.SCORE)!.count;
  // The others have cheered on until the end.
  expect(share).toBeGreaterThan(pool / 10);
  // First place takes a tenth of the final pool, which has grown since `pool` was read, but must
  // not have doubled.
  expect(share).toBeLessThan(pool / 5);
});

it('pays back the hours of a seat that the match no longer had', () => {
  const server = new TestServer({ scenario: { ...VETERAN, activities: [422], day: 7 } });
  const peer = server.guest();
  const { scenarios, calendar } = server.game.world;
  const [event] = calendar.activitiesOf(peer.player);
  // Leaves six hours of the event, so a seat for a day outlasts it by 18 hours. The 15 tickets
  // below pay for those.
  server.clock.advance((event.secondsLeft(peer.player) - 6 * 3600) * 1000);
  peer.send(CmdCode.DW23_MATCH_JOIN, buildProto.MatchJoinReq, { team: 1 });
  scenarios.cue('end the event', peer.player);
  calendar.today();
  const refunds = peer.player.record.mails.flatMap(({ awards }) => awards).filter(({ id }) => id === PropId.TICKET);
  expect(refunds).toEqual([{ id: PropId.TICKET, count: 15 }]);
});
