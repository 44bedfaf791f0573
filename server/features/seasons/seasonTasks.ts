/*
 * Runs the season's challenges in three groups: daily ones, one list per week, and the works for
 * the whole season. Each list comes from `tasks`, which handles progress and claims, while the
 * record here holds just the weeks opened by a key and the weeks whose final award is taken. The
 * calendar opens weeks, and a key can open the next one early; once all tasks of a week are
 * claimed, its final award falls due. The ids of tasks encode their list, so a request with a
 * group and a task id finds its way through `groupOf`.
 */
import { type Award, PropId, score } from '@game/common/data/props';
import { SeasonChallengeWeekTaskState as WeekState, WeekAwardState } from '@game/common/data/seasonCentre';
import { SEASONS, weeksOf } from '@game/common/data/seasons';
import { props } from '@game/common/props/seasons';
import { buildProto, CmdCode, type Draft, type SeasonTask, type SeasonTaskInfo } from '@game/common/proto';
import { range } from '@game/common/range';
import { markedBeans } from '@game/common/markedBeans';
import type { Player } from '../../accounts/Player';
import { ClaimStatus } from '../../families/claims';
import { brassMissiles, diamonds, freezes, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { type Task, tasks } from '../../families/tasks';
import { feature, Refusal } from '../../feature';

/** A challenge. In the rows below, its number is the pass experience that it gives. */
interface Challenge extends Task {
  title: string;
}

const [coins, keys, horns, drums] = [props.COIN, props.WEEK_KEY, props.HORN, props.DRUM].map(({ id }) => {
  return (count: number): Award => ({ id, count });
});

/** The jump code of the junior season room. */
const SEA = { rooms: SEASON_ROOM_IDS, roomId: 16 };
const BIG_FISH = [...new Set(SEASONS.flatMap(({ fish }) => fish))];

const challenge = (title: string, name: string, exp: number, rest: Omit<Challenge, 'title' | 'name' | 'exp'>) => ({
  title,
  name,
  exp,
  ...rest,
});

const DAILY: Challenge[] = [
  challenge('每日报到', '登录游戏1次', 10, { measure: 'loginDays', need: 1, awards: [coins(10), score(500)] }),
  challenge('小试身手', '捕获100条鱼', 20, { measure: 'catches', need: 100, awards: [coins(15), score(1000)] }),
  challenge('赛季渔夫', '在赛季渔场捕获60条鱼', 30, {
    ...SEA,
    measure: 'catches',
    need: 60,
    awards: [coins(20), locks(1)],
  }),
  challenge('弹如雨下', '发射500发炮弹', 20, { measure: 'shots', need: 500, awards: [coins(15), freezes(1)] }),
  challenge('名将来访', '在赛季渔场捕获1条赛季大鱼', 40, {
    ...SEA,
    measure: 'catches',
    kinds: BIG_FISH,
    need: 1,
    awards: [horns(1), score(2000)],
  }),
  challenge('满载而归', `捕鱼赢得${markedBeans(50_000)}幸运豆`, 30, {
    measure: 'winnings',
    need: 50_000,
    awards: [coins(20), diamonds(5)],
  }),
];

/** The challenges of a week. They count from the season's first day, so a player who comes late can catch up. */
const weekly = (week: number): Challenge[] => [
  challenge('渔场老手', `本赛季累计捕获${600 * week}条鱼`, 60, {
    measure: 'catches',
    need: 600 * week,
    awards: [coins(40), score(3000)],
  }),
  challenge('赛季常客', `本赛季在赛季渔场捕获${300 * week}条鱼`, 80, {
    ...SEA,
    measure: 'catches',
    need: 300 * week,
    awards: [coins(60), lamps(1)],
  }),
  challenge('与名将过招', `本赛季在赛季渔场捕获${5 * week}条赛季大鱼`, 100, {
    ...SEA,
    measure: 'catches',
    kinds: BIG_FISH,
    need: 5 * week,
    awards: [horns(1), diamonds(10)],
  }),
  challenge('风雨无阻', `本赛季累计登录${3 * week}天`, 60, {
    measure: 'loginDays',
    need: 3 * week,
    awards: [coins(40), locks(2)],
  }),
];

/** The challenges for the whole season, in groups: one deed, done ever more often. */
const LIFE_WORKS: [
  title: string,
  text: (count: number) => string,
  goal: Pick<Task, 'measure' | 'rooms' | 'kinds' | 'roomId'>,
  needs: number[],
][] = [
  ['捕鱼达人', count => `累计捕获 ${count} 条鱼`, { measure: 'catches' }, [1000, 5000, 20_000]],
  ['百战之师', count => `累计发射 ${count} 发炮弹`, { measure: 'shots' }, [5000, 20_000, 80_000]],
  ['名将克星', count => `捕获 ${count} 条赛季大鱼`, { ...SEA, measure: 'catches', kinds: BIG_FISH }, [10, 50, 200]],
  [
    '富甲一方',
    count => `捕鱼赢得 ${markedBeans(count)} 幸运豆`,
    { measure: 'winnings' },
    [500_000, 5_000_000, 50_000_000],
  ],
];
/**
 * One award for each step of a group, so no group in `LIFE_WORKS` may have more needs than there
 * are awards here.
 */
const LIFE_AWARDS = [coins(100), drums(1), silverMissiles(1)];

const Group = { DAY: 1, WEEK: 2, SEASON: 3 };
const WEEK = 7;
const DAY_SECONDS = 86_400;
/**
 * So many weekly lists are built, whatever the season. It must not be less than what `weeksOf`
 * returns, since the open weeks index into these lists.
 */
const MOST_WEEKS = 6;
/**
 * Two prices for finishing a task at once. They hold for every task, so the poorest one must be worth them. A week must
 * not bring enough coins to finish the next.
 */
const QUICK_COST = [{ id: PropId.TICKET, count: 3 }, coins(60)];
const UNLOCK_COST = keys(1);
const finalAwards = (week: number): Award[] => [week % 2 ? brassMissiles(1) : silverMissiles(1), keys(1), coins(50)];

type Row = ReturnType<ReturnType<typeof tasks>['rows']>[number] & Challenge;

export const toTask = ({ taskId, name, doneCount, needCount, status, awards, roomId }: Row): Draft<SeasonTaskInfo> => ({
  taskId,
  name,
  doneCount,
  needCount,
  status,
  awards: [...awards],
  roomId,
});

/** The season's challenges: for the day, for each week, and for the season. */
export const seasonTasks = feature('seasonTasks', owner => {
  const kit = seasonKit(owner);
  const { occasion, world, onPlayer, page } = kit;
  // `unlocked` is the last week opened by a key, 0 without one. `finals` lists the weeks whose
  // final award was taken, which keeps it from being taken twice.
  const recordOf = kit.state(() => ({ unlocked: 0, finals: [] as number[] }), { key: 'weeks' });

  // The first ids keep the lists apart: 1 for the day, 100 to 600 for the weeks, 1000 to 1300 for
  // the works. `groupOf` divides by 100 to get back to the list, so the ids of a list must stay
  // within their hundred.
  const list = (key: string, firstId: number, rows: Challenge[], terms: Partial<Parameters<typeof tasks>[1]> = {}) =>
    tasks(kit, { key, firstId, list: rows, ...terms });
  const daily = list('day', 1, DAILY, { per: 'day' });
  // `weekOf` is declared further down, which works because `isOpen` needs a player and so runs
  // only later.
  const weeks = range(1, MOST_WEEKS).map(week =>
    list(`week${week}`, 100 * week, weekly(week), { isOpen: player => week <= weekOf(player) }),
  );
  const works = LIFE_WORKS.map(([title, text, goal, needs], group) =>
    list(
      `works${group}`,
      1000 + 100 * group,
      needs.map((need, step) =>
        challenge(title, text(need), 50 * (step + 1), { ...goal, need, awards: [LIFE_AWARDS[step]] }),
      ),
    ),
  );

  // A season that can't be found counts as season 0. This number also caps `weekOf`: on day 8 the
  // calendar gives ceil(8 / 7) = 2, and with week 4 unlocked the player is at 4, or at the last
  // week if the season has fewer.
  const weekCount = (player: Player) => weeksOf(occasion.seasonOf(player)?.id ?? 0);
  /** The last week that is open to the player, by the calendar or by a key. */
  const weekOf = (player: Player) =>
    Math.min(weekCount(player), Math.max(Math.ceil(occasion.dayOf(player) / WEEK), recordOf(player).unlocked, 1));

  owner.when('oneMore', (answer, player, propId) => {
    if (propId !== UNLOCK_COST.id) return;
    // The weeks that keys could still open. Outside the season there are none, so the obstacle is
    // then set even for a player without keys. With 6 weeks and 4 of them open, a player who holds
    // 2 keys meets the obstacle.
    const closedWeeks = occasion.isOpen(player) ? weekCount(player) - weekOf(player) : 0;
    if (player.wallet.count(propId) >= closedWeeks) answer.obstacle = '没有更多可提前解锁的每周挑战';
  });

  const rowsOf = (player: Player, group: ReturnType<typeof list>) => group.rows(player) as Row[];
  const openWeeks = (player: Player) => range(1, weekOf(player));

  function weekIfOpen(player: Player, week: number) {
    // Searching the open weeks also refuses 0, negative numbers and fractions, which a mere
    // comparison with `weekOf` would let through.
    if (!openWeeks(player).includes(week)) throw new Refusal('该周挑战尚未解锁');
    return weeks[week - 1];
  }

  function finalOf(player: Player, week: number) {
    const rows = rowsOf(player, weeks[week - 1]);
    // Counts claimed tasks, not finished ones, so the final award waits until the player has
    // claimed every task of the week.
    const done = rows.filter(({ status }) => status === ClaimStatus.CLAIMED).length;
    const isClaimed = recordOf(player).finals.includes(week);
    const isDue = done === rows.length && !isClaimed;
    const state = isClaimed ? WeekAwardState.CLAIMED : isDue ? WeekAwardState.CLAIMABLE : WeekAwardState.UNDER_WAY;
    return { done, schedule: rows.length, state, isDue };
  }

  // Notes the week and returns the award, but neither checks that it is due nor pays it out.
  // Callers must test `finalOf` first and deliver the result.
  function takeFinal(player: Player, week: number): Award[] {
    recordOf(player).finals.push(week);
    return finalAwards(week);
  }

  mailLeftovers(kit, occasion, player =>
    openWeeks(player)
      .filter(week => finalOf(player, week).isDue)
      .flatMap(week => takeFinal(player, week)),
  );

  const isWeekDue = (player: Player, week: number) => weeks[week - 1].isDue(player) || finalOf(player, week).isDue;
  const due = {
    day: daily.isDue,
    week: (player: Player) => openWeeks(player).some(week => isWeekDue(player, week)),
    season: (player: Player) => works.some(group => group.isDue(player)),
  };
  kit.dot('tasks', player => Object.values(due).some(isDue => isDue(player)));

  const toRow = (row: Row): Draft<SeasonTask> => ({ name: row.title, score: row.exp, task: toTask(row) });
  const viewOf = (player: Player, group: ReturnType<typeof list>) => {
    const rows = rowsOf(player, group);
    const done = rows.filter(({ status }) => status === ClaimStatus.CLAIMED).length;
    return { rp: group.isDue(player), done, total: rows.length };
  };

  page(CmdCode.SEASON_TASK_MAIN_PAGE, buildProto.SeasonTaskMainPage, player => ({
    dayRp: due.day(player),
    weekRp: due.week(player),
    seasonRp: due.season(player),
  }));
  page(CmdCode.SEASON_TASK_DAY_PAGE, buildProto.SeasonDayTaskPage, player => ({
    tasks: rowsOf(player, daily).map(toRow),
    dayRp: due.day(player),
  }));
  page(CmdCode.SEASON_TASK_WEEK_PAGE, buildProto.SeasonWeekTaskPage, player => {
    const stateOf = (week: number) => {
      if (week > weekOf(player)) return WeekState.LOCK;
      return isWeekDue(player, week) ? WeekState.UNDERWAY_HAVE_REDPOINT : WeekState.UNDERWAY_NO_REDPOINT;
    };
    const all = range(1, weekCount(player));
    return {
      week: weekOf(player),
      stateList: all.map(stateOf),
      unlock: all.map(week => ({ week, unlock: [UNLOCK_COST] })),
      weekRp: due.week(player),
    };
  });
  page(CmdCode.SEASON_TASK_SEASON_PAGE, buildProto.SeasonSeasonTaskPage, player => ({
    views: works.map(group => viewOf(player, group)),
    rp: due.season(player),
  }));

  const weekInfo = { request: buildProto.SeasonWeekTasksInfoReq, reply: buildProto.SeasonWeekTasksInfoResp };
  onPlayer(CmdCode.SEASON_TASK_WEEK_INFO, weekInfo, ({ player, request: { week }, reply }) => {
    const group = weekIfOpen(player, week);
    reply({
      ...finalOf(player, week),
      week,
      rp: isWeekDue(player, week),
      leftDays: Math.ceil(occasion.secondsLeft(player) / DAY_SECONDS),
      awards: finalAwards(week),
      tasks: rowsOf(player, group).map(toRow),
    });
  });

  const seasonInfo = { request: buildProto.SeasonSeasonTaskInfoReq, reply: buildProto.SeasonSeasonTaskInfoResp };
  onPlayer(CmdCode.SEASON_TASK_SEASON_INFO, seasonInfo, ({ player, request: { type }, reply }) => {
    // Types count from 1 in the order of `LIFE_WORKS`, so moving a group there changes its type
    // and its ids.
    const group = works[type - 1];
    if (!group) throw new Refusal('任务不存在');
    reply({ view: viewOf(player, group), tasks: rowsOf(player, group).map(toRow) });
  });

  /** The list that a task belongs to. The tasks of a week are refused until the week is open. */
  function groupOf(player: Player, group: number, taskId: number) {
    if (group === Group.DAY) return daily;
    // Task 302 lies in the list that begins at 300, so it gives week 3.
    if (group === Group.WEEK) return weekIfOpen(player, Math.floor(taskId / 100));
    // Task 1201 gives 12 - 10 = 2, the third group. The ids of days and weeks give a negative
    // index and thus find nothing.
    const found = works[Math.floor(taskId / 100) - 10];
    if (group !== Group.SEASON || !found) throw new Refusal('任务不存在');
    return found;
  }

  const claim = { request: buildProto.SeasonTaskAwardReq, reply: buildProto.SeasonTaskAwardResp };
  onPlayer(CmdCode.SEASON_TASK_GET_AWARD, claim, ({ player, request: { group, taskId }, reply }) =>
    reply({ awards: groupOf(player, group, taskId).claim(player, taskId) }),
  );

  page(CmdCode.SEASON_TASK_QUICK_COST, buildProto.SeasonTaskQuickCostResp, ({ wallet }) => ({
    count: wallet.count(QUICK_COST[0].id),
    cost: QUICK_COST,
  }));
  const quickly = { request: buildProto.SeasonTaskQuickFinishReq, reply: buildProto.SeasonTaskAwardResp };
  onPlayer(CmdCode.SEASON_TASK_QUICK_FINISH, quickly, ({ player, request: { type, taskId, index }, reply }) => {
    // `type` is the group here. `groupOf` also refuses a week that isn't open, so a player can't
    // finish its tasks ahead of time.
    const group = groupOf(player, type, taskId);
    const cost = QUICK_COST[index];
    if (!cost || type === Group.SEASON) throw new Refusal(Refusal.INVALID);
    if (player.wallet.count(cost.id) < cost.count) throw new Refusal('道具数量不足');
    // The cost is taken after the task is finished, so if `finish` throws, nothing has been paid.
    // That is why the balance is checked above.
    const awards = group.finish(player, taskId);
    player.wallet.take(cost);
    reply({ awards });
  });

  const unlock = { request: buildProto.SeasonUnLockWeekTaskReq, reply: buildProto.SeasonUnLockWeekTaskResp };
  onPlayer(CmdCode.SEASON_TASK_UNLOCK_WEEK, unlock, ({ player, request: { week }, reply }) => {
    // Weeks open one by one. The second test matters at the end, where `weekOf` stands at the last
    // week and the next one would lie outside the season.
    if (week !== weekOf(player) + 1 || week > weekCount(player)) throw new Refusal('只能解锁下一周的挑战');
    // A missing key is answered with week -1 rather than with a refusal, and nothing is changed.
    if (player.wallet.count(UNLOCK_COST.id) < UNLOCK_COST.count) return reply({ week: -1 });
    player.wallet.take(UNLOCK_COST);
    // The calendar can catch up with this. With week 3 unlocked during week 2, day 15 gives
    // ceil(15 / 7) = 3 as well, so the lead is then used up.
    recordOf(player).unlocked = week;
    reply({ week });
  });

  const final = { request: buildProto.SeasonGetWeekFinalAwardReq, reply: buildProto.SeasonGetWeekFinalAwardResp };
  onPlayer(CmdCode.SEASON_TASK_WEEK_AWARD, final, ({ player, request: { week }, reply }) => {
    weekIfOpen(player, week);
    if (!finalOf(player, week).isDue) throw new Refusal(Refusal.NOT_DUE);
    const awards = takeFinal(player, week);
    player.wallet.give(...awards);
    reply({ awards });
  });

  // These amounts cover the largest weekly goals, those of week 6: 3600 catches, 1800 in the
  // season's rooms, 30 big fish and 18 login days. One entry serves all three goals for catches,
  // as it carries both the room and the kind.
  owner.cue('finish the season’s tasks', player => {
    world.tally.add(player, 'catches', 5000, { room: SEASON_ROOM_IDS[0], kind: BIG_FISH[0] });
    world.tally.add(player, 'shots', 20_000);
    world.tally.add(player, 'loginDays', 20);
  });
});
