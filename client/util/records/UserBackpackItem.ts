import type { BackpackItemInfo } from './BackpackItemInfo';

/** A prop that the player owns. It shares its record with the catalogue. */
export class UserBackpackItem {
  nCnt = 0;

  constructor(public backpackItemInfo: BackpackItemInfo) {}
}
