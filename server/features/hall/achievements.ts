/*
 * Measures a player's level and lifetime tally against fixed goals and titles, and serves the
 * pages on which he claims the one and wears the other. Tally and level events run through
 * announce to notice, which stores the ids reached, so that each is announced once. Claimed goals
 * and earned titles feed the combat power. The worn title is kept per player, while a second
 * record per seat holds the title last shown to the room; the two differ until the entrance has
 * been played.
 */
import { amountOf, PropId, score } from '@game/common/data/props';
import { WORN_TITLES } from '@game/common/data/titles';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import { claims, ClaimStatus } from '../../families/claims';
import { placeOf } from '../../families/tasks';
import { feature, Refusal } from '../../feature';
import type { Seat } from '../../room/Seat';
import { VETERAN } from '../../scenarios/Scenario';

/** What an achievement counts: a measure of the tally, or the level. */
type Gauge = Measure | 'level';

const Tab = { CAREER: 1, FISHING: 2, ACTIVITIES: 3 };
const PAGE_SIZE = 8;
/** The red point's key. */
const DOT = 'ChengJiu';
const diamonds = amountOf(PropId.DIAMOND);

/** Each step of a ladder has an id. The next step of a pinned ladder stands above the list. */
const LADDERS: { tab: number; gauge: Gauge; text: string; steps: number[]; isPinned?: boolean }[] = [
  { tab: Tab.CAREER, gauge: 'level', text: '等级达到#级', steps: [10, 20, 30, 50], isPinned: true },
  { tab: Tab.CAREER, gauge: 'loginDays', text: '累计登录#天', steps: [3, 7, 30, 100] },
  { tab: Tab.FISHING, gauge: 'catches', text: '累计捕获#条鱼', steps: [500, 2000, 10_000, 50_000, 200_000] },
  { tab: Tab.FISHING, gauge: 'shots', text: '累计开炮#次', steps: [5000, 20_000, 100_000, 500_000, 2_000_000] },
  { tab: Tab.ACTIVITIES, gauge: 'signIn.days', text: '累计签到#天', steps: [3, 10, 30] },
  { tab: Tab.ACTIVITIES, gauge: 'hallTasks.exp', text: '累计获得#点任务活跃度', steps: [200, 1000, 5000] },
];

/**
 * The id comes from the place in LADDERS, so a ladder or step put in between would shift the ids
 * that players already have in their state. The second step of the third ladder gets id 301, need
 * 2000, power 100 and 10 diamonds; the step before it gets 300, power 50 and a score of 2000.
 */
const GOALS = LADDERS.flatMap(({ steps, text, ...ladder }, index) =>
  steps.map((need, step) => ({
    ...ladder,
    id: 100 * (index + 1) + step,
    roomId: placeOf({ measure: ladder.gauge }),
    name: text.replace('#', `${need}`),
    need,
    power: 50 * 2 ** step,
    awards: [step % 2 ? diamonds(10 * step) : score(2000 * (step + 1))],
  })),
);

/** The deed that earns each title. */
const DEEDS: { about: string; gauge: Gauge; need: number; power: number }[] = [
  { about: '等级达到10级', gauge: 'level', need: 10, power: 100 },
  { about: '累计开炮2万次', gauge: 'shots', need: 20_000, power: 200 },
  { about: '累计捕获5000条鱼', gauge: 'catches', need: 5000, power: 400 },
  { about: '等级达到30级', gauge: 'level', need: 30, power: 800 },
  { about: `捕鱼累计赢得${markedBeans(100_000_000)}幸运豆`, gauge: 'winnings', need: 100_000_000, power: 1500 },
  { about: '等级达到60级', gauge: 'level', need: 60, power: 3000 },
];
/**
 * Ids start at 1, which leaves 0 to mean no title, and a title is found again at index id - 1.
 * Names are matched by position, so DEEDS and WORN_TITLES must keep the same order.
 */
const TITLES = DEEDS.map((deed, index) => ({ ...deed, id: index + 1, name: WORN_TITLES[index] }));

/** After so long, the cannon of a player who has come to the room stands. */
const CANNON_MS = 2000;

const sumOf = (rows: readonly { power: number }[]) => rows.reduce((sum, { power }) => sum + power, 0);

