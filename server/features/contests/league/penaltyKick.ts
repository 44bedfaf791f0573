/*
 * Sells kicks at a ring of 24 cells, one or ten at a time, and pays what the drawn cells hold.
 * Every kick feeds one bean pool that all players share, and a pool cell pays out part of it. A
 * request takes the balls first, then draws, and gives the merged awards before it replies.
 */
import { KICK_POOL, KICK_PRIZES } from '@game/common/data/league';
import { score } from '@game/common/data/props';
import { props } from '@game/common/props/league';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { merged } from '../../../families/awards';
import type { EventKit } from '../../../families/event';
import { Refusal } from '../../../feature';
import { balls, held } from './goods';

const SMALLEST_POOL = 2_000_000;
const POOL_GAIN = 5000;
/** The prizes' chances in percent. The client's light never reaches the last row, so it repeats an earlier one. */
const SHARES = [50, 10, 30, 20, 10];

const RING = [1, 2, 5, 3, 0, 4, 1, 6, 2, 3, 5, 4, 1, 2, 3, 4, 7, 1, 2, 5, 3, 4, 6, 2];
/**
 * A prize's weight is split among its cells, so repeating it on the ring doesn't change its odds:
 * prize 6 has two cells, each with half its weight.
 */
const CELLS = RING.map((prize, idx) => {
  const { id, count, weight } = KICK_PRIZES[prize];
  return { idx, itemId: id, count, weight: weight / RING.filter(other => other === prize).length };
});

/** The draw on a ring of prizes. Returns whether a player can kick. */
export function penaltyKick(kit: EventKit) {
  const { dice } = kit.world;
  const pool = kit.shared(() => ({ beans: SMALLEST_POOL }), { key: 'pool' });
  const favoured = new Set<Player>();

  function kick(player: Player) {
    // `delete` returns true just once, so the cue's favour is used up by one kick.
    const cell = favoured.delete(player) ? CELLS[RING.indexOf(0)] : dice.weighted(CELLS);
    pool().beans += POOL_GAIN;
    if (cell.itemId !== KICK_POOL) return { ...cell, award: { id: cell.itemId, count: cell.count } };
    const row = Math.floor(dice.between(0, SHARES.length - 1));
    // Here a row's number is the percentage of the pool that is paid: with 2,005,000 beans, row 1
    // pays 10%, or 200,500. The remaining 1,804,500 is then lifted to the smallest pool.
    const award = score(Math.floor((pool().beans * SHARES[row]) / 100));
    pool().beans = Math.max(SMALLEST_POOL, pool().beans - award.count);
    // For a pool cell, `count` carries the row in `SHARES`, and the beans are in `award`.
    return { ...cell, count: row, award };
  }

  kit.page(CmdCode.XXLS_DUO_BAO_PAGE, buildProto.LeagueDuoBaoPage, player => ({
    bonusPool: pool().beans,
    item: held(player, props.BALL),
    onceCost: 1,
    tenCost: 10,
    luckyDrawRate: SHARES,
    prizeList: CELLS,
  }));

  const messages = { request: buildProto.LeagueDuoBaoReq, reply: buildProto.LeagueDuoBaoResp };
  kit.onPlayer(CmdCode.XXLS_DUO_BAO_DO_DRAW, messages, ({ player, request: { times }, reply }) => {
    if (times !== 1 && times !== 10) throw new Refusal('数量有误');
    player.wallet.take(balls(times));
    // The client shows only the first prize, so the rarest comes first.
    const prizeList = Array.from({ length: times }, () => kick(player)).sort((a, b) => a.weight - b.weight);
    const awards = merged(prizeList.map(({ award }) => award));
    player.wallet.give(...awards);
    reply({ prizeList, awards });
  });

  kit.cue('hit the pool with the next kick', player => void favoured.add(player));

  return (player: Player) => held(player, props.BALL).count > 0;
}
