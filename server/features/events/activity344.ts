/*
 * Lets a player spend balls to raise the bean multiple of three packs before buying them, and pays
 * balls for daily chores and a daily welfare gift. The work is split in two: critGifts holds the
 * packs with their multiples, and repeatedChores holds the chores with their claims. The event
 * itself only wires both to commands and keeps the welfare flag. A pack's multiple takes effect
 * during the purchase, through the 'buying' hook, so a crit has to come before the sale.
 */
import { ANY_PURCHASE } from '@game/common/data/jumps';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity344';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import { addBeans } from '../../families/beanPacks';
import { ClaimStatus } from '../../families/claims';
import { event, type EventKit } from '../../families/event';
import { diamonds, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { Refusal } from '../../feature';

const balls = amountOf(props.BALL.id);
const WELFARE = balls(2);

/** Multiples are kept in tenths, so that they add up exactly. */
const ONCE = 10;
const TOP_MULTIPLE = 20;
const CRITS_A_DAY = 5;
/**
 * The weights add up to 100. From ONCE to TOP_MULTIPLE is ten tenths, so the top takes between two
 * and ten hits.
 */
const RISES = [
  { tenths: 1, weight: 50 },
  { tenths: 2, weight: 30 },
  { tenths: 3, weight: 15 },
  { tenths: 5, weight: 5 },
];

/**
 * The beans appear twice: in the awards as what the pack holds at the plain multiple, and bare as
 * the base for the surplus. A price of 60 gives 60,000.
 */
const giftOf = (id: number, name: string, price: number, ...extras: Award[]) => {
  const beans = price * 1000;
  return { cid: `${id}`, name, price, awards: [score(beans), ...extras], beans };
};
const GIFTS = [
  giftOf(34401, '热身礼包', 60, locks(3)),
  giftOf(34402, '射手礼包', 300, diamonds(30), lamps(5)),
  giftOf(34403, '冠军礼包', 680, diamonds(80), silverMissiles(1)),
];

interface Chore {
  name: string;
  /**
   * 'minutes' is read with tally.minutes, the other measures with tally.count.
   */
  measure: Measure | 'minutes';
  need: number;
  balls: number;
  /** How often a day the chore pays. */
  times: number;
  roomId?: number;
}

/**
 * A chore's place plus one is its taskId, under which the day's claims are kept. Reordering the
 * list would hand those claims to other chores.
 */
const CHORES: Chore[] = [
  { name: '今日登录游戏', measure: 'loginDays', need: 1, balls: 1, times: 1 },
  { name: '捕获50条鱼', measure: 'catches', need: 50, balls: 1, times: 3 },
  { name: '开炮500次', measure: 'shots', need: 500, balls: 1, times: 3 },
  { name: '在渔场游玩20分钟', measure: 'minutes', need: 20, balls: 1, times: 2 },
  { name: '购买任意1个礼包', measure: 'packs', need: 1, balls: 2, times: 2, roomId: ANY_PURCHASE },
];

const RULE = [
  '1. 消耗1个幸运足球可对一个礼包射门，每次命中都会提升该礼包的幸运豆倍率，最高2倍。',
  '2. 每个礼包每日最多暴击5次，倍率保留至活动结束，购买后不可再暴击。',
  '3. 购买礼包时，按当前倍率获得幸运豆，其余道具不受倍率影响。每个礼包活动期间限购1次。',
  '4. 每日福利与每日任务可获得幸运足球，任务每日0点重置。',
].join('<br/>');

/** The crit gifts: a footballer shoots at packs, whose beans grow with every hit. */
export const activity344 = event(
  { type: 344, name: '幸运暴击', side: 'right', scenario: { props: [balls(8)] } },
  kit => {
    const gifts = critGifts(kit);
    const chores = repeatedChores(kit);
    // Kept by the day, so the flag starts out false again on the next one.
    const welfareOf = kit.state(() => ({ isClaimed: false }), { key: 'welfare', per: 'day' });
    const hasWelfare = (player: Player) => !welfareOf(player).isClaimed;

    kit.dots([hasWelfare, chores.isDue]);
    kit.page(CmdCode.XING_YUN_BBB_PAGE, buildProto.XingYunBbbPageResp, player => ({
      actTime: kit.occasion.timeText(player),
      liBaoList: gifts.rows(player),
      taskList: chores.rows(player),
      leftCritTimes: player.wallet.count(props.BALL.id),
      welfareCount: WELFARE,
      welfareState: Number(!hasWelfare(player)),
      playRule: RULE,
    }));
    kit.onPlayer(
      CmdCode.XING_YUN_BBB_CRIT,
      { request: buildProto.XingYunBbbCritReq, reply: buildProto.XingYunBbbCritResp },
      ({ player, request: { liBaoId }, reply }) => {
        gifts.crit(player, liBaoId);
        reply({});
      },
    );
    kit.onPlayer(
      CmdCode.XING_YUN_BBB_BUY,
      { request: buildProto.XingYunBbbBuyReq, reply: buildProto.XingYunBbbBuyResp },
      ({ player, request: { liBaoId }, reply }) => reply({ awards: gifts.buy(player, liBaoId) }),
    );
    kit.onPlayer(
      CmdCode.XING_YUN_BBB_TASK_AWARD,
      { request: buildProto.XingYunBbbTaskAwardReq, reply: buildProto.ActAwardResp },
      ({ player, request: { taskId }, reply }) => reply({ awards: chores.claim(player, taskId) }),
    );
    kit.page(CmdCode.XING_YUN_BBB_WELFARE, buildProto.XingYunBbbWelfareResp, player => {
      if (!hasWelfare(player)) throw new Refusal('今日福利已领取');
      // Set after the check above, so a second request on the same day is refused.
      welfareOf(player).isClaimed = true;
      player.wallet.give(WELFARE);
      return {};
    });
  },
);

/** Packs that are each sold once, with their beans times the multiple that the player has reached. */
function critGifts(kit: EventKit) {
  const { dice, mall } = kit.world;
  // Unlike the crits below, the multiples have no daily period, so they outlast the day on which
  // they were reached.
  const multiplesOf = kit.state((): Partial<Record<string, number>> => ({}), { key: 'multiples' });
  const critsOf = kit.state((): Partial<Record<string, number>> => ({}), { key: 'crits', per: 'day' });

  // Beans serve only the calculations here and are left out of the offer.
  for (const { beans: _, ...pack } of GIFTS)
    kit.offer({ ...pack, hasOwnCommand: true, limit: { times: 1, per: kit.occasion } });

  const multiple = (player: Player, cid: string) => multiplesOf(player)[cid] ?? ONCE;
  const isBought = (player: Player, cid: string) => mall.bought(player, cid) > 0;

  // Turns an id from a request into one of GIFTS, so neither a crit nor a purchase goes on with an
  // unknown id.
  function giftWith(cid: string) {
    const gift = GIFTS.find(it => it.cid === cid);
    if (!gift) throw new Refusal('商品不存在');
    return gift;
  }

  // The hook can see packs from elsewhere, which pass unchanged. The awards already hold the beans
  // once, so only the surplus is added: 60,000 beans at 13 tenths gain 60,000 * 3 / 10 = 18,000.
  kit.when('buying', (player, { pack, awards }) => {
    const gift = GIFTS.find(({ cid }) => cid === pack.cid);
    if (gift) addBeans(awards, (gift.beans * (multiple(player, gift.cid) - ONCE)) / ONCE);
  });

  return {
    // Multiples leave here as plain factors, 13 tenths as 1.3. The greatest score is counted in
    // units of 10,000, so 60,000 beans doubled read 12. At the top the limit shown equals the
    // crits used, which leaves none over.
    rows: (player: Player) =>
      GIFTS.map(({ cid, beans }) => {
        const crits = critsOf(player)[cid] ?? 0;
        return {
          libaoId: cid,
          buyStatus: Number(isBought(player, cid)),
          maxScore: `${(beans * TOP_MULTIPLE) / ONCE / 10_000}万`,
          currMulti: multiple(player, cid) / ONCE,
          // At the top there is nothing left to gain.
          maxCritTimes: multiple(player, cid) < TOP_MULTIPLE ? CRITS_A_DAY : crits,
          nowCritTimes: crits,
        };
      }),

    // All refusals come before the ball is taken, so a refused crit costs nothing and changes no
    // count.
    crit(player: Player, id: string): void {
      const { cid } = giftWith(id);
      const crits = critsOf(player)[cid] ?? 0;
      if (isBought(player, cid)) throw new Refusal('购买后不可再暴击');
      if (multiple(player, cid) >= TOP_MULTIPLE) throw new Refusal('该礼包已达最高倍率');
      if (crits >= CRITS_A_DAY) throw new Refusal('该礼包今日暴击次数已用完');
      player.wallet.take(balls(1));
      critsOf(player)[cid] = crits + 1;
      // The cap cuts a rise that goes too far: 18 tenths plus 5 gives 20, not 23.
      multiplesOf(player)[cid] = Math.min(TOP_MULTIPLE, multiple(player, cid) + dice.weighted(RISES).tenths);
    },

    buy: (player: Player, id: string): Award[] => mall.sell(player, giftWith(id).cid, 1),
  };
}

/** Chores that begin anew as soon as they are done, up to a few times a day. */
function repeatedChores(kit: EventKit) {
  const { tally } = kit.world;
  const claimedBy = kit.state((): Partial<Record<number, number>> => ({}), { key: 'chores', per: 'day' });

  // Derives each chore's state from the day's total and the number of claims. With 120 catches, 50
  // needed and up to three rounds, two rounds are complete. If one is claimed, the chore is
  // claimable and shows 50 of 50; if both are, it is unfinished and shows 20 of 50.
  const rows = (player: Player) =>
    CHORES.map(({ name, measure, need, balls: count, times, roomId = 0 }, index) => {
      const taskId = index + 1;
      const total = measure === 'minutes' ? tally.minutes(player, 'day') : tally.count(player, 'day', measure);
      const completed = Math.min(times, Math.floor(total / need));
      const claimed = claimedBy(player)[taskId] ?? 0;
      // An unclaimed round goes first, even when later rounds are still open. CLAIMED is left for
      // a chore whose last round is paid.
      const status =
        claimed < completed ? ClaimStatus.CLAIMABLE : completed < times ? ClaimStatus.UNFINISHED : ClaimStatus.CLAIMED;
      const doneCount = status === ClaimStatus.UNFINISHED ? total - completed * need : need;
      return {
        task: { taskId, name, doneCount, needCount: need, awards: [balls(count)], status, roomId },
        awardCount: count,
        doneCount: completed,
        maxCount: times,
      };
    });
  const dueTo = (player: Player) => rows(player).filter(({ task }) => task.status === ClaimStatus.CLAIMABLE);

  // Marks one round as paid and returns its awards without giving them, because a claim puts them
  // in the wallet and leftovers go by mail.
  function take(player: Player, { taskId, awards }: ReturnType<typeof rows>[number]['task']): Award[] {
    claimedBy(player)[taskId] = (claimedBy(player)[taskId] ?? 0) + 1;
    return awards;
  }

  mailLeftovers(kit, 'day', player => {
    const awards: Award[] = [];
    // One pass takes a single round of each due chore, so the rows are read again until nothing is
    // due. With 150 catches and no claim, the catching chore needs three passes.
    for (let due = dueTo(player); due.length > 0; due = dueTo(player))
      awards.push(...due.flatMap(({ task }) => take(player, task)));
    return awards;
  });

  return {
    rows,
    isDue: (player: Player) => dueTo(player).length > 0,
    claim(player: Player, id: number): Award[] {
      // Looks among the due chores only, so an unknown id, an unfinished chore and a fully paid
      // one are all refused alike.
      const due = dueTo(player).find(({ task }) => task.taskId === id);
      if (!due) throw new Refusal(Refusal.NOT_DUE);
      const awards = take(player, due.task);
      player.wallet.give(...awards);
      return awards;
    },
  };
}
