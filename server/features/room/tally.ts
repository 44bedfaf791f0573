/*
 * Turns events into entries of the shared tally, from which other features read their counts. Most
 * are added as they happen, but time at a seat is measured by a stopwatch that starts on entering
 * a room, ticks each second and is cancelled on leaving.
 */
import { PropId } from '@game/common/data/props';
import type { Player } from '../../accounts/Player';
import { Timers } from '../../core/Timers';
import { feature } from '../../feature';
import type { Seat } from '../../room/Seat';

const TICK_MS = 1000;
/** If more time passes between two ticks, the clock has leapt or the machine has slept. */
const LONGEST_TICK_MS = 5000;

/** Feeds the tally with days of logins and with all that happens at a seat. */
export const tally = feature('tally', ({ when, world }) => {
  const add = world.tally.add.bind(world.tally);
  const stopwatches = new Map<Seat, Timers>();

  function startStopwatch(seat: Seat): Timers {
    const timers = new Timers(world);
    let since = world.clock.now();
    timers.every(TICK_MS, () => {
      // Caps a leap: an hour between two ticks adds 5000 ms.
      const passed = Math.min(Math.round(world.clock.now() - since), LONGEST_TICK_MS);
      // Moved on even if the player is absent, or his absence would be added at the first tick
      // after his return.
      since = world.clock.now();
      if (!seat.isPresent) return;
      const place = { room: seat.room.placeId };
      if (seat.holds.isAwayFromSea) add(seat.player, 'awayMs', passed, place);
      add(seat.player, 'playedMs', passed, place);
    });
    return timers;
  }

  function countDay(player: Player): void {
    // Logging in again on the same day finds a count of one and adds nothing.
    if (world.tally.count(player, 'day', 'loginDays') === 0) add(player, 'loginDays');
  }

  when('login', countDay);
  // A player who stays past midnight is there on the new day, too.
  when('dayBegins', () => world.accounts.online.forEach(countDay));

  // A seat may enter again while its stopwatch runs; a second one would count its time twice.
  when('enterRoom', seat => stopwatches.has(seat) || stopwatches.set(seat, startStopwatch(seat)));
  when('leaveRoom', seat => {
    stopwatches.get(seat)?.cancelAll();
    stopwatches.delete(seat);
  });

  when('fire', ({ player, room, holds }, { price }) => {
    const place = { room: room.placeId };
    if (holds.isAwayFromSea) add(player, 'shotsAway', 1, place);
    add(player, 'shots', 1, place);
    // A shot that isn't paid in beans adds a stake of 0.
    add(player, 'stakes', price.find(({ id }) => id === PropId.SCORE)?.count ?? 0, place);
  });

  when('caught', ({ player, room }, haul) => {
    for (const { fish, score } of haul.fish) {
      const circumstances = { room: room.placeId, kind: fish.species.kind };
      add(player, 'catches', 1, circumstances);
      // An uncredited haul still counts as catches, but not as winnings.
      if (haul.isCredited) add(player, 'winnings', score, circumstances);
    }
  });

  when('experience', (player, amount) => add(player, 'experience', amount));
  when('walletChanged', (player, way, { id, count }) => {
    // The way itself names the measure, and the prop's id becomes its kind.
    if (way !== 'discarded') add(player, way, count, { kind: id });
  });
});
