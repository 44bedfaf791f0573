/*
 * Draws one stop of the voyage and keeps its countdown. setData takes the page's reply and picks
 * the stone, the word, the icon and the time from the task at its index. A tap opens the details
 * with the same data, and if they close with a task id, that id goes to onClaim. When a countdown
 * has run out, the stop asks for the task page again.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { nowInSeconds, waitText } from '@game/client/util/math/time';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { CmdCode, type HaiShenTask, type HaiShenTaskPageResp } from '@game/common/proto';
import { bind, Label, Node, Sprite } from '@game/engine';
import { SeaGodTaskStatusType as Status, SeaGodViewConstantVals } from '../SeaGodRoadConstanVals';

const PICTURES = 'fish/activity/321/res/hanghairenwu';

/** By the task's state: the word and the icon on the stone. */
const LOOKS: Record<number, { word?: string; icon?: string }> = {
  [Status.FAILED]: { word: 'wz_renwushibai', icon: 'naozhong' },
  [Status.NONE]: { word: 'wz_weijiesuo' },
  [Status.GOING]: { icon: 'scoreicon' },
  [Status.CANGET]: { word: 'wz_kelingjiang', icon: 'btn_lipinshangcheng' },
  [Status.GONE]: { word: 'wz_yiwancheng', icon: 'scoreicon' },
};

/** The road leads over three kinds of stone. */
const stoneAt = (position: number) => `shitou_${position < 4 ? 0 : position < 7 ? 1 : 2}`;

/** One stop of the voyage. */
export class SeaGodTaskItem extends WebsocketComponent {
  spr_bg = bind(Sprite);
  spr_icon = bind(Sprite);
  spr_lock = bind(Node);
  spr_state = bind(Sprite);
  spr_desc = bind(Node);
  lb_desc = bind(Label);
  lb_time = bind(Label);
  spr_notime = bind(Node);

  /** Hears the id of a task whose details were closed with a claim. */
  onClaim?: (taskId: number) => void;

  private data?: HaiShenTaskPageResp;
  private itemindex = 0;
  private _endstamptime = 0;

  setData(data: HaiShenTaskPageResp, itemindex: number): void {
    this.data = data;
    this.itemindex = itemindex;
    // Positions 0 to 3 get the first stone, 4 to 6 the second, and those from 7 on the third.
    void this.showPicture(this.spr_bg, stoneAt(itemindex));
    this.refreshUI(data.taskList[itemindex]);
  }

  /**
   * The data is gathered before the popup opens, so a later setData does not change what the open
   * details show. A close without an id claims nothing.
   */
  async btnClickDetail(): Promise<void> {
    if (!this.data) return;
    const { data: maininfo, itemindex, _endstamptime: endstamptime } = this;
    const tapped = { maininfo, itemindex, endstamptime };
    const taskId = await PopLayerManger.popView(SeaGodViewConstantVals.TaskDetailLayer, tapped);
    if (taskId) this.onClaim?.(taskId);
  }

  private refreshUI({ taskStatus, desc, timeLimitMins, leftSeconds }: HaiShenTask): void {
    // A state without an entry gets neither word nor icon, and both sprites are hidden.
    const { word, icon } = LOOKS[taskStatus] ?? {};
    void this.showPicture(this.spr_state, word);
    void this.showPicture(this.spr_icon, icon);
    this.spr_lock.active = taskStatus === Status.NONE;
    const isGoing = taskStatus === Status.GOING;
    this.spr_desc.active = isGoing;
    this.lb_desc.string = desc;
    this.spr_notime.active = isGoing && timeLimitMins === 0;
    // The crew of a stop that has failed rests out of sight, and then sets out again.
    const isTimed = isGoing || taskStatus === Status.FAILED;
    // Passing 0 also ends a countdown that an earlier call of setData had started.
    this.countDown(isTimed && timeLimitMins > 0 ? leftSeconds : 0);
  }

  private async showPicture(sprite: Sprite, name?: string): Promise<void> {
    sprite.node.active = name !== undefined;
    if (name !== undefined) await this.loadSpriteFrame(`${PICTURES}/${name}`, sprite);
  }

  /**
   * The old timer is removed first, since setData can run again on the same stop. With 1800
   * seconds the label reads 00：30：00 at once and then follows the clock.
   */
  private countDown(seconds: number): void {
    this.unschedule(this.refreshLeftTime);
    this.lb_time.string = '';
    if (seconds <= 0) return;
    this._endstamptime = nowInSeconds() + seconds;
    this.refreshLeftTime();
    this.schedule(this.refreshLeftTime, 1);
  }

  private refreshLeftTime(): void {
    const left = this._endstamptime - nowInSeconds();
    if (left >= 0) {
      this.lb_time.string = waitText(left, 'h：%m：%s');
      return;
    }
    // Stopped before the page is requested, so a countdown that has run out asks once and not
    // again with each second.
    this.countDown(0);
    this.sendLoginMsg(CmdCode.HAI_SHEN_TASK_PAGE);
  }
}
