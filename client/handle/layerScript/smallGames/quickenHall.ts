import { isInHall } from '@game/client/util/shorthands';
import { type Component, stage } from '@game/engine';

const [SHOW_RATE, HALL_RATE] = [60, 30];

/** Lets the hall run at its own slow pace again. */
export function calmHall(): void {
  if (isInHall()) stage.frameRate = HALL_RATE;
}

/** Gives the hall the frames that a quick show needs, at most while its owner lives. */
export function quickenHall(owner: Component): void {
  if (!isInHall()) return;
  stage.frameRate = SHOW_RATE;
  owner.whenDestroyed(calmHall);
}
