/*
 * Tests two events that depend on a long absence, on a server whose clock leaps ahead. One test
 * asks whether the welcome may pop up next to other events, and the other follows the day number
 * of a friend's return. Both need a visit before the leap, since an absence is counted from the
 * last one.
 */
import { RETURN_ACTIVITY } from '@game/common/data/welcomeGifts';
import { DAY_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

const FIRST_CHARGE = 346;
/** This event stands for an advert, and lasts longer than the player is away. */
const LASTING = 110;
const FRIENDS_RETURN = 426;

it.each([
  ['follows an advert once the first charge no longer comes unasked', [], 1],
  ['leaves its place to an advert while the first charge comes, too', [FIRST_CHARGE], 0],
])('the welcome after a long absence %s', (_what, others, canPop) => {
  const server = new TestServer({ scenario: { activities: [RETURN_ACTIVITY, LASTING, ...others] } });
  const { calendar, clock } = server.game.world;
  Object.assign(calendar.activities.find(({ type }) => type === LASTING)!.plan, { greets: true });
  // Each call is a whole visit: log in, ask, leave. Closing the connection matters, because the
  // next login must find the player gone.
  const answer = () => {
    const peer = server.guest().send(CmdCode.OLD_USER_RETURN_OPEN_PAGE);
    const reply = peer.take(CmdCode.OLD_USER_RETURN_OPEN_PAGE, buildProto.ActCanPopResp);
    peer.connection.closed();
    return reply.canPop;
  };
  // The first visit has no absence behind it. It also sets the day from which the 60 days are
  // counted.
  expect(answer()).toBe(0);
  clock.leap(60 * DAY_MS);
  expect(answer()).toBe(canPop);
});

it.each([
  ['a week to a player who has been away for long', 60, 7],
  ['to nobody who was there last week', 7, 0],
])('a friend’s return is an event, %s', (_what, daysAway, daysLong) => {
  const server = new TestServer({ scenario: { activities: 'calendar' } });
  const { calendar, clock } = server.game.world;
  const event = calendar.activities.find(({ type }) => type === FRIENDS_RETURN)!;
  const visit = () => {
    const { player, connection } = server.guest();
    connection.closed();
    return player;
  };
  visit();
  clock.leap(daysAway * DAY_MS);
  const player = visit();
  const days = Array.from({ length: 50 }, () => {
    // The number is read before the leap, so the list begins with the day of the return itself.
    const day = event.dayOf(player);
    clock.leap(DAY_MS);
    return day;
  });
  // Days outside the event are dropped, and the others must count up from 1: 1 to 7 after 60 days
  // away, and an empty list after 7.
  expect(days.filter(day => day > 0)).toEqual(Array.from({ length: daysLong }, (_, index) => index + 1));
});
