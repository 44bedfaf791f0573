/*
 * Wires the page's input, sound, timers and display into the engine's shared objects, then hands
 * back the display. What needs no display is set up before the wait for `Display.open`, the rest
 * after it.
 */
import { audio } from '../audio/audio';
import { snapshots } from '../core/snapshots';
import { host } from '../host';
import { overlay } from '../widgets/overlay';
import { browserHost } from './browserHost';
import { Display } from './Display';
import { followKeys, followPointers, followVisibility } from './input';
import { keepScreenOn } from './keepScreenOn';
import { pixelsOf } from './pixelsOf';
import { driveFrames, driveTimers } from './time';
import { WebAudioOutput } from './WebAudioOutput';

/** Connects the engine to the page and starts its frames. The game shows inside `frame`. */
export async function runInBrowser(frame: HTMLElement, startSynthesiser: () => Worker): Promise<Display> {
  Object.assign(host, browserHost());
  audio.output = new WebAudioOutput(startSynthesiser);
  // Its listener for "hide" has to be there before `followVisibility`, which sets the present
  // state at once.
  driveTimers();
  followVisibility();
  followKeys();
  keepScreenOn();
  const display = await Display.open(frame);
  overlay.stage = display.touchArea;
  snapshots.take = node => display.snapshot(node);
  snapshots.leaveAfterimage = heldSeconds => display.leaveAfterimage(heldSeconds);
  snapshots.ofTexture = pixelsOf;
  followPointers(display);
  // Last, so that the first frame finds the overlay, snapshots and pointers connected.
  driveFrames(display);
  return display;
}
