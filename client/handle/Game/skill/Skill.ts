/*
 * Runs one skill button from the tap, through the server's reply, to the end of its cool-down. A
 * tap passes a chain of local checks and then only sends a request; the reply updates the counts,
 * marks the skill as in use, starts the cool-down and hands a missile over to its aim. Pushes
 * about either seat arrive separately and put up or remove duration icons. setUp has to come
 * first, because it registers the listeners for the skill's id. The layer keeps the cool-down's
 * end, so a rebuilt button can take it up again.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import type { Award } from '@game/common/data/props';
import { buildProto, CmdCode, type SkillItem, type SkillUseResp } from '@game/common/proto';
import {
  bind,
  bindAll,
  bindOptional,
  clock,
  events,
  Label,
  Node,
  ProgressBar,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { layers } from '../layers';
import { MissileAim } from './MissileAim';
import { centredTip, checkCost, costsIn, numberOn } from './skillCosts';
import { SkillDuration } from './SkillDuration';
import { ICON_ORDER } from './skillIcons';
import { chairOf, followSkills, ownChair } from './skillPushes';
import { WallClockBar } from './WallClockBar';

const NOT_NOW = '当前状态下无法使用该技能';
/**
 * A status without an entry here is refused without a message.
 */
const REFUSALS: Partial<Record<number, string>> = {
  [buildProto.SkillRefusal.NOT_IN_THIS_ROOM]: '当前房间禁止使用此技能！',
  [buildProto.SkillRefusal.VIP_TOO_LOW]: '您的VIP等级不满足使用条件',
  [buildProto.SkillRefusal.PROPS_SHORT]: '道具不足!',
  [buildProto.SkillRefusal.NOT_NOW]: '当前状态无法使用此技能',
  [buildProto.SkillRefusal.SHIP_IS_HERE]: '存在幽灵海盗船无法使用此道具!',
};
/** These skills end as the armed crab's play begins, and are refused until its end. */
const NOT_WITH_ARMED_CRAB: readonly number[] = [
  ConstantVals.SKILL_QUICKBULLET,
  ConstantVals.SKILL_DOUBLEPOWERFUL,
  ConstantVals.SKILL_FOURPOWERFUL,
];
const LEFT_GROUPS = [ConstantVals.SKILL_GROUP_MISSILE, ConstantVals.SKILL_GROUP_LAMP];

/** The button of one skill. It also puts up the duration icons of that skill, for both seats. */
export class Skill extends WebsocketComponent {
  count = bind(Label);
  greeDiamondIcon = bind(Node);
  skillBg = bind(Sprite);
  cd = bind(ProgressBar);
  skillFrameArray = bindAll(SpriteFrame);
  normalUseNode = bindOptional(Node);
  freeCountLabel = bindOptional(Label);
  p_skillLock = bindOptional(Node);
  p_skillLockLb = bindOptional(Label);

  skillId = 0;
  skillGroup = 0;
  cdOverTime = 5;
  groupCdOverTime = 5;
  durationTime = 0;
  describe = '';
  itemCosts: Award[] = [];
  itemSecondCost: Award[] = [];
  vipLimit = 0;
  /** A tap gets a tip. */
  banUse = false;
  /** A tap does nothing: the room's menu lies over the button. */
  banClick = false;

  private readonly coolDown = new WallClockBar(() => this.cd);
  private aim: MissileAim | null = null;
  /**
   * In the clock's milliseconds, like the ends that the layer stores. Until then a tap does
   * nothing.
   */
  private groupReadyAt = 0;
  private _useSkillId = 0;
  private _isArmedCrabCannon = false;
  private _freeUseTimes = 0;

  /** From the accepted use to the end of its cool-down. */
  get isInUse(): boolean {
    return this._useSkillId !== 0;
  }

  private get isVipLocked(): boolean {
    return GameUtil.userInfo.newUserMemberOrder < this.vipLimit;
  }

