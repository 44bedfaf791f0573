import { assets, clock, host, log } from '@game/engine';
import { parseJson } from '@game/common/parseJson';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { getFeatureShowNumber, getValForKey } from '@game/client/util/gameutil/config';
import { gameState } from '@game/client/util/gameutil/gameState';
import { withAmounts } from '@game/client/util/labelExt';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { OrderValues, Till } from '../HostSdk';
import type { MySdk } from '../MySdk';
import { orderOf, valuesOf, withParams, type Order } from './order';
import { ORDER_IN_DOUBT } from './orderReply';

const REAL_NAME_NEEDED =
  '根据国家相关政策要求,网络游戏进行充值服务前必须进行实名认证,我们承诺将严格保护好个人信息安全,祝您游戏开心,生活愉快!';

/** Some hosts never answer an order. After so long, the player has come back from their pay page. */
const LONGEST_DOUBT_MS = 60_000;

export function startPurchase(bridge: MySdk, values: OrderValues): void {
  if (mustVerifyName()) {
    return void PopLayerManger.popView(ViewConstantVals.REALNAMETIP, { msg: REAL_NAME_NEEDED, code: 0, countDown: 0 });
  }
  if (PlatformAPI.instance.isWeChatClosePay()) return void ResourceLoadUtil.openTips({ str: 'IOS暂不支持此功能' });
  if (!isOrderInDoubt()) return prepareOrder(bridge, values);
  const str = `${ORDER_IN_DOUBT}\n仍要再下一单吗？`;
  void ResourceLoadUtil.openTipsTwo({ str, okCall: () => prepareOrder(bridge, values) });
}

function prepareOrder(bridge: MySdk, values: OrderValues): void {
  const { objName, ...others } = withParams(orderOf(values), { officialUrl: getValForKey(ConstantVals.OFFICIALURL) });
  const order = { ...others, objName: withAmounts(objName) };
  if (bridge.sdk) return placeOrder(bridge, bridge.sdk, order);
  void assets
    .track(import('../standIn/payWithoutHost'))
    .then(({ payWithoutHost }) => payWithoutHost(order, till => placeOrder(bridge, till, order)));
}

function placeOrder(bridge: MySdk, till: Till, wanted: Order): void {
  resetResultFlags();
  gameState.globalDataInfo.sdkPaySuccessReturn = 0;
  const { order, playerChooses } = routeOrder(bridge, wanted);
  if (playerChooses) return choosePayType(order);
  void PopLayerManger.popView(ViewConstantVals.SENDORDERTIP);
  handOrderToHost(bridge, valuesOf(order), till);
}

export function handOrderToHost(bridge: MySdk, values: OrderValues, till: Till | null = bridge.sdk): void {
  if (!till) return;
  resetResultFlags();
  gameState.globalDataInfo.ordersUnderWay++;
  gameState.globalDataInfo.orderedAt = clock.elapsed();
  gameState.globalDataInfo.bShowMallOrderTip = true;
  till.pay(...values, bridge.payCallbackUrl, bridge.payCallback2);
}

/** The host has said something about the order, so the player knows what has become of it. */
export function closeOrderTip(): void {
  gameState.globalDataInfo.orderedAt = -Infinity;
  PopLayerManger.closeView(ViewConstantVals.SENDORDERTIP);
}

/** The host answers with one text: a result, an order to choose a pay type for, a page to open, or a message. */
export function handleHostResult(text?: string): void {
  closeOrderTip();
  if (!text || (text === ORDER_IN_DOUBT && hasGoods())) return;
  if (text.includes('payResult')) return readJson(text, recordResult);
  if (text.includes('popViewName')) {
    // The player's choice hands the order over anew.
    forgetOrder();
    return readJson(text, choosePayType);
  }
  if (text.includes('http')) return void PopLayerManger.popView(ViewConstantVals.PAYWEBVIEWNEW, text);
  if (text !== ORDER_IN_DOUBT) forgetOrder();
  void PopLayerManger.popView(ViewConstantVals.ANTIADDICTIONTIP, { code: 0, msg: text, countDown: 0 });
}

function forgetOrder(): void {
  const session = gameState.globalDataInfo;
  session.ordersUnderWay = Math.max(0, session.ordersUnderWay - 1);
}

function readJson<T>(text: string, use: (value: T) => void): void {
  const value = parseJson<T>(text);
  if (value) use(value);
  else log.warn('支付结果无法解析');
}

/** The player has closed the tip, or left the game and come back, while the order goes on. */
function isOrderInDoubt(): boolean {
  return !hasGoods() && clock.elapsed() - gameState.globalDataInfo.orderedAt < LONGEST_DOUBT_MS;
}

/** The goods may come before the host's word. */
const hasGoods = () => gameState.globalDataInfo.sdkPaySuccessReturn === -1;

function recordResult({ payResult }: { payResult?: { status: number } }): void {
  const session = gameState.globalDataInfo;
  if (hasGoods()) session.bShowMallOrderTip = false;
  const isPaid = payResult !== undefined && payResult.status > 0;
  session.sdkPaySuccessReturn = isPaid ? 1 : -1;
  if (!isPaid) forgetOrder();
}

function choosePayType(order: Order): void {
  void PopLayerManger.popView(ViewConstantVals.PAYSELECTTYPEVIEW, order);
}

function mustVerifyName(): boolean {
  const { nRealNameOpenCode, sAuthConfigStr } = gameState.globalDataInfo;
  if (gameState.userInfo.bRealNameAuth || nRealNameOpenCode === -1) return false;
  return parseJson<{ guestPay?: number }>(sAuthConfigStr)?.guestPay === 0;
}

/** Lets the first pay push that follows show its result. */
function resetResultFlags(): void {
  gameState.globalDataInfo.sPaySuccGetFlag = '';
  gameState.globalDataInfo.bGetTipsSmlPayOK = false;
}

/** Only native shells know charge types, and only they may let the player choose how to pay. */
function routeOrder(bridge: MySdk, order: Order): { order: Order; playerChooses: boolean } {
  if (!host.device.native) return { order, playerChooses: false };
  if (bridge.getThirdToOfficial('')) return { order, playerChooses: true };
  const chargeType = getFeatureShowNumber(ConstantVals.replacePay_svconfig);
  return { order: withParams(order, { chargeType }), playerChooses: offersChoice(bridge, chargeType) };
}

function offersChoice(bridge: MySdk, chargeType: number): boolean {
  const isIos = host.device.os === 'ios';
  if (!bridge.getChargeTypeArray().includes(chargeType))
    return isIos && Boolean(bridge.getPipPayViewPrefab(chargeType));
  return chargeType === 2 || chargeType === 3 || (chargeType === 1 && isIos);
}
