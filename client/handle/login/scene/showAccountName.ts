import { GameUtil } from '@game/client/util/GameUtil';
import { Label } from '@game/engine';
import { savedNames } from './startLogin';

/** A phone number is shown with its middle hidden. */
export function showAccountName(label: Label, name: string): void {
  label.string = name;
  GameUtil.onDealAccountForPhoneNum(label);
}

/** On the bar that opens the list: without a name, it says what to do. */
export function showChosenAccount(label: Label, name: string): void {
  showAccountName(label, name);
  const hint = label.node.parent!.get('hint', Label);
  hint.node.active = name === '';
  hint.string = savedNames().length > 0 ? '请选择账号' : '还没有保存的账号';
}
