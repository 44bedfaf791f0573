import type { Scenario } from '@game/server/scenarios/Scenario';
import { type Game, startGame } from '../harness';
import { Monkey } from './Monkey';
import { proveThatItPlays } from './ways';

export const FRAMES = 10_000;
export const BURST = 50;

/** Some minutes of play leave sound frames of many kinds on the wire. */
export async function warmUp(seed: number, scenario?: Scenario): Promise<Game> {
  const game = await startGame({ seed, scenario, robots: true, director: true });
  await game.boot();
  await proveThatItPlays(game);
  await new Monkey(game).play(120_000);
  return game;
}
