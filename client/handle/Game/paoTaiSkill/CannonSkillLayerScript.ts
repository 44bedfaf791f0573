/*
 * Takes a skin's skill from the button to its result. An ordinary skill is requested at once, and
 * the server's begin push plays its tip and then its show. An aimed one plays its tip first, is
 * aimed and then requested, and the begin push starts its show. The end push opens the result and,
 * after a short grace, breaks off a late show. The flags isAnnouncing, isAsking and isRunning tell
 * how far the own skill has come; refusals, timeouts and a broken line during a request go through
 * abandonUse.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { rnd } from '@game/client/util/math/draws';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, open } from '@game/client/util/shorthands';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { LONGEST_WAIT_SECONDS } from '@game/client/net/longestWait';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { randomAims, textOfPoints } from '@game/common/data/cannonSkillAims';
import { AimedSkill, CANNON_SKILLS, skillOfKind } from '@game/common/data/cannonSkills';
import {
  buildProto,
  CmdCode,
  type ErrorMsg,
  type SkillListResp,
  type SkillUseBegin,
  type SkillUseEnd,
  type SkillUseResp,
} from '@game/common/proto';
import { Animation, appState, bind, clock, events, log, Node, type Point } from '@game/engine';
import { CannonData } from '../cannon/CannonData';
import { _allCannonType } from '../cannon/skinPaths';
import { layers } from '../layers';
import { chairOf, ownChair } from '../skill/skillPushes';
import { CannonSkillData } from './CannonSkillData';
import type { SkillShow } from './shows/SkillShow';
import type { HXCSTiShiScript } from './shows/voices';

interface UseOrder {
  cannonType: number;
  angle?: number;
  pos?: readonly Point[] | 0;
}

declare module '@game/engine' {
  interface GlobalEvents {
    PAOTAI_SKILL_BTN_CLICK: [{ cannonType: number }];
    PAOTAI_SEND_USE_SKILL: [UseOrder];
    PAOTAI_SHOW_SHIELD_NODE: [state?: { isShow: boolean }];
  }
}

const REFUSED = -1;
/** A show that loads slowly ends after its skill. One that a hidden page has held up would do so by far. */
const MOST_LATE_SECONDS = 2;
/**
 * Skill messages are checked against these ids, so those about other skills pass by.
 */
const _skillIdArray = new Map(CANNON_SKILLS.map(skill => [skill.id, skill]));

/** The skills that are announced before they are asked for, and the stage at which the player aims them. */
const AIMED: Partial<Record<number, { cannonType: number; stage: number }>> = {
  [AimedSkill.BEAM]: { cannonType: _allCannonType.LGJJ, stage: 1 },
  [AimedSkill.LIGHTNING]: { cannonType: _allCannonType.LSZG, stage: 3 },
};

const TIP_SOUNDS: Partial<Record<number, Effect>> = {
  116: Effect.YUNHAINULONG,
  118: Effect.QITIANDASHENG,
  120: Effect.HUANXICAISHEN,
  126: Effect.XXXYTIPS,
  129: Effect.ZR_TALK,
  130: Effect.TSLJ_TALK,
};

/**
 * Their shows get zIndex 5, while tips are spawned at 0, so the show covers a tip that is still
 * there.
 */
const OVER_THEIR_TIPS = [120, 122, 123];

const stageOf = (isMe: boolean) => GameUtil.getCannonStage(chairOf(isMe));
const isOwn = (uid: number) => uid === GameUtil.userInfo.dwUserID;
const showShield = (isShow: boolean) => events.emit(ConstantVals.PAOTAI_SHOW_SHIELD_NODE, { isShow });

function banFire(status: boolean): void {
  const name = ConstantVals.BANFIRENAME.cannonSkill;
  events.emit(ConstantVals.CALL_SET_CANNON_FIRE_BAN, { status, chairId: ownChair(), name });
  if (status) events.emit(ConstantVals.CUTDOWNINIT);
}

/**
 * Finds the table keys of a skill's tip and result at the seat's present stage. Kinds whose tip
 * and result don't vary count as stage 1.
 */
function keysOf(skillId: number, isMe: boolean) {
  const data = CannonData.instance;
  const hasStages = data.isCannonHaveStageTipAndResult(_skillIdArray.get(skillId)?.kind ?? 0);
  return data.getStageCannonNewTipsResultByID(skillId, hasStages ? stageOf(isMe) : 1);
}

/** Runs the cannon skins' skills for both seats: request, tip, show and result. */
export class CannonSkillLayerScript extends WebsocketComponent {
  rootNode = bind(Node);
  /** Beneath the fish. */
  OtherRootNode = bind(Node);
  ShieldNode = bind(Node);

