/*
 * Checks the GameUtil helpers that change a widget for a while or work out its state: resting
 * buttons, greyed labels, stage bars and coin bursts. The nodes hang on the running scene's
 * canvas, except for the bar, which is a plain object.
 */
import { startGame } from '@game/tests/harness';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Button, Handler, Label, Node, scenes } from '@game/engine';
import { expect, test } from 'vitest';
import { GameUtil } from '../GameUtil';

const nodeOnScreen = () => scenes.canvas!.addChild(new Node());

test('a resting button gets its handlers back, unless it was given others', async () => {
  const game = await startGame();
  const [kept, replaced] = [nodeOnScreen(), nodeOnScreen()].map(node =>
    node.addComponent(Button, { onClick: new Handler(node, 'View', 'old') }),
  );
  // The second call on kept finds its handlers already taken away. It must not remember that null
  // as what to give back.
  for (const button of [kept, kept, replaced]) void GameUtil.onDealBtnStatus(button);
  expect(kept.onClick).toBeNull();
  replaced.onClick = new Handler(replaced.node, 'View', 'new');
  await game.step(1100);
  expect([kept.onClick?.method, replaced.onClick?.method]).toEqual(['old', 'new']);
});

test('a label greyed twice returns to its own colour', async () => {
  await startGame();
  const label = nodeOnScreen().addComponent(Label);
  label.node.color = 0xffcc00;
  // The second greying must not save the grey look as the label's own colour.
  const greys = [true, true, false].map(grey => (GameUtil.setButtonAllChilderGray(label.node, grey), label.grey));
  expect([...greys, label.node.color]).toEqual([true, true, false, 0xffcc00]);
});

// With a bar 400 wide and stages of 100, half of the second stage gives (1 + 0.5) * 100 / 400 =
// 0.375. A stage without a span counts as full, 2 * 100 / 400 = 0.5, instead of dividing by zero.
test.each([
  [10, 20, 15, 0.375],
  [10, 10, 10, 0.5],
])('the second of four stages, from %i to %i, at %i fills %f', (start, end, value, progress) => {
  const bar = { node: new Node(), progress: 0 };
  bar.node.width = 400;
  GameUtil.setStageProgress(100, 1, start, end, value, bar);
  expect(bar.progress).toBe(progress);
});

test('coin bursts come in a series and clear up after themselves', async () => {
  const game = await startGame();
  const keeper = nodeOnScreen().addComponent(ResourceKeepComponent);
  const seen = new Set<Node>();
  // The bursts are gone by the end, so they are gathered as they appear. The set counts a child
  // once, however often the event comes.
  keeper.node.on('childrenChanged', () => keeper.node.children.forEach(child => seen.add(child)));
  GameUtil.showBomRandomCoin(keeper);
  await game.step(2900);
  expect(seen.size).toBe(0);
  await game.step(6000);
  expect([...seen].filter(({ name }) => name === 'coinboom2')).toHaveLength(8);
  expect(keeper.node.children).toEqual([]);
});
