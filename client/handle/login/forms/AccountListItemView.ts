import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, Label } from '@game/engine';
import { AccountManger } from '../AccountManger';
import { showAccountName } from '../scene/showAccountName';

/** A row of the saved accounts' drop-down. */
export class AccountListItemView extends ResourceKeepComponent {
  p_account = bind(Label);
  account = '';

  override onLoad(): void {
    showAccountName(this.p_account, this.account);
  }

  click(): void {
    events.emit(ConstantVals.LOGIN_ACCOUNTLIST_OPERATION, { account: this.account });
  }

  deleteClick(): void {
    AccountManger.deleteAccount(this.account);
    events.emit(ConstantVals.LOGIN_ACCOUNTLIST_OPERATION, { account: this.account, isDelete: true });
    this.node.destroy();
  }
}
