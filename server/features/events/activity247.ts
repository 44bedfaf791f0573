/*
 * Runs a newcomer's week, counted from the day the player joined. Each day opens a list of tasks,
 * and the exp they earn leads up a ladder of point awards; payments have a task list of their own,
 * and every day also has one card to draw. The day number from the occasion decides what the pages
 * show and which claims are accepted. The cards keep their own state in `dailyCards`, which
 * registers drawing and claiming itself and hands back only what the page and the red dots need.
 */
import { PIRATE_WAIT_MINUTES, QTLRewardState } from '@game/common/data/activity247';
import { type Award, score } from '@game/common/data/props';
import { MINUTE_MS, startOfDay } from '@game/common/days';
import { quarry } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { claims } from '../../families/claims';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { type Task, tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

/**
 * Days are numbered from 1, while arrays by day start at 0, hence the `day - 1` below. The drawing
 * of cards also checks against this list, which shuts out the eighth day.
 */
const DAYS = [1, 2, 3, 4, 5, 6, 7];
/** The kind of fish for each day's hunt. */
const QUARRY = [3, 5, 6, 8, 10, 11, 12];

/** The tasks of a day. Each counts from the event's first day. */
function tasksOf(day: number): Task[] {
  // The count passed here and the `need` of the hunt are both 4 + day, so they have to change
  // together. Day 1 asks for 5 fish, day 7 for 11.
  const { words, kinds } = quarry(4 + day, QUARRY[day - 1]);
  return [
    { name: `累计登录${day}天`, measure: 'loginDays', need: day, awards: [score(500 * day)], exp: 10 },
    { name: `累计捕获${80 * day}条鱼`, measure: 'catches', need: 80 * day, awards: [locks(2)], exp: 20 },
    {
      name: `捕获${words}`,
      measure: 'catches',
      kinds,
      need: 4 + day,
      awards: [diamonds(4 + day)],
      exp: 20,
    },
    { name: `在渔场累计游玩${10 * day}分钟`, measure: 'minutes', need: 10 * day, awards: [score(1000 * day)], exp: 20 },
  ];
}

/**
 * The points double as the id of a step, and the client sends them back as `stepVal`, so no two
 * steps may share a value. One day's tasks carry 10 + 20 + 20 + 20 = 70 exp, seven days 490, which
 * leaves 40 to spare above the last step.
 */
const STEPS: [points: number, award: Award][] = [
  [30, freezes(3)],
  [100, score(10_000)],
  [200, diamonds(50)],
  [320, brassMissiles(2)],
  [450, silverMissiles(1)],
];

/**
 * The first entry is the sum to reach, and whatever follows it is handed out together.
 */
const CHARGES: [yuan: number, ...awards: Award[]][] = [
  [6, score(20_000), locks(5)],
  [30, score(80_000), lamps(3)],
  [68, score(150_000), brassMissiles(2)],
  [128, score(300_000), silverMissiles(1)],
];

/** A newcomer's first week. It runs a day longer, so that the last card can be claimed. */
export const activity247 = event(
  {
    type: 247,
    name: '新手活动',
    side: 'left',
    // With seven days this gives eight. A palace card drawn on the seventh day opens at the start
    // of the eighth, when the event still runs.
    runs: ({ record }) => ({ firstDay: record.joinedDay, days: DAYS.length + 1 }),
    scenario: { age: 2, level: 8, vip: 0, score: 200_000 },
  },
  kit => {
    const { occasion } = kit;
    // Cuts a list by day down to the days that have begun: on day 3 the first three entries, on
    // day 8 all seven, since a slice past the end does no harm.
    const begun = <T>(player: Player, byDay: readonly T[]) => byDay.slice(0, occasion.dayOf(player));
    const time = (player: Player) => ({
      dayOfToday: occasion.dayOf(player),
      leftMins: Math.floor(occasion.secondsLeft(player) / 60),
    });

    // A list opens on its day and stays open afterwards, so a player can catch up on earlier days.
    const chores = DAYS.map(day =>
      tasks(kit, { key: `day${day}`, isOpen: player => occasion.dayOf(player) >= day, list: tasksOf(day) }),
    );
    const pointsOf = chores[0].exp;
    const track = claims(kit, {
      key: 'points',
      goals: STEPS.map(([need, award]) => ({ id: need, need, awards: [award] })),
      progress: pointsOf,
    });
    const charges = tasks(kit, {
      key: 'charges',
      list: CHARGES.map(([need, ...awards]) => ({
        name: `累计充值${need}元`,
        measure: 'money',
        need,
        awards,
      })),
    });
    const cards = dailyCards(kit);
    // The order matters: the welfare page unpacks the first dot as the one for tasks and points,
    // the second as the one for cards.
    const dotsOf = kit.dots([
      player => track.isDue(player) || chores.some(day => day.isDue(player)),
      player => begun(player, DAYS).some(day => cards.isDue(player, day)),
    ]);

    kit.page(CmdCode.NOVICE_WELFARE_PAGE, buildProto.NoviceWelfarePageInfoResp, player => {
      const [rpWelfare, rpQiTianLe] = dotsOf(player);
      return {
        ...time(player),
        currentPoints: pointsOf(player),
        pointRewardList: track
          .rows(player)
          .map(({ need, status, awards }) => ({ stepVal: need, status, rewards: awards })),
        tasks: begun(player, chores).map(day => ({
          taskList: day.rows(player).map(row => ({ ...row, rewardPoints: row.exp, recommendType: row.roomId })),
        })),
        rpWelfare,
        rpQiTianLe,
        rpCharge: Number(charges.isDue(player)),
      };
    });
    kit.page(CmdCode.NOVICE_QI_TIAN_LE_PAGE, buildProto.NoviceQiTianLePageInfoResp, player => ({
      ...time(player),
      rewardInfoList: begun(player, DAYS).map(day => cards.describe(player, day)),
    }));
    kit.page(CmdCode.NOVICE_CHARGE_TASK_PAGE, buildProto.NoviceChargeTaskPage, player => ({
      taskItem: charges.rows(player),
    }));

    kit.onPlayer(
      CmdCode.NOVICE_WELFARE_RECEIVE_TASK_AWARD,
      { request: buildProto.NoviceWelfareReceiveTaskAwardReq, reply: buildProto.NoviceWelfareReceiveTaskAwardResp },
      ({ player, request: { day, taskId }, reply }) => {
        // A day that hasn't begun is missing from the cut list, and day 0 looks up index -1. Both
        // give undefined and end in the refusal.
        const list = begun(player, chores)[day - 1];
        if (!list) throw new Refusal('这一天还未开启');
        reply({ awards: list.claim(player, taskId) });
      },
    );
    kit.onPlayer(
      CmdCode.NOVICE_WELFARE_RECEIVE_POINTS_AWARD,
      { request: buildProto.NoviceWelfarePointsRewardReq, reply: buildProto.NoviceWelfarePointsRewardResp },
      ({ player, request, reply }) => reply({ awards: track.claim(player, request.stepVal) }),
    );
    kit.onPlayer(
      CmdCode.NOVICE_CHARGE_TASK_AWARD,
      { request: buildProto.NoviceChargeTaskAwardReq, reply: buildProto.NoviceTaskAwardRes },
      ({ player, request, reply }) => reply({ awards: charges.claim(player, request.taskId) }),
    );
  },
);

/** By slot: the pirate's card opens in minutes, the sea king's with a payment, the palace's on the next day. */
const CARDS = [
  { name: 'haiDao', prizes: [score(2000), locks(3), freezes(3)] },
  { name: 'haiWang', prizes: [score(50_000), brassMissiles(2), diamonds(80)] },
  { name: 'longGong', prizes: [score(6000), diamonds(15), lamps(2)] },
];

/**
 * A card exists only once it has been drawn. It stays after the claim, so that its day can't be
 * drawn again.
 */
interface Card {
  slot: number;
  award: Award;
  /**
   * Milliseconds on the world's clock. 0 means that the card waits for no time.
   */
  opensAt: number;
  /** The card opens when the player has made so many payments. */
  payments: number;
  isClaimed?: boolean;
}

function dailyCards(kit: EventKit) {
  const { world, occasion } = kit;
  // Keyed by the day of the event. A day without an entry hasn't been drawn yet.
  const cardsOf = kit.state((): Partial<Record<number, Card>> => ({}), { key: 'cards' });
  const paymentsOf = (player: Player) => world.tally.count(player, occasion, 'payments');
  const hasPaidToday = (player: Player) => world.tally.count(player, 'day', 'payments') > 0;
  // Rounds up, so that 1500 ms show as 2 seconds and the count reaches 0 only when the card really
  // opens.
  const secondsLeft = ({ opensAt }: Card) => Math.max(0, Math.ceil((opensAt - world.clock.now()) / 1000));

  // The order of the checks counts. A claimed card is gone whatever else holds, and a missing
  // payment is reported before any waiting time.
  function statusOf(player: Player, card: Card): number {
    if (card.isClaimed) return QTLRewardState.GONE;
    if (paymentsOf(player) < card.payments) return QTLRewardState.CHARGE;
    return secondsLeft(card) > 0 ? QTLRewardState.NONE : QTLRewardState.CANGET;
  }

  const isDue = (player: Player, card: Card) => statusOf(player, card) === QTLRewardState.CANGET;

  // Only marks the card and returns its award; the caller has to check that it is due and to hand
  // the award over.
  function take(card: Card): Award {
    card.isClaimed = true;
    return card.award;
  }

  // Cards that could have been claimed are sent by mail. One that still waits for a payment yields
  // nothing.
  mailLeftovers(kit, occasion, player =>
    Object.values(cardsOf(player)).flatMap(card => (card && isDue(player, card) ? take(card) : [])),
  );

  const drawing = { request: buildProto.NoviceQiTianLeDoDrawReq, reply: buildProto.NoviceQiTianLeDoDrawResp };
  kit.onPlayer(CmdCode.NOVICE_QI_TIAN_LE_DRAW, drawing, ({ player, request: { day, type: slot }, reply }) => {
    // An earlier day may still be drawn later on, but no day ahead of time.
    if (!CARDS[slot] || !DAYS.includes(day) || day > occasion.dayOf(player)) throw new Refusal(Refusal.INVALID);
    if (cardsOf(player)[day]) throw new Refusal('这一天已经翻过牌了');
    const tomorrow = startOfDay(world.today() + 1);
    // On the last day no card can wait for the next one. A card that opens only when the event ends comes by mail.
    const soon = Math.min(world.clock.now() + PIRATE_WAIT_MINUTES * MINUTE_MS, occasion.endsAt(player));
    // Picked by slot: the pirate's card opens soon, the sea king's has no opening time, and the
    // palace's waits for tomorrow unless the event is over by then.
    const opensAt = [soon, 0, occasion.goesOnAt(tomorrow, player) ? tomorrow : soon][slot];
    // Only a card without an opening time can ask for a payment, and not if the player has paid
    // today. Otherwise it takes one more than so far: after 2 payments in the event, the third
    // opens it.
    const payments = opensAt || hasPaidToday(player) ? 0 : paymentsOf(player) + 1;
    // The prize is drawn now and stored, so the page can show it while the card is still shut.
    cardsOf(player)[day] = { slot, award: world.dice.pick(CARDS[slot].prizes), opensAt, payments };
    reply({});
  });

  const claiming = {
    request: buildProto.NoviceQiTianLeReceiveRewardReq,
    reply: buildProto.NoviceQiTianLeReceiveRewardResp,
  };
  kit.onPlayer(CmdCode.NOVICE_QI_TIAN_LE_RECEIVE_AWARD, claiming, ({ player, request, reply }) => {
    const card = cardsOf(player)[request.day];
    if (!card || !isDue(player, card)) throw new Refusal(Refusal.NOT_DUE);
    const award = take(card);
    player.wallet.give(award);
    reply({ awards: [award] });
  });

  return {
    // A day that hasn't been drawn counts as due as well, so the dot also calls for drawing.
    // Callers pass only days that have begun.
    isDue(player: Player, day: number): boolean {
      const card = cardsOf(player)[day];
      return !card || isDue(player, card);
    },
    describe(player: Player, day: number) {
      const card = cardsOf(player)[day];
      if (!card) return {};
      const shown = { status: statusOf(player, card), leftSec: secondsLeft(card), rewards: [card.award] };
      // The name of the slot is the key under which the client finds the card, so the names in
      // `CARDS` belong to the message.
      return { hasDraw: 1, rewardInfo: { [CARDS[card.slot].name]: shown } };
    },
  };
}
