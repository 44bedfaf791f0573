/*
 * Runs the activities of the centre that pay by stages. The first feature turns a table into
 * activities that compare a count from the tally with the need of each stage. The second gives a
 * daily gift by VIP level, and the third keeps a book of paid days, with chances to make up missed
 * ones. All three answer the centre's shared query and claim through `answerQuery` and
 * `answerClaims`, and differ in what a stage number means: a need, a level or a day.
 */
import { Allow, GRAND_STAGE, SUPPLEMENT } from '@game/common/data/centre';
import { type Award, score } from '@game/common/data/props';
import { HIGHEST_VIP } from '@game/common/data/vip';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import { ALLOW_BY_STATUS, answerClaims, answerQuery, goodsOf } from '../../families/centre';
import { claims } from '../../families/claims';
import {
  brassMissiles,
  chests,
  diamonds,
  freezes,
  lamps,
  lasers,
  locks,
  silverMissiles,
  worthOf,
} from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { TICKETS_PER_YUAN } from '../../families/prices';
import { feature, Refusal } from '../../feature';

interface Stages {
  type: number;
  name: string;
  tips?: string;
  measure: Measure;
  /** Without this, the count goes on for the whole run. */
  per?: 'day';
  /** What each stage needs, and its goods. */
  stages: [need: number, ...awards: Award[]][];
  /** The count that the activity's own scenario begins with. */
  sample: number;
}

/**
 * The need of a stage doubles as its id in claims, so two stages of one activity can't share a
 * need. A sample is chosen to open some stages: 36 reaches those of 6 and 30 in the first entry.
 */
const STAGES: Stages[] = [
  {
    type: 7,
    name: '累计充值',
    tips: '活动期间累计充值，每档奖励各领一次',
    measure: 'money',
    stages: [
      [6, score(20_000), locks(5)],
      [30, score(80_000), locks(10), freezes(10)],
      [100, score(250_000), diamonds(50), lamps(5), lasers(2)],
      [300, score(800_000), diamonds(150), lamps(10), lasers(5), brassMissiles(2), chests(1)],
      [1000, score(3_000_000), diamonds(500), lamps(20), lasers(10), silverMissiles(2), chests(3)],
    ],
    sample: 36,
  },
  {
    type: 8,
    name: '每日充值',
    tips: '每日0点重新计算，记得当天领取',
    measure: 'money',
    per: 'day',
    stages: [
      [6, score(12_000), freezes(3)],
      [30, score(60_000), diamonds(10), locks(5), freezes(5), lamps(1), lasers(1)],
      [98, score(200_000), diamonds(40), locks(10), freezes(10), lamps(4), chests(1)],
      [328, score(700_000), diamonds(120), locks(20), lamps(10), lasers(5), brassMissiles(2)],
    ],
    sample: 30,
  },
  {
    type: 17,
    name: '每日鱼分',
    tips: '捕鱼赢得的幸运豆即为鱼分，每天重新计算',
    measure: 'winnings',
    per: 'day',
    stages: [
      [50_000, locks(2), freezes(2)],
      [500_000, score(5000), locks(3), freezes(3)],
      [5_000_000, score(30_000), diamonds(10), lamps(2)],
      [50_000_000, score(200_000), diamonds(40), lamps(5), lasers(3), chests(1)],
    ],
    sample: 620_000,
  },
  {
    type: 227,
    name: '鱼分累计',
    tips: '活动期间捕鱼赢得的幸运豆都计入鱼分',
    measure: 'winnings',
    stages: [
      [300_000, score(3000), locks(3)],
      [3_000_000, score(20_000), diamonds(5), freezes(5)],
      [30_000_000, score(120_000), diamonds(30), lamps(3), lasers(2)],
      [300_000_000, score(800_000), diamonds(100), lamps(10), lasers(5), brassMissiles(1)],
    ],
    sample: 3_400_000,
  },
  {
    type: 207,
    name: '登录有礼',
    measure: 'loginDays',
    stages: [
      [1, score(2000), locks(2)],
      [2, score(3000), freezes(2)],
      [3, score(4000), diamonds(5)],
      [4, score(5000), lamps(1)],
      [5, score(6000), lasers(1)],
      [6, score(8000), diamonds(10)],
      [7, score(15_000), chests(1)],
    ],
    sample: 1,
  },
  {
    type: 208,
    name: '千鱼大礼',
    measure: 'catches',
    stages: [[1000, score(30_000), diamonds(20), lamps(2), chests(1)]],
    sample: 1000,
  },
];

