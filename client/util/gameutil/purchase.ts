import { onceSettled } from '@game/client/net/unlessAnswered';
import { MySdk } from '@game/client/sdk/MySdk';
import { LONGEST_WAIT_SECONDS } from '@game/client/net/longestWait';
import { buildProto, CmdCode } from '@game/common/proto';
import { type Component, events, type Node } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { holdLoadLayer } from '../tips/waitLayers';
import { isTooEarlyToBuy } from '../views/earlyPress';
import { PopLayerManger } from '../views/PopLayerManger';
import { ViewConstantVals } from '../views/ViewConstantVals';
import { queryActIconList } from './activities';
import { getTicketIsOpen } from './config';
import { gameState } from './gameState';
import { getBuyPropNeedPrice, getGiftPackPropInfo, getIsGiftCharge, type PackId, sellsCoupons } from './packs';
import { tellLoginServer } from './send';

export interface BuyBtnData {
  currentBuyCnt?: number;
  maxBuyCnt?: number;
  /** Hidden once the limit is reached. */
  btn?: Node;
  /** The "already bought" mark, shown in the place of `btn`. */
  ygm?: Node;
  /** The pack's picture, for the purchase's confirmation. */
  img?: string;
  price?: number;
  /** The pack to buy. The price of a listed one is shown instead of `price`. */
  dj?: string;
  priceNameExt?: string;
  /** Takes the click in the place of the purchase. */
  call?: (index: number | undefined, dj?: string, img?: string) => void;
  /** Counts from 1. */
  index?: number;
  buyCondition?: () => boolean;
}

/** What is being bought; the data of the coupon exchange's confirmation. */
export interface Goods {
  cid: string;
  /** The price in coupons, if the page knows a fresher one than the list of packs. */
  giftCount?: number;
  propId?: number;
  propCount?: number;
  exchangeCount?: number;
  propName?: string;
  shopName?: string;
  image?: string;
  realScore?: number;
  specialOperation?: boolean;
  /** The prop id of the double card that the player has chosen to spend. */
  doubleCard?: number;
  callBack?: () => void;
  okCallBack?: () => void;
}

export type BuyButtonOptions = Omit<BuyBtnData, 'dj' | 'btn'>;

type PurchaseValues = [cid: string, price: number, count: number, exchangeCount: number, name: string, icon: string];

/** A coupon pack asks for confirmation; anything else is paid by the caller's action. */
export function buyShop(pay: () => unknown, goods: Goods): void {
  if (isTooEarlyToBuy()) return;
  // A purchase of coupons is made for the remembered one, which waits for them.
  if (!sellsCoupons(goods)) clearGiftBuyTempInfo();
  if (!getIsGiftCharge(goods.cid)) return void pay();
  const giftCount = getGiftPackPropInfo(goods.cid)?.price;
  void PopLayerManger.popView(ViewConstantVals.EXCHANGEGAMEPROPTIPS, { giftCount, ...goods });
}

/** Sells a pack for coupons, or for money on a channel without them. A caller that sends the exchange takes coupons. */
export function buyTicketPackage(
  packId: PackId,
  image: string,
  options: Pick<Goods, 'okCallBack' | 'specialOperation'> = {},
): void {
  const pack = getGiftPackPropInfo(packId);
  if (!pack) return;
  const { cid, price, name: propName, awards } = pack;
  // The confirmation names a pack of beans by their amount.
  const realScore = awards.find(({ id }) => id === ConstantVals.PROPDATA_LUCKYSCORE)?.count;
  const pay = () => options.specialOperation || Pay(price, propName, cid);
  buyShop(pay, { cid, propName, propCount: 1, realScore, image, ...options });
}

/** For a pack whose exchange `page` sends itself, also after the player has had to buy coupons first. */
export function buyTicketPackageCustomSendMsg(
  packId: PackId,
  image: string,
  { okCallBack, page }: Pick<Goods, 'okCallBack'> & { page?: Component } = {},
): void {
  const pack = getGiftPackPropInfo(packId);
  if (!pack) return;
  const rechargePrice = getBuyPropNeedPrice(pack.price);
  if (rechargePrice !== null)
    setGiftSpecialBuyTempInfo(pack.cid, rechargePrice, pack.price, 1, pack.name, image, okCallBack);
  if (page) forgetPurchaseWith(page);
  buyTicketPackage(packId, image, { okCallBack, specialOperation: true });
}

