import { ask, askActivityIcons, closeViews, isInHall, isInRoom } from '@game/client/util/shorthands';
import { clock, events } from '@game/engine';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Award, ChargeExtItemsResp, GiftPackageBoughtResp, Item, PayOkResp } from '@game/common/proto';
import type { TicketMallExchangeResp } from '@game/common/proto';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { noteGain } from '@game/client/util/views/turns';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM as Queued } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import type { LoginManger } from '../LoginManger';
import { followUpPack } from './packFollowUps';
import { push, signal, type FrameExtra, type Push } from './push';
import { leaveOutBeans } from './untoldGains';

/** Where a pack came from: a push, which may be a replay, or an exchange, which may carry an artifact's bonus. */
export type PackSource = FrameExtra | TicketMallExchangeResp;

const MONEY_TREE_ACTIVITY = 238;
/** Comes on top of another purchase, and is shown all the same. */
const BONUS_PACK = 'DJ_11';

/** What the server sends once a payment or an exchange has gone through. */
export const payPushes: Push[] = [
  push(CmdCode.GAMEPAYOK, buildProto.PayOkResp, onScorePaid),
  push(CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD, buildProto.Item, onPropPaid),
  push(CmdCode.USER_BOUGHT_GIFT_PACKAGE, buildProto.GiftPackageBoughtResp, onPackPaid),
  push(CmdCode.CHARGE_EXT_ITEMS, buildProto.ChargeExtItemsResp, onExtras),
  // This pack's content is drawn by lot, and the view that would show it may have gone while the player paid.
  push(CmdCode.SEASON_KHL_LIBAO_PUSH, buildProto.KuaiHuoLinLbPush, ({ awards }) => GameUtil.showAward(awards)),
  push(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeResp, (reply, manager) => {
    manager.giftPageOperation(reply.cid, reply.awards, reply);
    BackpackManager.resetBackPackCountAndRefresh(ConstantVals.PROPDATA_GIFTID, reply.pointTickets);
    BackpackManager.refreshHallAllScore(reply.userScore);
    GameUtil.queryActIconList(true);
    GameUtil.queryActIconList(false);
  }),
  signal(CmdCode.VIP_CHANGE, (respData, manager) => {
    if (respData) takeVipLevel(buildProto.VipChangeResp.decode(respData).newVip);
    const show = () => void PopLayerManger.popView(Views.VIPLEVELUPLAYERVIEW, { respData });
    manager.scheduleOnce(() => GameUtil.pushViewToList(Queued.VIPLEVELUP, show), 2);
    ask(CmdCode.NOBLE_QUERY_INFO);
    if (isInHall()) refreshMoneyTree();
  }),
  push(CmdCode.MRLB_TODAY_BOUTH, buildProto.EveryDayBuyProp, bought => (GameUtil.everyDayBuyProp = bought)),
];

/** The level counts at once, since a change of scene drops the show. */
function takeVipLevel(level: number): void {
  GameUtil.userInfo.newUserMemberOrder = level;
  events.emit(ConstantVals.UPDATEUSERINFO);
}

/** The common end of every pack: counts, the award pop-up, and what this very pack sets off. */
export function deliverPack(manager: LoginManger, packId: string, awards: readonly Award[], source?: PackSource): void {
  noteGain();
  const isReplay = source != null && 'offLineMsg' in source && source.offLineMsg;
  for (const { id, count } of awards) {
    if (id === ConstantVals.PROPDATA_LUCKYSCORE) {
      leaveOutBeans(count);
      GameUtil.queryUserScore();
    } else if (!isReplay) BackpackManager.addBackPackCountAndRefresh(id, count);
  }
  GameUtil.sendQueryThinPackInfo();
  const items = awards.map(({ id, count }) => ({ id, cnt: count }));
  const tellShown = () => events.emit(ConstantVals.AWARD_SHOW_FINSHED);
  const show = () => {
    // A callback keeps the page beneath as it is until the show is over, so only a view that waits for that gets one.
    const overCallBack = events.hasListener(ConstantVals.AWARD_SHOW_FINSHED) ? tellShown : undefined;
    GameUtil.onShowAwardLayer(items, null, true, true, { sqBonus: source, overCallBack });
  };
  if (items.length > 0) GameUtil.pushViewToList(Queued.AWARDANIM, show);
  else tellShown();
  followUpPack(packId, manager);
}

/** One payment shows one result: true for its first push only. Several payments may be under way. */
function claimResult(): boolean {
  const session = GameUtil.globalDataInfo;
  const isFirst = session.sPaySuccGetFlag !== 'payOk' || session.ordersUnderWay > 0;
  session.sPaySuccGetFlag = 'payOk';
  session.ordersUnderWay = Math.max(0, session.ordersUnderWay - 1);
  return isFirst;
}

function acknowledge(): void {
  ask(CmdCode.CLIENT_POPED_PAY_OK_WIN);
}

function acknowledgeSoon(manager: LoginManger): void {
  // A function of its own each time: scheduling the same one again would replace an acknowledgement that waits.
  manager.scheduleOnce(() => acknowledge(), 0.2);
}

