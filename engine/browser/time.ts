import { clock } from '../core/clock';
import { appState } from '../core/events';
import { guard } from '../core/log';
import { stage } from '../core/stage';
import { takeArrivals } from './arrivals';
import type { Display } from './Display';

/** A display frame that comes this much early still counts: their times jitter. */
const JITTER_MS = 3;
/** A browser takes a longer delay for none at all. */
const LONGEST_DELAY_MS = 2 ** 31 - 1;

/** Runs each free timer in a task of its own, so that promises go on in between, also while the page is hidden. */
export function driveTimers(): void {
  const wake = () => void clock.runDueTimer();
  const atOnce = new MessageChannel();
  atOnce.port1.onmessage = wake;
  let timeout = 0;
  clock.source = {
    now: Date.now,
    wakeAt(time) {
      const delay = time - Date.now();
      clearTimeout(timeout);
      if (delay <= 0) atOnce.port2.postMessage(null);
      else timeout = window.setTimeout(wake, Math.min(delay, LONGEST_DELAY_MS));
    },
  };
  // Only a hidden page needs the worker.
  appState.once('hide', () => {
    new Worker(new URL('./metronome.worker.ts', import.meta.url), { type: 'module' }).onmessage = wake;
  });
}

/** Moves and draws the stage at the frame rate that it asks for, whatever the screen's own. */
export function driveFrames(display: Display): void {
  let last: number | undefined;
  let due = 0;
  const draw = () => display.draw();
  appState.on('show', () => (last = undefined));
  requestAnimationFrame(function tick(now) {
    requestAnimationFrame(tick);
    // Some hosts go on giving frames to a hidden page, whose time the game makes up for when it shows again.
    if (appState.hidden || now < due - JITTER_MS) return;
    const interval = 1000 / stage.frameRate;
    due = now - due < interval ? due + interval : now + interval;
    const began = performance.now();
    const seconds = (last === undefined ? interval : now - last) / 1000;
    stage.frame(seconds);
    last = now;
    takeArrivals(display.renderer, began, seconds);
    if (clock.frame % display.drawEvery === 0) guard('drawing', draw);
  });
}
