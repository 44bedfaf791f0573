/*
 * Runs a cooking event: ingredients become dumplings, and dumplings are traded for prizes, while
 * fireworks feed a separate prize draw. Stock lives in the player's wallet, and the number of
 * dumplings made lives in a tally that drives both a daily task and the ranking. Sign-in, kitchen,
 * market and fireworks are each set up by a function that registers its commands and returns a
 * check. Those checks have to exist before kit.dots combines them into the flags of the main page.
 */
import { OfferState } from '@game/common/data/activity412';
import { SignState } from '@game/common/data/claims';
import { IN_THE_EVENT } from '@game/common/data/jumps';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity412';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { multiplied } from '../../families/awards';
import { chanceLines, chances } from '../../families/chances';
import { contest } from '../../families/contest';
import { draw } from '../../families/draw';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { exchange } from '../../families/exchange';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { signIn } from '../../families/signIn';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

/**
 * Names and props pair up by position. Each name is a function from a count to an award, so
 * flour(4) means four of FLOUR.
 */
const [flour, beans, pumpkins, yams, jujubes, fireworks] = [
  props.FLOUR,
  props.BEAN_PASTE,
  props.PUMPKIN,
  props.YAM,
  props.JUJUBE,
  props.FIREWORK,
].map(({ id }) => amountOf(id));
const [plain, green, orange, purple, red] = [
  props.RICE_DUMPLING,
  props.BEAN_DUMPLING,
  props.PUMPKIN_DUMPLING,
  props.YAM_DUMPLING,
  props.JUJUBE_DUMPLING,
].map(({ id }) => amountOf(id));
/**
 * The ingredients that can stand in for one another. This list feeds the scenario, the random drop
 * and the choice in the packs, so a new entry appears in all three. Flour is left out because
 * every recipe needs it.
 */
const FILLINGS = [beans, pumpkins, yams, jujubes];

const RULE = [
  '1. 捕鱼、签到、完成任务可获得食材与盛世烟花，礼包中还可自选一种食材。',
  '2. 消耗食材制作五种元宵，元宵可兑换丰厚奖励，兑换次数每日0点重置，多余的元宵可在背包中丢弃，换回幸运豆。',
  '3. 燃放盛世烟花可随机获得一份奖励。',
  '4. 每日可签到一次；当日购买任意礼包后签到，奖励翻倍。',
  '5. 排行榜按制作的元宵数量排名，奖励在活动结束后通过邮件发放。',
].join('<br/>');

/**
 * Counts dumplings, not requests to make them.
 */
const MADE = 'activity412.made';

