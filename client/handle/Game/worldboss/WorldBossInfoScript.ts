/*
 * Runs the two skills that the world boss can lay on a seat, and the farewell when the fight ends.
 * A skill event starts an effect on the own or the other side, and the same event with a time of 0
 * ends it. On the own side a start also restrains the cannon and shows a countdown, which itself
 * sends the ending event when it runs out. Prefabs and pictures load in between, so after each
 * wait the code checks that the skill still holds.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { countDown } from '@game/client/util/Components/time/countDown';
import { WORLD_BOSS_SKILL, WORLD_BOSS_STATUS } from '@game/client/util/constants/enums';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type WBossGameOverResp } from '@game/common/proto';
import { Animation, bind, events, Label, Node, Sprite } from '@game/engine';
import type { BossSkill } from '../bossWar/shared/events';
import { FightEnd } from '../bossWar/shared/FightEnd';
import { banOwnFire } from '../fishKinds/banOwnFire';

const { LeiYunZhiLi: THUNDER, BingXueFengBao: ICE } = WORLD_BOSS_SKILL;
const FOLDER = '/fish/game/world_boss/';
const GUIDE = 11701;
const FAREWELL_SECONDS = 3;
const ENDING_CLIP = 1;

type Side = 'own' | 'other';

/** A skill on one seat. It has no node while its prefab loads. */
interface Effect {
  skill: WORLD_BOSS_SKILL;
  node?: Node;
}

const sideOf = ({ userId }: BossSkill): Side => (userId === GameUtil.userInfo.dwUserID ? 'own' : 'other');

/** The skills with which the world boss strikes a seat, and the end of the fight. */
export class WorldBossInfoScript extends FightEnd {
  node_show = bind(Node);
  node_skill_tips = bind(Node);
  spr_wz = bind(Sprite);
  lb_time = bind(Label);

