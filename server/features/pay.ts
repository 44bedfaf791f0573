import { PropId } from '@game/common/data/props';
import { PACK_PREFIXES } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Pack } from '../families/Mall';
import { feature, Refusal } from '../feature';

/** The pay host. No money moves here: an order of a player who is online counts as paid, and is delivered at once. */
export const pay = feature('pay', ({ web, world, answerEmpty }) => {
  let orders = 0;

  web('/index.php/Pay/Getorder/order.php', ({ field }) => {
    const player = world.accounts.online.find(({ id }) => `${id}` === field('userid'));
    const pack = field('prop_id') ? world.mall.packs.find(({ cid }) => cid === field('prop_id')) : world.mall.unnamed;
    if (!player) throw new Refusal('请先登录');
    if (!pack) throw new Refusal('商品不存在');
    if (Number(field('paymoney')) !== pack.price) throw new Refusal('支付金额有误');
    pack.check?.(player, 1);
    player.wallet.give(...pack.awards);
    pack.onBought?.(player, 1);
    announce(player, pack);
    return { orderid: `${world.clock.now()}-${++orders}`, msg: '' };
  });

  // No free gifts for hosts whose payment is closed.
  answerEmpty(CmdCode.WECHAT_FREE_DRAW_INFO, CmdCode.WECHAT_USER_STATUS, CmdCode.WECHAT_QUERY_WELFARE_INFO);
});

/** Score, a single prop and a whole pack each have a push of their own. */
function announce(player: Player, { cid, awards }: Pack): void {
  const { vip } = player.record;
  const [{ id, count }] = awards;
  if (cid.startsWith(PACK_PREFIXES.CHARGE_DJ_PREFIX) || awards.length > 1) {
    player.push(CmdCode.USER_BOUGHT_GIFT_PACKAGE, buildProto.GiftPackageBoughtResp, { liBaoId: cid, items: awards });
  } else if (id === PropId.SCORE) {
    player.push(CmdCode.GAMEPAYOK, buildProto.PayOkResp, { score: count, newMember: vip });
    player.push(CmdCode.QUERY_USER_SCORE, buildProto.UserScoreInfoResp, { score: player.wallet.score });
  } else {
    const item = { isBuyProp: true, itemId: id, count, newVip: vip };
    player.push(CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD, buildProto.Item, item);
  }
}
