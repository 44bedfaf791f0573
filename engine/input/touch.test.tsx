/*
 * Feeds taps, drags and single finger steps to the shared `touch` and checks what the nodes heard.
 * A typical test mounts a small tree, attaches a log with `record` and then acts, so the log holds
 * just what follows. The later tests rest on three limits in touch.ts: 250 ms to see something
 * new, 500 ms for a pause and 40 units for one place. `step` lets the time pass between taps.
 */
import { afterEach, expect, test } from 'vitest';
import { appState, Button, Label, type Node, type Point, stage, touch } from '..';
import { drag, mount, step, tap } from '../testing';

// The tests share one stage, so a node left on it could take the next test's taps.
afterEach(async () => {
  stage.root.destroyAllChildren();
  await step();
});

const ORIGIN = { x: 0, y: 0 };

/**
 * The name "." stands for the root itself. Entries are in the order in which the listeners ran,
 * across all nodes.
 */
function record(root: Node, events: Parameters<Node['hasListener']>[0][], names: string[]): string[] {
  const heard: string[] = [];
  for (const name of names) for (const event of events) root.get(name).on(event, () => heard.push(`${name} ${event}`));
  return heard;
}

test('a touch goes down through the ancestors to the topmost listener, and up again', async () => {
  const root = await mount(
    <node>
      <node name="top" size={[50, 50]} zIndex={1} opacity={0} />
      <node name="beneath" size={[50, 50]} />
      <node name="hidden" size={[50, 50]} zIndex={2} active={false} />
    </node>,
  );
  // "top" is hit although its opacity is 0, and it swallows the touch before "beneath" is offered
  // it. "hidden" lies in front of both but is inactive. The root hears the touch as an ancestor.
  const heard = record(root, ['touchStartCapture', 'touchStart'], ['.', 'top', 'beneath', 'hidden']);
  await tap(ORIGIN);
  expect(heard).toEqual(['. touchStartCapture', 'top touchStartCapture', 'top touchStart', '. touchStart']);
});

test('a node that does not swallow shares the touch, and can change its mind at the start', async () => {
  const root = await mount(
    <node>
      <node name="low" size={[50, 50]} />
      <node name="high" size={[50, 50]} />
    </node>,
  );
  const heard = record(root, ['touchEnd'], ['low', 'high']);
  const high = root.get('high');
  high.swallowsTouches = false;
  await tap(ORIGIN);
  // `splice(0)` empties the log as it reads it, so the next expectation sees the second tap alone.
  expect(heard.splice(0)).toEqual(['high touchEnd', 'low touchEnd']);
  // `start` reads `swallowsTouches` after it has delivered "touchStart", so a change made in this
  // listener already keeps the touch from "low".
  high.on('touchStart', () => (high.swallowsTouches = true));
  await tap(ORIGIN);
  expect(heard).toEqual(['high touchEnd']);
});

test('each finger stays with its node, and lifting elsewhere cancels', async () => {
  const root = await mount(
    <node>
      <node name="a" size={[50, 50]} />
      <node name="b" size={[50, 50]} at={[100, 0]} />
    </node>,
  );
  const heard = record(root, ['touchMove', 'touchEnd', 'touchCancel'], ['a', 'b']);
  const onB = { x: 100, y: 0 };
  touch.start(ORIGIN, 1);
  touch.start(onB, 2);
  // Finger 1 now lies over "b", but "a" holds it and gets the move. Its lift there is out of reach
  // of "a" and so becomes a cancel.
  touch.move(onB, 1);
  touch.end(onB, 1);
  touch.end(onB, 2);
  expect(heard).toEqual(['a touchMove', 'a touchCancel', 'b touchEnd']);
});

