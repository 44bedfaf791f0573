/*
 * Runs the fight in one dungeon until the monster is dead. `initNode` must come first: it sets the
 * dungeon, builds the belt and the fight and asks for the page, from which `showPage` lays the
 * beads. A tap or a hold ends in `onStart`, where `playTurn` sends the attack, plays it through
 * `showTurn` and books it in `showAwardAndReduceHp`. The lock behind `getBankClick` keeps two
 * attacks from overlapping, and `_resp` carries the price and the count left from one attack to
 * the next.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AnimationProgressBar } from '@game/client/util/Components/animation/AnimationProgressBar';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { type Award, buildProto, CmdCode, type HouTuAttackRes, type HouTuDungeonPageRes } from '@game/common/proto';
import { bind, bindAll, Button, events, Label, Node, Prefab, Skeleton, Sprite, SpriteFrame } from '@game/engine';
import { BlockBelt } from './BlockBelt';
import { DungeonFight } from './DungeonFight';

const _autoUseStartTime = 1;
/**
 * The pause between the drop and the removal; `nextT` is the one between the removal and the
 * settling of the belt.
 */
const _playRemoveT = 0.7;
const nextT = 1.3;
const MONSTER_DELAY = 0.1;
/** From the middle of `p_dropNode`, where the awards fall. */
const DROP_RANGE = { x: 25, y: 25 };
const DROP_TARGET = { x: 0, y: -300 };

/** Dungeon id to the letter of its monster's skeleton. */
const _mosterAnim: Record<number, string> = { 1: 'a', 2: 'b', 3: 'c', 4: 'd', 5: 'e', 6: 'f' };

const ATTACK = request(CmdCode.HOU_TU_ATTACK, buildProto.HouTuAttackRes);

/** One dungeon: beads drop onto a conveyor, and what matches hits the monster. */
export class Act421Game extends WebsocketComponent {
  p_costSp = bind(Sprite);
  p_costLb = bind(Label);
  /** A tap attacks once; held down, it goes on by itself. */
  p_startBtn = bind(Button);
  p_stopBtn = bind(Button);
  p_autoUseLight = bind(Node);
  p_blockNode = bind(Node);
  /** By bead kind, from 1. */
  p_blockSpfAry = bindAll(SpriteFrame);
  p_progressBar = bind(AnimationProgressBar);
  p_blockPre = bind(Prefab);
  p_iconPre = bind(Prefab);
  p_heroNode = bind(Skeleton);
  p_mosterNode = bind(Skeleton);
  p_mosterHead = bind(Skeleton);
  p_reduceHpNode = bind(Label);
  p_dropNode = bind(Node);

  private _currentId = 0;
  private _resp?: HouTuDungeonPageRes;
  /** The next page lays the conveyor out. */
  private _initBlock = false;
  private _autoUse = false;
  private isHeld = false;
  private belt?: BlockBelt;
  private fight?: DungeonFight;

  override onLoad(): void {
    this.listen(CmdCode.HOU_TU_DUNGEON_PAGE, buildProto.HouTuDungeonPageRes, this.showPage);
    this.listen(CmdCode.LOGIN_PACK_ITEM_OPT, null, this.sendQuery);
    const { node } = this.p_startBtn;
    node.on('touchStart', this.press, this);
    node.on('touchEnd', this.release, this);
    node.on('touchCancel', this.letGo, this);
  }

  /** Starts the dungeon, or takes it up again as the server holds it. */
  initNode(dungeonId: number): void {
    // Timers, automatic mode, hold and lock are cleared first, because this also runs again after
    // an attack without an answer.
    this.unscheduleAll();
    this.stopAutoUse();
    this.letGo();
    this.setBankClick(false);
    this._currentId = dungeonId;
    // Without a page `onStart` does nothing, so no attack starts before the new one is here.
    this._resp = undefined;
    this._initBlock = true;
    this.belt = new BlockBelt({ holder: this.p_blockNode, block: this.p_blockPre, faces: this.p_blockSpfAry });
    this.fight = new DungeonFight({
      screen: this,
      hero: this.p_heroNode,
      monster: this.p_mosterNode,
      damage: this.p_reduceHpNode,
    });
    // Hidden until `loadMonster` has put the right skeleton in.
    this.p_mosterNode.node.active = false;
    void this.loadMonster();
    this.sendQuery();
  }

  sendQuery(): void {
    this.sendLoginMsg(CmdCode.HOU_TU_DUNGEON_PAGE, buildProto.HouTuDungeonPageReq, { dungeonId: this._currentId });
  }

  /** One attack. The next one must wait until the monster has answered, except that the automatic mode hurries on. */
  async onStart(): Promise<void> {
    const cost = this._resp?.cost;
    // No price yet, or an attack still running.
    if (!cost || this.getBankClick()) return;
    this.setBankClick(true);
    const reply = await playTurn(this, ATTACK, {
      cost: { ...cost, held: cost.myCount },
      show: turn => this.showTurn(turn),
      credit: (awards, turn) => this.showAwardAndReduceHp(awards, turn),
      // With no answer it is unknown whether the blow counted, so the dungeon is built anew from
      // the server's page.
      refresh: wasAnswered => wasAnswered || this.initNode(this._currentId),
    });
    // After a kill nothing more can be pressed: the screen closes with its awards.
    if (reply && reply.currentHp < 1) return;
    // Without a reply the automatic mode must end, or the last line would attack on and on.
    if (!reply) this.stopAutoUse();
    if (!this._autoUse) await this.fight?.reaction;
    this.setBankClick(false);
    if (this._autoUse) void this.onStart();
  }

