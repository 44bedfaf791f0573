/*
 * Checks how red-dot states travel from `setNodeVisibleByKey` to the page nodes, the activity's
 * key and a root dot, and how they end with a session, a click or a day. The manager keeps states
 * in module-level maps, apart from the nodes, so some tests mount no node at all.
 */
import { startGame } from '@game/tests/harness';
import { mount } from '@game/engine/testing';
import { clock, scenes } from '@game/engine';
import { expect, test, vi } from 'vitest';
import { endSession } from '../sessionState';
import { RedPointManager as Dots } from './RedPointManager';
import { RedPointRootScript } from './RedPointRootScript';
import { RedPointScript } from './RedPointScript';

const dot = (key: string) => (
  <node name={key}>
    <RedPointScript />
  </node>
);

test('an activity, and a root dot, are on while any page is', async () => {
  const game = await startGame();
  Dots.setNodeVisibleByKey('ACT_7:a', true);
  const view = await mount(
    <node>
      <node name="tabs">
        {dot('ACT_7:a')}
        {dot('ACT_7:b')}
      </node>
      <node name="ACT_7:a|ACT_7:b">
        <RedPointRootScript p_childerNode="../tabs" />
      </node>
    </node>,
    scenes.canvas!,
  );
  // Runs the dots' `start`, which binds their nodes: page a was set before mounting and comes on,
  // while b has no state and stays off.
  await game.step();
  expect(view.get('tabs').children.map(node => node.active)).toEqual([true, false]);
  expect(view.children[1].active).toBe(true);

  const after = (key: string, on: boolean) => {
    Dots.setNodeVisibleByKey(key, on);
    return [Dots.getRedPointByKey('ACT_7'), view.children[1].active];
  };
  expect(after('ACT_7:b', true)).toEqual([true, true]);
  expect(after('ACT_7:a', false)).toEqual([true, true]);
  expect(after('ACT_7:b', false)).toEqual([false, false]);
});

// Page a's true must leave the activity's own map too: had it survived, b's false would still
// leave ACT_7 on.
test('the next player gets none of the last one’s dots', async () => {
  await startGame();
  Dots.setNodeVisibleByKey('ACT_7:a', true);
  endSession();
  Dots.setNodeVisibleByKey('ACT_7:b', false);
  expect(Dots.getRedPointByKey('ACT_7')).toBe(false);
});

// Before the click the node isn't bound to its key, so the false is only stored. The click binds
// the node and applies it.
test('a first-show dot stays on until its first click', async () => {
  const game = await startGame();
  const node = await mount(dot('ACT_329:rp1'), scenes.canvas!);
  await game.step();
  Dots.setNodeVisibleByKey('ACT_329:rp1', false);
  expect(node.active).toBe(true);
  Dots.emitRedFirstShowClick('ACT_329:rp1');
  expect(node.active).toBe(false);
});

test('the player centre shows no dot where phones aren’t bound', async () => {
  await startGame();
  Dots.setNodeVisibleByKey('RD_ROOM_UserCenter', true);
  expect(Dots.getRedPointByKey('RD_ROOM_UserCenter')).toBe(false);
});

test('a daily dot comes once a day', async () => {
  await startGame();
  const visit = () => {
    Dots.setDailyOpen('gift');
    const wasOn = Dots.getRedPointByKey('gift');
    Dots.setNodeVisibleByKey('gift', false);
    return wasOn;
  };
  // The first visit stores the date, so the second finds it unchanged and raises nothing.
  expect([visit(), visit()]).toEqual([true, false]);
  const tomorrow = vi.spyOn(clock, 'now').mockReturnValue(clock.now() + 86_400_000);
  expect(visit()).toBe(true);
  tomorrow.mockRestore();
});
