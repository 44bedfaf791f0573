/*
 * Runs a festival event in which players spend two props, knots and charms, to lead two walkers to
 * the middle of a bridge and collect an award per step. The setup callback builds the parts from
 * shared families and binds them to client commands, while theBridge adds the walk itself and
 * hands back the check for its dot. The parts feed one another: a meeting is tallied for a
 * treasure task, the exp of the daily chores moves the pass, and props spent become ranking
 * points.
 */
import { IN_THE_EVENT } from '@game/common/data/jumps';
import { amountOf, type Award, score } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { props } from '@game/common/props/activity429';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure } from '../../calendar/Tally';
import { merged } from '../../families/awards';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { hunt } from '../../families/milestones';
import { packs } from '../../families/packs';
import { pass } from '../../families/pass';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

/**
 * Each id becomes a function from a count to an award, so knots(8) is eight knots. The names must
 * stay in the order of the ids.
 */
const [knots, charms] = [props.KNOT.id, props.CHARM.id].map(amountOf);

const MEETINGS: Measure = 'activity429.meetings';

const PASS = { id: 42900, name: '七夕通行证', price: 300, awards: [score(150_000), knots(8), charms(8)] };

const RULE = [
  '1. 消耗同心结可帮助牛郎前进，消耗灵犀锁可帮助织女前进，每一步都有奖励。',
  '2. 两人在鹊桥中央相会后，可重新出发，再次领取沿途奖励。',
  '3. 完成寻宝任务可获得寻宝次数，每次寻宝必得奖励；购买寻宝礼盒后，可领取累计寻宝奖励。',
  `4. 领取每日任务奖励可提升通行证等级，购买${PASS.name}可解锁进阶奖励。`,
  '5. 排行榜按消耗的同心结与灵犀锁总数排名，奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The cowherd and the weaver meet on the magpies' bridge. */
export const activity429 = event(
  {
    type: 429,
    name: '鹊桥相会',
    overText: '该活动已结束!',
    runs: 'headline',
    side: 'left',
    scenario: { props: [knots(40), charms(40)] },
  },
  kit => {
    const { tally, rooms } = kit.world;
    const canWalk = theBridge(kit);
    const treasures = hunt(kit, {
      key: 'treasures',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [knots(1)], exp: 2 },
        { name: '牛郎织女相会1次', measure: MEETINGS, need: 1, awards: [diamonds(3)], exp: 3, roomId: IN_THE_EVENT },
        { name: '捕获80条鱼', measure: 'catches', need: 80, awards: [charms(1)], exp: 3 },
        { name: '开炮600次', measure: 'shots', need: 600, awards: [knots(1)], exp: 3 },
      ],
      pool: [
        { ...goldMissiles(1), weight: 0.3 },
        { ...silverMissiles(1), weight: 1 },
        { ...brassMissiles(1), weight: 8 },
        ...[score(3000), knots(2), charms(2)].map(prize => ({ ...prize, weight: 50 })),
        ...[diamonds(5), freezes(1)].map(prize => ({ ...prize, weight: 80 })),
      ],
      stages: [
        [5, lamps(10)],
        [12, diamonds(100)],
        [22, score(60_000)],
        [36, silverMissiles(3)],
        [52, goldMissiles(2)],
      ],
      pack: { id: 42910, name: '寻宝礼盒', price: 180, awards: [score(180_000)] },
    });
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [knots(2), charms(2)], exp: 100 },
        { name: '捕获60条鱼', measure: 'catches', need: 60, awards: [knots(3), score(500)], exp: 100 },
        { name: '开炮500次', measure: 'shots', need: 500, awards: [charms(3), score(500)], exp: 100 },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [knots(3), charms(3)], exp: 100 },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [knots(4), charms(4)], exp: 200 },
      ],
    });
    // A day with all five chores claimed yields 600 exp, so the 3000 for thirty levels take five
    // full days. On the line without a pack, every fifth level pays locks, and the others go by
    // level % 3: level 6 pays score, 7 a knot, 8 a charm.
    const track = pass(kit, {
      levels: 30,
      expPerLevel: 100,
      exp: chores.exp,
      lines: [
        { awardsAt: level => [level % 5 === 0 ? locks(2) : [score(1000), knots(1), charms(1)][level % 3]] },
        {
          awardsAt: level =>
            level % 5 === 0 ? [silverMissiles(1), diamonds(20), knots(3), charms(3)] : [score(10_000), diamonds(3)],
          pack: PASS,
        },
      ],
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 42901, name: '喜鹊礼包', price: 60, limit: 3, awards: [score(60_000), knots(4), charms(4)] },
        { id: 42902, name: '星河礼包', price: 300, limit: 2, awards: [score(300_000), knots(20), charms(20)] },
        {
          id: 42903,
          name: '金风玉露礼包',
          price: 680,
          awards: [score(680_000), knots(45), charms(45), brassMissiles(2)],
        },
      ],
    });
    const ranking = contest(kit, {
      // Both kinds count alike, within this occasion. A full meeting takes 12 knots and 12 charms
      // and so adds 24 points, which puts the best rival's 640 at nearly 27 meetings.
      points: player => tally.count(player, kit.occasion, 'spent', { kinds: [props.KNOT.id, props.CHARM.id] }),
      rivals: { count: 40, best: 640, least: 12 },
    });
    const flagsOf = kit.dots([canWalk, treasures.isDue, chores.isDue, track.isDue, null, null]);

    rooms.guests.add({
      kinds: [FISHNAMETYPE.NIULANG, FISHNAMETYPE.ZHINV],
      visit: () => kit.occasion.isOpen(),
    });
    kit.drop({ chance: byWorth(0.0008), awards: [knots(1), charms(1)].map(award => ({ ...award, weight: 1 })) });
    kit.page(CmdCode.QXQQH_MAIN_PAGE, buildProto.QiXiQueQiaoMainPage, player => ({
      rpList: flagsOf(player),
      actTime: `活动时间:${kit.occasion.timeText(player)}`,
      rule: RULE,
    }));
    kit.page(CmdCode.QXQQH_XUN_BAO_PAGE, buildProto.QiXiQueQiaoXunBaoPage, treasures.page);
    kit.claim(CmdCode.QXQQH_XUN_BAO_OPT, treasures.draw);
    kit.claim(CmdCode.QXQQH_XUN_BAO_SCH, treasures.claimStage);
    kit.onPlayer(
      CmdCode.QXQQH_XUN_BAO_TASK,
      { request: buildProto.QiXiQueQiaoXunBaoTaskReq, reply: buildProto.QiXiQueQiaoXunBaoTaskResp },
      ({ player, request, reply }) => {
        // Has to be read before claimTask, because the reply carries the difference: 5 before and
        // 8 after give a time of 3.
        const before = treasures.earned(player);
        const awards = treasures.claimTask(player, request.taskId);
        reply({ time: treasures.earned(player) - before, awards });
      },
    );
    kit.page(CmdCode.QXQQH_TASK_PAGE, buildProto.QiXiQueQiaoTaskPage, player => ({
      tasks: chores.rows(player),
      leftSeconds: kit.occasion.secondsToRefresh(player),
      rp: chores.isDue(player),
    }));
    kit.claim(CmdCode.QXQQH_TASK_AWARD, chores.claim);
    kit.page(CmdCode.QXQQH_TOKEN_PAGE, buildProto.QiXiQueQiaoTokenPage, player => {
      const txz = track.info(player);
      return { txz, libaoId: txz.libaoId, rp: Number(track.isDue(player)) };
    });
    kit.claim(CmdCode.QXQQH_TOKEN_AWARD, player => track.claim(player));
    kit.page(CmdCode.QXQQH_LIBAO_PAGE, buildProto.QiXiQueQiaoLibaoPage, player => ({ libaos: gifts.rows(player) }));
    kit.page(CmdCode.QXQQH_RANK_PAGE, buildProto.QiXiQueQiaoRankPage, player => {
      const { rankList, myRank } = ranking.page(player);
      return { rankInfo: rankList, myRank };
    });
  },
);

