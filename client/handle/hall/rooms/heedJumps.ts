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

/**
 * Remembers where the player is sent. The hall calls it, since its pages of doors load only when they are turned to,
 * and a jump may come before them.
 */
export function rememberJumps(hall: Component): void {
  for (const door of DOORS)
    events.on(door, (...args: unknown[]) => (jump = { door, args, since: clock.elapsed() }), hall);
  hall.whenDestroyed(() => (jump = null));
}

/**
 * Sends the player through a door of this page, also if he was sent there before the page had loaded. While the page
 * doesn't know its rooms yet, `enter` answers false. As soon as it knows more, it calls the function that `heedJumps`
 * gives.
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
    // A player who has waited too long, or has turned to another page, may have changed his mind.
    const isFresh = jump?.door === door && clock.elapsed() - jump.since < LONGEST_WAIT_MS;
    if (jump && isFresh && page.node.activeInHierarchy && enter(...(jump.args as EventArgs<Name>))) jump = null;
  };
}
