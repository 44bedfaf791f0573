/*
 * Runs a boss fight in which the damage a player does to the boss serves as his score throughout.
 * One boss object supplies that damage to the task list, the ranking and the task page. The tables
 * at the top hold the prizes, and the page handlers reshape what the boss, the tasks and the
 * ranking report into the fields that the client expects.
 */
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { contest } from '../../families/contest';
import { event } from '../../families/event';
import { BOSS_COMES, eventBoss } from '../../families/eventBoss';
import { brassMissiles, diamonds, goldMissiles, lamps, silverMissiles } from '../../families/goods';
import { prizeAt, type Prizes } from '../../families/rank';
import { tasks } from '../../families/tasks';

const NE_ZHA = 106;
const TIMES_SHOWN = 3;

const WAN = 10_000;
/**
 * Rows are matched to ICONS by position, so both lists must keep the same order. Needs from 10_000
 * up are named in units of 万: 200_000 becomes 20万, while 1000 stays 1000.
 */
const FEATS = [
  { need: 1000, awards: [score(2000), diamonds(2)] },
  { need: 20_000, awards: [score(5000), lamps(1)] },
  { need: 200_000, awards: [diamonds(20), brassMissiles(1)] },
  { need: 2_000_000, awards: [diamonds(50), brassMissiles(2)] },
  { need: 20_000_000, awards: [diamonds(80), silverMissiles(1)] },
].map(feat => ({
  ...feat,
  name: `哪吒积分达到${feat.need >= WAN ? `${feat.need / WAN}万` : feat.need}`,
}));
/** The prop whose icon stands for each prize. */
const ICONS = [PropId.LOCK, PropId.LAMP, PropId.BRASS_MISSILE, PropId.SILVER_MISSILE, PropId.GOLD_MISSILE];

const PRIZES: Prizes = [
  [1, goldMissiles(1), score(300_000), diamonds(200)],
  [3, silverMissiles(2), score(150_000), diamonds(100)],
  [10, silverMissiles(1), score(50_000)],
  [30, brassMissiles(1), score(10_000)],
];
const LAST_SHOT = [brassMissiles(1), lamps(1), diamonds(5)];

const RULE = [
  `1. 哪吒${BOSS_COMES}。`,
  '2. 击中哪吒即可获得积分，炮倍越高，积分越多。',
  '3. 最后一击捕获哪吒的玩家，除鱼分外另得最后一击奖励。',
  '4. 积分排行奖励在活动结束后通过邮件发放。',
].join('\n');

/** Ne Zha comes to all rooms at once. Hits on him are ranked, and a player who catches him ends the fight for all. */
export const activity335 = event(
  { type: 335, name: '哪吒闹海', runs: 'headline', side: 'right', centre: true, greets: true },
  kit => {
    const boss = eventBoss(kit, { name: 'Ne Zha', kind: NE_ZHA, deathCommand: CmdCode.NE_ZHA_DEAD });
    // Each award is a drop of its own with chance 1, so one catch brings all three.
    for (const award of LAST_SHOT) kit.drop({ kinds: [NE_ZHA], chance: 1, awards: [award] });

    const feats = tasks(kit, { list: FEATS.map(feat => ({ ...feat, measure: boss.damage })) });
    const board = contest(kit, {
      points: boss.damageOf,
      rivals: { count: 40, best: 30_000_000, least: 20_000 },
      prizes: PRIZES,
    });
    kit.dots([feats.isDue]);

    kit.page(CmdCode.NE_ZHA_MAIN_PAGE, buildProto.NeZhaMainPageResp, player => ({
      actTimes: kit.occasion.timeText(player),
      playRule: RULE,
      dayShowTimes: boss.nextTimes(TIMES_SHOWN),
      rankAwards: prizeAt(1, PRIZES),
      lastShotAwards: LAST_SHOT,
      showAwards: [goldMissiles(1), silverMissiles(1), brassMissiles(1), diamonds(1)],
    }));
    kit.page(CmdCode.NE_ZHA_RANK_PAGE, buildProto.NeZhaRankResp, player => {
      const { rankList, myRank } = board.page(player);
      // The client reads the score from getScore, while the ranking calls it points. The other
      // fields pass through unchanged.
      const rowOf = (row: typeof myRank) => ({ ...row, getScore: row.points });
      return { rankList: rankList.map(rowOf), myRank: rowOf(myRank) };
    });
    kit.page(CmdCode.NE_ZHA_TASK_PAGE, buildProto.NeZhaTaskPageResp, player => {
      const roomId = kit.world.rooms.hallRoomFor(player).typeId;
      // Task ids count from 1, so task 1 takes ICONS[0]. A sixth feat without a sixth icon would
      // be sent with an undefined image.
      return {
        itemList: feats.rows(player).map(row => ({ ...row, desc: row.name, image: ICONS[row.taskId - 1], roomId })),
        myScore: boss.damageOf(player),
      };
    });
    kit.onPlayer(
      CmdCode.NE_ZHA_AWARD,
      { request: buildProto.NeZhaTaskAwardReq, reply: buildProto.NeZhaTaskAwardResp },
      ({ player, request: { taskId }, reply }) => reply({ awards: feats.claim(player, taskId) }),
    );
  },
);
