/*
 * Sends damaged frames to the client and then proves by touches that it still plays. One test
 * opens views of events in turn and aims at the commands that each view adds; the other plays for
 * a while first and then sends a long stream in the hall or the room. Both reconnect before the
 * final proof, so that it starts from what the server says.
 */
import type { Samples } from '@game/assets/Sample';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { MessageUtil } from '@game/client/mesgutil/MessageUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { Node } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { describe, expect, test } from 'vitest';
import { type Game, startGame } from '../harness';
import { BURST, FRAMES, warmUp } from './damage';
import { pass } from './hand';
import { oneIn, SEEDS } from './seeds';
import { Vandal } from './Vandal';
import { HALL, makeFor, proveThatItPlays, ROOM, stepTowards } from './ways';

const MOST_NODES = 30_000;
/** How many bursts of frames each open view gets. */
const BURSTS = 5;
const SMALL_BURST = 10;
/**
 * What the client may report: a body or a text that can't be read, or words of its own. A throw elsewhere is a fault.
 */
const COMPLAINT = /MessageCodec|JSON\.parse|parseRecord|parseList|^(?![^]*\n\s+at )/;

async function reconnectAndMakeFor(game: Game, scene: string): Promise<void> {
  game.cut();
  await pass(1000);
  await makeFor(game, scene);
}

/**
 * Goes past the network straight to the client's handler, so that decoding happens during the
 * call, as learnTypes requires.
 */
const handle = (bytes: Uint8Array) => HandleMsgPack.getHandleMsgPack().fire(MessageUtil.read(bytes) ?? undefined);

/**
 * Gathers the samples that the files export into one flat list.
 */
const samples = Object.values(
  import.meta.glob<Samples>('/assets/fish/{activity,Season}/**/samples.{ts,tsx}', { import: 'samples', eager: true }),
).flatMap(file => Object.values(file));
/**
 * The test waits in the hall, so samples meant for the room are left out. Of the rest, those at
 * index 1, 8, 15 and so on are taken, unless the run asks for more.
 */
const eventViews = oneIn(
  7,
  samples.filter(({ view, scene }) => view && scene !== ROOM),
);

test.each(SEEDS)('damaged frames to open views of events leave the client playable, seed %i', async seed => {
  const game = await startGame({ seed, scenario: { ...VETERAN, season: 6 } });
  await game.login();
  await game.goTo(HALL);
  game.log.tolerate(COMPLAINT);
  const ofTheHall = new Vandal();
  // Learnt with no event view open yet. These commands are then skipped for each view, which
  // leaves those that the view itself reads.
  ofTheHall.learnTypes(handle);
  const soundFrames = [...game.network.incoming];

  for (const { view, data } of eventViews) {
    // Marks the place in the record, so that the frames that arrive after opening can be told from
    // earlier ones.
    const before = game.network.incoming.length;
    void PopLayerManger.popView(view!, data?.());
    await pass(1000);
    const replies = game.network.incoming.slice(before);
    const vandal = new Vandal();
    // A view that got no answer is studied with the frames from before.
    vandal.study(replies.length > 0 ? replies : soundFrames);
    // Must happen while the view is open, since its listeners are what is sought.
    vandal.learnTypes(handle, ofTheHall);
    // Five bursts of ten make 50 frames for a view. One that adds no commands gets none.
    for (let burst = 0; vandal.hasTargets && burst < BURSTS; burst++) {
      for (let i = 0; i < SMALL_BURST; i++) game.network.socket.inject(vandal.next());
      await pass(200);
    }
    PopLayerManger.closeAllPopView();
    await pass(300);
    game.log.check();
  }

  await reconnectAndMakeFor(game, ROOM);
  await proveThatItPlays(game);
});

describe.each(SEEDS)('ten thousand damaged frames, seed %i', { timeout: 600_000 }, seed => {
  test.each([HALL, ROOM])('leave the client playable, in the scene %s', async scene => {
    const game = await warmUp(seed);
    const vandal = new Vandal();
    await makeFor(game, scene);
    game.log.tolerate(COMPLAINT);
    vandal.study(game.network.incoming);
    vandal.learnTypes(handle);

    // 10,000 frames in bursts of 50 make 200 rounds, with half a second of game time after each.
    for (let sent = 0; sent < FRAMES; sent += BURST) {
      for (let i = 0; i < BURST; i++) game.network.socket.inject(vandal.next());
      await pass(500);
      // Checked in each round, so that nodes piling up are noticed early.
      expect(Node.liveCount).toBeLessThan(MOST_NODES);
      await stepTowards(game, scene);
      // The client believes a lie that is well formed, until the server tells it everything anew.
      if (game.scene !== scene) await reconnectAndMakeFor(game, scene);
    }

    // The proof needs the room, even when the frames were sent in the hall.
    await reconnectAndMakeFor(game, ROOM);
    await proveThatItPlays(game);
  });
});
