import { clock, events } from '@game/engine';
import { gameState } from '../gameutil/gameState';
import type { ViewDescriptor } from './viewsIn';

/** One request for a view, from the call until the view is destroyed or is given up. */
export interface OpenView {
  readonly descriptor: ViewDescriptor;
  /** Touches pass through it to what lies beneath. */
  readonly isBanner: boolean;
  /** The view lives on out of sight, as a chat does, and keeps the player from nothing. */
  readonly isMinimised: boolean;
  state: 'loading' | 'shown' | 'closing' | 'abandoned';
}

/** Emitted when a request ends without a view, and whether that is one that was still wanted. */
export const VIEW_NOT_SHOWN = 'VIEW_NOT_SHOWN';
/** Emitted when a view has been destroyed. */
export const VIEW_GONE = 'VIEW_GONE';

const CLOSING_PATIENCE_MS = 2000;
const CLOSING_POLL_MS = 10;

export const openViews = new Set<OpenView>();

/** For the back key alone: it holds views that are closed by now, and no dialogs. `isAnythingOpen` knows what is up. */
export const viewStack = (): ViewDescriptor[] => gameState.globalDataInfo._sCurrLayerName;

/** Takes the latest entry of that descriptor off the stack that the back key walks. */
export function unstack(descriptor: ViewDescriptor): void {
  const index = viewStack().lastIndexOf(descriptor);
  if (index >= 0) viewStack().splice(index, 1);
}

/** Closes every view of that name; one that is still loading won't appear. */
export function closeViewsNamed(name: string): void {
  for (const view of openViews) {
    if (view.descriptor.name !== name) continue;
    if (view.state === 'loading') view.state = 'abandoned';
    if (view.state === 'shown') view.state = 'closing';
  }
  events.emit(name);
}

export function closeView({ name }: Pick<ViewDescriptor, 'name'>): void {
  for (const entry of viewStack().filter(each => each.name === name && each.banEscKey)) unstack(entry);
  closeViewsNamed(name);
}

/** The views that the player sees, or is about to see. */
const viewsInSight = (): OpenView[] => [...openViews].filter(view => view.state !== 'abandoned' && !view.isMinimised);

/** The view in front of the player, or on its way there. */
export function topView(): OpenView | undefined {
  return viewsInSight().findLast(({ state, isBanner }) => !isBanner && state !== 'closing');
}

export function isAnyViewUp(): boolean {
  return viewsInSight().length > 0;
}

/** A banner covers nothing. */
export function isCoveredByView(): boolean {
  return viewsInSight().some(({ isBanner }) => !isBanner);
}

/** A view that its player can't leave by himself is a game that he is in the middle of, or its end. */
export function isPlayUp(): boolean {
  return viewsInSight().some(({ descriptor }) => descriptor.banEscKey);
}

export function isAnyViewClosing(): boolean {
  return [...openViews].some(view => view.state === 'closing');
}

let isTurn = false;

/** Makes a call of the pop-up queue. */
export function takeTurn(call: () => void): void {
  isTurn = true;
  try {
    call();
  } finally {
    isTurn = false;
  }
}

/** Whether the code that asks runs in a call of the pop-up queue. */
export const comesInTurn = () => isTurn;

/** Lets a view that is reopened at once load after the old one's destroy steps. False if that took too long. */
export async function closingViewsGone(): Promise<boolean> {
  const deadline = clock.elapsed() + CLOSING_PATIENCE_MS;
  while (isAnyViewClosing() && clock.elapsed() < deadline) await clock.sleep(CLOSING_POLL_MS);
  return !isAnyViewClosing();
}

declare module '@game/engine' {
  interface GlobalEvents {
    [VIEW_NOT_SHOWN]: [view: ViewDescriptor, data: unknown, hasFailed: boolean];
  }
}
