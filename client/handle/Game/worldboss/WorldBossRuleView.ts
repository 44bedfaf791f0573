/*
 * Fetches the rules of the world boss fight when the view loads and shows them as rich text, in
 * one colour and size unless the text sets its own.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { sizedRichText } from '@game/client/util/sizedRichText';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type WBossPlayRuleAwardResp } from '@game/common/proto';
import { bind, RichText } from '@game/engine';

export class WorldBossRuleView extends WebsocketComponent {
  rich_lb_rule = bind(RichText);

  override onLoad(): void {
    // Listens before it asks, so that the answer finds its handler in place.
    this.listen(CmdCode.LABOUR_UNION_WBOSS_PLAY_RULE, buildProto.WBossPlayRuleAwardResp, this.reciveWBossRule);
    this.sendLoginMsg(CmdCode.LABOUR_UNION_WBOSS_PLAY_RULE);
  }

  reciveWBossRule({ playRules }: WBossPlayRuleAwardResp): void {
    this.rich_lb_rule.string = `<color=#c0efff><size=20>${sizedRichText(playRules)}</size></c>`;
  }

  onClickBtnClose(): void {
    PopDataLayer.of(this).close();
  }
}
