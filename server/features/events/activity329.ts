/*
 * Rewards a player in three ways during one run, for days of login, for finished tasks and for
 * spent tickets, and sells gift packs beside them. Each way has its own page and its own keeper of
 * progress and claims, while a single award command serves all three and picks the keeper by the
 * request's tag. The tally supplies the progress counts, limited to this run. A home page command
 * collects the dots and the time left, and is the one part that answers when the event is closed.
 */
import { ALL_DAYS, Claim } from '@game/common/data/activity329';
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { claims, ClaimStatus } from '../../families/claims';
import { event } from '../../families/event';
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
import { loginDays } from '../../families/loginDays';
import { packs } from '../../families/packs';
import { pricesFor } from '../../families/prices';
import { tasks } from '../../families/tasks';

/** There are fewer gifts than the run has days, so a player may miss a day. */
const DAYS = [
  [score(5000), locks(2)],
  [score(8000), freezes(3), diamonds(5)],
  [score(10_000), lamps(2), diamonds(8)],
  [score(15_000), locks(5), freezes(5), lasers(1)],
  [score(20_000), diamonds(15), lamps(3), chests(1)],
];
const FINAL_BOX = [score(50_000), silverMissiles(1), diamonds(30)];

/** One command claims tasks and boxes by number, so the tasks' numbers begin above those of the boxes. */
const FIRST_TASK = 101;
/**
 * The need is a number of finished tasks. There are ten tasks, so the last box can be reached with
 * one unfinished.
 */
const BOXES = [
  { need: 3, awards: [score(10_000), diamonds(10)] },
  { need: 6, awards: [score(20_000), brassMissiles(1), lamps(3)] },
  { need: 9, awards: [score(30_000), silverMissiles(1), chests(1)] },
];

/** The steps by spent tickets. Each returns about a tenth of them. */
const STEPS = [
  { need: 100, awards: [score(10_000)] },
  { need: 300, awards: [score(12_000), diamonds(20)] },
  { need: 800, awards: [score(30_000), diamonds(50)] },
  { need: 2000, awards: [score(60_000), silverMissiles(2), chests(6)] },
  { need: 5000, awards: [score(150_000), goldMissiles(2), diamonds(175)] },
];

const PACKS = [
  { id: 32901, name: '一重豪礼', price: 60, limit: 3, awards: [score(60_000), diamonds(35), locks(20), lamps(12)] },
  { id: 32902, name: '二重豪礼', price: 180, limit: 2, awards: [score(180_000), brassMissiles(6), diamonds(225)] },
  {
    id: 32903,
    name: '三重豪礼',
    price: 480,
    limit: 1,
    awards: [score(480_000), goldMissiles(4), silverMissiles(4), diamonds(200), chests(8)],
  },
];

