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
    world.hooks.on('caught', () => player.level < 5 && player.gainExperience(20));

    await expect.poll(() => obeyGuide(game, player), { interval: 200, timeout: 150_000 }).toBe(-1);
    expect(world.rooms.seatOf(player)?.room.kind.name).toBe('百炮房');
    await game.waitFor('FIRSTRECHARGE');
  },
  { scenario: 'itemGuide' },
);
