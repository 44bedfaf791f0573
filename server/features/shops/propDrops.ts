import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { byWorth } from '../../families/Drops';
import { feature } from '../../feature';

/** The chance of a drop for each point of a fish's worth, and its ceiling. */
const CHANCE_PER_WORTH = 0.004;
const HIGHEST_CHANCE = 0.5;
/** Fish of this worth and more drop in heaps. */
const BIG_FISH = 40;

const DROPS = [
  { id: PropId.DIAMOND, weight: 7, heap: 8 },
  { id: PropId.SPAR, weight: 2, heap: 30 },
  { id: PropId.GIFT_COUPON, weight: 1, heap: 3 },
  { id: PropId.LOCK, weight: 3, heap: 2 },
  { id: PropId.FREEZE, weight: 3, heap: 2 },
  { id: PropId.QUICK_BULLET, weight: 2, heap: 2 },
  { id: PropId.CRYSTAL, weight: 2, heap: 1 },
  { id: PropId.LAMP, weight: 1, heap: 1 },
];

export const CRYSTALS_FOR_MALL = 5;
/** The tip waits until the player has seen the voucher land. */
const TIP_DELAY_MS = 6000;

/** Now and then a catch leaves a prop behind. Enough crystal vouchers open the gift mall for good. */
export const propDrops = feature('propDrops', ({ onPlayer, drop, when, state, world }) => {
  const mallOf = state(() => ({ crystals: 0, isOpen: false }));

  function countCrystal(player: Player) {
    const currentNum = ++mallOf(player).crystals;
    const remainNum = Math.max(0, CRYSTALS_FOR_MALL - currentNum);
    return { currentNum, remainNum, isOpen: remainNum === 0 };
  }

  drop({
    chance: byWorth(CHANCE_PER_WORTH, HIGHEST_CHANCE),
    awards({ species }) {
      const { id, heap } = world.dice.weighted(DROPS);
      return { id, count: species.worth >= BIG_FISH ? world.dice.integer(1, heap) : 1 };
    },
  });

  when('dropped', (seat, { id, count }) => {
    if (id !== PropId.CRYSTAL || mallOf(seat.player).isOpen) return;
    // Each voucher has a tip, since clients celebrate the first one.
    const tips = Array.from({ length: count }, () => countCrystal(seat.player));
    world.timers.after(TIP_DELAY_MS, () =>
      tips.forEach(tip => seat.push(CmdCode.MALL_OPEN_TIP, buildProto.MallOpenTipResp, tip)),
    );
  });

  onPlayer(CmdCode.MALL_OPEN, { reply: buildProto.MallOpenResp }, ({ player, reply }) => {
    const mall = mallOf(player);
    mall.isOpen = mall.crystals >= CRYSTALS_FOR_MALL;
    reply({ flag: mall.isOpen });
  });

  onPlayer(CmdCode.GIFT_SHOP_ISOPEN, { reply: buildProto.IsOpenGiftShopResp }, ({ player, reply }) =>
    reply({ isOpen: mallOf(player).isOpen }),
  );
});
