/*
 * Draws one day of the month from the sign-in page and a day number counted from 1. The award and
 * the VIP multiple come from two lists of the page, and the marks follow from comparing the day
 * with today. The cell keeps no state, so each new page simply redraws it.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import type { SignInPageInfoResp } from '@game/common/proto';
import { bind, Label, Node, Sprite } from '@game/engine';
import { shownCount } from '../Activity/awardText';

const _bulleColor = '#0551a6';
const _redColor = '#b84200';

/** A day of the month. One that has passed is covered, whether it was signed or not. */
export class SignInDayCell extends ResourceKeepComponent {
  icon = bind(Sprite);
  count = bind(Label);
  awardName = bind(Label);
  day = bind(Label);
  todayGround = bind(Node);
  glow = bind(Node);
  cover = bind(Node);
  tick = bind(Node);
  ribbon = bind(Node);
  /** Tells that today's award can be had for a touch. It takes the place of the name. */
  invitation = bind(Node);
  vip = bind(Label);

  show(page: SignInPageInfoResp, day: number): void {
    const [award, multiple] = [page.dailySignInAwards[day - 1]?.awards[0], page.vipAdditionMulti[day - 1]];
    // A day missing from either list hides the cell, as for the last cells in a short month. A
    // multiple of 0 still counts as present and only hides the ribbon.
    this.node.active = multiple !== undefined && award !== undefined;
    if (!this.node.active) return;
    void BackpackManager.setSpriteFrameForItemId(this, award.id, this.icon);
    this.count.string = `${shownCount(award)}`;
    this.awardName.string = BackpackManager.getPropNameForId(award.id);
    this.ribbon.active = multiple !== 0;
    this.vip.string = `V${page.nextVipLevel}×${multiple}倍`;
    this.refreshDayStatus(page, day);
  }

  private refreshDayStatus(page: SignInPageInfoResp, day: number): void {
    const [isToday, isSigned] = [day === page.dayOfToday, page.todayIsSigned === 1];
    const isDue = isToday && !isSigned;
    this.tick.active = isToday && isSigned;
    this.todayGround.active = isToday;
    this.glow.active = this.invitation.active = isDue;
    this.awardName.node.active = !isDue;
    // If today is the 10th and unsigned, the 9th is covered and the 10th and 11th are open.
    // Signing covers the 10th and adds the tick, which past days don't get.
    this.cover.active = isToday ? isSigned : day < page.dayOfToday;
    this.day.node.color = this.awardName.node.color = isToday ? _redColor : _bulleColor;
  }
}
