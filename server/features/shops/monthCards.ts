import { propNameOf, propRecordOf } from '@game/common/data/catalogue';
import { type Award, PropId, score, USE_OPERATION } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { brassMissiles, diamonds, freezes, lamps, locks } from '../../families/goods';
import { merged, multiplied } from '../../families/awards';
import { mailLeftovers } from '../../families/leftovers';
import type { Pack } from '../../families/Mall';
import { costing } from '../../families/prices';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';
import { hasWing } from './firstCharge';

/** The share of a day's beans that the owner of the first charge's wing gets on top. */
const WING_BONUS = 0.1;
/** The client must hear of the pack before it hears of the card. */
const RECEIPT_AFTER_MS = 100;

const CARDS = [
  {
    itemId: PropId.WEEK_CARD,
    djId: 'DJ_11007',
    days: 7,
    money: 7,
    awards: [score(70_000), diamonds(20)],
    dayAwards: [score(10_000), locks(2), freezes(2)],
  },
  {
    itemId: PropId.MONTH_CARD,
    djId: 'DJ_11030',
    days: 30,
    money: 30,
    awards: [score(300_000), brassMissiles(1)],
    dayAwards: [score(20_000), diamonds(5), locks(3), lamps(1)],
  },
];
type Card = (typeof CARDS)[number];

const cardOf = (id: number) => CARDS.find(({ itemId }) => itemId === id);
const soldIn = ({ cid }: Pack) => CARDS.find(({ djId }) => djId === cid);

/** The week card and the month card. Each pays once a day while it lasts, and later for the days without a visit. */
export const monthCards = feature('monthCards', kit => {
  const { activity, offer, onPlayer, when, state, scenario, world } = kit;
  const termsOf = state((): Record<number, { endDay: number; paidDay: number }> => ({}));
  const termOf = (player: Player, { itemId }: Card) => (termsOf(player)[itemId] ??= { endDay: 0, paidDay: 0 });
  const isRunning = (player: Player, card: Card) => world.today() < termOf(player, card).endDay;
  const isDue = (player: Player, card: Card) => isRunning(player, card) && termOf(player, card).paidDay < world.today();
  const wingRatioOf = (player: Player) => (hasWing(world, player) ? WING_BONUS : 0);
  const wingScoreOf = (player: Player, card: Card) => Math.round(card.dayAwards[0].count * wingRatioOf(player));
  const dayAwardsOf = (player: Player, card: Card) => merged([...card.dayAwards, score(wingScoreOf(player, card))]);

  function take(player: Player, card: Card): Award[] {
    termOf(player, card).paidDay = world.today();
    return dayAwardsOf(player, card);
  }

  /** Mails the awards of missed days. Today's award is left for the greeting. */
  function mailMissed(player: Player, card: Card): void {
    const term = termOf(player, card);
    const lastDay = Math.min(world.today(), term.endDay) - 1;
    const days = lastDay - term.paidDay;
    if (days <= 0) return;
    const name = propNameOf(card.itemId);
    world.post.send(player, {
      title: `${name}奖励补发`,
      content: [`您有${days}天未领取${name}的每日奖励，现已补发。`],
      awards: multiplied(dayAwardsOf(player, card), days, days),
    });
    term.paidDay = lastDay;
  }

  activity({ type: 110, name: '福利卡', side: 'left', runs: 'always' });
  // The greeting pays at a login. A player who stayed past midnight didn't log in on the new day.
  mailLeftovers(kit, 'day', player => CARDS.filter(card => isDue(player, card)).flatMap(card => take(player, card)));

  for (const { itemId, djId: cid, money, awards } of CARDS)
    offer({ cid, name: propNameOf(itemId), ...costing(money), awards });

  when('buying', (player, { pack, times: count, money, awards }) => {
    const card = soldIn(pack);
    if (!card) return;
    // The next greeting comes with the next login, so the purchase itself pays for the first day.
    if (termOf(player, card).paidDay < world.today()) awards.push(...take(player, card));
    // A payment shows only the pack's result. A card that was bought with tickets has a receipt of its own.
    if (money > 0) awards.push({ id: card.itemId, count });
  });

  when('bought', (player, { pack, times: count, money }) => {
    const itemId = soldIn(pack)?.itemId;
    if (!itemId) return;
    if (money === 0) player.wallet.give({ id: itemId, count });
    world.timers.after(RECEIPT_AFTER_MS, () => {
      const item = { isBuyProp: true, itemId, count, newVip: player.record.vip };
      player.push(CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD, buildProto.Item, item);
    });
  });

  // A card starts to run, or prolongs the last one, wherever the player has got it.
  when('walletChanged', (player, way, { id, count }) => {
    const card = cardOf(id);
    if (!card || way !== 'gained') return;
    const term = termOf(player, card);
    if (!isRunning(player, card)) term.paidDay = Math.max(term.paidDay, world.today() - 1);
    term.endDay = Math.max(term.endDay, world.today()) + card.days * count;
  });

  when('login', player => {
    for (const card of CARDS) {
      mailMissed(player, card);
      const term = termOf(player, card);
      if (term.endDay === 0 || isRunning(player, card)) continue;
      term.endDay = 0;
      const name = propNameOf(card.itemId);
      world.post.send(player, { title: `${name}到期`, content: [`您的${name}已到期，每日奖励已停止发放。`] });
      // A prop with an expiry of its own stays until then, which is later.
      if (!propRecordOf(card.itemId)?.validMinute)
        player.wallet.take({ id: card.itemId, count: player.wallet.count(card.itemId) });
    }
  });

  when('configure', (config, player) => {
    config.month_card_props ??= CARDS.filter(card => isRunning(player, card)).map(card => ({
      itemId: card.itemId,
      isUse: Number(isDue(player, card)),
      daysRemaining: termOf(player, card).endDay - world.today() - 1,
      award: Object.fromEntries(card.dayAwards.map(({ id, count }) => [id, count])),
      wingAddonRatio: wingRatioOf(player),
      wingAddonScore: wingScoreOf(player, card),
    }));
  });

  onPlayer(CmdCode.MONTH_CARD_INFO, { reply: buildProto.MonthCardsInfoResp }, ({ reply }) =>
    reply({
      cardList: CARDS.map(card => ({ ...card, oneTimeAwards: [...card.awards, { id: card.itemId, count: 1 }] })),
    }),
  );

  onPlayer(
    CmdCode.LOGIN_PACK_ITEM_OPT,
    {
      request: buildProto.LoginServerPackageReq,
      reply: buildProto.LoginServerPackageResp,
      only: ({ itemid, operation }) => operation === USE_OPERATION && cardOf(itemid) !== undefined,
    },
    ({ player, request: { itemid }, reply }) => {
      const card = cardOf(itemid);
      if (!card || !isDue(player, card)) throw new Refusal('今日没有可领取的奖励');
      player.wallet.give(...take(player, card));
      reply({ type: USE_OPERATION, itemid, score: player.wallet.score });
    },
  );

  scenario('cardGreetings', {
    ...VETERAN,
    about: 'Both cards run, and today’s awards are due',
    arrange(player) {
      for (const card of CARDS) {
        player.record.props[card.itemId] = 1;
        Object.assign(termOf(player, card), { endDay: world.today() + card.days, paidDay: world.today() - 1 });
      }
    },
  });
});