  /** The skill that lies on the own seat. */
  private skill_data: BossSkill | null = null;
  /**
   * Does nothing until a countdown starts, so that `stopCounting` can be called at any time.
   */
  private stopCount = () => {};
  /**
   * Holds at most one effect a side. The entry is there from the start of the loading, before it
   * has a node.
   */
  private readonly effects = new Map<Side, Effect>();

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_WBOSS_GAME_OVER, buildProto.WBossGameOverResp, this.reciveWBossPushAward);
    events.on(ConstantVals.WORLD_BOSS_SKILL_EVENT, this.worldBossSkillEvent, this);
    events.on(ConstantVals.WORLD_BOSS_SKILL_EVENT_DESTROY, this.worldBossSkillEventDestroy, this);
    events.on(ConstantVals.CALL_CANNON_DESTORY, this.clearOtherSkill, this);
    // A skill that is resumed can come before the seat that it lies on.
    events.on(ConstantVals.NOTIFY_CREATECANNONSUCESS, () => this.skill_data && restrain(this.skill_data, true), this);
  }

  override start(): void {
    LoginManger.onDealModuleGuide(GUIDE);
  }

  worldBossSkillEvent(skill?: BossSkill): void {
    if (skill?.skill_id !== THUNDER && skill?.skill_id !== ICE) return;
    if (skill.time === 0) return void this.endSkillEffects(skill);
    // A side that already has an effect ignores a further start, so a repeated event neither
    // doubles the node nor restarts the countdown.
    if (this.effects.has(sideOf(skill))) return;
    void this.startSkillEffects(skill);
    if (sideOf(skill) === 'own') void this.startSkillTips(skill);
  }

  async startSkillEffects(skill: BossSkill): Promise<void> {
    const side = sideOf(skill);
    const effect: Effect = { skill: skill.skill_id };
    // Entered before the wait: a second start during the loading finds the side taken, and a
    // clearing in that time can be noticed afterwards.
    this.effects.set(side, effect);
    const node = await this.spawn(`${FOLDER}worldboss_skill${side === 'own' ? '' : '_other'}${skill.skill_id}`, {
      parent: this.node_show,
      setup: it => (it.angle = side === 'own' ? 0 : 180),
    });
    // Compares the object itself, since the side may have been cleared or given to a new effect
    // while this one loaded. The late node is then destroyed. If nothing could be spawned, the
    // entry is removed so that the side can take a skill again.
    if (this.effects.get(side) !== effect) node?.destroy();
    else if (node) effect.node = node;
    else this.effects.delete(side);
  }

  async startSkillTips(skill: BossSkill): Promise<void> {
    this.skill_data = skill;
    // The hold begins at once and does not wait for the picture, which is only decoration.
    restrain(skill, true);
    this.stopCount = countDown(this, {
      from: skill.time,
      show: left => (this.lb_time.string = `(${left}s)`),
      // The end of the countdown goes out as an ordinary event, so it takes the same way through
      // `endSkillEffects` as an end from elsewhere.
      onEnd: () => events.emit(ConstantVals.WORLD_BOSS_SKILL_EVENT, { ...skill, time: 0 }),
    });
    const picture = `${FOLDER}res/${skill.skill_id === THUNDER ? 'wz_jg' : 'wz_bf'}`;
    // The skill may have ended while the picture loaded, and the tips would then appear with
    // nothing left to hide them.
    if (!(await this.loadSpriteFrame(picture, this.spr_wz)) || !this.isValid || this.skill_data !== skill) return;
    this.node_skill_tips.active = true;
  }

  /** The ice melts before it lets go. Only the end of the own skill frees the own seat. */
  async endSkillEffects(skill: BossSkill): Promise<void> {
    const side = sideOf(skill);
    const effect = this.effects.get(side);
    // Settled before `stopCounting`, which empties `skill_data`. It also has to be known after the
    // wait for the ice, when that field no longer tells.
    const isOwnEnd = side === 'own' && this.skill_data?.skill_id === skill.skill_id;
    if (isOwnEnd) this.stopCounting();
    // The end of one skill leaves an effect of the other skill in place.
    if (effect?.skill === skill.skill_id) {
      if (effect.skill === ICE) await effect.node?.component(Animation).perform(ENDING_CLIP);
      this.clearEffect(side);
    }
    if (!isOwnEnd) return;
    restrain(skill, false);
    this.node_skill_tips.active = false;
  }

  clearOtherSkill(): void {
    this.clearEffect('other');
  }

  /** The line is broken. The seats are built anew, and so need no freeing. */
  worldBossSkillEventDestroy(): void {
    this.clearEffect('own');
    this.clearEffect('other');
    this.stopCounting();
    this.lb_time.string = '';
    this.node_skill_tips.active = false;
  }

  reciveWBossPushAward(resp: WBossGameOverResp): void {
    // On a win the bar is set to zero before the boss gets his dying state; otherwise he
    // disappears. The promise returned lasts 3 seconds, to leave time for his last clip.
    void this.endFight(resp, () => {
      const { DEAD, DIS_APPEAR } = WORLD_BOSS_STATUS;
      if (resp.success) events.emit(ConstantVals.WORLD_BOSS_HP_ZERO);
      events.emit(ConstantVals.WORLD_BOSS_CHANGE_STATUS, resp.success ? DEAD : DIS_APPEAR);
      return this.wait(FAREWELL_SECONDS);
    });
  }

  private stopCounting(): void {
    this.skill_data = null;
    this.stopCount();
  }

  private clearEffect(side: Side): void {
    // An effect that is still loading has no node to destroy. Removing its entry is enough, as
    // `startSkillEffects` then drops the node when it comes.
    this.effects.get(side)?.node?.destroy();
    this.effects.delete(side);
  }
}

/** Puts the skill's hold on the own seat, or takes it off. */
function restrain({ skill_id, ratioTime }: BossSkill, isOn: boolean): void {
  // Thunder forbids firing altogether. Ice changes the firing speed of the own chair by
  // `ratioTime`, and a ratio of 0 takes that off again.
  if (skill_id === THUNDER) return banOwnFire('worldBossSkill', isOn);
  const slowDown = { chairId: GameUtil.userInfo.chairId, ratioTime: isOn ? ratioTime : 0 };
  events.emit(ConstantVals.CALL_CHANGE_FIRE_SPEED, slowDown);
}
