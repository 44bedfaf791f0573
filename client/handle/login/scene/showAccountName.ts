import { GameUtil } from '@game/client/util/GameUtil';
import { Label } from '@game/engine';
import { AccountManger } from '../AccountManger';

/** A guest goes by his nickname. A phone number is shown with its middle hidden. */
export function showAccountName(label: Label, account: string): void {
  const saved = AccountManger.getLocalStorageAccounts().find(entry => entry.account === account);
  label.string = saved && AccountManger.checkIsGuestAccount(saved) ? saved.nickName : account;
  GameUtil.onDealAccountForPhoneNum(label);
}

/** On the bar that opens the list: without an account, it says what to do. */
export function showChosenAccount(label: Label, account: string): void {
  showAccountName(label, account);
  const hint = label.node.parent!.get('hint', Label);
  hint.node.active = account === '';
  hint.string = AccountManger.getLocalStorageAccounts().length > 0 ? '请选择账号' : '还没有保存的账号';
}
