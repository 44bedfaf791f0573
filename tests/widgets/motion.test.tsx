/*
 * Plays timers, label counts, highlights, slides, bars and reels by moving the engine's time
 * forward with step, and looks at them in mid-course as well as at the end. The millisecond values
 * are therefore chosen to fall between two events, and changing a duration in the code under test
 * shifts them. Most animations run through the one shared AnimationUtil instance, which also keeps
 * state about nodes, such as whether a panel is open. Callbacks are often collected in a list, so
 * that their order and number are checked together.
 */
import { GlidingBar, Highlight, Reel } from '@game/assets/widgets/parts/motion';
import { AnimationProgressBar } from '@game/client/util/Components/animation/AnimationProgressBar';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { ringPath } from '@game/client/util/Components/animation/highlightRuns';
import { TwoWayBindingData } from '@game/client/util/Components/data/TwoWayBindingData';
import { move_dire, rolling_lottery } from '@game/client/util/Components/reel/rolling_lottery';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { Effect } from '@game/client/util/sound/Effect';
import { act, Component, events, Label, ProgressBar } from '@game/engine';
import { census, step } from '@game/engine/testing';
import { describe, expect, test, vi } from 'vitest';
import { stageFor } from './stageFor';

const animations = AnimationUtil.instance;

describe('a count-down', () => {
  async function timerFor() {
    const { node } = await stageFor(<node />);
    const timer = node.addComponent(TimerUtile);
    const told: unknown[] = [];
    // The second value is the number of seconds since the last call, not since the start; an
    // ordinary tick therefore reports 1.
    timer.secondCallBack = (left, passed) => told.push([left, passed]);
    timer.timeOverCallBack = () => told.push('over');
    return { timer, told };
  }

  test('tells of each second and of its end, once', async () => {
    const { timer, told } = await timerFor();
    timer.startTimerAndRunCall(2);
    // Far longer than the two seconds needed, so that an extra tick or a second end would show up
    // in the list.
    await step(5000);
    expect(told).toEqual([[2, 0], [1, 1], [0, 1], 'over']);
  });

  test('counts a pause in one step, and passes the thresholds from the last added', async () => {
    const { timer, told } = await timerFor();
    for (const time of [3, 1]) timer.pushLeftTimeCallBack(time, () => told.push(`at ${time}`));
    timer.startTimer(4);
    timer.pasuseTimer();
    // Time goes on during the pause but is not reported until the timer resumes: 4 - 3 = 1 second
    // left, 3 passed, told in one call. That jump crosses both thresholds, and the one pushed last
    // is called first.
    await step(3100);
    timer.resumeTimer();
    await step(200);
    timer.stopTimer();
    await step(3000);
    expect(told).toEqual([[1, 3], 'at 1', 'at 3']);
  });

  test('keeps pace with the clock on a slow machine', async () => {
    const { timer, told } = await timerFor();
    timer.startTimer(60);
    // Steps of 70 ms do not divide a second evenly. A timer that dropped the remainder would need
    // 15 steps, or 1050 ms, for each second, and would have counted only 57 of them by now instead
    // of 59.
    await step(59_900, 70);
    expect(told.at(-1)).toEqual([1, 1]);
    await step(300, 70);
    expect(told.at(-1)).toBe('over');
  });

  test('can be started again by its own end', async () => {
    const { timer } = await timerFor();
    // The end callback starts the timer from within itself, so the timer must not clear its state
    // after calling it. Ends fall at about 1, 2 and 3 seconds.
    const over = (timer.timeOverCallBack = vi.fn(() => timer.startTimer(1)));
    timer.startTimer(1);
    await step(3200);
    expect(over).toHaveBeenCalledTimes(3);
  });
});

describe('a label', () => {
  const labelFor = async () => (await stageFor(<label />)).node.component(Label);

  test('counts up in steps, ends on the target and leaves nothing behind', async () => {
    const label = await labelFor();
    const before = census();
    // 6001 is not a multiple of 3, while the values on the way are. The last step must therefore
    // set the target itself instead of adding once more.
    animations.playLabelRolling(label, 0, 6001, 2);
    await step(1000);
    expect(Number(label.string) % 3).toBe(0);
    // A precision of -2 allows a distance below 50, enough for the halfway value to depend on the
    // frame it is read in.
    expect(Number(label.string)).toBeCloseTo(3000, -2);
    await step(1100);
    expect([label.string, census()]).toEqual(['6001', before]);
  });

  test('belongs to the newest count, and stays where the stop event finds it', async () => {
    const label = await labelFor();
    animations.playLabelRolling(label, 0, 6000);
    // The second count takes the label over from the first; if both ran on, the label could end on
    // 6000.
    animations.playLabelRollingAddZeor(label, 0, 7);
    await step(2100);
    expect(label.string).toBe('07');
    animations.playLabelRollingComplement(label, 1234, 6000, { complementMaxCount: 6, isSplit: true });
    // The event comes before time has moved, so the label keeps its starting value 1234, filled up
    // to six digits and split: 001,234.
    events.emit(animations.STOPANIMUTILROLLING);
    await step(2100);
    expect(label.string).toBe('001,234');
  });

  test('reveals a score from its last digit', async () => {
    const label = await labelFor();
    const callback = vi.fn();
    animations.playScoreRandomAnim(label, 987, { animTime: 0.5, callback });
    await step(1700);
    // The first digit is still random and may happen to be 9, so the pattern accepts any digit
    // there; the callback count shows that the score is not finished.
    expect([label.string, callback.mock.calls.length]).toEqual([expect.stringMatching(/^\d87$/), 0]);
    await step(400);
    expect([label.string, callback.mock.calls.length]).toEqual(['987', 1]);
  });
});

