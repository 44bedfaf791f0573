/*
 * Ties the boss challenge together: players gather orders, spend them with beans on bosses, and
 * spend the jades they win in the shop. One strength object is shared by the pass, the ranking,
 * the bosses and the shop. It holds each player's bonuses and counts damage and pass experience,
 * so a bonus gained in one place raises the results of later blows. Tasks, packs and drops bring
 * in orders, and the rest binds these parts to their pages and claims.
 */
import { PackState } from '@game/common/data/claims';
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity442';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { bosses } from './activity442/bosses';
import { shop } from './activity442/shop';
import { criticalBonus, expBonus, hurtBonus, killBonus, scoreBonus, strength } from './activity442/strength';
import { merged } from '../../families/awards';
import { contest } from '../../families/contest';
import { draw } from '../../families/draw';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { packs } from '../../families/packs';
import { pass } from '../../families/pass';
import type { Prizes } from '../../families/rank';
import { tasks } from '../../families/tasks';

const [orders, jades, boxes] = [props.ORDER.id, props.JADE.id, props.BOX.id].map(amountOf);

const RULE = [
  '1. 完成任务、捕鱼及购买礼包可获得破阵令，任务每日0点重置。',
  '2. 在大厅中可挑战首领，每次攻击消耗幸运豆与1枚破阵令，并获得战令经验，还有机会获得奖励。',
  '3. 战令与仙灵宝阁中的加成在活动期间持续有效，可提升伤害与奖励。',
  '4. 完成任务可获得凌霄宝匣，开启后随机获得奖励。',
  '5. 排行榜按对首领的总伤害排名，奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The awards of the pass's free line, in turn. Every fifth level has the next of the bonuses. */
const FREE = [[jades(2)], [score(1000)], [diamonds(2), locks(1)], [jades(1), lamps(1)]];
/**
 * The arguments are per cents, while the awards count hundredths of a per cent: hurtBonus(2) has a
 * count of 200.
 */
const BONUSES = [hurtBonus(2), scoreBonus(2), criticalBonus(1), expBonus(5), killBonus(1)];

/**
 * The weights add up to 199, so two orders come up in about one box of four, and the silver
 * missile in about one of 200.
 */
const IN_BOX = [
  { ...silverMissiles(1), weight: 1 },
  { ...brassMissiles(1), weight: 8 },
  { ...jades(5), weight: 30 },
  { ...orders(2), weight: 50 },
  { ...score(2000), weight: 50 },
  { ...diamonds(5), weight: 30 },
  { ...lamps(1), weight: 30 },
];

const LEAST_DAMAGE = 500;
const PRIZES: Prizes = [
  [1, goldMissiles(1), score(300_000), diamonds(200)],
  [2, silverMissiles(3), score(200_000), diamonds(120)],
  [3, silverMissiles(2), score(150_000), diamonds(100)],
  [10, silverMissiles(1), score(50_000)],
  [30, brassMissiles(1), score(10_000)],
];

/** The trials of heaven. */
export const activity442 = event(
  {
    type: 442,
    name: '凌霄试炼',
    runs: 'turns',
    side: 'right',
    scenario: { props: [orders(200), jades(300), boxes(5)] },
  },
  kit => {
    const might = strength(kit);
    // A player who does all six in a day gets 48 orders and 7 boxes. Both fishing tasks read the
    // same measure, so the first 50 catches count for the second one too.
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [orders(5), boxes(1)] },
        { name: '开炮300次', measure: 'shots', need: 300, awards: [orders(5), boxes(1)] },
        { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [orders(8), boxes(1)] },
        { name: '捕获150条鱼', measure: 'catches', need: 150, awards: [orders(12), boxes(1)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [orders(8), boxes(1)] },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [orders(10), boxes(2)] },
      ],
    });
    // The free line holds bonuses, which must not enter the wallet, so awards go out through
    // might.give. A blow brings 100 experience before the player's bonus, so a level takes eight
    // blows and the whole pass 400. The bundle awards exactly what the two packs do together, for
    // 880 rather than 980, so their awards have to change in step.
    const track = pass(kit, {
      levels: 50,
      expPerLevel: 800,
      exp: might.exp,
      give: might.give,
      lines: [
        {
          // Levels have to count from 1, as level 0 would look up index -1. Level 5 gives
          // BONUSES[0], level 25 gives BONUSES[4] and level 30 starts over, so 50 levels bring
          // each bonus twice.
          awardsAt: level => (level % 5 ? FREE[level % 4] : [BONUSES[(level / 5 - 1) % 5]]),
        },
        {
          awardsAt: level => [level % 5 ? [score(12_000), orders(4)][level % 2] : brassMissiles(1)],
          pack: { id: 44211, name: '破阵战令', price: 300, awards: [score(130_000), orders(20)] },
        },
        {
          awardsAt: level => [level % 10 ? [score(25_000), jades(8), freezes(3)][level % 3] : goldMissiles(1)],
          pack: { id: 44212, name: '凌霄战令', price: 680, awards: [score(300_000), orders(40), jades(30)] },
        },
      ],
      bundle: { id: 44213, name: '双令合购', price: 880, awards: [score(430_000), orders(60), jades(30)] },
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 44201, name: '先锋礼包', price: 60, limit: 3, awards: [score(60_000), orders(15)] },
        { id: 44202, name: '天兵礼包', price: 300, limit: 2, awards: [score(300_000), orders(70), boxes(2)] },
        { id: 44203, name: '天将礼包', price: 680, awards: [score(680_000), orders(160), boxes(5), brassMissiles(1)] },
      ],
    });
    const ranking = contest(kit, {
      points: might.damage,
      rivals: { count: 60, best: 90_000, least: 800 },
      least: LEAST_DAMAGE,
      prizes: PRIZES,
    });
    const canStrike = bosses(kit, might);
    const box = draw(kit, { cost: boxes(1), pool: IN_BOX });
    const heldBoxes = (player: Player) => player.wallet.count(props.BOX.id);

    kit.cue(
      'strike the bosses',
      (player, blows = 100) => {
        // This spends no orders or beans and wins nothing. The default of 100 blows adds 10,000
        // damage and, without a bonus, 10,000 experience, enough for 12 levels.
        for (let blow = 0; blow < blows; blow++) might.struck(player, 100);
      },
      'how often',
    );

    kit.drop({ chance: byWorth(0.0005), awards: [orders(1)] });
    // The dots go by position, so the nulls keep the last flag in fifth place. It also lights
    // while the player holds an unopened box.
    kit.mainPage(CmdCode.XLZL_MAIN_PAGE, {
      rule: RULE,
      dots: [track.isDue, canStrike, null, null, player => chores.isDue(player) || heldBoxes(player) > 0],
    });
    kit.page(CmdCode.XLZL_TOKEN_PAGE, buildProto.CmTxz2Info, track.info);
    kit.claim(CmdCode.XLZL_TOKEN_AWARD, player => track.claim(player));
    kit.page(CmdCode.XLZL_TOKEN_LIBAO, buildProto.XlzlTokenLibaoPage, player => ({
      libaos: track.packPage(player).libaos.map(pack => ({ ...pack, state: Number(pack.state === PackState.BOUGHT) })),
    }));
    kit.page(CmdCode.XLZL_LIBAO_PAGE, buildProto.CmLibaoPage, player => ({ libaos: gifts.rows(player) }));
    kit.page(CmdCode.XLZL_TASK_PAGE, buildProto.XlzlTaskPage, player => ({
      page: { tasks: chores.rows(player) },
      item: boxes(heldBoxes(player)),
    }));
    kit.claim(CmdCode.XLZL_TASK_AWARD, chores.claim);
    kit.claim(CmdCode.XLZL_OPEN_BOX, (player, count) => merged(box.roll(player, count)));
    // The limit is what it takes to enter a tier. In a tier from 4 to 10, index 6 is the last
    // place: if that player has 3000, the limit is 3001. While the tier still has room, the least
    // damage for a ranking is enough.
    kit.page(CmdCode.XLZL_CHALLENGE_RANK, buildProto.XlzlRankPageResp, player => {
      const { myRank } = ranking.page(player);
      return {
        rankItems: ranking.tiers(player).map(({ begin, end, awards, players }) => ({
          minRank: begin,
          maxRank: end,
          scoreLimit: players.length > end - begin ? players[end - begin].value + 1 : LEAST_DAMAGE,
          award: awards,
          userList: players.map(({ nickname, value }) => ({ nickname, score: value })),
        })),
        myRank: { ...myRank, score: myRank.points },
        myAwards: myRank.awards,
      };
    });

    shop(kit, might);
  },
);
