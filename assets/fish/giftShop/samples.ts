/*
 * Lists the shop and gift code views that can be opened as samples, each with a scenario and,
 * where needed, the data for the view. Samples made by inShop send two requests before they hand
 * over their data; the others send none.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { GiftExchangeConfigName } from '@game/client/handle/layerScript/giftShop/NewGiftExchange/GiftExchangeData';
import { GameUtil } from '@game/client/util/GameUtil';
import { tellLoginServer } from '@game/client/util/gameutil/send';
import { ViewConstantVals as Views, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity300';
import { buildProto, CmdCode } from '@game/common/proto';

/**
 * The view's data carries ids as text, so the number is turned into a string.
 */
const voucher = `${props.FIVE_YUAN_CARD.id}`;
const PHONE_GOOD = 15;

/** A view in the shop's scenario. It first asks for what the hall would have: the shop's table and the player's props. */
const inShop = (view: ViewDescriptor, data?: unknown): Sample => ({
  scenario: 'giftShop',
  view,
  // The requests go out when data() is called, not when the table of samples is built, and the
  // data is returned without awaiting an answer.
  data() {
    tellLoginServer(CmdCode.GET_SYSTEM_CONFIG, buildProto.SystemConfigReq, { nameList: [GiftExchangeConfigName] });
    GameUtil.sendQueryThinPackInfo();
    return data;
  },
});

export const samples: Samples = {
  exchangeShop: inShop(Views.GIFTLAYER),
  exchangePhone: inShop(Views.GIFTEXCHANGE_PHONEVIEW, PHONE_GOOD),
  giftShop: inShop(Views.GIFTLAYER2, { type: 'lq' }),
  giftShopVoucher: {
    scenario: 'giftShopNoCode',
    view: Views.GIFTLAYER2,
    // The same id serves as shop entry and as item.
    data: () => ({ type: 'lqDetail', shopID: voucher, itemID: voucher }),
  },
  roomGiftShop: inShop(Views.GAMEGIFTSHOPVIEW),
  cardCodeCheck: { scenario: 'giftShop', view: Views.GIFTCHECKPWDCODE },
  giftCode: { scenario: 'giftCodes', view: Views.GIFTCODE },
  giftCodeRecord: { scenario: 'giftCodes', view: Views.GIFTCODERECORD },
};
