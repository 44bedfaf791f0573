/*
 * Runs the daily tasks and the two layers of awards that their points open. The tasks pay only
 * points, which the tally keeps under 'hallTasks.exp'; the boxes read that count for the day, and
 * both milestone tracks read it for the week. The second track opens with a pack from the mall.
 * Claims, red dots and pages all go through the same claim trackers, so they agree on what is due.
 */
import { HallTaskType } from '@game/common/data/hallTasks';
import { type Award, PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { claims, ClaimStatus, type Goal } from '../../families/claims';
import { diamonds, freezes, lamps, locks } from '../../families/goods';
import { refundRest } from '../../families/refund';
import { type Task, tasks } from '../../families/tasks';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const { attackFish, attackFishTime, pay, sigin } = HallTaskType;

/** The day's tasks. Their `exp` is points. */
const TASKS: (Omit<Task, 'awards'> & { about: string; type: HallTaskType })[] = [
  { name: '每日签到', about: '完成今日签到', type: sigin, measure: 'signIn.days', need: 1, exp: 20 },
  { name: '小试身手', about: '捕获50条鱼', type: attackFish, measure: 'catches', need: 50, exp: 20 },
  { name: '火力全开', about: '开炮1000次', type: attackFish, measure: 'shots', need: 1000, exp: 20 },
  { name: '耐心渔夫', about: '在渔场游玩15分钟', type: attackFishTime, measure: 'minutes', need: 15, exp: 20 },
  { name: '满载而归', about: '捕获300条鱼', type: attackFish, measure: 'catches', need: 300, exp: 30 },
  { name: '逛逛商城', about: '购买任意1件商品', type: pay, measure: 'packs', need: 1, exp: 30 },
];

/**
 * The id equals the points needed, which lets the claim request send its `activity` as the id. The
 * boxes stand at 20, 40, 60, 80 and 100 points, while the day's tasks give 140 together, so the
 * last box doesn't take all of them.
 */
const BOXES = [
  [score(500)],
  [score(1000), locks(1)],
  [diamonds(5), freezes(1)],
  [score(2000), locks(2)],
  [score(3000), diamonds(10)],
].map((awards, index) => ({ id: 20 * (index + 1), need: 20 * (index + 1), awards }));

/**
 * At 140 points a day at most, the last milestone takes five days: four full ones give 560. Both
 * tracks are built from this list, and the pairing of their ids and rows depends on that.
 */
const MILESTONES = [100, 200, 300, 400, 500, 650];
/**
 * Beans and diamonds take turns: 100 points give 2000 beans, 200 give 10 diamonds, 300 give 6000
 * beans.
 */
const ORDINARY = MILESTONES.map((need, i) => ({
  id: need,
  need,
  awards: [i % 2 ? diamonds(10) : score(2000 * (i + 1))],
}));
/**
 * Each milestone gives beans and one thing more: 100 points bring 20,000 beans and 30 diamonds,
 * 200 bring 40,000 and two lamps.
 */
const SEA_KING = MILESTONES.map((need, i) => ({
  id: need,
  need,
  awards: [score(20_000 * (i + 1)), i % 2 ? lamps(2) : diamonds(30)],
}));
const PACK = { cid: 'DJ_haiwang', name: '海王令', price: 300, awards: [score(150_000), locks(10), freezes(10)] };

/**
 * Sums up a whole track for display. The extras count towards the total and, except for beans, are
 * also listed by id as gifts; the levels count from 1.
 */
const columnOf = (track: readonly Goal[], extras: readonly Award[] = []) => ({
  awards: merged([...track.flatMap(({ awards }) => awards), ...extras]),
  gifts: extras.map(({ id }) => id).filter(id => id !== PropId.SCORE),
  levelAward: track.map(({ awards }, index) => ({ levle: index + 1, awards })),
});

/** The day's tasks, whose points open boxes, and add up over the week to milestones. */
export const hallTasks = feature('hallTasks', kit => {
  const { onPlayer, when, world } = kit;
  const pointsIn = (period: 'day' | 'week') => (player: Player) => world.tally.count(player, period, 'hallTasks.exp');
  const hasPack = (player: Player) => world.mall.bought(player, PACK.cid) > 0;

  // The empty awards fill the field that the list above leaves out, since a task here is worth
  // only its points.
  const chores = tasks(kit, { per: 'day', list: TASKS.map(task => ({ ...task, awards: [] })) });
  const boxes = claims(kit, { key: 'boxes', per: 'day', goals: BOXES, progress: pointsIn('day') });
  const ordinary = claims(kit, { key: 'week', per: 'week', goals: ORDINARY, progress: pointsIn('week') });
  const seaKing = claims(kit, {
    key: 'seaKing',
    per: 'week',
    goals: SEA_KING,
    // Without the pack the progress stays at 0, whatever the player has earned. Once he buys it,
    // the whole week's points count at once: with 250 he has already passed the milestones at 100
    // and 200.
    progress: player => (hasPack(player) ? pointsIn('week')(player) : 0),
  });
  const dotsOf = (player: Player) => ({
    dayTaskRp: Number(chores.isDue(player) || boxes.isDue(player)),
    weekTaskRp: Number(ordinary.isDue(player) || seaKing.isDue(player)),
  });

  function claimMilestone(player: Player, id: number): Award[] {
    // Both tracks use the same ids, so one request can collect from both. The check of each track
    // leaves out one already claimed: a player who took the ordinary award and bought the pack
    // later gets just the other.
    const due = [ordinary, seaKing].filter(track =>
      track.rows(player).some(row => row.id === id && row.status === ClaimStatus.CLAIMABLE),
    );
    if (due.length === 0) throw new Refusal(Refusal.NOT_DUE);
    return merged(due.flatMap(track => track.claim(player, id)));
  }

  kit.offer({ ...PACK, limit: { times: 1, per: 'week' } });
  refundRest(kit, {
    per: 'week',
    packs: [{ id: PACK.cid }],
    // Only claimed awards of the pack's own track count as its gains. Those of the ordinary track
    // don't, because they need no pack.
    gainsOf: player =>
      seaKing
        .rows(player)
        .filter(({ status }) => status === ClaimStatus.CLAIMED)
        .flatMap(({ awards }) => awards),
  });
  when('redPoints', (dots, player) => (dots.TASK = Object.values(dotsOf(player)).includes(1)));
  kit.scenario('hallTasks', {
    ...VETERAN,
    about: 'Tasks are done, and one more claim reaches the week’s first milestone',
    arrange(player) {
      // These catches meet both tasks that count fish, the one for 50 and the one for 300.
      world.tally.add(player, 'catches', 300);
      world.tally.add(player, 'shots', 1000);
      world.tally.add(player, 'hallTasks.exp', 50);
    },
  });

  onPlayer(CmdCode.HALL_TASK_MAIN_PAGE, { reply: buildProto.HallTaskMainResp }, ({ player, reply }) =>
    reply(dotsOf(player)),
  );

  onPlayer(CmdCode.HALL_TASK_PAGE, { reply: buildProto.HallTaskPageResp }, ({ player, reply }) =>
    reply({
      userActivity: pointsIn('day')(player),
      actList: boxes.rows(player).map(box => ({ ...box, activity: box.need })),
      taskList: chores.rows(player).map(row => {
        // Row ids count from 1 in the order of TASKS, so id 4 finds the task of 15 minutes at
        // index 3.
        const { about, type } = TASKS[row.id - 1];
        const gameRoom = type === attackFish || type === attackFishTime ? '渔场' : '';
        return { ...row, taskName: row.name, taskDesc: about, taskType: type, activity: row.exp, gameRoom };
      }),
    }),
  );

  onPlayer(CmdCode.HALL_TASK_WEEK_PAGE, { reply: buildProto.HallTaskWeekPageResp }, ({ player, reply }) => {
    // Its rows are matched by index with those of the ordinary track. The awards are shown even
    // without the pack, but their status is then sent as 0.
    const better = seaKing.rows(player);
    reply({
      liBaoId: PACK.cid,
      liBaoDone: Number(hasPack(player)),
      weekActs: pointsIn('week')(player),
      leiJiDesc: '每日任务的活跃度累计一周，每周一0点重置',
      tasks: ordinary.rows(player).map(({ need, status, awards }, index) => ({
        needActs: need,
        status,
        awards,
        haiWangStatus: hasPack(player) ? better[index].status : 0,
        haiWangAwards: better[index].awards,
      })),
      ptView: columnOf(ORDINARY),
      zzView: columnOf(SEA_KING, PACK.awards),
    });
  });

  const taskMessages = { request: buildProto.HallTaskAwardReq, reply: buildProto.HallTaskAwardResp };
  onPlayer(CmdCode.HALL_TASK_TASK_AWARD, taskMessages, ({ player, request, reply }) => {
    chores.claim(player, request.taskId);
    reply(request);
  });

  const boxMessages = { request: buildProto.HallTaskActAwardReq, reply: buildProto.HallTaskActAwardResp };
  onPlayer(CmdCode.HALL_TASK_ACTIVITY_AWARD, boxMessages, ({ player, request: { activity, isWeek }, reply }) => {
    // In both cases `activity` is the id of the goal, since ids and needed points are equal;
    // `isWeek` decides between a milestone and a box.
    const awards = isWeek ? claimMilestone(player, activity) : boxes.claim(player, activity);
    // The score is read after the claim, so that the reply carries the balance as the claim left
    // it.
    reply({ awards, userScore: player.wallet.score });
  });
});