  /** The button works from here on, also in a folded column: the other seat's uses show through it. */
  setUp(record: SkillItem): void {
    this.skillId = Number(record.id);
    this.skillGroup = record.skillGroup;
    this.cdOverTime = record.cd;
    this.groupCdOverTime = record.gcd;
    this.durationTime = record.duration;
    this.describe = record.describe;
    this.vipLimit = record.vip;
    this.itemCosts = costsIn(record.itemCosts);
    this.itemSecondCost = costsIn(record.itemSecondCost);
    // Must come before listenToAll, which registers the aim's listeners too.
    if (GameUtil.getMissilePropId(this.skillId)) this.aim = new MissileAim(this);

    const order = LEFT_GROUPS.includes(this.skillGroup) ? ICON_ORDER.left : ICON_ORDER.right;
    // The picture is found by the skill's place in the order. A skill that is not listed gives
    // index -1 and gets no picture.
    this.skillBg.spriteFrame = this.skillFrameArray[order.indexOf(this.skillId)] ?? null;
    this.refreshCount();
    this.refreshVipLock();
    this.listenToAll();
    const coolsUntil = layers.skills()?.coolDownEnds.get(this.skillId) ?? 0;
    // Goes on with the cool-down of an earlier button. With an end at 12000 and the clock at 9500,
    // 2.5 seconds are left, and startCD stores the same end again.
    if (coolsUntil > clock.elapsed()) this.startCD((coolsUntil - clock.elapsed()) / 1000);
  }

  override onEnable(): void {
    events.emit(ConstantVals.SKILL_REFRESH_COUNT);
    this.refreshVipLock();
  }

  /**
   * The order of the checks decides what the player hears. A ban or a missing VIP level is
   * explained even during the cool-down, while the cool-down itself stays silent outside a
   * continuous missile run.
   */
  click(): void {
    if (this.banUse) return briefTip(NOT_NOW);
    if (this.isVipLocked) return centredTip(`需要达到VIP${this.vipLimit}级可使用`);
    if (this.coolDown.isRunning) return GameUtil.globalDataInfo.isContinueMissileRun ? briefTip(NOT_NOW) : undefined;
    if (this.banClick || clock.elapsed() < this.groupReadyAt) return;
    // A free use skips the cost check.
    if (this._freeUseTimes <= 0 && !checkCost(this)) return;
    if (this._isArmedCrabCannon && NOT_WITH_ARMED_CRAB.includes(this.skillId)) return briefTip('暂时不能使用此技能！');
    if (this.aim?.lacksTarget) return briefTip('换场与鱼阵期间无法使用，请稍候');
    // Nothing changes here until the server accepts, so a refused tap has nothing to undo.
    this.sendGameMsg(CmdCode.SKILL_USE, buildProto.SkillUseReq, { id: String(this.skillId) });
  }

  /** Ends the own missile, if this button has one under way. */
  checkMissileOver(): void {
    // An idle button must not run the aim's end, since that would lift the firing ban and remove
    // the marks of another missile.
    if (this.isInUse) this.aim?.end();
  }

