/*
 * Runs editions of a stage game in which claimed tasks give love, and enough love passes a stage.
 * The world's tally supplies the counts, `progressOf` keeps a player's stage, love and claims, and
 * `takeTask` moves them on. Claims by command and leftovers sent by mail both go through `dueTask`
 * and `takeTask`, so they follow the same rules and differ in how the awards are delivered.
 * Passing the last stage makes the clear awards due. Taking them ends the stages' icon for the
 * run, while the packs have an icon that ends separately.
 */
import { type Award, score } from '@game/common/data/props';
import {
  AiShenLvTaskEnum as Status,
  ALL_PASSED,
  ClaimOutcome,
  FinalState,
  StageMark,
  STAGES,
  WORSHIP_COMMANDS,
  type WorshipCommands,
} from '@game/common/data/worship';
import { quarry, speciesOf } from '@game/common/fish/species';
import { buildProto } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../accounts/Player';
import type { Activity } from '../../calendar/Occasion';
import type { Measure } from '../../calendar/Tally';
import {
  brassMissiles,
  chests,
  diamonds,
  discountOf,
  freezes,
  goldMissiles,
  lamps,
  lasers,
  locks,
  silverMissiles,
} from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { feature, type Kit, Refusal } from '../../feature';
import { pricesFor } from '../../families/prices';
import { declareTribute } from '../../families/worshipTribute';

/**
 * The love that passes a stage. Its five tasks offer 40 + 30 + 20 + 20 + 30 = 140, so a player can
 * pass without claiming them all.
 */
const NEED = 100;
/**
 * The type of the further activity that is declared for an edition without a `final` command.
 */
const MAIN_VIEW = 402;

interface Edition {
  type: number;
  name: string;
  commands: WorshipCommands;
  /** The kinds of fish that guard the stages. */
  bosses: number[];
  /** The ordinary fish that the tasks ask for. */
  quarry: number;
  skill(count: number): Award;
}

const EDITIONS: Edition[] = [
  {
    type: 403,
    name: '爱神闯关',
    commands: WORSHIP_COMMANDS[402],
    bosses: [23, 184, 185, 114, 212, 112],
    quarry: 3,
    skill: locks,
  },
  {
    type: 414,
    name: '冰火女皇',
    commands: WORSHIP_COMMANDS[414],
    bosses: [139, 194, 181, 182, 210, 168],
    quarry: 8,
    skill: freezes,
  },
  {
    type: 434,
    name: '骑士闯关',
    commands: WORSHIP_COMMANDS[434],
    bosses: [149, 156, 187, 197, 151, 150],
    quarry: 10,
    skill: lasers,
  },
  {
    type: 436,
    name: '爱神之泉',
    commands: WORSHIP_COMMANDS[436],
    bosses: [190, 191, 193, 113, 76, 192],
    quarry: 6,
    skill: lamps,
  },
  {
    type: 438,
    name: '双剑试炼',
    commands: WORSHIP_COMMANDS[438],
    bosses: [134, 158, 157, 221, 222, 219],
    quarry: 11,
    skill: lasers,
  },
];

interface Task {
  taskId: number;
  name: string;
  /** A lifelong task counts through the whole run and pays once. The others count and pay by the day. */
  lifelong: boolean;
  measure: Measure;
  /**
   * Absent where the count isn't limited to certain kinds. `rowOf` hands the whole task to
   * `tally.count` as the filter.
   */
  kinds?: number[];
  needCount: number;
  energy: number;
}

/** The tasks of a stage. Their counts go on from the earlier stages, so the needs add up. */
function tasksOf(edition: Edition, stage: number): Task[] {
  // Stage 3 gives 1 + 2 + 3 = 6, so its lifelong tasks need 360 fish and 18 of the quarry in
  // total. The daily ones start afresh and need 900 shots and 120 fish.
  const sum = (stage * (stage + 1)) / 2;
  const { words, kinds } = quarry(3 * sum, edition.quarry);
  const tasks: Omit<Task, 'taskId'>[] = [
    { name: `累计捕获${60 * sum}条鱼`, lifelong: true, measure: 'catches', needCount: 60 * sum, energy: 40 },
    {
      name: `累计捕获${words}`,
      lifelong: true,
      measure: 'catches',
      kinds,
      needCount: 3 * sum,
      energy: 30,
    },
    { name: `今日开炮${300 * stage}次`, lifelong: false, measure: 'shots', needCount: 300 * stage, energy: 20 },
    { name: `今日捕获${40 * stage}条鱼`, lifelong: false, measure: 'catches', needCount: 40 * stage, energy: 20 },
    { name: `累计购买${stage}个礼包`, lifelong: true, measure: 'packs', needCount: stage, energy: 30 },
  ];
  // Stage 3 gets the ids 30 to 34. Claims are stored by id alone, so ids must not repeat between
  // stages, which holds for up to ten tasks each.
  return tasks.map((task, index) => ({ ...task, taskId: 10 * stage + index }));
}

