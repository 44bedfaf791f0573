import { clock } from '@game/engine';

/** Frames may bring a timer of one second a hair early. */
const ABOUT_A_SECOND = 0.95;

/** For count-downs that must not drift: it tells the wall-clock time between their steps. */
export class Stopwatch {
  private lastTime = 0;

  restart(): void {
    this.lastTime = clock.elapsed();
  }

  /** The seconds since the last lap, or 0 while they are less than one. */
  lap(): number {
    const seconds = (clock.elapsed() - this.lastTime) / 1000;
    if (seconds < ABOUT_A_SECOND) return 0;
    this.restart();
    return seconds;
  }
}
