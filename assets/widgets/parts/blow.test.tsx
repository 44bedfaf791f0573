/*
 * Strikes a mounted `Target` once through `Struck.take` and looks at it twice, during the blow and
 * after it. The ground may move only while the one mocked setting is on.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Struck } from '@game/client/util/Components/animation/Struck';
import { GameUtil } from '@game/client/util/GameUtil';
import { mount, step } from '@game/engine/testing';
import { expect, it, vi } from 'vitest';
import { Target } from './blow';

it.each([true, false])('a struck figure shuts its eyes for a moment (ground trembles: %s)', async trembles => {
  vi.spyOn(GameUtil, 'getIsSetOpenByKey').mockImplementation(key => trembles && key === ConstantVals.ZHENPINGSET);
  const ground = await mount(
    <node at={[100, 0]}>
      <Target width={100}>
        <node name="caught" active={false} />
      </Target>
    </node>,
  );
  // Squashed, "caught" shown somewhere below it, ground off its starting x of 100, in that order.
  const look = () => [
    ground.get('struck').get('squashed').scaleY < 1,
    ground
      .find('struck/squashed')
      ?.subtree()
      .some(({ name, active }) => name === 'caught' && active),
    ground.x !== 100,
  ];
  ground.get('struck', Struck).take(ground);
  // 60 ms is the clip's deepest squash, scaleY 0.8; by 660 ms its 0.42 s are over.
  await step(60);
  expect(look()).toEqual([true, true, trembles]);
  await step(600);
  expect(look()).toEqual([false, false, false]);
});