/**
 * Each `key` is the love at which its awards are paid. The skill count grows every second stage: 2
 * for stages 1 and 2, 3 for 3 and 4, 4 for 5 and 6.
 */
const passAwardsOf = ({ skill }: Edition, stage: number) => [
  { key: 30, awards: [skill(1 + Math.ceil(stage / 2))] },
  { key: 60, awards: [diamonds(3 * stage)] },
  { key: NEED, awards: [score(4000 * stage)] },
];

const clearAwardsOf = ({ skill }: Edition) => [goldMissiles(1), chests(2), skill(10)];

/**
 * The order matters: `declareEdition` treats the last pack, at index 2, as the dearest. For type
 * 403 its `cid` is `DJ_40402`.
 */
const packsOf = ({ type, name, skill }: Edition) =>
  [
    { price: 60, awards: [brassMissiles(2), score(60_000), skill(3)] },
    { price: 300, awards: [silverMissiles(2), score(300_000), skill(10), diamonds(30)] },
    { price: 980, awards: [goldMissiles(3), score(1_000_000), skill(30), diamonds(100)] },
  ].map((pack, index) => ({ ...pack, cid: `DJ_${type + 1}0${index}`, name: `${name}礼包` }));

/** One icon for the stages until the clear awards are taken, and one for the packs until the dearest is bought. */
function declareIcons(kit: Kit, edition: Edition) {
  const { type, name } = edition;
  // Holds, for each icon, the first day of the run in which the player finished with it.
  const endedOf = kit.state(() => ({}) as Record<number, number | undefined>, { key: 'ended' });
  const firstDay = (): number | undefined => stages.runOf()?.firstDay;
  // A stored day hides the icon during that run only, because the next run has another first day.
  // Nothing has to be reset between runs.
  const goesOn = (icon: number) => (player: Player) => endedOf(player)[icon] !== firstDay();
  const scenario = { activities: [type, type + 1, ...(edition.commands.final ? [] : [MAIN_VIEW])] };

  const stages: Activity = kit.activity({
    type,
    name,
    runs: 'headline',
    side: 'right',
    extroinfo: () => '新,百,千,万',
    isFor: goesOn(type),
    scenario,
  });
  const gifts = kit.activity({
    type: type + 1,
    name: `${name}礼包`,
    side: 'right',
    // A player who has finished his stages can still buy the packs.
    runs: () => stages.runOf(),
    isFor: goesOn(type + 1),
    scenario,
  });
  return { stages, gifts, scenario, end: (player: Player, icon: number) => (endedOf(player)[icon] = firstDay()) };
}

