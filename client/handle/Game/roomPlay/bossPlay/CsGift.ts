import { PackPage } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, type CmLibao, type CmLibaoPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { CsFuKaEnum, CsFuKaSubMsgMap } from './CsFuKaData';

/** The fortune cards' packs, which the room's server lists. */
export class CsGift extends PackPage<CmLibaoPage> {
  giftList = bind(Node);

  protected page = CsFuKaSubMsgMap[CsFuKaEnum.GIFT];

  protected get slots(): readonly Node[] {
    return this.giftList.children;
  }

  protected packsOf({ libaos }: CmLibaoPage): CmLibao[] {
    return libaos;
  }

  protected limitText({ limit, bought }: CmLibao): string {
    return `${limit - bought} 次`;
  }

  /** A pack that the catalogue lacks keeps its slot, empty and with a price of -1. */
  protected override initView(page: CmLibaoPage): void {
    super.initView(page);
    page.libaos.slice(0, this.slots.length).forEach((entry, slot) => {
      if (!GameUtil.getGiftPackPropInfo(entry.libaoId))
        this.showSlot(slot, buildProto.TicketMallGoodsInfo.create({ price: -1 }), entry);
    });
  }
}