  /** The player has pressed for a skill that is still to be aimed, and the server hasn't refused it. */
  private isAnnouncing = false;
  /**
   * Kept so that a refusal can remove the tip while it is playing.
   */
  private ownTip: Node | null = null;
  /** The own request is out, and neither refused nor begun. */
  private isAsking = false;
  /** The own skill has begun, and the server hasn't ended it. */
  private isRunning = false;
  private ownShow?: SkillShow;

  override onLoad(): void {
    this.regNetWork();
  }

  isPaoTaiSkill(skillId: number): boolean {
    return _skillIdArray.has(skillId);
  }

  getRandomParm(skillId: number): string {
    return randomAims(skillId, rnd);
  }

  sendUseSkill(skillId: number, cannonSkillExtInfo: string): void {
    this.isAsking = true;
    // Without an answer the fire ban would last for good. stopAsking takes this timer back.
    this.scheduleOnce(this.abandonUse, LONGEST_WAIT_SECONDS);
    this.sendGameMsg(CmdCode.SKILL_USE, buildProto.SkillUseReq, { id: String(skillId), cannonSkillExtInfo });
    events.emit(ConstantVals.PAOTAI_IS_PLAY_ANIMATE, { isPlayAnimate: false });
  }

  /** A tip that can't be loaded is skipped. */
  async playAnimateTiShi(skillId: number, isMe: boolean, text = '', endTime = 0): Promise<void> {
    if (isMe) showShield(true);
    const tip = await this.spawnFor(CannonSkillData.cannonSkillTiShi[keysOf(skillId, isMe).skill_tip], this.rootNode);
    if (!this.isValid) return;
    // Asked afresh after the loading and again after the animation, since a refusal can clear
    // isAnnouncing during either. It never holds for the other seat or for skills that aren't
    // aimed.
    const isRefused = () => isMe && AIMED[skillId] !== undefined && !this.isAnnouncing;
    if (isRefused()) return tip?.destroy();
    if (isMe) this.ownTip = tip;
    // After the tip an ordinary skill goes on to its show, and the own aimed one to the aiming.
    // The other seat's aimed skill stops here, because its show was started together with the tip.
    const handOver = () => {
      if (isRefused()) return;
      if (!AIMED[skillId]) void this.playAnimate(skillId, isMe, text, endTime);
      else if (isMe) void this.aim(skillId);
    };
    const early = tip?.getComponent<HXCSTiShiScript>('HXCSTiShiScript');
    // Such a tip calls the hand-over itself, so it must not be called again after the animation.
    if (early) early.callBackFunc = handOver;
    const sound = TIP_SOUNDS[skillId];
    if (sound) MusicManger.playEffectById(sound);
    await tip?.getComponent(Animation)?.perform();
    if (!early) handOver();
    tip?.destroy();
  }

  async playAnimate(skillId: number, isMe: boolean, text: string, endTime: number): Promise<void> {
    const { isOneTimes, timeSpace } = GameUtil.getCannonSkillList(skillId);
    // The whirlpools lie beneath the fish at stage 1 only; at later stages they go where the other
    // shows are.
    const parent = skillId === AimedSkill.WHIRLPOOLS && stageOf(isMe) === 1 ? this.OtherRootNode : this.rootNode;
    const zIndex = OVER_THEIR_TIPS.includes(skillId) ? 5 : 0;
    const node = await this.spawnFor(CannonSkillData.cannonSkillPre[skillId], parent, zIndex);
    // The script is found by its name, so skill 115 needs a PlayCannonSkillScript115 on its
    // prefab.
    const show = node?.getComponent<SkillShow>(`PlayCannonSkillScript${skillId}`);
    // Either there is nothing to play, or the own skill ended while its show was loading. No show
    // will then give back the shield and the automatic fire, so that happens here.
    if (!show || (isMe && !this.isRunning)) {
      node?.destroy();
      if (isMe && this.isValid) {
        showShield(false);
        layers.buttons()?.autoFire.resume();
      }
      return;
    }
    if (isMe) {
      this.ownShow = show;
      // Automatic fire has rested since the begin push. Tied to the show's end, it resumes however
      // the show is ended.
      show.whenDestroyed(() => layers.buttons()?.autoFire.resume());
    }
    // The show needs its text, seat and times before it plays.
    show.setSomeArg(text, isMe, isOneTimes, timeSpace, endTime);
    show.setSkillID?.(skillId);
    show.playAnimate();
  }

