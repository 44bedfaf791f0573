/*
 * Plays the room's joystick and record button through simulated touches and checks what the player
 * would notice. The joystick tests collect the aim and stop events and count the fire messages
 * sent to the server. The record tests replace the host's answers with spies, since the button
 * depends on what the host can do.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { CmdCode } from '@game/common/proto';
import { assets, events, Sprite, SpriteFrame } from '@game/engine';
import { drag } from '@game/engine/testing';
import { startGame } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { RECORD_PICTURES } from './RecordClipLayerScript';

async function startWithJoystick() {
  const { game } = await startRoom();
  const aims = game.heard(ConstantVals.CONTINUOUSFIRE) as [{ x: number; y: number }][];
  // The list of aims keeps growing as events come in, so aimedAt maps it afresh on each call and
  // rounds away fractions.
  return { game, knob: game.get('knob'), aimedAt: () => aims.map(([{ x, y }]) => [Math.round(x), Math.round(y)]) };
}

describe('the joystick', () => {
  it('fires while held, sweeps the aim, and takes no press until it has sprung back', async () => {
    const { game, knob, aimedAt } = await startWithJoystick();
    const rest = knob.position;
    await drag(knob, { x: 70, y: 0 }, { restMs: 500 });
    // The press itself aims at the centre, x 568. A knob pulled 70 aside brings the aim to 1114,
    // which is 546 further, or 7.8 for each unit of the knob.
    expect([aimedAt()[0], aimedAt().at(-1)]).toEqual([
      [568, 200],
      [1114, 200],
    ]);
    const orders = aimedAt().length;
    // This touches the knob's resting place while the knob is still on its way back, so no new aim
    // may appear.
    await game.tap(knob.parent!.toWorld(rest));
    expect(aimedAt()).toHaveLength(orders);

    await game.step(300);
    // The count is taken after the spring back. A further second without another shot proves that
    // the firing has ended.
    const shots = game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    await game.step(1000);
    expect(shots).toBeGreaterThan(1);
    expect(game.sent(CmdCode.GAMESERVER_FISHFIRE)).toHaveLength(shots);
    await game.tap(knob);
    expect(aimedAt().at(-1)).toEqual([568, 200]);
  });

  it('keeps its knob on the bar, and stops when the finger lifts far away', async () => {
    const { game, knob } = await startWithJoystick();
    const stops = game.heard(ConstantVals.STOPFIRE);
    await drag(knob, { x: 400, y: 100 });
    // The finger goes 400 aside, but the knob stops at 73.
    expect(knob.x).toBe(73);
    expect(stops).toHaveLength(1);
  });

  it('leaves a touch beside the knob to the sea, and stays put while the seat is bankrupt', async () => {
    const { game, knob, aimedAt } = await startWithJoystick();
    await game.tap({ x: 190, y: 126 });
    await game.step(300);
    events.emit(ConstantVals.NOTIFY_BANKRUPTCY, true);
    await drag(knob, { x: 20, y: 0 });
    // The first aim is the tapped spot itself, passed on to the sea. The bankrupt seat's press
    // still aims once at the centre, but the drag adds no sweep.
    expect(aimedAt()).toEqual([
      [190, 126],
      [568, 200],
    ]);
    expect(knob.x).toBe(0);
  });

  it('follows its switch', async () => {
    const { game } = await startRoom();
    for (const isOn of [false, true]) {
      events.emit(ConstantVals.CORONA, isOn);
      expect(Boolean(game.find('knob'))).toBe(isOn);
    }
  });
});

describe('the record button', () => {
  it('is hidden on a host that cannot record', async () => {
    const { game } = await startRoom();
    expect(game.find('recordBtn')).toBeFalsy();
  });

  it('starts and stops the host, and follows when the host ends by itself', async () => {
    // The spies sit on the shared MySdk.ins and would otherwise leak into later tests.
    onTestFinished(() => void vi.restoreAllMocks());
    const game = await startGame();
    await game.login();
    // Set before the room is entered, so that the answer is in place when the button is built.
    vi.spyOn(MySdk.ins, 'getIsRecordClipbtn').mockReturnValue(true);
    const start = vi.spyOn(MySdk.ins, 'getRecordClipStart');
    const stop = vi.spyOn(MySdk.ins, 'getRecordClipStop');
    await game.enterRoom();
    const shows = (path: string) =>
      game.get('recordBtn').component(Sprite).spriteFrame === assets.get(path, SpriteFrame);
    for (let taps = 0; taps < 3; taps++) {
      await game.tap('recordBtn');
      await game.step(100);
    }
    // Three taps start, stop and start again: two starts, one stop, and the recording picture is
    // left showing.
    expect([start.mock.calls.length, stop.mock.calls.length, shows(RECORD_PICTURES.recording)]).toEqual([2, 1, true]);
    // The second start received a callback as its first argument. Calling it plays the host ending
    // the clip without a tap.
    start.mock.calls[1][0](true);
    await game.step();
    expect(shows(RECORD_PICTURES.idle)).toBe(true);
  });
});
