/*
 * Guides a missile from its accepted use to its end, on behalf of the skill button that owns it. A
 * normal missile marks the kinds of fish it can strike and waits for a touch to choose the target,
 * while another missile sends out its target lists at once. Listeners and timers are registered on
 * the owning skill. Both begin and end tell the rest of the game through events, and end also
 * reaches this class's own marking through one of them.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events, type Point } from '@game/engine';
import { isActivityFish } from '../catch/targets';
import { banOwnFire } from '../fishKinds/banOwnFire';
import { layers } from '../layers';
import type { Skill } from './Skill';
import { ownChair } from './skillPushes';

const MARKING_SECONDS = 1;

/** A missile button's duties between the accepted use and its end: the marks, the pick and the ban on firing. */
export class MissileAim {
  /** The next touch may pick a target. */
  private _checkMissile = false;
  private _missileFishTypeAry: number[] = [];

  constructor(private readonly skill: Skill) {}

  listen(): void {
    const { skill } = this;
    // end() emits this same event, and that is how the timer started in aimAt gets stopped.
    events.on(ConstantVals.LOCKING_FISH_DELETE_MISSILE_CIRCLE, () => this.stopMarking(), skill);
    events.on(ConstantVals.GAME_CUSTOM_TOUCH_END, point => this.pick(point), skill);
    // Arms the pick again, but only on a button whose missile is in use, since the event names no
    // skill.
    events.on(ConstantVals.MISSILE_UNLOCK_SCREEN_SELECT, () => (this._checkMissile = skill.isInUse), skill);
  }

  /** Whether there are fish in sight, but none that the missile can strike, as in a formation of small ones. */
  get lacksTarget(): boolean {
    const kinds = this.targets.flat();
    const inSight = layers.fish()?.fishArray.filter(fish => isActivityFish(fish)) ?? [];
    // An empty sea does not count as lacking a target. If fish are in sight and the server's lists
    // are absent, no kind matches and the result is true.
    return inSight.length > 0 && !inSight.some(({ fishType }) => kinds.includes(fishType));
  }

  begin(): void {
    const { targets } = this;
    const { skillId } = this.skill;
    const chairId = ownChair();
    events.emit(ConstantVals.SKILL_MISSILENODE_BAN_HIDE, true);
    banOwnFire('missile', true);
    if (GameUtil.checkIsNormalMissile(skillId)) return this.aimAt(targets.flat());
    for (const allFish of targets) {
      events.emit(ConstantVals.SKILL_MISSILE_FIRE_FISH_SEND, { skillId, allFish, chairId });
    }
  }

  end(): void {
    this._checkMissile = false;
    // During a continuous missile run the ban on firing stays in force from one missile to the
    // next.
    if (!GameUtil.globalDataInfo.isContinueMissileRun) banOwnFire('missile', false);
    events.emit(ConstantVals.LOCKING_FISH_DELETE_MISSILE_CIRCLE);
    events.emit(ConstantVals.SKILL_MISSILE_CANCLE_PLAYANIM, { chairId: ownChair() });
    events.emit(ConstantVals.SKILL_MISSILENODE_BAN_HIDE, false);
  }

  /** The kinds that the missile can strike, in the server's lists. */
  private get targets(): number[][] {
    const propId = GameUtil.getMissilePropId(this.skill.skillId);
    const items = layers.skills()?.missileFishData?.items.filter(({ id }) => id === propId) ?? [];
    return items.map(({ fishTypes }) => fishTypes);
  }

  private aimAt(kinds: number[]): void {
    const { skillId } = this.skill;
    this._missileFishTypeAry = kinds;
    // Without any kinds a touch has nothing to pick, so it stays disarmed.
    this._checkMissile = kinds.length > 0;
    for (const fishType of kinds) events.emit(ConstantVals.LOCKING_FISH_CREATE_MISSILE_CIRCLE, { skillId, fishType });
    this.skill.schedule(this.markNewcomers, MARKING_SECONDS);
    events.emit(ConstantVals.SKILL_MISSILE_READY_PLAYANIM, { skillId, chairId: ownChair() });
  }

  /**
   * An arrow function held in a field, so that schedule and unschedule get the same reference and
   * `this` stays bound.
   */
  private readonly markNewcomers = (): void => {
    const { skillId } = this.skill;
    for (const fishType of this._missileFishTypeAry) {
      layers.fish()?.getFishForFishType(fishType)?.reciveMissileCreateCircle({ skillId, fishType });
    }
  };

  private stopMarking(): void {
    this.skill.unschedule(this.markNewcomers);
    this._missileFishTypeAry = [];
  }

  private pick({ x, y }: Point): void {
    if (!this._checkMissile || !this.skill.isInUse) return;
    // Cleared before the event goes out, so one touch makes one pick until the unlock event arms
    // it again.
    this._checkMissile = false;
    events.emit(ConstantVals.CHECK_TOUCH_HIT_FISH, { x, y, chairId: ownChair(), isMissileTouch: true });
  }
}