  private regNetWork(): void {
    this.listen(CmdCode.SKILL_STATUS_LIST, buildProto.SkillListResp, this.dealWithSkillList);
    this.listen(CmdCode.SKILL_USE, buildProto.SkillUseResp, this.dealWithSkillUse);
    this.listen(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin, this.dealWithSkillBegin);
    this.listen(CmdCode.GAME_SERVER_PUSH_SKILL_END, buildProto.SkillUseEnd, this.dealWithSkillEnd);
    this.listen(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, this.dealWithErrorCallBack);
    events.on(ConstantVals.PAOTAI_SKILL_BTN_CLICK, this.onBtnSkillClick, this);
    events.on(ConstantVals.PAOTAI_SEND_USE_SKILL, this.onSendUseSkill, this);
    events.on(ConstantVals.PAOTAI_SHOW_SHIELD_NODE, this.onShowShieldNode, this);
    events.on(ConstantVals.RECONNECT_RUN, this.loseLine, this);
    // Otherwise an open aiming view could outlast the layer.
    this.whenDestroyed(() => closeViews(ViewConstantVals.SHIELDSKILLLAYER));
  }

  /** What the prefab loads is let go with its instance, or a long stay would gather every show's pictures. */
  private async spawnFor(path: string | undefined, parent: Node, zIndex = 0): Promise<Node | null> {
    const keeper = new WebsocketComponent();
    const node = path ? await keeper.spawn(path, { parent, zIndex }) : null;
    // The keeper's end hangs on the first component, so the prefab's root needs at least one.
    // Without a node the keeper goes at once.
    if (node) node.components[0].whenDestroyed(() => keeper.destroy());
    else keeper.destroy();
    return node;
  }

  private onShowShieldNode(state?: { isShow: boolean }): void {
    if (state) this.ShieldNode.active = state.isShow;
  }

  private onBtnSkillClick({ cannonType }: { cannonType: number }): void {
    const skillId = skillOfKind(cannonType)?.id ?? 0;
    if (!AIMED[skillId] || this.isAsking) return;
    events.emit(ConstantVals.PAOTAI_IS_PLAY_ANIMATE, { isPlayAnimate: true });
    // This has to be set before the tip is started, which takes a cleared flag for a refusal.
    this.isAnnouncing = true;
    void this.playAnimateTiShi(skillId, true);
    banFire(true);
    // The time of the paid skills stands still until the player fires again.
    this.sendGameMsg(CmdCode.SKILL_AIM);
  }

  /**
   * Takes back an announced skill. A tip that is still loading sees the cleared flag and destroys
   * itself on arrival.
   */
  private stopAnnouncing(): void {
    this.isAnnouncing = false;
    this.ownTip?.destroy();
    closeViews(ViewConstantVals.SHIELDSKILLLAYER);
  }

  private async aim(skillId: number): Promise<void> {
    const { cannonType, stage } = AIMED[skillId]!;
    // The beam is aimed at stage 1 and the lightning at stage 3. At any other stage the order goes
    // out unaimed, so lightning at stage 1 sends the text "0".
    if (stageOf(true) !== stage)
      return events.emit(ConstantVals.PAOTAI_SEND_USE_SKILL, { cannonType, angle: 0, pos: 0 });
    const aiming = { isDone: false };
    // The order that the view sends shows that the player has aimed. The object serves as the
    // listener's target, so targetOff removes this listener alone.
    events.on(ConstantVals.PAOTAI_SEND_USE_SKILL, () => (aiming.isDone = true), aiming);
    // The shield comes back in onSendUseSkill as soon as the order is given.
    showShield(false);
    await PopLayerManger.popView(ViewConstantVals.SHIELDSKILLLAYER, { cannonType });
    events.targetOff(aiming);
    // The view failed to load, or was closed from outside.
    if (!aiming.isDone && this.isValid) this.abandonUse();
  }

  private onSendUseSkill({ cannonType, angle = 0, pos }: UseOrder): void {
    const skillId = skillOfKind(cannonType)?.id;
    // A second order is dropped while the first is unanswered.
    if (!skillId || this.isAsking) return;
    if (AIMED[skillId]) showShield(true);
    // Points come first. Without them an aimed skill sends its angle, and any other draws random
    // aims.
    this.sendUseSkill(skillId, pos ? textOfPoints(pos) : AIMED[skillId] ? String(angle) : this.getRandomParm(skillId));
    banFire(true);
  }

  private stopAsking(): void {
    this.isAsking = false;
    // Left running, the timer would later abandon a skill that the server has already begun.
    this.unschedule(this.abandonUse);
    banFire(false);
  }

