/*
 * Keeps two separate module-wide stores: the owned props by id, and the ordered list for the
 * backpack view. Clearing one doesn't clear the other.
 */
import type { BackpackItemInfo } from '../records/BackpackItemInfo';
import { UserBackpackItem } from '../records/UserBackpackItem';
import { getItemInfoForID } from './catalogue';

/** The player's props, by id. */
export const userItemInfoMap = new Map<number, UserBackpackItem>();

/** What the backpack view has laid out, in its order. */
const bagList: BackpackItemInfo[] = [];

/**
 * A count of 0 doesn't remove the entry; `removeItemByID` does.
 */
export function setUserItemInfo(propId: number, count: number): void {
  const owned = userItemInfoMap.get(propId) ?? new UserBackpackItem(getItemInfoForID(propId));
  owned.nCnt = count;
  owned.backpackItemInfo.nCnt = count;
  userItemInfoMap.set(propId, owned);
}

export function getUserItemInfo(propId: number): UserBackpackItem | undefined {
  return userItemInfoMap.get(propId);
}

/** 0 for a prop that isn't owned. */
export function getUserItemCount(propId: number): number {
  return getUserItemInfo(propId)?.nCnt ?? 0;
}

export function removeItemByID(propId: number): void {
  userItemInfoMap.delete(propId);
}

export function clearAllUserItemInfo(): void {
  userItemInfoMap.clear();
}

export function setUserBagInfo(info: BackpackItemInfo): void {
  bagList.push(info);
}

/**
 * Hands out the live list, not a copy, so a caller's changes show here.
 */
export function getUserBagInfo(): BackpackItemInfo[] {
  return bagList;
}

export function clearUserBagInfo(): void {
  // Emptied in place, so whoever holds the list from `getUserBagInfo` sees it empty too.
  bagList.length = 0;
}