  startAutoUse(): void {
    // The finger is still down: with the hold cleared, lifting it does not add an attack of its
    // own.
    this.isHeld = false;
    this.setAutoUse(true);
    void this.onStart();
  }

  stopAutoUse(): void {
    this.setAutoUse(false);
  }

  onClose(): void {
    this.stopAutoUse();
    this.node.destroy();
  }

  private setAutoUse(isOn: boolean): void {
    this._autoUse = isOn;
    this.p_startBtn.node.active = !isOn;
    this.p_stopBtn.node.active = this.p_autoUseLight.active = isOn;
  }

  private press(): void {
    if (this.getBankClick()) return;
    if (this._autoUse) return this.stopAutoUse();
    this.isHeld = true;
    // A release within this time cancels the timer and attacks once.
    this.scheduleOnce(this.startAutoUse, _autoUseStartTime);
  }

  private release(): void {
    if (!this.isHeld) return;
    this.letGo();
    void this.onStart();
  }

  private letGo(): void {
    this.isHeld = false;
    this.unschedule(this.startAutoUse);
  }

  private async loadMonster(): Promise<void> {
    const letter = _mosterAnim[this._currentId];
    const figure = await this.load(`/fish/activity/421/spine/liudao_${letter}.json`, Prefab);
    // The screen can be gone by the time the skeleton is loaded.
    if (!figure || !this.isValid) return;
    for (const skeleton of [this.p_mosterNode, this.p_mosterHead]) skeleton.skeletonData = figure;
    await this.wait(MONSTER_DELAY);
    this.p_mosterNode.node.active = true;
    for (const skeleton of [this.p_mosterNode, this.p_mosterHead]) skeleton.setAnimation(0, 'idle', true);
  }

  private showPage(page: HouTuDungeonPageRes): void {
    const { cost, currentHp, totalHp, beadList } = (this._resp = page);
    if (cost) void BackpackManager.setSpriteFrameForItemId(this, cost.id, this.p_costSp);
    this.p_costLb.string = `x${countTextOf(cost)}`;
    this.p_progressBar.setProgressDontAnim(currentHp, totalHp);
    // Later pages refresh only price and health; the beads already move with the attacks.
    if (!this._initBlock) return;
    this._initBlock = false;
    this.belt?.lay(beadList);
    // The answer to the last blow was lost.
    if (currentHp < 1) this.leaveDungeon();
  }

  /**
   * The steps depend on each other: the beads must have dropped before the matches go, and the
   * belt settles before the hero strikes. With health below 1 the blow is played as the last.
   */
  private async showTurn({ beadDrop, damage, currentHp }: HouTuAttackRes): Promise<void> {
    const { belt, fight } = this;
    if (!belt || !fight) return;
    await belt.playDownAnim(beadDrop);
    await this.wait(_playRemoveT);
    belt.playRemoveBlock();
    await this.wait(nextT);
    belt.settle();
    await fight.heroAttack(damage, currentHp < 1);
  }

  private showAwardAndReduceHp(awards: readonly Award[], { currentHp, remainItem }: HouTuAttackRes): void {
    // A kill opens the award layer, and the screen closes when that is over, unless it is gone
    // already. Any other hit lets the awards fall.
    if (currentHp < 1) {
      GameUtil.showAward(awards, false, { overCallBack: () => this.isValid && this.onClose() });
      this.stopAutoUse();
      this.sendLoginMsg(CmdCode.HOU_TU_MAIN_PAGE);
    } else this.floatAwards(awards);
    // The next attack takes its `held` count from this page, so the server's remainder must be
    // written there.
    if (this._resp?.cost) {
      this._resp.cost.myCount = remainItem;
      // The next attack of the automatic mode comes before the backpack's answer.
      BackpackManager.setUserItemInfo(this._resp.cost.id, remainItem);
    }
    this.p_progressBar.setProgress(currentHp, this._resp?.totalHp ?? 0);
  }

  private floatAwards(awards: readonly Award[]): void {
    const { x, y } = this.p_dropNode;
    // An offset from `p_dropNode`: with the node at (100, 50) it becomes (-100, -350).
    const target = { x: DROP_TARGET.x - x, y: DROP_TARGET.y - y };
    GameUtil.createDropProp(this, this.p_dropNode, this.p_iconPre, awards, DROP_RANGE, target);
    const { lUserScore: score, chairId } = GameUtil.userInfo;
    events.emit(ConstantVals.UPDATEUSERINFO);
    events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score, chairId });
    events.emit(ConstantVals.SKILL_REFRESH_COUNT);
    events.emit(ConstantVals.SKILL_REFRESH_LEFT_COUNT);
  }

  /**
   * For a dungeon found already won: no awards are shown, just the main page is asked for and the
   * screen closes.
   */
  private leaveDungeon(): void {
    this.sendLoginMsg(CmdCode.HOU_TU_MAIN_PAGE);
    this.onClose();
  }
}
