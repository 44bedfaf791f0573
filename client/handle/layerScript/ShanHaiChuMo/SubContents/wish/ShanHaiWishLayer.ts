import { GameUtil } from '@game/client/util/GameUtil';
import { transferTimeInSecToDayHourMinSecend } from '@game/client/util/pure/durations';
import { buildProto, CmdCode, type ShanHaiQiFuPageResp } from '@game/common/proto';
import { bind, clock, Label, Node } from '@game/engine';
import { showConversion } from '../../notices';
import { ShanHaiSubContentIndex, ShanHaiSubMsgMap } from '../../ShanHaiConstanVals';
import { ShanHaiSubContent } from '../../ShanHaiSubContent';
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { needBuy, ShanHaiWishItem } from './ShanHaiWishItem';

/** Notices that come within this time share one request. */
const MERGE_SECONDS = 0.3;
const SCORE_DELAY_MS = 500;

/** The daily wishes, a slot for each kind. */
export class ShanHaiWishLayer extends ShanHaiSubContent<ShanHaiQiFuPageResp> {
  timeLeft = bind(Label);
  layout = bind(Node);
  override subIndex = ShanHaiSubContentIndex.Wish;

  protected page = ShanHaiSubMsgMap[ShanHaiSubContentIndex.Wish];

  private libaoIdMap = new Set<string>();

  override onLoad(): void {
    whenBought(this, packId => this.libaoIdMap.has(packId) && this.buySucessRefresh());
    this.listen(CmdCode.SHAN_HAI_QI_FU_CONVERT, buildProto.ShanHaiQiFuConvertResp, ({ exp: [surplus] }) => {
      if (surplus) showConversion(surplus.id, surplus.count);
      this.fetchData();
    });
  }

  protected initView({ leftRestMinutes, itemList }: ShanHaiQiFuPageResp): void {
    this.timeLeft.string = transferTimeInSecToDayHourMinSecend(leftRestMinutes * 60, false).display;
    this.libaoIdMap = new Set(itemList.filter(needBuy).map(wish => wish.liBaoId));
    this.layout.children.forEach((slot, index) => {
      slot.active = index < itemList.length;
      if (slot.active) slot.component(ShanHaiWishItem).setData(itemList[index], () => this.fetchData());
    });
    ShanHaiWishItem.runAnimation = false;
  }

  private buySucessRefresh(): void {
    clock.setTimeout(() => this.isValid && GameUtil.queryUserScore(), SCORE_DELAY_MS);
    this.fetchData();
  }

  private fetchData(): void {
    this.unscheduleAll();
    this.scheduleOnce(this.refresh, MERGE_SECONDS);
  }
}
