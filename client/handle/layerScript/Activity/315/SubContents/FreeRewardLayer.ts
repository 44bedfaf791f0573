/*
 * Shows the player's points, a track of boxes and a list of tasks. Each page reply rebuilds the
 * track, while the box that the player last looked into is remembered here and unfolded again on
 * the new boxes. A touch on a box arrives as a global event, which either claims the box or folds
 * contents in and out.
 */
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import {
  buildProto,
  CmdCode,
  type ShangJinStage,
  type ShangJinTask,
  type ShangJinTaskPageResp,
} from '@game/common/proto';
import { bind, events, Label, List, Node, Prefab, ProgressBar } from '@game/engine';
import { BountyPage } from '../BountyPage';
import { activeAwardResp, claimBounty } from '../claims';
import { ActiveAwardItem } from './ActiveAwardItem';
import type { BoxClick, Peek } from './boxClick';
import { FreeRewardItem } from './FreeRewardItem';

const TRACK_LENGTH = 380;
/**
 * Matches no box as long as the stages need no negative points, so unfolding it folds every box.
 */
const NO_BOX: Peek = { count: -1 };

/** The bounty hunter's free page: tasks give activity points, which open the boxes of a track. */
export class FreeRewardLayer extends BountyPage {
  myActiveLab = bind(Label);
  taskPro = bind(ProgressBar);
  boxNode = bind(Node);
  taskListScroll = bind(List);
  activePre = bind(Prefab);

  private _taskList: readonly ShangJinTask[] = [];
  private _taskType = 0;
  /** The box whose contents the player looks at. Once he has folded one up, no box shows its contents by itself. */
  private openBox?: Peek;

  override onLoad(): void {
    events.on(ConstantVals.ACT315_ACTIVE_CLICK, this.onClickActiveAward, this);
  }

  setData({ myActivity, actList, wantedType, taskList }: ShangJinTaskPageResp): void {
    this.myActiveLab.string = `${myActivity}`;
    this.boxNode.destroyAllChildren();
    // Skipped without stages, which also keeps the track's length from being divided by 0.
    if (actList.length > 0) this.layOutTrack(actList, myActivity);
    if (this.openBox) this.unfold(this.openBox);
    this._taskType = wantedType;
    this._taskList = taskList;
    // Set last, since rows drawn from here on read the list and the page stored above.
    this.taskListScroll.numItems = taskList.length;
  }

  renderEvent(row: Node, index: number): void {
    row.component(FreeRewardItem).setListInfo(this._taskList[index], this._taskType);
  }

  onClickActiveAward(click: BoxClick): void {
    if ('activeCnt' in click) return this.claim(click.activeCnt);
    // Asks the boxes themselves, because the last one may show its bubble by default while
    // `openBox` is still unset.
    const isOpen = this.boxes.some(box => box.activity === click.count && box.isUnfolded);
    this.unfold(isOpen ? NO_BOX : click);
  }

  private get boxes(): ActiveAwardItem[] {
    return this.boxNode.getComponentsInChildren(ActiveAwardItem);
  }

  private unfold(peek: Peek): void {
    this.openBox = peek;
    for (const { activity, qiPaoNode, normalAwardNode } of this.boxes) {
      const isChosen = activity === peek.count;
      qiPaoNode.active = isChosen && !peek.bShowBox;
      normalAwardNode.active = isChosen && Boolean(peek.bShowBox);
    }
  }

  private claim(activity: number): void {
    const claim = request(
      CmdCode.SHANG_JIN_ACTIVITY_AWARD,
      buildProto.ShangJinActivityAwardResp,
      buildProto.ShangJinActivityAwardReq,
      { activity },
    );
    claimBounty(this, claim, activeAwardResp);
  }

  private layOutTrack(stages: readonly ShangJinStage[], points: number): void {
    // Boxes divide the track evenly, whatever points they need: five stand 76 apart, from 76 to
    // 380.
    const interval = TRACK_LENGTH / stages.length;
    stages.forEach((stage, index) => {
      // A box lies above those after it, and its panel too.
      const box = this.boxNode.addChild(this.activePre.instantiate(), -index);
      box.setPosition(interval * (index + 1), 0);
      box.component(ActiveAwardItem).setInfo(stage, index, index === stages.length - 1);
    });
    this.showProgress(stages, points, interval);
  }

  private showProgress(stages: readonly ShangJinStage[], points: number, interval: number): void {
    const next = stages.findIndex(({ activity }) => activity > points);
    // No box is left to reach, so the bar is full.
    if (next < 0) return void (this.taskPro.progress = 1);
    // Relies on stages in rising order. With boxes at 40, 80 and 120 and 50 points, `next` is 1
    // and `reached` is 40; below the first box `reached` is 0.
    const reached = stages.findLast(({ activity }) => activity <= points)?.activity ?? 0;
    GameUtil.setStageProgress(interval, next, reached, stages[next].activity, points, this.taskPro);
  }
}