/** `useDouble` is the prop id of a double card to spend on the pack. */
export function sendExchangeGameProp(cid: string, exchangeCount: number, useDouble?: number): void {
  const session = gameState.globalDataInfo;
  if (session.giftBuyTempInfo?.cid === cid) clearGiftBuyTempInfo();
  // The receipt that may follow belongs to no earlier payment.
  session.sPaySuccGetFlag = '';
  tellLoginServer(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeReq, { cid, exchangeCount, useDouble });
  const watch = {};
  const release = holdLoadLayer();
  const settle = onceSettled(CmdCode.TICKET_MALL_EXCHANGE, LONGEST_WAIT_SECONDS, isAnswered => {
    events.targetOff(watch);
    release();
    if (!isAnswered) doubtOffer(cid);
  });
  // The line that is back was lost meanwhile, and the reply with it.
  events.once(ConstantVals.LOGINSCUESS, () => settle(false), watch);
}

/** Has the offers asked for again: without the reply to an exchange nobody knows what is still sold. */
function doubtOffer(packId: string): void {
  for (const left of [true, false]) queryActIconList(left);
  events.emit(ConstantVals.PURCHASE_UNANSWERED, packId);
}

/** Starts a money payment through the host. */
export function Pay(price: number, description: string, productCode: string, extra = ''): void {
  const sdk = MySdk.ins;
  const orderParams = sdk.getPayOteherParm(productCode, extra);
  sdk.pay(gameState.userInfo.dwUserID, description, price, sdk.getSpreadId(), 0, orderParams, undefined);
}

export function popFirstChargeGiftView(
  options: { isPopMall?: boolean; unLockPopViewList?: boolean; unLockPopViewAdList?: boolean } = {},
): Promise<unknown> {
  const view = ViewConstantVals.FIRSTRECHARGE;
  // The three packs are sold for coupons only, so a channel without coupons gets the design with two.
  return PopLayerManger.popView(getTicketIsOpen() ? view : { ...view, path: `${view.path}Two` }, options);
}

/** Only one purchase waits for coupons at a time: this one and `setGiftSpecialBuyTempInfo` replace each other's. */
export function setGiftBuyTempInfo(
  ...[cid, price, count, exchangeCount, name, icon, doubleCard]: [...PurchaseValues, doubleCard?: number]
): void {
  clearGiftSpecialBuyTempInfo();
  gameState.globalDataInfo.giftBuyTempInfo = { cid, price, count, exchangeCount, name, icon, doubleCard };
}

export function clearGiftBuyTempInfo(): void {
  gameState.globalDataInfo.giftBuyTempInfo = null;
}

export function setGiftSpecialBuyTempInfo(
  ...[cid, price, count, exchangeCount, name, icon, call]: [...PurchaseValues, call?: () => void]
): void {
  clearGiftBuyTempInfo();
  gameState.globalDataInfo.giftBuySpecialTempInfo = { cid, price, count, exchangeCount, name, icon, call };
}

export function clearGiftSpecialBuyTempInfo(): void {
  gameState.globalDataInfo.giftBuySpecialTempInfo = null;
}

/** Only its page can finish the purchase that was just remembered, so a later top-up must not offer it without the page. */
export function forgetPurchaseWith(page: Component): void {
  const purchase = gameState.globalDataInfo.giftBuySpecialTempInfo;
  page.whenDestroyed(() => {
    if (gameState.globalDataInfo.giftBuySpecialTempInfo === purchase) clearGiftSpecialBuyTempInfo();
  });
}

function buyButtonSetter(method: 'setData' | 'setDataB') {
  return (btn: Node, packId: PackId, options: BuyButtonOptions = {}): void => {
    const pack = getGiftPackPropInfo(packId);
    if (!pack) return;
    btn.active = true;
    btn.getComponent('BuyBtn')?.[method]({ ...options, dj: pack.cid, btn });
  };
}

/** Shows a known pack on a buy button that hides once the limit is reached. */
export const setBuyPackgeGiftBtn = buyButtonSetter('setData');

/** Shows a known pack on a buy button that turns to "bought". */
export const setBuyPackgeGiftBtnB = buyButtonSetter('setDataB');

export function setTicketBtnInfo(node: Node, packId: PackId, suffix?: string, addMoneyName = true): void {
  node.getComponent('TicketBtn')?.refreshInfo(String(packId), suffix, addMoneyName);
}

declare module '@game/engine' {
  interface GlobalEvents {
    [ConstantVals.PURCHASE_UNANSWERED]: [packId: string];
  }
}
