/*
 * Tests the dispatcher by itself, without a socket or a running game: the pace of its queue,
 * changes to the listeners during a delivery, removal, and a listener that throws. Each test gets
 * a fresh dispatcher from setUp and reads the order of the deliveries from the heard array.
 */
import { clock, log } from '@game/engine';
import { step } from '@game/engine/testing';
import { describe, expect, it, vi } from 'vitest';
import { HandleMsgPack } from './HandleMsgPack';
import { MessageUtil } from './MessageUtil';

/**
 * The mark is the single byte of the body and tells the frames of one command apart.
 */
const frame = (cmd: number, mark = 0) => MessageUtil.buildPbMessage(0, cmd, -1, Uint8Array.of(mark));

function setUp() {
  const dispatcher = new HandleMsgPack();
  const heard: string[] = [];
  // Without a given target each call makes a new one, so listeners can be removed separately. A
  // mark of 0 is left out of the entry: mark 3 gives a3, no mark gives a.
  function listen(name: string, cmd: number, then?: () => void, target = {}) {
    dispatcher.regCmd(target, cmd, (_cmd, bytes) => {
      heard.push(`${name}${bytes?.[0] || ''}`);
      then?.();
    });
    return target;
  }
  return { dispatcher, heard, listen };
}

describe('the dispatcher', () => {
  it('delivers one queued frame every 5 ms, lets a fired one overtake, and rests when the queue is empty', async () => {
    const { dispatcher, heard, listen } = setUp();
    const start = clock.now();
    const times: number[] = [];
    listen('a', 7, () => times.push(clock.now() - start));
    for (const mark of [1, 2, 3]) dispatcher.pushMsg(frame(7, mark));
    dispatcher.fire(frame(7, 4));
    await step(50);
    expect(heard).toEqual(['a4', 'a1', 'a2', 'a3']);
    // The fired frame arrives at once, and the first tick comes 5 ms after the first push. The
    // tick that empties the queue also cancels the timer.
    expect(times).toEqual([0, 5, 10, 15]);
    expect(clock.timerCount).toBe(0);
  });

  it('delivers to the listeners of the moment at which the frame began', () => {
    const { dispatcher, heard, listen } = setUp();
    const leaving = listen('leaving', 7, () => {
      dispatcher.popRegCmdForTarget(leaving);
      dispatcher.popRegCmdForTarget(removed);
      listen('late', 7);
    });
    const removed = listen('removed', 7);
    dispatcher.fire(frame(7, 1));
    dispatcher.fire(frame(7, 2));
    // The first frame keeps to the list with which it began, so the removed listener still hears
    // it and the late one doesn't.
    expect(heard).toEqual(['leaving1', 'removed1', 'late2']);
  });

  it('removes by target and command, and by command', () => {
    const { dispatcher, heard, listen } = setUp();
    const twice = listen('twice', 7);
    listen('twice', 7, undefined, twice);
    listen('other command', 8, undefined, twice);
    listen('other target', 7);
    dispatcher.fire(frame(7));
    // Reads the entries and empties the array for the next check.
    expect(heard.splice(0)).toEqual(['twice', 'twice', 'other target']);
    // Takes away both registrations of the target for 7, but leaves its listener for 8.
    dispatcher.popRegCmdForTargetAndCmd(twice, 7);
    dispatcher.fire(frame(7));
    dispatcher.popRegCmdForCmd(7);
    dispatcher.fire(frame(7));
    dispatcher.fire(frame(8));
    expect(heard).toEqual(['other target', 'other command']);
  });

  it('loses only the rest of one frame to a listener that throws', () => {
    const { dispatcher, heard, listen } = setUp();
    const error = vi.spyOn(log, 'error').mockImplementation(() => {});
    // Throws a real SyntaxError on the first call and does nothing afterwards. The entry is noted
    // before the call, so first1 is heard all the same.
    const failure = vi.fn().mockImplementationOnce(() => JSON.parse('{'));
    listen('first', 868, failure);
    listen('second', 868);
    dispatcher.fire(frame(868, 1));
    dispatcher.fire(frame(868, 2));
    expect(heard).toEqual(['first1', 'first2', 'second2']);
    expect(error).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('868 (TIME_SYN)'), expect.any(SyntaxError));
  });
});
