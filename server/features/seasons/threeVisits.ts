/*
 * Runs a walk along a row of cells that ends at a cottage, paid for with visiting cards in the
 * third season. A player's way, with his place and the finds laid on it, outlives the week, while
 * the count of visits and the mark for the stage award belong to one week. One command serves
 * walking and claiming: walk() and claim() return awards, and the handler gives them. The points
 * for cells go to the world's tally, which feeds the pages and the rank board.
 */
import { amountOf, type Award, score } from '@game/common/data/props';
import { VISIT_CELLS, VisitOption } from '@game/common/data/threeVisits';
import { props } from '@game/common/props/seasonPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { allowance } from '../../families/allowance';
import { merged } from '../../families/awards';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { diamonds, freezes, goldMissiles, lamps, locks } from '../../families/goods';
import { drain, mailLeftovers, partOf } from '../../families/leftovers';
import { servesOnly } from '../../families/ofUse';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const cards = amountOf(props.VISITING_CARD.id);

const LAST_CELL = VISIT_CELLS - 1;
const VISITS = 3;
/** The price of a walk, by its number of cells. */
const PRICES: ReadonlyMap<number, number> = new Map([
  [1, 1],
  [10, 9],
]);
const FINDS = [score(1000), score(2000), locks(1), freezes(1), diamonds(5), cards(2), score(3000), lamps(1)];
const COTTAGE = score(6000);
const GIFT = [cards(5), score(1000)];
const STAGE_AWARD = goldMissiles(1);
const POINTS_PER_CELL = 10;

const RULE = [
  '1. 在第三赛季渔场捕鱼有机会获得拜帖，每日还可免费领取。',
  '2. 使用拜帖向茅庐前进1步或10步，经过的格子有奖励即可获得。',
  '3. 抵达茅庐为一次拜访，随后从头出发。每周拜访3次，可领取卧龙大礼。',
  '4. 每前进1格得10积分，赛季结束时按积分发放排行奖励。',
].join('<br/>');

interface Way {
  /**
   * From 0 at the start to LAST_CELL - 1. walk() sets it back to 0 at the cottage, so between
   * walks there is at least one cell left to pay for.
   */
  at: number;
  /** By position, what the player finds there. */
  finds: Record<number, Award>;
}

