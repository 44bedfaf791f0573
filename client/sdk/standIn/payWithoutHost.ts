import { getText } from '@game/client/net/HttpUtil';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { parseJson } from '@game/common/parseJson';
import type { Till } from '../HostSdk';
import type { Order } from '../pay/order';
import { StandInHost } from './StandInHost';

let isAsking = false;

/** A page without a host can pay only the stand-in server, and only once the player has read that no money moves. */
export async function payWithoutHost({ objName, price }: Order, place: (till: Till) => void) {
  if (isAsking) return;
  isAsking = true;
  const text = await getText(`${settings.payUrl}/index.php/Pay/standIn`, {});
  const notice = parseJson<{ notice?: string }>(text)?.notice;
  const str = `购买${objName}，需支付${price}${ConstantVals.MONEY_NAME}\n${notice}`;
  if (notice) await ResourceLoadUtil.openTipsTwo({ str, okCall: () => place(new StandInHost()) });
  else await ResourceLoadUtil.openTips({ str: '当前页面暂不支持支付' });
  isAsking = false;
}
