/*
 * Tests what a stay in a room earns: the awards for minutes played in a day, and a newcomer's
 * first draw from his pool. The tests drive a scripted guest against a test server whose clock and
 * dice they set, so a wait of minutes or a whole day is one call.
 */
import { GuideKind } from '@game/common/data/guides';
import { experienceAt } from '@game/common/data/levels';
import { PropId, score } from '@game/common/data/props';
import { CLOSEGAMECODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { freshGuide } from '../../families/guidance';
import { land } from '../../room/catches';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';

const GOLDEN_DRAGON = 24;
const DAY_MS = 86_400_000;

/**
 * Sends nothing itself: the page must already have come from the server, as it does when the guest
 * enters a room.
 */
const pageOf = (peer: ScriptedPeer) => peer.take(CmdCode.ONLINE_AWARD_PAGE, buildProto.OnlineAwardPageInfoResp);
const claim = (peer: ScriptedPeer, minutes: number) =>
  peer
    .send(CmdCode.ONLINE_AWARD_PRIZE, buildProto.OnlineAwardPrizeReq, { minutes })
    .take(CmdCode.ONLINE_AWARD_PRIZE, buildProto.OnlineAwardPrizeResp);

it('adds up the day’s time in rooms, but not that in the hall, and pays each step once a day', () => {
  const server = new TestServer();
  const peer = server.guest().enterRoom();
  server.clock.advance(40_000);
  // The 40 seconds before this count and the ten minutes in the hall after it don't, so 20 of the
  // first step's 60 seconds are left.
  peer.send(CLOSEGAMECODE).heard();
  server.clock.advance(600_000);
  expect(pageOf(peer.enterRoom()).leftSeconds).toBe(20);

  server.clock.advance(20_000);
  // The order matters: five minutes are not reached yet, one minute pays, and the same step asked
  // for again pays nothing.
  expect([claim(peer, 5), claim(peer, 1), claim(peer, 1)].map(({ award }) => award?.count)).toEqual([
    undefined,
    1000,
    undefined,
  ]);

  peer.send(CLOSEGAMECODE).heard();
  server.clock.advance(DAY_MS);
  expect(pageOf(peer.enterRoom())).toMatchObject({ leftSeconds: 60 });
});

it('lists the beans that an event doubles as it pays them', () => {
  const server = new TestServer({ scenario: { activities: [425] } });
  const peer = server.guest().enterRoom();
  const counts = pageOf(peer).itemList.map(({ itemCount }) => itemCount);
  expect(counts).toEqual([2000, 6000, 30, 1, 15, 60_000]);
  server.clock.advance(60_000);
  expect(claim(peer, 1).award).toEqual(score(counts[0]));
});

it('mails the steps that were reached and not claimed, and counts anew for a player who stays past midnight', () => {
  const server = new TestServer();
  const peer = server.guest().enterRoom();
  server.clock.advance(300_000);
  pageOf(peer);
  server.game.world.scenarios.cue('end the day', peer.player);
  server.clock.advance(10_000);
  // One award holds the sum of the unclaimed steps: without the event they pay half of 2000 and
  // 6000, and 1000 + 3000 = 4000.
  expect(peer.player.record.mails.flatMap(({ awards }) => awards)).toContainEqual({ id: PropId.SCORE, count: 4000 });
  expect(pageOf(peer).leftSeconds).toBeLessThanOrEqual(60);
});

it.each([
  [1, PropId.SPAR],
  [2, PropId.BRASS_MISSILE],
])(
  'gives a newcomer’s first draw from stage %i of his pool the prize %i: only the first is the guide’s, which opens on it',
  (stage, id) => {
    const server = new TestServer();
    const peer = server.guest().enterRoom();
    const { player, seat } = peer;
    player.record.experience = experienceAt(10);
    player.record.guide = freshGuide(GuideKind.mainList);
    player.wallet.give({ id: PropId.DIAMOND, count: 10 });
    for (const dragon of seat.room.spawner.release(GOLDEN_DRAGON, [0, 0, 0, 0, 0]))
      land(seat, { id: 0, multiple: 1000, power: 1 }, [dragon]);
    const pool = peer.send(CmdCode.JU_BAO_PEN_INFO).take(CmdCode.JU_BAO_PEN_INFO, buildProto.JuBaoPenUserInfo);
    expect(pool.hightLightStages).toEqual([1]);
    // Fixed only after the dragons have landed, so both cases draw with the same roll and only the
    // stage can make their prizes differ.
    server.roll = 0;
    const { winId } = peer
      .send(CmdCode.JU_BAO_PEN_RAFFLE, buildProto.JuBaoPenRaffleReq, { stage })
      .take(CmdCode.JU_BAO_PEN_RAFFLE, buildProto.JuBaoPenRaffleResp);
    expect(winId).toBe(id);
  },
);