function declareEdition(owner: Kit, edition: Edition): void {
  const { type, commands } = edition;
  const { stages, gifts, scenario, end } = declareIcons(owner, edition);
  const kit = owner.during(stages);
  const { onPlayer, state, world } = kit;
  /** The player's progress. After the last stage, `stage` is 7. `claimed` holds the day of each claim. */
  const progressOf = state(() => ({ stage: 1, love: 0, claimed: {} as Record<number, number | undefined> }));

  // A lifelong task stays claimed for good, while a daily one can be claimed again once the day
  // differs from the stored one. Being claimed outranks being over, and only tasks of the current
  // stage can be due. For example, task 22 needs 600 shots: after 650 the count shows 600 and the
  // task is due.
  function rowOf(player: Player, task: Task, stage: number) {
    const { stage: current, claimed } = progressOf(player);
    const { taskId, lifelong, measure, needCount } = task;
    const doneCount = Math.min(needCount, world.tally.count(player, lifelong ? stages : 'day', measure, task));
    const isClaimed = lifelong ? taskId in claimed : claimed[taskId] === world.today();
    const open = stage === current && doneCount >= needCount ? Status.CAN_SIGN : Status.UN_SING;
    return {
      ...task,
      task: { ...task, doneCount, status: isClaimed ? Status.ALREADY_SIGN : stage < current ? Status.OVER : open },
    };
  }

  // `markOf` looks at the first row alone, so it relies on `CAN_SIGN` sorting ahead of the other
  // statuses.
  const rowsOf = (player: Player, stage: number) =>
    tasksOf(edition, stage)
      .map(task => rowOf(player, task, stage))
      .sort((a, b) => a.task.status - b.task.status);

  function markOf(player: Player, stage: number): number {
    if (stage > progressOf(player).stage) return StageMark.locked;
    return rowsOf(player, stage)[0].task.status === Status.CAN_SIGN ? StageMark.due : StageMark.open;
  }

  // Ends the icon and returns the awards without paying them. `payClear` puts them in the wallet,
  // while the leftovers go out by mail, so a caller must use one way or the other.
  function clear(player: Player): Award[] {
    end(player, type);
    return clearAwardsOf(edition);
  }

  function payClear(player: Player): Award[] {
    const awards = clear(player);
    player.wallet.give(...awards);
    return awards;
  }

  // Past the last stage there are no tasks to look up, hence the early `undefined`. The rows are
  // computed afresh on each call, so a claim shows in the next one.
  const dueTask = (player: Player, isMeant: (task: Task) => boolean) =>
    progressOf(player).stage > STAGES
      ? undefined
      : rowsOf(player, progressOf(player).stage).find(row => row.task.status === Status.CAN_SIGN && isMeant(row));

  /** Claims a task, whose love may pass the stage. Returns the awards that it reaches. */
  function takeTask(player: Player, { taskId, energy }: Task): Award[] {
    // Expects a task from `dueTask` and checks nothing itself. Going from 50 to 90 love pays the
    // awards at 60. A further 20 reaches 110, which pays those at 100 and passes the stage; the 10
    // left over are dropped. `stage` and `love` are copied first, because the awards belong to the
    // stage before the change.
    const progress = progressOf(player);
    const { stage, love } = progress;
    const reached = love + energy;
    progress.claimed[taskId] = world.today();
    Object.assign(progress, reached < NEED ? { love: reached } : { stage: stage + 1, love: 0 });
    return passAwardsOf(edition, stage).flatMap(({ key, awards }) => (love < key && key <= reached ? awards : []));
  }

  function takeTasks(player: Player, isMeant: (task: Task) => boolean): Award[] {
    const awards: Award[] = [];
    // Looks again after each claim, since passing a stage replaces the tasks, and those of the
    // next stage may be due already. It ends because a taken task is no longer due.
    for (let task = dueTask(player, isMeant); task; task = dueTask(player, isMeant))
      awards.push(...takeTask(player, task));
    return awards;
  }

  const leftClear = (player: Player) => (progressOf(player).stage > STAGES ? clear(player) : []);

  // The tasks must be taken before `leftClear` is asked, as they may pass the last stage. Lifelong
  // tasks are left out here because their counts don't end with the day.
  mailLeftovers(kit, 'day', player => [
    ...takeTasks(player, ({ lifelong }) => !lifelong),
    // Where the page has a button for the clear awards, the player can still press it on the next day.
    ...(commands.final ? [] : leftClear(player)),
  ]);
  // Takes tasks of both sorts, and the clear awards even where the page has a button for them.
  mailLeftovers(kit, undefined, player => [...takeTasks(player, () => true), ...leftClear(player)]);

  onPlayer(commands.page, { reply: buildProto.ChallengePageResp }, ({ player, reply }) => {
    // This is 7 after the last stage, so `curIndex` is held at 6 and `finalState` tells the
    // difference.
    const { stage } = progressOf(player);
    reply({
      curIndex: Math.min(stage, STAGES),
      awards: clearAwardsOf(edition),
      rpList: range(1, STAGES).map(each => markOf(player, each)),
      finalState: stage > STAGES ? FinalState.due : FinalState.unearned,
    });
  });

  const info = { request: buildProto.ChallengeInfoReq, reply: buildProto.ChallengeInfoResp };
  onPlayer(commands.info, info, ({ player, request: { index }, reply }) => {
    // Keeps the index within the stages, since it picks the boss below.
    if (index < 1 || index > STAGES) throw new Refusal('没有这个关卡');
    const { stage, love } = progressOf(player);
    // A passed stage shows full love and a later one none. With 70 love in the current stage, the
    // awards at 30 and 60 get the state 1 and those at 100 get 0.
    const schedule = index < stage ? NEED : index === stage ? love : 0;
    const { kind, name, worth } = speciesOf(edition.bosses[index - 1]);
    reply({
      bossId: `fish${kind}`,
      bossName: name,
      bossRate: worth,
      awards: passAwardsOf(edition, index).map(award => ({ ...award, awardState: Number(award.key <= schedule) })),
      need: NEED,
      schedule,
      taskList: rowsOf(player, index),
      rp: markOf(player, index),
    });
  });

  const claim = { request: buildProto.ChallengeTaskReq, reply: buildProto.ChallengeTaskResp };
  onPlayer(commands.task, claim, ({ player, request: { taskId }, reply }) => {
    // Copied before the claim, because `takeTask` changes the progress. Comparing the two
    // afterwards shows whether the stage was passed.
    const { stage } = progressOf(player);
    const row = dueTask(player, task => task.taskId === taskId);
    // The packs' page is gone once the dearest is bought, so the reply mustn't lead there.
    if (!row && !gifts.isOpen(player)) throw new Refusal('这个任务现在不能领取');
    if (!row) return reply({ state: ClaimOutcome.refused, tips: '这个任务现在不能领取，看看闯关礼包吗？' });
    const awards = takeTask(player, row);
    player.wallet.give(...awards);
    if (progressOf(player).stage === stage) return reply({ state: ClaimOutcome.loved, index: stage, awards });

    // Without a `final` command the clear awards are paid together with the last stage. Otherwise
    // they wait for the player to ask.
    const finalAwards = stage === STAGES && !commands.final ? payClear(player) : [];
    reply({ state: ClaimOutcome.passed, index: stage === STAGES ? ALL_PASSED : stage + 1, awards, finalAwards });
  });

  if (commands.final) {
    onPlayer(commands.final, { reply: buildProto.FinalAwardResp }, ({ player, reply }) => {
      if (progressOf(player).stage <= STAGES) throw new Refusal('通过全部关卡后即可领取');
      reply({ awards: payClear(player) });
    });
  } else {
    // Follows the run of the stages, so the two begin and end together.
    const runs = () => stages.runOf();
    declareTribute(owner.during(owner.activity({ type: MAIN_VIEW, name: '爱神降临', side: 'right', runs, scenario })));
  }

  const packs = packsOf(edition);
  const shop = owner.during(gifts);
  shop.offer(
    ...packs.map(pack => ({
      ...pack,
      limit: { times: 1, per: gifts },
      // Compares by identity, so `packs` must be built once and shared. Buying the dearest ends
      // the packs' icon even if the cheaper ones are still unbought.
      onBought: (player: Player) => pack === packs[2] && end(player, type + 1),
    })),
  );
  shop.onPlayer(commands.gift, { reply: buildProto.AiShenLibaoResp }, ({ player, reply }) => {
    const libao = packs.map((pack, index) => {
      const { oldPrice, fanLi } = discountOf(pack);
      return {
        libaoId: pack.cid,
        oldPrice: pricesFor(world, player).amount(oldPrice),
        chaozhi: fanLi,
        special: index < 2 ? [pack.awards[0].id] : [],
        state: world.mall.bought(player, pack.cid),
      };
    });
    reply({ libao });
  });

  // Hangs on `owner`, not on the kit of the stages, so it has to check for itself that they are
  // open.
  owner.when('redPoints', (dots, player) => {
    if (!stages.isOpen(player)) return;
    const { stage } = progressOf(player);
    // Testing for a finished last stage first keeps `markOf` from being asked about a stage 7. The
    // dot then stands for the clear awards.
    dots[`ACT_${type}`] = stage > STAGES || markOf(player, stage) === StageMark.due;
  });

  owner.cue(
    `finish the tasks of ${edition.name}`,
    (player, stage) => {
      // Makes the tasks due but claims none. The needs already include the earlier stages, so
      // adding them in full is enough after a leap. Earlier claims are kept, so leaping back
      // doesn't reopen lifelong tasks.
      const progress = progressOf(player);
      if (stage) Object.assign(progress, { stage: Math.min(stage, STAGES), love: 0 });
      for (const { measure, needCount, kinds } of tasksOf(edition, progress.stage)) {
        world.tally.add(player, measure, needCount, { kind: kinds?.[0] });
      }
    },
    'The stage to leap to',
  );
}

/** Five editions of six stages, each passed by the love that its tasks give. */
export const [activity403, activity414, activity434, activity436, activity438] = EDITIONS.map(edition =>
  feature(`activity${edition.type}`, kit => declareEdition(kit, edition)),
);
