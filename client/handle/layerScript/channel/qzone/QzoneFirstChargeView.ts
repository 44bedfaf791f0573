/*
 * Shows the contents of a pack that the server describes and starts its payment. On start the view
 * listens for the pack and then asks for it; the reply fills the cells. The buy button closes the
 * view before it calls the host's SDK, so nothing here handles the outcome of the payment.
 */
import { liftOwnFireBan } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { waitForAnswer } from '@game/client/net/waitForAnswer';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type LoginServerSuperChargeInfoResp } from '@game/common/proto';
import { bindAll } from '@game/engine';
import { shownCount } from '../../Activity/awardText';
import { QzoneFirstChargeItem } from './QzoneFirstChargeItem';

const PRICE = 1;
/** What the price buys anyway; the server lists only what comes on top. */
const BOUGHT_SCORE = 10_000;
const FEATURED_CELL = 4;
const PLAIN_ICON_SCALE = 0.7;

/** Sells the first-charge pack of the QQ-zone channel. */
export class QzoneFirstChargeView extends WebsocketComponent {
  p_list = bindAll(QzoneFirstChargeItem);

  override start(): void {
    this.listen(CmdCode.LOGIN_SERVER_SUPER_CHARGE, buildProto.LoginServerSuperChargeInfoResp, this.showPack);
    this.sendLoginMsg(CmdCode.LOGIN_SERVER_SUPER_CHARGE);
  }

  override onDestroy(): void {
    liftOwnFireBan();
  }

  onGet(): void {
    waitForAnswer(CmdCode.GAMEPAYOK);
    this.onClose();
    // Set before pay is called, so the flag marks an attempt and not a completed purchase.
    GameUtil.globalDataInfo.isQzoneOneMoney = true;
    const sdk = MySdk.ins;
    const payHost = GameUtil.getValForKey(ConstantVals.WWWPAY);
    void sdk.pay(
      GameUtil.userInfo.dwUserID,
      '首充礼包',
      PRICE,
      ConstantVals.channelId,
      0,
      sdk.getPayOteherParm('', ''),
      payHost,
    );
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }

  private showPack({ awards, txt }: LoginServerSuperChargeInfoResp): void {
    for (const [index, { itemId, count }] of awards.entries()) {
      // The txt field holds the id of the featured prop as text. That prop goes to cell 4 wherever
      // it stands in the list; the others go to the cell of their own index, and those from index
      // 4 on are left out.
      if (itemId === Number(txt)) this.fill(FEATURED_CELL, itemId, count);
      else if (index < FEATURED_CELL) {
        this.p_list[index].p_sp.node.scale = PLAIN_ICON_SCALE;
        // A lucky score listed as 5,000 is passed on as 15,000, since the listed amount comes on
        // top of the bought one.
        this.fill(index, itemId, count + (itemId === ConstantVals.PROPDATA_LUCKYSCORE ? BOUGHT_SCORE : 0));
      }
    }
  }

  private fill(cell: number, itemId: number, count: number): void {
    this.p_list[cell].updateIconInfo(
      itemId,
      `${BackpackManager.getPropNameForId(itemId)}x${shownCount({ id: itemId, count })}`,
    );
  }
}
