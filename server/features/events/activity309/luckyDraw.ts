/*
 * Sells random prizes for tickets, with one free draw a day that is used up before tickets are.
 * The page and the draw command both work from `freeLeft` and `paidLeft`, which read the day's
 * state and the wallet afresh, so counts sent after a draw already include it. The command checks
 * the request and the means to pay, and `draw` then takes the payment, rolls and gives the prizes.
 */
import { DrawStatus } from '@game/common/data/activity309';
import { propNameOf } from '@game/common/data/catalogue';
import { type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity309';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { countInText, itemOf, merged } from '../../../families/awards';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../../families/goods';
import { Refusal } from '../../../feature';
import { tickets } from './goods';

/**
 * The weights add up to 200, so a weight of 1 is 0.5%. Score has two entries, a large win at 4 /
 * 200 = 2% and a small one at 20%, so an id doesn't identify an entry. The ids are read from a
 * sample award of one piece.
 */
const PRIZES = [
  { id: goldMissiles(1).id, min: 1, max: 1, weight: 1 },
  { id: silverMissiles(1).id, min: 1, max: 2, weight: 5 },
  { id: score(1).id, min: 10_000, max: 50_000, weight: 4 },
  { id: brassMissiles(1).id, min: 1, max: 1, weight: 12 },
  { id: diamonds(1).id, min: 3, max: 10, weight: 25 },
  { id: props.LEAF.id, min: 2, max: 8, weight: 30 },
  { id: score(1).id, min: 1000, max: 3000, weight: 40 },
  { id: lamps(1).id, min: 1, max: 2, weight: 25 },
  { id: locks(1).id, min: 1, max: 3, weight: 29 },
  { id: freezes(1).id, min: 1, max: 3, weight: 29 },
];
const TICKETS_A_DRAW = 1;
const FREE_DRAWS_A_DAY = 1;
/**
 * The batch sizes a client may ask for. This list also bounds the number of rolls that one request
 * can cause.
 */
const DRAWS = [1, 5];

/**
 * Builds the published odds from the table that is drawn from, so a changed weight shows up in the
 * text by itself. Leaves, for example, come to 100 * 30 / 200 = 15.0%.
 */
function chancesText(): string {
  const total = PRIZES.reduce((sum, { weight }) => sum + weight, 0);
  // The set drops the second number when both are equal, so a fixed count reads as a single number
  // and not as a range.
  const counts = ({ id, min, max }: (typeof PRIZES)[number]) =>
    [...new Set([min, max])].map(count => countInText({ id, count })).join('-');
  return PRIZES.map(
    prize => `${propNameOf(prize.id)}x${counts(prize)}：${((100 * prize.weight) / total).toFixed(1)}%`,
  ).join('\n');
}

/** Draws for tickets, and a free one each day. The result tells whether a player can draw. */
export function luckyDraw(kit: EventKit) {
  const { dice } = kit.world;
  // The count is kept per day, which is what brings the free draw back.
  const todayOf = kit.state(() => ({ freeDraws: 0 }), { key: 'draws', per: 'day' });
  const freeLeft = (player: Player) => FREE_DRAWS_A_DAY - todayOf(player).freeDraws;
  const paidLeft = ({ wallet }: Player) => Math.floor(wallet.count(props.TICKET.id) / TICKETS_A_DRAW);

  // Expects the caller to have checked that free draws and tickets together cover `times`. Five
  // draws with the free one unused take 4 tickets; with it used, they take 5.
  function draw(player: Player, times: number): Award[] {
    const free = Math.min(times, freeLeft(player));
    player.wallet.take(tickets((times - free) * TICKETS_A_DRAW));
    todayOf(player).freeDraws += free;
    // Each roll uses the full table, so the same prize can come up several times in a batch.
    // `merged` then joins equal ids, which also adds a large and a small score win together.
    const won = Array.from({ length: times }, () => dice.weighted(PRIZES));
    const awards = merged(won.map(({ id, min, max }) => ({ id, count: dice.integer(min, max) })));
    player.wallet.give(...awards);
    return awards;
  }

  kit.page(CmdCode.DKH_LUCK_DRAW_PAGE_INFO, buildProto.DkhLuckyDrawPageResp, player => ({
    leftDrawTimes: paidLeft(player),
    freeDrawCount: freeLeft(player),
    oneTimesCost: TICKETS_A_DRAW,
    prizeList: PRIZES.map(({ id, min, max }) => ({ itemId: id, minCount: min, maxCount: max })),
    propDesc: chancesText(),
  }));
  const messages = { request: buildProto.DkhLuckyDrawDoDrawReq, reply: buildProto.DkhLuckyDrawDoDrawResp };
  kit.onPlayer(CmdCode.DKH_LUCK_DRAW_DO_DRAW, messages, ({ player, request: { drawTimes }, reply }) => {
    // A batch size that isn't on offer is refused outright, whereas too few draws is a normal
    // answer with a status and no awards.
    if (!DRAWS.includes(drawTimes)) throw new Refusal(Refusal.INVALID);
    // Free and paid draws add up: 4 tickets and the free draw are enough for a batch of five.
    const canDraw = freeLeft(player) + paidLeft(player) >= drawTimes;
    const awards = canDraw ? draw(player, drawTimes) : [];
    reply({
      statusCode: canDraw ? DrawStatus.DONE : DrawStatus.TOO_FEW,
      leftDrawTimes: paidLeft(player),
      leftFreeDrawTimes: freeLeft(player),
      awards: awards.map(itemOf),
    });
  });
  return (player: Player) => freeLeft(player) + paidLeft(player) > 0;
}
