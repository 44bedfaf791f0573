/*
 * Gives a new player a daily bonus in percent, which chores raise and which is turned into beans.
 * A finished chore adds to the day's bonus and to a running total that opens the stages. The book
 * is reached through `today`, which first turns the unclaimed bonus of an earlier day into
 * leftover beans; opening the page or the final mail pays those. After the free days, coins and
 * chores are barred until the rest is unlocked with tickets, and from then on `won` notes gains to
 * set against that fee.
 */
import { FREE_DAYS, Option, StageStatus } from '@game/common/data/activity450';
import { propNameOf } from '@game/common/data/catalogue';
import { type Award, PropId, score } from '@game/common/data/props';
import { SKILL_IDS } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import { merged } from '../../families/awards';
import { claims, ClaimStatus } from '../../families/claims';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { isOfferedTickets } from '../../families/prices';
import { refundRest } from '../../families/refund';
import { Refusal } from '../../feature';

/** A chore can be done several times a day. Each time adds `add` percent to the bonus. */
interface Chore {
  name: string;
  measure: Measure;
  kinds?: readonly number[];
  /**
   * The amount for one time: doing the first chore all five times takes 150 catches in a day.
   */
  need: number;
  times: number;
  add: number;
  award: Award;
}

/** The first level with this icon. The page opens by itself at level 7, and before level 5 there are icons enough. */
const FIRST_LEVEL = 5;
const DAYS = 14;
/** The price in tickets for all days that aren't free. */
const UNLOCK_PRICE = 60;
/**
 * The beans at 100 percent. All chores done to their limit make 50 + 40 + 20 + 40 = 150 percent,
 * so 9000 beans a day before doubling.
 */
const BASE_AWARD = 6000;

/**
 * A chore's place is its taskId minus 1 and its index in `timesDone`. Reordering the list would
 * hand the counts in a player's book to other chores.
 */
const CHORES: readonly Chore[] = [
  { name: '捕获30条鱼', measure: 'catches', need: 30, times: 5, add: 10, award: locks(1) },
  { name: '开炮300次', measure: 'shots', need: 300, times: 4, add: 10, award: freezes(1) },
  { name: '今日登录游戏', measure: 'loginDays', need: 1, times: 1, add: 20, award: diamonds(2) },
  {
    name: '使用2次锁定',
    measure: 'skills',
    kinds: [SKILL_IDS.SKILL_LOCKFISH],
    need: 2,
    times: 2,
    add: 20,
    award: lamps(1),
  },
];

/**
 * `need` is measured against the percents added up over the days, which claiming beans doesn't
 * lower. At 150 a day the last stage takes five full days.
 */
const STAGES: readonly [need: number, award: Award][] = [
  [50, locks(5)],
  [150, diamonds(20)],
  [300, lamps(5)],
  [450, brassMissiles(1)],
  [700, silverMissiles(1)],
];
const STAGE_STATUS = {
  [ClaimStatus.CLAIMABLE]: StageStatus.CLAIMABLE,
  [ClaimStatus.CLAIMED]: StageStatus.CLAIMED,
  [ClaimStatus.UNFINISHED]: StageStatus.UNFINISHED,
};

const DOUBLE_PACK = { id: 45001, name: '双倍福利礼包', price: 100, awards: [score(100_000), diamonds(10)] };

const ruleFor = (doubler: string) =>
  [
    '1. 完成每日任务可提升今日加成，加成越高，今日可领取的幸运豆越多。',
    '2. 当日未领取的幸运豆将在次日打开活动时自动发放。',
    '3. 累计加成达到指定数值，可领取对应的阶段奖励。',
    `4. 购买${doubler}后，每日幸运豆可双倍领取，第${FREE_DAYS + 1}天起须先续开新手福利。`,
    `5. 新手福利免费开放${FREE_DAYS}天，之后可使用点券续开至活动结束，越晚续开，所需点券越少；到期时所得不足所付点券的，差额以幸运豆返还。`,
  ].join('<br/>');

