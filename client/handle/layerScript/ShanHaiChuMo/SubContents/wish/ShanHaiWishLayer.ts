/*
 * Shows the slots of the daily wishes and the time until they are reset. Each slot gets its entry
 * of the reply and a way to ask for a new page. Those calls and the server's notices of a
 * conversion meet in `fetchData`, which merges them into one request. The reply ends in
 * `initView`, which also lets the player wish again.
 */
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { transferTimeInSecToDayHourMinSecend } from '@game/client/util/pure/durations';
import { CmdCode, type ShanHaiQiFuPageResp } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { ShanHaiSubContentIndex, ShanHaiSubMsgMap } from '../../ShanHaiConstanVals';
import { ShanHaiSubContent } from '../../ShanHaiSubContent';
import { ShanHaiWishItem } from './ShanHaiWishItem';

/** Notices that come within this time share one request. */
const MERGE_SECONDS = 0.3;

/** The daily wishes, a slot for each kind. */
export class ShanHaiWishLayer extends ShanHaiSubContent<ShanHaiQiFuPageResp> {
  timeLeft = bind(Label);
  layout = bind(Node);
  override subIndex = ShanHaiSubContentIndex.Wish;

  protected page = ShanHaiSubMsgMap[ShanHaiSubContentIndex.Wish];

  override onLoad(): void {
    this.listen(CmdCode.SHAN_HAI_QI_FU_CONVERT, null, this.fetchData);
  }

  protected initView({ leftRestMinutes, itemList }: ShanHaiQiFuPageResp): void {
    const timeText = (minutes: number) => transferTimeInSecToDayHourMinSecend(minutes * 60, false).display;
    // A negative number of minutes means that there is no further reset, and is shown as a text
    // instead of a time.
    countMinutes(this.timeLeft, leftRestMinutes, minutes => (minutes < 0 ? '不再重置' : timeText(minutes)));
    this.layout.children.forEach((slot, index) => {
      // Slots beyond the list are hidden and must not be filled, since there is no entry for them.
      slot.active = index < itemList.length;
      if (slot.active) slot.component(ShanHaiWishItem).setData(itemList[index], () => this.fetchData());
    });
    // Lowers the flag that a wish raised; without this, no slot would take another press.
    ShanHaiWishItem.runAnimation = false;
  }

  private fetchData(): void {
    // Drops the request that is still waiting, so the time starts again: notices at 0 and 0.2
    // seconds lead to one request at 0.5. It clears everything scheduled on this component, so any
    // other timer put here would be lost, too.
    this.unscheduleAll();
    this.scheduleOnce(this.refresh, MERGE_SECONDS);
  }
}
