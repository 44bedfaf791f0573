import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('/fish/giftShop', {
  GIFTEXCHANGE_PHONEVIEW: { file: 'giftExView', name: 'GIFT_PHONE_VIEW' },
  GAMEGIFTSHOPVIEW: 'gameGiftShopView',
  GIFTCHECKPWDCODE: 'giftCheckPwdCode',
  GIFTCODE: 'giftCode',
  GIFTCODERECORD: 'giftCodeRecord',
  GIFTLAYER: 'giftLayer',
  GIFTLAYER2: 'giftLayer2',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
