import { type Award, PropId } from '@game/common/data/props';
import { HIGHEST_VIP, rechargeFor, vipFor } from '@game/common/data/vip';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { beanPacksOf, sellsBeans } from '../../families/beanPacks';
import { freezes, locks } from '../../families/goods';
import type { Pack } from '../../families/Mall';
import { moneyFor, sellsTickets } from '../../families/prices';
import { feature } from '../../feature';

const LATE_MS = 30_000;

/** What the player is shown of a purchase. */
interface Receipt {
  cid: string;
  isPackage: boolean;
  awards: Award[];
}

/** The pay host. No money moves here: an order of an online player counts as paid, and is delivered at once. */
export const pay = feature('pay', ({ web, world, state, onPlayer, answerEmpty, scenario, cue }) => {
  const { mall, tally, hooks } = world;
  const servedLate = new Set<Player>();
  /** The receipts that each player has still to see, the oldest first. A line often dies during a payment. */
  const untoldTo = state(() => ({ receipts: [] as Receipt[] }));
  let orders = 0;

  /** The pack that was ordered. An order for beans names only the money, and no pack. */
  function packOf(cid: string, money: number): Pack {
    if (cid) return mall.get(cid);
    const pack = [...mall.unnamed, ...beanPacksOf(mall)].find(it => moneyFor(it) === money);
    return pack ?? mall.get(cid);
  }

  function tell(player: Player, pack: Pack, awards: Award[]): void {
    const isPackage = !sellsBeans(pack.cid) && !sellsTickets(pack) && !mall.unnamed.includes(pack);
    const receipt = { cid: pack.cid, isPackage, awards };
    untoldTo(player).receipts.push(receipt);
    announce(player, receipt);
  }

  onPlayer(CmdCode.CLIENT_POPED_PAY_OK_WIN, {}, ({ player }) => void untoldTo(player).receipts.shift());
  onPlayer(CmdCode.HAS_POPED_PAY_OK_WIN, {}, ({ player }) => {
    const { receipts } = untoldTo(player);
    for (const receipt of receipts) announce(player, receipt);
    // The client adds a pack to what it shows, though it may know of it already. So the true amounts follow.
    if (receipts.length > 0) player.pushBelongings();
  });

  web('/index.php/Pay/standIn', () => ({ notice: '这是模拟支付，不会产生任何真实扣款。' }));

  web('/index.php/Pay/Getorder/order.php', ({ field, sender }) => {
    const player = sender(field('userid'));
    const money = Number(field('paymoney'));
    const pack = packOf(field('prop_id'), money);
    const awards = mall.sellForMoney(player, pack, money);
    const change = recharge(player, money);
    if (servedLate.has(player)) world.timers.after(LATE_MS, () => tell(player, pack, awards));
    else tell(player, pack, awards);
    if (change.newVip > change.oldVip) player.push(CmdCode.VIP_CHANGE, buildProto.VipChangeResp, change);
    tally.add(player, 'payments', 1, { kind: pack.cid });
    tally.add(player, 'money', money, { kind: pack.cid });
    hooks.emit('paid', player, money, pack);
    return { orderid: `${world.clock.now()}-${++orders}`, msg: '' };
  });

  scenario('lateOrder', {
    about: 'Goods come half a minute after the payment: pay, leave the page and come back',
    arrange: player => servedLate.add(player),
  });

  cue('bring extras with a recharge', player => {
    const extItems = [locks(5), freezes(5)];
    player.wallet.give(...extItems);
    player.push(CmdCode.CHARGE_EXT_ITEMS, buildProto.ChargeExtItemsResp, { chargeType: 2, extItems });
  });

  // These hosts have closed their payment, so there are no free gifts.
  answerEmpty(CmdCode.WECHAT_FREE_DRAW_INFO, CmdCode.WECHAT_USER_STATUS, CmdCode.WECHAT_QUERY_WELFARE_INFO);
});

/** Adds to the recharge total. A VIP level that was granted in another way is never taken back. */
function recharge({ record }: Player, money: number) {
  const { vip: oldVip, recharged: lastTotalPayMoney } = record;
  record.recharged += money;
  record.vip = Math.max(oldVip, vipFor(record.recharged));
  return { oldVip, newVip: record.vip, lastTotalPayMoney, currentTotalPayMoney: record.recharged };
}

/** Score, a single prop and a whole pack each have a push of their own. */
function announce(player: Player, { cid, isPackage, awards }: Receipt): void {
  const { vip, recharged } = player.record;
  // At the top there is no next level, and then the receipt leaves its line out.
  const nextVip = vip < HIGHEST_VIP ? vip + 1 : 0;
  const toPay = Math.max(0, rechargeFor(nextVip) - recharged);
  if (isPackage)
    return player.push(CmdCode.USER_BOUGHT_GIFT_PACKAGE, buildProto.GiftPackageBoughtResp, {
      liBaoId: cid,
      items: awards,
    });
  const [{ id, count }, ...extItems] = awards;
  if (extItems.length > 0)
    player.push(CmdCode.CHARGE_EXT_ITEMS, buildProto.ChargeExtItemsResp, { chargeType: 2, extItems });
  if (id === PropId.SCORE) {
    const result = { score: count, newMember: vip, newHmoney: toPay, newNextMember: nextVip };
    player.push(CmdCode.GAMEPAYOK, buildProto.PayOkResp, result);
    player.pushScore();
  } else {
    const item = { isBuyProp: true, itemId: id, count, newVip: vip, hmoney: toPay, nmember: nextVip };
    player.push(CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD, buildProto.Item, item);
  }
}
