/*
 * Draws one day's card from its award level, its status and its distance from today. The level
 * picks the look, which is handed on to the award cells so that the whole card keeps one set of
 * colours.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { DayStatus } from '@game/common/data/welcomeGifts';
import type { NewUserDayAward } from '@game/common/proto';
import { bind, Label, Node, Prefab, Sprite } from '@game/engine';
import { lookOfLevel } from './dayLooks';
import { NewPlayerSevenDayGiftAwardItem } from './NewPlayerSevenDayGiftAwardItem';

/** One day's card. */
export class NewPlayerSevenDayGiftItem extends ResourceKeepComponent {
  bgSp = bind(Sprite);
  dayLab = bind(Label);
  awardLay = bind(Node);
  yFrameSp = bind(Node);
  rFrameSp = bind(Node);
  maskNode = bind(Node);
  completeNode = bind(Node);
  timeOutNode = bind(Node);
  todayGetNode = bind(Node);
  tomorrowGetNode = bind(Node);

  /**
   * With daysAhead 0 the card is today's, with 1 tomorrow's; past days are negative. Call it once
   * per card, as the award cells are added to those already there.
   */
  show({ dayIndex, awardLevel, awardStatus, awards }: NewUserDayAward, daysAhead: number, cell: Prefab): void {
    const look = lookOfLevel(awardLevel);
    void this.loadSpriteFrame(look.picture, this.bgSp);
    Object.assign(this.dayLab, { string: `第${dayIndex}天`, outline: look.day });
    this.yFrameSp.active = awardLevel === 2;
    this.rFrameSp.active = awardLevel === 3;
    // Covers claimed and missed days, and also any status not named here.
    this.maskNode.active = awardStatus !== DayStatus.CLAIMABLE && awardStatus !== DayStatus.NOT_YET;
    this.completeNode.active = awardStatus === DayStatus.CLAIMED;
    this.timeOutNode.active = awardStatus === DayStatus.MISSED;
    this.todayGetNode.active = daysAhead === 0;
    this.tomorrowGetNode.active = daysAhead === 1;
    for (const award of awards)
      this.awardLay.addChild(cell.instantiate()).component(NewPlayerSevenDayGiftAwardItem).show(award, look);
  }
}
