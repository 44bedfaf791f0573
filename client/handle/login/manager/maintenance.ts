import { parseJson } from '@game/common/parseJson';
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { HttpUtil } from '@game/client/net/HttpUtil';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { LoginManger } from '../LoginManger';

interface MaintenanceAnswer {
  status?: unknown;
  code?: unknown;
  data?: { maintain?: unknown };
}

/**
 * Asks whether the servers are under maintenance, one request at a time. A failed request counts as "no". A caller
 * that gives a number of tries gets a new login when the answer is unreadable, unless the player has logged out himself.
 */
export async function queryServerStatus(manager: LoginManger, tries?: number): Promise<void> {
  const url = `${GameUtil.getValForKey(ConstantVals.WWWAPI)}/index.php/Api/Maintain?`;
  if (!HttpUtil.checkQueryFinished(url)) return;
  const answer = parseJson<MaintenanceAnswer>((await HttpUtil.sendAsyncGet(url, {}, { single: true })) ?? '{}');
  const isSuccess = answer?.status === true && Number(answer.code) === 200;
  const isUnreadable = !answer || (isSuccess && !answer.data);
  if (isUnreadable && tries) manager.login2ByLastInfo();
  if (isSuccess && answer.data?.maintain === 1) announceMaintenance();
}

function announceMaintenance(): void {
  if (!GameUtil.getIsLoginScene()) {
    ConnectionManger.instance.stopReConnection();
    return GameUtil.loginOut({ dontLoading: true, thrownOut: true });
  }
  ResourceLoadUtil.closeLoadLayer();
  PopLayerManger.closeView(ViewConstantVals.NOTICEVIEW);
  void PopLayerManger.popView(ViewConstantVals.NOTICEVIEW, { notice: true, isLogin: true });
}
