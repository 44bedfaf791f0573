/*
 * Runs an activity page with two panels: one with the hammer count and the way into the game, the
 * other with the tasks. Opening the tasks asks the server for the list, and the reply rebuilds the
 * rows, through which the go button then acts. The hammer count comes first with the page's reply
 * and later by event from the game's view. Another event, sent by a task row that leads to the
 * game, brings the first panel back.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type TaskPageResp } from '@game/common/proto';
import { act, bind, events, Label, Node, Prefab, RichText } from '@game/engine';
import { addRow } from '../centre/addRow';
import { type ActivityReply, DatedPage } from '../centre/CentrePage';
import { Activity224TaskItem } from './Activity224TaskItem';

declare module '@game/engine' {
  interface GlobalEvents {
    HAMMERCOUNTREFRESH: [hammers: { cnt: number }];
  }
}

/** The way to the hammer game, and the tasks that earn its hammers. */
export class Activity224 extends DatedPage {
  bg1 = bind(Node);
  bg2 = bind(Node);
  tipsLab1 = bind(RichText);
  tipsLab2 = bind(Label);
  cntLab = bind(Label);
  hammerTipNode = bind(Node);
  taskLay = bind(Node);
  taskItemPre = bind(Prefab);

  override readonly takesNews = true;
  /**
   * Empty until the first task list arrives, so onClickGo does nothing before then.
   */
  private rows: Activity224TaskItem[] = [];

  override fill(reply: ActivityReply): void {
    super.fill(reply);
    this.tipsLab1.string = GameUtil.onGetRichText(reply.tips);
    this.cntLab.string = `x${reply.totalVal} `;
  }

  override onLoad(): void {
    this.listen(CmdCode.QIAO_QIAO_LE_TASK_LIST, buildProto.TaskPageResp, this.taskListResp);
    events.on(ConstantVals.HAMMERCOUNTREFRESH, this.hammerCountRefresh, this);
    events.on(ConstantVals.QQLBG2RETURNBG1, this.onClickBack, this);
  }

  override start(): void {
    const showTip = (isShown: boolean) => act.call(() => (this.hammerTipNode.active = isShown));
    // One round lasts 3.5 seconds: after 3 the tip goes out, and half a second later it returns.
    this.node.run(act.forever(act.sequence(act.delay(3), showTip(false), act.delay(0.5), showTip(true))));
  }

  onClickTask(): void {
    this.bg1.active = false;
    this.bg2.active = true;
    ask(CmdCode.QIAO_QIAO_LE_TASK_LIST);
  }

  onClickBack(): void {
    this.bg1.active = true;
    this.bg2.active = false;
  }

  onClickGoGame(): void {
    open(ViewConstantVals.QQLVIEWLAYER);
  }

  onClickGo(): void {
    // A row's taskStatusNode is active once its task is done, so this follows the first unfinished
    // task in the server's order, and none if all are done.
    this.rows.find(row => !row.taskStatusNode.active)?.onClickItem();
  }

  private taskListResp({ tips, taskList }: TaskPageResp): void {
    this.tipsLab2.string = tips;
    // The list is asked for at each opening of the panel, so the old rows must go or they would
    // pile up.
    this.taskLay.destroyAllChildren();
    this.rows = taskList.map(task => addRow(this.taskLay, this.taskItemPre, Activity224TaskItem).show(task));
  }

  private hammerCountRefresh({ cnt }: { cnt: number }): void {
    if (cnt >= 0) this.cntLab.string = `${cnt}`;
  }
}
