/*
 * Shows one running skill of one seat as an icon with a bar, the seconds left and a description.
 * The creator fills in the skill, seat, text and length before onLoad, which uses them to set up
 * the display and start the clock. From then on each frame moves the clock, and the icon destroys
 * itself when the time is up or when an event names its seat and skill. Icons of the same seat
 * agree through a shared event on whose description is visible.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, bindAll, events, Label, Node, ProgressBar, Sprite, SpriteFrame, Widget } from '@game/engine';
import type { SeatSkill } from './events';
import { ICON_ORDER } from './skillIcons';
import { otherChair, ownChair } from './skillPushes';
import { WallClockBar } from './WallClockBar';

/** The other seat's icons hang from the top edge, so their descriptions go below them. */
const OTHER_DESCRIPTION = { bottom: -53.7, top: 19.7 };
const THAW_WARNING = '2';

/** Counts a running skill down. Of a seat's icons, the newest or the one last tapped shows its description. */
export class SkillDuration extends ResourceKeepComponent {
  iconSprite = bind(Sprite);
  timeLabel = bind(Label);
  cdBar = bind(ProgressBar);
  descNode = bind(Node);
  descLabel = bind(Label);
  durationFrameArray = bindAll(SpriteFrame);

  skillId = 0;
  cdOverTime = 5;
  describe = '';
  charId = -1;

  private readonly time = new WallClockBar(() => this.cdBar);

  override onLoad(): void {
    // The listeners must stand before the click() below, whose event also has to reach this icon.
    events.on(ConstantVals.SKILLDURATIONTSHOWDESC, this.showDesc, this);
    events.on(ConstantVals.SKILLDURATIONTDESDORY, this.destorySkill, this);
    events.on(ConstantVals.SKILL_CLEAR_OTHER_DURATION, this.notifyClearOtherDuration, this);
    this.initDescPosition();
    this.initLabel();
    this.setSkillIcon();
    this.startCD();
    // A new icon acts as if tapped, which opens its description and closes those of its seat's
    // other icons.
    this.click();
  }

  override update(dt: number): void {
    this.updateProgressBar(dt);
  }

  override onDestroy(): void {
    // Runs however the icon ends, by time, by event or with its parent, so a missile's animation
    // is cancelled in each case.
    if (!GameUtil.getMissilePropId(this.skillId)) return;
    events.emit(ConstantVals.SKILL_MISSILE_CANCLE_PLAYANIM, { chairId: this.charId });
  }

  click(): void {
    events.emit(ConstantVals.SKILLDURATIONTSHOWDESC, { chairId: this.charId, skillId: this.skillId });
  }

  private initDescPosition(): void {
    // The prefab's layout fits the own seat; the other seat's offsets need a new alignment to take
    // effect.
    if (this.charId !== ownChair()) Object.assign(this.descNode.component(Widget), OTHER_DESCRIPTION).updateAlignment();
  }

  private initLabel(): void {
    this.descLabel.string = this.describe;
    this.timeLabel.string = String(Math.round(this.cdOverTime));
  }

  private setSkillIcon(): void {
    this.iconSprite.spriteFrame = this.durationFrameArray[ICON_ORDER.duration.indexOf(this.skillId)] ?? null;
  }

  private startCD(): void {
    this.time.start(this.cdOverTime);
  }

  private updateProgressBar(dt: number): void {
    if (this.time.advance(dt)) this.showSeconds();
    if (!this.time.isRunning) this.node.destroy();
  }

  private showSeconds(): void {
    this.timeLabel.string = String(Math.round(this.time.secondsLeft));
    // Compares the rounded text, so the warning belongs to the display of 2, which covers 1.5 up
    // to just under 2.5 seconds.
    const isThawing = this.skillId === ConstantVals.SKILL_LOCKSCREEN && this.timeLabel.string === THAW_WARNING;
    if (isThawing) events.emit(ConstantVals.SKILL_LOCKSCREEN_NOTIFY);
  }

  private showDesc({ chairId, skillId }: SeatSkill): void {
    // The seat's icon with the named skill opens its description and its neighbours close theirs.
    // Icons of the other seat ignore the event.
    if (chairId === this.charId) this.descNode.active = skillId === this.skillId;
  }

  private destorySkill({ chairId, skillId }: SeatSkill): void {
    // Both must match, as the two seats can run the same skill at once.
    if (chairId === this.charId && skillId === this.skillId) this.node.destroy();
  }

  private notifyClearOtherDuration(): void {
    if (this.charId === otherChair()) this.node.destroy();
  }
}
