/*
 * Runs a festival around an egg ladder. Sign-in, tasks, the pass and packs bring hammers, each
 * hammer breaks an egg, and the eggs give snowflakes that buy cannon parts. Tasks also earn the
 * experience that drives the pass, and packs bought during the event give chances to sign for
 * other days. Most claims arrive through one request with an option number, while breaking eggs
 * has its own. The ladder keeps each player's floor and broken eggs, and the floor is also the
 * score of the ranking.
 */
import { Break, Option } from '@game/common/data/activity445';
import { CANNON_PARTS } from '@game/common/data/cannonParts';
import { SignKind } from '@game/common/data/claims';
import { IN_THE_EVENT } from '@game/common/data/jumps';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity445';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { contest } from '../../families/contest';
import { draw } from '../../families/draw';
import { event, type EventKit } from '../../families/event';
import { exchange } from '../../families/exchange';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { packs } from '../../families/packs';
import { pass } from '../../families/pass';
import { signIn } from '../../families/signIn';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

const [hammers, flakes] = [props.HAMMER.id, props.SNOWFLAKE.id].map(amountOf);

const RULE = [
  '1. 签到、完成任务可获得好运锤，任务每日0点重置。',
  '2. 活动期间每购买1个礼包可获得1次补签或提前签到机会。',
  '3. 领取任务奖励可提升战令等级，解锁进阶、至尊战令可领取更多奖励。',
  '4. 天梯每层有5枚金蛋，每枚消耗1把好运锤。其中一枚藏有金钥匙，可向上攀登1至3层。',
  '5. 每枚金蛋都有雪花币，雪花币可兑换炮台部件；使用部件即可激活，集齐四类可组装炮台。',
  '6. 排行榜按天梯层数排名，奖励在活动结束后通过邮件发放。',
].join('<br/>');

/**
 * Indexed by the kind of part less one, so kind 1 costs 120 and kind 4 costs 50. One part of each
 * of the four kinds comes to 300 snowflakes.
 */
const PART_PRICES = [120, 80, 50, 50];

