/** The turns that go on, during which nothing may change under the player's hands, and what they have brought. */
import { clock, type Component, events, type Node } from '@game/engine';

export const GAINED = 'GAINED';

/** For each owner of a turn, when it may begin the next. */
const freeAt = new Map<Component, number>();

export function setInTurn(owner: Component, until: number): void {
  if (!owner.isValid) return;
  if (!freeAt.has(owner)) owner.whenDestroyed(() => freeAt.delete(owner));
  freeAt.set(owner, until);
}

export const isInTurn = (owner: Component): boolean => clock.elapsed() < (freeAt.get(owner) ?? 0);

/** Whether a turn goes on in the node or below it. */
export const isTurnIn = (node: Node): boolean =>
  [...freeAt.keys()].some(owner => isInTurn(owner) && owner.node?.isInside(node));

/** Call it when something was won or bought, which may count in any view. Without a component, it was a purchase. */
export function noteGain(by?: Component): void {
  events.emit(GAINED, by);
}

declare module '@game/engine' {
  interface GlobalEvents {
    [GAINED]: [by?: Component];
  }
}
