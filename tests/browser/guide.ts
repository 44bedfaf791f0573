import type { Player } from '@game/server/accounts/Player';
import type { World } from '@game/server/core/World';
import { stepOf } from '@game/server/families/guidance';
import type { GamePage } from './GamePage';

/** The rarer kinds bring games of their own. */
const LAST_PLAIN_KIND = 23;

/** For a journey that is about what a catch leads to: every hit on a plain fish is one. */
export function catchWhateverIsHit(world: World): void {
  world.hooks.on('hitting', (_, hit) => (hit.luck = hit.fish.species.kind <= LAST_PLAIN_KIND ? Infinity : 0));
}

/**
 * Closes the box that says that a skill can't be used just now. Without a box it touches what the guide's finger points
 * at, and without a finger a notice's button, or else the sea. Gives the last step that the guide has reported.
 */
export async function obeyGuide(game: GamePage, player: Player): Promise<number> {
  const { x, y } = await game.evaluate(({ find, display }) => {
    const pointed = find('确定') ?? find('newPlayerGuide/finger') ?? find('moduleGuide/finger') ?? find('太好了');
    return display.fromWorld(pointed?.worldPosition ?? { x: 300 + Math.random() * 540, y: 380 });
  });
  await game.tapAt(x, y);
  return stepOf(player);
}