test('a blocker shuts off what lies beneath, a mask what lies outside it, and a hit test what it refuses', async () => {
  const root = await mount(
    <node>
      <button name="beneath" size={[80, 80]} />
      <blocker size={[900, 900]} name="blocker">
        <button name="own" size={[80, 80]} at={[200, 0]} />
        <mask name="mask" size={[40, 40]} at={[400, 0]}>
          <button name="cut" size={[200, 200]} />
        </mask>
      </blocker>
    </node>,
  );
  const heard = record(root, ['click'], ['beneath', 'blocker/own', 'blocker/mask/cut']);
  // In turn, the taps meet the blocker over "beneath", a point that this hit test refuses, one
  // that it accepts, a part of "cut" outside the mask, and a part inside it. The mask shows x from
  // 380 to 420, so 450 is cut off although "cut" runs to 500.
  root.get('blocker/own').hitTest = ({ y }) => y === 7;
  for (const [x, y] of [
    [0, 0],
    [200, 0],
    [200, 7],
    [450, 0],
    [410, 0],
  ])
    await tap({ x, y });
  expect(heard).toEqual(['blocker/own click', 'blocker/mask/cut click']);
});

// "small" covers x from -10 to 10 and "neighbour" from 12 to 32. At 15 "small" is in reach and in
// front, yet the picture under the finger wins. At 9 it is the other way round. The cases at -30
// and -40 show that the reach of "small" ends between 30 and 40 from its middle.
test.each([
  ['beside a small button', -30, 'card/small'],
  ['on the picture of its neighbour', 15, 'card/neighbour'],
  ['on its own picture, in reach of the neighbour', 9, 'card/small'],
  ['beyond its reach', -40, 'card'],
])('a touch %s', async (_, x, name) => {
  const root = await mount(
    <node>
      <button name="card" size={[400, 400]}>
        <button name="neighbour" size={[20, 20]} at={[22, 0]} />
        <button name="small" size={[20, 20]} />
      </button>
    </node>,
  );
  const heard = record(root, ['click'], ['card', 'card/small', 'card/neighbour']);
  await tap({ x, y: 0 });
  expect(heard).toEqual([`${name} click`]);
});

test('a button does not click when the finger leaves it, or when it was switched off meanwhile', async () => {
  const button = await mount(<button size={[80, 80]} />);
  const heard = record(button, ['click'], ['.']);
  // The button ends 40 from its middle, so a lift at 100 is a cancel. The second touch is lifted
  // in place, where nothing but the switched-off state prevents a click.
  await drag(button, { x: 100, y: 0 });
  touch.start(ORIGIN);
  button.component(Button).interactable = false;
  touch.end(ORIGIN);
  expect(heard).toEqual([]);
});

test('a hidden page lets go of what was held', async () => {
  const root = await mount(<node name="held" size={[50, 50]} />);
  const heard = record(root, ['touchCancel', 'touchEnd'], ['.']);
  touch.start(ORIGIN);
  // Hiding cancels the finger and forgets it, so the later `end` finds nothing to lift.
  appState.hidden = true;
  appState.hidden = false;
  touch.end(ORIGIN);
  expect(heard).toEqual(['. touchCancel']);
});

// The first tap reached "opener" alone, so for 250 ms a tap within 40 units that would land on
// "opened" is ignored. 250 ms later that time is just over, and a tap 50 units away is another
// place. In the last case it has long run out, but `noteArrival` starts it afresh.
test.each<[what: string, isHeard: boolean, between: () => unknown, at?: Point]>([
  ['at once', false, () => {}],
  ['after a look at it', true, () => step(250)],
  ['at another place', true, () => {}, { x: 50, y: 0 }],
  ['late, though just as more has come', false, async () => (await step(500), touch.noteArrival())],
])('a second tap presses what the first has brought: %s', async (_, isHeard, between, at = ORIGIN) => {
  const root = await mount(
    <node>
      <button name="opener" size={[200, 50]} />
      <button name="opened" size={[200, 50]} zIndex={1} active={false} />
    </node>,
  );
  const heard = record(root, ['click'], ['opener', 'opened']);
  root.get('opener').on('click', () => (root.get('opened').active = true));
  await tap(ORIGIN);
  await between();
  await tap(at);
  expect(heard).toEqual(['opener click', ...(isHeard ? ['opened click'] : [])]);
});

