import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, RichText } from '@game/engine';

/** The rules of a lottery. The hub sets them before the panel loads. */
export class BigAwardLotteryRule extends WebsocketComponent {
  p_rule = bind(RichText);

  ruleStr = '';
  callBack = () => {};

  override onLoad(): void {
    this.p_rule.string = GameUtil.onGetRichText(this.ruleStr);
  }

  override onDestroy(): void {
    this.callBack();
  }

  onClickClose(): void {
    this.node.destroy();
  }
}
