/*
 * Fills one task row and acts on its button. `setListInfo` stores what the button needs and
 * redraws awards, progress and button together, so a row can be given another task. A touch then
 * depends on the stored status: claim with the server, go to the task's place, or nothing.
 */
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { request } from '@game/client/util/Components/turn/request';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { buildProto, CmdCode, type ShangJinTask } from '@game/common/proto';
import { bind, bindAll, Button, Label, Node, ProgressBar, Sprite, SpriteFrame } from '@game/engine';
import { claimBounty, taskAwardResp } from '../claims';
import { goHunting } from './goHunting';

const CELL_SCALE = 0.6;

/** A task of either kind of page. Its button claims, or leads to where the task is done. */
export class FreeRewardItem extends ResourceKeepComponent {
  /** A prop cell, and on the free page one for activity points. */
  awardNodeArr = bindAll(Node);
  titleLab = bind(Label);
  progress = bind(ProgressBar);
  proLab = bind(Label);
  awardStatusBtn = bind(Button);
  /** By the task's status. */
  btnStatusSpfArr = bindAll(SpriteFrame);

  private _status = 0;
  private _taskID = 0;
  private _taskType = 0;
  private _gameRoom = 0;

  setListInfo(task: ShangJinTask, page: number): void {
    const { taskId, status, gameRoom } = task;
    this._status = status;
    this._taskID = taskId;
    this._gameRoom = gameRoom;
    // Goes back to the server with a claim as `wantedType`, next to the task's id.
    this._taskType = page;
    this.showAwards(task);
    this.showProgress(task);
    this.showButton(status);
  }

  onClickStatusBtn(): void {
    if (this._status === GameTaskCommonState.KLJ) this.claim();
    else if (this._status === GameTaskCommonState.WWC) goHunting(this._gameRoom);
  }

  private showAwards({ awardId, awardCount, activity }: ShangJinTask): void {
    const [prop, points] = this.awardNodeArr;
    // An id of 0 means no prop, and the cell is hidden without being filled.
    prop.active = awardId !== 0;
    if (awardId) prop.component(PropFrameScript).onSetProp(awardId, awardCount, CELL_SCALE);
    // A row with a single cell has no second entry, so there are no points to show.
    if (!points) return;
    points.active = activity > 0;
    points.get('cntLab', Label).string = `${activity}`;
  }

  private showProgress({ taskDesc, doneCount, needCount }: ShangJinTask): void {
    this.titleLab.string = taskDesc;
    const factor = PropmultManager.getLabelOrRichTextMult(this.titleLab);
    // The bar takes the raw counts, since a common factor wouldn't change the ratio; only the text
    // is scaled. With 14 of 30 and a factor of 1 it reads 14/30.
    this.progress.progress = doneCount / needCount;
    this.proLab.string = [doneCount, needCount]
      .map(count => MathUtil.getNumStrKeepPointTwo(count * factor, true))
      .join('/');
  }

  private showButton(status: number): void {
    const { node } = this.awardStatusBtn;
    node.component(Sprite).spriteFrame = this.btnStatusSpfArr[status] ?? null;
    node.get('qw').active = status === GameTaskCommonState.WWC;
    node.get('lq').active = status === GameTaskCommonState.KLJ;
    // Touches count only in the two states in which `onClickStatusBtn` does something.
    this.awardStatusBtn.interactable = node.get('qw').active || node.get('lq').active;
  }

  private claim(): void {
    const claim = request(
      CmdCode.SHANG_JIN_TASK_AWARD,
      buildProto.ShangJinTaskAwardResp,
      buildProto.ShangJinTaskAwardReq,
      { taskId: this._taskID, wantedType: this._taskType },
    );
    claimBounty(this, claim, taskAwardResp);
  }
}
