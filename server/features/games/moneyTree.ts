/*
 * Sells a few shakes a day for beans and pays back a random multiple of the price. The page, the
 * red point and the shake itself all work from `offerTo`, which derives price and shakes left from
 * the day's count. Raising that count is therefore all it takes to make the next shake dearer.
 */
import { score } from '@game/common/data/props';
import { roomCodeOf } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { feature } from '../../feature';

const SHAKES_A_DAY = 3;
const FIRST_PRICE = 10_000;
/** What a shake pays, as a multiple of its price. */
const YIELDS = [
  { weight: 80, least: 1.05, most: 1.3 },
  { weight: 17, least: 1.3, most: 2 },
  { weight: 3, least: 2, most: 3 },
];

/** Activity 238: a few shakes a day, each dearer than the last, that always pay more than they cost. */
export const moneyTree = feature('moneyTree', kit => {
  const event = kit.activity({ type: 238, name: '摇钱树', side: 'right', centre: true, redPoints: canShake });
  const { onPlayer } = kit.during(event);
  const { dice } = kit.world;
  const todayOf = kit.state(() => ({ shakes: 0 }), { per: 'day' });

  function canShake(player: Player): boolean {
    const { leftCount, shakePrice } = offerTo(player);
    return leftCount > 0 && player.wallet.score >= shakePrice;
  }

  // After two shakes the third costs 10,000 * 3 = 30,000 and can pay up to 90,000. The last entry
  // of `YIELDS` must stay the richest for that maximum to hold.
  function offerTo(player: Player) {
    const { shakes } = todayOf(player);
    const shakePrice = FIRST_PRICE * (shakes + 1);
    const maxAward = shakePrice * YIELDS[YIELDS.length - 1].most;
    return { leftCount: SHAKES_A_DAY + player.record.vip - shakes, shakePrice, maxAward };
  }

  onPlayer(CmdCode.MONEY_TREE_PAGE, { reply: buildProto.MoneyTreePageResp }, ({ player, reply }) =>
    reply({
      ...offerTo(player),
      playRule: `每天可摇${SHAKES_A_DAY}次，VIP每升一级多1次`,
      actTimeDesc: event.timeText(player),
      recommendRoomType: roomCodeOf(kit.world.rooms.hallRoomFor(player)),
    }),
  );

  // A refusal carries the unchanged offer along with its message.
  onPlayer(CmdCode.MONEY_TREE_SHAKE, { reply: buildProto.MoneyTreeShakeResp }, ({ player, reply }) => {
    const offer = offerTo(player);
    if (offer.leftCount < 1) return reply({ ...offer, errMsg: '今日摇奖次数已用完' });
    if (player.wallet.score < offer.shakePrice) return reply({ ...offer, errMsg: '幸运豆不足' });
    const { least, most } = dice.weighted(YIELDS);
    // Rounds to whole hundreds: 10,000 at 1.234 gives 12,340, paid as 12,300. The least yield,
    // 10,500 for the first shake, is still above the price.
    const awardCount = 100 * Math.round((offer.shakePrice * dice.between(least, most)) / 100);
    player.wallet.take(score(offer.shakePrice));
    player.wallet.give(score(awardCount));
    // Counted before the reply, so the offer sent back is that of the next shake.
    todayOf(player).shakes++;
    reply({ ...offerTo(player), awardCount, userScore: player.wallet.score });
  });

  kit.ignore(CmdCode.MONEY_TREE_SHAKE_LOG);
});
