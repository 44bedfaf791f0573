/*
 * Keeps the on-screen state of one dice board and turns its clicks into events. `setLevel` and
 * `setFirstDiceNumAndRul` fill it, and `clearInfo` readies it for another visit. A throw runs from
 * `diceClick`, which locks the die and emits an event, through `playDiceAnim` with the points and
 * `startWalk` half a second later, to `playerMoveEnd`, which unlocks the die. The number of throws
 * left lives in the text of `p_throwNum`, not in a field.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { _levelAwardType, BOARDS } from '@game/common/data/diceBoards';
import type { Award } from '@game/common/data/props';
import { Animation, bind, bindAll, Button, events, Label, Node, ProgressBar } from '@game/engine';
import { RichManDiceAnimation } from './RichManDiceAnimation';
import { RichManPropView } from './RichManPropView';

/** The box's clips, by position. */
const BoxClip = { ready: 0, open: 1, shut: 2 };
/** From the throw to the start of the walk. */
const _startMoveAnim = 0.5;
/** The last level index. */
const _maxMapId = BOARDS.length - 1;

/** What lies around a board: the die, the progress with its box, and the locks that bar the next island. */
export class RichManUiLayer extends ResourceKeepComponent {
  p_diceAnim = bind(Animation);
  p_throwNum = bind(Label);
  p_progress = bind(ProgressBar);
  p_progressLb = bind(Label);
  p_boxAnim = bind(Animation);
  p_startAnim = bind(Animation);
  p_boxBtn = bind(Button);
  p_levelLockNode = bindAll(Node);
  p_levelLockSpNode = bindAll(Node);
  p_leftUnlockNum = bind(Label);
  p_smallMapAnim = bind(Animation);
  p_awardTipsNode = bind(Node);
  p_awardTipsLayout = bind(Node);

  private _level = 0;
  private _totalAwardCount = 0;
  private _currentProgress = 0;
  /**
   * Used as a flag: 0 while the box is still to be taken, anything else once it has been.
   */
  private _mapAwardDone = 0;
  private _passAwards: Award | null = null;
  private _ruleStr = '';
  /** The last lock is still to be opened on this visit. */
  private _isShowNexView = false;
  /**
   * Set by a throw; `playerMoveEnd` or `clearInfo` lifts it.
   */
  private _banDiceClick = false;
  private _currentDiceNum = 0;

  private get die(): RichManDiceAnimation {
    return this.p_diceAnim.node.component(RichManDiceAnimation);
  }

  override onLoad(): void {
    this.p_diceAnim.setCompleteListener(() => (this.p_diceAnim.node.active = false));
  }

  /**
   * The fields are set first, since the two calls at the end read them. `_isShowNexView` in
   * particular must precede `setLeftUnlockCount`: a board entered with no locks left then opens no
   * pop-up.
   */
  setLevel(level: number, done: number, total: number, locksLeft: number, boxTaken: number, award: Award | null): void {
    this._level = level;
    this._totalAwardCount = total;
    this._passAwards = award;
    this._isShowNexView = locksLeft > 0;
    this._mapAwardDone = boxTaken;
    this.setLeftUnlockCount(locksLeft);
    this.updateLevelProgress(done);
  }

  setFirstDiceNumAndRul(throws: number, rule: string): void {
    this.p_throwNum.string = String(throws);
    this._ruleStr = rule;
  }

  updateLevelProgress(done = this._currentProgress): void {
    // With a total of 6, 5 done gives the shut box and 6 the ready one. Once the box is taken, the
    // open clip wins whatever the progress.
    const isReady = !this._mapAwardDone && done >= this._totalAwardCount;
    this._currentProgress = done;
    // The button also works before the box is ready, because a click then shows what is inside.
    this.p_boxBtn.interactable = !this._mapAwardDone;
    this.p_boxAnim.play(this._mapAwardDone ? BoxClip.open : isReady ? BoxClip.ready : BoxClip.shut);
    if (isReady) this.p_startAnim.play();
    else this.p_startAnim.reset();
    this.p_progress.progress = done / this._totalAwardCount;
    this.p_progressLb.string = `${done} / ${this._totalAwardCount}`;
  }

