/*
 * Compares what the player owns with what is needed and reports a shortage, either in a dialog
 * with an action on OK or as a brief tip. The prop messages share one wording, built from the
 * prop's name.
 */
import { briefTip } from '../tips/briefTip';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '../BackpackManager';
import { ConstantVals } from '../ConstantVals';
import { openMallFor } from './mall';

const shortageOf = (propId: number) => `${BackpackManager.getPropNameForId(propId)}数量不足`;

/**
 * A prop without a backpack entry is insufficient even for a count of 0.
 */
export function checkPropIsSufficient(propId: number, count: number): boolean {
  const owned = BackpackManager.getUserItemInfo(propId);
  return owned !== undefined && owned.nCnt >= count;
}

/** Offers the mall's coupon page. */
export function ticketInsufficientTips(text?: string): void {
  // An empty text gets the default wording too.
  void ResourceLoadUtil.openTips({
    str: text || '您的点券数量不足，是否补充？',
    okCall: () => openMallFor(ConstantVals.PROPDATA_GIFTID),
  });
}

export function propInsufficientTips(propId: number, okCall?: () => void): void {
  void ResourceLoadUtil.openTips({ str: shortageOf(propId), okCall });
}

export function propInsufficientSmallTips(propIdOrText: number | string): void {
  briefTip(typeof propIdOrText === 'number' ? shortageOf(propIdOrText) : propIdOrText);
}

/** For a player who would otherwise fill in a form whose price he can't pay. */
export function warnOfShortage(propId: number, price: number): void {
  // Owning exactly the price is enough: 5 owned for a price of 5 gives no tip, 4 does. The caller
  // isn't stopped.
  if (BackpackManager.getUserItemCount(propId) < price) propInsufficientSmallTips(propId);
}
