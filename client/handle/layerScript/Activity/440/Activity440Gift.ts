import { CmdCode, type CmLibao, type CmLibaoPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { PackPage } from '../kit/PackPage';
import { Activity440SubMsgMap, Activity440ViewEnum } from './Activity440Data';

export class Activity440Gift extends PackPage<CmLibaoPage> {
  gifts = bind(Node);

  protected page = Activity440SubMsgMap[Activity440ViewEnum.GIFT];
  protected override purchases = [CmdCode.TICKET_MALL_EXCHANGE];
  protected override afterPurchase = [CmdCode.SMSH_LIBAO_PAGE, CmdCode.LOGIN_THIN_PACK_INFO];

  protected get slots() {
    return this.gifts.children;
  }

  protected packsOf({ libaos }: CmLibaoPage) {
    return libaos;
  }

  protected limitText({ limit, bought }: CmLibao) {
    return `${limit - bought} 次`;
  }
}
