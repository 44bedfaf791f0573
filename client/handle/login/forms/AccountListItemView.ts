import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, Label } from '@game/engine';
import { AccountManger } from '../AccountManger';
import { showAccountName } from '../scene/showAccountName';

/** A row of the saved accounts' drop-down. Two may bear one nickname, so a row goes by the account itself. */
export class AccountListItemView extends ResourceKeepComponent {
  p_account = bind(Label);
  private _account = '';

  set account(account: string) {
    this._account = account;
    showAccountName(this.p_account, account);
  }

  click(): void {
    events.emit(ConstantVals.LOGIN_ACCOUNTLIST_OPERATION, { account: this._account });
  }

  deleteClick(): void {
    AccountManger.deleteAccount(this._account);
    events.emit(ConstantVals.LOGIN_ACCOUNTLIST_OPERATION, { account: this._account, isDelete: true });
    this.node.destroy();
  }
}
