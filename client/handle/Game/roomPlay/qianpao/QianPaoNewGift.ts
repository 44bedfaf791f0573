/*
 * Lists the tower's gift packs in fixed slots and starts the purchase of the one clicked. giftType
 * decides the kind asked for on load, the icon passed on when buying, and which of the two views
 * is closed. Of the reply only the pack ids are used; price, awards and product id are looked up
 * through GameUtil.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { amountText } from '@game/client/util/amountText';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { TowerGiftType } from '@game/common/data/caveBosses';
import { props } from '@game/common/props/roomPlays';
import { buildProto, CmdCode, type CmLibaoPage } from '@game/common/proto';
import { bind, type ClickEvent, Handler, Label, Node } from '@game/engine';
import { QianPaoViewConstantVals } from './QianPaoConfig';

/** The tower's packs of stamina, or of swords. */
export class QianPaoNewGift extends WebsocketComponent {
  /**
   * Read on load, so a view for swords must have it set by then.
   */
  giftType = TowerGiftType.stamina;
  /** Its children are the slots, each with "desc" and "buyBtnPlus". */
  gifts = bind(Node);

  override onLoad(): void {
    this.listen(CmdCode.YAO_KU_DUO_BAO2_LIBAO, buildProto.CmLibaoPage, this.initView);
    this.reqGiftInfo(this.giftType);
  }

  reqGiftInfo(type: TowerGiftType): void {
    this.sendGameMsg(CmdCode.YAO_KU_DUO_BAO2_LIBAO, buildProto.YaoKu2LiBaoReq, { type });
  }

  initView({ libaos }: CmLibaoPage): void {
    // With two packs only the first two slots stay active, and packs beyond the last slot are not
    // shown.
    this.gifts.children.forEach((slot, index) => {
      slot.active = index < libaos.length;
      if (slot.active) this.showPack(slot, libaos[index].libaoId);
    });
  }

  clickBuyGift({ target }: ClickEvent, packId: string): void {
    GameUtil.unMadClick(target);
    const pack = GameUtil.getGiftPackPropInfo(packId);
    const goods = this.giftType === TowerGiftType.swords ? props.DEMON_SWORD : props.FINE_FIRE;
    if (pack) GameUtil.buyTicketPackage(pack.cid, `fish/bag/icon/${goods.displayid}`);
  }

  clickCloseCb(): void {
    const { GIFT_JIAN, GIFT_TILI } = QianPaoViewConstantVals;
    closeViews(this.giftType === TowerGiftType.swords ? GIFT_JIAN : GIFT_TILI);
  }

  private showPack(slot: Node, packId: number): void {
    const pack = GameUtil.getGiftPackPropInfo(packId);
    const button = slot.get('buyBtnPlus', BuyBtnPlus).setBtnTitle(String(pack?.price ?? -1));
    // An unknown pack is titled -1 and gets no text or click handler here.
    if (!pack) return;
    const beans = GameUtil.getLuckBeanCountByAwardArray(pack.awards);
    slot.get('desc', Label).string = `到手${amountText(beans)}幸运豆`;
    // The id travels as a string and arrives as packId in clickBuyGift.
    button.BtnComponet.onClick = Handler.of<QianPaoNewGift>(this, 'clickBuyGift', String(packId));
  }
}
