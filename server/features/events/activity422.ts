/*
 * Joins four games and a daily food cart into one festival. Tasks, packs and drops bring
 * drumsticks and sachets; the boat match runs on drumsticks, and the party pass on sachets. The
 * pass keeps no experience of its own here: it is worked out from the tally of sachets spent, so
 * an upgrade is simply a payment followed by a fresh look at the level. The shared builders are
 * set up first, and their pages and claims are then bound to the commands.
 */
import { SEAT_HOURS } from '@game/common/data/dragonBoats';
import { IN_THE_EVENT } from '@game/common/data/jumps';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity422';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { boatMatch, SHARES_TEXT } from '../../families/boatMatch';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { brassMissiles, diamonds, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { hunt, milestones } from '../../families/milestones';
import { packs } from '../../families/packs';
import { EXP_PER_LEVEL, partyPass } from '../../families/partyPass';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

/**
 * The names depend on the order of the two ids, so both lists must change together.
 */
const [drumsticks, sachets] = [props.DRUMSTICK.id, props.SACHET.id].map(amountOf);

/**
 * The seat hours and the ranking shares come from the shared data, so the text follows when those
 * change.
 */
const RULE = [
  '1. 品香粽：完成任务可获得吃粽子次数，每吃1个粽子必得奖励。购买香粽礼盒后，累计次数奖励即可领取。',
  '2. 龙舟训练：领取任务奖励可使龙舟前进，达到指定米数即可领取里程奖励。',
  `3. 超级龙舟：选定队伍后不可更改。敲响助威鼓槌可获得奖励，并为龙舟增加人气；上船后每次助威人气更高，座位${SEAT_HOURS}小时后或活动结束时空出。`,
  `4. 本队助威排行${SHARES_TEXT}，奖励在活动结束后通过邮件发放。`,
  '5. 龙舟盛会：消耗端午香囊提升等级，每级均有奖励，盛会礼包与豪华盛会礼包各可额外获得一份。',
  '6. 捕鱼及任务均可获得助威鼓槌和端午香囊。',
].join('<br/>');

/**
 * The pass, its fuel and the upgrade all use this rate. If one of them had another, an upgrade
 * would take the wrong number of sachets.
 */
const EXP_PER_SACHET = 20;
/**
 * The top level of the pass, and the point at which an upgrade is refused.
 */
const LEVELS = 20;

