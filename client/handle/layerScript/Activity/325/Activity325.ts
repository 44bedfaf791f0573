/*
 * Shows a page of tasks and lets the player claim their awards. Each page reply fills the texts
 * and the task list, from which the rows are drawn. A row asks for its claim through a global
 * event, the claim is played with its awards, and then the page is fetched again, so the new state
 * of a task comes from the server and isn't worked out here.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { taskStateOf } from '@game/common/data/claims';
import { buildProto, CmdCode, type WangZWPageResp } from '@game/common/proto';
import { bind, events, Label, List, Node, RichText } from '@game/engine';
import { showAwardsWithScore } from '../awardsWithScore';
import { ActivityEvent325 } from './ActivityDefine325';
import { type TaskRecord325, TaskItemScript325 } from './TaskItemScript325';

/** The centre's page of the king of kings: a list of tasks. */
export class Activity325 extends WebsocketComponent {
  taskList = bind(List);
  timeLabel = bind(Label);
  tipsLabel = bind(Label);
  ruleNode = bind(Node);
  richlb_rule = bind(RichText);

  private tasks: TaskRecord325[] = [];

  override onLoad(): void {
    // Rows don't know their page. They emit this event with the task's id.
    events.on(ActivityEvent325.REQ_REWARD_325, this.reqReward, this);
    this.ruleNode.active = false;
    this.listen(CmdCode.WANG_ZHONG_WANG_PAGE, buildProto.WangZWPageResp, this.showPage);
    // Sent after the listener is set, so the reply finds it.
    this.fetchData();
  }

  fetchData(): void {
    this.sendLoginMsg(CmdCode.WANG_ZHONG_WANG_PAGE);
  }

  reqReward(taskId: number): void {
    const claim = request(CmdCode.WANG_ZHONG_WANG_AWARD, buildProto.WangZWAwardResp, buildProto.WangZWAwardReq, {
      taskId,
    });
    // The total score from the reply goes to the award display together with the awards.
    void playTurn(this, claim, {
      present: (awards, { totalScore }) => showAwardsWithScore(awards, totalScore),
      refresh: () => this.fetchData(),
    });
  }

  renderEvent_task(row: Node, index: number): void {
    row.component(TaskItemScript325).setData(this.tasks[index]);
  }

  onClickRule(): void {
    this.ruleNode.active = true;
  }

  onClickCloseRule(): void {
    this.ruleNode.active = false;
  }

  private showPage({ playRule, actTime, tips, itemList }: WangZWPageResp): void {
    this.richlb_rule.string = GameUtil.onGetRichText(playRule);
    this.timeLabel.string = actTime;
    this.tipsLabel.string = tips;
    // Renames the counts and turns the status into a TaskState. The other fields pass through
    // unchanged, as TaskRecord325 uses the same names.
    this.tasks = itemList.map(({ doneCount, needCount, status, ...task }) => ({
      ...task,
      has: doneCount,
      need: needCount,
      state: taskStateOf(status),
    }));
    // Set last, since the rows read `tasks` by index.
    this.taskList.numItems = this.tasks.length;
  }
}
