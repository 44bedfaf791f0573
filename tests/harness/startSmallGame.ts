import type { Game } from './Game';
import { startInHall } from './startInHall';

const TITLES = { fishRace: '赛鱼', fruitSlot: '水果乐园' };

/** Walks from the hall into a small game, in its scenario. */
export async function startSmallGame(scenario: keyof typeof TITLES, before?: (game: Game) => unknown): Promise<Game> {
  const game = await startInHall({ scenario });
  await before?.(game);
  await game.tap('小游戏');
  await game.tap(TITLES[scenario]);
  await game.until(() => game.find('back') && !game.find('小游戏'));
  await game.quiet();
  return game;
}
