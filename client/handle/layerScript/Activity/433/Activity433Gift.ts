import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { CmdCode, type LibaoPage } from '@game/common/proto';
import { bindAll, Label, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity433SubMsgMap, Activity433ViewEnum } from './Activity433Data';

/** The packs, each with a price button that buys by itself. */
export class Activity433Gift extends EventPage<LibaoPage> {
  p_nodeAry = bindAll(Node);

  protected page = Activity433SubMsgMap[Activity433ViewEnum.GIFT];
  protected override afterPurchase = [CmdCode.MY_SHOP_LIBAO_PAGE];

  protected initView({ infos }: LibaoPage): void {
    infos.slice(0, this.p_nodeAry.length).forEach(({ id, total, remain }, index) => {
      const pack = GameUtil.getGiftPackPropInfo(id);
      if (!pack) return;
      const slot = this.p_nodeAry[index];
      const bought = total - remain;
      slot.active = true;
      slot.get('name', Label).string = pack.name;
      GameUtil.setAwardIconComponent(slot.get('ly').children, pack.awards);
      slot.get('count', Label).string = `每日限购(${bought}/${total})`;
      GameUtil.setBuyPackgeGiftBtnB(slot.get('btn'), String(id), {
        currentBuyCnt: bought,
        maxBuyCnt: total,
        img: SPECIALSHOPICONPATH.activity433,
      });
    });
    this.sendLoginMsg(CmdCode.MY_SHOP_MAIN_PAGE);
  }
}
