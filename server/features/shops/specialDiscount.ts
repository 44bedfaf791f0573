/*
 * Builds a table of four prices with three packs each, puts the packs on offer in the mall, and
 * serves the event's page and its purchases. No progress is stored here: how far a player has come
 * at a price is worked out from what the mall says he has bought. The page, the check on each
 * offer and the purchase all ask the same function for the next pack, so they agree.
 */
import { DiscountStatus } from '@game/common/data/offers';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { BEANS_PER_TICKET } from '../../families/beanPacks';
import { diamonds, freezes, lamps, locks } from '../../families/goods';
import { feature, Refusal } from '../../feature';

const STEPS = [
  { increase: 0, extra: locks },
  { increase: 15, extra: freezes },
  { increase: 30, extra: lamps },
];

/**
 * For tag 1 and step 2, the pack DJ_31112 costs 180 and holds 130% of the usual beans, 18 diamonds
 * and 4 lamps. Ids are built from positions, so reordering prices or steps would give a player's
 * past purchases to other packs.
 */
const TAGS = [60, 180, 300, 680].map((tagPrice, tag) => ({
  tagPrice,
  packs: STEPS.map(({ increase, extra }, step) => ({
    cid: `DJ_311${tag}${step}`,
    increase,
    awards: [
      score((tagPrice * BEANS_PER_TICKET * (100 + increase)) / 100),
      diamonds(tagPrice / 10),
      extra(2 * tag + 2),
    ],
  })),
}));

const RULES = [
  '1. 每个档位有三个礼包，<div fontcolor=#2ba644>价格相同</div>。',
  '2. 购买一个礼包后解锁下一个，<div fontcolor=#e23a3c>越买送得越多</div>。',
  '3. 活动期间每个礼包限购1次。',
].join('<br/>');

/** Activity 311: at each price a chain of packs, every one richer than the last. */
export const specialDiscount = feature('specialDiscount', kit => {
  const { mall } = kit.world;
  const event = kit.activity({ type: 311, name: '特惠大接力', centre: true });
  const { offer, onPlayer } = kit.during(event);

  // The first pack of the chain not yet bought, or undefined when the price is unknown or the
  // chain is finished.
  const nextAt = (player: Player, price: number) =>
    TAGS.find(({ tagPrice }) => tagPrice === price)?.packs.find(({ cid }) => mall.bought(player, cid) === 0)?.cid;

  function statusOf(player: Player, price: number, cid: string): number {
    if (mall.bought(player, cid) > 0) return DiscountStatus.BOUGHT;
    return nextAt(player, price) === cid ? DiscountStatus.FOR_SALE : DiscountStatus.LOCKED;
  }

  for (const { tagPrice: price, packs } of TAGS) {
    for (const { cid, awards } of packs) {
      // Keeps the order of the chain even when a pack is ordered from the mall by its id.
      const check = (player: Player) => {
        if (nextAt(player, price) !== cid) throw new Refusal('请先购买上一个礼包');
      };
      offer({ cid, name: '特惠礼包', price, awards, check, limit: { times: 1, per: event } });
    }
  }

  onPlayer(CmdCode.TE_HUI_DA_JIE_LI_PAGE, { reply: buildProto.DaJieLiPageResp }, ({ player, reply }) =>
    reply({
      leftItemCount: player.wallet.tickets,
      playRule: RULES,
      actTime: event.timeText(player),
      tips: '购买后解锁下一个礼包，越买越超值',
      tagList: TAGS.map(({ tagPrice, packs }) => ({
        tagPrice,
        awardList: packs.map(pack => ({ ...pack, status: statusOf(player, tagPrice, pack.cid) })),
      })),
    }),
  );

  const messages = { request: buildProto.DaJieLiBuyReq, reply: buildProto.DaJieLiBuyResp };
  // The client names only a price, and the server picks the pack.
  onPlayer(CmdCode.TE_HUI_DA_JIE_LI_BUY, messages, ({ player, request: { tagPrice }, reply }) => {
    const cid = nextAt(player, tagPrice);
    if (!cid) throw new Refusal('没有可购买的档位');
    const awards = mall.sell(player, cid, 1);
    reply({ awards, leftItemCount: player.wallet.tickets, userTotalScore: player.wallet.score });
  });
});
