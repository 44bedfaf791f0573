/*
 * Sells tickets for score and lets players spend them on weighted draws from one ring of prizes.
 * The handlers hang on the activity's run and share two things: the wallet, which holds tickets
 * and score, and a count of draws that starts again each day. Buying leaves that count alone,
 * while a draw needs both a ticket and a draw left today.
 */
import { Outcome } from '@game/common/data/bulletGo';
import { amountOf, PropId, score } from '@game/common/data/props';
import { props } from '@game/common/props/bulletGo';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { servesEachRun } from '../../families/ofUse';
import { itemOf } from '../../families/awards';
import { chances, probDescOf } from '../../families/chances';
import { ringDraws } from '../../families/ringDraws';
import { feature, Refusal } from '../../feature';

export const TICKET_PRICE = 6000;
const DRAWS_A_DAY = 20;
const DRAWS_PER_VIP = 10;

const tickets = amountOf(props.TICKET.id);
const of = (id: number, count: number) => ({ id, count });

/**
 * The weights add up to 100, so each reads as a percentage: 0.05 is one draw in 2000. A change to
 * one weight shifts the real chance of all the others unless the sum is kept.
 */
export const RING = chances(
  [0.05, of(PropId.PLATINUM_MISSILE, 1)],
  [17, score(2000)],
  [7, of(PropId.LOCK, 5)],
  [7, score(12_000)],
  [0.6, of(PropId.SILVER_MISSILE, 1)],
  [15, score(5000)],
  [7, of(PropId.FREEZE, 5)],
  [5, of(PropId.DIAMOND, 5)],
  [0.15, of(PropId.GOLD_MISSILE, 1)],
  [12, score(8000)],
  [7, of(PropId.QUICK_BULLET, 5)],
  [3, score(30_000)],
  [4, of(PropId.BRASS_MISSILE, 1)],
  [7, of(PropId.LAMP, 2)],
  [0.7, score(100_000)],
  [7.5, of(PropId.DOUBLE_LASER, 1)],
);

/**
 * The daily limits follow the constants, but the missiles in the third rule are fixed text and
 * must be changed along with the ring.
 */
const RULE = [
  '1. 用幸运豆购买奖券，每张奖券可抽奖一次。',
  `2. 每天可抽奖${DRAWS_A_DAY}次，VIP每升一级多${DRAWS_PER_VIP}次，每日0点重置。`,
  '3. 奖池中有<div fontcolor=#d9342b>青铜、白银、黄金、白金弹头</div>，抽中即刻放入背包。',
  '4. 没用完的奖券会保留到下一期活动。',
].join('\n');

/** Activity 230: a ring of missiles, drawn for tickets that beans buy. */
export const bulletGo = feature('bulletGo', kit => {
  const event = kit.activity({
    type: 230,
    name: '炮弹夺宝',
    side: 'right',
    centre: true,
    // Reads two constants declared further down, so it must not be called before the setup below
    // has run.
    redPoints: player => held(player) > 0 && drawsLeft(player) > 0,
  });
  const run = kit.during(event);
  const { onPlayer } = run;
  servesEachRun(run, props.TICKET);
  const draws = ringDraws(kit);
  const todayOf = kit.state(() => ({ draws: 0 }), { per: 'day' });

  const held = (player: Player) => player.wallet.count(props.TICKET.id);
  // At VIP 3 a player has 20 + 10 * 3 = 50 draws a day; after 12 of them, 38 are left.
  const drawsLeft = (player: Player) => DRAWS_A_DAY + DRAWS_PER_VIP * player.record.vip - todayOf(player).draws;

  onPlayer(CmdCode.BULLET_GO2_PAGE, { reply: buildProto.BulletGo2PageResp }, ({ player, reply }) =>
    reply({
      playRule: RULE,
      probDesc: probDescOf([['炮弹夺宝', RING.toSorted((a, b) => a.weight - b.weight)]]),
      oneTimeTickets: 1,
      tenTimeTickets: 10,
      ticketPrice: TICKET_PRICE,
      tickets: held(player),
      userScore: player.wallet.score,
      leftCount: drawsLeft(player),
      itemList: RING.map(itemOf),
      pmdList: draws.rareWins(RING).toReversed(),
    }),
  );

  const draw = { request: buildProto.BulletGo2DrawReq, reply: buildProto.BulletGo2DrawResp };
  onPlayer(CmdCode.BULLET_GO2_DRAW, draw, ({ player, request: { drawCount }, reply }) => {
    // Letting through 1 and 10 alone also keeps zero and negative counts away from the wallet and
    // the day's count.
    if (drawCount !== 1 && drawCount !== 10) throw new Refusal('数量有误');
    // A draw of ten is refused whole when nine are left. The day's limit is checked first, so a
    // player short of both hears about the draws.
    if (drawsLeft(player) < drawCount) return reply({ succ: Outcome.noDraws });
    if (held(player) < drawCount) return reply({ succ: Outcome.noTickets });
    player.wallet.take(tickets(drawCount));
    todayOf(player).draws += drawCount;
    const indexList = Array.from({ length: drawCount }, () => draws.draw(player, RING).index);
    reply({ succ: Outcome.drawn, indexList, ticketCount: held(player), leftDrawCount: drawsLeft(player) });
  });

  const exchange = { request: buildProto.BulletGo2ExchangeReq, reply: buildProto.BulletGo2ExchangeResp };
  onPlayer(CmdCode.BULLET_GO2_EXCHANGE, exchange, ({ player, request: { count }, reply }) => {
    // A count below 1 would turn the payment round or buy nothing. Three tickets cost 3 * 6000 =
    // 18,000 score.
    if (count < 1) throw new Refusal('数量有误');
    player.wallet.take(score(count * TICKET_PRICE));
    player.wallet.give(tickets(count));
    reply({ tickets: held(player) });
  });

  onPlayer(CmdCode.BULLET_GO2_LOGS, { reply: buildProto.BulletGo2LogsResp }, ({ player, reply }) =>
    reply({ logList: draws.recordsOf(player) }),
  );
});