/** The way to the sleeping dragon's cottage. On the third visit of a week the dragon is at home. */
export const threeVisits = feature('threeVisits', owner => {
  const kit = seasonKit(owner, 3);
  servesOnly(kit, props.VISITING_CARD);
  const { world, onPlayer, occasion } = kit;
  /** The player has paid for each step, so his place is kept when a new week begins. */
  const wayOf = kit.state((): Way => ({ at: 0, finds: layFinds() }), { key: 'way' });
  const weekOf = kit.state(() => ({ visits: 0, isPaid: false }), { key: 'walk', per: 'week' });
  const gift = allowance(kit, { key: 'gift', per: 'day', awardsOf: () => GIFT });
  const pointsOf = (player: Player) => world.tally.count(player, occasion, 'threeVisits.points');
  const board = contest(kit, { points: pointsOf, rivals: { count: 60, best: 50_000, least: 400 }, title: '三顾茅庐' });
  const held = ({ wallet }: Player) => wallet.count(props.VISITING_CARD.id);

  function layFinds(): Record<number, Award> {
    // The start and the cottage's cell are left out, and each find takes its own shuffled place,
    // so no two share a cell. The 8 finds need at least 8 cells between the two ends.
    const places = world.dice.shuffled(Array.from({ length: LAST_CELL - 1 }, (_, i) => i + 1));
    return Object.fromEntries([...FINDS.map((find, i) => [places[i], find]), [LAST_CELL, COTTAGE]]);
  }

  // The visits go on counting past 3, so isPaid is what limits the award to one a week.
  function isStageDue(player: Player): boolean {
    const { visits, isPaid } = weekOf(player);
    return visits >= VISITS && !isPaid;
  }

  function claimStage(player: Player): Award[] {
    if (!isStageDue(player)) throw new Refusal(Refusal.NOT_DUE);
    // Marked before the award is handed back, so that neither a second claim nor the weekly mail
    // pays it again.
    weekOf(player).isPaid = true;
    return [STAGE_AWARD];
  }

  /** The price of a walk. One that the cottage cuts short costs no more than its cells. */
  const priceAt = ({ at }: Way, fullPrice: number) => cards(Math.min(fullPrice, LAST_CELL - at));

  /** Walks on. A walk ends at the cottage, and the next one begins on a new way. */
  function walk(player: Player, steps: number) {
    const fullPrice = PRICES.get(steps);
    if (!fullPrice) throw new Refusal(Refusal.INVALID);
    const way = wayOf(player);
    // With 4 cells left, a walk of 10 runs 4 cells, costs min(9, 4) = 4 cards and earns 40 points.
    const runTimes = Math.min(steps, LAST_CELL - way.at);
    // The price depends on way.at, so it is taken before the place moves.
    player.wallet.take(priceAt(way, fullPrice));
    // From the start, ten steps look at cells 1 to 10, and cells without a find drop out. This
    // must happen before a new way replaces the finds.
    const passed = Array.from({ length: runTimes }, (_, i) => way.finds[way.at + 1 + i]).filter(Boolean);
    way.at += runTimes;
    if (way.at === LAST_CELL) {
      // Changes the kept object in place; a new object in the local variable would not reach the
      // player's state.
      Object.assign(way, { at: 0, finds: layFinds() });
      weekOf(player).visits++;
    }
    world.tally.add(player, 'threeVisits.points', runTimes * POINTS_PER_CELL);
    return { runTimes, awards: merged(passed) };
  }

  function pageOf(player: Player) {
    const way = wayOf(player);
    return {
      leftSecond: occasion.secondsLeft(player),
      canAwardZgl: gift.isDue(player),
      grid: Object.entries(way.finds).map(([pos, find]) => ({ pos: Number(pos), itemShow: [find] })),
      costInfo: [...PRICES].map(([type, fullPrice]) => ({
        type,
        costItem: { ...priceAt(way, fullPrice), myCount: held(player) },
      })),
      stageInfo: {
        awardShow: STAGE_AWARD,
        currentStage: Math.min(VISITS, weekOf(player).visits),
        totalStage: VISITS,
        canAward: isStageDue(player),
      },
      currentPos: way.at,
      score: pointsOf(player),
      rule: RULE,
    };
  }

  const isDue = (player: Player) => held(player) > 0 || gift.isDue(player) || isStageDue(player);
  kit.dot('boardWalk', isDue);
  kit.drop({ rooms: SEASON_ROOM_IDS, chance: byWorth(0.003, 0.5), awards: [cards(1)] });

  kit.page(CmdCode.SEASON_SGML_SCORE, buildProto.SeasonSgmlScoreResp, player => ({
    score: pointsOf(player),
    rp: Number(isDue(player)),
  }));
  kit.page(CmdCode.SEASON_SGML_MAIN_PAGE, buildProto.SeasonSgmlMainPage, player => pageOf(player));
  onPlayer(
    CmdCode.SEASON_SGML_OPT,
    { request: buildProto.SeasonSgmlOptReq, reply: buildProto.SeasonSgmlOptResp },
    ({ player, request: { opt, runTimes }, reply }) => {
      const answer = opt === VisitOption.WALK ? walk(player, runTimes) : { awards: claim(player, opt) };
      player.wallet.give(...answer.awards);
      // Counted after the give, so cards just found or claimed are included.
      reply({ opt, ...answer, remain: { count: held(player) } });
    },
  );
  kit.page(CmdCode.SEASON_SGML_RANK_PAGE, buildProto.ActRankPage, player => board.page(player));
  mailLeftovers(kit, 'week', player => (isStageDue(player) ? claimStage(player) : []));
  // For a way left unfinished, the share is the place divided by LAST_CELL. It stays below 1,
  // since walk() resets the place at the cottage.
  mailLeftovers(kit, undefined, player => partOf([COTTAGE], drain(wayOf(player), 'at') / LAST_CELL));

  function claim(player: Player, opt: number): Award[] {
    if (opt === VisitOption.STAGE) return claimStage(player);
    if (opt === VisitOption.GIFT) return gift.claim(player);
    throw new Refusal(Refusal.INVALID);
  }

  kit.scenario('threeVisits', {
    ...VETERAN,
    season: 3,
    about: 'In a season room, with cards for the way to the cottage',
    props: [cards(80)],
  });
});
