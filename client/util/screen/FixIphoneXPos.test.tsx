/*
 * Checks the shift by node name, and that a shorter screen or a disabled component leaves x at
 * 400.
 */
import { host } from '@game/engine';
import { mount, step } from '@game/engine/testing';
import { expect, test } from 'vitest';
import { FixIphoneXPos } from './FixIphoneXPos';

// RightSkill moves by 80 and autoDoFish by -82; a name in no list gets the default, 400 - 83 =
// 317.
test.each([
  ['RightSkill', 1400, true, 480],
  ['autoDoFish', 1400, true, 318],
  ['anyOther', 1400, true, 317],
  ['RightSkill', 1136, true, 400],
  ['RightSkill', 1400, false, 400],
])('"%s" on a screen %i wide, enabled %s, ends at %i', async (name, width, enabled, x) => {
  host.device = { ...host.device, shell: 'mobileBrowser', screen: { width, height: 640 } };
  const node = await mount(
    <node name={name} at={[400, 0]}>
      <FixIphoneXPos />
    </node>,
  );
  node.component(FixIphoneXPos).enabled = enabled;
  await step();
  expect(node.x).toBe(x);
});
