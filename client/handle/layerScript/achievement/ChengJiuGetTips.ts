/*
 * Takes newly reached honours from the queue in reached.untold and plays a tip for each. A timer
 * calls showNext every second, and _showLock keeps a second tip from starting while one is still
 * up. A tap on the tip drops the rest of the queue and opens the main view at the page that fits
 * the honour.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { Newcomer } from '@game/client/util/views/strayTaps';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { ChengJiuCompleted } from '@game/common/proto';
import { Animation, Button, Label, type Node, Sprite } from '@game/engine';
import { ChengJiuConstanVals } from './ChengJiuConstantVals';
import { reached } from './reached';

const { title, task } = ChengJiuConstanVals.mainViewType;

/** On a node of a scene: announces the achievements and titles that have just been reached, one after another. */
export class ChengJiuGetTips extends WebsocketComponent {
  private _showLock = false;
  private tip: Node | null = null;

  override onLoad(): void {
    this.schedule(this.showNext, 1);
  }

  onClickTip(_: unknown, page: string): void {
    if (this.getAutoBanClick()) return;
    reached.untold = [];
    this.tip?.component(Animation).stop();
    open(ViewConstantVals.CHENGJIUMAINVIEW, Number(page));
  }

  private async showNext(): Promise<void> {
    // While the lock is held nothing is shifted, so waiting honours stay in the queue in their
    // order.
    const honour = this._showLock ? undefined : reached.untold.shift();
    if (!honour) return;
    this._showLock = true;
    this.tip = await this.spawn('fish/achievement/achievementGetTips', { setup: tip => this.fill(tip, honour) });
    await this.tip?.component(Animation).perform(0);
    this.tip?.destroy();
    this._showLock = false;
  }

  /**
   * The page travels as the text of the click event: an honour with an item gives '1', one without
   * gives '0', and onClickTip turns it back into a number.
   */
  private fill(tip: Node, { taskName, taskPower, item }: ChengJiuCompleted): void {
    tip.addComponent(Newcomer, { isBanner: true });
    // Only an achievement pays a prop. A title keeps the medal.
    GameUtil.setButtonClickEvent<ChengJiuGetTips>(tip.get('bg', Button), this, 'onClickTip', `${item ? task : title}`);
    tip.get('bg/lb', Label).string = taskName;
    tip.get('bg/point', Label).string = `x${taskPower}`;
    if (item) void BackpackManager.setSpriteFrameForItemId(this, item.id, tip.get('bg/sp', Sprite), true);
  }
}