describe('a highlight', () => {
  const slots = (
    <node>
      {[0, 1, 2, 3].map(index => (
        <node at={[index * 100, 0]}>
          <Highlight side={80} />
        </node>
      ))}
    </node>
  );

  test('goes two laps to the first award, and from there round to the next', () => {
    // Two laps of 8 cells plus the cells 0 to 3 make 16 + 4 = 20. With a starting cell the path
    // begins on that cell and takes the shortest way forward, past the end if needed: 3 to 7, then
    // 0 and 1.
    expect(ringPath(8, 3)).toHaveLength(20);
    expect([ringPath(8, 1, 3).join(''), ringPath(8, 5, 3).join('')]).toEqual(['3456701', '345']);
  });

  test('stops on each award, then hides', async () => {
    const { node } = await stageFor(slots);
    // Both runners are borrowed from slots 0 and 1. The first sits in the slot at x 0, so its own
    // x equals that of the slot it stops on: 300 for index 3, 100 for index 1.
    const runners = node.children.slice(0, 2).map(slot => slot.get('select'));
    const stops: unknown[] = [];
    void animations.playCircleAnim([{ index: 3 }, { index: 1 }], node.children, runners, 0.05, {
      openOneAwardCall: () => stops.push(runners[0].x),
      overCall: () => stops.push(runners[0].active, runners[1].opacity),
    });
    await step(3600);
    expect(stops).toEqual([300, 100, false, 0]);
  });

  test('flashes the winner three times on the last lap', async () => {
    const { node } = await stageFor(slots);
    const overCall = vi.fn();
    animations.playCircleAnim1(node.addComponent(Component), 1, node.children, 3, 0.1, { overCall });
    // The stop on index 1 in the third lap is the tenth cell, reached after about a second. 1650
    // ms thus falls among the flashes, at a moment when the winner is lit.
    await step(1650);
    expect(node.children.map(slot => slot.get('select').opacity > 0)).toEqual([false, true, false, false]);
    expect(overCall).not.toHaveBeenCalled();
    await step(200);
    expect(overCall).toHaveBeenCalledOnce();
  });

  test('with a growing offset ends later, and sounds each step', async () => {
    const { game, node } = await stageFor(slots);
    const overCall = vi.fn();
    const options = { overCall, soundId: Effect.LOTTERY1 };
    animations.playCircleAnim2(node.addComponent(Component), 1, node.children, 3, 0.1, options);
    await step(2100);
    expect(overCall).not.toHaveBeenCalled();
    await step(200);
    // Ten sounds are two laps of four slots and two more cells to reach index 1.
    expect([overCall.mock.calls.length, game.sounds.effects.length]).toEqual([1, 10]);
  });
});

test('a panel ignores a second request while it slides, and hides once it is closed', async () => {
  const { node } = await stageFor(<node active={false} />);
  const slide = () =>
    animations.runMovePositionHide(node, 0.2, [
      { x: 50, y: 0 },
      { x: 0, y: 0 },
    ]);
  for (const expected of [
    [50, true, true],
    [0, false, false],
  ]) {
    slide();
    // Each call toggles the panel. If this one were not ignored during the slide, it would turn
    // the panel back at once.
    slide();
    await step(500);
    expect([node.x, node.active, animations.getMovePanelIsOpen(node)]).toEqual(expected);
  }
});

test('a damage number starts afresh, rises and fades', async () => {
  const { node } = await stageFor(<label />);
  const ended = vi.fn();
  // 500 ms is too short for the number to finish. The second round replaces the first, whose end
  // is never reported, and starts again from y 20, so it comes to rest at 100.
  for (const ms of [500, 900]) {
    animations.playHpChangeAnim(node, { x: 10, y: 20 }, 75, act.call(ended));
    await step(ms);
  }
  expect([node.component(Label).string, node.y, node.scale, node.opacity]).toEqual(['-75', 100, 1.2, 0]);
  expect(ended).toHaveBeenCalledOnce();
});

