import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { BirthdayBenefitResp } from '@game/common/proto';
import { bind, Label } from '@game/engine';

export interface Birthday {
  resp: BirthdayBenefitResp;
  /** Lets the hall's pop-ups go on. */
  call?: () => void;
}

/** Congratulates on the account's anniversary, and hands out its gift. */
export class HappyBirthDayScript extends WebsocketComponent {
  p_dayLb = bind(Label);
  p_yearLb = bind(Label);

  private get birthday(): Birthday | undefined {
    return PopDataLayer.of(this, ViewConstantVals.HAPPYBIRTHDAYVIEW).data;
  }

  override onLoad(): void {
    if (!this.birthday) return;
    this.p_dayLb.string = `${this.birthday.resp.days}`;
    this.p_yearLb.string = `${this.birthday.resp.years}`;
    const background = this.node.parent;
    const centre = { x: ConstantVals.SCREENWIDTH / 2, y: ConstantVals.SCREENHEIGHT / 2 };
    if (background?.parent) background.position = background.parent.fromWorld(centre);
  }

  /** A player who leaves without a press has been paid, too. The greeting's own total may be out of date by now. */
  override onDestroy(): void {
    if (this.birthday) GameUtil.queryUserScore();
  }

  onGetClick(): void {
    if (!this.birthday) return;
    const { resp, call } = this.birthday;
    // From here on the award's pop-up holds the queue.
    this.node.component(DestroyUnLockPopViewList).unLockPopViewAdList = false;
    GameUtil.onShowAwardLayerByTooolItem(resp.awards, { overCallBack: call });
    PopDataLayer.of(this).close();
  }
}
