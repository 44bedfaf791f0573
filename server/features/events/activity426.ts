/*
 * Gives a returning player a gift for each day, a super award for tickets from the fifth day on,
 * and an exchange of shells. The claimed days and the purchase are the only state kept here; the
 * statuses are worked out from them and from the present day of the occasion. A gift is taken
 * through one function, whether the player claims it or it is mailed, so that it is marked as
 * claimed in both cases. Requests arrive through one command, whose option picks the handler.
 */
import { DayStatus, Option } from '@game/common/data/activity426';
import { voucherFor } from '@game/common/data/gear';
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { RETURN_ACTIVITY } from '@game/common/data/welcomeGifts';
import { EVENT_WING_DAYS } from '@game/common/data/wings';
import { props } from '@game/common/props/activity426';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { areUseless } from '../../families/ofUse';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

const shells = amountOf(props.SHELL.id);

/** The gifts by day, with the main award first. */
const GIFTS: readonly (readonly Award[])[] = [
  [score(5000), locks(2)],
  [diamonds(20), score(1000)],
  [brassMissiles(1), shells(2)],
  [score(8000), freezes(2)],
  [lamps(5), score(2000)],
  [score(12_000), shells(3)],
  [silverMissiles(1), score(5000), diamonds(30)],
];
const RARE = [PropId.BRASS_MISSILE, PropId.SILVER_MISSILE];

const SHOWPIECE = 'CB06';
/** The super award: the showpiece, and once more the gift of each day that is claimed or still to come. */
const SUPER = {
  day: 5,
  cost: { id: PropId.TICKET, count: 300 },
  award: voucherFor(SHOWPIECE, EVENT_WING_DAYS),
};
/**
 * Worked out on demand and not stored: the day and the purchase decide it.
 */
const SuperStatus = { CLOSED: 0, FOR_SALE: 1, BOUGHT: 2 };

/**
 * The five daily tasks bring 1 + 2 + 2 + 2 + 3 = 10 shells, just enough for one exchange.
 */
const EXCHANGE = { cost: shells(10), awards: [brassMissiles(1), score(3000), diamonds(5)] };

