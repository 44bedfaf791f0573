import { type Component, stage } from '@game/engine';
import { isInHall } from './shorthands';

export const HALL_FRAME_RATE = 30;
const SHOW_FRAME_RATE = 60;

const shows = new Set<Component>();

/** Gives the hall the frames that a quick show needs, for as long as that component lives. */
export function quickenHall(show: Component): void {
  if (!isInHall()) return;
  shows.add(show);
  stage.frameRate = SHOW_FRAME_RATE;
  show.whenDestroyed(() => {
    shows.delete(show);
    if (shows.size === 0 && isInHall()) stage.frameRate = HALL_FRAME_RATE;
  });
}
