import { amountText } from '@game/client/util/amountText';

/** An amount in the letters of the golden picture font. */
export const amountGlyphs = (serverScore: number): string =>
  amountText(serverScore).replace('万', 'w').replace('亿', 'y');
