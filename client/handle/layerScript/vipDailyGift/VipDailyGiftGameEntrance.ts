import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { ask, isOn, open } from '@game/client/util/shorthands';
import { ClaimStatus } from '@game/common/data/claims';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Button, type ClickEvent, events, Label, Node } from '@game/engine';
import { VipDailyGiftViewConstantVals } from './VipDailyGiftViewConstantVals';
import { VipDailyGiftSubContentIndex } from './VipDailyGiftConstanVals';

/** Its place in the room's row of entrances. */
const SLOT = 1;

const askOffer = () => ask(CmdCode.VIP_DAILY_GIFT_PRIVILEGE, CmdCode.VIP_DAILY_GIFT_PAGE);

/** The room's icon of the VIP gifts: shown while one can be bought, with the time that is left. */
export class VipDailyGiftGameEntrance extends WebsocketComponent {
  p_iconNode = bind(Node);
  p_timeLb = bind(Label);

  override onLoad(): void {
    if (!isOn('feature_vipEnterance')) return;
    this.listen(CmdCode.VIP_CHANGE, null, () => ask(CmdCode.VIP_DAILY_GIFT_PRIVILEGE));
    this.listen(CmdCode.VIP_DAILY_GIFT_PRIVILEGE, buildProto.VipDailyGiftPrivilegeResp, ({ itemList }) => {
      this.showIcon(itemList.some(({ status }) => status === ClaimStatus.CLAIMABLE));
    });
    this.listen(CmdCode.VIP_DAILY_GIFT_PAGE, buildProto.VipDailyGiftPageResp, ({ leftSeconds }) => {
      countDown(this, {
        from: leftSeconds,
        to: 1,
        show: left => (this.p_timeLb.string = MathUtil.waitText(left)),
        onEnd: () => this.showIcon(false),
      });
    });
    // The new day sells every gift again.
    events.on(ConstantVals.TODAYEND, askOffer, this);
    askOffer();
  }

  override onEnable(): void {
    events.emit(ConstantVals.ACTHIDEORSHOW, SLOT, true);
  }

  override onDisable(): void {
    events.emit(ConstantVals.ACTHIDEORSHOW, SLOT, false);
  }

  onClick({ target }: ClickEvent): void {
    void GameUtil.onDealBtnStatus(target.component(Button));
    open(VipDailyGiftViewConstantVals.MAIN, VipDailyGiftSubContentIndex.GIFT);
  }

  /** Without the icon the others close up to the edge, out of the sea. */
  private showIcon(isShown: boolean): void {
    this.p_iconNode.active = isShown;
    events.emit(ConstantVals.ACTHIDEORSHOW, SLOT, isShown);
  }
}
