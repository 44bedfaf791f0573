/*
 * Runs staged tasks in three tabs, with progress read from the tally of the running occasion. The
 * table of groups is flattened once, at load, into tasks with ids, and each stage of a task
 * becomes a goal of its own for the claims helper. The page walks the tasks of a tab and picks
 * their stages out of the helper's rows, while a claim goes the other way and rebuilds the goal's
 * id from task and stage. Both ids and tabs follow from the order of the table, so that order
 * matters.
 */
import { type Award, score } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { kindsNamed } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure, TallyFilter } from '../../calendar/Tally';
import { claims } from '../../families/claims';
import { event } from '../../families/event';
import { brassMissiles, chests, diamonds, freezes, lamps, lasers, locks, silverMissiles } from '../../families/goods';
import { AZURE_ROOM, FINCH_ROOM, nameWithTerms } from '../../families/symbolRooms';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * The filter's kinds and rooms sit on the task itself, beside its name and stages. A task that
 * leaves one of them out hands undefined to the tally for it.
 */
interface StagedTask extends TallyFilter {
  /** "$" stands for the number that the stage needs. */
  name: string;
  measure: Measure;
  /**
   * The need comes first and the awards follow; the goals are built by taking the tuple apart in
   * that order.
   */
  stages: readonly (readonly [need: number, ...awards: Award[]])[];
}

/**
 * Ready-made filters to spread into a task, each naming one room. The tasks for AZUREDRAGON and
 * ROSEFINCH go without them and count by kind alone.
 */
const [azure, finch] = [AZURE_ROOM, FINCH_ROOM].map(({ serverId }) => ({ rooms: [serverId] }));

/** The groups in the order of the tabs. A group's index is also the room in which its tasks count; 0 is any room. */
const GROUPS: StagedTask[][] = [
  [
    {
      name: '捕获$条鲨鱼',
      measure: 'catches',
      kinds: kindsNamed('鲨'),
      stages: [
        [5, score(2000)],
        [20, score(5000), locks(2)],
        [60, score(10_000), freezes(3)],
        [150, score(20_000), diamonds(10), lamps(1)],
      ],
    },
    {
      name: '捕获$只黄金神兽',
      measure: 'catches',
      kinds: kindsNamed('黄金', '金龙'),
      stages: [
        [3, score(3000)],
        [10, score(8000), locks(3)],
        [30, score(15_000), diamonds(10)],
        [80, score(30_000), brassMissiles(1)],
      ],
    },
    {
      name: '击败$次海中霸主',
      measure: 'catches',
      kinds: [69, 70, 73],
      stages: [
        [1, score(5000)],
        [3, score(10_000), lamps(1)],
        [10, score(30_000), chests(1)],
      ],
    },
  ],
  [
    {
      name: '在青龙闹海捕获$条鱼',
      measure: 'catches',
      ...azure,
      stages: [
        [20, score(5000)],
        [100, score(15_000), freezes(3)],
        [300, score(40_000), diamonds(20), lasers(1)],
      ],
    },
    {
      name: '捕获$只锐金老虎或青木野猪',
      measure: 'catches',
      kinds: kindsNamed('锐金老虎', '青木野猪'),
      ...azure,
      stages: [
        [1, score(5000)],
        [5, score(20_000), locks(3)],
        [20, score(50_000), brassMissiles(2)],
      ],
    },
    {
      name: '击败$次东海龙王',
      measure: 'catches',
      kinds: [FISHNAMETYPE.AZUREDRAGON],
      stages: [
        [1, score(20_000), diamonds(10)],
        [3, score(60_000), silverMissiles(1)],
      ],
    },
  ],
  [
    {
      name: '在天命玄鸟捕获$条鱼',
      measure: 'catches',
      ...finch,
      stages: [
        [20, score(10_000)],
        [100, score(30_000), freezes(3)],
        [300, score(80_000), diamonds(30), lasers(2)],
      ],
    },
    {
      name: '捕获$只玄水犀牛或烈火狮子',
      measure: 'catches',
      kinds: kindsNamed('玄水犀牛', '烈火狮子'),
      ...finch,
      stages: [
        [1, score(10_000)],
        [5, score(30_000), locks(3)],
        [20, score(80_000), brassMissiles(3)],
      ],
    },
    {
      name: '击败$次朱雀',
      measure: 'catches',
      kinds: [FISHNAMETYPE.ROSEFINCH],
      stages: [
        [1, score(40_000), diamonds(20)],
        [3, score(100_000), silverMissiles(2)],
      ],
    },
  ],
];

