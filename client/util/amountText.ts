import { MathUtil } from './MathUtil';
import { PropmultManager } from './PropmultManager';

/** A score in the server's units, as the player reads it. */
export const amountText = (serverScore: number): string =>
  MathUtil.getNumStrKeepPointTwo(serverScore * PropmultManager.MultRate);
