/*
 * Lets players pay hearts or diamonds for wishes that bring random beans and fixed credit, and
 * opens boxes at set numbers of wishes. Both payments end in wish, which adds to a single tally;
 * box progress, the daily diamond limit and the count for today are all read from it. One request
 * carries the three operations, told apart by optType. Hearts left over are turned into wishes and
 * their yield is mailed.
 */
import { TASK_STATES } from '@game/common/data/claims';
import { type Award, PropId, score } from '@game/common/data/props';
import { HeartWishes, WishOption } from '@game/common/data/seaGodRoad';
import { markedBeans } from '@game/common/markedBeans';
import { props } from '@game/common/props/seaGodRoad';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { Period } from '../../../calendar/Calendar';
import { rulesOf } from '../../../core/markup';
import { merged } from '../../../families/awards';
import { claims } from '../../../families/claims';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, goldMissiles, silverMissiles } from '../../../families/goods';
import { mailLeftovers } from '../../../families/leftovers';
import { Refusal } from '../../../feature';
import { compasses, credit, hearts, sails } from './goods';

/** The beans of one wish, each with its weight. */
const HEART_YIELDS = [
  { beans: 500, weight: 50 },
  { beans: 1000, weight: 35 },
  { beans: 2000, weight: 12 },
  { beans: 10_000, weight: 3 },
];
/**
 * The weights of each table add up to 100. On average a diamond wish brings 1350 + 2100 + 1800 +
 * 2500 = 7750 beans, and a heart wish 1140.
 */
const DIAMOND_YIELDS = [
  { beans: 3000, weight: 45 },
  { beans: 6000, weight: 35 },
  { beans: 12_000, weight: 15 },
  { beans: 50_000, weight: 5 },
];
/**
 * Reads only the first and last rows, so the tables must run from the smallest yield to the
 * largest.
 */
const rangeOf = (yields: typeof HEART_YIELDS) =>
  [yields[0], yields[yields.length - 1]].map(({ beans }) => markedBeans(beans)).join();

const CREDIT_A_WISH = 5;
/** The price in hearts, by the number of wishes. */
const HEARTS = { 1: 1, 10: 9 };
const DIAMONDS = 20;
const DIAMOND_WISHES_A_DAY = 5;

/**
 * The id doubles as the number of wishes that the box needs.
 */
const BOXES = [
  { id: 10, awards: [compasses(2), score(3000)] },
  { id: 30, awards: [sails(2), diamonds(10)] },
  { id: 60, awards: [brassMissiles(2), compasses(5)] },
  { id: 100, awards: [silverMissiles(1), score(20_000)] },
  { id: 150, awards: [goldMissiles(1), diamonds(50)] },
].map(box => ({ ...box, need: box.id }));

const MEASURE = 'seaGodRoad.wishes';

const RULES = rulesOf(
  `消耗海洋之心或绿钻向海神许愿，每次许愿可获得幸运豆与${CREDIT_A_WISH}海神积分。`,
  '海洋之心可通过航海任务、探宝与捕鱼掉落获得。',
  '许愿次数达标即可领取进度奖励，每次许愿还可获得当日海神赐福的一次机会。',
);