/** The rice dumplings. */
export const activity412 = event(
  {
    type: 412,
    name: '团圆元宵',
    runs: 'headline',
    side: 'left',
    greets: true,
    scenario: {
      props: [flour(60), ...FILLINGS.map(filling => filling(20)), fireworks(12), plain(10), green(6), red(3)],
    },
  },
  kit => {
    const { tally } = kit.world;
    // The calls up to kit.dots do two things: they register commands, and most of them return the
    // check needed for the flags.
    const isSignDue = doublingCalendar(kit);
    const canMake = kitchen(kit);
    const canExchange = market(kit);
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [flour(4), beans(2)] },
        { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [flour(4), pumpkins(2)] },
        { name: '开炮500次', measure: 'shots', need: 500, awards: [flour(4), yams(2)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [jujubes(3), fireworks(2)] },
        { name: '制作10个元宵', measure: MADE, need: 10, awards: [fireworks(2), score(1000)], roomId: IN_THE_EVENT },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [flour(6), fireworks(1)] },
      ],
    });
    choicePacks(kit);
    const canFire = fireworksShow(kit);
    // Points are counted over the whole occasion. Trading dumplings away doesn't touch this tally,
    // so it costs no rank.
    const ranking = contest(kit, {
      points: player => tally.count(player, kit.occasion, MADE),
      rivals: { count: 40, best: 420, least: 12 },
    });
    // The order is that of the flags on the page, and a null keeps the place of an entry without a
    // check.
    const flagsOf = kit.dots([isSignDue, canMake, canExchange, chores.isDue, null, canFire, null]);

    // The filling is given as a function so that the dice can choose anew at each call. A plain
    // list would fix one filling at set-up.
    kit.drop(
      { chance: byWorth(0.003), awards: [flour(1)] },
      { chance: byWorth(0.003), awards: () => kit.world.dice.pick(FILLINGS)(1) },
      { chance: byWorth(0.0006), awards: [fireworks(1)] },
    );
    kit.page(CmdCode.XQYYNYX_MAIN_PAGE, buildProto.YuanXiaoMainPage, player => ({
      rpList: flagsOf(player),
      actTime: kit.occasion.timeText(player),
      rule: RULE,
    }));
    kit.page(CmdCode.XQYYNYX_TASK_PAGE, buildProto.YuanXiaoTaskPage, player => ({ tasks: chores.rows(player) }));
    kit.onPlayer(
      CmdCode.XQYYNYX_TASK_AWARD,
      { request: buildProto.YuanXiaoTaskAwardReq, reply: buildProto.YuanXiaoTaskAwardResp },
      ({ player, request, reply }) => reply({ awards: chores.claim(player, request.id) }),
    );
    // The contest calls its list rankList, while this message calls it rankInfo.
    kit.page(CmdCode.XQYYNYX_RANK_PAGE, buildProto.YuanXiaoRankPage, player => {
      const { rankList, myRank } = ranking.page(player);
      return { rankInfo: rankList, myRank };
    });
  },
);

/**
 * Puts what the player has beside what is needed, for one dumpling or one trade. The stock isn't
 * capped at the need.
 */
const costOf = (player: Player, awards: readonly Award[]) =>
  awards.map(({ id, count }) => ({ itemId: id, have: player.wallet.count(id), need: count }));
/**
 * Looks at each entry by itself, so a cost must not list the same id twice. The recipes keep to
 * that.
 */
const affords = (player: Player, awards: readonly Award[]): boolean =>
  awards.every(({ id, count }) => player.wallet.count(id) >= count);

const SIGN_DAYS = [
  [flour(6), beans(3)],
  [flour(6), pumpkins(3)],
  [flour(6), yams(3)],
  [fireworks(2), jujubes(3)],
  [flour(8), diamonds(20)],
  [fireworks(3), lamps(5)],
  [silverMissiles(1), fireworks(4)],
];

/** A sign-in that pays double on a day on which the player has bought a pack. The result tells whether a day is due. */
function doublingCalendar(kit: EventKit) {
  const { tally } = kit.world;
  const calendar = signIn(kit, { days: SIGN_DAYS });
  // Looks at today's pack purchases at the moment of the call. A pack bought after signing in
  // doesn't raise what was already paid.
  const paysDouble = (player: Player) => tally.count(player, 'day', 'packs') > 0;
  // Sent to the client in place of CLAIMABLE when signing in would pay double. It is set on a copy
  // of the row, so the calendar's own states stay as they are.
  const DOUBLED = 3;

  kit.page(CmdCode.XQYYNYX_SIGN_PAGE, buildProto.YuanXiaoSignPage, player => ({
    signInfo: calendar
      .rows(player)
      .map(row => (row.state === SignState.CLAIMABLE && paysDouble(player) ? { ...row, state: DOUBLED } : row)),
  }));
  kit.onPlayer(
    CmdCode.XQYYNYX_SIGN_OPT,
    { request: buildProto.YuanXiaoSignAwardReq, reply: buildProto.YuanXiaoSignAwardResp },
    ({ player, request, reply }) => {
      // This relies on sign having paid the awards once already. For a buyer the code below gives
      // them a second time and reports the sum: six flour are shown as twelve.
      const awards = calendar.sign(player, request.day);
      // Without a pack bought today the single share is all, and the reply ends here.
      if (!paysDouble(player)) return reply({ awards });
      player.wallet.give(...awards);
      reply({ awards: multiplied(awards, 2) });
    },
  );
  return calendar.isDue;
}