/** The dragon-boat festival. */
export const activity422 = event(
  {
    type: 422,
    name: '端午龙舟',
    overText: '该活动已结束!',
    runs: 'headline',
    side: 'left',
    greets: true,
    scenario: { props: [drumsticks(50), sachets(12)] },
  },
  kit => {
    // The weights of the pool add up to 1 + 8 + 10 + 3 * 60 + 2 * 90 = 379, so a silver missile
    // comes about once in 379 draws. The four tasks carry 10 exp together, a fifth of what the
    // last stage asks for.
    const dumplings = hunt(kit, {
      key: 'dumplings',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [sachets(1)], exp: 2 },
        { name: '开炮300次', measure: 'shots', need: 300, awards: [sachets(1)], exp: 2 },
        { name: '捕获60条鱼', measure: 'catches', need: 60, awards: [sachets(1)], exp: 3 },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [sachets(2)], exp: 3 },
      ],
      pool: [
        { ...silverMissiles(1), weight: 1 },
        { ...brassMissiles(1), weight: 8 },
        { ...score(10_000), weight: 10 },
        ...[score(3000), diamonds(8), drumsticks(2)].map(prize => ({ ...prize, weight: 60 })),
        ...[score(1500), lamps(1)].map(prize => ({ ...prize, weight: 90 })),
      ],
      stages: [
        [5, score(20_000)],
        [10, diamonds(60)],
        [20, brassMissiles(4)],
        [35, silverMissiles(3)],
        [50, goldMissiles(2)],
      ],
      pack: { id: 42200, name: '香粽礼盒', price: 180, awards: [score(180_000), sachets(10)] },
    });
    // The four tasks carry 300 exp together, and the last stage lies at 1800, six times as much.
    const training = milestones(kit, {
      key: 'training',
      list: [
        { name: '在渔场游玩10分钟', measure: 'minutes', need: 10, awards: [score(500), drumsticks(1)], exp: 50 },
        { name: '捕获100条鱼', measure: 'catches', need: 100, awards: [score(1000), drumsticks(1)], exp: 50 },
        { name: '开炮1000次', measure: 'shots', need: 1000, awards: [score(1500), drumsticks(2)], exp: 100 },
        { name: '在渔场游玩40分钟', measure: 'minutes', need: 40, awards: [score(2000), drumsticks(2)], exp: 100 },
      ],
      stages: [
        [200, score(5000)],
        [500, lamps(5)],
        [900, diamonds(40)],
        [1300, brassMissiles(2)],
        [1800, silverMissiles(1)],
      ],
    });
    // The party's task of spending drumsticks counts the same prop as the item here, so a change
    // of item has to be made in both places.
    const match = boatMatch(kit, {
      commands: {
        page: CmdCode.DW23_MATCH_PAGE,
        join: CmdCode.DW23_MATCH_JOIN,
        cheer: CmdCode.DW23_MATCH_CHEER,
        packs: CmdCode.DW23_MATCH_LIBAO,
        rank: CmdCode.DW23_MATCH_RANK,
      },
      item: props.DRUMSTICK.id,
      ticket: 20,
      packs: [
        { id: 42211, name: '小鼓礼包', price: 60, limit: 5, awards: [score(60_000)], min: 5, max: 10 },
        { id: 42212, name: '大鼓礼包', price: 300, limit: 3, awards: [score(300_000), locks(5)], min: 30, max: 50 },
        { id: 42213, name: '战鼓礼包', price: 680, limit: 2, awards: [score(680_000), lamps(5)], min: 80, max: 120 },
      ],
    });
    // These tasks carry no exp, unlike those above: they help the pass only through the sachets
    // they award. A full day brings 2 + 3 + 3 + 4 = 12 sachets, worth 240 exp once spent.
    const chores = tasks(kit, {
      key: 'party',
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [sachets(2)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [sachets(3)] },
        { name: '开炮500次', measure: 'shots', need: 500, awards: [sachets(3)] },
        {
          name: '消耗5支助威鼓槌',
          measure: 'spent',
          kinds: [props.DRUMSTICK.id],
          need: 5,
          awards: [sachets(4)],
          roomId: IN_THE_EVENT,
        },
      ],
    });
    const party = partyPass(kit, {
      commands: {
        page: CmdCode.DW23_PARTY_PAGE,
        award: CmdCode.DW23_PARTY_AWARD,
        task: CmdCode.DW23_PARTY_TASK,
        packs: CmdCode.DW23_PARTY_LIBAO,
      },
      item: props.SACHET.id,
      levels: LEVELS,
      // Derived from the tally for this occasion, so sachets that are merely held count for
      // nothing. After 12 have been spent, this gives 240.
      exp: player =>
        EXP_PER_SACHET * kit.world.tally.count(player, kit.occasion, 'spent', { kinds: [props.SACHET.id] }),
      fuel: { id: props.SACHET.id, exp: EXP_PER_SACHET },
      chores,
      lines: [
        { awardsAt: level => [level % 5 === 0 ? brassMissiles(1) : [score(2000), diamonds(5), locks(6)][level % 3]] },
        {
          // Each level brings the beans, and every fifth one a silver missile on top: level 10 has
          // both, level 11 only the beans.
          awardsAt: level => [score(15_000), ...(level % 5 === 0 ? [silverMissiles(1)] : [])],
          pack: { id: 42221, name: '盛会礼包', price: 300, awards: [score(150_000), sachets(10)] },
        },
        {
          // Here a fifth level replaces the usual award instead of adding to it: level 10 brings
          // the gold missile and diamonds, but no beans or drumsticks.
          awardsAt: level => (level % 5 === 0 ? [goldMissiles(1), diamonds(30)] : [score(30_000), drumsticks(2)]),
          pack: { id: 42222, name: '豪华盛会礼包', price: 680, awards: [score(300_000), sachets(20)] },
        },
      ],
    });
    // The list stands below as a constant, so this callback must not run before the whole module
    // has been evaluated. Its ids run from 42231 in list order; a row put in the middle would
    // shift the ids of those after it.
    const cart = packs(kit, { per: 'day', list: CART });

    /** Uses as many sachets as the next level still needs, or all that the player has. */
    function upgrade(player: Player): { other: number } {
      const { curLevel, curExp } = party.info(player);
      const held = player.wallet.count(props.SACHET.id);
      // Tested before the sachets, so a player at the top level is told so even with none in hand.
      if (curLevel >= LEVELS) throw new Refusal('已达到最高等级');
      if (held === 0) throw new Refusal('端午香囊不足');
      // Rounded up, since a part of a sachet can't be spent: 50 missing exp are 2.5 sachets, so 3
      // are taken, or 2 if the player has no more. What goes beyond the level stays in the tally.
      player.wallet.take(sachets(Math.min(held, Math.ceil((EXP_PER_LEVEL - curExp) / EXP_PER_SACHET))));
      // The pass has to be asked again after the payment, because its level follows from the
      // sachets spent.
      const reached = party.info(player).curLevel;
      // A 0 means that the sachets were used but no new level was reached.
      return { other: reached > curLevel ? reached : 0 };
    }

    // The order is that of the flags on the main page. The null holds the fifth place, which has
    // no test.
    const flagsOf = kit.dots([dumplings.isDue, training.isDue, match.isDue, party.isDue, null]);
    // Equal weights give the drumstick and the sachet the same odds.
    kit.drop({ chance: byWorth(0.0005), awards: [drumsticks(1), sachets(1)].map(award => ({ ...award, weight: 1 })) });
    kit.page(CmdCode.DW23_MAIN_PAGE, buildProto.DuanWu23MainPage, player => ({
      actTime: `活动时间:${kit.occasion.timeText(player)}`,
      rp: flagsOf(player).map(Boolean),
      rule: RULE,
      team: match.teamOf(player),
    }));
    kit.page(CmdCode.DW23_ZONG_PAGE, buildProto.XiangZongPage, dumplings.page);
    kit.claim(CmdCode.DW23_ZONG_LOTTERY, dumplings.draw);
    kit.claim(CmdCode.DW23_ZONG_TASK, dumplings.claimTask);
    kit.claim(CmdCode.DW23_ZONG_AWARD, dumplings.claimStage);
    kit.page(CmdCode.DW23_TRAIN_PAGE, buildProto.TrainPage, training.page);
    kit.claim(CmdCode.DW23_TRAIN_TASK, training.claimTask);
    kit.claim(CmdCode.DW23_TRAIN_AWARD, training.claimStage);
    // Bound like a page, yet it spends sachets, so a request for it is more than a read.
    kit.page(CmdCode.DW23_PARTY_UPGRADE, buildProto.CommonAwardResp, upgrade);
    // The limit goes out a second time under the name times.
    kit.page(CmdCode.DW23_LIBAO_PAGE, buildProto.ZiboLibaoPageResp, player => ({
      libaos: cart.rows(player).map(row => ({ ...row, times: row.limit })),
    }));
  },
);

/** What the food cart sells, stop by stop. */
const CART = (
  [
    ['咸蛋黄粽', 6, [score(6000), sachets(1)]],
    ['绿豆糕', 30, [score(30_000), sachets(3)]],
    ['艾叶青团', 60, [score(60_000), drumsticks(5)]],
    ['红豆甜粽', 60, [score(60_000), sachets(6)]],
    ['冰镇杨梅', 180, [score(180_000), drumsticks(14)]],
    ['打糕', 180, [score(180_000), sachets(18)]],
    ['五黄大宴', 300, [score(300_000), drumsticks(24), sachets(8)]],
    ['龙舟全席', 680, [score(680_000), drumsticks(50), brassMissiles(2)]],
  ] satisfies [name: string, price: number, awards: Award[]][]
).map(([name, price, awards], index) => ({ id: 42231 + index, name, price, limit: 2, awards }));
