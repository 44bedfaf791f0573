import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { middleOf } from '@game/engine/input/hits';
import { expect, it, vi } from 'vitest';
import { pass } from '../hardUse/hand';
import { oneIn } from '../hardUse/seeds';
import { shareOf } from '../share';
import { ANSWER_MS, casesIn, pressEach, startWithEverything } from './viewCases';

const { HALLSCENENAME: HALL } = ConstantVals;

const isIn = (texts: readonly string[], price: number) =>
  texts.some(text => new RegExp(`(^|[^\\d.])${price}([^\\d.万]|$)`).test(text));

it('shows on or beside each button what it has the player pay, in money', { timeout: 300_000 }, async () => {
  const game = await startWithEverything(HALL, { config: { feature_isShowGiftTicket: 0 } });
  const pay = vi.spyOn(MySdk.ins, 'pay').mockReturnValue();
  const slips: string[] = [];
  for (const [name, sample] of shareOf(oneIn(6, casesIn(HALL)), ([, { view }]) => view!.path)) {
    await pressEach(game, sample, async node => {
      const [path, texts] = [node.path, game.texts(node.parent!)];
      pay.mockClear();
      await game.tap(middleOf(node));
      await pass(ANSWER_MS);
      for (const [, , price, , , order] of pay.mock.calls) {
        if (!isIn(texts, price)) slips.push(`${name}: ${path} costs ${price} yuan`);
        const pack = new URLSearchParams(order).get('prop_id');
        if (pack && !game.world.mall.sells(game.player, pack)) slips.push(`${name}: ${path} pays in vain for ${pack}`);
      }
    });
  }
  expect(slips).toEqual([]);
});
