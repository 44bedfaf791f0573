/*
 * Runs event 441, a dragon-boat match built around two items: horns, which are blown for the
 * boats, and badges, which raise the party pass. A treasure hunt, a training track and daily
 * chores reward tasks with them, and packs and drops add more. The match and the pass receive
 * their command codes as arguments, while the hunt, the training and the gifts are bound to theirs
 * at the end of the callback. The chores must be built before the pass, which takes them as an
 * argument.
 */
import { SEAT_HOURS } from '@game/common/data/dragonBoats';
import { IN_THE_EVENT } from '@game/common/data/jumps';
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity441';
import { buildProto, CmdCode } from '@game/common/proto';
import { boatMatch, SHARES_TEXT } from '../../families/boatMatch';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { hunt, milestones } from '../../families/milestones';
import { packs } from '../../families/packs';
import { partyPass } from '../../families/partyPass';
import { tasks } from '../../families/tasks';

const [horns, badges] = [props.HORN.id, props.BADGE.id].map(amountOf);

const RULE = [
  '1. 食粽寻宝：完成任务可获得寻宝次数，每次寻宝必得奖励。购买寻宝礼盒后，累计次数奖励即可领取。',
  '2. 钓技训练：领取任务奖励可提升钓技，钓技达标即可领取奖励。',
  '3. 欢腾盛会：每获得1枚盛会徽章即可提升盛会经验，每级均有奖励，盛会礼包与豪华盛会礼包各可额外获得一份。',
  `4. 鱼跃争霸：选定战船后不可更改。吹响助威螺号可获得奖励，并为战船增加人气；上船后每次助威人气更高，座位${SEAT_HOURS}小时后或活动结束时空出。`,
  `5. 各船助威排行${SHARES_TEXT}，奖励在活动结束后通过邮件发放。`,
  '6. 捕鱼及任务均可获得助威螺号和盛会徽章。',
].join('<br/>');

/**
 * Scales badges to the exp of the party pass. Raising it lifts players in a running event at once,
 * because their exp is worked out from the tally and not stored.
 */
const EXP_PER_BADGE = 20;

