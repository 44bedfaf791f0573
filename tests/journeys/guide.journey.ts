import { stepOf } from '@game/server/families/guidance';
import { expect } from 'vitest';
import { journey } from '../browser/journey';

/** The rarer kinds bring games of their own. */
const LAST_PLAIN_KIND = 23;

journey(
  'a newcomer follows the guide from its greeting to its farewell',
  async (game, { server: { world } }) => {
    await game.tap('check_box');
    await game.tap('快速开始');
    await game.tap('出发捕鱼');
    await game.waitFor('shootNode');
    const [player] = world.accounts.online;
    // The journey is about the steps, so every hit on a plain fish is a catch, and worth a lot.
    world.hooks.on('hitting', (_, hit) => (hit.luck = hit.fish.species.kind <= LAST_PLAIN_KIND ? Infinity : 0));
    world.hooks.on('caught', () => player.level < 5 && player.gainExperience(20));

    /**
     * Closes the box that says that a skill can't be used just now; else touches what the finger points at; without a
     * finger a notice's button, or else the sea.
     */
    async function obey(): Promise<number> {
      const { x, y } = await game.evaluate(({ find, display }) => {
        const pointed = find('确定') ?? find('newPlayerGuide/finger') ?? find('太好了');
        return display.fromWorld(pointed?.worldPosition ?? { x: 300 + Math.random() * 540, y: 380 });
      });
      await game.tapAt(x, y);
      return stepOf(player);
    }
    await expect.poll(obey, { interval: 200, timeout: 150_000 }).toBe(-1);
    expect(world.rooms.seatOf(player)?.room.kind.name).toBe('百炮房');
    await game.waitFor('FIRSTRECHARGE');
  },
  { scenario: 'itemGuide' },
);
