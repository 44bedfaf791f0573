import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { SignState } from '@game/common/data/claims';
import { buildProto, CmdCode, type CmSignDay, type YuanXiaoSignPage } from '@game/common/proto';
import type { ClickEvent, Node } from '@game/engine';
import { SignPage } from '../kit/SignPage';
import { Activity412SubMsgMap, Activity412ViewEnum } from './Activity412Data';

/** The state of a claimable day that pays double. */
const DOUBLED = 3;
const isDue = ({ state }: CmSignDay) => state === SignState.CLAIMABLE || state === DOUBLED;

/** How far each card of the winding path lies off its middle. */
const SWING = 20;

/** The days of the event. A purchase doubles the award of the day. */
export class Activity412SignView extends SignPage<YuanXiaoSignPage> {
  protected page = Activity412SubMsgMap[Activity412ViewEnum.SIGN];
  protected override afterTurn = [CmdCode.XQYYNYX_SIGN_PAGE, CmdCode.XQYYNYX_MAIN_PAGE];

  /** Leads to the mall, until a purchase has doubled the day. */
  clickDoubleCb(event: ClickEvent): void {
    if (this.rowAt(event).state === DOUBLED) this.clickSignBtnCb(event);
    else GameUtil.openTopUp({ anySum: true });
  }

  protected rowsOf({ signInfo }: YuanXiaoSignPage) {
    return signInfo;
  }

  protected claimOf({ day }: CmSignDay) {
    return request(CmdCode.XQYYNYX_SIGN_OPT, buildProto.YuanXiaoSignAwardResp, buildProto.YuanXiaoSignAwardReq, {
      day,
    });
  }

  protected override rowToShow(days: readonly CmSignDay[]): number {
    const next = days.findIndex(isDue);
    if (next >= 0) return next;
    const coming = days.findIndex(({ state }) => state === SignState.NOT_YET);
    return coming >= 0 ? coming : days.length - 1;
  }

  protected override showRow(row: Node, day: CmSignDay, index: number): void {
    const card = row.get('card');
    card.y = index % 2 === 1 ? SWING : -SWING;
    super.showRow(card, isDue(day) ? { ...day, state: SignState.CLAIMABLE } : day, index);
    card.get('double').active = isDue(day);
  }
}
