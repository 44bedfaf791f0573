/*
 * Fills two rich texts, the ways to earn phone money and the event's rules, from the page its
 * opener passes along. It makes no request: if that page hasn't come yet, both texts stay as they
 * were. A click closes it.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, RichText } from '@game/engine';

/** How phone money is earned, and the event's rules. */
export class RedPackComingRuleLayer extends ResourceKeepComponent {
  getWayRich = bind(RichText);
  ruleRich = bind(RichText);

  override onLoad(): void {
    const resp = PopDataLayer.of(this, ViewConstantVals.REDPACKCOMINGRULE).data?.resp;
    if (!resp) return;
    this.getWayRich.string = GameUtil.onGetRichText(resp.getWay);
    this.ruleRich.string = GameUtil.onGetRichText(resp.actRule);
  }

  click(): void {
    closeViews(ViewConstantVals.REDPACKCOMINGRULE);
  }
}
