import { type Component, stage } from '@game/engine';
import { isInHall } from './shorthands';

const [SHOW_RATE, HALL_RATE] = [60, 30];

const shows = new Set<Component>();

/** Gives the hall the frames that a quick show needs, for as long as that component lives. */
export function quickenHall(show: Component): void {
  if (!isInHall()) return;
  shows.add(show);
  stage.frameRate = SHOW_RATE;
  show.whenDestroyed(() => {
    shows.delete(show);
    if (shows.size === 0 && isInHall()) stage.frameRate = HALL_RATE;
  });
}
