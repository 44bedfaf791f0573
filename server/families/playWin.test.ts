import { expect, it } from 'vitest';
import { TestServer } from '../testing/TestServer';

it.each(['play earthGod', 'play luckyCarp', 'play drillingBit', 'link the monk’s beads', 'start the hero’s match-3'])(
  'counts what the player gets after the cue "%s" as won by fishing',
  cue => {
    const server = new TestServer();
    const { world } = server.game;
    const { player } = server.guest().enterRoom();
    const before = player.wallet.score;
    world.scenarios.cue(cue, player);
    world.rooms.leave(player);
    const won = player.wallet.score - before;
    expect(won).toBeGreaterThan(0);
    expect(world.tally.count(player, 'day', 'winnings')).toBe(won);
  },
);