function refreshMoneyTree(): void {
  if (GameUtil.getActIsOpen(MONEY_TREE_ACTIVITY)) events.emit(ConstantVals.MONEYTREEMAININFOREQEVENT);
}

function onScorePaid(reply: PayOkResp, manager: LoginManger): void {
  noteGain();
  void MathUtil.delayTime(500).then(() => GameUtil.sendQueryThinPackInfo());
  GameUtil.globalDataInfo.sdkPaySuccessReturn = -1;
  closeViews(Views.MALLGETORDERTIP, Views.SENDORDERTIP, Views.BULLETEGOGOGOLAYER, Views.EXCHANGEGAMEPROPLACK);
  askActivityIcons();
  events.emit(ConstantVals.PAY_SUCCESS);
  if (reply.score > 0 && !claimResult()) return acknowledge();

  GameUtil.pushViewToList(Queued.SCOREPAY, () => {
    closeViews(Views.POPUP, Views.PAYWEBVIEW);
    GameUtil.userInfo.newUserMemberOrder = reply.newMember;
    if (reply.score > 0) showPaidScore(reply, manager);
    else clock.setTimeout(GameUtil.setPopViewListUnLock, 1);
    events.emit(ConstantVals.UPDATEUSERINFO);
    if (!isInRoom()) ask(CmdCode.LOGIN_FETCH_PLAYER_INFO);
  });
}

function showPaidScore(reply: PayOkResp, manager: LoginManger): void {
  refreshMoneyTree();
  acknowledgeSoon(manager);
  if (!GameUtil.globalDataInfo.isQzoneOneMoney) {
    return void PopLayerManger.popView(Views.PAYSUCCESS, { isProp: false, data: reply });
  }
  GameUtil.globalDataInfo.isQzoneOneMoney = false;
  void ResourceLoadUtil.openTips({ str: '购买成功,请前往背包查收' });
  GameUtil.setPopViewListDelayUnLock();
}

function onPropPaid(item: Item, manager: LoginManger, ext: FrameExtra): void {
  noteGain();
  // Coupons count at once: by their number the player is offered what he wanted, or is asked for more money.
  if (item.itemId === ConstantVals.PROPDATA_GIFTID && !ext?.offLineMsg)
    BackpackManager.addBackPackCountAndRefresh(item.itemId, item.count);
  if (item.isBuyProp) acknowledgeSoon(manager);
  GameUtil.sendQueryThinPackInfo();
  GameUtil.globalDataInfo.sdkPaySuccessReturn = -1;
  closeViews(Views.PAYWEBVIEW, Views.MALL, Views.MONTHCARD, Views.SENDORDERTIP, Views.MALLGETORDERTIP);
  if (!claimResult()) return acknowledge();

  GameUtil.pushViewToList(Queued.PROPPAY, () => {
    GameUtil.userInfo.newUserMemberOrder = item.newVip;
    if (item.isBuyProp) void showBoughtProp(item);
    else void PopLayerManger.popView(Views.SENDPROP, { id: item.itemId, cnt: item.count }, null, 0);
  });
}

async function showBoughtProp(item: Item): Promise<void> {
  const { itemId: id, count, hmoney, nmember } = item;
  events.emit(ConstantVals.UPDATEUSERINFO);
  if (id === ConstantVals.PROPDATA_GIFTID) {
    GameUtil.sendQueryThinPackInfo();
    await MathUtil.delayTime(1000);
    void PopLayerManger.popView(Views.MALLGIFTBUYSUCESS, { id, count, hmoney, nmember });
  } else {
    void PopLayerManger.popView(Views.PAYSUCCESS, { isProp: true, data: item });
  }
  closeViews(Views.JIUJIJIN);
  if (!isInRoom()) ask(CmdCode.LOGIN_THIN_PACK_INFO);
}

function onPackPaid({ liBaoId, items }: GiftPackageBoughtResp, manager: LoginManger, ext: FrameExtra): void {
  GameUtil.globalDataInfo.sdkPaySuccessReturn = -1;
  closeViews(Views.MALLGETORDERTIP);
  // The pack's icon may go with the purchase.
  askActivityIcons();
  const isShown = claimResult() || liBaoId === BONUS_PACK || GameUtil.getIsGiftCharge(liBaoId);
  if (!isShown) {
    // Only the show would have counted what the pack brought.
    GameUtil.sendQueryThinPackInfo();
    GameUtil.queryUserScore();
    return acknowledge();
  }
  closeViews(Views.BANKRUPTCYVIEW);
  manager.giftPageOperation(liBaoId, items, ext);
  acknowledgeSoon(manager);
}

/** The extras count at once: their show may come after the new totals, or never. */
function onExtras({ chargeType, extItems }: ChargeExtItemsResp, manager: LoginManger): void {
  if (chargeType <= 1) return;
  for (const { id, count } of extItems) BackpackManager.addBackPackCountAndRefresh(id, count);
  const show = () => void PopLayerManger.popView(Views.PAYSUCCESS, { isProp: true, data: extItems, extra: true });
  manager.scheduleOnce(() => GameUtil.pushViewToList(Queued.EXTRAGET, show), 0.5);
}
