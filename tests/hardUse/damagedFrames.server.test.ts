/*
 * Sends damaged frames to the server from a scripted player's connection, while the real client
 * plays in the room. After each burst the client must still find its way there, and at the end the
 * amounts in all accounts are checked.
 */
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { TestServer } from '@game/server/testing/TestServer';
import { expect, test } from 'vitest';
import { BURST, FRAMES, warmUp } from './damage';
import { pass } from './hand';
import { SEEDS } from './seeds';
import { Vandal } from './Vandal';
import { makeFor, proveThatItPlays, ROOM } from './ways';

/** The commands of an event are refused unless it runs. */
const EVENTS = new TestServer().game.world.calendar.activities.map(({ type }) => type);

test.each(SEEDS)(
  'ten thousand damaged frames leave the server whole, and the player opposite at play, seed %i',
  { timeout: 600_000 },
  async seed => {
    const game = await warmUp(seed, { activities: EVENTS, season: 6 });
    await makeFor(game, ROOM);
    game.log.tolerate(/^No feature answers/);
    const vandal = new Vandal();
    const peer = new ScriptedPeer(game.server).register('vandal').logIn('vandal').enterRoom();
    // The server is the receiver here, so the samples are what the client sent.
    vandal.study(game.network.outgoing);
    vandal.learnTypes(bytes => peer.connection.receive(bytes));

    for (let sent = 0; sent < FRAMES; sent += BURST) {
      // A damaged frame may have ended the session or the stay. Login comes first, since the seat
      // belongs to a logged-in player.
      if (!peer.player.session) peer.logIn('vandal');
      if (!game.world.rooms.seatOf(peer.player)?.isPresent) peer.enterRoom();
      for (let i = 0; i < BURST; i++) peer.connection.receive(vandal.next());
      await pass(200);
      await makeFor(game, ROOM);
    }

    const amounts = game.world.accounts.players.flatMap(({ record }) => [
      record.bank,
      record.experience,
      ...Object.values(record.props),
    ]);
    // Refuses fractions, NaN, negative amounts and those beyond 2 ** 53 - 1; zero passes.
    // Comparing the filtered list makes a failure show the amounts themselves.
    expect(amounts.filter(amount => !Number.isSafeInteger(amount) || amount < 0)).toEqual([]);
    await proveThatItPlays(game);
  },
);
