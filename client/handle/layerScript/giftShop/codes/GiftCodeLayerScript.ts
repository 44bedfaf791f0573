import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, bindAll, EditBox, Node } from '@game/engine';
import { takeScore } from './takeScore';

/** Turns a gift code or an invitation into beans and props. Both go the same way; the switch is only a look. */
export class GiftCodeLayerScript extends WebsocketComponent {
  codeEdit = bind(EditBox);
  /** The switch's buttons in each of its two looks. */
  inviteLook = bindAll(Node);
  giftCodeLook = bindAll(Node);

  private showsGiftCode = false;

  override onLoad(): void {
    this.listen(CmdCode.USERINVITEDSCORECMD, buildProto.UserInvitedResp, ({ score }) => {
      ResourceLoadUtil.closeLoadLayer();
      takeScore(score);
      tell('兑换成功');
    });
  }

  onClickSelect(): void {
    this.showsGiftCode = !this.showsGiftCode;
    for (const node of this.inviteLook) node.active = !this.showsGiftCode;
    for (const node of this.giftCodeLook) node.active = this.showsGiftCode;
  }

  onClickExchange(): void {
    const radPacketCoding = this.codeEdit.string;
    if (!radPacketCoding) return tell('请输入正确的兑换码');
    void playTurn(
      this,
      request(CmdCode.EXCHANGE_CODE, buildProto.GetRadPacketResp, buildProto.GetRadPacketReq, { radPacketCoding }),
      {
        present(_awards, { score, props }) {
          takeScore(score);
          GameUtil.showAward(props);
        },
      },
    );
  }

  onClickRecord(): void {
    open(ViewConstantVals.GIFTCODERECORD);
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.GIFTCODE);
  }
}