  setLeftUnlockCount(locksLeft: number): void {
    if (locksLeft < 1 && this._isShowNexView) {
      // Cleared before the view opens, so counts of 2, 1, 0 and 0 again open it once, at the first
      // 0.
      this._isShowNexView = false;
      open(ViewConstantVals.RICHMANNEXTLEVELLAYER, {
        level: this._level,
        isMaxLevel: this._level >= _maxMapId,
      });
    }
    // Shows the indicator of the next island, held to the last node. With five nodes, level 1
    // shows node 2, and level 4 stays at node 4.
    const shown = Math.min(this._level + 1, this.p_levelLockNode.length - 1);
    this.p_levelLockNode.forEach((indicator, index) => (indicator.active = index === shown));
    this.p_levelLockSpNode[shown].active = locksLeft >= 1;
    this.p_leftUnlockNum.string = `x${locksLeft}`;
  }

  playDiceAnim(points: number): void {
    this._currentDiceNum = points;
    Object.assign(this.p_diceAnim.node, { active: true, opacity: 255 });
    this.p_diceAnim.play();
    // Counts the throw off at once; `playerMoveEnd` may later overwrite the label with the number
    // it is given.
    this.p_throwNum.string = String(Number(this.p_throwNum.string) - 1);
    this.die.setPoint(points);
    // Passed as the method itself, not as a closure, so that `clearInfo` can unschedule the same
    // function when the board is left before the walk starts.
    this.scheduleOnce(this.startWalk, _startMoveAnim);
  }

  playerMoveEnd(throws?: number): void {
    if (throws !== undefined) this.p_throwNum.string = String(throws);
    this._banDiceClick = false;
  }

  setRightAwardDone(): void {
    this._mapAwardDone = 1;
    this.updateLevelProgress();
  }

  smallAnimPlaye(): void {
    this.p_smallMapAnim.play();
  }

  /**
   * Stops a throw that is under way and resets the visit. The progress, award and rule text stay
   * until `setLevel` and `setFirstDiceNumAndRul` overwrite them.
   */
  clearInfo(): void {
    this.unschedule(this.startWalk);
    this.die.stopPlay();
    this.p_diceAnim.stop();
    this.p_diceAnim.node.active = this.p_awardTipsNode.active = false;
    this.p_boxBtn.interactable = true;
    this._banDiceClick = this._isShowNexView = false;
    this._level = this._currentDiceNum = this._totalAwardCount = this._mapAwardDone = 0;
  }

  diceClick(): void {
    if (this._banDiceClick) return;
    // Written as a negation so that a label that is not a number counts as no throws, just like 0.
    if (!(Number(this.p_throwNum.string) > 0)) return this.offerFishing();
    this._banDiceClick = true;
    events.emit(ConstantVals.RICHMAN_DICE);
  }

  levelAwardBtn(): void {
    // A box that is not yet earned shows its contents instead of sending a claim.
    if (this._currentProgress < this._totalAwardCount) return this.awardTipNodeClick();
    // Bars a second claim while the first is under way. `setRightAwardDone` then marks the box as
    // taken.
    this.p_boxBtn.interactable = false;
    this.p_boxAnim.stop();
    this.p_startAnim.reset();
    events.emit(ConstantVals.RICHMAN_GETLEVELAWARD, { awardType: _levelAwardType, mapId: this._level + 1 });
  }

  awardTipNodeClick(): void {
    const { _passAwards: award, p_awardTipsLayout: parent } = this;
    this.p_awardTipsNode.active = true;
    // Cells of an earlier click go first, so the tip holds one award at most. With no award it
    // stays open but empty.
    for (const cell of parent.children) cell.destroy();
    if (!award || award.count < 1) return;
    const setup = (cell: RichManPropView) => cell.hold(award);
    void this.spawnScript('/fish/activity/240/dafuweng/tipsAward', RichManPropView, {
      parent,
      setup,
      sameName: 'replace',
    });
  }

  awardTipNodeHideClick(): void {
    this.p_awardTipsNode.active = false;
  }

  ruleClick(): void {
    open(ViewConstantVals.RICHMANRULELAYER, this._ruleStr);
  }

  backClick(): void {
    events.emit(ConstantVals.RICHMAN_BACKMAIN);
  }

  private startWalk(): void {
    events.emit(ConstantVals.RICHMAN_MOVESTART, this._currentDiceNum);
  }

  private offerFishing(): void {
    // Each dialog has its own flag, so a repeated confirmation asks for a room once.
    let hasAsked = false;
    void ResourceLoadUtil.openTipsTwo({
      str: '您当前骰子数量不足！是否前往获取？',
      okCall() {
        if (hasAsked) return;
        hasAsked = GameUtil.globalDataInfo.richManGameRoomReCommend = true;
        GameUtil.queryGameRoomReCommend();
      },
    });
  }
}
