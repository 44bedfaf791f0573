import { type Award, score } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import type { Kit } from '../feature';
import { type Family, periodOf } from './awards';
import { BEANS_PER_TICKET, doubledAwards } from './beanPacks';
import { worthOf } from './goods';
import { insteadOf, voucherWith } from './wardrobe';

interface Unlocking extends Pick<Family, 'per'> {
  /** The packs that unlock something, such as a line of a pass. */
  packs?: readonly { id: number | string }[];
  /** What the player has paid, in tickets, to unlock something without a pack. */
  feesOf?(player: Player): number;
  /** What the player has gained from them by the end of the period. */
  gainsOf(player: Player): readonly Award[];
}

const withoutVouchers = (awards: readonly Award[]) =>
  awards.map(award => {
    const voucher = voucherWith(award.id);
    return voucher ? insteadOf(voucher) : award;
  });

/**
 * Pays back the rest of packs and fees whose awards come bit by bit. They are sold up to the last day, so a player may
 * have got less than he paid when the period ends. He is sent the difference in beans.
 */
export function refundRest(kit: Kit, { per, packs = [], feesOf = () => 0, gainsOf }: Unlocking): void {
  const { mall, post, accounts } = kit.world;
  const period = periodOf(kit, per);
  /** What the packs have paid a second time on a double day. */
  const doubledFor = kit.state((): Award[] => [], { key: ['doubled', ...packs.map(({ id }) => id)].join('.'), per });
  kit.when('bought', (player, purchase) => {
    if (packs.some(({ id }) => `${id}` === purchase.pack.cid))
      doubledFor(player).push(...doubledAwards(kit.world, player, purchase));
  });

  function settle(player: Player): void {
    const bought = packs.map(({ id }) => mall.get(`${id}`)).filter(({ cid }) => mall.bought(player, cid) > 0);
    const paid = bought.reduce((sum, { price }) => sum + price, feesOf(player));
    if (paid === 0) return;
    const got = [...bought.flatMap(({ awards }) => awards), ...doubledFor(player), ...gainsOf(player)];
    const rest = paid - worthOf(withoutVouchers(got));
    if (rest > 0)
      post.send(player, {
        title: '解锁差额返还',
        content: ['您解锁的奖励在到期前未能全部领到，所得不足所付价格，差额已折算成幸运豆返还。'],
        awards: [score(rest * BEANS_PER_TICKET)],
      });
  }

  if (typeof period === 'object') kit.when('runEnds', (player, ended) => void (ended === period && settle(player)));
  else if (period !== 'life') kit.when(`${period}Ends`, () => accounts.players.forEach(settle));
}
