/*
 * Presses the buttons of sampled hall views again and again and counts, for each kind of button,
 * the presses that sent out a deed. Once a kind has worked at least twice and a press brings up a
 * new text saying that it is used up, the texts read beside it earlier must have named a limit.
 * Counts and texts start afresh with each view, while the slips of all views are gathered and
 * judged together at the end.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { decodeFrame } from '@game/common/frame';
import type { Node } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { expect, it } from 'vitest';
import { pass } from '../hardUse/hand';
import { oneIn } from '../hardUse/seeds';
import type { Game } from '../harness';
import { shareOf } from '../share';
import { ANSWER_MS, casesIn, confirmationIn, isDeed, kindOf, pressEach, startWithEverything } from './viewCases';

const { HALLSCENENAME: HALL } = ConstantVals;
/** Most limits are lower. */
const MOST_PRESSES = 12;
const IS_USED_UP = /次数|上限|售罄|兑完/;
/**
 * A bare count such as "3 / 5" is enough, without any of the words.
 */
const NAMES_LIMIT = /今日|剩余|限|\d\s*\/\s*\d/;

/** The texts of the smallest part of the view that says more than the button. */
function textBeside(game: Game, button: Node): string {
  let part = button;
  while (part.parent && game.texts(part).length === game.texts(button).length) part = part.parent;
  return game.texts(part).join(' ');
}

it('tells beside each button that works several times how often it does', { timeout: 600_000 }, async () => {
  const game = await startWithEverything(HALL);
  // Each level raises limits.
  game.player.record.vip = 0;
  const slips: string[] = [];
  for (const [name, sample] of shareOf(oneIn(12, casesIn(HALL)), ([, { view }]) => view!.path)) {
    const uses: Record<string, number> = {};
    const beside: Record<string, string> = {};
    await pressEach(game, sample, async node => {
      const [path, kind, before, sent] = [node.path, kindOf(node), game.texts(), game.network.outgoing.length];
      // Read before the first tap of its kind and then kept, so a limit that only the refusal
      // names doesn't count.
      beside[kind] ??= textBeside(game, node);
      await game.tap(middleOf(node));
      await pass(ANSWER_MS);
      const yes = confirmationIn(game);
      if (yes) await game.tap(yes);
      if (yes) await pass(ANSWER_MS);
      if (game.scene !== HALL) return false;

      const refusal = game.texts().find(text => IS_USED_UP.test(text) && !before.includes(text));
      // The count doesn't hold this press yet: after two deeds a refused third press is judged,
      // but a refused second one isn't.
      if (refusal && uses[kind] > 1 && !NAMES_LIMIT.test(beside[kind])) slips.push(`${name}: ${path}: ${refusal}`);
      const hasSpent = game.network.outgoing.slice(sent).some(bytes => isDeed(decodeFrame(bytes)!.cmd));
      uses[kind] = (uses[kind] ?? 0) + Number(hasSpent);
      return hasSpent && !refusal && uses[kind] < MOST_PRESSES;
    });
  }
  expect(slips).toEqual([]);
});
