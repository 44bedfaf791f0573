import { GameUtil } from '@game/client/util/GameUtil';
import type { Label } from '@game/engine';

/** A phone number is shown with its middle hidden. */
export function showAccountName(label: Label, name: string): void {
  label.string = name;
  GameUtil.onDealAccountForPhoneNum(label);
}
