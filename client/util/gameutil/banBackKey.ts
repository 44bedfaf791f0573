import type { Component } from '@game/engine';
import { gameState } from './gameState';

/** For a view that its player may only leave by its own buttons, such as one that asks something of him. */
export function banBackKey(view: Component, isBanned = true): void {
  gameState.globalDataInfo.bNotClosePopView = isBanned;
  if (isBanned) view.whenDestroyed(() => (gameState.globalDataInfo.bNotClosePopView = false));
}