/** The activities of the centre that pay a stage once a count has reached it. */
export const centreStages = feature('centreStages', kit => {
  const { tally } = kit.world;

  for (const { type, name, tips, measure, per, stages, sample } of STAGES) {
    const event = kit.activity({
      type,
      name,
      centre: true,
      // `goals` is declared below and is read only when a dot is asked for. The return type is
      // written out because `goals` is itself derived from `event`.
      redPoints: (player): boolean => goals.isDue(player),
      scenario: { arrange: player => tally.add(player, measure, sample) },
    });
    // Counts today's share for a daily activity, and otherwise what has come in during this
    // activity's run.
    const progress = (player: Player): number => tally.count(player, per ?? event, measure);
    // The key holds the type, which keeps the claims of the activities in this loop apart.
    const goals = claims(kit.during(event), {
      key: `${type}`,
      per,
      goals: stages.map(([need, ...awards]) => ({ id: need, need, awards })),
      progress,
    });

    answerQuery(kit, event, player => {
      const rows = goals.rows(player);
      const award = rows.map(({ need, awards, status }) => ({
        [measure === 'winnings' ? 'stageExt' : 'stage']: need,
        allow: ALLOW_BY_STATUS[status],
        goods: goodsOf(awards),
        rmb: Math.floor(worthOf(awards) / TICKETS_PER_YUAN),
      }));
      // The page of a single award shows "longVal/totalVal"; the others read one of the two as the progress.
      const [done, totalVal] = rows.length === 1 ? [rows[0].done, rows[0].need] : [progress(player), progress(player)];
      // Only activity 208 has a single row, so its total is the need of 1000; for the others
      // `totalVal` repeats the progress.
      return { tips, award, longVal: `${done}`, totalVal: Math.floor(totalVal) };
    });
    // The rows for winnings carry their need in `stageExt`, the rest in `stage`. No stage needs 0,
    // so an empty `stage` means that the number is in the other field.
    answerClaims(kit, event, (player, { stage, stageExt }) => goals.claim(player, stage || stageExt));
  }
});

/**
 * Level 3 gets 18,000 beans, 3 locks and the first lamp; level 6 gets 72,000 beans, 6 locks, 4
 * lamps and the first laser.
 */
const VIP_GIFTS = Array.from({ length: HIGHEST_VIP }, (_, index) => index + 1).map(vip => ({
  vip,
  awards: [
    score(2000 * vip ** 2),
    locks(vip),
    ...(vip >= 3 ? [lamps(vip - 2)] : []),
    ...(vip >= 6 ? [lasers(vip - 5)] : []),
  ],
}));

/** Activity 16: once a day, the gift of the player's VIP level. If he rises later, he must wait for the next day. */
export const vipWelfare = feature('vipWelfare', kit => {
  // The VIP level at which today's gift was claimed, not a time. Levels with a gift start at 1, so
  // 0 means that nothing has been claimed today.
  const todayOf = kit.state(() => ({ claimedAt: 0 }), { per: 'day' });
  const isDue = (player: Player) => player.record.vip > 0 && todayOf(player).claimedAt === 0;
  const event = kit.activity({ type: 16, name: 'VIP福利', centre: true, redPoints: isDue });

  function allowOf(player: Player, vip: number): number {
    if (vip === todayOf(player).claimedAt) return Allow.CLAIMED;
    return vip === player.record.vip ? Allow.CLAIMABLE : Allow.UNREACHED;
  }

  // The page shows the rows in reverse order.
  answerQuery(kit, event, player => ({
    tips: '每天可以领取一次当前VIP等级的福利',
    award: VIP_GIFTS.toReversed().map(({ vip, awards }) => ({
      stage: vip,
      allow: allowOf(player, vip),
      goods: goodsOf(awards),
    })),
  }));

  answerClaims(kit, event, (player, { stage }) => {
    const gift = VIP_GIFTS.find(({ vip }) => vip === stage);
    // The stage comes from the client, so it must be the player's present level, and not merely
    // one that has a gift.
    if (!gift || stage !== player.record.vip || !isDue(player)) throw new Refusal(Refusal.NOT_DUE);
    todayOf(player).claimedAt = stage;
    player.wallet.give(...gift.awards);
  });
});

/**
 * The smallest payment that earns a chance to make up a day; the page shows it as well.
 */
const SUPPLEMENT_PRICE = 30;
/** The gifts by stage: the grand row, and then the days. */
const SIGN_GIFTS = [
  [score(300_000), diamonds(100), brassMissiles(1), chests(2)],
  ...[locks(5), freezes(5), lamps(2), diamonds(15), lasers(2), lamps(4), chests(1)].map((prop, day) => [
    score(10_000 + 2000 * day),
    prop,
  ]),
];
/**
 * Days 1 to 7, which are the indexes of `SIGN_GIFTS` without the grand row at 0. Day 1 brings
 * 10,000 beans and day 7 brings 22,000, each with its prop.
 */
const SIGN_DAYS = SIGN_GIFTS.map((_, stage) => stage).slice(1);

