/*
 * Tries three GameUtil helpers on hand-built nodes: copying a text, a slider made of loose nodes,
 * and the pictures for a head and its border. The host's clipboard call is replaced by a spy, and
 * touches are simulated, so nothing outside the game is needed.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { host, Label, Sprite, touch } from '@game/engine';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { afterEach, expect, test, vi } from 'vitest';
import { pictureOf, stageFor } from './stageFor';

afterEach(() => void vi.restoreAllMocks());

test('a copy says that it succeeded', async () => {
  const { game } = await stageFor(<node />);
  const copyText = vi.spyOn(host, 'copyText').mockResolvedValue(true);
  await GameUtil.copyStr('8848');
  await game.until('复制成功');
  expect(copyText).toHaveBeenCalledExactlyOnceWith('8848');
});

test('a hand-made slider follows its count, and its count follows the finger', async () => {
  const { node } = await stageFor(
    <node>
      <node name="left" at={[-100, 0]} />
      <node name="right" at={[100, 0]} />
      <node name="handle" size={[40, 40]} />
      <label name="count" string="5" />
    </node>,
  );
  const [left, right, handle] = node.children;
  const count = node.get('count', Label);
  // Without a move event, the handle is placed from the label: 5 of 20 is a quarter of the way
  // from -100 to 100, so x = -100 + 0.25 * 200 = -50.
  GameUtil.onGetCntByCustomProgressBar(20, handle, count, left, right, null, false, true);
  expect(handle.x).toBe(-50);

  handle.on('touchMove', move => GameUtil.onGetCntByCustomProgressBar(20, handle, count, left, right, move));
  // 400 units to the right is far past the end of the track, so handle and count must both stop at
  // their limits, 100 and 20.
  const beyond = { x: handle.worldPosition.x + 400, y: handle.worldPosition.y };
  touch.start(handle.worldPosition);
  touch.move(beyond);
  touch.end(beyond);
  expect([handle.x, count.string]).toEqual([100, '20']);
});

test('a head and its border find their pictures', async () => {
  const { game, node } = await stageFor(
    <sprite>
      <sprite name="border" />
    </sprite>,
  );
  const keeper = node.addComponent(ResourceKeepComponent);
  GameUtil.newLoadHead(keeper, node.component(Sprite), 3);
  // The border's file name joins both numbers, id 1 and stage 2, into 1_2.
  GameUtil.setHeadBorder(keeper, node.get('border', Sprite), null, { id: 1, stage: 2 });
  await game.step();
  expect([pictureOf(node), pictureOf(node, 'border')]).toEqual([
    'fish/personal_data/res/touxiang_3',
    'fish/cannon/headBox/1_2',
  ]);
});
