import { services } from '@game/client/util/services';
import * as engine from '@game/engine';
import { clock, type Point } from '@game/engine';
import type { Display } from '@game/engine/browser/Display';
import { findShown, isInReach, middleOf, outline, shownTexts } from './screen';

const MOST_FRAMES_TO_REST = 60;

/** A window into the running game for browser tests, and for developers in the console. */
export class Probe {
  readonly engine = engine;
  readonly services = services;
  readonly find = findShown;
  readonly texts = shownTexts;
  readonly tree = outline;

  constructor(readonly display: Display) {}

  /** The target is shown, and nothing above it would take a touch. */
  reaches(target: string): boolean {
    const node = this.find(target);
    return node !== undefined && isInReach(node);
  }

  /** The target's middle in the window, once it has stopped moving or a second has passed. */
  async restingPlaceOf(target: string): Promise<Point | undefined> {
    let place: Point | undefined;
    for (let frames = 0; frames < MOST_FRAMES_TO_REST; frames += 3) {
      const [before, node] = [place, this.find(target)];
      place = node && middleOf(node);
      if (before && place && Math.hypot(place.x - before.x, place.y - before.y) < 0.5) break;
      await clock.frames(3);
    }
    return place && this.display.fromWorld(place);
  }
}
