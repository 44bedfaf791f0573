/*
 * Shows the rule text that was handed over when the view was opened. It is read once, at load, and
 * missing data counts as an empty text; the view asks the server for nothing.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { bind, RichText } from '@game/engine';
import { GuoQingView323 } from './GuoQingDefine323';

const { RuleView } = GuoQingView323;

export class GuoQingRuleView323 extends WebsocketComponent {
  richlb_rule = bind(RichText);

  override onLoad(): void {
    const { data } = PopDataLayer.of(this, RuleView);
    this.richlb_rule.string = GameUtil.addStrSpace(GameUtil.onGetRichText(data ?? ''));
  }

  clickBtnClose(): void {
    PopLayerManger.closeView(RuleView);
  }
}
