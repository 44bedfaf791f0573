import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';

export const amountText = (serverScore: number): string =>
  MathUtil.getNumStrKeepPointTwo(serverScore * PropmultManager.MultRate);

/** The same in the letters of the golden picture font. */
export const amountGlyphs = (serverScore: number): string =>
  amountText(serverScore).replace('万', 'w').replace('亿', 'y');