/**
 * Each cost is for one dumpling and is multiplied by the count on making: four of recipe 5 use 12
 * flour, 8 jujubes and 4 bean paste.
 */
const RECIPES = [
  { id: 1, makes: plain, cost: [flour(3)] },
  { id: 2, makes: green, cost: [flour(2), beans(2)] },
  { id: 3, makes: orange, cost: [flour(2), pumpkins(2)] },
  { id: 4, makes: purple, cost: [flour(2), yams(2)] },
  { id: 5, makes: red, cost: [flour(3), jujubes(2), beans(1)] },
];

/** The result tells whether the player has the ingredients for any dumpling. */
function kitchen(kit: EventKit) {
  // makes is a function, so the page calls it with 1 just to read the id of the dumpling.
  kit.page(CmdCode.XQYYNYX_MAKE_PAGE, buildProto.MakeYuanXiaoPage, player => ({
    yuXiaoInfo: RECIPES.map(({ id, makes, cost }) => ({ id, itemId: makes(1).id, cost: costOf(player, cost) })),
  }));
  kit.onPlayer(
    CmdCode.XQYYNYX_MAKE_OPT,
    { request: buildProto.MakeYuanXiaoReq, reply: buildProto.MakeYuanXiaoResp },
    ({ player, request: { id, count }, reply }) => {
      const recipe = RECIPES.find(one => one.id === id);
      if (!recipe) throw new Refusal(Refusal.INVALID);
      // The ingredients go first, so nothing is made or counted if the wallet refuses.
      player.wallet.take(...multiplied(recipe.cost, count));
      const made = recipe.makes(count);
      player.wallet.give(made);
      // Adds the whole count, so ten dumplings made in one request complete the daily task.
      kit.world.tally.add(player, MADE, count);
      reply({ awards: [made] });
    },
  );
  // Tests the cost of a single dumpling, and one recipe within reach is enough.
  return (player: Player) => RECIPES.some(({ cost }) => affords(player, cost));
}

/**
 * The limits run per day: offer 2 can turn ten plain dumplings into 10,000 score in five trades.
 */
const OFFERS = [
  { id: 1, cost: [plain(2), green(2), red(2)], awards: [silverMissiles(1)], limit: 1 },
  { id: 2, cost: [plain(2)], awards: [score(2000)], limit: 5 },
  { id: 3, cost: [green(2)], awards: [locks(3)], limit: 3 },
  { id: 4, cost: [orange(2)], awards: [freezes(5)], limit: 3 },
  { id: 5, cost: [purple(2)], awards: [lamps(4)], limit: 3 },
  { id: 6, cost: [orange(2), purple(2)], awards: [diamonds(15)], limit: 3 },
  { id: 7, cost: [red(2), purple(1)], awards: [brassMissiles(1)], limit: 2 },
];

/** The result tells whether there is an offer that the player can take and hasn't seen yet. */
function market(kit: EventKit) {
  const stall = exchange(kit, { per: 'day', offers: OFFERS });

  // The state is worked out from the offer with its original cost. The have-and-need list replaces
  // that cost only in the copy that is sent.
  kit.page(CmdCode.XQYYNYX_EXCHANGE_PAGE, buildProto.ExchangeYuanXiaoPage, player => ({
    yuXiaoInfo: stall.rows(player).map(offer => ({
      ...offer,
      cost: costOf(player, offer.cost),
      award: offer.awards,
      state: stall.canMake(player, offer) ? OfferState.OPEN : OfferState.CLOSED,
    })),
  }));
  kit.onPlayer(
    CmdCode.XQYYNYX_EXCHANGE_OPT,
    { request: buildProto.ExchangeYuanXiaoReq, reply: buildProto.ExchangeYuanXiaoResp },
    ({ player, request, reply }) => reply({ awards: stall.trade(player, request.id) }),
  );
  return stall.isDue;
}

