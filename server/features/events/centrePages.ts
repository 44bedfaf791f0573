/*
 * Serves pages of the activity centre that have little in common but their pattern: gift codes,
 * treasure drops, the monthly festival, daily beans, the reward for sharing a cannon, and the
 * red-packet rain. Where something can be claimed, a small state per player records what he has
 * had, a check on it tells whether a gift is due, and the same check feeds the red dot, the page
 * or the claim. The beans, the share reward and the red packets also go through `mailLeftovers`,
 * so gifts left unclaimed still reach the player. The `take` helpers mark a gift as taken and
 * return it, and leave the paying to their caller.
 */
import { Allow, ShareStatus, WaveStatus } from '@game/common/data/centre';
import { HOUSE_SENDERS } from '@game/common/data/luckyBags';
import { type Award, awardsToText, PropId, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { dateOf, HOUR_MS, MINUTE_MS, startOfDay } from '@game/common/days';
import { markedBeans } from '@game/common/markedBeans';
import { props } from '@game/common/props/activity217';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { awardName } from '../../families/awards';
import { answerQuery, goodsOf } from '../../families/centre';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { diamonds, freezes, locks } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { feature, Refusal } from '../../feature';
import { isContest } from '../../room/RoomRules';

/**
 * The second of the room kinds; the first is skipped.
 */
const [, HUNDREDS] = ROOM_KINDS;

/** Activity 111: the activity centre's way to the gift codes. */
export const giftCodePage = event({ type: 111, name: '礼包码', centre: true, runs: 'always' }, () => {});

/**
 * The page names the room by this number, while the drop goes by `serverId`.
 */
const HUNDREDS_ROOM_TYPE = 45;
/**
 * The weights add up to 17, so about one find in 17 is a pearl, and nearly half are starfish.
 */
const TREASURES = [
  { id: props.STARFISH.id, count: 1, weight: 8 },
  { id: props.CONCH.id, count: 1, weight: 5 },
  { id: props.CORAL.id, count: 1, weight: 3 },
  { id: props.PEARL.id, count: 1, weight: 1 },
];

/** Activity 217: the fish of one room drop what the welfare exchange takes. */
export const itemDrops = event({ type: 217, name: '海底寻宝', centre: true }, kit => {
  kit.drop({ rooms: [HUNDREDS.serverId], chance: byWorth(0.02), awards: TREASURES });
  kit.page(CmdCode.ITEM_DROPPING, buildProto.ItemDropResp, player => ({
    actTime: kit.occasion.timeText(player),
    gameRoomType: HUNDREDS_ROOM_TYPE,
    itemIds: TREASURES.map(({ id }) => id),
  }));
});

/** The festivals by month. Each month begins with its own. */
const FESTIVALS = '迎新 灯火 春潮 踏浪 渔歌 海洋 消夏 开渔 拜月 丰收 暖炉 冰雪'.split(' ').map(name => `${name}节`);
const FESTIVAL_DAYS = 7;
const FESTIVAL_GIFT = { id: PropId.LUCKY_CHEST, count: 1 };

/** Activity 105: a gift on each day of a festival. On other days it names the next festival, so it runs all year. */
export const festivalGift = feature('festivalGift', kit => {
  const { world } = kit;
  const todayOf = kit.state(() => ({ isTaken: false }), { per: 'day' });

  /** Today's festival, or else the next one. */
  function festival() {
    const isToday = dateOf(world.today()).date <= FESTIVAL_DAYS;
    // Outside the festival this lands on "day 32" of the month, which lies in the next month
    // whatever its length: from 20 January it is 1 February, and from 20 February in a year of 28
    // days it is 4 March. In December the year moves on as well.
    const { year, month } = dateOf(world.today() + (isToday ? 0 : 32 - dateOf(world.today()).date));
    return { isToday, name: FESTIVALS[month - 1], beginTime: `${year}-${month}-1` };
  }
  const isDue = (player: Player) => festival().isToday && !todayOf(player).isTaken;

  const { onPlayer } = kit.during(
    kit.activity({
      type: 105,
      name: '节日礼包',
      centre: true,
      runs: 'always',
      // A function, because the answer changes with the date while the server runs: 3 October
      // gives 丰收节#1, and 20 October gives 暖炉节#0.
      extroinfo: () => `${festival().name}#${Number(festival().isToday)}`,
      redPoints: isDue,
      scenario: { date: '2030-10-01' },
    }),
  );

  onPlayer(CmdCode.QUERY_FESTIVAL_CONTENT, { reply: buildProto.LoginServerFestivalContentResp }, ({ reply }) => {
    const { name, beginTime } = festival();
    const content = `每个月的头${FESTIVAL_DAYS}天，渔场都要过节。\n${name}期间每天来到这里，就能领取一个幸运宝箱，里面有幸运豆、绿钻和技能道具。`;
    reply({ beginTime, content });
  });

  onPlayer(
    CmdCode.LOGIN_FESTIVAL_PRIZE_CHECK,
    { reply: buildProto.LoginServerFestivalPrizeCheckResp },
    ({ player, reply }) => reply({ isok: isDue(player) }),
  );

  onPlayer(
    CmdCode.LOGIN_FESTIVAL_PRIZE_GET,
    { reply: buildProto.LoginServerFestivalPrizeGetResp },
    ({ player, reply }) => {
      // A claim that isn't due gets a plain negative answer here, not a `Refusal`.
      if (!isDue(player)) return reply({ isok: false });
      todayOf(player).isTaken = true;
      player.wallet.give(FESTIVAL_GIFT);
      reply({ isok: true, festival: `${festival().name}#${FESTIVAL_GIFT.id}` });
    },
  );
});

const DAILY_BEANS = [3000, 4000, 5000, 6000, 8000, 10_000, 20_000];
const CATCHES_FOR_BEANS = 20;

/** Activity 117: a player gets beans for each day on which he has fished, and more with each day of the run. */
export const dailyBeans = feature('dailyBeans', kit => {
  const { tally } = kit.world;
  // Holds calendar days as `world.today()` counts them, not days of the run.
  const takenBy = kit.state(() => ({ days: [] as number[] }), { per: 'week' });
  // Capped, so the page shows 20/20 after 57 catches, and `allowOf` can test for equality.
  const catchesOf = (player: Player) => Math.min(tally.count(player, 'day', 'catches'), CATCHES_FOR_BEANS);

  function allowOf(player: Player): number {
    // Comes before the count, which stays at 20 after the claim and would make the beans claimable
    // again.
    if (takenBy(player).days.includes(kit.world.today())) return Allow.CLAIMED;
    return catchesOf(player) === CATCHES_FOR_BEANS ? Allow.CLAIMABLE : Allow.UNREACHED;
  }

  const activity = kit.activity({
    type: 117,
    name: '天天领豆',
    centre: true,
    redPoints: player => allowOf(player) === Allow.CLAIMABLE,
    scenario: { day: 3, arrange: player => tally.add(player, 'catches', CATCHES_FOR_BEANS) },
  });
  const run = kit.during(activity);
  const { onPlayer } = run;

  // Marks today as taken and returns the beans without paying them. Days of the run start at 1, so
  // the third day reads index 2 and brings 5000.
  function take(player: Player): Award {
    takenBy(player).days.push(kit.world.today());
    return score(DAILY_BEANS[activity.dayOf(player) - 1]);
  }

  // Beans earned but not fetched by the end of the day are mailed. `take` marks them there too, so
  // they can't be had twice.
  mailLeftovers(run, 'day', player => (allowOf(player) === Allow.CLAIMABLE ? [take(player)] : []));

  onPlayer(CmdCode.ACT_NQJYZ_INFO, { reply: buildProto.LoginServerNqJyzResp }, ({ player, reply }) =>
    reply({
      timeStr: activity.timeText(player),
      tips: '每天都有幸运豆，一天比一天多',
      tips1: `今日捕获${CATCHES_FOR_BEANS}条鱼即可领取（${catchesOf(player)}/${CATCHES_FOR_BEANS}）`,
      loginServerNqJyzItems: DAILY_BEANS.map((beans, day) => ({
        index: day + 1,
        isToday: day + 1 === activity.dayOf(player),
        desc1: markedBeans(beans),
        desc2: day + 1 === DAILY_BEANS.length ? '压轴大奖' : '幸运豆',
      })),
      allow: allowOf(player),
    }),
  );

  onPlayer(CmdCode.ACT_NQJYZ_AWARD, { reply: buildProto.LoginServerNqJyzAwardResp }, ({ player, reply }) => {
    if (allowOf(player) !== Allow.CLAIMABLE) throw new Refusal(Refusal.NOT_DUE);
    player.wallet.give(take(player));
    reply({ score: player.wallet.score });
  });
});

const SHARE_REWARD = [score(8000), locks(3), freezes(3)];

/** Activity 209: the server can't see a share, so it takes the client's question about one for it. */
export const showCannon = feature('showCannon', kit => {
  const activity = kit.activity({
    type: 209,
    name: '炫炮有礼',
    centre: true,
    // `shareOf` is declared further down, which works because this runs later. The written return
    // type is needed: without it TypeScript would have to infer the activity's type from a state
    // that is itself derived from the activity.
    redPoints: (player): boolean => shareOf(player).status === ShareStatus.DUE,
  });
  const run = kit.during(activity);
  const { onPlayer } = run;
  // Moves one way in a run: unshared, then due once the client has asked, then taken.
  const shareOf = run.state((): { status: number } => ({ status: ShareStatus.UNSHARED }));

  function take(player: Player): Award[] {
    shareOf(player).status = ShareStatus.TAKEN;
    return SHARE_REWARD;
  }

  // No period is given, as this state lasts for the whole run and not for a day.
  mailLeftovers(run, undefined, player => (shareOf(player).status === ShareStatus.DUE ? take(player) : []));

  // A browser without a host has nothing to share through, so `isCannon` stays off.
  answerQuery(kit, activity, player => ({
    tips: '晒出你的炮台，就能领取',
    buttonStatus: shareOf(player).status,
    singleAward: awardsToText(SHARE_REWARD),
  }));

  onPlayer(CmdCode.QUERY_SHOW_CNNON, { reply: buildProto.ShowCannonResp }, ({ player, reply }) =>
    reply({ status: (shareOf(player).status ||= ShareStatus.DUE) }),
  );

  onPlayer(CmdCode.RECEIVE_SHOW_CANNON_REWARD, { reply: buildProto.ReceiveShareActivityResp }, ({ player, reply }) => {
    const { wallet } = player;
    if (shareOf(player).status !== ShareStatus.DUE) throw new Refusal(Refusal.NOT_DUE);
    wallet.give(...take(player));
    reply({ treasureUpdate: { score: wallet.score, toolsChange: wallet.props } });
  });
});

const WAVE_MS = HOUR_MS / 2;
/** The time between two bags. A player who has looked away, or has no time for a bag, isn't pestered. */
const NEXT_BAG_MS = 5 * MINUTE_MS;
/**
 * In order of the hour, which the cue below relies on to find the next one. The hour is also the
 * key under which a player's bag is kept.
 */
const WAVES = [
  { hour: 10, awards: [score(10_000), diamonds(2)] },
  { hour: 12, awards: [score(20_000), diamonds(5)] },
  { hour: 15, awards: [score(10_000), diamonds(2)] },
  { hour: 18, awards: [score(20_000), diamonds(5)] },
  { hour: 21, awards: [score(50_000), diamonds(10)], confAward: '神秘压轴大红包' },
];

/**
 * Activity 210: a player's first catch during a wave brings him its lucky bag. If he doesn't open it, a later catch
 * brings it again. Bags that are left at midnight are opened for him.
 */
export const redPackRain = event({ type: 210, name: HOUSE_SENDERS.rain, centre: true }, kit => {
  const { world, occasion } = kit;
  /** By the hour of the wave, whether the player has opened its bag. */
  const bagsOf = kit.state((): Partial<Record<number, boolean>> => ({}), { key: 'bags', per: 'day' });
  // Kept in memory and not in the player's state: it merely spaces out the bags, and an entry goes
  // when its `Player` does.
  const lastFellAt = new WeakMap<Player, number>();
  const startOf = (hour: number) => startOfDay(world.today()) + hour * HOUR_MS;

  function statusOf(hour: number): number {
    // The end is exclusive: the wave of 10 falls from 10:00 and is over at 10:30 sharp.
    const since = world.clock.now() - startOf(hour);
    if (since < 0) return WaveStatus.COMING;
    return since < WAVE_MS ? WaveStatus.FALLING : WaveStatus.OVER;
  }

  kit.when('caught', seat => {
    const wave = WAVES.find(({ hour }) => statusOf(hour) === WaveStatus.FALLING);
    const { player } = seat;
    if (!wave || !occasion.isOpen(player) || bagsOf(player)[wave.hour] || isContest(seat.room.kind)) return;
    // False differs from a missing entry: it means that the bag is the player's but unopened,
    // which is what the mailing at midnight looks for. It is set before the next check, so a
    // player who is too busy to be shown the bag still gets it by mail.
    bagsOf(player)[wave.hour] = false;
    // With no earlier bag the time counts as minus infinity, so the first one is not held back.
    if (seat.isFighting || world.clock.now() < (lastFellAt.get(player) ?? -Infinity) + NEXT_BAG_MS) return;
    lastFellAt.set(player, world.clock.now());
    // The callback marks the bag as opened, after which later catches in this wave no longer bring
    // it.
    world.hooks.emit('bagFalls', seat, wave.awards, () => (bagsOf(player)[wave.hour] = true));
  });

  mailLeftovers(kit, 'day', player => {
    const bags = bagsOf(player);
    const unopened = WAVES.filter(({ hour }) => bags[hour] === false);
    const prizes: Award[] = [];
    for (const { hour, awards } of unopened) {
      bags[hour] = true;
      // The listeners must fill `prizes` before `emit` returns, since the list is handed on right
      // after the loop.
      world.hooks.emit('bagIsLeft', awards, prizes);
    }
    return prizes;
  });

  kit.onPlayer(
    CmdCode.LOGIN_SERVER_ACTIVITY_QUERY,
    {
      request: buildProto.LoginServerQueryDaliyActivityReq,
      reply: buildProto.DailyRedPackResp,
      only: occasion.isMeant,
    },
    ({ player, reply }) =>
      reply({
        activitiId: occasion.id,
        tips: occasion.timeText(player),
        redPackList: WAVES.map(({ hour, awards, confAward }, index) => ({
          RedPackStatus: bagsOf(player)[hour] ? WaveStatus.OVER : statusOf(hour),
          order: index + 1,
          startTime: `${hour}:00`,
          // A packet holds one of the awards.
          confAward: confAward ?? awards.map(awardName).join('或'),
          award: goodsOf(awards).item,
        })),
      }),
  );

  kit.cue('go on to the next red-packet rain', () => {
    // After the last wave has begun, this is the first one of tomorrow: hour 34 counted from
    // today's midnight, which is 10:00 the next day.
    const { hour } = WAVES.find(wave => statusOf(wave.hour) === WaveStatus.COMING) ?? { hour: 24 + WAVES[0].hour };
    world.clock.leap(startOf(hour) - world.clock.now());
  });
});
