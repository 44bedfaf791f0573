/*
 * Checks that the cannon tables point to assets that exist, and runs a preview through firing, a
 * repeated load and a change of stage.
 */
import { Preview } from '@game/assets/fish/cannon/parts/Preview';
import { assets, Prefab, SpriteFrame } from '@game/engine';
import { mount } from '@game/engine/testing';
import { startGame } from '@game/tests/harness';
import { expect, it } from 'vitest';
import { CannonData } from './CannonData';
import { loadCannon } from './loadCannon';

it('has a prefab or a picture for every path of its tables', async () => {
  await startGame();
  const data = CannonData.instance;
  // Returns the paths themselves, so that a failure lists what can't be found.
  const missing = (kind: typeof Prefab | typeof SpriteFrame, ...tables: object[]) =>
    tables.flatMap(Object.values).filter(path => !assets.exists(path, kind));
  expect(missing(Prefab, data.cannonPath, data.cannonPaoIcon, data.cannonDi, data.cannonPao, data.cannonNet)).toEqual(
    [],
  );
  expect(missing(SpriteFrame, data.bullet, data.multipleAdd, data.multipleBg, data.multipleNumberBg)).toEqual([]);
});

it('shows a skin with its wing, fires once a second, and replaces only what differs', async () => {
  const game = await startGame();
  const node = await mount(<Preview shows={{ cannonID: 7, isFire: true, wingID: 34, isShowWing: true }} />);
  const preview = node.component(loadCannon);
  await game.step(500);
  const [cannon] = preview.p_cannonIcon.node.children;
  const [net] = preview.p_netNode.children;
  expect(preview.p_wingNode.get('34/left')).toMatchObject({ x: 15, scaleX: -0.72, scaleY: 0.72 });
  expect(net.active).toBe(false);
  // The first shot is due after a second and its bullet flies for 0.05 more. With 500 ms gone, the
  // net opens well within 800.
  await game.until(() => net.active, 800);
  await game.until(() => !net.active, 900);

  // Same skin and same stage, so both holders already bear the right name and their nodes must
  // survive.
  void preview.loadCannon(7);
  await game.step(100);
  expect({ cannon: cannon.isValid, net: net.isValid }).toEqual({ cannon: true, net: true });
  // The stage changes while a bullet flies. The old net is destroyed during that shot, which must
  // then open the new one.
  await game.until(() => preview.p_bulletSp.node.active, 1000);
  void preview.loadCannon(7, 3);
  await game.step(100);
  expect(cannon.isValid).toBe(false);
  expect(net.isValid).toBe(false);
  expect(preview.p_netNode.name).toBe('7_3');
  await game.until(() => preview.p_netNode.children[0].active, 600);
});
