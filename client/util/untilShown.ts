import type { Award } from '@game/common/proto';
import type { Component } from '@game/engine';
import { GameUtil } from './GameUtil';

/** For what the player has already. Call the result when the room shows it, or `tell` tells him as he leaves. */
export function untilShown(room: Component, tell: () => unknown): () => void {
  const session = GameUtil.globalDataInfo;
  let isDue = true;
  room.whenDestroyed(() => isDue && session === GameUtil.globalDataInfo && tell());
  return () => (isDue = false);
}

/** `untilShown` for awards: the usual pop-up tells of them where the player comes to. */
export function awardsUntilShown(room: Component, awards: readonly Award[]): () => void {
  return untilShown(room, () => GameUtil.tellAwards(awards));
}
