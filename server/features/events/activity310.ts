/*
 * Exchanges four collected materials for rewards, with a limit on how often each offer can be
 * used. The event is tied to the one that drops the materials and follows its runs. `rowsOf`
 * combines the shop's counts with the player's wallet, and both the page and the red point use its
 * rows, so the point is lit exactly when some row is shown as affordable. Trading itself is left
 * to the shop.
 */
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity217';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { exchange } from '../../families/exchange';
import { brassMissiles, diamonds, lamps, locks, silverMissiles } from '../../families/goods';
import { feature } from '../../feature';

/**
 * Stands for the event behind the materials, both for the timing and in the scenario, which has to
 * start that event as well.
 */
const ITEM_DROPS = 217;
const [pearls, conches, corals, starfish] = [props.PEARL, props.CONCH, props.CORAL, props.STARFISH].map(({ id }) =>
  amountOf(id),
);

/**
 * An offer's id is its position counted from 1, and the client trades by that id. A row inserted
 * in the middle would renumber those below it, so new offers belong at the end.
 */
const OFFERS = [
  { limit: 1, cost: [pearls(10), conches(20)], awards: [silverMissiles(1)] },
  { limit: 3, cost: [pearls(3), corals(10)], awards: [brassMissiles(1)] },
  { limit: 5, cost: [conches(5), corals(5)], awards: [diamonds(10)] },
  { limit: 5, cost: [conches(4), starfish(10)], awards: [lamps(5)] },
  { limit: 10, cost: [corals(4)], awards: [locks(2)] },
  { limit: 20, cost: [starfish(10)], awards: [score(1000)] },
].map((offer, index) => ({ ...offer, id: index + 1 }));

const RULE = [
  '1. 海底寻宝期间，在百炮房捕鱼会掉落夜明珠、彩海螺、彩珊瑚和小海星。',
  '2. 集齐一行所需的材料，即可兑换该行的奖励。',
  '3. 每种奖励在一期活动中的兑换次数有限，没用完的材料可以留到下一期。',
].join('\n');

/** The welfare exchange, which runs whenever the items that it takes are dropping. */
export const activity310 = feature('activity310', owner => {
  const occasion = owner.activity({
    type: 310,
    name: '福利兑换',
    centre: true,
    overText: '福利兑换 活动未开启或已结束',
    runs: ITEM_DROPS,
    // This runs later, on request: `rowsOf` and the shop behind it are assigned only after this
    // call. The scenario's materials cover every offer except the first, which needs 10 pearls
    // where the player has 4.
    redPoints: (player): boolean => rowsOf(player).some(row => row.status),
    scenario: { activities: [ITEM_DROPS], props: [pearls(4), conches(7), corals(16), starfish(12)] },
  });
  const kit = owner.during(occasion);
  const shop = exchange(kit, { offers: OFFERS });

  // Only the first award of an offer is shown, which is enough while each offer has just one.
  const rowsOf = (player: Player) =>
    shop.rows(player).map(({ id, limit, bought, cost, awards: [target] }) => ({
      exId: id,
      status: bought < limit && cost.every(source => player.wallet.count(source.id) >= source.count),
      leftCount: limit - bought,
      totalCount: limit,
      targetItemId: target.id,
      targetItemCount: target.count,
      srcList: cost.map(({ id: itemId, count }) => ({
        itemId,
        needCount: count,
        doneCount: player.wallet.count(itemId),
      })),
    }));

  kit.onPlayer(CmdCode.WELFARE_EXCHANGE_PAGE, { reply: buildProto.WelfareExchangePageResp }, ({ player, reply }) =>
    reply({ playRule: RULE, actTimeDesc: `活动时间:${occasion.timeText(player)}`, rowList: rowsOf(player) }),
  );

  const messages = { request: buildProto.WelfareExchangeAwardReq, reply: buildProto.WelfareExchangeAwardResp };
  // The reply is empty, so it doesn't tell the client the new counts; those come with the page.
  kit.onPlayer(CmdCode.WELFARE_EXCHANGE_AWARD, messages, ({ player, request, reply }) => {
    shop.trade(player, request.exId);
    reply({});
  });
});
