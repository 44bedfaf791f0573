/*
 * Joins the mecha campaign's separate systems (work, workshop, hunt, tasks, pass, packs and
 * ranking) into one feature and answers the client's pages. Catches and damage to monsters both
 * add to the tally `mecha.points`, which feeds the weekly board, the status page and one of the
 * tasks. Requests that change something arrive through a single command, whose `opt` picks a
 * function from the merged `operations` table. Tasks and ranking run by the week, the pass by the
 * month and the packs by the day.
 */
import { PASS_BEANS } from '@game/common/data/mecha';
import { score } from '@game/common/data/props';
import { secondsToMonday } from '@game/common/days';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { byWorth } from '../../families/Drops';
import { brassMissiles, diamonds, goldMissiles, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { pass } from '../../families/pass';
import { playRank, roomPlay } from '../../families/roomPlay';
import { stones } from '../../families/stars';
import { tasks } from '../../families/tasks';
import { feature, Refusal } from '../../feature';
import { worthOfHaul } from '../../room/Haul';
import { employment } from './mecha/employment';
import { factory } from './mecha/factory';
import { cores, fuel, MECHA_ROOM, MECHAS, Operation, type Operations, parts } from './mecha/goods';
import { hunt } from './mecha/hunt';
import { VETERAN } from '../../scenarios/Scenario';

const { RED_MECHA, BLUE_MECHA, YELLOW_MECHA } = FISHNAMETYPE;
const BOSSES = [RED_MECHA, BLUE_MECHA, YELLOW_MECHA];
/**
 * Limits tasks and drops to catches in the campaign's own room.
 */
const rooms = [MECHA_ROOM.serverId];

const RULE = [
  '在机甲霸主渔场捕鱼可获得机甲燃料和机甲零件，捕获机甲BOSS必得大量燃料。',
  '消耗燃料让机甲沿路行进，抵达终点即可攻击怪兽；消耗歼灭核心可一击歼灭怪兽。',
  '攻击怪兽可获得幸运豆和积分，歼灭怪兽另有赏金；怪兽逃离时，按已造成的伤害补发部分赏金。',
  '雇佣机甲外出工作，完工后领取报酬。',
  '消耗零件激活和升级机甲，攻击随等级提升。三台机甲都达到3级后可合体为三核霸主炮台。',
  '任务和排行每周一重置，排行奖励通过邮件发放，通行证每月1日重置。',
]
  .map((line, index) => `${index + 1}. ${line}`)
  .join('<br/>');

const PACKS = [
  { id: 90101, name: '燃料礼包', price: 10, limit: 3, awards: [score(10_000), fuel(5)] },
  { id: 90102, name: '零件礼包', price: 60, limit: 3, awards: [score(60_000), parts(20)] },
  { id: 90103, name: '远征礼包', price: 120, limit: 2, awards: [score(120_000), fuel(30), parts(30)] },
  { id: 90104, name: '霸主礼包', price: 300, limit: 1, awards: [score(300_000), fuel(60), parts(80), cores(3)] },
];

const PASS_PACK = { id: 90105, name: '机甲通行证', price: 300, awards: [score(PASS_BEANS), fuel(20)] };
/**
 * Every fifth level gives a missile; the others cycle through four awards by the remainder. Level
 * 6 leaves 2 and gives parts, level 7 leaves 3 and gives diamonds.
 */
const freeAt = (level: number) => [
  level % 5 ? [score(3000), fuel(3), parts(4), diamonds(5)][level % 4] : brassMissiles(1),
];
/**
 * The same pattern with three awards: level 7 leaves 1 and gives fuel, level 10 gives the
 * missiles.
 */
const paidAt = (level: number) => [level % 5 ? [score(15_000), fuel(10), parts(12)][level % 3] : silverMissiles(2)];

/** The mecha campaign, which is played from its own room. Its parts lie in `server/features/campaigns/mecha/`. */
export const mecha = feature('mecha', kit => {
  const { world, onPlayer, when, state } = kit;
  const { tally } = world;
  // 0 means that no mecha has been chosen yet, and `CHOOSE` relies on that. The choice has no
  // period, unlike the points.
  const choiceOf = state(() => ({ mecha: 0 }), { key: 'choice' });
  const mechaOf = (player: Player) => choiceOf(player).mecha;
  // Counted for the current week, so the status page and the ranking start afresh together.
  const pointsOf = (player: Player) => tally.count(player, 'week', 'mecha.points');
  const statusOf = (player: Player) => ({ mechaId: mechaOf(player), rank: pointsOf(player) });
  const plays = roomPlay(kit, '机');

  const works = employment(kit);
  const workshop = factory(kit);
  // The hunt gets functions instead of values, so it can ask for the player's present mecha and
  // strength at any time. Damage it reports is added to the points one for one.
  const battle = hunt(kit, {
    mechaOf,
    strengthOf: workshop.strengthOf,
    onDamage: (player, damage) => tally.add(player, 'mecha.points', damage),
  });
  // Each `measure` names a tally. The points task thus advances with both catches and monster
  // damage, without any code of its own. The whole list is worth 900 experience a week.
  const chores = tasks(kit, {
    per: 'week',
    list: [
      { name: '在机甲霸主渔场捕获100条鱼', measure: 'catches', rooms, need: 100, awards: [fuel(5)], exp: 100 },
      {
        name: '在机甲霸主渔场捕获500条鱼',
        measure: 'catches',
        rooms,
        need: 500,
        awards: [fuel(10), parts(5)],
        exp: 150,
      },
      { name: '在机甲霸主渔场游玩30分钟', measure: 'minutes', rooms, need: 30, awards: [parts(10)], exp: 100 },
      { name: '捕获1台机甲BOSS', measure: 'catches', kinds: BOSSES, need: 1, awards: [cores(1)], exp: 150 },
      { name: '机甲行进10次', measure: 'mecha.runs', need: 10, awards: [score(5000), fuel(3)], exp: 100 },
      { name: '雇佣机甲5次', measure: 'mecha.hires', need: 5, awards: [score(10_000), parts(5)], exp: 100 },
      { name: '获得5000机甲积分', measure: 'mecha.points', need: 5000, awards: [diamonds(30), cores(1)], exp: 200 },
    ],
  });
  // The month's pass may end in the middle of a week. Tasks that are done by then count for it.
  mailLeftovers(kit, 'month', chores.takeAll);
  // Two lines of awards run over the same 20 levels: a free one, and one tied to `PASS_PACK`.
  // Progress is read from the month's tally, so nothing has to be reset here.
  const track = pass(kit, {
    per: 'month',
    levels: 20,
    expPerLevel: 150,
    exp: player => tally.count(player, 'month', 'mecha.exp'),
    lines: [{ awardsAt: freeAt }, { awardsAt: paidAt, pack: PASS_PACK }],
  });
  const shelf = packs(kit, { per: 'day', list: PACKS });
  // Places are given by the last one they cover: places 2 and 3 share the second row, 4 to 10 the
  // third and 11 to 30 the fourth.
  const board = playRank(kit, {
    title: '机甲霸主',
    per: 'week',
    measure: pointsOf,
    rivals: { count: 40, best: 60_000, least: 800 },
    prizes: [
      [1, goldMissiles(1), score(300_000)],
      [3, silverMissiles(2), score(150_000)],
      [10, silverMissiles(1), score(50_000)],
      [30, brassMissiles(1), score(10_000)],
    ],
  });
  const untilMonday = () => secondsToMonday(world.clock.now());

  world.rooms.open({ ...MECHA_ROOM, waves: { bosses: BOSSES } });
  when('configure', config => Object.assign(config, { feature_mecha: 1, feature_mechafit: 1 }));
  // Ordinary catches drop fuel or parts by a chance that depends on the fish's worth, while a boss
  // drops ten fuel with a chance of 1.
  kit.drop(
    { rooms, chance: byWorth(0.002), awards: [fuel(1)] },
    { rooms, chance: byWorth(0.001), awards: [parts(1)] },
    { rooms, kinds: BOSSES, chance: 1, awards: [fuel(10)] },
  );
  when('caught', (seat, haul) => {
    if (!plays(seat)) return;
    // The points are added before the push, so that the status sent includes this catch.
    tally.add(seat.player, 'mecha.points', worthOfHaul(haul));
    seat.push(CmdCode.MECHA_MAIN_PAGE, buildProto.MechaMainPageRes, statusOf(seat.player));
  });

  onPlayer(CmdCode.MECHA_ROOM_INFO, { reply: buildProto.MechaRoomInfoResp }, ({ player, reply }) =>
    reply({ score: world.rooms.scoreAsked(player, MECHA_ROOM), serverId: MECHA_ROOM.serverId }),
  );
  onPlayer(CmdCode.MECHA_MAIN_PAGE, { reply: buildProto.MechaMainPageRes }, ({ player, reply }) =>
    reply(statusOf(player)),
  );
  onPlayer(CmdCode.MECHA_RULE, { reply: buildProto.MechaRuleRes }, ({ reply }) => reply({ rule: RULE }));
  onPlayer(CmdCode.MECHA_RP, { reply: buildProto.MechaRpRes }, ({ player, reply }) => {
    // The client gets bare numbers without names, so the position alone says which tab is meant.
    // The two `false` entries must stay, or the later tabs would move up.
    const tabs = [
      battle.isDue(player),
      chores.isDue(player) || track.isDue(player),
      false,
      works.isDue(player),
      false,
      workshop.isDue(player),
    ];
    reply({ remainSeconds: untilMonday(), rp: tabs.map(Number) });
  });
  onPlayer(CmdCode.MECHA_TASK_PAGE, { reply: buildProto.MechaTaskPageRes }, ({ player, reply }) =>
    reply({ task: chores.rows(player).map(row => ({ taskItem: row, exp: row.exp })), txzRp: track.isDue(player) }),
  );
  onPlayer(CmdCode.MECHA_TOKEN_PAGE, { reply: buildProto.MechaTokenPageResp }, ({ player, reply }) =>
    reply({ txz: track.info(player), libaoId: PASS_PACK.id }),
  );
  onPlayer(CmdCode.MECHA_LIBAO_PAGE, { reply: buildProto.MechaLibaoPageRes }, ({ player, reply }) =>
    reply({ libao: shelf.rows(player) }),
  );
  onPlayer(CmdCode.MECHA_RANK_PAGE, { reply: buildProto.ActRankPage }, ({ player, reply }) => {
    const { rows, own } = board.page(player);
    // Copies `value` into `points` for the listed rows and the player's own alike.
    const withPoints = (row: typeof own) => ({ ...row, points: row.value });
    reply({ rankList: rows.map(withPoints), myRank: withPoints(own), remainSeconds: untilMonday() });
  });

  // The parts' tables are spread into one, where a later entry would replace an earlier one with
  // the same key. Each `Operation` must therefore be handled in one place only.
  const operations: Operations = {
    ...battle.operations,
    ...works.operations,
    ...workshop.operations,
    [Operation.CLAIM_TASK]: chores.claim,
    // Wrapped so that the request's `params`, which each operation receives, don't reach
    // `track.claim`.
    [Operation.CLAIM_PASS]: player => track.claim(player),
    // A choice is final: any stored id other than 0 refuses a second one. The id is checked first,
    // since it comes from the client. The empty list says that no awards are due.
    [Operation.CHOOSE](player, id) {
      if (!MECHAS.includes(id)) throw new Refusal('机甲不存在');
      if (mechaOf(player)) throw new Refusal('您已选择过机甲');
      choiceOf(player).mecha = id;
      return [];
    },
  };
  const operation = { request: buildProto.MechaOptReq, reply: buildProto.MechaOptRes };
  onPlayer(CmdCode.MECHA_OPT, operation, ({ player, request: { opt, params }, reply }) => {
    // `opt` comes from the client and may match no entry, so it is checked before the call.
    const operate = operations[opt];
    if (!operate) throw new Refusal(Refusal.INVALID);
    // The operation runs while the reply is being built. If it throws a refusal, this reply is not
    // sent.
    reply({ opt, params, awards: operate(player, params) });
  });

  const supplies = [fuel(30), cores(3), parts(300), stones(50)];
  kit.scenario('mechaChoice', {
    ...VETERAN,
    about: 'In 机甲霸主 (room list of 经典捕鱼) a mecha is still to be chosen',
    props: supplies,
  });
  kit.scenario('mecha', {
    ...VETERAN,
    about:
      'In 机甲霸主 (room list of 经典捕鱼) the campaign is under way, and the mechas are one level short of joining',
    props: supplies,
    // Sets the mechas to level 2, as joining asks for level 3 of all three. The choice is written
    // directly, without passing through `CHOOSE`.
    arrange(player) {
      choiceOf(player).mecha = 1;
      workshop.setLevels(player, 2);
    },
  });
  kit.cue('finish the mechas’ work', works.finish);
  kit.cue('let the mechas’ monster escape', battle.letEscape);
});
