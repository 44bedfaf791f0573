/*
 * Turns the beans that a player wins from a fixed set of fish into points, and rewards them twice:
 * in stages that he claims himself, and in a ranking. No state is kept here. One function reads
 * the points from the tally of the running occasion, and the stages, the ranking and the page all
 * use it, so they can't disagree.
 */
import { score } from '@game/common/data/props';
import { BOSS_SPECIES, ORDINARY_SPECIES } from '@game/common/fish/species';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { rulesOf } from '../../core/markup';
import { claims } from '../../families/claims';
import { contest } from '../../families/contest';
import { event } from '../../families/event';
import {
  brassMissiles,
  chests,
  diamonds,
  freezes,
  goldMissiles,
  lamps,
  lasers,
  locks,
  silverMissiles,
} from '../../families/goods';

/** The great fish that count: the bosses, of which one visits each scene, and the giants among the ordinary fish. */
const GIANT_WORTH = 90;
/**
 * The bosses come first, and the cue at the end books its winnings on the first entry's kind.
 */
const BOSSES = [...BOSS_SPECIES, ...ORDINARY_SPECIES.filter(({ worth }) => worth >= GIANT_WORTH)];
const BEANS_PER_POINT = 1000;

/**
 * A stage's id is its need, so two stages can't share a need. The first opens at 20 points, which
 * is 20,000 beans.
 */
const STAGES = [
  { need: 20, awards: [score(1000), locks(2)] },
  { need: 200, awards: [score(3000), freezes(5)] },
  { need: 1000, awards: [score(8000), lamps(5), diamonds(5)] },
  { need: 5000, awards: [score(20_000), lasers(3), diamonds(15)] },
  { need: 20_000, awards: [score(50_000), brassMissiles(2), chests(1)] },
  { need: 100_000, awards: [score(150_000), silverMissiles(2), diamonds(80)] },
].map(stage => ({ ...stage, id: stage.need }));

const RULE = rulesOf(
  `活动期间捕获榜上的首领，每赢得${markedBeans(BEANS_PER_POINT)}幸运豆记1分。`,
  '积分达到要求即可领取奖励，每档各领一次。',
  '活动结束时按积分排名，前20名的奖励通过邮件发放。',
);

/** The last place that the page and the mails count. */
const LAST_PLACE = 20;

/** The boss fights: a player who wins beans from the great fish gathers points. */
export const activity317 = event({ type: 317, name: '首领大战', centre: true }, kit => {
  const { tally } = kit.world;
  // The quotient isn't rounded: 1,234,500 beans make 1234.5 points.
  const points = (player: Player) =>
    tally.count(player, kit.occasion, 'winnings', { kinds: BOSSES.map(({ kind }) => kind) }) / BEANS_PER_POINT;
  const stages = claims(kit, { goals: STAGES, progress: points });
  // A prize row opens with the last place it covers, so the rows pay place 1, places 2 and 3,
  // places 4 to 10 and places 11 to 20.
  const ranking = contest(kit, {
    points,
    rivals: { count: 40, best: 180_000, least: 300 },
    prizes: [
      [1, goldMissiles(1), score(300_000), diamonds(200)],
      [3, silverMissiles(2), score(150_000), diamonds(100)],
      [10, silverMissiles(1), score(50_000)],
      [LAST_PLACE, brassMissiles(1), score(10_000)],
    ],
  });

  kit.dots([stages.isDue]);
  kit.page(CmdCode.BOSS_FIGHTING_PAGE_INFO, buildProto.BossFightingPageInfoResp, player => ({
    currentPoints: points(player),
    rules: RULE,
    timeStr: kit.occasion.timeText(player),
    bosses: BOSSES.map(({ name, kind }) => ({ fishName: name, fishType: kind })),
    items: stages.rows(player).map(({ need, awards, status }) => ({ stepVal: need, rewards: awards, status })),
  }));
  // The page sends a stage's need as stepVal, and the client returns it here. It serves as the
  // claim's id because the two are equal.
  kit.onPlayer(
    CmdCode.BOSS_FIGHTING_RECEIVE_AWARD,
    { request: buildProto.BossFightingRewardReq, reply: buildProto.BossFightingRewardResp },
    ({ player, request, reply }) => reply({ awards: stages.claim(player, request.stepVal) }),
  );
  kit.page(CmdCode.BOSS_FIGHTING_RANKING_LIST, buildProto.BossFightingRankListResp, player => {
    const { rankList, myRank } = ranking.page(player);
    return {
      score: myRank.points,
      myRank: myRank.rank,
      myReward: myRank.awards,
      rankingList: rankList.slice(0, LAST_PLACE).map(row => ({ ...row, score: row.points })),
    };
  });

  // The number is in points: the default of 1234 adds 1,234,000 beans, enough for the first three
  // stages.
  kit.cue(
    'win points from a boss',
    (player, won = 1234) => tally.add(player, 'winnings', won * BEANS_PER_POINT, { kind: BOSSES[0].kind }),
    'how many',
  );
});