/** The packs. `chosen` is how much a pack brings of the filling that the player chooses. */
const PACKS = [
  { id: 41201, name: '元宵礼包', price: 60, limit: 3, awards: [score(60_000), flour(10)], chosen: 6 },
  { id: 41202, name: '团圆礼包', price: 300, limit: 2, awards: [score(300_000), flour(40), fireworks(5)], chosen: 30 },
  { id: 41203, name: '盛世礼包', price: 680, awards: [score(680_000), flour(80), fireworks(15)], chosen: 70 },
];

function choicePacks(kit: EventKit): void {
  // hasOwnCommand marks every pack because these are sold through the command below, which carries
  // the chosen filling along.
  const gifts = packs(kit, { per: 'day', list: PACKS.map(pack => ({ ...pack, hasOwnCommand: true })) });
  // Gives one possible award per filling: pack 41202 offers 30 of any of the four. An unknown pack
  // has no choices.
  const choicesOf = (packId: number) => {
    const pack = PACKS.find(({ id }) => id === packId);
    return pack ? FILLINGS.map(filling => filling(pack.chosen)) : [];
  };

  kit.page(CmdCode.XQYYNYX_LIBAO_PAGE, buildProto.YuanXiaoLibaoPage, player => ({
    libaoInfo: gifts.rows(player).map(row => ({ ...row, select: choicesOf(row.libaoId) })),
  }));
  kit.onPlayer(
    CmdCode.XQYYNYX_LIBAO_BUY,
    { request: buildProto.BuyYuanXiaoLibaoReq, reply: buildProto.BuyYuanXiaoLibaoResp },
    ({ player, request, reply }) => {
      // The request names only an id, and the amount comes from PACKS. An unknown pack and a
      // filling that isn't on offer both leave this undefined and end in the refusal below.
      const chosen = choicesOf(request.libaoId).find(({ id }) => id === request.select);
      if (!chosen) throw new Refusal('请先选择一种材料');
      reply({ awards: gifts.sellWithChoice(player, request.libaoId, chosen) });
    },
  );
}

/**
 * The weights add up to 100, so each reads as a percentage: 0.2 for the golden missile. The red
 * dumpling can go straight to the market.
 */
const FIREWORK_PRIZES = chances(
  [24, score(1500)],
  [16, score(3000)],
  [14, diamonds(5)],
  [12, locks(3)],
  [12, lamps(3)],
  [10, red(1)],
  [8, score(8000)],
  [3, brassMissiles(1)],
  [0.8, silverMissiles(1)],
  [0.2, goldMissiles(1)],
);

/** The result tells whether the player has a firework. */
function fireworksShow(kit: EventKit) {
  const lottery = draw(kit, { cost: fireworks(1), pool: FIREWORK_PRIZES });
  // Wraps the count as an award, the shape that the page sends. The flag and the leftover loop
  // read its count.
  const held = (player: Player) => fireworks(player.wallet.count(props.FIREWORK.id));

  mailLeftovers(
    kit,
    undefined,
    player => {
      const won: Award[] = [];
      // Plays until no firework is left. The loop ends only because each play takes one from the
      // wallet, and the winnings are returned for the mail instead of being given here.
      while (held(player).count > 0) won.push(...lottery.play(player));
      return won;
    },
    [props.FIREWORK.id],
  );

  // The chances come from the same table that the lottery draws from, so the text follows any
  // change to the weights.
  kit.page(CmdCode.XQYYNYX_FIRE_PAGE, buildProto.FireYuanXiaoPage, player => ({
    have: held(player),
    perNeed: fireworks(1),
    roomId: 0,
    probShow: chanceLines(FIREWORK_PRIZES).join('<br/>'),
  }));
  kit.onPlayer(
    CmdCode.XQYYNYX_FIRE_OPT,
    { request: buildProto.FireYuanXiaoReq, reply: buildProto.FireYuanXiaoResp },
    ({ player, reply }) => {
      reply({ awards: lottery.roll(player) });
    },
  );
  return (player: Player) => held(player).count > 0;
}
