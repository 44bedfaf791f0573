/*
 * Turns a prize into text, with beans told apart by their item id.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';

export interface Prize {
  itemId: number;
  itemCount: number;
}

export const isBeans = ({ itemId }: Prize): boolean => itemId === ConstantVals.PROPDATA_LUCKYSCORE;

/**
 * Beans get a fixed name without a look-up in the backpack's table; an item whose name is empty
 * shows as 问号.
 */
export const nameOf = (prize: Prize): string =>
  isBeans(prize) ? '幸运豆' : BackpackManager.getItemInfoForID(prize.itemId).sName || '问号';

export const describe = (prize: Prize): string => `${nameOf(prize)}x${awardCountText(prize.itemId, prize.itemCount)}`;