/** Activity 212: any payment signs its day, and a large one earns the chance to make up a missed day. */
export const paidSignIn = feature('paidSignIn', kit => {
  const event = kit.activity({
    type: 212,
    name: '充值签到',
    centre: true,
    redPoints: (player): boolean => dueTo(player).length > 0 || dayToMakeUp(player) !== undefined,
    scenario: {
      about: 'The last day is unpaid, and the third was missed',
      day: 7,
      // Leaves day 6 signed but unclaimed, so the scenario starts with a gift that is due.
      arrange: (player): unknown => Object.assign(bookOf(player), { signed: [1, 2, 4, 5, 6], claimed: [1, 2, 4, 5] }),
    },
  });
  const run = kit.during(event);
  // `signed` holds the days that count as paid, including those made up; `claimed` holds the
  // stages already handed out, the grand one among them.
  const bookOf = run.state(() => ({ signed: [] as number[], claimed: [] as number[], chances: 0 }));

  // The order of the checks matters. A day that was made up is both past and signed, so signed has
  // to win over missed. On day 5 with 1, 2 and 4 signed and unclaimed, those three are claimable,
  // 3 is missed, 5 is unpaid and 6 is unreached.
  function allowOf(player: Player, stage: number): number {
    const { signed, claimed } = bookOf(player);
    if (claimed.includes(stage)) return Allow.CLAIMED;
    if (stage === GRAND_STAGE) return signed.length === SIGN_DAYS.length ? Allow.CLAIMABLE : Allow.UNREACHED;
    if (signed.includes(stage)) return Allow.CLAIMABLE;
    if (stage <= event.daysPast(player)) return Allow.MISSED;
    return stage === event.dayOf(player) ? Allow.UNPAID : Allow.UNREACHED;
  }

  const dueTo = (player: Player) =>
    [GRAND_STAGE, ...SIGN_DAYS].filter(stage => allowOf(player, stage) === Allow.CLAIMABLE);
  /** The last missed day, since the last days bring most. */
  const bestMissed = (player: Player) => SIGN_DAYS.findLast(day => allowOf(player, day) === Allow.MISSED);

  // Undefined if either the chance or the missed day is lacking, which serves the dot and `makeUp`
  // alike.
  const dayToMakeUp = (player: Player) => (bookOf(player).chances > 0 ? bestMissed(player) : undefined);

  /** Makes up a missed day. Returns whether there was one, and a chance for it. */
  function makeUp(player: Player): boolean {
    const [book, day] = [bookOf(player), dayToMakeUp(player)];
    if (!day) return false;
    book.chances--;
    // Signing makes the day claimable but pays nothing; its gift still has to be claimed or
    // mailed.
    book.signed.push(day);
    return true;
  }

  function take(player: Player, stages: number[]): Award[] {
    // Recorded here for claims and mail alike, so a stage handed out one way is no longer due the
    // other way.
    bookOf(player).claimed.push(...stages);
    return stages.flatMap(stage => SIGN_GIFTS[stage]);
  }

  function claim(player: Player, stage: number): void {
    if (allowOf(player, stage) !== Allow.CLAIMABLE) throw new Refusal(Refusal.NOT_DUE);
    player.wallet.give(...take(player, [stage]));
  }

  mailLeftovers(run, undefined, player => {
    // Uses up the chances first, as this can add days to what is due and even complete the row.
    // With five days signed, two missed and two chances, the mail brings the grand gift as well.
    while (makeUp(player));
    return take(player, dueTo(player));
  });

  kit.when('paid', (player, money) => {
    if (!event.isOpen(player)) return;
    const [book, today] = [bookOf(player), event.dayOf(player)];
    // A second payment on the same day must not sign it twice, because the grand row compares the
    // length of this list with 7.
    if (!book.signed.includes(today)) book.signed.push(today);
    // Counts for each large payment, even on a day that is already signed.
    if (money >= SUPPLEMENT_PRICE) book.chances++;
  });

  answerQuery(kit, event, player => ({
    tips: '每天任意充值即可签到，签满再领大奖',
    // The grand row can be claimed only while it shows no chances.
    resourceId: bestMissed(player) ? bookOf(player).chances : -1,
    singleAward: `${SUPPLEMENT_PRICE}`,
    award: SIGN_GIFTS.map((awards, stage) => ({ stage, allow: allowOf(player, stage), goods: goodsOf(awards) })),
  }));
  answerClaims(kit, event, (player, { stage }) => {
    // `SUPPLEMENT` is no day but the request to make one up; the server picks which, and the
    // player then claims that day like the others.
    if (stage !== SUPPLEMENT) claim(player, stage);
    else if (!makeUp(player)) throw new Refusal('没有可以补签的日子或机会');
  });
});