/** The dragon-boat match. */
export const activity441 = event(
  {
    type: 441,
    name: '龙舟争霸',
    overText: '该活动已结束!',
    runs: 'headline',
    side: 'left',
    scenario: { props: [horns(50), badges(12)] },
  },
  kit => {
    // The weights of the pool add up to 369.3. The three missiles hold 9.3 of that, so about 2.5
    // percent of draws bring one. The key sets this task list apart from those of the training and
    // the party.
    const treasures = hunt(kit, {
      key: 'treasures',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [badges(1)], exp: 2 },
        { name: '捕获80条鱼', measure: 'catches', need: 80, awards: [badges(1)], exp: 3 },
        { name: '开炮600次', measure: 'shots', need: 600, awards: [badges(1)], exp: 3 },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [badges(2)], exp: 3 },
      ],
      pool: [
        { ...goldMissiles(1), weight: 0.3 },
        { ...silverMissiles(1), weight: 1 },
        { ...brassMissiles(1), weight: 8 },
        ...[score(3000), horns(2), diamonds(8)].map(prize => ({ ...prize, weight: 60 })),
        ...[score(1500), freezes(1)].map(prize => ({ ...prize, weight: 90 })),
      ],
      stages: [
        [5, diamonds(50)],
        [12, score(40_000)],
        [22, brassMissiles(5)],
        [36, silverMissiles(3)],
        [52, goldMissiles(2)],
      ],
      pack: { id: 44100, name: '寻宝礼盒', price: 180, awards: [score(180_000), badges(10)] },
    });
    // One run through the four tasks is worth 10 + 20 + 30 + 40 = 100 exp, while the last stage
    // asks for 580. The two catching tasks share a measure, so the catches for the 200 also cover
    // the 50.
    const training = milestones(kit, {
      key: 'training',
      list: [
        { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [score(500), horns(1)], exp: 10 },
        { name: '在渔场游玩20分钟', measure: 'minutes', need: 20, awards: [score(1500), horns(2)], exp: 20 },
        { name: '捕获200条鱼', measure: 'catches', need: 200, awards: [score(1500), horns(2)], exp: 30 },
        { name: '开炮1500次', measure: 'shots', need: 1500, awards: [score(2000), horns(2)], exp: 40 },
      ],
      stages: [
        [50, locks(5)],
        [150, score(8000)],
        [280, diamonds(40)],
        [420, brassMissiles(2)],
        [580, silverMissiles(1)],
      ],
    });
    // These tasks carry no exp of their own. They raise the pass through the 2 + 3 + 3 + 4 = 12
    // badges they award. The last one narrows its measure to horns through kinds, so spending
    // other items doesn't count.
    const chores = tasks(kit, {
      key: 'party',
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [badges(2), score(500)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [badges(3), horns(1)] },
        { name: '开炮500次', measure: 'shots', need: 500, awards: [badges(3), diamonds(3)] },
        {
          name: '消耗5只助威螺号',
          measure: 'spent',
          kinds: [props.HORN.id],
          need: 5,
          awards: [badges(4), score(1000)],
          roomId: IN_THE_EVENT,
        },
      ],
    });
    const party = partyPass(kit, {
      commands: {
        page: CmdCode.DWZB_PARTY_PAGE,
        award: CmdCode.DWZB_PARTY_AWARD,
        task: CmdCode.DWZB_PARTY_TASK,
        packs: CmdCode.DWZB_PARTY_LIBAO,
      },
      item: props.BADGE.id,
      levels: 25,
      // Counts badges gained during the occasion, not those still held. The 12 badges of a day's
      // chores make 240 exp, and the 10 in the smaller party pack another 200.
      exp: player => EXP_PER_BADGE * kit.world.tally.count(player, kit.occasion, 'gained', { kinds: [props.BADGE.id] }),
      chores,
      lines: [
        { awardsAt: level => [level % 5 === 0 ? brassMissiles(1) : [diamonds(5), score(2000), lamps(1)][level % 3]] },
        {
          // The score comes at each level and the silver missile is added to it at multiples of 5.
          // The lines before and after this one swap their usual award there instead.
          awardsAt: level => [score(12_000), ...(level % 5 === 0 ? [silverMissiles(1)] : [])],
          pack: { id: 44121, name: '盛会礼包', price: 300, awards: [score(150_000), badges(10)] },
        },
        {
          // Level 10 gives a gold missile and 30 diamonds, while level 7 gives 25000 score and 2
          // horns.
          awardsAt: level => (level % 5 === 0 ? [goldMissiles(1), diamonds(30)] : [score(25_000), horns(2)]),
          pack: { id: 44122, name: '豪华盛会礼包', price: 680, awards: [score(300_000), badges(20)] },
        },
      ],
    });
    // These packs list no horns among their awards. They carry a min and a max instead, which are
    // left to boatMatch. The pack ids of the hunt, the pass, the match and the daily gifts are
    // distinct, and a new pack needs one that none of them uses.
    const match = boatMatch(kit, {
      commands: {
        page: CmdCode.DWZB_MATCH_PAGE,
        join: CmdCode.DWZB_MATCH_JOIN,
        cheer: CmdCode.DWZB_MATCH_CHEER,
        packs: CmdCode.DWZB_MATCH_LIBAO,
        rank: CmdCode.DWZB_MATCH_RANK,
      },
      item: props.HORN.id,
      ticket: 30,
      seatPays: 30_000,
      packs: [
        { id: 44111, name: '小螺号礼包', price: 60, limit: 5, awards: [score(60_000)], min: 5, max: 10 },
        { id: 44112, name: '大螺号礼包', price: 300, limit: 3, awards: [score(300_000), locks(5)], min: 30, max: 50 },
        { id: 44113, name: '战号礼包', price: 680, limit: 2, awards: [score(680_000), lamps(5)], min: 80, max: 120 },
      ],
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 44131, name: '渔家礼包', price: 60, limit: 3, awards: [score(60_000), horns(4), badges(2)] },
        { id: 44132, name: '渔港礼包', price: 300, limit: 2, awards: [score(300_000), horns(20), badges(8)] },
        { id: 44133, name: '满舱礼包', price: 680, awards: [score(680_000), horns(45), badges(18), brassMissiles(2)] },
      ],
    });

    // Flags go by position, and the two nulls at the end fill places without one.
    const flagsOf = kit.dots([treasures.isDue, training.isDue, party.isDue, chores.isDue, match.isDue, null, null]);
    // Equal weights make a horn as likely as a badge.
    kit.drop({ chance: byWorth(0.0005), awards: [horns(1), badges(1)].map(award => ({ ...award, weight: 1 })) });
    // The flags are turned into plain booleans for this message, whatever values the dots hold.
    kit.page(CmdCode.DWZB_MAIN_PAGE, buildProto.DuanWu23MainPage, player => ({
      actTime: `活动时间:${kit.occasion.timeText(player)}`,
      rp: flagsOf(player).map(Boolean),
      rule: RULE,
      team: match.teamOf(player),
    }));
    kit.page(CmdCode.DWZB_ZONG_PAGE, buildProto.XiangZongPage, treasures.page);
    kit.claim(CmdCode.DWZB_ZONG_LOTTERY, treasures.draw);
    kit.claim(CmdCode.DWZB_ZONG_TASK, treasures.claimTask);
    kit.claim(CmdCode.DWZB_ZONG_AWARD, treasures.claimStage);
    kit.page(CmdCode.DWZB_TRAIN_PAGE, buildProto.TrainPage, training.page);
    kit.claim(CmdCode.DWZB_TRAIN_TASK, training.claimTask);
    kit.claim(CmdCode.DWZB_TRAIN_AWARD, training.claimStage);
    // Lists the same chores object that the pass was given, so a new task is added in one place.
    kit.page(CmdCode.DWZB_PARTY_TASK_PAGE, buildProto.CmTaskPage, player => ({ tasks: chores.rows(player) }));
    // times repeats the row's limit. It is not the number of purchases left.
    kit.page(CmdCode.DWZB_LIBAO_PAGE, buildProto.ZiboLibaoPageResp, player => ({
      libaos: gifts.rows(player).map(row => ({ ...row, times: row.limit })),
    }));
  },
);