const STEP_PRICE = 3;
/** What each step pays. The last one ends in the middle of the bridge. */
const STEPS = {
  niulang: [score(2000), locks(1), diamonds(5), score(15_000)],
  zhinv: [score(2000), lamps(1), diamonds(5), brassMissiles(3)],
};
/**
 * Must equal the length of both lists in STEPS. With a shorter list, a late step would be paid for
 * and bring no award; with a longer one, the last awards could not be reached.
 */
const MIDDLE = 4;

type Walker = keyof typeof STEPS;
/**
 * The order is part of the protocol: a request's type is an index into this list, and the meeting
 * page unpacks it as txj and lxs.
 */
const WALKERS: readonly Walker[] = ['niulang', 'zhinv'];
const PRICES = { niulang: knots(STEP_PRICE), zhinv: charms(STEP_PRICE) };

/** The result tells whether a player can help either of the two on. */
function theBridge(kit: EventKit) {
  // The factory makes a fresh pair of zeros, so no two players share one. walk and the reset after
  // a meeting change the returned object in place.
  const stepsOf = kit.state(() => ({ niulang: 0, zhinv: 0 }), { key: 'steps' });
  const held = (player: Player, walker: Walker) => player.wallet.count(PRICES[walker].id);
  const canStep = (player: Player) =>
    WALKERS.some(walker => stepsOf(player)[walker] < MIDDLE && held(player, walker) >= STEP_PRICE);

  // Payment comes first, so a take that throws leaves the steps as they were. The awards are cut
  // out before the counter moves: from step 1 with a count of 3, slice(1, 4) yields the last three
  // awards for 9 props. Callers must keep the sum within MIDDLE.
  function walk(player: Player, walker: Walker, count: number): Award[] {
    const steps = stepsOf(player);
    player.wallet.take({ ...PRICES[walker], count: count * STEP_PRICE });
    const awards = STEPS[walker].slice(steps[walker], steps[walker] + count);
    steps[walker] += count;
    player.wallet.give(...awards);
    return awards;
  }

  /** Leads both of them to the middle. If the player can't pay for both, neither moves. */
  function walkToMiddle(player: Player): Award[] {
    const left = WALKERS.map(walker => ({ walker, count: MIDDLE - stepsOf(player)[walker] }));
    // Both are checked before either walks, since walk takes its props at once. Steps of 3 and 0
    // need 3 knots and 12 charms; a walker already in the middle needs 0 and can't fail the test.
    if (left.some(({ walker, count }) => held(player, walker) < count * STEP_PRICE)) throw new Refusal('道具不足');
    return left.filter(({ count }) => count > 0).flatMap(({ walker, count }) => walk(player, walker, count));
  }

  kit.page(CmdCode.QXQQH_MEET_PAGE, buildProto.QiXiQueQiaoMeetPage, player => {
    const steps = stepsOf(player);
    const [txj, lxs] = WALKERS.map(walker => ({
      itemId: PRICES[walker].id,
      have: held(player, walker),
      need: STEP_PRICE,
    }));
    // The weaver comes from the far end, so her steps are counted down from 8: she starts at 8 and
    // reaches 4 in the middle, where the cowherd's own count ends too. meet lists his four awards
    // before her four, with state 1 for those already collected.
    return {
      time: kit.world.tally.count(player, kit.occasion, MEETINGS),
      txj,
      lxs,
      niulang: steps.niulang,
      zhinv: 2 * MIDDLE - steps.zhinv,
      meet: WALKERS.flatMap(walker =>
        STEPS[walker].map((award, index) => ({ awards: [award], state: Number(index < steps[walker]) })),
      ),
      rp: canStep(player),
    };
  });

  const messages = { request: buildProto.QiXiQueQiaoMeetReq, reply: buildProto.QiXiQueQiaoMeetResp };
  kit.onPlayer(CmdCode.QXQQH_MEET_OPT, messages, ({ player, request: { type }, reply }) => {
    const steps = stepsOf(player);
    // 0 and 1 pick a walker, and 2 finds none, which sends both to the middle. at(-1) would pick
    // the last walker, hence the test for negative types below.
    const walker = WALKERS.at(type);
    if (type < 0 || type > WALKERS.length) throw new Refusal(Refusal.INVALID);
    if (walker && steps[walker] === MIDDLE) throw new Refusal('已抵达鹊桥中央');
    const awards = walker ? walk(player, walker, 1) : walkToMiddle(player);
    // walk has changed this same steps object, so the test sees the new positions. It must come
    // before the reset, or suc would be 0 for a meeting.
    const hasMet = WALKERS.every(it => steps[it] === MIDDLE);
    if (hasMet) {
      Object.assign(steps, { niulang: 0, zhinv: 0 });
      kit.world.tally.add(player, MEETINGS);
    }
    reply({ suc: Number(hasMet), type, awards: merged(awards) });
  });

  return canStep;
}
