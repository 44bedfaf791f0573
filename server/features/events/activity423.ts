/*
 * Offers a single pack of artifact materials, with a page that shows its contents, price and
 * remaining time. Sale and page read the same constant, so they can't drift apart.
 */
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/artifacts';
import { buildProto, CmdCode } from '@game/common/proto';
import { event } from '../../families/event';
import { diamonds } from '../../families/goods';
import { packs } from '../../families/packs';
import { pricesFor } from '../../families/prices';

/**
 * Picked by position, with the first prop skipped: a new order of the props would silently change
 * what the pack holds.
 */
const [, fine, pure, sand] = Object.values(props).map(({ id }) => amountOf(id));

const PACK = {
  id: 42301,
  name: '神器礼包',
  price: 180,
  limit: 3,
  awards: [pure(2), score(150_000), fine(8), sand(3), diamonds(20)],
};

/** The artifact that stands beside the pack. */
const SHOWPIECE = 'SQ_6';

/** A pack of what artifacts are raised with. Its icon counts down to the end. */
export const activity423 = event(
  {
    type: 423,
    name: '神器礼包',
    runs: 'turns',
    side: 'left',
    extroinfo: (player, activity) => ({ leftSeconds: activity.secondsLeft(player) }),
  },
  kit => {
    packs(kit, { list: [PACK] });
    // The page names the pack's id only while the mall has one left for this player, up to three.
    kit.page(CmdCode.SXXL_MAIN_PAGE, buildProto.SxxlMainPageRes, player => ({
      remainSeconds: kit.occasion.secondsLeft(player),
      show: SHOWPIECE,
      awards: PACK.awards,
      price: `${pricesFor(kit.world, player).amount(PACK.price)}`,
      libaoId: kit.world.mall.left(player, `${PACK.id}`) > 0 ? `${PACK.id}` : '',
    }));
  },
);