/** Wishes for hearts and diamonds, and the boxes on their way. */
export function wishes(kit: EventKit) {
  const { dice, tally } = kit.world;
  // Without a kind, heart and diamond wishes count together.
  const countIn = (player: Player, period: Period, kind?: string) =>
    tally.count(player, period, MEASURE, kind ? { kinds: [kind] } : {});
  const boxes = claims(kit, {
    key: 'boxes',
    goals: BOXES,
    progress: player => countIn(player, kit.occasion),
    isPaidFor: true,
  });

  /** Makes wishes, and returns what they bring. The caller hands it over. */
  function wish(player: Player, kind: 'heart' | 'diamond', times: number): Award[] {
    // A tenfold wish counts as ten, for the boxes as well as for the day's total.
    tally.add(player, MEASURE, times, { kind });
    const yields = kind === 'heart' ? HEART_YIELDS : DIAMOND_YIELDS;
    // Every wish rolls its own beans, and merging joins the rolls into one award. Ten wishes add
    // 50 credit.
    return merged([
      ...Array.from({ length: times }, () => score(dice.weighted(yields).beans)),
      credit(times * CREDIT_A_WISH),
    ]);
  }

  function wishWithHearts(player: Player, times: keyof typeof HEARTS): Award[] {
    // The price is taken first, so if that throws, no wish is tallied.
    player.wallet.take(hearts(HEARTS[times]));
    return wish(player, 'heart', times);
  }

  mailLeftovers(
    kit,
    undefined,
    player => {
      const won: Award[] = [];
      const held = () => player.wallet.count(props.HEART.id);
      // Tens are cheaper, so they go first: 23 hearts make two tens for 18 and five single wishes,
      // 25 in all. The loop ends because each round takes hearts from the wallet.
      while (held() > 0) won.push(...wishWithHearts(player, held() >= HEARTS[10] ? 10 : 1));
      return won;
    },
    [props.HEART.id],
  );

  // Puts the awards in the wallet and passes them on for the reply. Leftovers skip this step,
  // since their awards travel by mail.
  function given(player: Player, awards: Award[]): Award[] {
    player.wallet.give(...awards);
    return awards;
  }

  const operations: Record<number, (player: Player, value: number) => Award[]> = {
    // Any value other than TEN makes a single wish.
    [WishOption.HEARTS]: (player, value) => given(player, wishWithHearts(player, value === HeartWishes.TEN ? 10 : 1)),
    [WishOption.DIAMONDS](player) {
      // Checked before the diamonds are taken, so a refused wish costs nothing. With 4 made today
      // the fifth still passes.
      if (countIn(player, 'day', 'diamond') >= DIAMOND_WISHES_A_DAY) throw new Refusal('今日绿钻许愿次数已用完');
      player.wallet.take(diamonds(DIAMONDS));
      return given(player, wish(player, 'diamond', 1));
    },
    [WishOption.BOX]: boxes.claim,
  };

  kit.page(CmdCode.HAI_SHEN_WISH_PAGE, buildProto.HaiShenWishPageResp, player => ({
    haiXinWish: {
      desc: rangeOf(HEART_YIELDS),
      wish1Cost: HEARTS[1],
      wish10Cost: HEARTS[10],
      wishPropId: props.HEART.id,
      userPropCount: player.wallet.count(props.HEART.id),
    },
    zuanShiWish: {
      desc: rangeOf(DIAMOND_YIELDS),
      wish1Cost: DIAMONDS,
      wishPropId: PropId.DIAMOND,
      doneWishCount: countIn(player, 'day', 'diamond'),
      wishLimit: DIAMOND_WISHES_A_DAY,
    },
    userProcess: countIn(player, kit.occasion),
    itemList: boxes.rows(player).map(({ need, status, awards }) => ({
      process: need,
      status: TASK_STATES[status],
      awards,
    })),
    playRule: RULES,
  }));

  const messages = { request: buildProto.HaiShenWishOptReq, reply: buildProto.HaiShenWishOptResp };
  kit.onPlayer(CmdCode.HAI_SHEN_WISH_OPT, messages, ({ player, request: { optType, optVal }, reply }) => {
    // An unknown operation is refused here instead of failing as a call on undefined.
    if (!operations[optType]) throw new Refusal(Refusal.INVALID);
    reply({ awards: operations[optType](player, optVal) });
  });

  // A single heart is enough to count as due, since it pays for one wish.
  const isDue = (player: Player) => boxes.isDue(player) || player.wallet.count(props.HEART.id) >= HEARTS[1];
  return { isDue, madeToday: (player: Player) => countIn(player, 'day') };
}