/** A newcomer's daily allowance, which grows with what is done for it. */
export const activity450 = event(
  {
    type: 450,
    name: '新手福利',
    side: 'left',
    runs: ({ record }) => ({ firstDay: record.joinedDay, days: DAYS }),
    isFor: ({ level }) => level >= FIRST_LEVEL,
    scenario: { age: 2, level: 8, vip: 0, score: 200_000 },
  },
  kit => {
    const { tally, mall } = kit.world;
    // `dayAdd` is a percent still to be claimed, while `leftover` is already in beans. `totalAdd`
    // only grows.
    const bookOf = kit.state(() => ({
      day: 0,
      dayAdd: 0,
      totalAdd: 0,
      timesDone: CHORES.map(() => 0),
      leftover: 0,
      isUnlocked: false,
    }));
    /** What the player has paid in tickets for the days that aren't free, and all that he has got since. */
    const unlockingOf = kit.state(() => ({ fee: 0, gains: [] as readonly Award[] }), { key: 'unlocking' });
    packs(kit, { list: [DOUBLE_PACK] });
    refundRest(kit, {
      feesOf: player => unlockingOf(player).fee,
      gainsOf: player => unlockingOf(player).gains,
    });

    /** Notes awards on their way to the player. All awards of the event pass through here. */
    function won(player: Player, awards: readonly Award[]): readonly Award[] {
      const unlocking = unlockingOf(player);
      // Gains count only once a fee is paid. Nothing is handed over here; that is up to the
      // caller.
      if (unlocking.fee > 0) unlocking.gains = merged([...unlocking.gains, ...awards]);
      return awards;
    }

    /** Where no tickets are offered, the client leads to the month card instead. */
    const doublesByCard = (player: Player) => !isOfferedTickets(kit.world, player);
    const canDouble = (player: Player) =>
      mall.bought(player, `${DOUBLE_PACK.id}`) > 0 ||
      (player.wallet.count(PropId.MONTH_CARD) > 0 && doublesByCard(player));
    const doublerFor = (player: Player) => (doublesByCard(player) ? propNameOf(PropId.MONTH_CARD) : DOUBLE_PACK.name);

    /** The beans for a bonus, doubled for a player who may have that, whether he claims them or gets them by mail. */
    const coinsOf = (player: Player, percent: number) =>
      Math.floor((percent * BASE_AWARD) / 100) * (canDouble(player) ? 2 : 1);

    /** The player's day. What he left unclaimed on his last day is kept. */
    function today(player: Player) {
      const book = bookOf(player);
      const day = kit.world.today();
      if (book.day === day) return book;
      // Must be worked out before `dayAdd` is cleared. An unclaimed 70 percent becomes 4200 beans,
      // or 8400 if the player can double at this moment; buying the pack later doesn't change
      // them.
      const leftover = book.leftover + coinsOf(player, book.dayAdd);
      return Object.assign(book, { day, leftover, dayAdd: 0, timesDone: CHORES.map(() => 0) });
    }

    const stages = claims(kit, {
      key: 'stages',
      goals: STAGES.map(([need, award], id) => ({ id, need, awards: [award] })),
      progress: player => today(player).totalAdd,
      onClaimed: (player, { awards }) => void won(player, awards),
    });

    /** The price for unlocking the days that are left. */
    function unlockCost(player: Player): Award {
      // Today counts as a day left. On day FREE_DAYS + 1 that makes DAYS - FREE_DAYS days and so
      // the full 60 tickets; on day 14 a single day is paid for, rounded up to whole tickets.
      const daysLeft = DAYS + 1 - kit.occasion.dayOf(player);
      return { id: PropId.TICKET, count: Math.ceil((UNLOCK_PRICE * daysLeft) / (DAYS - FREE_DAYS)) };
    }

    const isLocked = (player: Player) => kit.occasion.dayOf(player) > FREE_DAYS && !today(player).isUnlocked;

    function choreRow(player: Player, { name, measure, kinds, need, times, add, award }: Chore, index: number) {
      const doneTimes = today(player).timesDone[index];
      // Catches beyond one time carry over to the next. With 70 fish and one time done, 70 - 30 =
      // 40 is capped to 30 and is claimable; after that claim the row shows 10 of 30.
      const doneCount = Math.min(need, tally.count(player, 'day', measure, { kinds }) - doneTimes * need);
      const isOver = doneTimes === times;
      return {
        taskId: index + 1,
        name,
        needCount: need,
        doneCount: isOver ? need : doneCount,
        status: isOver ? ClaimStatus.CLAIMED : doneCount >= need ? ClaimStatus.CLAIMABLE : ClaimStatus.UNFINISHED,
        awards: [award],
        roomId: 0,
        extra: JSON.stringify({ add, doneTimes, total: times }),
      };
    }
    // Sorting moves rows away from their place in CHORES, so a row has to be found by its taskId.
    const choreRows = (player: Player) =>
      CHORES.map((chore, index) => choreRow(player, chore, index)).sort((a, b) => a.status - b.status);

    // `isDouble` only decides whether a player who can't double is refused. The amount comes from
    // `coinsOf`, which doubles for one who can, whatever was asked. Chores finished later the same
    // day build up a new bonus to claim.
    function claimCoins(player: Player, isDouble: number): readonly Award[] {
      const book = today(player);
      if (book.dayAdd === 0) throw new Refusal('完成任务后即可领取');
      if (isDouble && !canDouble(player)) throw new Refusal(`需要先购买${doublerFor(player)}`);
      const awards = won(player, [score(coinsOf(player, book.dayAdd))]);
      book.dayAdd = 0;
      player.wallet.give(...awards);
      return awards;
    }

    const dueChores = (player: Player) => choreRows(player).filter(({ status }) => status === ClaimStatus.CLAIMABLE);

    // Books one time of the chore and returns its award without giving it: claimChore puts it in
    // the wallet, while the daily mail passes it on.
    function takeChore(player: Player, { taskId, awards }: ReturnType<typeof choreRow>): readonly Award[] {
      const book = today(player);
      const { add } = CHORES[taskId - 1];
      book.timesDone[taskId - 1]++;
      book.dayAdd += add;
      book.totalAdd += add;
      return won(player, awards);
    }

    function claimChore(player: Player, taskId: number): readonly Award[] {
      const task = dueChores(player).find(row => row.taskId === taskId);
      if (!task) throw new Refusal(Refusal.NOT_DUE);
      const awards = takeChore(player, task);
      player.wallet.give(...awards);
      return awards;
    }

    function unlock(player: Player): Award[] {
      if (!isLocked(player)) throw new Refusal('新手福利已开启');
      const cost = unlockCost(player);
      // Taken before anything is marked, so a throw here leaves the event locked and no fee noted.
      player.wallet.take(cost);
      today(player).isUnlocked = true;
      unlockingOf(player).fee = cost.count;
      return [];
    }

    function payLeftover(player: Player): number {
      const book = today(player);
      const { leftover } = book;
      // Cleared along with the payment, so opening the page again pays 0. A locked day doesn't
      // stop this, as the beans were earned earlier.
      book.leftover = 0;
      if (leftover > 0) player.wallet.give(...won(player, [score(leftover)]));
      return leftover;
    }

    // The finished chores add to the day's beans, which the player gets on the next day.
    mailLeftovers(kit, 'day', player => {
      const awards: Award[] = [];
      // Each pass takes a due chore once, so the rows are read anew until none is due. 95 fish
      // with nothing claimed take three passes and add 30 percent, with 5 fish over. For a locked
      // player nothing is taken.
      for (let due = dueChores(player); due.length > 0 && !isLocked(player); due = dueChores(player))
        awards.push(...due.flatMap(task => takeChore(player, task)));
      return awards;
    });

    // The last day has no next one, so its beans are mailed.
    mailLeftovers(kit, kit.occasion, player => {
      const book = today(player);
      const coins = book.leftover + coinsOf(player, book.dayAdd);
      Object.assign(book, { leftover: 0, dayAdd: 0 });
      return coins > 0 ? won(player, [score(coins)]) : [];
    });

    // Wraps coins and chores only. Unlocking has to work while locked, and stages reached earlier
    // stay claimable.
    const whileOpen =
      (claim: (player: Player, param: number) => readonly Award[]) => (player: Player, param: number) => {
        if (isLocked(player)) throw new Refusal('请先开启新手福利');
        return claim(player, param);
      };

    const isDue = (player: Player) =>
      stages.isDue(player) || (!isLocked(player) && (today(player).dayAdd > 0 || dueChores(player).length > 0));
    kit.dots([isDue]);

    kit.page(CmdCode.NEWBIE_WELFARE_MAIN_PAGE, buildProto.NewbieWelfareMainPageRes, player => ({
      yesterdayScore: payLeftover(player),
      remainSeconds: kit.occasion.secondsLeft(player),
      baseAward: BASE_AWARD,
      dayAdd: today(player).dayAdd,
      totalAdd: today(player).totalAdd,
      taskItem: choreRows(player),
      stageAward: stages
        .rows(player)
        .map(({ need, awards: [award], status }) => ({ needProgress: need, award, status: STAGE_STATUS[status] })),
      unlockCost: isLocked(player) ? unlockCost(player) : undefined,
      canDouble: canDouble(player),
      doubleLbId: DOUBLE_PACK.id,
      rule: ruleFor(doublerFor(player)),
    }));
    // Adds enough to do each chore once, which is worth 10 + 10 + 20 + 20 = 60 percent when
    // claimed.
    kit.cue('finish the newcomer’s chores', player => {
      for (const { measure, kinds, need } of CHORES) tally.add(player, measure, need, { kind: kinds?.[0] });
    });
    kit.scenario('450locked', { age: FREE_DAYS, level: 12, tickets: 500, activities: [450] });
    kit.options(
      CmdCode.NEWBIE_WELFARE_OPT,
      {
        request: buildProto.NewbieWelfareOptReq,
        reply: buildProto.NewbieWelfareOptRes,
        read: ({ opt, param }) => [opt, param],
        answer: (opt, awards) => ({ opt, awards }),
      },
      {
        [Option.COINS]: whileOpen(claimCoins),
        [Option.TASK]: whileOpen(claimChore),
        [Option.STAGE]: stages.claim,
        [Option.UNLOCK]: unlock,
      },
    );
  },
);
