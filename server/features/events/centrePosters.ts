import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/coupons';
import type { Player } from '../../accounts/Player';
import type { Activity } from '../../calendar/Occasion';
import { addBeans, sellsBeans } from '../../families/beanPacks';
import { answerQuery } from '../../families/centre';
import { byWorth } from '../../families/Drops';
import type { Purchase } from '../../families/Mall';
import { moneyFor } from '../../families/prices';
import { feature, type Kit } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/** The amounts are in yuan, as the client reads them, while the bean packs are priced in tickets. */
const FIRST_BUY = { amounts: [6, 30, 68], extra: 0.5 };
const CARD_FROM_AMOUNT = 30;
const COUNTDOWN_EXTRA = 0.1;
const WITH_PROPS = {
  amounts: [30, 68],
  gift: [
    { id: PropId.LOCK, count: 5 },
    { id: PropId.FREEZE, count: 5 },
  ],
};

/** What fish drop besides their beans, by activity type, with the chance for each point of the fish's worth. */
const DROP_DAYS = [
  { type: 222, name: '绿钻雨', perPoint: 0.002, ids: [PropId.DIAMOND] },
  { type: 225, name: '道具狂欢', perPoint: 0.001, ids: [PropId.LOCK, PropId.FREEZE, PropId.QUICK_BULLET] },
  { type: 226, name: '多倍券日', perPoint: 0.0001, ids: [props.DOUBLE_CARD.id] },
];

/** Calls `join` for every purchase of beans while the activity runs. */
function onBeans(kit: Kit, event: Activity, join: (purchase: Purchase, amount: number, player: Player) => unknown) {
  kit.when('buying', (player, purchase) => {
    const { pack } = purchase;
    if (sellsBeans(pack.cid) && event.isOpen(player)) join(purchase, moneyFor(pack), player);
  });
}

/** Activity 22: some bean packs bring more when a player buys them for the first time. */
export const firstBuyBonus = feature('firstBuyBonus', kit => {
  const event = kit.activity({ type: 22, name: '首购加赠', centre: true });
  const bonusesOf = kit.during(event).state(() => ({ left: [...FIRST_BUY.amounts] }));

  answerQuery(kit, event, player => {
    const { left } = bonusesOf(player);
    const tips = left.length > 0 ? `每档首次购买多送${FIRST_BUY.extra * 100}%幸运豆` : '本期加赠已全部享受，下期再来';
    return { longVal: left.join(','), extInfo: JSON.stringify({ left: left.join(',') }), tips };
  });

  onBeans(kit, event, ({ pack, awards }, amount, player) => {
    const bonuses = bonusesOf(player);
    if (bonuses.left.includes(amount)) addBeans(awards, pack.awards[0].count * FIRST_BUY.extra);
    bonuses.left = bonuses.left.filter(each => each !== amount);
  });
});

/** Activities 23, 25 and 203: what a purchase of beans brings besides. */
export const beanBonuses = feature('beanBonuses', kit => {
  const cards = kit.activity({ type: 23, name: '满额有礼', centre: true });
  answerQuery(kit, cards, () => ({ longVal: `${CARD_FROM_AMOUNT}` }));
  onBeans(kit, cards, ({ awards, times }, amount) => {
    if (amount >= CARD_FROM_AMOUNT) awards.push({ id: props.DOUBLE_CARD.id, count: times });
  });

  const countdown = kit.activity({ type: 25, name: '限时加送', centre: true });
  onBeans(kit, countdown, ({ pack, awards, times }) =>
    addBeans(awards, pack.awards[0].count * times * COUNTDOWN_EXTRA),
  );

  const extroinfo = () => ({ money: WITH_PROPS.amounts.join('d') });
  const gifts = kit.activity({ type: 203, name: '购豆送礼', centre: true, extroinfo });
  onBeans(kit, gifts, ({ awards, times }, amount) => {
    if (WITH_PROPS.amounts.includes(amount))
      awards.push(...WITH_PROPS.gift.map(({ id, count }) => ({ id, count: count * times })));
  });
});

export const dropDays = feature('dropDays', kit => {
  for (const { type, name, perPoint, ids } of DROP_DAYS) {
    const event = kit.activity({ type, name, centre: true });
    kit.during(event).drop({ chance: byWorth(perPoint), awards: ids.map(id => ({ id, count: 1 })) });
  }
});

/** The icon and the row that only give a tip, and the scenario of a centre with everything in it. */
export const activityCentre = feature('activityCentre', ({ activity, scenario }) => {
  activity({ type: 242, name: '添加桌面', side: 'right' });
  activity({ type: 215, name: '私人房卡', centre: true });

  const activities = [22, 23, 25, 203, ...DROP_DAYS.map(({ type }) => type)];
  scenario('centre', { ...VETERAN, about: 'The activity centre with its posters', activities });
});