const RULE = [
  '1. 任务分为神兽、青龙、朱雀三组，每个任务有多个阶段，进度在活动期间一直累计。',
  `2. 神兽任务在任意房间（包括新手房）都能完成；青龙任务须在${nameWithTerms(AZURE_ROOM)}完成，朱雀任务须在${nameWithTerms(FINCH_ROOM)}完成。`,
  '3. 每个阶段的奖励各领一次。',
].join('<br/>');

/**
 * Ids run on across the groups: the first holds tasks 1 to 3, the second 4 to 6, the third 7 to 9.
 * A task put in the middle renumbers those after it, and with them their stage ids.
 */
const TASKS = GROUPS.flatMap((tasks, place) => tasks.map(task => ({ ...task, place }))).map((task, index) => ({
  ...task,
  id: index + 1,
}));
/**
 * Task 4 with a need of 300 gives 4300. The ids stay distinct as long as the needs of one task
 * differ and stay below 1000; the largest now is 300.
 */
const stageId = (taskId: number, need: number) => 1000 * taskId + need;

/** A row of the activity centre with three tabs of tasks, each in several stages. */
export const activity319 = event(
  {
    type: 319,
    name: '神兽争霸',
    centre: true,
    scenario: { ...VETERAN, about: 'The centre’s tasks in stages. Both four-symbols rooms are open to him' },
  },
  kit => {
    const { tally } = kit.world;
    const doneOf = (player: Player, { measure, rooms, kinds }: StagedTask) =>
      tally.count(player, kit.occasion, measure, { rooms, kinds });

    // The stages of one task share one running count, which isn't used up by a claim: 60 sharks
    // fulfil the stages for 5, 20 and 60 together.
    const stages = claims(kit, {
      goals: TASKS.flatMap(task =>
        task.stages.map(([need, ...awards]) => ({ id: stageId(task.id, need), task, need, awards })),
      ),
      progress: (player, { task }) => doneOf(player, task),
    });

    // The rows of the helper cover the stages of all tasks. They are matched by identity, which
    // works because each goal holds the very object from TASKS; a copied task would find no
    // stages.
    const tasksIn = (player: Player, group: number) =>
      TASKS.filter(({ place }) => place === group).map(task => ({
        taskId: task.id,
        taskName: task.name,
        recommendRoomType: task.place,
        doneCount: doneOf(player, task),
        subTaskList: stages
          .rows(player)
          .filter(row => row.task === task)
          .map(row => ({ ...row, needCount: row.need })),
      }));

    kit.dots([stages.isDue]);
    kit.page(CmdCode.BEAST_COMPETITION_PAGE_INFO, buildProto.BeastCompetitionPageInfoResp, player => ({
      rules: RULE,
      beastTaskList: tasksIn(player, 0),
      qingLongTaskList: tasksIn(player, 1),
      zhuQueTaskList: tasksIn(player, 2),
    }));
    kit.onPlayer(
      CmdCode.BEAST_COMPETITION_RECEIVE_AWARD,
      { request: buildProto.BeastCompetitionReceiveAwardReq, reply: buildProto.BeastCompetitionReceiveAwardResp },
      ({ player, request: { taskId, stage }, reply }) => {
        // The stage in the request is its need, not its position: task 1 with stage 20 claims
        // 1020. The claim comes before the reply so that the score is read after it.
        const awards = stages.claim(player, stageId(taskId, stage));
        reply({ awards, currentScore: player.wallet.score });
      },
    );
    // Tasks without kinds or rooms are booked under 0. One booking can serve two tasks: the tigers
    // added in the azure room also count as fish caught there.
    kit.cue('hunt the beasts', (player, count = 20) => {
      for (const { kinds = [0], rooms = [0] } of TASKS)
        tally.add(player, 'catches', count, { kind: kinds[0], room: rooms[0] });
    });
  },
);
