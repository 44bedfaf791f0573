import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { HIGHEST_LEVEL_TO_BIND } from '@game/common/data/invitations';
import { NOTICES_IN_WORDS } from '@game/common/data/notices';
import { bind, bindAll, EditBox, Label, Node } from '@game/engine';
import { redeemCode } from './giftCodes';

/** Turns a gift code or an invitation into beans and props. Both go the same way; the switch is only a look. */
export class GiftCodeLayerScript extends WebsocketComponent {
  codeEdit = bind(EditBox);
  /** The switch's buttons in each of its two looks. */
  inviteLook = bindAll(Node);
  giftCodeLook = bindAll(Node);
  switchNode = bind(Node);
  hint = bind(Label);

  private showsGiftCode = false;

  override onLoad(): void {
    if (GameUtil.userInfo.level <= HIGHEST_LEVEL_TO_BIND) return;
    this.switchNode.active = false;
    this.hint.string = `礼包码见${NOTICES_IN_WORDS}`;
  }

  onClickSelect(): void {
    this.showsGiftCode = !this.showsGiftCode;
    for (const node of this.inviteLook) node.active = !this.showsGiftCode;
    for (const node of this.giftCodeLook) node.active = this.showsGiftCode;
  }

  onClickExchange(): void {
    if (this.codeEdit.string) redeemCode(this, this.codeEdit.string);
    else tell('请输入正确的兑换码');
  }

  onClickRecord(): void {
    open(ViewConstantVals.GIFTCODERECORD);
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.GIFTCODE);
  }
}