// Amounts are stripped before captions are compared, so "x4" and "x3" look alike. A light that
// goes out takes a mark away but brings no new one, and a control has turned only when both
// happen.
test.each<[change: string, presses: number, captions: readonly string[], light?: boolean]>([
  ['other words wait for a pause', 1, ['领取', '前往']],
  ['a number that counts on', 4, ['领取 x4', '领取 x3']],
  ['a light that goes out', 4, ['领取', '领取'], true],
])('taps that go on at one place: %s', async (_, presses, [before, after], light = false) => {
  const button = await mount(
    <button size={[200, 50]}>
      <label name="words" string={before} />
      <label name="light" string="!" active={light} />
    </button>,
  );
  const heard = record(button, ['click'], ['.']);
  const tapOn = async (pauseMs: number) => (await step(pauseMs), await tap(ORIGIN));
  await tap(ORIGIN);
  button.get('words', Label).string = after;
  button.get('light').active = false;
  // The three taps span 900 ms, yet they stay one series because each tap, even an ignored one,
  // extends it by 500 ms. The 600 ms further down end it.
  for (let taps = 1; taps < 4; taps++) await tapOn(300);
  expect(heard).toHaveLength(presses);
  await tapOn(600);
  expect(heard).toHaveLength(presses + 1);
});

test.each([
  ['the same button again, which he means', '抽奖', 1],
  ['another button, which waits for a pause', '购买', 0],
])('impatient taps on a shield that uncovers %s', async (_, uncovered, presses) => {
  const root = await mount(
    <node>
      <button name="button" size={[200, 50]}>
        <label name="words" string="抽奖" />
      </button>
      <blocker name="shield" size={[900, 900]} active={false} />
    </node>,
  );
  const shield = root.get('shield');
  await tap(ORIGIN);
  shield.active = true;
  root.get('button/words', Label).string = uncovered;
  await step(5000);
  const heard = record(root, ['click'], ['button']);
  const besideIt = { x: 90, y: 0 };
  // The tap at 300 misses the button, which ends at 100, and leaves the series alone. The one at
  // 90 renews it through the shield, although 5000 ms have passed. So the tap 300 ms after the
  // shield has gone still belongs to the series, and is compared with how the button looked at
  // first.
  for (const point of [{ x: 300, y: 0 }, besideIt]) await tap(point);
  shield.active = false;
  await step(300);
  await tap(besideIt);
  expect(heard).toHaveLength(presses);
  await step(600);
  await tap(besideIt);
  expect(heard).toHaveLength(presses + 1);
});

test('a switch follows each of a player’s quick taps', async () => {
  const button = await mount(
    <button size={[200, 50]}>
      <label name="words" string="开" />
    </button>,
  );
  const words = button.get('words', Label);
  // The press changes the caption but not the subject, so `end` takes the new look as the one to
  // compare with. Otherwise the second tap would be ignored and the caption would stay "关".
  button.on('click', () => (words.string = words.string === '开' ? '关' : '开'));
  for (let taps = 1; taps <= 2; taps++) await tap(ORIGIN);
  expect(words.string).toBe('开');
});

test('a button that turns into another under the finger is not pressed', async () => {
  const button = await mount(<button size={[200, 50]} />);
  const heard = record(button, ['click'], ['.']);
  button.component(Button).subject = 'one letter';
  touch.start(ORIGIN);
  // `end` compares the marks from the start of the touch with those of now, before it lifts, and
  // sends a cancel to the control that has turned.
  button.component(Button).subject = 'the next';
  touch.end(ORIGIN);
  expect(heard).toEqual([]);
});

test('a button that a press turns into another waits for a pause', async () => {
  const button = await mount(<button size={[200, 50]} />);
  button.component(Button).subject = 'the offer';
  // Unlike the switch above, this press changes the subject. The old marks are kept, so the second
  // tap finds another control and is ignored until a pause of 500 ms starts a new series.
  button.on('click', () => (button.component(Button).subject = 'its price'));
  const heard = record(button, ['click'], ['.']);
  for (let taps = 0; taps < 2; taps++) await tap(ORIGIN);
  expect(heard).toHaveLength(1);
  await step(600);
  await tap(ORIGIN);
  expect(heard).toHaveLength(2);
});
