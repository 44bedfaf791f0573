/*
 * Presses the buttons of sampled hall views and checks what they ask the player to pay. The first
 * test replaces the payment call with a mock and compares each price handed to it with the texts
 * around the button. The second takes the player's currencies away, and where a press reports a
 * shortage, it fills them up and presses again: a server error without a shortage is then a slip.
 * Both gather slips over all views before they judge.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { CATALOGUE } from '@game/common/data/catalogue';
import { VOUCHERS } from '@game/common/data/gear';
import { PropId } from '@game/common/data/props';
import { CmdCode } from '@game/common/proto';
import { events, type Node } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { expect, it, vi } from 'vitest';
import { pass } from '../hardUse/hand';
import { oneIn } from '../hardUse/seeds';
import { shareOf } from '../share';
import type { Game } from '../harness';
import { ANSWER_MS, casesIn, confirmationIn, pressEach, startWithEverything } from './viewCases';

const { HALLSCENENAME: HALL } = ConstantVals;

/**
 * The price must stand as a whole number of its own: 6 is found in "6元", but not in "16", "60",
 * "6.5" or "6万".
 */
const isIn = (texts: readonly string[], price: number) =>
  texts.some(text => new RegExp(`(^|[^\\d.])${price}([^\\d.万]|$)`).test(text));

it('shows on or beside each button what it has the player pay, in money', { timeout: 300_000 }, async () => {
  const game = await startWithEverything(HALL, { config: { feature_isShowGiftTicket: 0 } });
  const pay = vi.spyOn(MySdk.ins, 'pay').mockReturnValue();
  const slips: string[] = [];
  for (const [name, sample] of shareOf(oneIn(6, casesIn(HALL)), ([, { view }]) => view!.path)) {
    await pressEach(game, sample, async node => {
      // Read before the tap, so a price that only the press brings up doesn't count.
      const [path, texts] = [node.path, game.texts(node.parent!)];
      // Otherwise the payments of the button before would be held against this one.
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

/** Presses the button, and gives what the press and its confirmation have brought up. */
async function buy(game: Game, button: Node): Promise<string[]> {
  // Only texts that are new after the press are given, so a shortage that the view showed all
  // along isn't taken for an answer.
  const before = game.texts();
  await game.tap(middleOf(button));
  await pass(ANSWER_MS);
  const yes = confirmationIn(game);
  if (yes) await game.tap(yes);
  if (yes) await pass(ANSWER_MS);
  return game.texts().filter(text => !before.includes(text));
}

const GEAR = VOUCHERS.map(({ propId }) => propId);
const SPENT = CATALOGUE.map(({ id }) => id).filter(id => id !== PropId.SCORE && !GEAR.includes(id));

async function giveOfEach({ player }: Game, count: number): Promise<void> {
  // Sets the amount rather than adding to it, so a count of 0 takes everything away.
  for (const id of SPENT) player.record.props[id] = count;
  player.pushBelongings();
  // A button takes its next press only after a second.
  await pass(1000);
}

const isShort = (texts: string[]) => texts.some(text => text.includes('不足'));

// The player has every cannon and wing for good, so he is refused more than others.
it('sends nobody for a currency that he can’t spend', { timeout: 600_000 }, async () => {
  const game = await startWithEverything(HALL, { day: 6 });
  await giveOfEach(game, 0);
  const slips: string[] = [];
  for (const [name, sample] of shareOf(oneIn(6, casesIn(HALL)), ([, { view }]) => view!.path)) {
    await pressEach(game, sample, async node => {
      const { path } = node;
      if (!isShort(await buy(game, node))) return;
      for (const tip of ['tipsOne', 'tipsTwo'] as const) events.emit(tip);
      await giveOfEach(game, 100_000);
      // Counted after the refill, so that only errors that come with the second press tell against
      // the button.
      const refusals = game.received(CmdCode.SERVER_ERROR).length;
      const said = node.isValid ? await buy(game, node) : [];
      // What is still short is no prop, such as the chances that a task brings.
      if (game.received(CmdCode.SERVER_ERROR).length > refusals && !isShort(said))
        slips.push(`${name}: ${path}: ${said.join(' ')}`);
      // The next button must find the player poor again, or it would report no shortage and go
      // unchecked.
      await giveOfEach(game, 0);
    });
  }
  expect(slips).toEqual([]);
});
