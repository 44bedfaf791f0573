import { clock, Component } from '@game/engine';
import { isAnythingOpen } from './isAnythingOpen';

/** News waits no longer than this: under steady fire the next show is always on its way. */
const PATIENCE_MS = 5000;
const POLL_MS = 100;

const shows = new Set<OnStage>();

/** A show in the middle of the screen. What comes by itself, as a new level or a boss's banner, waits for its end. */
export class OnStage extends Component {
  override onEnable(): void {
    shows.add(this);
  }

  override onDisable(): void {
    shows.delete(this);
  }
}

export const isStageTaken = (): boolean => shows.size > 0;

/** Whether news may be shown that has waited since then, by the engine's clock. */
export const isStageFree = (since: number): boolean => !isStageTaken() || clock.elapsed() - since >= PATIENCE_MS;

export async function stageFree(): Promise<void> {
  const since = clock.elapsed();
  while (!isStageFree(since)) await clock.sleep(POLL_MS);
}

/** For a show at a seat: what has brought it, such as gear that was put on, may be a view that still covers the room. */
export async function seatsInSight(): Promise<void> {
  while (isAnythingOpen()) await clock.sleep(POLL_MS);
  await stageFree();
}

/** Keeps the middle of the screen for a show that is still on its way, for as long as its owner lives. */
export function holdStage(owner: Component, until: Promise<unknown>): void {
  const place = owner.addComponent(OnStage);
  void until.finally(() => place.destroy());
}
