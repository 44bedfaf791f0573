/*
 * Plays a fight against one big fish with two players: the hero shoots and leaves, and the
 * latecomer still finds the fish, then sees it gone three minutes later. The prize must reach the
 * hero by mail, though his socket has long been closed.
 */
import { PropId, score } from '@game/common/data/props';
import { MINUTE_MS } from '@game/common/days';
import { expect, it } from 'vitest';
import { ClubRoom } from '../features/clubs/clubs/Clubs';
import { TestServer } from '../testing/TestServer';

it.each([
  ['the world boss', 'worldBoss', ClubRoom.WORLD_BOSS, '世界BOSS奖励', score(250_000)],
  ['a club’s boss', 'bossWar', ClubRoom.BOSS_WAR, '圣兽之战奖励', { id: PropId.BRASS_MISSILE, count: 1 }],
  ['a monster of the north sea', 'northSea', 811, '北海巨妖讨伐奖励', { id: PropId.BRASS_MISSILE, count: 1 }],
])('%s waits for latecomers, and still falls to a lone hero', (_, scenario, room, title, winnings) => {
  const server = new TestServer({ scenario });
  const [hero, late] = [server.guest('hero'), server.guest('late')];
  if (scenario === 'northSea') server.game.world.scenarios.cue('call a north-sea monster', hero.player);
  server.clock.advance(10_000);
  hero.player.wallet.give(score(100_000_000));
  hero.enterRoom(room);
  const { kind, sea } = hero.seat.room;
  hero.seat.changeMultiple(kind.multiples.at(-1)!);
  // The 900 shots, 100 ms apart, take 90 seconds. With the 10 seconds before and the five minutes
  // after, the latecomer enters at 400 seconds, and the fish must be gone by 580.
  for (let shot = 1; shot <= 900; shot++) {
    server.clock.advance(100);
    hero.fire(shot).hit(shot, sea.fish[0].id).heard();
  }
  hero.connection.closed();

  server.clock.advance(5 * MINUTE_MS);
  const { sea: lateSea } = late.enterRoom(room).seat.room;
  expect(lateSea.fish).toHaveLength(1);
  server.clock.advance(3 * MINUTE_MS);
  expect(lateSea.fish).toEqual([]);
  const letter = hero.player.record.mails.find(mail => mail.title === title);
  expect(letter?.awards).toContainEqual(winnings);
});
