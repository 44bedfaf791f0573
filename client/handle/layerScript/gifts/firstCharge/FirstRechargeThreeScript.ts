import { SPECIALSHOPICONPATH } from '@game/client/util/constants/shopIcons';
import { GameUtil } from '@game/client/util/GameUtil';
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { buildProto, CmdCode, type FirstChargeV3Item, type FirstChargeV3Resp } from '@game/common/proto';
import { bind, bindAll, Node } from '@game/engine';
import { FirstRechargeOffer } from './FirstRechargeOffer';
import { FirstRechargeView } from './FirstRechargeView';

const ACTIVITY = 346;
const TIPS_AFTER_SECONDS = 3;

/** The first charge as three packs for coupons: a plain one, one with a cannon and one with a wing. */
export class FirstRechargeThreeScript extends FirstRechargeView {
  /** Hidden until the page is there. The close button is not, or a lost reply would trap the player. */
  content = bind(Node);
  offers = bindAll(FirstRechargeOffer);
  tipsNode = bind(Node);

  private items: readonly FirstChargeV3Item[] = [];

  override onLoad(): void {
    super.onLoad();
    this.content.active = false;
    whenBought(this, this.onBought);
    this.listen(CmdCode.SUPER_CHARGE_V3_PAGE, buildProto.FirstChargeV3Resp, this.show);
    this.sendLoginMsg(CmdCode.SUPER_CHARGE_V3_PAGE);
    this.scheduleOnce(() => (this.tipsNode.active = true), TIPS_AFTER_SECONDS);
  }

  onClickBox(): void {
    this.tipsNode.active = !this.tipsNode.active;
  }

  onClickBuy(_event: unknown, place: string): void {
    const item = this.items.at(Number(place));
    if (!item) return;
    GameUtil.buyTicketPackage(item.liBaoId, SPECIALSHOPICONPATH.shouchong);
    this.isPopMall = false;
  }

  private show({ itemList, hasDone }: FirstChargeV3Resp): void {
    this.content.active = true;
    this.items = itemList;
    itemList.forEach((item, index) => {
      if (index === 0) this.offers[0].showBasePack(item);
      else this.offers.at(index)?.showEquipmentPack(item);
    });
    this.showButtons(!hasDone);
  }

  private showButtons(areShown: boolean): void {
    for (const { buyBtn } of this.offers) buyBtn.node.active = areShown;
  }

  /** The mall may lie over it, and sell something else. */
  private onBought(packId: string, isSure: boolean): void {
    if (!isSure || !this.items.some(({ liBaoId }) => liBaoId === packId)) return;
    this.showButtons(false);
    GameUtil.sendNewRedPointReq(ACTIVITY);
  }
}
