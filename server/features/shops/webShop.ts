/*
 * Serves a shop that is opened as a web page: its routes list the goods, send a code to a phone,
 * take an order, and show the orders and their notes. A purchase passes the checks of good,
 * contact, balance and code in this order, and only then is the wallet touched and the order
 * stored. An order's progress isn't stored but derived from its age. The game's own connection is
 * used for an icon in the room, which follows the player's vouchers, and for opening the shop from
 * the backpack.
 */
import { GoodsType, OrderStatus, SHOP_API, type ShopItem, type ShopOrder } from '@game/common/data/giftShop';
import { amountOf, PropId, USE_OPERATION } from '@game/common/data/props';
import { dateTimeText } from '@game/common/days';
import { PHONE_CARDS, props } from '@game/common/props/activity300';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { PHONE_NUMBER, VerificationCodes } from '../../accounts/VerificationCodes';
import type { WebCall } from '../../core/WebApi';
import { addressOf, type GoodsPicture } from '../../families/goodsPictures';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const { PHONE_CREDIT, PARCEL, CARD, PROP, FORMLESS } = GoodsType;

interface Good {
  /**
   * Has to be unique over both lists of goods, since a purchase searches them as one and takes the
   * first match.
   */
  id: number;
  name: string;
  type: number;
  picture: GoodsPicture;
  /** In crystal vouchers. */
  price: number;
  /** The prop that is delivered. */
  prop?: number;
  /** The prop that can pay instead of the price. */
  voucher?: number;
}

/**
 * The prices are compared with the player's count of crystals, both for the icon in the room and
 * for the list of what he can afford.
 */
export const ON_SALE: Good[] = [
  { id: 1, name: '10元话费', type: PHONE_CREDIT, picture: 'credit10', price: 100 },
  { id: 2, name: '30元话费', type: PHONE_CREDIT, picture: 'credit30', price: 290 },
  { id: 3, name: '50元话费', type: PHONE_CREDIT, picture: 'credit50', price: 480 },
  { id: 4, name: '视频月卡', type: CARD, picture: 'videoCard', price: 150 },
  { id: 5, name: '20元图书卡', type: CARD, picture: 'bookCard', price: 200 },
  { id: 6, name: '电影票兑换券', type: CARD, picture: 'shoppingCard', price: 500 },
  { id: 7, name: '小鱼马克杯', type: PARCEL, picture: 'mug', price: 300 },
  { id: 8, name: '鲸鱼抱枕', type: PARCEL, picture: 'whale', price: 600 },
  { id: 9, name: '充电宝', type: PARCEL, picture: 'powerBank', price: 900 },
  { id: 10, name: '头戴耳机', type: PARCEL, picture: 'headphones', price: 1500 },
  { id: 11, name: '幸运宝箱', type: PROP, picture: 'chest', price: 5, prop: PropId.LUCKY_CHEST },
  { id: 12, name: '白银弹头', type: PROP, picture: 'missile', price: 3, prop: PropId.SILVER_MISSILE },
];

/**
 * These cost one phone card of the matching kind. They are kept out of ON_SALE, because a price of
 * 0 would count as affordable for everybody and the room's icon would never go away.
 */
const FOR_VOUCHERS: Good[] = [
  { id: 101, name: '1元话费', type: PHONE_CREDIT, picture: 'credit1', price: 0, voucher: props.ONE_YUAN_CARD.id },
  { id: 102, name: '5元话费', type: PHONE_CREDIT, picture: 'credit5', price: 0, voucher: props.FIVE_YUAN_CARD.id },
  { id: 103, name: '10元话费', type: PHONE_CREDIT, picture: 'credit10', price: 0, voucher: props.TEN_YUAN_CARD.id },
];

/** The categories: first one with everything, then one for each type. */
const CATEGORIES = [
  ON_SALE,
  ...[PHONE_CREDIT, CARD, PARCEL, PROP].map(it => ON_SALE.filter(({ type }) => type === it)),
];

/** How long an order waits, and how long it is on its way then. */
const STAGE_MS = 60_000;
/**
 * The newest orders that are kept for a player; older ones fall off the end.
 */
const MOST_KEPT = 100;
const SUCCESS = 'success';

/**
 * The time is in milliseconds, and the stage of the delivery is worked out from it. The notes are
 * made once at the purchase, so they stay the same at each look.
 */
interface Order {
  id: number;
  name: string;
  type: number;
  time: number;
  notes: [string, string];
}

const crystals = amountOf(PropId.CRYSTAL);
const affordableFor = ({ wallet }: Player) => ON_SALE.filter(({ price }) => price <= wallet.count(PropId.CRYSTAL));

/**
 * Goods that deliver no prop get 0 for it. One picture serves for both sizes.
 */
const itemOf = ({ id, name, type, picture, price, prop = 0 }: Good): ShopItem => ({
  id,
  itemid: id,
  shopname: name,
  typeid: type,
  daoju_id: prop,
  small_img: addressOf(picture),
  big_img: addressOf(picture),
  shopspend: price,
  homepage_display: '1',
});

