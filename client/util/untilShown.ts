import type { Award } from '@game/common/proto';
import type { Component } from '@game/engine';
import { GameUtil } from './GameUtil';

/** For what the player has already. Call the result when the room shows it: whoever leaves before is told by `tell`. */
export function untilShown(room: Component, tell: () => unknown): () => void {
  const session = GameUtil.globalDataInfo;
  let isDue = true;
  room.whenDestroyed(() => isDue && session === GameUtil.globalDataInfo && tell());
  return () => (isDue = false);
}

/** The same, told by the usual pop-up where he comes to. */
export function awardsUntilShown(room: Component, awards: readonly Award[]): () => void {
  return untilShown(room, () => GameUtil.tellAwards(awards));
}
