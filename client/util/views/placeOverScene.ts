import { type Component, type Point, scenes } from '@game/engine';

const OVER_THE_HALL = 2;

/** For a view that was opened on the scene's root, whose origin is its corner: moves the background that holds it. */
export function placeOverScene({ node: { parent } }: Component, at: Point): void {
  if (!parent || parent.parent !== scenes.current) return;
  parent.position = at;
  parent.zIndex = OVER_THE_HALL;
}
