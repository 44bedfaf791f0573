/*
 * Builds the supply's level track and the pages around it. Experience lifts the level, which opens
 * the track's awards and caps the assistant's daily gifts. Packs sell experience, and the exchange
 * takes jade. The track has to be made first, because the gifts read their level from it. The
 * parts with something to claim or use each return a function for their dot, and the caller gets
 * them joined into one.
 */
import { Assistant } from '@game/common/data/league';
import { score } from '@game/common/data/props';
import { props } from '@game/common/props/league';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { claims, ClaimStatus } from '../../../families/claims';
import type { EventKit } from '../../../families/event';
import { exchange } from '../../../families/exchange';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../../families/goods';
import { mailMissedDays } from '../../../families/leftovers';
import { pass } from '../../../families/pass';
import { MAX_LEVEL, type Staff } from './assistants';
import { challenges } from './challenges';
import { balls, dailyPacks, held, jade, supplyExp, writs } from './goods';
import { penaltyKick } from './penaltyKick';

const RULE = [
  '1. 完成挑战获得补给经验，提升补给等级即可领取奖励。',
  '2. 雇佣小师妹后，每天可领取助理馈赠。',
  '3. 灵蹴球可用于点球夺宝，仙玉可用于兑换。',
  '4. 兑换次数与礼包限购每日0点重置。',
].join('<br/>');

/** The supply's six pages. Returns whether any of them has a dot. */
export function supply(kit: EventKit, staff: Staff) {
  const track = levels(kit);
  const levelOf = (player: Player) => track.info(player).curLevel;
  // These calls also register the parts' pages. The order matters, since `rpList` sends the dots
  // by position: track, gifts, challenges, kick.
  const dots = [track.isDue, gifts(kit, staff, levelOf), challenges(kit, staff), penaltyKick(kit)];
  offers(kit);
  giftPacks(kit);

  // Unclaimed experience has counted by now. Its letter must go, or it would count again in the next league.
  kit.when('runEnds', (player, ended) => {
    // The event tells which run has ended. The check keeps the letter when it was another
    // occasion's.
    if (ended === kit.occasion) kit.world.post.takeBack(player, props.SUPPLY_EXP.id);
  });
  kit.page(CmdCode.XXLS_SUPPLY_MAIN_PAGE, buildProto.LeagueSupplyMainPage, player => ({
    rpList: dots.map(isDue => Number(isDue(player))),
    rule: RULE,
  }));
  return (player: Player) => dots.some(isDue => isDue(player));
}

const TIERS = [
  { id: 42711, name: '豪华补给', price: 300, awards: [score(200_000), writs(6), balls(2)] },
  { id: 42712, name: '至尊补给', price: 980, awards: [score(680_000), writs(15), balls(5), supplyExp(300)] },
];

const TOP_LEVEL = 20;

function levels(kit: EventKit) {
  // Every fifth level has a special award in each line. On the other levels, the first line goes
  // round by the remainder of 3: level 1 gives writs(1), level 2 score(2000), level 3 jade(20).
  // Level 15 gives balls(1), as the test for 5 comes first.
  const track = pass(kit, {
    levels: TOP_LEVEL,
    expPerLevel: 100,
    // Experience has no counter of its own here. The level follows from what the tally says was
    // gained during this occasion.
    exp: player => kit.world.tally.count(player, kit.occasion, 'gained', { kinds: [props.SUPPLY_EXP.id] }),
    lines: [
      { awardsAt: level => [level % 5 ? [jade(20), writs(1), score(2000)][level % 3] : balls(1)] },
      { awardsAt: level => [score(8000), level % 5 ? jade(40) : brassMissiles(1)], pack: TIERS[0] },
      { awardsAt: level => [level % 5 ? score(24_000) : silverMissiles(1), diamonds(20)], pack: TIERS[1] },
    ],
  });

  kit.when('oneMore', (answer, player, propId) => {
    // At level 20 more experience can't raise the level, so this gives an obstacle to getting more
    // of it.
    if (propId === props.SUPPLY_EXP.id && track.info(player).curLevel === TOP_LEVEL) answer.obstacle = '补给已满级';
  });

  kit.page(CmdCode.XXLS_SUPPLY_PAGE, buildProto.LeagueSupplyPage, player => {
    const { curLevel, curExp, needExp, awardInfo } = track.info(player);
    // `lb0`, `lb1` and `lb2` are the lines in the order in which `pass` got them. Reordering the
    // lines would put awards in the wrong columns.
    return {
      giftList: track.packs(player).map(({ id, bought }) => ({ jfd: `${id}`, hasBought: bought })),
      curLeagueLevel: curLevel,
      curLeagueExp: curExp,
      needExp,
      stageList: awardInfo.map(row => ({
        leagueLevel: row.level,
        awards: row.lb0awards,
        status: row.lb0state,
        midAwards: row.lb1awards,
        midStatus: row.lb1state,
        seniorAward: row.lb2awards,
        seniorStatus: row.lb2state,
      })),
    };
  });
  kit.page(CmdCode.XXLS_SUPPLY_RCV_AWARD, buildProto.LeagueAssistantGiftRcvAwards, player => ({
    awards: track.claim(player),
  }));
  return track;
}

