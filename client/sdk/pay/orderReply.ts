import { parseJson } from '@game/common/parseJson';

/** The pay host's answer to an order. */
export interface OrderReply {
  orderid?: string;
  msg?: string;
}

const ORDER_FAILED = '下单失败，请稍后再试';
/** The order may have been taken. A player who read that it has failed would pay twice. */
export const ORDER_IN_DOUBT = '当前网络存在延迟，订单正在确认中，请勿重复购买!\n下单成功后将自动到账。';

/** Without an id the order was not taken, and the message says why. No text means that no answer came. */
export function readOrderReply(text: string | undefined): OrderReply {
  if (text === undefined) return { msg: ORDER_IN_DOUBT };
  const { orderid, msg } = parseJson<OrderReply>(text) ?? {};
  return { orderid, msg: orderid ? msg : msg || ORDER_FAILED };
}
