/*
 * Converts a purchase between the row of values that the host methods take and an Order with named
 * fields, and writes the query text for the pay host. The query travels in otherOrderParams, where
 * withParams can add to its end later. orderOf and valuesOf must keep the same sequence of fields,
 * or values would change places on the way.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { getTicketIsOpen } from '@game/client/util/gameutil/config';
import { gameState } from '@game/client/util/gameutil/gameState';
import { services } from '@game/client/util/services';
import { urlParams, type FormFields } from '../form';
import type { OrderValues } from '../HostSdk';

/** The pay host knows this build by it. */
const TRACK_ID = '5D3A9B71-C04E-4F26-B8E2-7A1C63F90D48';

/** A purchase on its way to the host; also the data of the pay-type selection view. */
export interface Order {
  userid: number;
  objName: string;
  price: number;
  spreadid: number | string;
  qiangGouIndex: number;
  otherOrderParams: string;
  urlPix: string | undefined;
}

export function orderOf(values: OrderValues): Order {
  const [userid, objName, price, spreadid, qiangGouIndex, otherOrderParams, urlPix] = values;
  return { userid, objName, price, spreadid, qiangGouIndex, otherOrderParams, urlPix };
}

export function valuesOf(order: Order): OrderValues {
  const { userid, objName, price, spreadid, qiangGouIndex, otherOrderParams, urlPix } = order;
  return [userid, objName, price, spreadid, qiangGouIndex, otherOrderParams, urlPix];
}

/**
 * Gives a copy and leaves the order itself as it was. Parameters "a=1" with payType wxPay become
 * "a=1&payType=wxPay".
 */
export function withParams(order: Order, fields: FormFields): Order {
  return { ...order, otherOrderParams: `${order.otherOrderParams}&${urlParams(fields)}` };
}

/** The query text that tells the pay host who buys what. */
export function orderQuery(propId?: string | number | null, propPropId?: string | number | null): string {
  const { version, channelId } = ConstantVals;
  // An empty text is not null: a pack SC_60 with an empty second id adds prop_id=SC_60,
  // prop_propid= and the version. If either id is left out, the three are dropped together.
  return urlParams({
    user_act: 'order',
    uid: gameState.userInfo.dwUserID,
    idfa: services.GameUtil.getMachineId(),
    ver: version,
    uname: gameState.userInfo.szNickName,
    devicetype: 1,
    tg: channelId,
    spreadid: channelId,
    trackid: TRACK_ID,
    ...(propId != null && propPropId != null && { prop_id: propId, prop_propid: propPropId, version }),
    ...(getTicketIsOpen() && { isTicketVersion: 1 }),
  });
}
