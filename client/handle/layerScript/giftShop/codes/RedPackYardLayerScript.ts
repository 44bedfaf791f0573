/*
 * Lets the player type or paste a red-packet code and redeem it for beans. The view also names the
 * public account that hands codes out and can copy that name. A redeemed code updates the score in
 * the hall and closes the view.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, EditBox, host, Label, Node } from '@game/engine';

/** The public account that hands the codes out. Two kinds of host have one of their own. */
function accountName(): string {
  const sdk = MySdk.ins;
  const loginType = sdk.getLoginType();
  return loginType === sdk.tpWXLoginType || loginType === sdk.tpH5LoginType ? '云帆公社' : '澜岳游戏助手';
}

/** Turns a red-packet code into beans. */
export class RedPackYardLayerScript extends ResourceKeepComponent {
  codeEdit = bind(EditBox);
  pasteBtn = bind(Node);
  accountLab = bind(Label);

  override onLoad(): void {
    // Pasting is offered on native hosts only; elsewhere the player types the code.
    this.pasteBtn.active = host.device.native;
    this.accountLab.string = accountName();
  }

  onClickPaste(): void {
    this.codeEdit.string = MySdk.ins.pasteStr();
  }

  onClickAttention(): void {
    // Works the name out afresh by the same rule as the label, so the copied text matches what is
    // shown.
    void GameUtil.copyStr(accountName());
  }

  async onClickExchange(): Promise<void> {
    const code = this.codeEdit.string;
    if (!code) return tell('请输入正确的红包码');
    const redeem = request(
      CmdCode.RECEIVE_REDPACKET_CODE,
      buildProto.ReceiveRedPacketCodeResp,
      buildProto.ReceiveRedPacketCodeReq,
      { code },
    );
    const reply = await playTurn(this, redeem, {
      // Takes the score from the reply and ignores the awards; no award window is opened here.
      present: (_awards, { score }) => BackpackManager.refreshHallAllScore(score),
    });
    // Without a reply the view stays open with the code still in the field, so the player can try
    // again.
    if (!reply) return;
    tell('兑换成功');
    this.onClickClose();
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.REDPACKYARD);
  }
}