/**
 * A prop goes straight to the wallet and needs no contact. All else needs a well-formed phone
 * number, and a parcel needs a name and both parts of the address as well.
 */
function checkContact({ type }: Good, { field }: WebCall): void {
  if (type === PROP) return;
  if (!PHONE_NUMBER.test(field('telphone'))) throw new Refusal('手机号码格式有误');
  if (type === PARCEL && !['name', 'receiveaddr', 'detailaddr'].every(field)) throw new Refusal('收货信息不完整');
}

/** Sells goods for crystal vouchers over the web API. Nothing is really sent, so no contact data is kept. */
export const webShop = feature('webShop', ({ web, onPlayer, when, state, scenario, world }) => {
  // The orders stand newest first, which the numbering of new ones relies on. A code is asked for
  // by default.
  const accountOf = state(() => ({ orders: [] as Order[], asksCode: true }));
  const codes = new VerificationCodes(world);
  /** The phone to which a code was sent. It outlasts a lost line: many players leave the game to read the message. */
  const codeSentTo = new WeakMap<Player, string>();

  function notesFor({ type }: Good): Order['notes'] {
    // Draws a new number of eight digits at each call, so a card's number has sixteen digits from
    // two draws and its secret is a third.
    const digits = () => world.dice.integer(10_000_000, 99_999_999);
    if (type === CARD) return [`卡号：${digits()}${digits()}`, `卡密：${digits()}`];
    if (type === PARCEL) return ['深海快递已送达', `运单号：${digits()}`];
    return [type === PROP ? '道具已放入背包' : '话费已到账', '祝您游戏愉快'];
  }

  function statusOf({ type, time }: Order): string {
    // Full minutes since the purchase: after 90 seconds the stage is 1 and the order is on its
    // way, after 120 seconds it is 2 and the order is delivered. A prop counts as delivered at
    // once.
    const stage = Math.floor((world.clock.now() - time) / STAGE_MS);
    if (type === PROP || stage >= 2) return OrderStatus.DELIVERED;
    return stage === 0 ? OrderStatus.WAITING : OrderStatus.ON_ITS_WAY;
  }

  function rowOf(order: Order): ShopOrder {
    const { id, name, type, time, notes } = order;
    // Built without the notes, so that the next lines decide what of them may be shown in the
    // list.
    const row = { id, orderid: `SC${time}`, shopname: name, typeid: type, status: statusOf(order) };
    // Only the route that asks for a code tells a card's secret.
    const [note1, note2] = type === CARD ? [] : notes;
    return { ...row, insertdate_ts: time, insertdate_ch: dateTimeText(time), note1, note2 };
  }

  /** The phone for the code. A bound phone guards the account, so a typed one counts only if no code is asked for. */
  function phoneFor(player: Player, typed: string): string {
    const { phone } = player.record;
    // With codes, the bound phone wins over the typed one; without them, the typed one wins and
    // the bound phone only fills a gap.
    return accountOf(player).asksCode ? phone || typed : typed || phone;
  }

  function showRoomIcon(player: Player): void {
    // Also pushed when it is false, so that the icon goes away once the vouchers no longer reach
    // for the cheapest good. A player without a seat gets no message.
    const isDisplay = affordableFor(player).length > 0;
    world.rooms.seatOf(player)?.push(CmdCode.GIFT_SHOP_EXCHANGE, buildProto.IsDisplayExchangeResp, { isDisplay });
  }

  when('configure', config => Object.assign(config, { feature_lq_shop: 1, game_notify_exchange: 1 }));
  // On entering, only a positive answer is sent. A later change of the crystals, either way, is
  // told by the next hook.
  when('enterRoom', ({ player }) => affordableFor(player).length > 0 && showRoomIcon(player));
  when('walletChanged', (player, _way, { id }) => id === PropId.CRYSTAL && showRoomIcon(player));

  web(`${SHOP_API}/index.php`, ({ signer }) => ({
    status: SUCCESS,
    msg: {
      totalData: CATEGORIES.map(goods => goods.map(itemOf)),
      special: FOR_VOUCHERS.map(itemOf),
      showVerifyBtn: accountOf(signer()).asksCode ? '1' : '0',
    },
  }));

  web(`${SHOP_API}/searchDiffCatelogyData.php`, ({ signer }) => ({
    status: SUCCESS,
    // The room's shop would ask for a phone for every prop, unless the type says that it needs no form.
    data: affordableFor(signer()).map(good => ({ ...itemOf(good), typeid: good.type === PROP ? FORMLESS : good.type })),
  }));

  // A prop without a good of its own gets 0, which leads to the catalogue.
  web(`${SHOP_API}/getJumpShopId.php`, ({ field }) => ({
    status: SUCCESS,
    shopID: `${FOR_VOUCHERS.find(({ voucher }) => `${voucher}` === field('mapperid'))?.id ?? 0}`,
  }));

  web(`${SHOP_API}/getCode.php`, ({ field, signer }) => {
    const player = signer();
    const phone = phoneFor(player, field('telphone'));
    if (!PHONE_NUMBER.test(phone)) throw new Refusal('请先绑定手机号码');
    codes.send(phone);
    // Noted only after the code has been sent. The purchase redeems the code against this number
    // and not against one typed into the order's form.
    codeSentTo.set(player, phone);
    return { msg: '验证码已发送，请注意查收' };
  });

  web(`${SHOP_API}/buy.php`, call => {
    const { field, signer } = call;
    const player = signer();
    const { wallet } = player;
    const account = accountOf(player);
    const good = [...ON_SALE, ...FOR_VOUCHERS].find(({ id }) => `${id}` === field('shopid'));
    // The request must name the voucher that the good takes, or none if the good costs crystals.
    // This refuses an order whose means of payment doesn't fit the good.
    if (!good || `${good.voucher ?? ''}` !== field('itemid')) throw new Refusal('该商品已下架');
    checkContact(good, call);

    // A phone card pays alone and one is enough; otherwise the full price is due in crystals.
    const cost = good.voucher ? { id: good.voucher, count: 1 } : crystals(good.price);
    // The balance is checked before the code is redeemed, so a player who can't pay doesn't use up
    // his code.
    if (wallet.count(cost.id) < cost.count) throw new Refusal(good.voucher ? '话费卡不足' : '水晶礼券不足');
    // A parcel needs a code even in a shop that asks for none elsewhere, and a prop never needs
    // one.
    const needsCode = good.type === PARCEL || (account.asksCode && good.type !== PROP);
    if (needsCode) codes.redeem(codeSentTo.get(player) ?? '', field('verifyCode'));
    // From here on nothing refuses the order by design: every check must stay above this line, or
    // a refusal would come after the payment.
    wallet.take(cost);
    if (good.prop) wallet.give({ id: good.prop, count: 1 });

    // The newest order has the highest id, so counting on from it keeps ids unique even after old
    // orders have been cut off.
    const id = (account.orders[0]?.id ?? 0) + 1;
    const order = { id, name: good.name, type: good.type, time: Math.floor(world.clock.now()), notes: notesFor(good) };
    account.orders = [order, ...account.orders].slice(0, MOST_KEPT);
    // Props are left out, so listeners hear only of phone credit, cards and parcels.
    if (good.type !== PROP) world.hooks.emit('exchanged', player, good.name);
    return { isok: SUCCESS, msg: '兑换成功，可在兑换记录中查看', endsj: `${wallet.count(PropId.CRYSTAL)}` };
  });

  web(`${SHOP_API}/itemData.php`, ({ signer }) => ({ isok: SUCCESS, data: accountOf(signer()).orders.map(rowOf) }));

  web(`${SHOP_API}/note.php`, ({ field, signer }) => {
    const player = signer();
    const { orders, asksCode } = accountOf(player);
    const order = orders.find(({ id }) => `${id}` === field('id'));
    // An unknown id gets the same answer as an order that is still on its way.
    if (!order || statusOf(order) !== OrderStatus.DELIVERED) throw new Refusal('订单尚未发货');
    // Nothing is spent, so the code stays valid for a player who asks again because the line has lost the answer.
    if (asksCode) codes.check(player.record.phone, field('verify'));
    const [note1, note2] = order.notes;
    return { isok: SUCCESS, data: { note1, note2 } };
  });

  // Using crystals or a phone card from the backpack opens the shop. The item's id is sent back as
  // mapperid, with which getJumpShopId.php finds the good that this card pays for.
  onPlayer(
    CmdCode.LOGIN_PACK_ITEM_OPT,
    {
      request: buildProto.LoginServerPackageReq,
      reply: buildProto.LoginServerPackageResp,
      only: ({ itemid, operation }) =>
        operation === USE_OPERATION && (itemid === PropId.CRYSTAL || PHONE_CARDS.some(({ id }) => id === itemid)),
    },
    ({ player, request: { itemid }, reply }) =>
      reply({ type: USE_OPERATION, itemid, score: player.wallet.score, openpage: true, mapperid: itemid }),
  );

  // With 2000 crystals every good on sale is affordable, as the dearest costs 1500, and the one
  // card pays for good 102.
  const customer = {
    ...VETERAN,
    props: [
      crystals(2000),
      { id: PropId.SPAR, count: 3000 },
      { id: PropId.GIFT_COUPON, count: 60 },
      { id: props.FIVE_YUAN_CARD.id, count: 1 },
    ],
  };
  scenario('giftShop', {
    ...customer,
    about: 'Vouchers, fragments and a bound phone; text messages appear on the server’s terminal',
    arrange: ({ record }) => (record.phone = '13800000000'),
  });
  scenario('giftShopUnbound', { ...customer, about: 'The same without a phone, which the forms ask him to bind' });
  scenario('giftShopNoCode', {
    ...customer,
    about: 'The same in a shop that has the number typed twice in the place of a code',
    // Changes the player's own state only, so other players are still asked for a code.
    arrange: player => (accountOf(player).asksCode = false),
  });
});
