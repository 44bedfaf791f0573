/*
 * Shows the result of a grab that its opener passes as view data: the prize with icon and count,
 * or a consoling line if `prizeOf` finds none. It credits nothing itself, since
 * `GetRedPackLayerScript` does that before opening it, so the button and the countdown merely
 * close the view.
 */
import { shownCount } from '@game/client/handle/layerScript/Activity/awardText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { countDown } from '@game/client/util/Components/time/countDown';
import { tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type Award, PropId } from '@game/common/data/props';
import { bind, Label, Node, RichText, Sprite } from '@game/engine';
import { senderLine } from './bagTexts';
import { prizeOf } from './prizeOf';

const SHOWN_SECONDS = 10;
const NO_ICON = '/fish/activity/210/zxhb_image';

/**
 * Only a score above 10,000 is shortened, and it is cut, not rounded: 123456 gives 1234, then
 * 12.34, so `x12.34万`. Exactly 10,000 stays `x10000`.
 */
function countText(prize: Award): string {
  const count = shownCount(prize);
  return prize.id === PropId.SCORE && count > 10_000 ? `x${Math.trunc(count / 100) / 100}万` : `x${count}`;
}

/** What an opened lucky bag held. */
export class OpenRedPackLayerScript extends ResourceKeepComponent {
  fromRich = bind(RichText);
  tipsLab = bind(Label);
  awardNode = bind(Node);
  awardSp = bind(Sprite);
  cntLab = bind(Label);
  noAwardNode = bind(Node);
  closeLab = bind(Label);

  override start(): void {
    const result = PopDataLayer.of(this, ViewConstantVals.OPENREDPACK).data;
    if (!result) {
      this.onClickGet();
      return tell('数据错误!');
    }
    const prize = prizeOf(result);
    this.awardNode.active = this.fromRich.node.active = prize !== undefined;
    this.noAwardNode.active = !prize;
    this.fromRich.string = senderLine(result.sourceName);
    this.tipsLab.string = prize ? result.blessingWords || '您真是运气爆棚!' : '很可惜没抽中,下次一定有!';
    // Not awaited, so a slow icon doesn't hold up the countdown.
    if (prize) void this.showPrize(prize);
    countDown(this, {
      from: SHOWN_SECONDS,
      show: left => (this.closeLab.string = `点击领取并关闭(${left}s)`),
      onEnd: () => this.onClickGet(),
    });
  }

  onClickGet(): void {
    PopDataLayer.of(this).close();
  }

  private async showPrize(prize: Award): Promise<void> {
    this.cntLab.string = countText(prize);
    const icon = BackpackManager.getIconForItemId(this, prize.id);
    // If the prize's own icon can't be shown, a stock picture takes its place.
    if (!(await this.awardSp.showWhenLoaded(icon))) void this.loadSpriteFrame(NO_ICON, this.awardSp);
  }
}
