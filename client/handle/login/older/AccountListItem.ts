import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, Label } from '@game/engine';
import { AccountManger } from '../AccountManger';
import { showAccountName } from '../scene/showAccountName';

/** A saved account in the older screen's list. Two may bear one nickname, so a row goes by the account itself. */
export class AccountListItem extends ResourceKeepComponent {
  label = bind(Label);
  private _displayLable = '';

  set displayLable(account: string) {
    this._displayLable = account;
    showAccountName(this.label, account);
  }

  clickAccount(): void {
    events.emit(ConstantVals.CHANGEACCOUNT, this._displayLable);
  }

  removeItemEvent(): void {
    this.node.destroy();
    AccountManger.deleteAccount(this._displayLable);
    events.emit(ConstantVals.LOGIN_ACCOUNTLIST_OPERATION, { accountStr: this._displayLable });
  }
}
