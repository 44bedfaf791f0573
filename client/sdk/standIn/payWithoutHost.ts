import { getText } from '@game/client/net/HttpUtil';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { offerRetry } from '@game/client/util/tips/modalTips';
import { holdLoadLayer } from '@game/client/util/tips/waitLayers';
import { parseJson } from '@game/common/parseJson';
import type { Till } from '../HostSdk';
import type { Order } from '../pay/order';
import { StandInHost } from './StandInHost';

/** A site that has no such page says so, while one in trouble may have it. */
const LAST_CLEAR_STATUS = 499;

let isAsking = false;

/** A page without a host can pay only the stand-in server, and only once the player has read that no money moves. */
export async function payWithoutHost(order: Order, place: (till: Till) => void): Promise<void> {
  if (isAsking) return;
  isAsking = true;
  const release = holdLoadLayer();
  const text = await getText(`${settings.payUrl}/index.php/Pay/standIn`, { lastGoodStatus: LAST_CLEAR_STATUS });
  release();
  const notice = parseJson<{ notice?: string }>(text)?.notice;
  const str = `购买${order.objName}，需支付${order.price}${ConstantVals.MONEY_NAME}\n${notice}`;
  if (notice) await ResourceLoadUtil.openTipsTwo({ str, okCall: () => place(new StandInHost()) });
  else if (text === undefined) offerRetry(() => void payWithoutHost(order, place));
  else await ResourceLoadUtil.openTips({ str: '当前页面暂不支持支付' });
  isAsking = false;
}
