/*
 * Shows the three cards of a chosen day, with a countdown for a card that was drawn but can't be
 * claimed yet. A page brings the seconds left, which are turned into fixed end times so that
 * switching between days doesn't restart a clock. The ticked box picks the day to show, and the
 * boxes are marked for the days whose card is gone.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { CheckBoxList } from '@game/client/util/Components/choice/CheckBoxList';
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { converMinTime, nowInSeconds } from '@game/client/util/math/time';
import { QTLRewardState } from '@game/common/data/activity247';
import type { NoviceDayDraw, NoviceQiTianLePageInfoResp } from '@game/common/proto';
import { bind, bindAll, Label, Node } from '@game/engine';
import { cardsOf, chooseToday, hasCardIn, openDays } from './days';
import { QTLRewardType } from './XSHDDefine';
import { XSQTLRewardItemScript } from './XSQTLRewardItemScript';

/** The novice event's cards: one of three is drawn each day, and claimed later. */
export class XinShouQiTianLeScript extends ResourceKeepComponent {
  cboxlist = bind(CheckBoxList);
  lb_act_time = bind(Label);
  spr_select_tip = bind(Node);
  node_reward_list = bindAll(XSQTLRewardItemScript);

  private data?: NoviceQiTianLePageInfoResp;
  /** The second at which each card's clock ends, by slot and day. */
  private readonly _endTimestamp: number[][] = [[], [], []];

  override onLoad(): void {
    this.cboxlist.defaultDisabled = true;
  }

  setData(data: NoviceQiTianLePageInfoResp): void {
    const { dayOfToday, leftMins, rewardInfoList: days } = data;
    // Runs for the first page alone, so that a refresh doesn't take the player back to today.
    if (!this.data) chooseToday(this.cboxlist, dayOfToday);
    openDays(this.cboxlist, days.length);
    this.data = data;
    // Must come before the cards are shown, because switchRewardList hands these end times to
    // them.
    this.convertTimestamp(days);
    this.switchRewardList(this.cboxlist.curIndex);
    countMinutes(this.lb_act_time, leftMins, minutes => `剩余时间: ${converMinTime(minutes)}`);
    this.refreshSprGone(days);
  }

  clickCheckBoxEvent(): void {
    this.switchRewardList(this.cboxlist.curIndex);
  }

  private convertTimestamp(days: readonly NoviceDayDraw[]): void {
    days.forEach((day, index) => {
      // A card that is absent counts as 0 seconds, which keeps its slot's position in the array.
      const seconds = cardsOf(day).map(card => card?.leftSec ?? 0);
      const slot = seconds.findIndex(left => left > 0);
      // With 600 seconds left at second 1000, the clock ends at 1600. When no card has time left,
      // slot is -1 and an earlier entry stays, now in the past or about to be.
      if (day.hasDraw === 1 && slot >= 0) this._endTimestamp[slot][index] = nowInSeconds() + seconds[slot];
    });
  }

  private switchRewardList(index: number): void {
    const day = this.data?.rewardInfoList[index];
    if (!day) return;
    // The tip to choose a card shows just while the day has no draw, and the same answer decides
    // below how the cards look.
    const isOpen = (this.spr_select_tip.active = day.hasDraw === 0);
    this.node_reward_list.forEach((view, nindex) => {
      // Before the draw the cards are passed on without contents, even if the page held some.
      const card = isOpen ? null : cardsOf(day)[nindex];
      const scale = nindex === QTLRewardType.HAIWANG ? 0.8 : 0.75;
      const drawn = card ? { ...card, endtime: this._endTimestamp[nindex][index], scale } : undefined;
      // An open day shows the bound cards in full; after the draw a slot without a card is hidden.
      view.node.active = isOpen || Boolean(card);
      view.setData({ curday: index + 1, nindex, drawn });
    });
  }

  private refreshSprGone(days: readonly NoviceDayDraw[]): void {
    this.cboxlist.itemList.forEach((_box, index) => {
      const day = days.at(index);
      // Boxes past the last day that was sent have no entry, and the comparison then gives false,
      // which clears their mark.
      this.cboxlist.setSprGone(index, day?.hasDraw === 1 && hasCardIn(day, QTLRewardState.GONE));
    });
  }
}
