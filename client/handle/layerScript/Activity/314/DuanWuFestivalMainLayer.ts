/*
 * Runs the hub of activity 405. Loading registers a handler for the main page's reply, and a tab
 * switch or a page's call of refreshRedPoints sends the request anew. The reply passes through
 * setData to showMain, which updates time, rules and red points. The request carries no callback
 * of its own, so the handler has to be registered first.
 */
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type DuanWu2MainPageInfoResp } from '@game/common/proto';
import { DWSubContentIndex, DWSubMsgMap, DWViewConstantVals } from './DuanWuConstanVals';
import { FestivalHub } from './FestivalHub';

/** The dragon-boat festival of kites. */
export class DuanWuFestivalMainLayer extends FestivalHub {
  override defaultTag = DWSubContentIndex.KITE;

  protected readonly type = 405;
  protected readonly timeInks = ['#017421', '#8400b5'] as const;
  protected override msgMap = DWSubMsgMap;

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.DUAN_WU_MAIN_PAGE_INFO2, buildProto.DuanWu2MainPageInfoResp, this.setData);
  }

  refreshRedPoints(): void {
    this.sendLoginMsg(CmdCode.DUAN_WU_MAIN_PAGE_INFO2);
  }

  setData({ actLeftMinutes, rules, rpList }: DuanWu2MainPageInfoResp): void {
    this.showMain(actLeftMinutes, rules, rpList);
  }

  protected override switchTagDelegate(): void {
    this.refreshRedPoints();
  }

  protected openRule(): void {
    open(DWViewConstantVals.RuleLayer, this._ruleStr);
  }
}
