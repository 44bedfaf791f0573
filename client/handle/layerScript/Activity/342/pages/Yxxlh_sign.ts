/*
 * Shows a chest with its awards and the time until it can be claimed again, and claims it on a
 * tap. Each page sets the stored state, and the click handler goes by that state and not by what
 * the buttons look like.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import type { XiLeHuiQianDaoPage } from '@game/common/proto';
import { Animation, bind, Label, Node, Prefab } from '@game/engine';
import { EventPage } from '../../kit/EventPage';
import { YXXLH_SIGN_STATE, YXXLHSubContentIndex, YXXLHSubMsgMap } from '../Activity_342_data';
import { Operation, operation, playOnTab } from '../operations';
import { fillCells } from './fillCells';

function waitText(seconds: number): string {
  // Here 0 means that no chest is left, not that one is ready. Otherwise 3725 seconds are 62 whole
  // minutes, shown as 1时2分钟.
  if (seconds === 0) return '本次活动的宝箱已领完';
  const minutes = Math.floor(seconds / 60);
  return `${Math.floor(minutes / 60)}时${minutes % 60}分钟后可再次领取`;
}

/** A chest that can be claimed again after some hours. */
export class Yxxlh_sign extends EventPage<XiLeHuiQianDaoPage> {
  baoXiang = bind(Animation);
  awardLayout = bind(Node);
  propItem = bind(Prefab);
  getAwardTime = bind(Label);
  mask = bind(Node);
  getBtns = bind(Node);

  protected page = YXXLHSubMsgMap[YXXLHSubContentIndex.SIGN];

  private _sign_state: number = YXXLH_SIGN_STATE.CAN_SIGN;

  clickGetBtnsCb(): void {
    if (this._sign_state === YXXLH_SIGN_STATE.CAN_SIGN)
      void playOnTab(this, YXXLHSubContentIndex.SIGN, operation(Operation.CLAIM_CHEST));
  }

  protected initView({ awards, leftSeconds, status }: XiLeHuiQianDaoPage): void {
    fillCells(this.awardLayout, this.propItem, awards, (cell, { id, count }) =>
      cell.setIconCustomCountPrefix(id, count, { prefix: `${BackpackManager.getPropNameForId(id)}x` }),
    );
    this._sign_state = status;
    const canSign = status === YXXLH_SIGN_STATE.CAN_SIGN;
    // A chest that is ready never reaches waitText, where a wait of 0 would read as all claimed.
    this.getAwardTime.string = canSign ? '' : waitText(leftSeconds);
    // The page is asked for again each minute, and as soon as the chest is ready.
    this.countDown(Math.min(leftSeconds, 60), () => {});
    // The mask and both button faces hang on one flag, so exactly one face is active.
    this.mask.active = !canSign;
    this.getBtns.get('can_get').active = canSign;
    this.getBtns.get('un_get').active = !canSign;
    if (canSign) this.baoXiang.play();
    else this.baoXiang.stop();
  }
}
