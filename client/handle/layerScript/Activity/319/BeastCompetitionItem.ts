/*
 * Draws one task as a row of stage buttons over a progress bar, with details for the selected
 * stage. refreshInfo stores the task and then redraws everything from these fields; a touch on a
 * stage redraws the selection alone. A claim changes nothing in the stored stages: it asks for the
 * page again, and the new data comes back through refreshInfo.
 */
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { ClaimStatus, taskStateOf } from '@game/common/data/claims';
import { type BeastCompetitionStage, buildProto, CmdCode } from '@game/common/proto';
import {
  bind,
  bindAll,
  Button,
  type ClickEvent,
  Label,
  Node,
  ProgressBar,
  RichText,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { showAwardsWithScore } from '../awardsWithScore';
import { goRoom } from './goRoom';

/**
 * Indexes into p_stageBtnSpriteFrame, so the frames must be bound in this order.
 */
const _progressBtnSpFIndex = { normal: 0, select: 1 } as const;
const _progressBarLength = 570;
const _stageBtnStartX = -290;
const CELL_SCALE = 0.6;

/** A task with a track of stages. The selected one shows its goal, its awards and the button that claims it or leads on. */
export class BeastCompetitionItem extends ResourceKeepComponent {
  p_title = bind(Label);
  p_progressLb = bind(RichText);
  p_stageBtnAry = bindAll(Button);
  p_stageBtnSpriteFrame = bindAll(SpriteFrame);
  p_progressBar = bind(ProgressBar);
  /** The red dot of each stage. */
  p_stageBtnTipAry = bindAll(Node);
  /** Points to the selected stage. */
  p_arrow = bind(Node);
  p_getAwardBtn = bind(TaskStateButton);
  p_awardAry = bindAll(PropFrameScript);

  private _taskId = 0;
  private _title = '';
  private _recommendRoomType = 0;
  private _doneCount = 0;
  private _subData: readonly BeastCompetitionStage[] = [];
  /**
   * Index of the stage on show. claim reads it to tell which stage is meant.
   */
  private _currentIndex = 0;
  /** The stage that the player has touched, until he claims one. */
  private chosen?: number;
  private _stageInterval = 0;

  refreshInfo(
    taskId: number,
    taskName: string,
    recommendRoomType: number,
    doneCount: number,
    subTaskList: readonly BeastCompetitionStage[],
  ): void {
    // A row may be given another task, for which the old choice means nothing. For the same task
    // the choice outlives a refresh.
    if (taskId !== this._taskId) this.chosen = undefined;
    this._taskId = taskId;
    this._title = taskName;
    this._recommendRoomType = recommendRoomType;
    this._doneCount = doneCount;
    this._subData = subTaskList;
    // The bar is shared out evenly, whatever the stages ask for: four stages get 142.5 each.
    // placeOf and showProgress need this value, so it is set before they run.
    this._stageInterval = _progressBarLength / subTaskList.length;
    // A claimable stage counts as open, so it comes up before the unfinished ones that follow it.
    // If all are claimed, the last stage is selected.
    const firstOpen = subTaskList.findIndex(({ status }) => status !== ClaimStatus.CLAIMED);
    this.layOutTrack();
    this.showProgress();
    // Stage 0 is a valid choice, hence ?? and not ||.
    this.operationBtnState(this.chosen ?? (firstOpen >= 0 ? firstOpen : Math.max(0, subTaskList.length - 1)));
  }

  onProgressBtnClick(_event: ClickEvent, stage: string): void {
    this.chosen = Number(stage);
    this.operationBtnState(this.chosen);
  }

  /**
   * The status comes back as the text that showStage gave to the button. A claimed stage matches
   * neither case, so the touch does nothing.
   */
  clickToGetTask({ target }: ClickEvent, status: string): void {
    GameUtil.unMadClick(target);
    if (Number(status) === ClaimStatus.CLAIMABLE) this.claim();
    else if (Number(status) === ClaimStatus.UNFINISHED) goRoom(this._recommendRoomType);
  }

  /**
   * Buttons without a stage are hidden together with their dots. A dot lights only while its stage
   * can be claimed.
   */
  private layOutTrack(): void {
    this.p_stageBtnAry.forEach(({ node }, index) => {
      const stage = this._subData.at(index);
      const dot = this.p_stageBtnTipAry[index];
      node.active = stage !== undefined;
      dot.active = stage?.status === ClaimStatus.CLAIMABLE;
      node.x = dot.x = this.placeOf(index);
      if (stage) node.get('lb', Label).string = `${stage.needCount}`;
    });
  }

  private showProgress(): void {
    // Looks for the first unfinished stage, claimed or not being no matter. With goals 5, 20 and
    // 60 and 40 done, next is 2, reached is 20 and goal is 60, so the bar stands half-way through
    // the third part.
    const next = this._subData.findIndex(({ status }) => status === ClaimStatus.UNFINISHED);
    // No stage is unfinished, so the bar is full.
    if (next < 0) return void (this.p_progressBar.progress = 1);
    const reached = next > 0 ? this._subData[next - 1].needCount : 0;
    const goal = this._subData[next].needCount;
    GameUtil.setStageProgress(this._stageInterval, next, reached, goal, this._doneCount, this.p_progressBar);
  }

  private operationBtnState(selected: number): void {
    this._currentIndex = selected;
    this.p_stageBtnAry.forEach(({ node }, index) => {
      const look = index === selected ? _progressBtnSpFIndex.select : _progressBtnSpFIndex.normal;
      node.component(Sprite).spriteFrame = this.p_stageBtnSpriteFrame[look];
    });
    this.p_arrow.x = this.placeOf(selected);
    const stage = this._subData.at(selected);
    if (stage) this.showStage(stage);
  }

  private showStage({ needCount, status, awards }: BeastCompetitionStage): void {
    // Capped, so that an early stage reads 5 / 5 even when 40 are done.
    const done = Math.min(this._doneCount, needCount);
    this.p_progressLb.string = `<color=#007eff>${done} </c><color=#0b4696>/ ${needCount} </color>`;
    // The task name holds a $ where the goal of the selected stage belongs.
    this.p_title.string = GameUtil.addStrSpace(this._title.replace('$', `${needCount}`), true);
    this.p_awardAry.forEach((cell, index) => {
      const award = awards.at(index);
      cell.node.active = award !== undefined;
      cell.node.get('dNode').active = status === ClaimStatus.CLAIMED;
      if (award) cell.onSetProp(award.id, award.count, CELL_SCALE);
    });
    this.p_getAwardBtn.setTaskSpirteFrame(taskStateOf(status));
    this.p_getAwardBtn.setClick<BeastCompetitionItem>(this, 'clickToGetTask', `${status}`);
  }

  /**
   * A stage sits at the end of its part of the bar. With four stages the first is at -290 + 142.5
   * = -147.5 and the last at 280.
   */
  private placeOf(stage: number): number {
    return _stageBtnStartX + this._stageInterval * (stage + 1);
  }

  private claim(): void {
    // Dropping the choice lets the refreshed row move on to the next open stage.
    this.chosen = undefined;
    // The server is told the stage by its goal count, not by its index.
    const stage = this._subData[this._currentIndex].needCount;
    const claim = request(
      CmdCode.BEAST_COMPETITION_RECEIVE_AWARD,
      buildProto.BeastCompetitionReceiveAwardResp,
      buildProto.BeastCompetitionReceiveAwardReq,
      { taskId: this._taskId, stage },
    );
    void playTurn(this, claim, {
      present: (awards, { currentScore }) => showAwardsWithScore(awards, currentScore),
      // The answer is heard by BeastCompetitionMain, which hands the new stages to the rows.
      refresh: () => ask(CmdCode.BEAST_COMPETITION_PAGE_INFO),
    });
  }
}
