/*
 * Lists the tasks, claims their awards and leads to the pass. The page supplies the rows and the
 * pass's red point, while the time left comes from MeChaConfig and is kept fresh by an event. The
 * red point also follows PASSCARD_RP, which the pass emits after a claim.
 */
import { type Task, TaskPage } from '@game/client/handle/layerScript/Activity/kit/TaskPage';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { conveTimeToZh } from '@game/client/util/pure/durations';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type MechaTaskPageRes } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, List, Node } from '@game/engine';
import { MeChaConfig, MeChaSubMsgMap, MeChaSubViewEnum, option } from './MeChaData';

/** The campaign's tasks, which feed its pass. */
export class MeChaTask extends TaskPage<MechaTaskPageRes> {
  taskList = bind(List);
  actTime = bind(Label);
  passCardRp = bind(Node);

  protected page = MeChaSubMsgMap[MeChaSubViewEnum.JTHD];
  protected override isLoginMsg = false;
  /**
   * A claim can change both the list and the red points, so both are named here.
   */
  protected override afterTurn = [CmdCode.MECHA_TASK_PAGE, CmdCode.MECHA_RP];

  set ActTime(seconds: number) {
    const { day_str, hour_str, min_str } = conveTimeToZh(seconds);
    this.actTime.string = `任务重置时间:${day_str}天${hour_str}小时${min_str}分`;
  }

  set PassCardRP(isShown: boolean) {
    this.passCardRp.active = isShown;
  }

  override onLoad(): void {
    super.onLoad();
    events.on(MeChaConfig.event.UPDATE_ACTTIME, seconds => (this.ActTime = seconds), this);
    events.on(MeChaConfig.event.PASSCARD_RP, isShown => (this.PassCardRP = isShown), this);
  }

  /** A task that is still to be done leads nowhere: the player is in its room. */
  override clickTaskCb(event: ClickEvent): void {
    // Only a task in the state KLJ is passed on to the base page; a touch on another one ends
    // here.
    if (this.rowAt(event).status === GameTaskCommonState.KLJ) super.clickTaskCb(event);
  }

  clickPassCardCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    open(MeChaConfig.subViewConfing.PASS_CARD);
  }

  protected override get list() {
    return this.taskList;
  }

  protected override initView(data: MechaTaskPageRes): void {
    super.initView(data);
    // The time isn't part of this page's data, so the last known value is shown until
    // UPDATE_ACTTIME brings the next.
    this.ActTime = MeChaConfig.actTime;
    this.PassCardRP = data.txzRp;
  }

  protected rowsOf({ task }: MechaTaskPageRes): Task[] {
    // An entry without a taskItem gives no row, and exp is copied onto the item: two entries, one
    // of them empty, make one row.
    return task.flatMap(({ taskItem, exp }) => (taskItem ? [{ ...taskItem, exp }] : []));
  }

  protected claimOf({ taskId }: Task) {
    return option(buildProto.MechaOperation.CLAIM_TASK, taskId);
  }
}
