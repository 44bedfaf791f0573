/*
 * Plays the guide as a newcomer in the scenario "itemGuide", with catches made certain and levels
 * hurried along, until obeyGuide answers -1. It then expects the player to be seated in the room
 * 百炮房 and to be offered the first recharge.
 */
import { expect } from 'vitest';
import { catchWhateverIsHit, obeyGuide } from '../browser/guide';
import { journey } from '../browser/journey';

journey(
  'a newcomer follows the guide from its greeting to its farewell',
  async (game, { server: { world } }) => {
    await game.tap('check_box');
    await game.tap('快速开始');
    await game.tap('出发捕鱼');
    await game.waitFor('shootNode');
    const [player] = world.accounts.online;
    catchWhateverIsHit(world);
    // Each catch adds 20 experience while the level is below 5. From level 5 on the listener adds
    // nothing more.
    world.hooks.on('caught', () => player.level < 5 && player.gainExperience(20));

    await expect.poll(() => obeyGuide(game, player), { interval: 200, timeout: 150_000 }).toBe(-1);
    expect(world.rooms.seatOf(player)?.room.kind.name).toBe('百炮房');
    // On a slow machine an online reward is due by then, and the reward's guide comes first.
    async function isOffered(): Promise<boolean> {
      if (await game.evaluate(({ find }) => Boolean(find('moduleGuide') ?? find('太好了'))))
        await obeyGuide(game, player);
      return game.evaluate(({ find }) => Boolean(find('FIRSTRECHARGE')));
    }
    await expect.poll(isOffered, { interval: 500, timeout: 60_000 }).toBe(true);
  },
  { scenario: 'itemGuide' },
);