  private listenToAll(): void {
    const { skillId } = this;
    this.listen(
      CmdCode.SKILL_USE,
      buildProto.SkillUseResp,
      resp => Number(resp.id) === skillId && this.takeReply(resp),
    );
    followSkills(this, [skillId], {
      begin: (isOwn, push) => this.begin(isOwn, push.secondsLeft),
      end: (isOwn, { isPaidBack }) => {
        this.end(isOwn);
        // A use that was paid back should not keep the button waiting. Zero is passed on as it is,
        // since only an omitted argument falls back to the full cool-down.
        if (isOwn && isPaidBack) this.startCD(0);
      },
    });
    this.aim?.listen();
    // The group's event also reaches the button that sent it. Each button of the group cools down
    // for its own length.
    events.on(ConstantVals.SKILL_GROUP_START_CD, ({ group }) => group === this.skillGroup && this.startCD(), this);
    events.on(ConstantVals.SKILL_REFRESH_COUNT, this.refreshCount, this);
    events.on(ConstantVals.SKILL_REFRESH_VIPLIMIT, this.refreshVipLock, this);
    // The new level counts before its celebration is over.
    events.on(ConstantVals.UPDATEUSERINFO, this.refreshVipLock, this);
    events.on(ConstantVals.SKILL_HIDE_ALL, ({ visible }) => (this.node.active = visible), this);
    // A request from elsewhere goes through the same checks as a tap.
    events.on(ConstantVals.ONCLICKSKILL, asked => asked.skillId === skillId && this.click(), this);
    events.on(
      ConstantVals.SKILL_FREE_USE_INCREASE,
      it => it.skillId === skillId && this.addFreeUses(it.freeTime),
      this,
    );
    events.on(ConstantVals.ARMEDCRAB_NOTIFY_TIME_START, chairId => this.setArmedCrab(chairId, true), this);
    events.on(ConstantVals.ARMEDCRAB_NOTIFY_TIME_OVER, chairId => this.setArmedCrab(chairId, false), this);
    events.on(ConstantVals.GAMECONNECTCLOSE, this.breakOff, this);
  }

  private takeReply({ result, status, treasureUpdate }: SkillUseResp): void {
    if (result !== 0) {
      // On a slow line, a second tap is refused for what the first has begun.
      const reason = this.isInUse ? undefined : REFUSALS[status];
      return reason ? tell(reason) : undefined;
    }
    const { skillGroup: group } = this;
    // The server sends the new totals, not differences. They have to be stored before the
    // refreshes below read them.
    for (const { id, count } of treasureUpdate?.toolsChange ?? []) BackpackManager.setUserItemInfo(id, count);
    // A paid use passes here as well; the count of free uses stops at zero. The call also redraws
    // this button's number.
    this.addFreeUses(-1);
    events.emit(ConstantVals.SKILL_REFRESH_LEFT_COUNT);
    if (LEFT_GROUPS.includes(group)) events.emit(ConstantVals.SKILL_GROUP_START_CD, { group });
    // Must be set before the aim begins, because a pick is accepted only while the skill is in
    // use.
    this._useSkillId = this.skillId;
    this.startCD();
    this.aim?.begin();
  }

  /**
   * Called for both seats. Zero seconds left stands for a fresh use, and more for one that is
   * being taken up again.
   */
  private begin(isOwn: boolean, secondsLeft: number): void {
    const { skillId } = this;
    const chairId = chairOf(isOwn);
    // A use whose time has stood still goes on where it was, and so does its cool-down.
    if (isOwn && secondsLeft > 0) this.startCD(secondsLeft);
    if (isOwn) events.emit(ConstantVals.CHANGE_SKILL_STATUS, { skillId, isInUse: true });
    else if (this.aim) events.emit(ConstantVals.SKILL_MISSILE_READY_PLAYANIM, { skillId, chairId });
    // If the use goes on after a lost line, its old icon may still stand there.
    if (secondsLeft > 0) events.emit(ConstantVals.SKILLDURATIONTDESDORY, { chairId, skillId });
    // A fresh use has 0 here and so falls back to the skill's full duration.
    this.createDuration(isOwn, secondsLeft || this.durationTime);
  }

  private end(isOwn: boolean): void {
    const { skillId } = this;
    // In a continuous run the end of one use leaves the missile's aim and firing ban alone.
    if (isOwn && !GameUtil.globalDataInfo.isContinueMissileRun) this.checkMissileOver();
    if (isOwn) events.emit(ConstantVals.CHANGE_SKILL_STATUS, { skillId, isInUse: false });
    events.emit(ConstantVals.SKILLDURATIONTDESDORY, { chairId: chairOf(isOwn), skillId });
  }

