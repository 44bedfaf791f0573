import { HttpUtil } from '@game/client/net/HttpUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { ServiceSwitches } from '@game/client/util/records/sessionShapes';
import { parseJson } from '@game/common/parseJson';
import { events } from '@game/engine';

/**
 * Asks which customer-service buttons this channel shows, and where they lead: the configuration comes only with the login.
 * Without an answer they stay as they are.
 */
export async function queryServiceSwitches(): Promise<void> {
  const url = `${GameUtil.getValForKey(ConstantVals.WWWAPI)}/index.php/Api/MpServiceFeedback/getShow.php?`;
  const text = await HttpUtil.sendAsyncGet(url, { userid: '', spread_id: ConstantVals.channelId, apptype: 'h5' });
  const reply = parseJson<{ status?: string; data?: ServiceSwitches }>(text ?? '{}');
  if (reply?.status !== 'success' || !reply.data?.service_btn_control) return;
  GameUtil.globalDataInfo.serviceOpenHttpStr = reply.data;
  if (reply.data.live800Url) GameUtil.setValForKey(ConstantVals.LIVE800URL, reply.data.live800Url);
  events.emit(ConstantVals.SERVICEOPENHTTPEVENT);
}