/**
 * The index is the goal's id, so the list needs an entry for each assistant level up to
 * `MAX_LEVEL`.
 */
const GIFTS = [jade(20), locks(3), score(8000), diamonds(20), balls(1)];

function gifts(kit: EventKit, staff: Staff, supplyLevelOf: (player: Player) => number) {
  const daysLeft = (player: Player) => staff.daysLeft(player, Assistant.SUPPLY);
  const levelOf = (player: Player) => staff.levelOf(player, Assistant.SUPPLY);
  const daily = claims(kit, {
    key: 'gifts',
    per: 'day',
    goals: Array.from({ length: MAX_LEVEL }, (_, id) => ({ id, need: id + 1, awards: [GIFTS[id]] })),
    // The lower of the two levels counts: an assistant at level 4 with a supply level of 2 opens
    // the gifts that need 1 and 2. Once the hire is over, progress is 0 and no goal is met.
    progress: player => (daysLeft(player) > 0 ? Math.min(levelOf(player), supplyLevelOf(player)) : 0),
  });
  mailMissedDays(kit, daily.takeAll);

  kit.page(CmdCode.XXLS_GIFTS_PAGE, buildProto.LeagueGiftsPage, player => ({
    assistantLevel: levelOf(player),
    leftDays: daysLeft(player),
    giftsList: daily.rows(player).map(row => ({ ...row, stage: row.need })),
  }));
  kit.page(CmdCode.XXLS_GIFTS_RCV_AWARD, buildProto.LeagueAssistantGiftRcvAwards, player => ({
    awards: daily.claimAll(player),
  }));
  return daily.isDue;
}

/**
 * Prices are in jade. An offer's id is its position plus 1, so writs(1) is offer 4, and a new row
 * in the middle would change the ids of those after it.
 */
const OFFERS = [
  { award: goldMissiles(1), price: 700, limit: 1 },
  { award: brassMissiles(1), price: 70, limit: 2 },
  { award: balls(1), price: 130, limit: 2 },
  { award: writs(1), price: 25, limit: 5 },
  { award: score(10_000), price: 100, limit: 5 },
  { award: diamonds(10), price: 60, limit: 3 },
  { award: lamps(2), price: 15, limit: 3 },
  { award: freezes(2), price: 10, limit: 3 },
];

function offers(kit: EventKit): void {
  const counter = exchange(kit, {
    per: 'day',
    offers: OFFERS.map((offer, index) => ({ ...offer, id: index + 1, cost: jade(offer.price), awards: [offer.award] })),
  });

  kit.page(CmdCode.XXLS_EXCHANGE_PAGE, buildProto.LeagueExchangePage, player => {
    const item = held(player, props.JADE);
    const exchangeList = counter.rows(player).map(({ id, award, price, bought, limit }) => {
      const whileInStock = item.count >= price ? ClaimStatus.CLAIMABLE : ClaimStatus.UNFINISHED;
      // The limit is checked before the jade. With 100 jade, an offer for 130 is unfinished, but
      // once it has been bought twice of 2 it shows as claimed, however much jade is left.
      const state = bought < limit ? whileInStock : ClaimStatus.CLAIMED;
      return { id, awards: award, costItem: price, hasExchange: bought, dailyLimit: limit, state };
    });
    return { item, exchangeList };
  });

  const messages = { request: buildProto.LeagueExchangeReq, reply: buildProto.LeagueExchangeResp };
  // Each offer holds a single award, so the first one is the whole trade.
  kit.onPlayer(CmdCode.XXLS_EXCHANGE, messages, ({ player, request, reply }) =>
    reply({ award: counter.trade(player, request.id)[0] }),
  );
}

const UNLIMITED_PACK = {
  cid: '42724',
  name: '登仙补给',
  price: 1280,
  awards: [supplyExp(1200), score(1_100_000), balls(6)],
};

/** These packs cost more than their beans are worth, since they also bring experience. */
function giftPacks(kit: EventKit): void {
  const limited = dailyPacks(kit, [
    { id: 42721, name: '入门补给', price: 60, limit: 3, awards: [supplyExp(50), score(50_000), jade(20)] },
    { id: 42722, name: '进阶补给', price: 300, limit: 2, awards: [supplyExp(260), score(250_000), balls(1)] },
    { id: 42723, name: '宗师补给', price: 680, awards: [supplyExp(600), score(580_000), balls(3)] },
  ]);
  // This pack isn't among the daily ones, so it is offered by itself, and the page below has to
  // add its row by hand.
  kit.offer(UNLIMITED_PACK);
  kit.page(CmdCode.XXLS_SUPPLY_GIFT, buildProto.LeagueSupplyLibaoPage, player => {
    // For the page, 0 of 0 is a pack without a limit, and 1 of 1 is a pack that is sold out.
    const isSoldOut = kit.world.mall.left(player, UNLIMITED_PACK.cid) === 0;
    // Spreading `false` adds no fields, so `bought` and `limit` are left unset while the pack is
    // on sale.
    return {
      libaos: [...limited(player), { lbId: UNLIMITED_PACK.cid, ...(isSoldOut && { bought: 1, limit: 1 }) }],
    };
  });
}
