/*
 * Offers a page of free tasks and six paid orders that share one shape: `flag`, `page` and
 * `claim`. Thanks to that shape the commands pick a page by number through `pageOf` and needn't
 * know which sort it is. Free tasks earn points that open boxes, while an order's tasks pay beans
 * once its pack is bought. Flags drive the home page, the dots and access, since a hidden page is
 * refused for viewing and claiming alike.
 */
import { Flag } from '@game/common/data/activity315';
import { PropId, score } from '@game/common/data/props';
import { levelForRoom, ROOM_KINDS } from '@game/common/data/rooms';
import { kindsNamed } from '@game/common/fish/species';
import { buildProto, CmdCode, type ShangJinTask } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { BEANS_PER_TICKET } from '../../families/beanPacks';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, chests, diamonds, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { milestones } from '../../families/milestones';
import { packs } from '../../families/packs';
import { AZURE_ROOM, nameWithTerms } from '../../families/symbolRooms';
import { type Task, tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

/**
 * The status sent for an order's tasks until its pack is bought, in place of their real one.
 */
const LOCKED = 0;

/** The free tasks. Their `exp` is activity points. Some suit every level, so that a newcomer can open the boxes too. */
const FREE_TASKS: Task[] = [
  { name: '完成今日签到', measure: 'signIn.days', need: 1, awards: [locks(2)], exp: 10 },
  { name: '在新手房捕获30条鱼', measure: 'catches', rooms: [101], need: 30, awards: [score(1000)], exp: 20 },
  { name: '在新手房开炮300次', measure: 'shots', rooms: [101], need: 300, awards: [score(1500)], exp: 20 },
  { name: '在百炮房捕获50条鱼', measure: 'catches', rooms: [102], need: 50, awards: [score(3000)], exp: 20 },
  { name: '在竞技场开炮100次', measure: 'shots', rooms: [501], need: 100, awards: [lamps(1)], exp: 10, roomId: -2 },
  { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [diamonds(5)], exp: 10 },
  {
    name: `在${nameWithTerms(AZURE_ROOM)}捕获20条鱼`,
    measure: 'catches',
    rooms: [AZURE_ROOM.serverId],
    need: 20,
    awards: [diamonds(10)],
    exp: 10,
  },
];

/** The points add up over the whole run. The first prop of the last box is shown in a bubble. */
const BOXES = [
  [40, score(3000), locks(3)],
  [120, score(8000), lamps(2)],
  [220, score(15_000), diamonds(20)],
  [340, brassMissiles(1), score(20_000)],
  [480, silverMissiles(1), chests(1), score(30_000)],
] as const;
/**
 * The keys are the points of the last two boxes, so they must change along with `BOXES`. For other
 * boxes the lookup gives undefined and no prop is singled out.
 */
const SPECIAL_PROPS: Partial<Record<number, number>> = { 340: PropId.BRASS_MISSILE, 480: PropId.SILVER_MISSILE };

/** The orders for sale, from page 2: the number of the room in which the fish swim, and the price in tickets. */
const ORDERS = [
  { name: '青铜悬赏令', room: 1, price: 60, extra: [locks(5)] },
  { name: '白银悬赏令', room: 2, price: 180, extra: [lamps(3)] },
  { name: '黄金悬赏令', room: 2, price: 300, extra: [diamonds(20)] },
  { name: '铂金悬赏令', room: 3, price: 680, extra: [brassMissiles(2)] },
  { name: '钻石悬赏令', room: 3, price: 1280, extra: [silverMissiles(2)] },
  { name: '王者悬赏令', room: 4, price: 1980, extra: [goldMissiles(1)] },
];

/** The tasks of an order. All together pay back its price and a little more than half of it on top. */
const PREY = [
  { what: '捕获$条鱼', measure: 'catches', need: 80, share: 0.08 },
  { what: '开炮$次', measure: 'shots', need: 800, share: 0.1 },
  { what: '捕获$条鲨鱼', measure: 'catches', kinds: kindsNamed('鲨'), need: 10, share: 0.15 },
  { what: '捕获$只黄金猎物', measure: 'catches', kinds: kindsNamed('黄金', '金龙'), need: 5, share: 0.22 },
] as const;

/** A page whose tasks pay once its pack has been bought. */
function order(kit: EventKit, index: number) {
  // Registers the pack and its tasks as it runs, so it must be called once per order. The index
  // fixes the pack's id and the tasks' key, so moving an order in the list gives it another's
  // purchases and progress.
  const { name, room, price, extra } = ORDERS[index];
  const { mall } = kit.world;
  // Rooms are numbered from 1 in `ORDERS` but from 0 in the array.
  const kind = ROOM_KINDS[room - 1];
  // The first order is page 2 and gets 31502, so the last digits match the page number.
  const id = 31502 + index;
  const beans = price * BEANS_PER_TICKET;
  // The pack returns the full price in beans at once, before any task is done.
  const awards = [score(beans), ...extra];
  packs(kit, { list: [{ id, name, price, awards }] });
  // The mall looks purchases up by a text id, so the number is turned into a string here and for
  // the client.
  const isBought = (player: Player) => mall.bought(player, `${id}`) > 0;
  // The `$` in each description is filled with the `need` of the same entry, so text and goal
  // can't differ. `share` is taken out and becomes the award, and the other fields pass on to the
  // task as they are.
  const hunts = tasks(kit, {
    key: `order${index}`,
    isOpen: isBought,
    list: PREY.map(({ what, share, ...task }) => ({
      ...task,
      name: `在${kind.name}${what.replace('$', `${task.need}`)}`,
      rooms: [kind.serverId],
      awards: [score(beans * share)],
    })),
  });

  return {
    flag(player: Player): number {
      // The level for the room comes before everything else, so a low-level player doesn't see an
      // order for a room he can't use yet.
      if (player.level < levelForRoom(kind)) return Flag.HIDDEN;
      return hunts.isDue(player) ? Flag.DUE : Flag.QUIET;
    },
    // The total adds the pack's beans to the task shares of 0.08 + 0.1 + 0.15 + 0.22 = 0.55, so
    // the page promises 1.55 times the price in beans. The extra goods aren't part of that sum.
    page: (player: Player) => ({
      taskList: hunts.rows(player).map(row => ({ ...rowOf(row), status: isBought(player) ? row.status : LOCKED })),
      liBaoItem: {
        status: Number(isBought(player)),
        awards,
        leftResetSecs: kit.occasion.secondsLeft(player),
        totalReward: beans + PREY.reduce((sum, { share }) => sum + beans * share, 0),
        tips: '悬赏令已生效，完成任务即可领取赏金',
        libaoId: `${id}`,
      },
    }),
    claim(player: Player, taskId: number) {
      // Checked here as well so that the player is told to buy the order first.
      if (!isBought(player)) throw new Refusal('购买悬赏令后即可领取');
      return { awards: hunts.claim(player, taskId) };
    },
  };
}

type Row = ReturnType<ReturnType<typeof tasks>['rows']>[number];

/**
 * Renames the fields for the client and flattens the award. Only the first award is sent, so a
 * task with two would hide the second. Fields not named here, such as the status, pass through
 * unchanged.
 */
const rowOf = ({ awards: [award], exp, name, roomId, ...row }: Row): Partial<ShangJinTask> => ({
  ...row,
  taskDesc: name,
  awardId: award.id,
  awardCount: award.count,
  activity: exp,
  gameRoom: roomId,
});

/** The free page's daily tasks give points, which open boxes. The others are orders that a pack unlocks. */
export const activity315 = event({ type: 315, name: '赏金猎人', side: 'left' }, kit => {
  // The free tasks yield 100 points when all are done, so the last box, at 480, takes five full
  // days.
  const free = milestones(kit, { key: 'bounty', list: FREE_TASKS, stages: BOXES });
  // This page has no hidden state, so it is open at any level.
  const freePage = {
    flag: (player: Player) => (free.isDue(player) ? Flag.DUE : Flag.QUIET),
    page(player: Player) {
      const { tasks: chores, awardInfo, meter } = free.page(player);
      return {
        taskList: chores.map(({ task }) => rowOf(task)),
        myActivity: meter,
        actList: awardInfo.map(({ need, state, awards }) => ({
          activity: need,
          status: state,
          probItemId: SPECIAL_PROPS[need],
          awards,
        })),
      };
    },
    // Task ids count from 1 in the order of `FREE_TASKS`, hence the minus 1: task 3 reads index 2
    // and reports 20 points. Reordering the list changes which points go with an id.
    claim: (player: Player, taskId: number) => ({
      awards: free.claimTask(player, taskId),
      addActivity: FREE_TASKS[taskId - 1].exp,
    }),
  };
  // The position gives the page number that the client sends: the free page is 1 and the orders
  // are 2 to 7.
  const pages = [freePage, ...ORDERS.map((_, index) => order(kit, index))];

  function pageOf(player: Player, wantedType: number) {
    const page = pages.at(wantedType - 1);
    // The lower bound is needed because `at` counts negative positions from the end: page 0 would
    // become `at(-1)` and return the last order. A number past the end gives undefined and is
    // refused too.
    if (wantedType < 1 || !page || page.flag(player) === Flag.HIDDEN) throw new Refusal(Refusal.INVALID);
    return page;
  }

  // Hidden and quiet pages both leave the dot dark, while the home page sends the flag itself so
  // that the client can tell them apart.
  kit.dots(pages.map(page => player => page.flag(player) === Flag.DUE));
  kit.page(CmdCode.SHANG_JIN_HOME, buildProto.ShangJinHomeResp, player => ({
    rpList: pages.map(page => page.flag(player)),
  }));
  kit.onPlayer(
    CmdCode.SHANG_JIN_TASK_PAGE,
    { request: buildProto.ShangJinPageReq, reply: buildProto.ShangJinTaskPageResp },
    ({ player, request: { wantedType }, reply }) => reply({ wantedType, ...pageOf(player, wantedType).page(player) }),
  );
  kit.onPlayer(
    CmdCode.SHANG_JIN_TASK_AWARD,
    { request: buildProto.ShangJinTaskAwardReq, reply: buildProto.ShangJinTaskAwardResp },
    ({ player, request: { taskId, wantedType }, reply }) => reply(pageOf(player, wantedType).claim(player, taskId)),
  );
  // A box is named by the points it needs, the same number that the page sends as `activity`.
  kit.onPlayer(
    CmdCode.SHANG_JIN_ACTIVITY_AWARD,
    { request: buildProto.ShangJinActivityAwardReq, reply: buildProto.ShangJinActivityAwardResp },
    ({ player, request: { activity }, reply }) => reply({ awards: free.claimStage(player, activity) }),
  );
  // The amounts match the largest goals in `PREY`, 800 shots and 80 catches, and are added in each
  // room so that orders for different rooms advance together.
  kit.cue('hunt for every bounty', player => {
    for (const { serverId: room } of ROOM_KINDS) {
      kit.world.tally.add(player, 'shots', 800, { room });
      for (const kind of [16, 24]) kit.world.tally.add(player, 'catches', 80, { room, kind });
    }
  });
});
