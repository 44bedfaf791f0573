import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { unixTimeConver } from '@game/client/util/math/time';
import { tell } from '@game/client/util/shorthands';
import type { ShopOrder } from '@game/common/data/giftShop';
import { buildProto, CmdCode, type FragmentExchangeLog } from '@game/common/proto';
import { shownCount } from '../../Activity/awardText';
import { getFromShop, SUCCESS } from '../shopApi';

/** The `orderID` of every fragment exchange. */
export const FRAGMENT_ORDER = 'jsShop';

/** An order of the web shop or a fragment exchange. The optional fields are the orders' own. */
export interface RecordEntry {
  orderID: string;
  shopName: string;
  time: string;
  timeStr: string;
  status: string;
  id?: string;
  typeID?: string;
  note1?: string;
  note2?: string;
}

const entryOfOrder = (order: ShopOrder): RecordEntry => ({
  orderID: order.orderid,
  shopName: order.shopname,
  time: `${order.insertdate_ts}`,
  timeStr: order.insertdate_ch,
  status: `${order.status}`,
  id: `${order.id}`,
  typeID: `${order.typeid}`,
  note1: order.note1,
  note2: order.note2,
});

function entryOfExchange({ itemId, itemCount, exchangeCount, exchangeTime }: FragmentExchangeLog): RecordEntry {
  const date = new Date(exchangeTime);
  const count = shownCount({ id: itemId, count: itemCount * exchangeCount });
  return {
    orderID: FRAGMENT_ORDER,
    shopName: `${BackpackManager.getPropNameForId(itemId)}x${count}`,
    time: `${exchangeTime}`,
    timeStr: `${date.getFullYear()}年${date.getMonth() + 1}月${date.getDate()}日${unixTimeConver(exchangeTime)}`,
    status: 'dhcg',
  };
}

/**
 * The player's web orders and fragment exchanges, the newest first. Gives nothing when the web API's reply is
 * unreadable or the view has gone.
 */
export async function fetchHistory(view: WebsocketComponent): Promise<RecordEntry[] | undefined> {
  const reply = await getFromShop<{ isok: string; data: ShopOrder[] }>('itemData.php');
  if (!reply || !view.isValid) return undefined;
  // The exchanges come all the same, and would pass for everything.
  if (reply.isok === undefined) tell('当前网络存在延迟,请重试!');
  const orders = (reply.isok === SUCCESS ? (reply.data ?? []) : []).map(entryOfOrder);
  const { logList } = await view.fetchLoginData(CmdCode.FRAGMENT_MALL_HISTORY, buildProto.FragmentExchangeLogResp);
  return [
    ...orders.filter((order, index) => orders.findIndex(({ id }) => id === order.id) === index),
    ...logList.map(entryOfExchange),
  ].sort((a, b) => Number(b.time) - Number(a.time));
}
