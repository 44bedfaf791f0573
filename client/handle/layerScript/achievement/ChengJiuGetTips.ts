import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, type ChengJiuCompleted, CmdCode } from '@game/common/proto';
import { Animation, Button, Label, type Node, Sprite } from '@game/engine';
import { ChengJiuConstanVals } from './ChengJiuConstantVals';

/** On a node of a scene: announces the achievements that have just been reached, one after another. */
export class ChengJiuGetTips extends WebsocketComponent {
  private _data: ChengJiuCompleted[] = [];
  private _showLock = false;
  private tip: Node | null = null;

  override onLoad(): void {
    this.listen(CmdCode.CHENG_JIU_COMPLETE, buildProto.ChengJiuTaskCompleteResp, ({ tasks }) =>
      this._data.push(...tasks),
    );
    this.schedule(this.showNext, 1);
  }

  onClickTip(): void {
    if (this.getAutoBanClick()) return;
    this._data = [];
    this.tip?.component(Animation).stop();
    open(ViewConstantVals.CHENGJIUMAINVIEW, ChengJiuConstanVals.mainViewType.task);
  }

  private async showNext(): Promise<void> {
    const task = this._showLock ? undefined : this._data.shift();
    if (!task) return;
    this._showLock = true;
    this.tip ??= await this.spawn('fish/achievement/achievementGetTips');
    if (this.tip) await this.play(this.tip, task);
    this._showLock = false;
  }

  private async play(tip: Node, { taskName, taskPower, item }: ChengJiuCompleted): Promise<void> {
    GameUtil.setButtonClickEvent<ChengJiuGetTips>(tip.get('bg', Button), this, 'onClickTip');
    const [p_achievementNameLb, p_achievementPointLb] = [tip.get('bg/lb', Label), tip.get('bg/point', Label)];
    const p_awardSp = tip.get('bg/sp', Sprite);
    p_achievementNameLb.string = taskName;
    p_achievementPointLb.string = `x${taskPower}`;
    if (item) void BackpackManager.setSpriteFrameForItemId(this, item.id, p_awardSp, true);
    tip.active = true;
    await tip.component(Animation).perform(0);
    tip.active = false;
  }
}
