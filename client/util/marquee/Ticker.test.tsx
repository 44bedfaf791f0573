/*
 * Checks the order in which a ticker that takes turns shows its lines.
 */
import { mount, step } from '@game/engine/testing';
import { expect, it } from 'vitest';
import { Ticker } from './Ticker';

class TurningTicker extends Ticker {
  protected readonly course = [200, -200] as const;
  protected override readonly takesTurns = true;
}

it('runs its lines from the newest back, and then begins again', async () => {
  const node = await mount(
    <richText>
      <TurningTicker msgLab="." />
    </richText>,
  );
  const ticker = node.component(TurningTicker);
  ticker.addLines(['一', '二']);
  const shown = [];
  for (const _ of [1, 2, 3]) {
    shown.push(ticker.msgLab.string);
    // A run lasts 15 seconds and checks come every 2, so 一 starts at 16. The check at 32 only
    // refills the queue, and 二 returns at 34.
    await step(18_000);
  }
  expect(shown).toEqual(['二', '一', '二']);
});
