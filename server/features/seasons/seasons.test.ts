/*
 * Plays through the seasons feature with scripted players on a test server whose clock moves only
 * when a test moves it. One group of tests follows a season code from its request to the next
 * login or the next turn. Another spends a horn and then breaks the player's stay in several ways,
 * counting the horns left to show whether the fish was called again. The last tests leap the
 * calendar by a whole turn.
 */
import { SEASONS } from '@game/common/data/seasons';
import { DAY_MS } from '@game/common/days';
import { props } from '@game/common/props/seasons';
import { buildProto, CmdCode } from '@game/common/proto';
import { md5 } from '@game/common/md5';
import { expect, it } from 'vitest';
import { SEASON_ROOM_IDS } from '../../families/season';
import { FINCH_ROOM } from '../../families/symbolRooms';
import { SEAT_KEPT_MS } from '../../room/Rooms';
import type { Seat } from '../../room/Seat';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';

it.each([
  ['a login', 3, {}],
  ['a login that the client begins by itself', 3, { isUnasked: true }],
  ['the return of a lost line', 2, { isReturn: true }],
])('a season that was asked for by its code begins with the next visit: %s leads to season %i', (_how, next, by) => {
  // The player starts in season 2, so a result of 3 can come only from the wish, and 2 means that
  // the wish still waits. The wish is used up in the `newVisit` hook, which the return of a lost
  // line must not set off.
  const server = new TestServer({ scenario: { season: 2 } });
  const ann = server.guest('ann');
  ann.send(CmdCode.EXCHANGE_CODE, buildProto.GetRadPacketReq, { radPacketCoding: 'SEASON3' });
  ann.connection.closed();
  server.connect().send(CmdCode.LOGINSERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginMobileReq, {
    szAccounts: 'ann',
    szPassword: md5('secret'),
    ...by,
  });
  expect(server.game.world.calendar.seasonOf(ann.player)?.id).toBe(next);
});

const [serverId] = SEASON_ROOM_IDS;
const kindsAt = ({ room }: Seat) => room.sea.fish.map(({ species }) => species.kind);

it.each([
  ['another room has turned him away', (ann: ScriptedPeer) => ann.logInToRoom(FINCH_ROOM.serverId).refusal(), 0],
  ['his line was lost for long', (ann: ScriptedPeer) => ann.connection.closed(), SEAT_KEPT_MS],
  ['his line has died without a word', () => {}, SEAT_KEPT_MS],
])('a fish that a horn has called is there again after %s, and costs no second horn', (_why, part, awayMs) => {
  // Two horns make a second call visible: one call leaves 1 in the wallet, two would leave 0.
  const server = new TestServer({ scenario: { season: 2, props: [{ id: props.HORN.id, count: 2 }] } });
  const ann = server.guest('ann').enterRoom(serverId);
  // Entering calls nothing. The horn is spent on the first shot, so the sea must still be empty
  // here.
  expect(kindsAt(ann.seat)).toEqual([]);
  const called = kindsAt(ann.fire(1).seat);
  expect(SEASONS[1].fish).toContain(called[0]);

  part(ann);
  server.clock.advance(awayMs);
  const { seat, player } = server.guest('ann').enterRoom(serverId).fire(2);
  expect([kindsAt(seat), player.wallet.count(props.HORN.id)]).toEqual([called, 1]);
});

it('a fish that a horn has called swims past no hidden page', () => {
  const server = new TestServer({ scenario: { season: 2, props: [{ id: props.HORN.id, count: 2 }] } });
  const ann = server.guest('ann').enterRoom(serverId).fire(1);
  const [called] = kindsAt(ann.seat);
  server.clock.advance(SEAT_KEPT_MS);
  // The fish has left the sea while the page sent nothing. Without this check the last one could
  // pass with a fish that had never gone.
  expect(kindsAt(ann.seat)).not.toContain(called);
  // A message after the long silence shows that the page is back, and the paid fish is released
  // again.
  ann.send(CmdCode.TIME_SYN);
  expect([kindsAt(ann.seat).includes(called), ann.player.wallet.count(props.HORN.id)]).toEqual([true, 1]);
});

it('a fish that has swum past its player is not called again by a reload', () => {
  const server = new TestServer({ scenario: { season: 2, props: [{ id: props.HORN.id, count: 2 }] } });
  const ann = server.guest('ann').enterRoom(serverId).fire(1);
  const { sea } = ann.seat.room;
  // Empties the sea while the player is present, so the fish counts as having swum past him.
  sea.clear();
  ann.connection.closed();
  // No time has passed, so he returns to his kept seat. That seat has had its call, and the shot
  // therefore spends no second horn.
  const { player } = server.guest('ann').enterRoom(serverId).fire(2);
  expect([sea.fish.length, player.wallet.count(props.HORN.id)]).toEqual([0, 1]);
});

/** A player in a season's room, and the way into the next turn. */
function startOfTurn() {
  const server = new TestServer({ scenario: undefined });
  const { calendar, clock } = server.game.world;
  const ann = server.guest('ann').enterRoom(serverId);
  // Leaps the full length of the turn, not just what is left of it, so the clock passes the turn's
  // end from whatever day it stands on.
  return { server, ann, calendar, goOn: () => clock.leap(calendar.seasonTurn().days * DAY_MS) };
}

it('the fish of a season that has ended come no more, even to a player who still sits in its room', () => {
  const { ann, calendar, goOn } = startOfTurn();
  const { room } = ann.seat;
  // Must stay a function: it's asked once before the leap and again after it, and the answers
  // differ.
  const fishOfTheTurn = () => SEASONS.find(({ id }) => id === calendar.seasonOf()?.id)!.fish;
  const former = fishOfTheTurn();
  goOn();
  for (let visit = 0; visit < 20; visit++) room.world.rooms.guests.sendNext(room);
  const kinds = room.sea.fish.map(({ species }) => species.kind);
  // An empty sea would pass the next check without proving anything.
  expect(kinds).not.toEqual([]);
  // A kind that belongs to both seasons may still come.
  expect(kinds.filter(kind => former.includes(kind) && !fishOfTheTurn().includes(kind))).toEqual([]);
});

it('a season that was asked for in one turn doesn’t begin in the next', () => {
  const { server, ann, calendar, goOn } = startOfTurn();
  const wished = SEASONS.findLast(({ id }) => id !== calendar.seasonOf()?.id)!;
  const code = { radPacketCoding: `SEASON${wished.id}` };
  ann.send(CmdCode.EXCHANGE_CODE, buildProto.GetRadPacketReq, code);
  // The letter proves that the code was accepted. Had it been refused, the final check would pass
  // for the wrong reason.
  expect(ann.player.record.mails.map(({ title }) => title)).toContain('赛季变更');
  goOn();
  server.guest('ann');
  expect(calendar.seasonOf(ann.player)).toBe(calendar.seasonOf());
});