/** The winter festival. */
export const activity445 = event(
  {
    type: 445,
    name: '冰雪天梯',
    runs: 'headline',
    side: 'left',
    greets: true,
    scenario: { props: [hammers(30), flakes(300)] },
  },
  kit => {
    const calendar = signIn(kit, {
      days: [hammers(3), score(5000), flakes(20), diamonds(20), hammers(6), flakes(40), silverMissiles(1)].map(
        award => [award],
      ),
      makeUp: { chances: player => kit.world.tally.count(player, kit.occasion, 'packs') },
    });
    // All five tasks together are worth 700 experience a day, which is seven levels of the pass.
    // The egg task counts hammers spent, which works because each egg costs exactly one.
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [hammers(1), score(500)], exp: 100 },
        { name: '捕获100条鱼', measure: 'catches', need: 100, awards: [hammers(2), freezes(1)], exp: 100 },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [hammers(2), flakes(10)], exp: 200 },
        {
          name: '砸开5枚金蛋',
          measure: 'spent',
          kinds: [props.HAMMER.id],
          need: 5,
          awards: [flakes(10)],
          exp: 100,
          roomId: IN_THE_EVENT,
        },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [hammers(3), flakes(20)], exp: 200 },
      ],
    });
    // The bundle costs 880 rather than 980 and awards the beans and hammers of both packs, 430,000
    // and 17, with 50 snowflakes on top.
    const track = pass(kit, {
      levels: 30,
      expPerLevel: 100,
      exp: chores.exp,
      lines: [
        { awardsAt: level => [[hammers(1), score(1000), flakes(5)][level % 3]] },
        {
          awardsAt: level => [level % 2 ? hammers(2) : score(20_000)],
          pack: { id: 44511, name: '进阶战令', price: 300, awards: [score(130_000), hammers(5)] },
        },
        {
          // This line gives two awards a level. Level 10 brings a gold missile and three hammers,
          // level 11 brings 20,000 beans and 15 snowflakes.
          awardsAt: level => [level % 10 ? score(20_000) : goldMissiles(1), level % 2 ? flakes(15) : hammers(3)],
          pack: { id: 44512, name: '至尊战令', price: 680, awards: [score(300_000), hammers(12)] },
        },
      ],
      bundle: { id: 44513, name: '双令合购', price: 880, awards: [score(430_000), hammers(17), flakes(50)] },
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 44501, name: '初雪礼包', price: 60, limit: 3, awards: [score(60_000), hammers(4)] },
        { id: 44502, name: '暖冬礼包', price: 300, limit: 2, awards: [score(300_000), hammers(18), flakes(30)] },
        {
          id: 44503,
          name: '极光礼包',
          price: 680,
          awards: [score(680_000), hammers(40), flakes(80), brassMissiles(1)],
        },
      ],
    });
    const shop = exchange(kit, {
      offers: CANNON_PARTS.map(({ propId, kind }) => ({
        id: propId,
        type: kind,
        cost: flakes(PART_PRICES[kind - 1]),
        awards: [{ id: propId, count: 1 }],
        limit: 1,
      })),
    });
    const canBreak = eggLadder(kit);
    // The flags go by position, and the nulls keep the places of pages that have none. The main
    // page sends the result of the same function, so both show the same dots.
    const flagsOf = kit.dots([calendar.isDue, track.isDue, chores.isDue, canBreak, null, null, null, null]);

    kit.page(CmdCode.DDDZZ_MAIN_PAGE, buildProto.DddzzMainPageRes, player => ({
      actTimeStr: `活动时间:${kit.occasion.timeText(player)}`,
      rp: flagsOf(player),
      rule: RULE,
    }));
    kit.page(CmdCode.DDDZZ_SIGN_PAGE, buildProto.DddzzSignPageRes, player => ({
      page: { signInfo: calendar.rows(player) },
      freeCount: calendar.chancesOf(player),
      reSignNeed: 1,
      preSignNeed: 1,
    }));
    kit.page(CmdCode.DDDZZ_TOKEN_PAGE, buildProto.CmTxz2Info, track.info);
    kit.page(CmdCode.DDDZZ_TOKEN_LIBAO_PAGE, buildProto.DddzzTokenLibaoPageRes, track.packPage);
    kit.page(CmdCode.DDDZZ_TASK_PAGE, buildProto.DddzzTaskPageRes, player => ({
      taskItem: chores.rows(player).map(row => ({ ...row, extra: row.exp })),
    }));
    kit.page(CmdCode.DDDZZ_LIBAO_PAGE, buildProto.LibaoPage, player => ({ infos: gifts.rows(player) }));
    // The page has room for one award an offer, so only the first is sent. That loses nothing, as
    // each offer above is made with a single part.
    kit.page(CmdCode.DDDZZ_EXCHANGE_PAGE, buildProto.DddzzExchangePageRes, player => ({
      items: shop.rows(player).map(row => ({ ...row, award: row.awards[0], buyTimes: row.bought })),
      cost: flakes(player.wallet.count(props.SNOWFLAKE.id)),
    }));
    kit.options(
      CmdCode.DDDZZ_OPT,
      {
        request: buildProto.DddzzOptReq,
        reply: buildProto.DddzzOptRes,
        read: ({ opt, params }) => [opt, params],
        answer: (opt, awards) => ({ opt, awards }),
      },
      {
        // The sign kinds and the options are keys of one object and share the request's option
        // number. Their values must not overlap, or the later entry would silently replace the
        // earlier one.
        [SignKind.ON_TIME]: (player, day) => calendar.sign(player, day, SignKind.ON_TIME),
        [SignKind.LATE]: (player, day) => calendar.sign(player, day, SignKind.LATE),
        [SignKind.EARLY]: (player, day) => calendar.sign(player, day, SignKind.EARLY),
        [Option.CLAIM_PASS]: track.claim,
        [Option.CLAIM_TASK]: chores.claim,
        [Option.EXCHANGE]: shop.trade,
      },
    );
  },
);