/** The triple gift: it pays for logins, for tasks and for spent tickets. */
export const activity329 = event(
  {
    type: 329,
    name: '三重豪礼',
    runs: 'headline',
    side: 'right',
    greets: true,
    overText: '该活动已结束!',
  },
  (kit, owner) => {
    const { tally, mall } = kit.world;

    const logins = loginDays(kit, DAYS);
    // Opens after as many login days as DAYS has entries, now five. It counts days in the tally
    // and doesn't ask whether the daily gifts were claimed.
    const finalBox = claims(kit, {
      key: 'finalBox',
      goals: [{ id: 0, need: DAYS.length, awards: FINAL_BOX }],
      progress: player => tally.count(player, kit.occasion, 'loginDays'),
    });
    kit.page(CmdCode.SAN_CHONG_LI_LIAN_DENG_PAGE, buildProto.SanChongLiLianDengPageResp, player => ({
      itemList: logins.rows(player),
      finalAward: finalBox.rows(player)[0],
    }));

    // Numbers start at 101 in the order of this list, so moving a task changes the number by which
    // it is claimed.
    const chores = tasks(kit, {
      firstId: FIRST_TASK,
      list: [
        { name: '累计登录2天', measure: 'loginDays', need: 2, awards: [score(5000), diamonds(5)] },
        { name: '累计捕获100条鱼', measure: 'catches', need: 100, awards: [score(5000), locks(2)] },
        { name: '累计捕获500条鱼', measure: 'catches', need: 500, awards: [score(10_000), diamonds(8)] },
        { name: '累计捕获2000条鱼', measure: 'catches', need: 2000, awards: [score(20_000), lamps(3)] },
        { name: '累计开炮1000次', measure: 'shots', need: 1000, awards: [score(5000), freezes(2)] },
        { name: '累计开炮8000次', measure: 'shots', need: 8000, awards: [score(15_000), brassMissiles(1)] },
        { name: '在渔场游玩30分钟', measure: 'minutes', need: 30, awards: [score(5000), diamonds(5)] },
        { name: '在渔场游玩120分钟', measure: 'minutes', need: 120, awards: [score(15_000), diamonds(15)] },
        { name: '累计登录5天', measure: 'loginDays', need: 5, awards: [score(15_000), chests(1)] },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [score(10_000), lasers(1)] },
      ],
    });
    // Counts tasks that are finished, whether or not their awards were claimed. A player can thus
    // open a box before collecting from the tasks behind it.
    const doneTasks = (player: Player) =>
      chores.rows(player).filter(({ status }) => status !== ClaimStatus.UNFINISHED).length;
    // A box takes its need as its id, so the boxes are claimed as 3, 6 and 9. These must stay
    // below FIRST_TASK, and no two boxes may have the same need.
    const boxes = claims(kit, {
      key: 'boxes',
      goals: BOXES.map(box => ({ ...box, id: box.need })),
      progress: doneTasks,
    });
    // The boxes' need goes out under the name tasks, the field that this page's message has for
    // it.
    kit.page(CmdCode.SAN_CHONG_LI_TASK_PAGE, buildProto.SanChongLiTaskPageResp, player => ({
      taskList: chores.rows(player),
      doneTasks: doneTasks(player),
      leiJiList: boxes.rows(player).map(({ need, ...box }) => ({ ...box, tasks: need })),
    }));

    // Counts tickets alone, and just those spent during this run.
    const costTickets = (player: Player) => tally.count(player, kit.occasion, 'spent', { kinds: [PropId.TICKET] });
    // The ids are the needs, 100 to 5000, and may equal the number of a task. That does no harm,
    // because the tag selects the keeper before the id is looked at.
    const rebates = claims(kit, {
      key: 'rebates',
      goals: STEPS.map(step => ({ ...step, id: step.need })),
      progress: costTickets,
    });
    kit.page(CmdCode.SAN_CHONG_LI_FAN_LI_PAGE, buildProto.SanChongLiFanLiPageResp, player => ({
      costTickets: costTickets(player),
      itemList: rebates.rows(player).map(({ need, ...step }) => ({ ...step, tickets: need })),
    }));

    packs(kit, { list: PACKS });
    kit.page(CmdCode.SAN_CHONG_LI_LIBAO_PAGE, buildProto.SanChongLiLibaoPageResp, player => ({
      libaoList: PACKS.map(pack => {
        // The page sends the old price, put into the player's own kind of prices, and the discount
        // in a field of its own. The limit it sends is what this player may still buy, not the
        // pack's full limit.
        const { oldPrice, discount } = discountOf(pack);
        return {
          libaoId: `${pack.id}`,
          price: pricesFor(kit.world, player).amount(oldPrice),
          limit: mall.left(player, `${pack.id}`),
          discount,
        };
      }),
    }));

    // The request is read as a tag and an id. The tag selects one of the entries below, the id
    // goes to its claim, and the awards return under the same tag.
    kit.options(
      CmdCode.SAN_CHONG_LI_AWARD,
      {
        request: buildProto.SanChongLiAwardReq,
        reply: buildProto.SanChongLiAwardResp,
        read: ({ tagType, aid }) => [tagType, aid],
        answer: (tagType, awards) => ({ tagType, awards }),
      },
      {
        [Claim.LOGINS]: (player, day) => (day === ALL_DAYS ? finalBox.claim(player, day) : logins.claim(player, day)),
        // Number 6 goes to the box for six tasks, and 101 to the first task.
        [Claim.TASKS]: (player, id) => (id < FIRST_TASK ? boxes : chores).claim(player, id),
        [Claim.REBATES]: rebates.claim,
      },
    );

    // The order is that of rp1 to rp4 on the home page: logins, tasks, rebates, packs. The null
    // keeps the fourth place for the packs, which have nothing to claim.
    const flagsOf = kit.dots([
      player => logins.isDue(player) || finalBox.isDue(player),
      player => chores.isDue(player) || boxes.isDue(player),
      rebates.isDue,
      null,
    ]);
    // Clients ask this after every login, so it also answers while the event doesn't run.
    owner.onPlayer(
      CmdCode.SAN_CHONG_LI_MAIN_PAGE,
      { reply: buildProto.SanChongLiHomePageResp },
      ({ player, reply }) => {
        // The answer -1 means closed. It can't be confused with the last minute of a run, which is
        // rounded down to 0.
        if (!kit.occasion.isOpen(player)) return reply({ leftMinutes: -1 });
        const [rp1, rp2, rp3, rp4] = flagsOf(player).map(Boolean);
        reply({ leftMinutes: Math.floor(kit.occasion.secondsLeft(player) / 60), rp1, rp2, rp3, rp4 });
      },
    );

    // Finishes the seven tasks for catches, shots and play: 10,000 exceeds the needs of 2000 and
    // 8000, and three hours are 180 minutes where 120 are needed. The tasks for logins and packs
    // are left alone, so this reaches the boxes for 3 and 6, but not by itself the one for 9.
    kit.cue('finish the triple gift’s tasks', player => {
      for (const measure of ['catches', 'shots'] as const) tally.add(player, measure, 10_000);
      tally.add(player, 'playedMs', 3 * 3_600_000);
    });
  },
);
