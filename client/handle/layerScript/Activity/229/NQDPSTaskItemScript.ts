/*
 * Draws one giveaway task and acts on its two buttons. `show` has to run first, since it stores
 * the room, the jump flag and the submit callback that the click handlers read. The commit button
 * only calls that callback, while the go button leads to a room for a `gameRoom` of zero or more
 * and to a hall view or the mall for a negative one.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { exactAmount } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, isInRoom, open, tell } from '@game/client/util/shorthands';
import { sizedRichText } from '@game/client/util/sizedRichText';
import { ViewConstantVals as Views, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { GiveawayStatus, GiveawayTarget } from '@game/common/data/centre';
import { ANY_PURCHASE } from '@game/common/data/jumps';
import type { DaiPaiSongTask } from '@game/common/proto';
import { bind, Label, Node, ProgressBar, RichText } from '@game/engine';

/**
 * Targets that need no more than a view to open. The mall targets have calls of their own in
 * `leaveForView`.
 */
const HALL_VIEWS: Partial<Record<number, ViewDescriptor>> = {
  [GiveawayTarget.INVITATIONS]: Views.INVITEGIFT,
  [GiveawayTarget.RANKS]: Views.RANKLIST,
};
const HALL_ONLY = '该任务无法在游戏内完成，请前往大厅操作！';

export class NQDPSTaskItemScript extends ResourceKeepComponent {
  titleRich = bind(RichText);
  taskPro = bind(ProgressBar);
  taskProgressLab = bind(Label);
  taskContentLab = bind(Label);
  goTaskBtn = bind(Node);
  commitBtn = bind(Node);
  archiveNode = bind(Node);
  /** The grounds of a finished task and of a submitted one. */
  bg2Node = bind(Node);
  bg3Node = bind(Node);

  private gameRoom = 0;
  private roomJmp = 0;
  private submit?: () => void;

  show(task: DaiPaiSongTask, roomJmp: number, submit: () => void): void {
    const { taskName, gameRoom, doneCount, needCount, awardDesc, taskStatus } = task;
    [this.gameRoom, this.roomJmp, this.submit] = [gameRoom, roomJmp, submit];
    this.titleRich.string = sizedRichText(`<color=#853D10>${taskName}</c>`);
    this.taskPro.progress = doneCount / needCount;
    // Both numbers of the label are scaled by one rate, while the bar takes the raw counts. With 3
    // done of 10 and a rate of 2, the bar stands at 0.3 and the label's left number is 6.
    const rate = PropmultManager.getLabelOrRichTextMult(this.titleRich);
    this.taskProgressLab.string = `${doneCount * rate}/${exactAmount(needCount * rate)}`;
    this.taskContentLab.string = awardDesc;
    this.goTaskBtn.active = taskStatus === GiveawayStatus.OPEN;
    this.commitBtn.active = this.bg2Node.active = taskStatus === GiveawayStatus.FINISHED;
    // Read after both buttons are set: a status that is neither OPEN nor FINISHED shows as
    // submitted.
    this.archiveNode.active = this.bg3Node.active = !this.goTaskBtn.active && !this.commitBtn.active;
  }

  onClickCommit(): void {
    this.submit?.();
  }

  onClickGoTask(): void {
    if (this.gameRoom < 0) return this.leaveForView();
    const kind = GameUtil.roomKindOf(this.gameRoom);
    // Being in the right room is tested first, so that player isn't sent to the hall. A `roomJmp`
    // of 0 stops only players who are in a room; from the hall the jump goes ahead.
    if (GameUtil.sitsIn(kind)) tell('您当前已在任务房间内!');
    else if (isInRoom() && this.roomJmp === 0) tell(HALL_ONLY);
    else GameUtil.goToGameRoomByName(kind);
  }

  private leaveForView(): void {
    const view = HALL_VIEWS[this.gameRoom];
    // Returning here keeps the giveaway open in a room. Targets outside the table, such as the
    // mall, pass this test in a room too.
    if (view && isInRoom()) return tell(HALL_ONLY);
    if (view) open(view);
    if (this.gameRoom === GiveawayTarget.MALL) GameUtil.openMall();
    if (this.gameRoom === ANY_PURCHASE) GameUtil.openMallForAny();
    closeViews(Views.NQDPSVIEW);
  }
}