  /** Gives the player his cannon back, and the button if the energy is still full. */
  private abandonUse(): void {
    this.stopAsking();
    showShield(false);
    events.emit(ConstantVals.PAOTAI_IS_PLAY_ANIMATE, { isPlayAnimate: false });
    events.emit(ConstantVals.PAOTAI_ENERGY_REFRESH);
  }

  /** The server ends the skill when its player's line breaks. */
  private loseLine(): void {
    if (this.isAsking) this.abandonUse();
    this.breakOff();
  }

  /** Ends a show that goes on after its skill: it catches nothing, and only keeps the player from firing. */
  private breakOff(): void {
    // playAnimate reads this after loading, so an own show that arrives from now on is thrown
    // away.
    this.isRunning = false;
    if (this.ownShow?.isValid) this.ownShow.endSkill();
  }

  private dealWithSkillList(list: SkillListResp): void {
    GameUtil.cannonSkillList = list;
  }

  private dealWithSkillUse({ id, result }: SkillUseResp): void {
    // Only a refusal matters here; a granted skill is told by its begin push.
    if (!this.isPaoTaiSkill(Number(id)) || result !== REFUSED) return;
    log.info('使用技能失败......', id);
    this.abandonUse();
  }

  private dealWithErrorCallBack({ cmd }: ErrorMsg): void {
    if (cmd !== CmdCode.SKILL_USE && cmd !== CmdCode.SKILL_AIM) return;
    log.info('使用技能失败......Error');
    // A refused announcement also has a tip or an aiming view to clear away.
    if (cmd === CmdCode.SKILL_AIM) this.stopAnnouncing();
    this.abandonUse();
  }

  private dealWithSkillBegin({ id, uid, cannonSkillExtInfo: text }: SkillUseBegin): void {
    const [skillId, isMe] = [Number(id), isOwn(uid)];
    // Behind a hidden page the other seat's shows would wait, and then play all at once.
    if (!this.isPaoTaiSkill(skillId) || (appState.hidden && !isMe)) return;
    if (isMe) {
      // Set before playAnimate is called, which discards the own show when no skill is running.
      this.isRunning = true;
      // The timer from the skill before may still be pending, and would cut this one short.
      this.unschedule(this.breakOff);
      events.emit(ConstantVals.PAOTAI_ENERGY_REFRESH, { energyValue: 0 });
      this.stopAsking();
      layers.buttons()?.autoFire.rest();
    }
    const { duration } = GameUtil.getCannonSkillList(skillId);
    // Whole seconds on the local clock: a begin at 12,345 ms with a duration of 10 gives a start
    // of 12 and an end of 22.
    const start = Math.floor(clock.elapsed() / 1000);
    const endTime = start + duration;
    log.info('技能', id, '的持续释放时间是:', duration, ' 开始时间戳:', start, ' 结束时间戳:', endTime);
    // An aimed skill strikes at once, also on the screen of the other player, who hears of it only now.
    if (AIMED[skillId]) void this.playAnimate(skillId, isMe, text, endTime);
    // The own aimed skill had its tip before the request. The other seat's gets tip and show
    // together, and an ordinary skill starts its show from the tip.
    if (!isMe || !AIMED[skillId]) void this.playAnimateTiShi(skillId, isMe, text, endTime);
  }

  private dealWithSkillEnd({ id, uid, getScores, cannonAddScore, totalScore }: SkillUseEnd): void {
    const skillId = Number(id);
    // This goes out for either seat and any skill id; what follows concerns the own cannon skill
    // alone.
    events.emit(ConstantVals.PAOTAI_SKILL_END);
    if (!isOwn(uid) || !this.isPaoTaiSkill(skillId)) return;
    // The begin push was lost.
    if (this.isAsking) this.abandonUse();
    this.isRunning = false;
    // A show already on screen gets these seconds to finish by itself, while one still loading is
    // dropped through isRunning.
    this.scheduleOnce(this.breakOff, MOST_LATE_SECONDS);
    if (getScores <= 0) return;
    const resultPath = CannonSkillData.cannonSkillResultPath[keysOf(skillId, true).skill_result];
    // Both scores are scaled for display: at a rate of 10, 250 and 50 become 2500 and 500. The
    // total below is passed on as it came.
    const [score, stageScore] = [getScores, cannonAddScore].map(it => it * PropmultManager.MultRate);
    // A skill without a result path opens no view, but the total is still refreshed.
    if (resultPath) open(ViewConstantVals.CANNONSKILLRESULTVIEW, { skillId, score, stageScore, resultPath });
    BackpackManager.refreshHallAllScore(totalScore);
  }
}