/** A gift for each day of the week in which a friend is back, and an exchange for what his tasks bring. */
export const activity426 = event(
  { type: 426, name: '渔友归来', runs: RETURN_ACTIVITY, side: 'left', scenario: { props: [shells(12)] } },
  (kit, owner) => {
    // Holds day numbers from 1, not indexes into the gifts.
    const visitOf = kit.state(() => ({ claimed: [] as number[], hasSuper: false }));
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [shells(1)] },
        { name: '捕获60条鱼', measure: 'catches', need: 60, awards: [shells(2)] },
        { name: '开炮600次', measure: 'shots', need: 600, awards: [shells(2)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [shells(2)] },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [shells(3)] },
      ],
    });
    const held = (player: Player) => player.wallet.count(props.SHELL.id);
    // Also true when no task is waiting but the shells in hand pay for an exchange.
    const isExchangeDue = (player: Player) => chores.isDue(player) || held(player) >= EXCHANGE.cost.count;

    function statusOf(player: Player, day: number): number {
      const today = kit.occasion.dayOf(player);
      // Has to come first, or a gift already claimed today would still look claimable.
      if (visitOf(player).claimed.includes(day)) return DayStatus.CLAIMED;
      if (day === today) return DayStatus.CLAIMABLE;
      // On day 3, an unclaimed day 2 is missed and day 4 is coming.
      return day < today ? DayStatus.MISSED : DayStatus.COMING;
    }

    function superStatusOf(player: Player): number {
      // The purchase is tested before the day, so a bought award isn't offered again.
      if (visitOf(player).hasSuper) return SuperStatus.BOUGHT;
      return kit.occasion.dayOf(player) >= SUPER.day ? SuperStatus.FOR_SALE : SuperStatus.CLOSED;
    }

    // Marks the day and returns its gift, but leaves the delivery to the caller, as one caller
    // mails it and the other fills the wallet. An empty list means there is nothing to take: the
    // day has no gift, such as 0 or 8, or is claimed, missed or still to come. A second call for
    // the same day therefore gives nothing.
    function takeDay(player: Player, day = kit.occasion.dayOf(player)): readonly Award[] {
      if (!GIFTS[day - 1] || statusOf(player, day) !== DayStatus.CLAIMABLE) return [];
      visitOf(player).claimed.push(day);
      return GIFTS[day - 1];
    }
    // A day's gift is mailed only if the player was there on that day. The last day counts, too.
    mailLeftovers(owner, 'day', takeDay);

    /** Left out for a player who can't use the showpiece: a "bought" would promise him the gifts that come with it. */
    function superAwardFor(player: Player) {
      const { hasSuper } = visitOf(player);
      // A player who already bought the award still sees it, whether or not the showpiece is of
      // use to him.
      if (!hasSuper && areUseless(kit.world, player, [SUPER.award])) return undefined;
      return {
        today: Math.min(kit.occasion.dayOf(player), SUPER.day),
        day: SUPER.day,
        status: superStatusOf(player),
        cost: SUPER.cost,
        awardShow: SHOWPIECE,
      };
    }

    // The day comes from the request, so any day but an unclaimed today ends in a refusal before
    // the wallet is touched.
    function claimDay(player: Player, day: number): readonly Award[] {
      const gift = takeDay(player, day);
      if (gift.length === 0) throw new Refusal(Refusal.NOT_DUE);
      player.wallet.give(...gift);
      return gift;
    }

    function buySuper(player: Player): Award[] {
      if (superStatusOf(player) !== SuperStatus.FOR_SALE) throw new Refusal('超级大奖现在不能购买');
      // If only day 3 was missed, a purchase on day 5 brings the gifts of days 1, 2, 4, 5, 6 and
      // 7. The days aren't marked as claimed, so today's gift and the later ones can still be
      // claimed as well.
      const gifts = GIFTS.filter((_, index) => statusOf(player, index + 1) !== DayStatus.MISSED);
      const awards = merged([SUPER.award, ...gifts.flat()]);
      // Charged before the purchase is recorded and the awards are given, so if the charge throws,
      // neither happens.
      kit.world.mall.charge(player, 'superAward', { goods: [SUPER.award], costs: [SUPER.cost] });
      visitOf(player).hasSuper = true;
      player.wallet.give(...awards);
      return awards;
    }

    function exchange(player: Player): Award[] {
      // The payment comes first, so if it throws, no awards are given.
      player.wallet.take(EXCHANGE.cost);
      player.wallet.give(...EXCHANGE.awards);
      return EXCHANGE.awards;
    }

    // After the seventh day there is no gift, but the status of such a day is still worked out
    // from the day alone.
    const isGiftDue = (player: Player) => statusOf(player, kit.occasion.dayOf(player)) === DayStatus.CLAIMABLE;
    kit.dots([isGiftDue, isExchangeDue]);
    kit.drop({ chance: byWorth(0.0005), awards: [shells(1)] });

    kit.page(CmdCode.RETENTION_MAIN_PAGE, buildProto.RetentionMainPage, player => ({
      remainSeconds: kit.occasion.secondsLeft(player),
      retentionInfo: GIFTS.map(([mainShow, ...otherShow], index) => {
        // Days count from 1, while the list of gifts counts from 0.
        const day = index + 1;
        return { day, status: statusOf(player, day), mainShow, otherShow };
      }),
      superAwardInfo: superAwardFor(player),
      showNew: true,
      rp: isExchangeDue(player),
      itemIds: RARE,
    }));
    kit.page(CmdCode.RETENTION_EXCHANGE_PAGE, buildProto.RetentionExchangePage, player => ({
      cost: { ...EXCHANGE.cost, myCount: held(player) },
      taskItem: chores.rows(player),
    }));
    kit.options(
      CmdCode.RETENTION_OPT,
      {
        request: buildProto.RetentionOptReq,
        reply: buildProto.RetentionOptRes,
        // The params reach the handlers that need them, as the day for a daily gift; the purchase
        // and the exchange declare only the player.
        read: ({ opt, params }) => [opt, params],
        // The handlers return what they gave, which is how the awards get into the reply.
        answer: (opt, awards) => ({ opt, awards }),
      },
      {
        [Option.CLAIM_DAY]: claimDay,
        [Option.BUY_SUPER]: buySuper,
        [Option.CLAIM_TASK]: chores.claim,
        [Option.EXCHANGE]: exchange,
      },
    );
  },
);
