/*
 * Shows the border task in a sliding panel and pays out its award. The server's task page fills
 * the labels and is kept for the click, which claims a finished task or slides the panel. Progress
 * messages slide the panel out and ask for the page again; a claim asks for it too. Sliding out
 * starts a timer that closes the panel, and every later slide by click or message restarts it.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { layers } from '@game/client/handle/Game/layers';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { getMovePanelIsOpen, runMovePosition } from '@game/client/util/Components/animation/panelSlides';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { keepAsking } from '@game/client/util/views/whenInDoubt';
import { type Award, CmdCode, type HeadBorderRp, buildProto, type HeadBorderTaskResp } from '@game/common/proto';
import { Label, Node, ProgressBar, bind, host, random } from '@game/engine';

const _pos = [
  { x: 93.9, y: 0 },
  { x: 283, y: 0 },
] as const;
const SLIDE_SECONDS = 0.2;
const OPEN_SECONDS = 5;
const LAST_DAY_KEY = 'HEAD_BORDER_GAME_RP_today';
const LANDING = { x: 160, y: 50 };

const isDone = ({ currentCount, needCount }: HeadBorderTaskResp) => currentCount >= needCount;

/** The sliding panel at the room's right with the task that earns border experience. */
export class HeadBorderTaskEntrance extends WebsocketComponent {
  p_contentNode = bind(Node);
  p_taskName = bind(Label);
  p_awardCount = bind(Label);
  p_progressLb = bind(Label);
  p_progressBar = bind(ProgressBar);
  p_selectEffect = bind(Node);
  p_rpNode = bind(Node);

  private _data: HeadBorderTaskResp | null = null;

  override onLoad(): void {
    this.listen(CmdCode.HEAD_BORDER_TASK_PAGE, buildProto.HeadBorderTaskResp, this.showTask);
    this.listen(CmdCode.HEAD_BORDER_GAME_RP, buildProto.HeadBorderRp, this.greet);
    this.listen(CmdCode.HEAD_BORDER_TASK_CHANGE, buildProto.HeadBorderTaskProgressResp, () => {
      // An open panel is left where it is, because the same slide would close it just when there
      // is progress to show.
      if (!getMovePanelIsOpen(this.p_contentNode)) this.autoCollapsePanel();
      this.askTask();
    });
    keepAsking(this, CmdCode.HEAD_BORDER_TASK_PAGE);
    // This answer also tells whether a border can be raised now.
    keepAsking(this, CmdCode.HEAD_BORDER_GAME_RP);
  }

  onClick(): void {
    // Until the first page has come there is nothing to claim, and a click does nothing.
    if (!this._data) return;
    this.p_selectEffect.active = false;
    if (isDone(this._data)) this.claim();
    else this.autoCollapsePanel();
  }

  private claim(): void {
    const award = request(CmdCode.HEAD_BORDER_TASK_AWARD, buildProto.HeadBorderTaskAwardResp, null, undefined, {
      onGameChannel: true,
    });
    void playTurn(this, award, { present: awards => this.dropAwards(awards), refresh: () => this.askTask() });
  }

  private askTask(): void {
    this.sendGameMsg(CmdCode.HEAD_BORDER_TASK_PAGE);
  }

  private showTask(task: HeadBorderTaskResp): void {
    const { taskDesc, awards, currentCount, needCount } = (this._data = task);
    this.p_taskName.string = taskDesc;
    // With no award or a count of 0 the label keeps its earlier text.
    if (awards[0]?.count) this.p_awardCount.string = `x${countTextOf(awards[0])}`;
    this.p_progressLb.string = `${currentCount}/${needCount}`;
    // 3 of 10 gives 0.3. A need of 0 gives a full bar, in keeping with `isDone`, which then holds
    // as well.
    this.p_progressBar.progress = needCount > 0 ? currentCount / needCount : 1;
    this.p_selectEffect.active = this.p_rpNode.active = isDone(task);
  }

  private dropAwards(awards: readonly Award[]): void {
    const drops = layers.drops();
    // Without a layer to drop into, the awards are shown the common way and the steps below are
    // skipped.
    if (!drops) return GameUtil.showAward(awards);
    const { x, y } = this.node.worldPosition;
    for (const { id, count } of awards) {
      // The offset is a whole number from -49 to 50. Since it is taken from x and added to y, the
      // drops scatter along a diagonal: a draw of 0.5 gives 1, so one left and one up.
      const offset = Math.floor(random.next() * 100) - 49;
      drops.showQmfdProp(id, count, { x: x - offset, y: y + offset }, LANDING);
      // Score is asked for from the server, while other items are added to the local backpack by
      // their count.
      if (id === ConstantVals.PROPDATA_LUCKYSCORE) GameUtil.queryUserScore();
      else BackpackManager.addBackPackCountAndRefresh(id, count);
    }
  }

  /** The panel shows itself once a day. */
  private greet({ rp, today }: HeadBorderRp): void {
    this.p_rpNode.active = Boolean(rp[1]);
    const lastDay = host.storage.getItem(LAST_DAY_KEY);
    // With 120 stored, a today of 121 slides the panel out and another 120 does not. With nothing
    // stored it slides out too.
    if (!lastDay || today > Number(lastDay)) this.autoCollapsePanel();
    host.storage.setItem(LAST_DAY_KEY, `${today}`);
  }

  /**
   * Slides the panel to its other position, so it closes an open one as well. The old timer is
   * dropped first, which gives the panel its full five seconds after the latest slide.
   */
  private autoCollapsePanel(): void {
    runMovePosition(this.p_contentNode, SLIDE_SECONDS, _pos);
    this.unschedule(this.collapse);
    this.scheduleOnce(this.collapse, OPEN_SECONDS);
  }

  private collapse(): void {
    // The player may have closed the panel meanwhile, and an unchecked slide would open it again.
    if (getMovePanelIsOpen(this.p_contentNode)) runMovePosition(this.p_contentNode, SLIDE_SECONDS, _pos);
  }
}
