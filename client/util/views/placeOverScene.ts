import { type Component, scenes, WORLD_CENTRE } from '@game/engine';

/** Above what floats there, such as tips and the room's countdown. */
const OVER_THE_SCENE = 11;

/** For a view that was opened on the scene's root, whose origin is its corner: moves the background that holds it. */
export function placeOverScene({ node: { parent } }: Component, at = WORLD_CENTRE): void {
  if (!parent || parent.parent !== scenes.current) return;
  parent.position = at;
  parent.zIndex = OVER_THE_SCENE;
}