/** A life's achievements and titles, both of which add to the combat power. */
export const achievements = feature('achievements', kit => {
  const { onPlayer, onSeat, when, world } = kit;
  // Goal and title ids share the one list of reached ids. They can't clash, as goal ids start at
  // 100 and title ids end at 6.
  const honoursOf = kit.state(() => ({ worn: 0, reached: [] as number[] }));
  const read = (player: Player, gauge: Gauge) =>
    gauge === 'level' ? player.level : world.tally.count(player, 'life', gauge);
  const goals = claims(kit, { goals: GOALS, progress: (player, { gauge }) => read(player, gauge) });
  const titlesOf = (player: Player) =>
    TITLES.map(title => {
      // The count is capped at the need, so equality is enough to tell that a title is earned:
      // 7000 catches against a need of 5000 give 5000.
      const done = Math.min(title.need, read(player, title.gauge));
      return { ...title, done, isEarned: done === title.need };
    });

  /** Notes and returns the goals and titles of that gauge which the player has just reached for the first time. */
  function notice(player: Player, gauge?: Gauge) {
    // Without a gauge each goal and title is compared with its own gauge, so all of them are
    // checked.
    const { reached } = honoursOf(player);
    const isNew = (it: { id: number; gauge: Gauge; need: number }) =>
      (gauge ?? it.gauge) === it.gauge && !reached.includes(it.id) && read(player, it.gauge) >= it.need;
    const [newGoals, newTitles] = [GOALS.filter(isNew), TITLES.filter(isNew)];
    // This changes the array in the player's state, so the next call no longer finds these ids
    // new. Both lists are filtered before it.
    reached.push(...[...newGoals, ...newTitles].map(({ id }) => id));
    return { newGoals, newTitles };
  }

  function showDot(player: Player): void {
    const redpoints = [{ type: DOT, red: goals.isDue(player) }];
    player.push(CmdCode.LOGIN_SERVER_RED_POINT, buildProto.RedPointResp, { redpoints });
  }

  function announce(player: Player, gauge: Gauge): void {
    const { newGoals, newTitles } = notice(player, gauge);
    const tasks = [
      ...newGoals.map(({ name, power, awards }) => ({ taskName: name, taskPower: power, item: awards[0] })),
      ...newTitles.map(({ name, power }) => ({ taskName: `新称号：${name}`, taskPower: power })),
    ];
    if (tasks.length > 0) player.push(CmdCode.CHENG_JIU_COMPLETE, buildProto.ChengJiuTaskCompleteResp, { tasks });
    // The dot depends on goals alone, so a new title doesn't touch it.
    if (newGoals.length > 0) showDot(player);
    // A title adds its power as soon as it is earned. A goal adds its power only when claimed, so
    // the claim sends this event for it.
    if (newTitles.length > 0) world.hooks.emit('powerChanged', player);
  }

  when('configure', config => (config.feature_chengjiu = 1));
  // The result is dropped on purpose: what is reached by now is noted without a message, and a
  // later count doesn't announce it as new.
  when('describeLogin', (_, player) => notice(player));
  when('tallied', announce);
  when('levelUp', player => announce(player, 'level'));
  when('redPoints', (dots, player) => (dots[DOT] = goals.isDue(player)));
  when('robotArrives', robot => {
    // The last earned title in the list wins, even if an earlier one is still open: at level 30
    // with 4000 catches that is title 4, though title 3 is not earned. With none earned it is 0.
    if (world.scenarios.isEveryday) honoursOf(robot).worn = titlesOf(robot).findLast(it => it.isEarned)?.id ?? 0;
  });
  when('combatPower', (sources, player) => {
    sources.task += sumOf(goals.rows(player).filter(({ status }) => status === ClaimStatus.CLAIMED));
    // All earned titles count here, whether worn or not.
    sources.title += sumOf(titlesOf(player).filter(({ isEarned }) => isEarned));
  });
  kit.scenario('achievements', {
    ...VETERAN,
    about: 'Titles to wear, achievements to claim, and one that the next catch reaches',
    // The catches ladder has a step at 2000, so from an empty tally one more catch reaches goal
    // 301.
    arrange: player => world.tally.add(player, 'catches', 1999),
  });

  const titleMessages = { request: buildProto.ChengJiuTitleReq, reply: buildProto.ChengJiuTitleResp };
  onPlayer(CmdCode.CHENG_JIU_TITLE_PAGE, titleMessages, ({ player, request: { tagType }, reply }) => {
    // Tag 0 lists all titles with their progress; other tags list only the earned ones.
    const titleList = titlesOf(player)
      .filter(({ isEarned }) => isEarned || tagType === 0)
      .map(({ id, about, power, isEarned, done, need }) => ({
        titleId: id,
        titleIcon: id,
        titleDesc: about,
        powerValue: power,
        status: Number(isEarned),
        taskDoneCount: done,
        taskNeedCount: need,
      }));
    reply({ tagType, titleList, currTitleId: honoursOf(player).worn });
  });

  /** The title that the room has seen at each seat. */
  const shownBy = new WeakMap<Seat, number>();
  // This gives the title last shown, not the one worn, so a title chosen a moment ago doesn't
  // appear before its entrance. It is undefined for a seat that has shown none.
  when('describeSeat', (description, seat) => (description.titleId = shownBy.get(seat)), { robots: true });

  const entranceOf = ({ chair, player }: Seat) => ({
    chairId: chair,
    nickname: player.record.nickname,
    titleId: honoursOf(player).worn,
  });

  function tellOpposite(seat: Seat): void {
    const entrance = entranceOf(seat);
    // The title is noted even if nobody sits opposite, so a repeated request doesn't count it as
    // new.
    shownBy.set(seat, entrance.titleId);
    seat.opposite?.push(CmdCode.CHENG_JIU_PUSH_TITLE, buildProto.ChengJiuPushTitleResp, entrance);
  }

  // A player's own client asks for the title's entrance once his cannon stands.
  function showRobot(seat: Seat): void {
    if (!seat.isRobot || honoursOf(seat.player).worn === 0) return;
    // The robot may have left during the pause, so the seat is checked again when the timer fires.
    world.timers.after(CANNON_MS, () => seat.isManned && tellOpposite(seat));
  }
  when('enterRoom', showRobot, { robots: true });

  const wearMessages = { request: buildProto.ChengJiuSetTitleReq, reply: buildProto.ChengJiuSetTitleResp };
  onPlayer(CmdCode.CHENG_JIU_SET_TITLE, wearMessages, ({ player, request: { titleId }, reply }) => {
    // An id outside the list finds no title and is refused like one not yet earned. Id 0 passes,
    // as it takes the title off.
    if (titleId !== 0 && !titlesOf(player)[titleId - 1]?.isEarned) throw new Refusal('尚未获得该称号');
    honoursOf(player).worn = titleId;
    reply({ titleId });
    // A new title is shown when the player's client asks for its entrance. Taking one off needs no entrance.
    const seat = world.rooms.seatOf(player);
    if (titleId === 0 && seat) tellOpposite(seat);
  });

  onSeat(CmdCode.CHENG_JIU_PUSH_TITLE, { reply: buildProto.ChengJiuPushTitleResp }, ({ seat, reply }) => {
    const own = entranceOf(seat);
    const hisTitleId = seat.opposite ? honoursOf(seat.opposite.player).worn : 0;
    // If neither player wears a title there is nothing to show, and the request stays without a
    // reply.
    if (own.titleId || hisTitleId) reply({ ...own, hisTitleId });
    // A client that is back from a lost line asks again, but the room has seen the title.
    if (own.titleId && own.titleId !== shownBy.get(seat)) tellOpposite(seat);
  });

  const pageMessages = { request: buildProto.ChengJiuTaskReq, reply: buildProto.ChengJiuTaskPageResp };
  onPlayer(CmdCode.CHENG_JIU_TASK_PAGE, pageMessages, ({ player, request: { tagType, page }, reply }) => {
    const all = goals.rows(player);
    // The order follows the numbers of ClaimStatus, lowest first. The filter has made a new array,
    // so sorting in place leaves the full list alone.
    const rows = all.filter(({ tab }) => tab === tagType).sort((a, b) => a.status - b.status);
    // This is the first unclaimed step of a pinned ladder in the sorted order, or undefined once
    // all are claimed. Then no row matches it below, and the stable sort keeps the order.
    const pinned = rows.find(({ isPinned, status }) => isPinned && status !== ClaimStatus.CLAIMED);
    const listed = rows.toSorted((a, b) => Number(b === pinned) - Number(a === pinned));
    // Pages count from 1: ten rows make two pages, and page 2 holds the last two. A page of 0 or
    // less gets an empty list. The dots cover all three tabs in the order of Tab, whichever tab is
    // asked for.
    reply({
      tagType,
      currentPage: page,
      totalPage: Math.ceil(rows.length / PAGE_SIZE),
      rpList: Object.values(Tab).map(tab => all.some(row => row.tab === tab && row.status === ClaimStatus.CLAIMABLE)),
      taskList: (page > 0 ? listed.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE) : []).map(row => ({
        special: row === pinned,
        powerValue: row.power,
        taskItem: { ...row, taskId: row.id, doneCount: row.done, needCount: row.need },
      })),
    });
  });

  const claimMessages = { request: buildProto.ChengJiuAwardReq, reply: buildProto.ChengJiuAwardResp };
  onPlayer(CmdCode.CHENG_JIU_AWARD, claimMessages, ({ player, request: { taskId }, reply }) => {
    // The claim must come first, because both the combat power and the dot are worked out from the
    // goals' status.
    reply({ awards: goals.claim(player, taskId), addPowerValue: GOALS.find(({ id }) => id === taskId)?.power });
    world.hooks.emit('powerChanged', player);
    showDot(player);
  });
});
