import { FourSymbolsEventConstants } from '@game/client/handle/Game/roomPlay/fourSymbols/FourSymbolsConstants';
import { SeasonNames } from '@game/client/handle/Season/seasonNames';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { LONGEST_WAIT_MS } from '@game/client/net/longestWait';
import { clock, type Component, type EventArgs, events } from '@game/engine';

/** The events that send the player through a door of the hall. Each says which one. */
const DOORS = [
  FourSymbolsEventConstants.FourSymbolsEnteranRoom,
  SeasonNames.AutoEnterSeasonRoom,
  ConstantVals.NOTIFY_CLICKMECHA,
] as const;
type Door = (typeof DOORS)[number];

/** Where the player was sent last, until he is let in or refused. */
let jump: { door: Door; args: unknown[]; since: number } | null = null;

/** For the hall, whose pages of doors load only when they are turned to: a jump may be faster. */
export function rememberJumps(hall: Component): void {
  for (const door of DOORS)
    events.on(door, (...args: unknown[]) => (jump = { door, args, since: clock.elapsed() }), hall);
  hall.whenDestroyed(() => (jump = null));
}

/**
 * For a page of doors, which may not have heard of its rooms when the player is sent there. `enter` then answers false, and
 * the page calls the function that this gives as soon as it knows more.
 */
export function heedJumps<Name extends Door>(
  page: Component,
  door: Name,
  enter: (...args: EventArgs<Name>) => boolean,
): () => void {
  const hear = (...args: EventArgs<Name>) => {
    jump = enter(...args) ? null : { door, args, since: clock.elapsed() };
  };
  events.on(door, hear, page);
  return () => {
    // Who has waited too long, or has turned to another page, may have changed his mind.
    const isFresh = jump?.door === door && clock.elapsed() - jump.since < LONGEST_WAIT_MS;
    if (jump && isFresh && page.node.activeInHierarchy && enter(...(jump.args as EventArgs<Name>))) jump = null;
  };
}