const EGGS = [0, 1, 2, 3, 4];
const FLAKES_AN_EGG = 3;
/**
 * The index gives the height: 70 in 100 climbs go up one floor, 22 go up two and 8 go up three,
 * about 1.4 floors on average.
 */
const CLIMBS = [70, 22, 8].map((weight, index) => ({ floors: index + 1, weight }));
const SPECIAL_PRIZES = [
  { ...silverMissiles(1), weight: 1 },
  { ...brassMissiles(1), weight: 5 },
  { ...score(20_000), weight: 6 },
];
/**
 * The special prizes have to be these same objects and not copies, because the floor page finds
 * them with includes, which compares by identity. The weights add up to 12 + 90 + 400 = 502, so a
 * silver missile comes up about once in 500 eggs.
 */
const PRIZES = [
  ...SPECIAL_PRIZES,
  ...[score(3000), diamonds(5), lamps(1)].map(prize => ({ ...prize, weight: 30 })),
  ...[score(1000), diamonds(2), locks(1), freezes(1)].map(prize => ({ ...prize, weight: 100 })),
];

/** The ladder and its ranking. The result tells whether a player can break an egg. */
function eggLadder(kit: EventKit) {
  const { dice } = kit.world;
  // Everybody starts on floor 1. The broken positions belong to the current floor only.
  const standingOf = kit.state(() => ({ floor: 1, broken: [] as number[] }), { key: 'ladder' });
  const held = (player: Player) => player.wallet.count(props.HAMMER.id);
  const eggs = draw(kit, { cost: hammers(1), pool: PRIZES });
  const ranking = contest(kit, {
    // A player who has never climbed is not ranked.
    points: player => (standingOf(player).floor > 1 ? standingOf(player).floor : 0),
    rivals: { count: 40, best: 160, least: 10 },
  });

  kit.page(CmdCode.DDDZZ_RANK_PAGE, buildProto.ActRankPage, ranking.page);
  kit.page(CmdCode.DDDZZ_FLOOR_PAGE, buildProto.DddzzFloorPageRes, player => ({
    cost: { id: props.HAMMER.id, myCount: held(player) },
    myFloor: standingOf(player).floor,
    awardPos: standingOf(player).broken,
    awardShow: PRIZES.map(show => ({ show, type: Number(SPECIAL_PRIZES.includes(show)) })),
    rankList: ranking
      .page(player)
      .rankList.slice(0, 3)
      .map(row => ({ ...row, floor: row.points })),
  }));

  const messages = { request: buildProto.DddzzFloorAwardReq, reply: buildProto.DddzzFloorAwardRes };
  kit.onPlayer(CmdCode.DDDZZ_FLOOR_AWARD, messages, ({ player, request: { times, pos }, reply }) => {
    const standing = standingOf(player);
    const whole = EGGS.filter(egg => !standing.broken.includes(egg));
    // If the player has fewer hammers than eggs, the first eggs break. If he has none, the draw refuses.
    const hit =
      times === Break.ALL
        ? whole.slice(0, Math.max(1, held(player)))
        : whole.filter(egg => times === Break.ONE && egg === pos);
    // Breaking one egg ends here if its position is already broken or isn't one of 0 to 4, and so
    // does a request with an unknown mode. Nothing has been paid yet.
    if (hit.length === 0) throw new Refusal(Refusal.INVALID);

    // The roll takes the hammers, so it has to come before the snowflakes and the climb. If it
    // refuses, the player's standing is unchanged.
    const prizes: Award[] = eggs.roll(player, hit.length);
    const coins = flakes(FLAKES_AN_EGG * hit.length);
    player.wallet.give(coins);
    // One egg of every floor holds the key.
    const addFloor = dice.chance(hit.length / whole.length) ? dice.weighted(CLIMBS).floors : 0;
    standing.floor += addFloor;
    // A climb leads to a floor with five whole eggs. Without one, the eggs just broken join the
    // earlier ones, which raises the chance of the next blow.
    standing.broken = addFloor > 0 ? [] : [...standing.broken, ...hit];
    reply({ addFloor, finalFloor: standing.floor, awards: merged([...prizes, coins]) });
  });

  return (player: Player) => held(player) > 0;
}
