/*
 * Adapts a shared pass page to this activity: it names the message that loads the pass, the
 * request that claims its rewards and the views for tips and tasks. The reply fills the shared
 * part first and then the two level labels kept here.
 */
import { OneLinePassPage } from '@game/client/handle/layerScript/Activity/kit/OneLinePassPage';
import { request } from '@game/client/util/Components/turn/request';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type CmTxz1Info } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { Activity431Config } from './Act431Data';

const { TASK, TIPS, BATTLEPASSTIPS } = Activity431Config.ViewConfig;

export class Activity431BattlePass extends OneLinePassPage<CmTxz1Info> {
  p_scoreLb1 = bind(Label);
  p_nextScoreLb = bind(Label);

  protected page = { cmdCode: CmdCode.JQCZ_TOKEN_PAGE, resp: buildProto.CmTxz1Info };
  protected override afterClose = [CmdCode.JQCZ_MAIN_PAGE];
  protected picture = SPECIALSHOPICONPATH.activity431;
  protected override tipsView = BATTLEPASSTIPS;

  /** Experience comes from tasks alone. */
  onAdd(): void {
    open(TASK);
    // The tasks are opened first, and the pass goes a tenth of a second later, so the two overlap
    // for a moment.
    this.scheduleOnce(() => this.onClose(), 0.1);
  }

  /**
   * The reply is itself the pass data, with nothing to unwrap.
   */
  protected passOf(data: CmTxz1Info) {
    return data;
  }

  /**
   * Carries no level or id: one request stands for all that can be claimed.
   */
  protected claimAll() {
    return request(CmdCode.JQCZ_TOKEN_AWARD, buildProto.CmGetAwardsResp);
  }

  protected override onNothingToClaim(): void {
    open(TIPS, { str: '暂无可领取的奖励', cancel: false });
  }

  protected override scrollToLevel(level: number): void {
    this.glideToLevel(level);
  }

  protected override titleOf(level: number): string {
    return String(level);
  }

  protected override initView(data: CmTxz1Info): void {
    super.initView(data);
    this.p_scoreLb1.string = `我的等级:${data.curLevel}级`;
    this.p_nextScoreLb.string = String(data.nextLevel);
  }
}
