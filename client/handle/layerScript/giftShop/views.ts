import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export interface GiftLayerData {
  /** "lq" opens the gift tab, any other type the order of one item. */
  type: string;
  from?: string;
  /** The backpack's name for that item, and the prop that pays for it. */
  shopID?: string;
  itemID?: string;
}

/** The order whose card is to be shown. */
export interface CardOrder {
  sign: string;
  id: string;
  orderid: string;
  /** No code is asked for. */
  isHideBindPhoneBtn: boolean;
}

export const views = viewsIn('/fish/giftShop', {
  GIFTEXCHANGE_PHONEVIEW: typed<number>({ file: 'giftExView', name: 'GIFT_PHONE_VIEW' }),
  GAMEGIFTSHOPVIEW: 'gameGiftShopView',
  GIFTCHECKPWDCODE: typed<CardOrder | undefined>('giftCheckPwdCode'),
  GIFTCODE: 'giftCode',
  GIFTCODERECORD: 'giftCodeRecord',
  GIFTLAYER: 'giftLayer',
  GIFTLAYER2: typed<GiftLayerData | undefined>('giftLayer2'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
