/*
 * Shows the event's pass on one line of levels and claims its awards in one request. The base
 * class draws what `passOf` returns, and `initView` also updates the tab's dot from the same
 * reply. While the page is open it also waits for the task view, in order to refresh afterwards.
 */
import { request } from '@game/client/util/Components/turn/request';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { tell } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { buildProto, CmdCode, type QiXiQueQiaoTokenPage } from '@game/common/proto';
import { OneLinePassPage } from '../kit/OneLinePassPage';
import { Activity429Config, Activity429RedType, Activity429SubMsgMap, Activity429ViewEnum } from './Act429Data';

/**
 * Stands in when the reply has no pass, so that `passOf` needn't return null. It is one shared
 * object and must not be changed.
 */
const NO_PASS = buildProto.CmTxz1Info.create();

export class Activity429BattlePass extends OneLinePassPage<QiXiQueQiaoTokenPage> {
  protected page = Activity429SubMsgMap[Activity429ViewEnum.BattlePass];
  protected picture = SPECIALSHOPICONPATH.activity429;
  protected override tipsView = Activity429Config.ViewConfig.BATTLEPASSTIPS;
  protected override afterClose = [CmdCode.QXQQH_MAIN_PAGE];

  /** Experience comes from the tasks, so the level may have risen when their view closes. */
  async onAdd(): Promise<void> {
    await PopLayerManger.popView(Activity429Config.ViewConfig.TASK);
    // The page may have been destroyed during the wait, and then there is nothing left to refresh.
    if (this.isValid) this.refresh();
  }

  protected passOf({ txz }: QiXiQueQiaoTokenPage) {
    return txz ?? NO_PASS;
  }

  protected claimAll() {
    // No request body is given: the claim names no level.
    return request(CmdCode.QXQQH_TOKEN_AWARD, buildProto.QiXiQueQiaoCommonAwardResp);
  }

  protected override onNothingToClaim(): void {
    tell('暂无可领取的奖励');
  }

  protected override scrollToLevel(level: number): void {
    this.glideToLevel(level);
  }

  protected override initView(data: QiXiQueQiaoTokenPage): void {
    super.initView(data);
    RedPointManager.setNodeVisibleByKey(Activity429RedType[Activity429ViewEnum.BattlePass], data.rp > 0);
  }
}
