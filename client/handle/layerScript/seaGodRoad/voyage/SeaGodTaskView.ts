/*
 * Draws the voyage page from its reply: the final award, the overall progress and the stops along
 * the road. Stops are made from a prefab when they are first needed and report their claims back
 * through onClaim. These claims and the one for the final award go through the same request, and
 * differ in the id they carry.
 */
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type HaiShenTaskPageResp } from '@game/common/proto';
import { Animation, bind, bindAll, Label, Node, Prefab, ProgressBar } from '@game/engine';
import { EventPage } from '../../Activity/kit/EventPage';
import { SeaGodRoadMsgMap, SeaGodSubContentIndex } from '../SeaGodRoadConstanVals';
import { showRule } from '../SeaGodRoadRule';
import { SeaGodTaskItem } from './SeaGodTaskItem';
import { SeaGodTaskRwardItem } from './SeaGodTaskRwardItem';

/** In the place of a task's id, the award of the whole voyage. */
const FINAL_AWARD = 0;

/** A sea road with ten stops, each a task. */
export class SeaGodTaskView extends EventPage<HaiShenTaskPageResp> {
  /** In the order of the road. */
  node_pos_list = bindAll(Node);
  pre_item = bind(Prefab);
  node_award_list = bindAll(SeaGodTaskRwardItem);
  progress_jindu = bind(ProgressBar);
  lb_jindu = bind(Label);
  /** Plays while the final award waits. */
  spr_tongguan = bind(Animation);
  node_guangxiao = bind(Node);
  override subIndex = SeaGodSubContentIndex.Task;

  protected page = SeaGodRoadMsgMap[SeaGodSubContentIndex.Task];
  protected override afterTurn = [CmdCode.HAI_SHEN_TASK_PAGE, CmdCode.HAI_SHEN_MAIN_PAGE];
  protected override present = GameUtil.GetReward;

  private readonly _nodeItemList: SeaGodTaskItem[] = [];

  private get isVoyageDone(): boolean {
    return this.data !== undefined && this.data.totalDoneTasks >= this.data.totalTasks;
  }

  btnClickHelp(): void {
    showRule(this.data?.playRule);
  }

  btnClickTongGuan(): void {
    if (this.isVoyageDone) this.claim(FINAL_AWARD);
  }

  protected initView(data: HaiShenTaskPageResp): void {
    // isVoyageDone reads this.data and not the argument, so the page must already hold this reply
    // when initView runs.
    const isFinalDue = this.isVoyageDone && !data.finalAwardDone;
    if (isFinalDue) this.spr_tongguan.play(0);
    else this.spr_tongguan.reset();
    this.node_guangxiao.active = isFinalDue;
    this.node_award_list.forEach((cell, index) => cell.setData(data.finalAward[index], data.finalAwardDone));
    // A voyage without tasks shows an empty bar, as 0 divided by 0 would give NaN.
    this.progress_jindu.progress = data.totalTasks > 0 ? data.totalDoneTasks / data.totalTasks : 0;
    this.lb_jindu.string = `${data.totalDoneTasks}/${data.totalTasks}`;
    this.node_pos_list.forEach((place, index) => {
      // With seven tasks, places 0 to 6 are shown and the rest hidden, and no stop is made for a
      // hidden place.
      place.active = index < data.taskList.length;
      if (place.active) this.itemAt(index).setData(data, index);
    });
  }

  private itemAt(index: number): SeaGodTaskItem {
    // A stop is made once and then reused, so a refresh updates it and its timer where it would
    // otherwise put a second one on the same place.
    return (this._nodeItemList[index] ??= this.makeItem(this.node_pos_list[index]));
  }

  private makeItem(place: Node): SeaGodTaskItem {
    const item = place.addChild(this.pre_item.instantiate()).component(SeaGodTaskItem);
    item.onClaim = taskId => this.claim(taskId);
    return item;
  }

  private claim(taskId: number): void {
    void this.play(
      request(CmdCode.HAI_SHEN_TASK_AWARD, buildProto.HaiShenTaskAwardResp, buildProto.HaiShenTaskAwardReq, { taskId }),
    );
  }
}
