/*
 * Shows what it costs to finish a challenge at once and passes the chosen price on. The prices and
 * the held amount come with the data that opened the view. The choice leaves as an event carrying
 * the price's index, which SeasonChallenge turns into the request, so no message is sent from
 * here.
 */
import { awardText } from '@game/client/handle/layerScript/Activity/awardText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { SeasonTaskQuickCostResp } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, Node, Sprite } from '@game/engine';
import { SeasonActConfig, SeasonOneEvent } from './SeasonOneData';

/** The two prices. */
export const FinishPrice = { TICKETS: '0', PROP: '1' } as const;

/** Offers to finish a challenge at once, for either of two prices. */
export class ChallengeFinish extends WebsocketComponent {
  desc = bind(Label);
  leftCostNode = bind(Node);
  rightCostNode = bind(Node);

  private data!: SeasonTaskQuickCostResp;

  override onLoad(): void {
    this.data = PopDataLayer.of(this, SeasonActConfig.SEASON_CHALLENGE_FINISH).data;
    // The order of the prices matters: the first belongs to TICKETS and the second to PROP. A
    // missing one leaves its texts as they are.
    const [first, second] = this.data.cost;
    [this.leftCostNode, this.rightCostNode].forEach((node, index) => {
      const cost = this.data.cost[index];
      if (cost) void BackpackManager.setSpriteFrameForItemId(this, cost.id, node.get('icon', Sprite));
    });
    if (first) this.leftCostNode.get('count', Label).string = `${this.data.count}/${first.count}`;
    if (second) this.desc.string = `是否立即使用 ${awardText(second)} 完成任务?`;
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  /** Only the first price is known to be held; the server checks the other. */
  clickBtnCb({ target }: ClickEvent, option: string): void {
    GameUtil.unMadClick(target);
    // With 3 held and a first price of 5, option '0' is short and ends in the tip; option '1' goes
    // out as index 1 whatever is held.
    const isShort = option === FinishPrice.TICKETS && this.data.count < this.data.cost[0].count;
    if (!isShort) return void events.emit(SeasonOneEvent.QUICK_FINISH_CHALLENGE, Number(option));
    GameUtil.ticketInsufficientTips();
    this.clickCloseCb();
  }
}
