/*
 * Runs a weekly lottery fed by fishing. Charms drop from fish or come in packs, and each wish
 * spends one, pays knots for the exchange shop, adds to a common pool and may bring a numbered
 * card. When the week ends, the cards of all players are shuffled together with those of made-up
 * rivals, and the winners among the players get their share of the pool by mail. Cards are kept
 * per player and week, the pool per week for everyone, and the last draw stays until the next one
 * replaces it.
 */
import { CARNIVAL, cardNumber } from '@game/common/data/bossCarnival';
import { amountOf, score } from '@game/common/data/props';
import { firstDayOfWeek } from '@game/common/days';
import { props } from '@game/common/props/bossCarnival';
import { buildProto, type CaiShenBingo, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../accounts/Player';
import { type Kit, Refusal } from '../feature';
import type { Drop } from './Drops';
import { exchange } from './exchange';
import { brassMissiles, freezes, goldMissiles, lamps, locks, silverMissiles } from './goods';
import { packs } from './packs';

const charms = amountOf(props.WISH_CHARM.id);
const knots = amountOf(props.FORTUNE_KNOT.id);

const WISH_BUTTONS = [1, 10];
const CARD_CHANCE = 0.4;
const CHARM_CHANCE = 0.25;
const POOL = { seed: 3_000_000, perWish: 2000 };
/** How many made-up players hold a card, too. */
const RIVALS = 200;
const RULE = [
  '1. 在BOSS狂欢中捕获大鱼，有几率获得祈福签。',
  `2. 每次祈福消耗1支祈福签，必得如意结，并有${100 * CARD_CHANCE}%的几率获得一张福卡。`,
  '3. 如意结可兑换好礼，兑换和礼包的次数每周重置。',
  '4. 每周日24时从本周的所有福卡中抽出得奖者，奖励通过邮件发放，随后福卡清空。',
].join('\n');

interface Entry {
  nick: string;
  card: number;
  /**
   * Set for real players only; an entry without it can win but gets no mail.
   */
  player?: Player;
}

/** The carnival's weekly lottery. The given fish drop charms, charms make wishes, and wishes bring numbered cards. */
export function fortuneCards(kit: Kit, source: Pick<Drop, 'rooms' | 'kinds'>) {
  const { world, onSeat } = kit;
  const { dice } = world;
  const cardsOf = kit.state(() => ({ numbers: [] as number[] }), { key: 'cards', per: 'week' });
  const week = kit.shared(() => ({ pool: POOL.seed }), { key: 'cardPool', per: 'week' });
  const lastDraw = kit.shared((): { bingo?: CaiShenBingo[] } => ({}), { key: 'lastDraw' });
  const newCard = () => dice.integer(1, 9_999_999_999);

  // Buying out the shop takes 75 + 120 + 120 = 315 knots a week. A wish brings two on average, so
  // that is about 158 wishes.
  const shop = exchange(kit, {
    per: 'week',
    offers: [
      { id: 1, cost: knots(15), awards: [locks(6), freezes(6)], limit: 5 },
      { id: 2, cost: knots(40), awards: [brassMissiles(2), lamps(2)], limit: 3 },
      { id: 3, cost: knots(120), awards: [goldMissiles(1), silverMissiles(1)], limit: 1 },
    ],
  });
  // Each pack holds 1000 score per unit of its price.
  const gifts = packs(kit, {
    per: 'week',
    list: [
      { id: 69001, name: '小福礼包', price: 60, awards: [score(60_000), charms(5)], limit: 5 },
      { id: 69002, name: '鸿福礼包', price: 300, awards: [score(300_000), charms(30), locks(5)], limit: 3 },
      {
        id: 69003,
        name: '齐天洪福礼包',
        price: 980,
        awards: [score(980_000), charms(100), knots(50), lamps(5)],
        limit: 2,
      },
    ],
  });

  function draw(held: Entry[], pool: number): CaiShenBingo[] {
    const rivals = world.company.some('fortuneCards', RIVALS, firstDayOfWeek(world.today()));
    const drum = dice.shuffled<Entry>([
      ...held,
      ...rivals.map(({ nickname }) => ({ nick: nickname, card: newCard() })),
    ]);
    return CARNIVAL.prizes.map(({ name, winners, percent }, index) => {
      // Taking the winners out of the drum keeps a card from winning twice, though a player with
      // several cards can win several prizes.
      const drawn = drum.splice(0, winners);
      // Every winner of a prize gets this whole amount; it is not split among them. At 10 percent,
      // a pool of 3,000,000 would pay 300,000 to each.
      const prize = Math.floor((pool * percent) / 100);
      for (const { player, card } of drawn)
        if (player)
          world.post.send(player, {
            title: '财神福卡揭晓',
            content: [`恭喜您的福卡${cardNumber(card)}获得${name}！`],
            awards: [score(prize)],
          });
      return {
        order: index + 1,
        score: [prize],
        nick: drawn.map(({ nick }) => nick),
        fuKa: drawn.map(({ card }) => card),
      };
    });
  }

  kit.drop({ ...source, chance: CHARM_CHANCE, awards: [charms(1)] });
  // The draw needs the cards and the pool of the closing week, so it has to run before either
  // starts afresh.
  kit.when('weekEnds', () => {
    const held = world.accounts.players.flatMap(player =>
      cardsOf(player).numbers.map(card => ({ nick: player.record.nickname, card, player })),
    );
    lastDraw().bingo = draw(held, week().pool);
  });

  onSeat(CmdCode.CS_FUKA_EXCHANGE_PAGE, { reply: buildProto.CaiShenFuKaExchangePage }, ({ player, reply }) =>
    reply({
      prayHave: charms(player.wallet.count(props.WISH_CHARM.id)),
      prayCost: charms(1),
      poolValue: week().pool,
      items: shop.rows(player),
    }),
  );
  onSeat(CmdCode.CS_FUKA_FUKA_INFO, { reply: buildProto.CaiShenFuKaInfoResp }, ({ player, reply }) =>
    reply({ fuKa: cardsOf(player).numbers }),
  );
  // Before the first real draw, one among rivals alone is made and stored, so that later requests
  // show the same winners. With no players in it, no mail goes out.
  onSeat(CmdCode.CS_FUKA_BINGO_INFO, { reply: buildProto.CaiShenLastBingoResp }, ({ reply }) =>
    reply({ bingo: (lastDraw().bingo ??= draw([], POOL.seed)) }),
  );
  onSeat(CmdCode.CS_FUKA_LIBAO_PAGE, { reply: buildProto.CmLibaoPage }, ({ player, reply }) =>
    reply({ libaos: gifts.rows(player) }),
  );
  onSeat(
    CmdCode.CS_FUKA_EXCHANGE,
    { request: buildProto.CmOneIntParamReq, reply: buildProto.CmGetAwardsResp },
    ({ player, request, reply }) => reply({ awards: shop.trade(player, request.param) }),
  );
  onSeat(
    CmdCode.CS_FUKA_PRAY,
    { request: buildProto.CmOneIntParamReq, reply: buildProto.CaiShenFuKaPrayResp },
    ({ player, request: { param: times }, reply }) => {
      // Must come before the charms are taken, since the count from the request also sets the
      // number of rolls, the knots and the growth of the pool.
      if (!WISH_BUTTONS.includes(times)) throw new Refusal('祈福次数有误');
      player.wallet.take(charms(times));
      // Each wish rolls on its own, so ten wishes bring four cards on average, but possibly none.
      const fuKa = range(1, times)
        .filter(() => dice.chance(CARD_CHANCE))
        .map(newCard);
      // Ten wishes give 10 to 30 knots, from a single roll for the whole batch.
      const awards = [knots(dice.integer(times, 3 * times))];
      // The newest cards go to the front of the list.
      cardsOf(player).numbers.unshift(...fuKa);
      week().pool += times * POOL.perWish;
      player.wallet.give(...awards);
      reply({ fuKa, awards });
    },
  );

  return { rule: RULE, purse: [charms(32), knots(60)] };
}
