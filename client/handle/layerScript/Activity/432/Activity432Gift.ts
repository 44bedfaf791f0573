import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { CmdCode, type CmLibao, type LibaoPage, type TicketMallGoodsInfo } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { PackPage, packsLeftIn } from '../kit/PackPage';
import { Activity432SubMsgMap, Activity432ViewEnum } from './Activity432Data';

/** Four packs, of which the first two tell how many beans they bring. */
export class Activity432Gift extends PackPage<LibaoPage> {
  gifts = bind(Node);

  protected page = Activity432SubMsgMap[Activity432ViewEnum.GIFT];
  protected override purchases = [CmdCode.TICKET_MALL_EXCHANGE];
  protected override afterPurchase = [CmdCode.LFT_LIBAO_PAGE, CmdCode.LOGIN_THIN_PACK_INFO];

  protected get slots() {
    return this.gifts.children;
  }

  protected packsOf(data: LibaoPage) {
    return packsLeftIn(data);
  }

  protected limitText({ limit, bought }: CmLibao) {
    return `限购${bought}/${limit}`;
  }

  protected override showSlot(index: number, pack: TicketMallGoodsInfo, entry: CmLibao): void {
    super.showSlot(index, pack, entry);
    const beans = GameUtil.getLuckBeanCountByAwardArray(this.data?.infos[index].extra ?? []);
    const label = this.slots[index].find('send/layout/count')?.component(Label);
    if (label) label.string = `${getNumStrKeepPointTwo(beans * PropmultManager.MultRate)}豆`;
  }
}
