/*
 * Tries both directions for each seed: damaged frames into the client, in the hall and in the
 * room, and damaged frames into the server from a scripted player. Each case warms up a game of
 * its own, lets a vandal study the frames recorded for its receiver, and then alternates bursts
 * with time to react. Each ends by proving that the real client can still take a seat and shoot.
 */
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { MessageUtil } from '@game/client/mesgutil/MessageUtil';
import { Node } from '@game/engine';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { describe, expect, test } from 'vitest';
import { type Game, startGame } from '../harness';
import { pass } from './hand';
import { Monkey } from './Monkey';
import { SEEDS } from './seeds';
import { Vandal } from './Vandal';
import { HALL, makeFor, proveThatItPlays, ROOM, stepTowards } from './ways';

/**
 * Sent in bursts of 50, this makes 200 rounds.
 */
const FRAMES = 10_000;
const BURST = 50;
const MOST_NODES = 30_000;
/** A body or a text that can't be read, and what the client reports in words of its own. Not so a throw elsewhere. */
const COMPLAINT = /MessageCodec|JSON\.parse|parseRecord|parseList|^(?![^]*\n\s+at )/;

/** Some minutes of play leave sound frames of many kinds on the wire. */
async function warmUp(seed: number): Promise<Game> {
  const game = await startGame({ seed, robots: true, director: true });
  await game.boot();
  // Proves the game before any trouble begins, so that a later failure isn't due to a game that
  // never played.
  await proveThatItPlays(game);
  // Two minutes on the game's clock, plus the recovery at the end of play.
  await new Monkey(game).play(120_000);
  return game;
}

/**
 * The cut makes the client log in again, which replaces what damaged frames made it believe.
 */
async function reconnectAndMakeFor(game: Game, scene: string): Promise<void> {
  game.cut();
  await pass(1000);
  await makeFor(game, scene);
}

describe.each(SEEDS)('ten thousand damaged frames, seed %i', { timeout: 600_000 }, seed => {
  test.each([HALL, ROOM])('leave the client playable, in the scene %s', async scene => {
    const game = await warmUp(seed);
    const vandal = new Vandal();
    // Reaches the scene before complaints are tolerated, so one on the way there still counts.
    await makeFor(game, scene);
    game.log.tolerate(COMPLAINT);
    vandal.study(game.network.incoming);
    // Handed over directly and not through the socket, because the vandal looks for the decoding
    // as soon as the call returns.
    vandal.learnTypes(bytes => HandleMsgPack.getHandleMsgPack().fire(MessageUtil.read(bytes) ?? undefined));

    for (let sent = 0; sent < FRAMES; sent += BURST) {
      for (let i = 0; i < BURST; i++) game.network.socket.inject(vandal.next());
      await pass(500);
      expect(Node.liveCount).toBeLessThan(MOST_NODES);
      // One touch per round closes what the frames may have opened or leads back, without
      // insisting on arrival.
      await stepTowards(game, scene);
      // The client believes a lie that is well formed, until the server tells it everything anew.
      if (game.scene !== scene) await reconnectAndMakeFor(game, scene);
    }

    await reconnectAndMakeFor(game, ROOM);
    await proveThatItPlays(game);
  });

  test('leave the server whole, and the player opposite at play', async () => {
    const game = await warmUp(seed);
    await makeFor(game, ROOM);
    game.log.tolerate(/^No feature answers/);
    const vandal = new Vandal();
    const peer = new ScriptedPeer(game.server).register('vandal').logIn('vandal').enterRoom();
    // Outgoing frames are the ones that the server reads.
    vandal.study(game.network.outgoing);
    vandal.learnTypes(bytes => peer.connection.receive(bytes));

    for (let sent = 0; sent < FRAMES; sent += BURST) {
      // Restores the session before the seat, so that the next burst comes from a seated player
      // again.
      if (!peer.player.session) peer.logIn('vandal');
      if (!game.world.rooms.seatOf(peer.player)?.isPresent) peer.enterRoom();
      for (let i = 0; i < BURST; i++) peer.connection.receive(vandal.next());
      await pass(200);
      // Throws if the real player can no longer reach the room, so harm to him shows in the round
      // that did it.
      await makeFor(game, ROOM);
    }

    const amounts = game.world.accounts.players.flatMap(({ record }) => [
      record.bank,
      record.experience,
      ...Object.values(record.props),
    ]);
    // An amount such as -1, 0.5 or 2 ** 53 would stay in the list and be shown.
    expect(amounts.filter(amount => !Number.isSafeInteger(amount) || amount < 0)).toEqual([]);
    await proveThatItPlays(game);
  });
});