  private createDuration(isOwn: boolean, cdOverTime: number): void {
    const { skillId, describe } = this;
    const bar = layers.skills();
    // Lamps get no duration icon, nor do skills whose description is one of these two values.
    if (!bar || this.skillGroup === ConstantVals.SKILL_GROUP_LAMP || ['', '0'].includes(describe)) return;
    const icon = bar.durationItem.instantiate();
    // Filled in before the icon joins the tree, because SkillDuration reads these fields in
    // onLoad.
    Object.assign(icon.component(SkillDuration), { skillId, describe, cdOverTime, charId: chairOf(isOwn) });
    (isOwn ? bar.leftDurationNode : bar.topDurationNode).addChild(icon);
  }

  private startCD(secondsLeft = this.cdOverTime): void {
    layers.skills()?.coolDownEnds.set(this.skillId, clock.elapsed() + secondsLeft * 1000);
    // The full length goes along with the rest, so a resumed cool-down is still measured against
    // the whole.
    this.coolDown.start(this.cdOverTime, secondsLeft);
    this.cd.node.active = true;
    this.schedule(this.cool);
  }

  /** Each frame of the cool-down. */
  private cool(dt: number): void {
    this.coolDown.advance(dt);
    if (this.coolDown.isRunning) return;
    this.unschedule(this.cool);
    this.stop();
  }

  private stop(): void {
    // The group's wait counts from the start of the use, and the skill's own part of it is over by
    // now. A group wait of 8 with a cool-down of 5 blocks taps for 3 more seconds; equal values
    // block nothing more.
    const groupWait = this.groupCdOverTime - this.cdOverTime;
    this.groupReadyAt = clock.elapsed() + groupWait * 1000;
    // Comes before the use is cleared, as checkMissileOver does nothing once isInUse is false. If
    // the group's wait is longer, the missile is left to the end push or to breakOff.
    if (groupWait <= 0) this.checkMissileOver();
    this._useSkillId = 0;
    // After a cool-down that has run out the bar disappears. After breakOff the cool-down is still
    // running and the bar stays.
    this.cd.node.active = this.coolDown.isRunning;
    events.emit(ConstantVals.SKILL_TIME_OVER_STOPSKILL, { skillId: this.skillId, chairId: ownChair() });
  }

  /** Ends the effect and its icon before their time. The cool-down runs on. */
  private breakOff(): void {
    // Has to precede stop(), which may skip the missile's end but clears the mark that
    // checkMissileOver needs.
    this.checkMissileOver();
    this.stop();
    this.end(true);
  }

  private setArmedCrab(chairId: number, isArmed: boolean): void {
    if (chairId !== ownChair()) return;
    this._isArmedCrabCannon = isArmed;
    // The other skills go on through the armed crab's play.
    if (isArmed && NOT_WITH_ARMED_CRAB.includes(this.skillId)) this.breakOff();
  }

  private addFreeUses(uses: number): void {
    this._freeUseTimes = Math.max(0, this._freeUseTimes + uses);
    this.refreshCount();
  }

  private refreshCount(): void {
    // Where the skill has no prop of its own, the first item of its cost is counted instead.
    const propId = GameUtil.getSkillPropId(this.skillId) ?? this.itemCosts[0]?.id;
    const { number, isPrice } = numberOn(this, BackpackManager.getUserItemCount(propId));
    this.count.string = String(number);
    this.greeDiamondIcon.active = isPrice;
    if (!this.normalUseNode || !this.freeCountLabel) return;
    // The normal display and the free count exclude each other: one shows at zero free uses, the
    // other above zero.
    this.normalUseNode.active = this._freeUseTimes === 0;
    this.freeCountLabel.node.active = this._freeUseTimes > 0;
    this.freeCountLabel.string = `免费x${this._freeUseTimes}`;
  }

  private refreshVipLock(): void {
    if (!this.p_skillLock || !this.p_skillLockLb) return;
    this.p_skillLockLb.string = `VIP${this.vipLimit}解锁`;
    this.p_skillLock.active = this.isVipLocked;
  }
}
