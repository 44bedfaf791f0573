/*
 * Runs a ball game in which the server picks the bucket and the client reports the peg that was
 * touched. A draw takes one ball from the wallet, counts against the daily limit, pays the
 * bucket's beans and remembers the ball's type. A touch is accepted only while such a ball is
 * remembered and uses it up, so draw and touch alternate. Touches add up on each peg until it pays
 * its award, and unfinished ones are paid in part with the leftovers.
 */
import { type Award, PropId, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity340';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Dice } from '../../core/Dice';
import { multiplied } from '../../families/awards';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { brassMissiles, diamonds, goldMissiles, silverMissiles } from '../../families/goods';
import { drain, mailLeftovers, partOf } from '../../families/leftovers';
import { Refusal } from '../../feature';

const DRAWS_A_DAY = 100;
const LAUNCHERS = 5;

const RULE = [
  '1. 选择金、银、铜福球，点击任意虎头即可吐出1个福球。',
  '2. 福球落入哪个福袋，即可获得该福袋的幸运豆。落入红、紫、蓝宝箱可赢取大奖。',
  '3. 越珍贵的福球，福袋中的幸运豆越多，赢取大奖的机会也越大。',
  '4. 福球碰到左右两枚奖励钉可积累进度，进度满后获得奖励。',
  '5. 使用点券可购买福球，捕鱼也有机会获得铜福球。',
  `6. 每日最多可投${DRAWS_A_DAY}个福球，次日0点重置。`,
  '7. 多余的福球可在背包中丢弃，换回与其价格相当的幸运豆。',
].join('<br/>');

/**
 * PLAIN marks a bucket without a prize. The others, less one, are positions in PRIZES, so that
 * table must keep this order.
 */
const [PLAIN, LUCKY, FINE, GRAND] = [0, 1, 2, 3];

/**
 * The big prizes. They are the same for every ball, but a dearer ball wins them more often: on average, each prize
 * returns this share of what the balls are worth.
 */
const PRIZES = [
  { type: LUCKY, least: 1_700_000, most: 1_800_000, share: 0.14 },
  { type: FINE, least: 4_900_000, most: 5_400_000, share: 0.13 },
  { type: GRAND, least: 11_000_000, most: 12_000_000, share: 0.11 },
];

interface Peg {
  /**
   * The number of touches that earns the award once.
   */
  need: number;
  award: Award;
}

interface Ball {
  id: number;
  price: number;
  /**
   * How many balls one purchase brings for the price.
   */
  count: number;
  /** The buckets from left to right: a prize, or a plain bucket's beans. */
  buckets: readonly ({ prize: number } | number)[];
  /**
   * A peg's place in this list is part of its touch id, so the order must stay.
   */
  pegs: readonly Peg[];
}

const [lucky, fine, grand] = [LUCKY, FINE, GRAND].map(prize => ({ prize }));

/** The balls in the order that the client expects. It counts their types from 1. */
const BALLS: readonly Ball[] = [
  {
    id: props.COPPER.id,
    price: 50,
    count: 10,
    buckets: [1000, 4000, 2000, fine, 3000, lucky, 2000, grand, 3000, 5000, 4000],
    pegs: [
      { need: 8, award: brassMissiles(1) },
      { need: 6, award: diamonds(15) },
    ],
  },
  {
    id: props.SILVER.id,
    price: 100,
    count: 5,
    buckets: [10_000, lucky, 8000, 20_000, 4000, grand, 10_000, 10_000, 20_000, fine, 10_000],
    pegs: [
      { need: 8, award: silverMissiles(1) },
      { need: 6, award: diamonds(60) },
    ],
  },
  {
    id: props.GOLD.id,
    price: 300,
    count: 3,
    buckets: [100_000, 20_000, lucky, 60_000, 40_000, grand, 50_000, 80_000, fine, 30_000, 90_000],
    pegs: [
      { need: 8, award: goldMissiles(2) },
      { need: 6, award: silverMissiles(4) },
    ],
  },
];

/**
 * `at(-1)` would return the last ball, so type 0 needs the separate test.
 */
const ballOf = (type: number): Ball => {
  const ball = BALLS.at(type - 1);
  if (!ball || type < 1) throw new Refusal('请选择福球');
  return ball;
};

/**
 * Gives each peg a number of its own across the balls: the second peg of the gold ball, type 3, is
 * 32.
 */
const touchIdOf = (type: number, peg: number) => 10 * type + peg + 1;

/**
 * What one ball is worth, at 1000 beans a ticket: copper 1000 * 50 / 10 = 5000, gold 1000 * 300 /
 * 3 = 100,000.
 */
const beansIn = ({ price, count }: Ball) => (1000 * price) / count;

/** The weights of a ball's buckets. The plain ones are all equally likely. */
function weightsOf(ball: Ball): { bucket: number; weight: number }[] {
  // The share of the ball's worth divided by the prize's average. For LUCKY, copper gives 0.14 *
  // 5000 / 1,750,000 = 0.0004, and gold, worth twenty times as much, gives 0.008.
  const chanceOf = ({ least, most, share }: (typeof PRIZES)[number]) => (2 * share * beansIn(ball)) / (least + most);
  // What the prizes leave over is split among the plain buckets, 8 of 11. This holds only while
  // each ball has every prize in exactly one bucket.
  const rest = 1 - PRIZES.reduce((sum, prize) => sum + chanceOf(prize), 0);
  return ball.buckets.map((content, bucket) => ({
    bucket,
    weight: typeof content === 'number' ? rest / (ball.buckets.length - PRIZES.length) : chanceOf(prizeOf(content)),
  }));
}

const prizeOf = ({ prize }: { prize: number }) => PRIZES[prize - 1];

function beansFrom(content: Ball['buckets'][number], dice: Dice): number {
  if (typeof content === 'number') return content;
  const { least, most } = prizeOf(content);
  // Rolls in thousands, so a big prize is a round number: 1700 to 1800 becomes 1,700,000 to
  // 1,800,000.
  return 1000 * dice.integer(least / 1000, most / 1000);
}

/** A tiger spits balls of luck on to a board of pegs. */
export const activity340 = event(
  {
    type: 340,
    name: '猛虎吐福',
    runs: 'turns',
    side: 'right',
    scenario: { props: BALLS.map(({ id }) => ({ id, count: 20 })) },
  },
  kit => {
    const { dice } = kit.world;
    // Only the draws are kept per day. The board has no such limit, so touches carry over to the
    // next day.
    const todayOf = kit.state(() => ({ draws: 0 }), { key: 'today', per: 'day' });
    /** `ball` is the type of the last ball, until its touch is reported. `bucket` is where a cue wants the next one. */
    const boardOf = kit.state((): { touches: Record<number, number>; ball?: number; bucket?: number } => ({
      touches: {},
    }));

    const drawsLeft = (player: Player) => DRAWS_A_DAY - todayOf(player).draws;
    kit.dots([player => drawsLeft(player) > 0 && BALLS.some(({ id }) => player.wallet.count(id) > 0)]);
    kit.drop({ chance: byWorth(0.0002), awards: [{ id: props.COPPER.id, count: 1 }] });
    // A peg with 3 of 6 touches pays half of its award.
    mailLeftovers(kit, undefined, player => {
      const { touches } = boardOf(player);
      return BALLS.flatMap(({ pegs }, index) =>
        pegs.flatMap(({ need, award }, place) => partOf([award], drain(touches, touchIdOf(index + 1, place)) / need)),
      );
    });

    const pegRow = (player: Player, touchId: number, { need, award }: Peg) => ({
      touchId,
      needTouchCount: need,
      currTouchCount: boardOf(player).touches[touchId] ?? 0,
      award: [award],
    });

    // A prize bucket shows the least that it can pay, since the real amount is rolled at the draw.
    kit.page(CmdCode.TU_FU_QIU_MAIN_PAGE, buildProto.TuFuQiuMainPageResp, player => ({
      actTimeDesc: kit.occasion.timeText(player),
      dayMaxDrawCount: DRAWS_A_DAY,
      playRule: RULE,
      ballList: BALLS.map(({ id, price, count }, index) => ({
        ballType: index + 1,
        userCount: player.wallet.count(id),
        costItem: PropId.TICKET,
        price,
        buyCount: count,
      })),
      tagList: BALLS.map(({ buckets, pegs }, index) => ({
        bucketList: buckets.map(content =>
          typeof content === 'number'
            ? { bucketType: PLAIN, bucketScore: content }
            : { bucketType: content.prize, bucketScore: prizeOf(content).least },
        ),
        touchList: pegs.map((peg, place) => pegRow(player, touchIdOf(index + 1, place), peg)),
      })),
    }));
    kit.page(CmdCode.TU_FU_QIU_POOL, buildProto.TuFuQiuPoolResp, () => ({}));

    kit.onPlayer(
      CmdCode.TU_FU_QIU_BUY,
      { request: buildProto.TuFuQiuBuyReq, reply: buildProto.TuFuQiuBuyResp },
      ({ player, request: { ballType, buyCount }, reply }) => {
        const { id, price, count } = ballOf(ballType);
        const awards = multiplied({ id, count }, buyCount);
        const costs = [{ id: PropId.TICKET, count: price * buyCount }];
        // The charge comes before the balls are given, so a purchase that is refused here brings
        // nothing.
        kit.world.mall.charge(player, `ball${ballType}`, { goods: awards, costs, times: buyCount });
        player.wallet.give(...awards);
        reply({ awards });
      },
    );

    kit.onPlayer(
      CmdCode.TU_FU_QIU_DRAW,
      { request: buildProto.TuFuQiuDrawReq, reply: buildProto.TuFuQiuDrawResp },
      ({ player, request: { ballPos, ballType, drawCount }, reply }) => {
        const [ball, today, board] = [ballOf(ballType), todayOf(player), boardOf(player)];
        // All refusals come before the ball is taken, so a bad request costs neither a ball nor a
        // draw.
        if (ballPos < 1 || ballPos > LAUNCHERS || drawCount !== 1) throw new Refusal(Refusal.INVALID);
        if (drawsLeft(player) < 1) throw new Refusal('今日次数已用完');
        player.wallet.take({ id: ball.id, count: 1 });
        today.draws++;
        // The test must be `??`, because a cue may ask for bucket 0, the leftmost.
        const bucket = board.bucket ?? dice.weighted(weightsOf(ball)).bucket;
        const won = beansFrom(ball.buckets[bucket], dice);
        // A new ball replaces the last one, whose touch can then no longer be reported. The cue's
        // wish is dropped, so it steers a single ball.
        Object.assign(board, { ball: ballType, bucket: undefined });
        player.wallet.give(score(won));
        reply({ ballPos, bucketId: bucket + 1, addScore: won, totalScore: player.wallet.score });
      },
    );

    // Only the client knows the ball's way, so each ball may report one touch of a peg on its own board.
    kit.onPlayer(
      CmdCode.TU_FU_QIU_TOUCH,
      { request: buildProto.TuFuQiuTouchReq, reply: buildProto.TuFuQiuTouchResp },
      ({ player, request: { touchId }, reply }) => {
        const board = boardOf(player);
        const { ball: type = 0 } = board;
        const peg = BALLS.at(type - 1)?.pegs.find((_, place) => touchIdOf(type, place) === touchId);
        // Without a remembered ball the type is 0, for which `at(-1)` finds the last ball and ids
        // 1 and 2 would match its pegs. The test of `type` refuses that.
        if (!type || !peg) throw new Refusal(Refusal.INVALID);
        // Cleared only after the checks, so a wrong id does not use up the ball's one touch.
        board.ball = undefined;
        const touches = (board.touches[touchId] ?? 0) + 1;
        const isFull = touches >= peg.need;
        // A full peg starts again from 0. With a need of 8, the eighth touch pays and the ninth
        // counts as the first.
        board.touches[touchId] = isFull ? 0 : touches;
        if (isFull) player.wallet.give(peg.award);
        reply({ awards: isFull ? [peg.award] : [] });
      },
    );

    kit.cue(
      'send the next ball into a bucket',
      (player, bucket = 1) => {
        // The copper ball stands for all, since each ball has 11 buckets. Bucket 0 is refused too,
        // as there is nothing at index -1.
        if (!BALLS[0].buckets[bucket - 1]) throw new Refusal('There are buckets 1 to 11');
        boardOf(player).bucket = bucket - 1;
      },
      'the bucket, from 1 at the left',
    );
    // Sets every peg of every ball to one below its need, so the next touch pays.
    kit.cue('let the award pegs lack one touch', player => {
      BALLS.forEach(({ pegs }, index) =>
        pegs.forEach(({ need }, place) => (boardOf(player).touches[touchIdOf(index + 1, place)] = need - 1)),
      );
    });
  },
);
