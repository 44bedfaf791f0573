/*
 * Shows whether the opposite seat is locked and how many locks are left, and sends the request for
 * a lock. The query reply sets the whole display through initView; a successful lock reply changes
 * the state and the count. A click alone changes neither, so the display waits for the server's
 * word.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { showOnly } from '@game/client/util/Components/showOnly';
import { open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { HonourNobleEnum, UNLIMITED } from '@game/common/data/nobles';
import { buildProto, CmdCode, type NobleBanInfoRes, type NobleBanRes } from '@game/common/proto';
import { bind, type ClickEvent, Label, Node } from '@game/engine';
import { rest } from './nobleNodes';

/** The room's button with which a noble keeps the opposite seat empty. */
export class NobleLockRoom extends WebsocketComponent {
  leftTime = bind(Label);
  stateNode = bind(Node);

  private info?: NobleBanInfoRes;

  set LockState(isLocked: boolean) {
    showOnly(this.stateNode, isLocked ? 'locking' : 'toLock');
  }

  override onLoad(): void {
    this.listen(CmdCode.NOBLE_BAN_SEAT, buildProto.NobleBanRes, reply => {
      if (!reply.success) return;
      this.LockState = true;
      this.showUses(reply);
    });
    this.listen(CmdCode.NOBLE_QUERY_BAN_INFO, buildProto.NobleBanInfoRes, this.initView);
  }

  initView(info: NobleBanInfoRes): void {
    this.info = info;
    this.LockState = info.isLocked;
    this.showUses(info);
  }

  clickLockBtnCb(event: ClickEvent): void {
    // Rank and remaining uses are unknown until the first query reply, so a click before that does
    // nothing.
    if (!this.info) return;
    rest(event);
    // A civilian is offered the way to the noble centre instead of a lock. UNLIMITED is compared
    // by itself because it is a marker and not a count. With 0 left, only a message appears.
    const { lv, remainTimes } = this.info;
    if (lv === HonourNobleEnum.CIVILIAN)
      void ResourceLoadUtil.openTips({
        str: '升至骑士可拥有此特权',
        okCall: () => open(ViewConstantVals.HONOUR_NOBLE),
      });
    else if (remainTimes === UNLIMITED || remainTimes > 0) this.sendGameMsg(CmdCode.NOBLE_BAN_SEAT);
    else tell('剩余锁定次数不足');
  }

  /**
   * Two of five uses left reads "2/5"; unlimited use leaves the label blank.
   */
  private showUses({ remainTimes, totalTimes }: NobleBanInfoRes | NobleBanRes): void {
    this.leftTime.string = remainTimes === UNLIMITED ? '' : `${remainTimes}/${totalTimes}`;
  }
}
