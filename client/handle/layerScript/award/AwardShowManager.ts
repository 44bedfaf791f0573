/*
 * Keeps two lists for the session, props to be offered for use and gains to be confirmed, which
 * callers fill first and then show through a pop-up. An empty list opens nothing.
 */
import { sessionState } from '@game/client/util/sessionState';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { Gain } from './awardLists';

const lists = sessionState(() => ({ toUse: [] as Gain[], toConfirm: [] as Gain[] }));

/** Collects what an opened package leaves to be offered for use, and what a use has yielded. */
export class AwardShowManager {
  static setUseArray(id: number, cnt: number): void {
    lists.toUse.push({ id, cnt });
  }

  static setSureArray(id: number, cnt: number): void {
    lists.toConfirm.push({ id, cnt });
  }

  static showUseAwardTips(): void {
    const { toUse } = lists;
    if (toUse.length === 0) return;
    // The view gets the list itself, which stays filled until clearArray.
    const data = { items: toUse, useItems: toUse, bLock: false, bOpenUse: false };
    open(ViewConstantVals.OPENAWARDLAYER, { ...data, use: '1' });
  }

  static showSureAwardTips(): void {
    // Taking the gains out as they are read keeps a second call from showing them again.
    const items = lists.toConfirm.splice(0);
    if (items.length === 0) return;
    closeViews(ViewConstantVals.OPENITEM);
    open(ViewConstantVals.OPENITEM, { nUse: 2, items });
  }

  static clearArray(): void {
    // Puts new arrays in place, so a view that still holds the old list keeps its items.
    Object.assign(lists, { toUse: [], toConfirm: [] });
  }
}
