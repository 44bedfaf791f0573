import { PackPage } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode, type CmLibao, type CmLibaoPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';

export class Activity431Gift extends PackPage<CmLibaoPage> {
  gifts = bind(Node);

  protected page = { cmdCode: CmdCode.JQCZ_LIBAO_PAGE, resp: buildProto.CmLibaoPage };
  protected override purchases = [CmdCode.TICKET_MALL_EXCHANGE];
  /** The tower and the exchange may be open beneath. */
  protected override afterPurchase = [CmdCode.JQCZ_LIBAO_PAGE, CmdCode.JQCZ_CHALLENGE_PAGE, CmdCode.JQCZ_EXCHANGE_PAGE];
  protected override afterClose = [CmdCode.JQCZ_MAIN_PAGE];

  protected get slots() {
    return this.gifts.children;
  }

  protected packsOf({ libaos }: CmLibaoPage) {
    return libaos;
  }

  protected limitText({ bought, limit }: CmLibao) {
    return `每日限购(${bought}/${limit})`;
  }

  protected override pictureOf(): string {
    return SPECIALSHOPICONPATH.activity431;
  }
}
