/*
 * Shows the event's gift packs that packsLeftIn picks from the reply, and asks for the main page
 * whenever the packs are drawn.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { CmdCode, type CmLibao, type LibaoPage } from '@game/common/proto';
import { packsLeftIn } from '../kit/PackPage';
import { PricedPackPage } from '../kit/PricedPackPage';
import { Activity433SubMsgMap, Activity433ViewEnum } from './Activity433Data';

export class Activity433Gift extends PricedPackPage<LibaoPage> {
  protected page = Activity433SubMsgMap[Activity433ViewEnum.GIFT];
  protected picture = SPECIALSHOPICONPATH.activity433;

  protected packsOf(data: LibaoPage) {
    return packsLeftIn(data);
  }

  /**
   * With one bought of three, the text reads 每日限购(1/3).
   */
  protected override limitText({ bought, limit }: CmLibao) {
    return `每日限购(${bought}/${limit})`;
  }

  /**
   * The packs are drawn first; the main page is then requested anew, since its state may have
   * changed with them.
   */
  protected override initView(data: LibaoPage): void {
    super.initView(data);
    this.sendLoginMsg(CmdCode.MY_SHOP_MAIN_PAGE);
  }
}
