/*
 * Offers one week's unlocking for the first price in the data that opened the view. Confirming
 * sends the week and waits for the reply, which leads either to an event about changed assets or
 * to an offer to visit the shop. SeasonChallenge listens for the same reply and moves its own list
 * to the unlocked week.
 */
import { awardCountText } from '@game/client/util/amountText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type SeasonWeekUnlock } from '@game/common/proto';
import { bind, events, Label, Node, Sprite } from '@game/engine';
import { SeasonActConfig, SeasonOneEvent } from './SeasonOneData';

/**
 * The week number in a reply that means the price could not be paid.
 */
const LACKING = -1;

/** Offers to unlock the next week's challenges ahead of time. */
export class ChallengeLock extends WebsocketComponent {
  desc = bind(Label);
  rightCostNode = bind(Node);

  private _prop_name = '';
  private data!: SeasonWeekUnlock;

  override onLoad(): void {
    this.data = PopDataLayer.of(this, SeasonActConfig.SEASON_CHALLENGE_LOCK).data;
    const [cost] = this.data.unlock;
    // Without a price the text and the icon stay as they are, and the prop's name stays empty.
    if (!cost) return;
    this._prop_name = BackpackManager.getPropNameForId(cost.id);
    this.desc.string = `是否立即使用${awardCountText(cost.id, cost.count)}${this._prop_name}立刻解锁?`;
    void BackpackManager.setSpriteFrameForItemId(this, cost.id, this.rightCostNode.get('icon', Sprite));
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  async clickBtnCb(): Promise<void> {
    const reply = await playTurn(
      this,
      request(
        CmdCode.SEASON_TASK_UNLOCK_WEEK,
        buildProto.SeasonUnLockWeekTaskResp,
        buildProto.SeasonUnLockWeekTaskReq,
        { week: this.data.week },
      ),
    );
    // Without a reply the view stays open, so the player can press again. Either kind of reply
    // closes it.
    if (!reply) return;
    if (reply.week === LACKING) this.offerShop();
    else this.onUnlocked();
    this.clickCloseCb();
  }

  protected onUnlocked(): void {
    events.emit(SeasonOneEvent.UPDATE_ASSETS, true);
  }

  private offerShop(): void {
    void ResourceLoadUtil.openCustomTipsTwo({
      str: `${this._prop_name}不足,是否前往商店购买?`,
      // Runs after this view has been told to close; the price is still read from the data that
      // the component holds.
      okCall: () => GameUtil.openMallFor(this.data.unlock[0].id),
    });
  }
}
