/*
 * Offers a single pack for two days to a player who gets relief, with five days set as the
 * interval. The relief description starts the offer and raises a flag for the hall, the alert
 * command lowers that flag, and buying the pack ends the offer.
 */
import { score } from '@game/common/data/props';
import { DAY_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { briefOffer } from '../../families/briefOffer';
import { diamonds, discountOf, silverMissiles } from '../../families/goods';
import { pricesFor } from '../../families/prices';
import { feature } from '../../feature';

const PACK = {
  cid: '34801',
  name: '金蟾转运礼包',
  price: 60,
  awards: [score(90_000), silverMissiles(2), diamonds(60)],
};

/** The golden toad turns the luck of a player who has run out of beans. */
export const activity348 = feature('activity348', kit => {
  const { activity, secondsLeft, begin, end, mayBegin } = briefOffer(kit, {
    type: 348,
    name: '金蟾转运',
    lastsMs: 2 * DAY_MS,
    everyMs: 5 * DAY_MS,
  });
  /** Whether the hall has still to show the toad. */
  const showOf = kit.state(() => ({ isDue: false }), { key: 'show' });

  kit.offer({ ...PACK, check: player => activity.check(player), onBought: end });

  // Describing the relief also starts the offer if it may begin. The time left is tested along
  // with the flag, because the flag has no end of its own and would outlast the offer.
  kit.when('describeRelief', (description, player) => {
    if (mayBegin(player)) {
      begin(player);
      showOf(player).isDue = true;
    }
    description.zhuanYun = showOf(player).isDue && secondsLeft(player) > 0;
  });

  const pageOf = (player: Player) => {
    activity.check(player);
    return {
      liBaoId: PACK.cid,
      awards: PACK.awards,
      oldPrice: pricesFor(kit.world, player).amount(discountOf(PACK).oldPrice),
      leftSeconds: secondsLeft(player),
    };
  };
  kit.onPlayer(CmdCode.ZHUAN_YUN_JIN_CHAN_PAGE, { reply: buildProto.ZhunYunPageResp }, ({ player, reply }) =>
    reply(pageOf(player)),
  );
  kit.onPlayer(CmdCode.ZHUAN_YUN_JIN_CHAN_ALERT, { reply: buildProto.ZhunYunPageResp }, ({ player, reply }) => {
    // Lowered before the page is built, so it stays down even if the check in pageOf throws. The
    // plain page command leaves it alone.
    showOf(player).isDue = false;
    reply(pageOf(player));
  });
});
