/*
 * Shows one club member in either of two lists and reports presses on its tick box. `show` fills
 * the labels; `showInRoster` builds on it, puts in other activity figures and greys the labels of
 * absent members. `onLoad` has to run before `showInRoster`, since it records the colours to go
 * back to. A press only emits an event, and the tick changes when the list calls `setTicked`.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Presence } from '@game/common/data/clubs';
import type { LabourUnionInfoMemberItem } from '@game/common/proto';
import { bind, bindOptional, type Color, events, Label, Node, rgb, Sprite } from '@game/engine';

const ABSENT = rgb(177, 169, 149);
const MOST_DAYS_IN_ROSTER = 7;

function statusText(isOnline: number): string {
  // A positive value is a number of days, so 3 gives '3天前在线'. Of the rest only `Presence.OFFLINE`
  // reads as offline.
  if (isOnline > 0) return `${isOnline}天前在线`;
  return isOnline === Presence.OFFLINE ? '离线' : '在线';
}

/** One member, in the main view's roster or, with a tick box, in the chairman's list. */
export class ClubManageItemScript extends ResourceKeepComponent {
  nameLab = bind(Label);
  historyConLab = bindOptional(Label);
  activeLab = bind(Label);
  statusLab = bind(Label);
  vipSp = bind(Sprite);
  /**
   * The tick nodes are optional, and a row without them simply ignores `setTicked`.
   */
  selectSp = bindOptional(Node);
  noSelectSp = bindOptional(Node);

  uid = 0;
  /**
   * The full name, not the masked one on the label; the click event carries it on to the
   * confirmation tip.
   */
  sName = '';
  /**
   * Each label's node with the colour it had at load, so that a greyed row can get its own colours
   * back.
   */
  private labels: { node: Node; color: Color }[] = [];

  override onLoad(): void {
    this.labels = this.node.getComponentsInChildren(Label).map(({ node }) => ({ node, color: node.color }));
  }

  show({ uid, nickName, vip, activityValue, isOnline }: LabourUnionInfoMemberItem): void {
    this.uid = uid;
    this.sName = nickName;
    this.nameLab.string = GameUtil.maskName(nickName);
    this.activeLab.string = `${activityValue}`;
    this.statusLab.string = statusText(isOnline);
    GameUtil.showVip(this, this.vipSp, vip);
  }

  /** Here `activeLab` holds the activity of all time and, despite its name, `historyConLab` the week's. */
  showInRoster(member: LabourUnionInfoMemberItem): void {
    // Only the text is capped: 30 days read as '7天前在线', while values up to 7, zero and negative
    // ones included, pass unchanged. The colour below is chosen from the uncapped `member`.
    this.show({ ...member, isOnline: Math.min(member.isOnline, MOST_DAYS_IN_ROSTER) });
    this.activeLab.string = `${member.activityHistoryValue}`;
    if (this.historyConLab) this.historyConLab.string = `${member.activityValue}`;
    const isHere = member.isOnline === Presence.ONLINE;
    for (const { node, color } of this.labels) node.color = isHere ? color : ABSENT;
  }

  setTicked(isTicked: boolean): void {
    if (this.selectSp) this.selectSp.active = isTicked;
    if (this.noSelectSp) this.noSelectSp.active = !isTicked;
  }

  onClickCheckBox(_: unknown, tag: string): void {
    events.emit(ConstantVals.CLUBMANAGEITEMCLICK, { index: parseInt(tag, 10), uid: this.uid, uName: this.sName });
  }
}