test('a bar glides up and down without passing its target', async () => {
  const { game, node } = await stageFor(<GlidingBar />);
  const bar = node.component(ProgressBar);
  for (const current of [8, 3]) {
    node.component(AnimationProgressBar).setProgress(current, 10);
    await step(250);
    // Halfway from 0 to 0.8 is 0.4, and halfway from there down to 0.3 is (0.8 + 0.3) / 2 = 0.55.
    expect(bar.progress).toBeCloseTo(current === 8 ? 0.4 : 0.55, 1);
    await step(400);
    expect([bar.progress, game.texts(node)]).toEqual([current / 10, [`${current}/10`]]);
  }
});

describe('a reel', () => {
  async function reelFor() {
    const { node } = await stageFor(<Reel pictures={Array(5).fill('theme/coin')} spin={{ turn_lap_n: 2 }} />);
    const [reel] = node.getComponentsInChildren(rolling_lottery);
    reel.reset();
    return reel;
  }

  test('keeps to its top speed, runs over, and comes to rest on its target', async () => {
    const reel = await reelFor();
    // The reel runs backwards through its indices. From 0 to 3 it passes 4 and 3, so 2 laps of 5
    // plus 2 make 12 cells; from 3 to 4 it passes 2, 1, 0 and 4, which makes 14.
    for (const [target, cells] of [
      [3, 12],
      [4, 14],
    ]) {
      const item = reel.node.children[target];
      const config = {
        scroll_grid_cb_f: vi.fn(),
        scroll_finish_cb_f: vi.fn(() => item.y),
        rebound_finish_cb_f: vi.fn(),
      };
      let fastest = 0;
      reel.scroll(target, config);
      while (reel.scroll_b) {
        const before = item.y;
        await step();
        // The item moves down; a frame in which it jumps back to the top raises y and is left out.
        // Times 60 turns the distance per frame into one per second.
        if (item.y < before) fastest = Math.max(fastest, (before - item.y) * 60);
      }
      expect(fastest / reel.max_speed_n).toBeCloseTo(0.98, 1);
      // The callback returned the item's y at that moment: below its resting place, from where the
      // rebound brings it back to 0.
      expect(config.scroll_finish_cb_f.mock.results[0].value).toBeLessThan(-10);
      expect(item.y).toBeCloseTo(0);
      expect(config.scroll_grid_cb_f).toHaveBeenCalledTimes(cells);
      expect(config.rebound_finish_cb_f).toHaveBeenCalledOnce();
    }
  });

  test.each([
    [move_dire.上, 'column', 'y', 1],
    [move_dire.左, 'row', 'x', -1],
    [move_dire.右, 'row', 'x', 1],
  ] as const)('turns the way %i too', async (move_dire_e, type, axis, sign) => {
    const { node } = await stageFor(
      <layout type={type} size={[100, 100]}>
        {Array.from({ length: 4 }, () => (
          <node size={[100, 100]} />
        ))}
      </layout>,
    );
    const reel = node.addComponent(rolling_lottery, { move_dire_e, max_speed_n: 1000, turn_lap_n: 1 });
    const item = node.children[1];
    reel.scroll(1);
    await step(100);
    const before = item[axis];
    await step();
    expect(Math.sign(item[axis] - before)).toBe(sign);
    await step(3000);
    // Rounding a tiny negative number gives -0, which toEqual tells apart from 0, so Math.abs
    // removes the sign.
    expect([reel.scroll_b, Math.abs(Math.round(item[axis]))]).toEqual([false, 0]);
  });

  test('makes no call for a spin that was broken off', async () => {
    const reel = await reelFor();
    const rebound_finish_cb_f = vi.fn();
    reel.scroll(2, { rebound_finish_cb_f });
    await step(300);
    reel.reset();
    await step(2000);
    expect([reel.scroll_b, reel.node.height, rebound_finish_cb_f.mock.calls]).toEqual([false, 100, []]);
  });
});

test('observable data tells of every write, a group once, and nobody who is gone', () => {
  const store = new TwoWayBindingData({ has: 0, need: 0 });
  const owner = { isValid: true };
  const told: unknown[] = [];
  store.watch('need', value => told.push(value), owner, true);
  store.watchGroup(['has', 'need'], ({ has, need }) => told.push(`${has}/${need}`));
  store.setGroupData({ has: 1, need: 5 });
  store.data.need = 5;
  owner.isValid = false;
  store.data.need = 6;
  // The group hears once of the two fields written together, and again when need is set to the 5
  // it already holds. After the owner became invalid, 6 arrives only through the group, which was
  // watched without an owner.
  expect(told).toEqual([0, '1/5', 5, '1/5', '1/6']);
});
