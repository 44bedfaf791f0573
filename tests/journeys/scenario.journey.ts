import { expect } from 'vitest';
import { journey } from '../browser/journey';
import { Visitor } from '../browser/Visitor';

journey(
  'a player who is broke pays in a plain browser, and is told that no money moves',
  async (game, site) => {
    const { player } = await Visitor.logIn(game, site);
    expect([player.level, player.wallet.score]).toEqual([5, 0]);
    await game.evaluate(({ services }) => services.GameUtil.Pay(6, '6万幸运豆', 'SC_60'));
    await game.waitForText('不会产生任何真实扣款');
    await game.tap('确定');
    // From 0, the 6万 that were bought show as 6,0000.
    await game.waitFor('6,0000');

    site.cue?.('level up');
    expect([player.level, player.record.vip]).toEqual([6, 1]);
  },
  { scenario: 'broke' },
);
