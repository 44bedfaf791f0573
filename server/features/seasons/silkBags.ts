/*
 * Sells packs of beans out of three bags, each holding one drawn pack and one drawn bonus per
 * player. A refresh pays in silk orders and writes the draw into the player's hand; a purchase
 * sells what the hand holds, raises the beans by the bonus, and empties the hand. So a refresh has
 * to come before each purchase. Requests count the bags from 1, while the stored hands and the
 * day's purchases are arrays from 0.
 */
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/seasonSix';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { byWorth } from '../../families/Drops';
import { BEANS_PER_TICKET } from '../../families/beanPacks';
import { servesOnly } from '../../families/ofUse';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const orders = amountOf(props.SILK_ORDER.id);

/**
 * The lock's price comes on top of the draw's, so a draw with one part locked costs 1 + 2 = 3
 * orders.
 */
const [DRAW, LOCK] = [orders(1), orders(2)];
const PURCHASES_A_DAY = 3;
/**
 * Percent of the usual beans. Each drawn rate is higher, so this value also marks a hand without a
 * bonus.
 */
const NO_BONUS = 100;

/** The bonuses in percent. */
const RATES = [
  { rate: 115, weight: 30 },
  { rate: 120, weight: 28 },
  { rate: 150, weight: 22 },
  { rate: 180, weight: 14 },
  { rate: 200, weight: 6 },
];
const MAX_RATE = Math.max(...RATES.map(({ rate }) => rate));

/** The packs in each bag. A cheaper one is no worse, since the beans go by the price. */
const TIERS = [
  [30, 45, 60],
  [90, 120, 180],
  [300, 450, 680],
].map((prices, tier) => prices.map((price, index) => ({ cid: `1706${tier + 1}${index}`, price })));

/**
 * The text repeats the costs, the daily limit and the season as plain words. Change it together
 * with the constants.
 */
const RULE = [
  '1. 冢虎、凤雏、卧龙三种锦囊各有不同的礼包，每次寻找消耗1枚锦囊令，获得一个礼包和一个加成。',
  '2. 不满意可再次寻找。锁定礼包或加成后，寻找时保留该项，每项额外消耗2枚锦囊令。',
  '3. 购买礼包可获得幸运豆，数量按加成提高。每种锦囊每日可购买3次。',
  '4. 锦囊令由第六赛季渔场掉落。',
].join('<br/>');

/**
 * Makes a new object at each call, because the hands are changed in place and the bags mustn't
 * share one.
 */
const emptyHands = () => ({ libaoId: '', rate: NO_BONUS, libaoSt: 0, rateSt: 0 });

/** The strategist's silk bags: a pack and a bonus are drawn until the player likes them, and then bought. */
export const silkBags = feature('silkBags', owner => {
  const kit = seasonKit(owner, 6);
  servesOnly(kit, props.SILK_ORDER);
  const { world, onPlayer, offer } = kit;
  // What a player has drawn was paid for, so it is kept over midnight.
  const handsOf = kit.state(() => TIERS.map(emptyHands), { key: 'hands' });
  const boughtToday = kit.state(() => TIERS.map(() => 0), { key: 'bought', per: 'day' });

  function tierOf(player: Player, index: number) {
    // Index 0 or 4 finds no bag and is refused below, before anything is read from it or paid.
    const [packs, hand] = [TIERS[index - 1], handsOf(player)[index - 1]];
    if (!packs || !hand) throw new Refusal(Refusal.INVALID);
    return { packs, hand };
  }

  // Runs before a refresh as well as before a purchase, so nobody spends orders on a bag that's
  // sold out for him today.
  function checkLimit(player: Player, index: number): void {
    if (boughtToday(player)[index - 1] >= PURCHASES_A_DAY) throw new Refusal('今日购买次数已用完');
  }

  const pageOf = (player: Player, index: number) => ({
    ...tierOf(player, index).hand,
    bought: boughtToday(player)[index - 1],
    maxRate: MAX_RATE,
    lockCost: LOCK,
    rateCost: LOCK,
    refreshCost: DRAW,
    limit: PURCHASES_A_DAY,
    rule: RULE,
  });

  // The catalogue needs these packs only for their price and beans.
  for (const { cid, price } of TIERS.flat()) {
    // Lists the beans without a bonus; the purchase below works out its own amount.
    offer({
      cid,
      name: '锦囊礼包',
      price,
      awards: [score(price * BEANS_PER_TICKET)],
      hasOwnCommand: true,
    });
  }

  kit.dot('silkBag', ({ wallet }) => wallet.count(DRAW.id) >= DRAW.count);
  kit.drop({ rooms: SEASON_ROOM_IDS, chance: byWorth(0.001, 0.3), awards: [orders(1)] });

  onPlayer(
    CmdCode.SEASON_JNMJ_PAGE,
    { request: buildProto.SeasonJnmjPageReq, reply: buildProto.SeasonJnmjPageResp },
    ({ player, request: { index }, reply }) => reply(pageOf(player, index)),
  );
  onPlayer(
    CmdCode.SEASON_JNMJ_REFRESH,
    { request: buildProto.SeasonJnmjRefreshReq, reply: buildProto.SeasonJnmjPageResp },
    ({ player, request: { index, libaoSt, rateSt }, reply }) => {
      const { packs, hand } = tierOf(player, index);
      checkLimit(player, index);
      if (libaoSt && rateSt) throw new Refusal('礼包价格和加成都已锁定,可直接购买');
      if (libaoSt && !hand.libaoId) throw new Refusal('没有可锁定的礼包');
      if (rateSt && hand.rate <= NO_BONUS) throw new Refusal('没有可锁定的加成');
      // Every check stands above this line, so a refused request costs nothing. Both locks at once
      // were refused, hence at most one is charged.
      player.wallet.take(...merged([DRAW, ...(libaoSt || rateSt ? [LOCK] : [])]));
      if (!libaoSt) hand.libaoId = world.dice.pick(packs).cid;
      // The weights add up to 100: a rate of 200 comes 6 times in 100, and 115 comes 30 times.
      if (!rateSt) hand.rate = world.dice.weighted(RATES).rate;
      Object.assign(hand, { libaoSt: Number(Boolean(libaoSt)), rateSt: Number(Boolean(rateSt)) });
      reply(pageOf(player, index));
    },
  );
  onPlayer(
    CmdCode.SEASON_JNMJ_BUY,
    { request: buildProto.SeasonJnmjBuyLibaoReq, reply: buildProto.CmGetAwardsResp },
    ({ player, request: { index, libaoId }, reply }) => {
      const { packs, hand } = tierOf(player, index);
      const pack = packs.find(({ cid }) => cid === hand.libaoId);
      // The client names the pack that it shows. If the hand has changed since, the sale is
      // refused instead of selling another pack.
      if (!pack || pack.cid !== libaoId) throw new Refusal('请先寻找锦囊');
      checkLimit(player, index);
      // A pack at 120 with a rate of 150 gives 120 * 150 / 100 = 180 times `BEANS_PER_TICKET`.
      const awards = world.mall.sellFilled(player, pack, [score((pack.price * BEANS_PER_TICKET * hand.rate) / 100)]);
      // The hand is emptied and the purchase counted only after the sale, so a sale that throws
      // leaves both as they were.
      Object.assign(hand, emptyHands());
      boughtToday(player)[index - 1]++;
      reply({ awards });
    },
  );

  kit.scenario('silkBags', {
    ...VETERAN,
    season: 6,
    props: [orders(30)],
    about: 'In a season room, the silk bags wait to be opened',
  });
});
