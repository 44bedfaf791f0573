/*
 * Sets up a festival event around two games, a tower climbed with bouquets and a garden planted
 * with seeds. Sign-in, daily tasks, a pass, packs and drops supply those two props, and the tasks'
 * exp also drives the pass. Each game registers its own pages and state and returns a function
 * that tells whether the player can act, which becomes a red dot on the main page. What is left of
 * love and cards in the garden is turned into prizes through mailLeftovers.
 */
import { Claim, Play } from '@game/common/data/activity448';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity448';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { draw } from '../../families/draw';
import { event, type EventKit } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { drain, mailLeftovers, partOf } from '../../families/leftovers';
import { packs } from '../../families/packs';
import { pass } from '../../families/pass';
import { signIn } from '../../families/signIn';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

const [bouquets, seeds] = [props.BOUQUET.id, props.SEED.id].map(amountOf);
/**
 * One of each card. The same list serves as the price of a season draw, as the cards a flower may
 * bring, and as the test for a full set.
 */
const CARDS = [props.SPRING, props.SUMMER, props.AUTUMN, props.WINTER].map(({ id }) => ({ id, count: 1 }));

const RULE = [
  '1. 签到、完成任务及捕鱼可获得彩花束与百花种，任务每日0点重置。',
  '2. 掷花登楼：每次消耗1份彩花束，落在云梯格即可登上新楼层并获得登楼奖励。',
  '3. 百花结缘：每次消耗1颗百花种，获得幸运豆与爱心，并有机会获得四季花笺。',
  '4. 爱心达到要求可开启花缘卡；集齐四季花笺可参与四季抽奖。',
  '5. 排行榜按登楼层数排名，奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** The flower festival. */
export const activity448 = event(
  {
    type: 448,
    name: '花朝游园会',
    runs: 'headline',
    side: 'left',
    greets: true,
    scenario: { props: [bouquets(30), seeds(30), ...CARDS.map(({ id }) => ({ id, count: 2 }))] },
  },
  kit => {
    // This callback reaches constants declared further down, such as LIFT and CELLS, so it must
    // not run before the module has finished loading.
    const calendar = signIn(kit, {
      days: [bouquets(3), seeds(3), diamonds(20), bouquets(4), seeds(4), lamps(5), silverMissiles(1)].map(award => [
        award,
      ]),
    });
    // A full day of tasks brings 600 exp, which is six levels of the pass at 100 exp each.
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [bouquets(2)], exp: 100 },
        { name: '捕获60条鱼', measure: 'catches', need: 60, awards: [bouquets(3)], exp: 100 },
        { name: '开炮600次', measure: 'shots', need: 600, awards: [seeds(3)], exp: 100 },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [seeds(2)], exp: 100 },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [bouquets(4)], exp: 200 },
      ],
    });
    const track = pass(kit, {
      levels: 30,
      expPerLevel: 100,
      exp: chores.exp,
      lines: [
        { awardsAt: level => [[seeds(1), score(1000), bouquets(1)][level % 3]] },
        {
          awardsAt: level => [level % 2 ? bouquets(2) : score(20_000)],
          pack: { id: 44811, name: '花朝战令', price: 300, awards: [score(130_000), bouquets(5)] },
        },
        {
          // Levels 10, 20 and 30 bring a gold missile. They are even, so bouquets come with it,
          // never seeds.
          awardsAt: level => [level % 10 ? score(20_000) : goldMissiles(1), level % 2 ? seeds(2) : bouquets(2)],
          pack: { id: 44812, name: '百花战令', price: 680, awards: [score(300_000), seeds(12)] },
        },
      ],
      bundle: { id: 44813, name: '双令合购', price: 880, awards: [score(430_000), bouquets(10), seeds(10)] },
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 44801, name: '春风礼包', price: 60, limit: 3, awards: [score(60_000), bouquets(3), seeds(3)] },
        { id: 44802, name: '花雨礼包', price: 300, limit: 2, awards: [score(300_000), bouquets(14), seeds(14)] },
        {
          id: 44803,
          name: '锦簇礼包',
          price: 680,
          awards: [score(680_000), bouquets(30), seeds(30), brassMissiles(1)],
        },
      ],
    });
    // Both calls also register the pages, state and offers of their game, so they are needed for
    // more than the dots.
    const canClimb = towerOfFlowers(kit);
    const canPlant = gardenOfFate(kit);

    kit.drop({ chance: byWorth(0.0002), awards: [bouquets(1), seeds(1)] });
    kit.mainPage(CmdCode.HZYYH_MAIN_PAGE, {
      rule: RULE,
      dots: [calendar.isDue, canClimb, canPlant, track.isDue, chores.isDue, null, null],
    });
    kit.page(CmdCode.HZYYH_SIGN_PAGE, buildProto.CmSignPage, player => ({ signInfo: calendar.rows(player) }));
    kit.page(CmdCode.HZYYH_TOKEN_PAGE, buildProto.CmTxz2Info, track.info);
    kit.page(CmdCode.HZYYH_TOKEN_LIBAO, buildProto.CmTokenLibaoPage, track.packPage);
    kit.page(CmdCode.HZYYH_TASK_PAGE, buildProto.CmTokenTaskPage, player => ({
      tasks: chores.rows(player).map(({ exp, ...base }) => ({ base, oneInt: exp })),
      leftSeconds: kit.occasion.secondsToRefresh(player),
    }));
    kit.page(CmdCode.HZYYH_LIBAO_PAGE, buildProto.LibaoPage, player => ({ infos: gifts.rows(player) }));
    // The first number picks the claim, and the second is handed to it, such as the task to claim.
    // The pass claim is wrapped so that it doesn't receive that second number.
    kit.options(
      CmdCode.HZYYH_COMMON_AWARD,
      {
        request: buildProto.CmTwoIntParamReq,
        reply: buildProto.CmGetAwardsResp,
        read: ({ i1, i2 }) => [i1, i2],
        answer: (i1, awards) => ({ i1, awards }),
      },
      { [Claim.SIGN]: calendar.sign, [Claim.TASK]: chores.claim, [Claim.PASS]: player => track.claim(player) },
    );
  },
);

const MOST_DRAWS = 10;

/** How many draws a request means. A series is as many as the player can pay for. */
const drawsFor = (player: Player, propId: number, isSeries: boolean) =>
  isSeries ? Math.max(1, Math.min(MOST_DRAWS, player.wallet.count(propId))) : 1;

/**
 * The page's icon runs from 1 to this number and starts again: floor 5 shows icon 5, and floor 6
 * shows icon 1.
 */
const HEROES = 5;
/**
 * The weights add up to 122, and the two cells that lead up hold 22 of them, so about 18 draws in
 * 100 climb a floor. The default for `up` comes before the spread, so that a cell's own value
 * wins.
 */
const CELLS = [
  { weight: 30, award: score(1000) },
  { weight: 12, award: score(2000), up: true },
  { weight: 25, award: locks(1) },
  { weight: 20, award: diamonds(2) },
  { weight: 1, award: silverMissiles(1) },
  { weight: 20, award: freezes(1) },
  { weight: 10, award: lamps(1), up: true },
  { weight: 4, award: score(20_000) },
].map((cell, index) => ({ up: false, ...cell, index }));
const LIFT = { id: 44804, floors: 5, price: 300 };

/**
 * Every fifth floor pays a brass missile and more score when it is cleared.
 */
const clearAwards = (floor: number): Award[] =>
  floor % 5 === 0 ? [brassMissiles(1), score(5000)] : [score(3000), diamonds(2)];

/** A tower that the player climbs by drawing, and its ranking. The result tells whether a player can draw. */
function towerOfFlowers(kit: EventKit) {
  const { dice, mall } = kit.world;
  const standingOf = kit.state(() => ({ floor: 1 }), { key: 'tower' });
  const held = (player: Player) => player.wallet.count(props.BOUQUET.id);
  kit.offer({
    cid: `${LIFT.id}`,
    name: '云梯礼包',
    price: LIFT.price,
    awards: [score(300_000), bouquets(10)],
    limit: { times: 1, per: kit.occasion },
    // The purchase only raises the floor. The clear awards of the five floors skipped are not paid
    // here.
    onBought: player => (standingOf(player).floor += LIFT.floors),
  });
  const ranking = contest(kit, {
    // A player who has never climbed is not ranked.
    points: player => (standingOf(player).floor > 1 ? standingOf(player).floor : 0),
    rivals: { count: 40, best: 90, least: 5 },
  });

  function drawOne(player: Player) {
    const standing = standingOf(player);
    const cell = dice.weighted(CELLS);
    // The clear awards belong to the floor being left, so they are worked out before the floor
    // rises. A climb from floor 5 pays the brass missile, and the player then stands on 6.
    const awards = [cell.award, ...(cell.up ? clearAwards(standing.floor) : [])];
    standing.floor += Number(cell.up);
    return { ...cell, awards };
  }

  kit.page(CmdCode.HZYYH_RANK_PAGE, buildProto.ActRankPage, ranking.page);
  kit.page(CmdCode.HZYYH_DLDK_PAGE, buildProto.HzyyhDldkPageResp, player => {
    const { floor } = standingOf(player);
    return {
      level: floor,
      icon: 1 + ((floor - 1) % HEROES),
      costId: props.BOUQUET.id,
      have: held(player),
      oneCost: 1,
      levelList: [
        {
          passAwards: clearAwards(floor),
          lotAwards: CELLS.map(({ award }) => award),
          up: CELLS.map(({ up }) => Number(up)),
        },
      ],
      lbId: LIFT.id,
      lbUp: LIFT.floors,
      lbState: mall.bought(player, `${LIFT.id}`),
    };
  });
  kit.onPlayer(
    CmdCode.HZYYH_DLDK_OPT,
    { request: buildProto.CmOneIntParamReq, reply: buildProto.HzyyhDldkLotResp },
    ({ player, request: { param: type }, reply }) => {
      // The type must be 1 or 10, but 10 is an upper limit: a player with 4 bouquets makes 4
      // draws.
      if (type !== 1 && type !== MOST_DRAWS) throw new Refusal(Refusal.INVALID);
      const count = drawsFor(player, props.BOUQUET.id, type === MOST_DRAWS);
      player.wallet.take(bouquets(count));
      // The draws run one after another on the same standing, so a climb in one changes the floor
      // whose awards the next can pay.
      const draws = Array.from({ length: count }, () => drawOne(player));
      const awards = merged(draws.flatMap(draw => draw.awards));
      player.wallet.give(...awards);
      // The reply names the cell of the first draw only, while `up` counts the floors climbed in
      // all of them. There is at least one draw, so the first exists.
      reply({ type, index: draws[0].index, up: draws.filter(({ up }) => up).length, awards });
    },
  );

  return (player: Player) => held(player) > 0;
}

const FLOWER = { scoreMin: 500, scoreMax: 2000, loveMin: 5, loveMax: 15 };
/**
 * A flower brings at least 5 love, so 20 flowers are enough for one heart prize.
 */
const LOVE_NEED = 100;
const CARD_CHANCE = 0.3;
const HEART_PRIZES = [
  { ...silverMissiles(1), weight: 1 },
  { ...brassMissiles(1), weight: 10 },
  { ...score(10_000), weight: 30 },
  { ...diamonds(20), weight: 30 },
  { ...lamps(3), weight: 30 },
];
/**
 * The weights add up to 193, of which the three special prizes hold 13.
 */
const SEASON_PRIZES = [
  { ...goldMissiles(1), weight: 1, special: 1 },
  { ...score(10_000), weight: 30, special: 0 },
  { ...lamps(5), weight: 20, special: 0 },
  { ...silverMissiles(1), weight: 8, special: 1 },
  { ...score(15_000), weight: 20, special: 0 },
  { ...diamonds(30), weight: 30, special: 0 },
  { ...brassMissiles(2), weight: 20, special: 0 },
  { ...score(50_000), weight: 4, special: 1 },
  { ...freezes(10), weight: 30, special: 0 },
  { ...locks(10), weight: 30, special: 0 },
];

/** Flowers that bring love and cards, and what these open. The result tells whether a player can play. */
function gardenOfFate(kit: EventKit) {
  const { dice } = kit.world;
  const heartOf = kit.state(() => ({ love: 0 }), { key: 'garden' });
  const held = (player: Player) => player.wallet.count(props.SEED.id);
  const hasCards = (player: Player) => CARDS.every(({ id }) => player.wallet.count(id) > 0);

  // Takes the seeds, adds the love to the player's state at once, and returns the awards unpaid.
  // The option handler gives them.
  function plant(player: Player, isSeries: boolean) {
    const count = drawsFor(player, props.SEED.id, isSeries);
    player.wallet.take(seeds(count));
    // Each flower rolls its own love, score and card, so a series can bring several cards, even
    // the same one twice.
    const flowers = Array.from({ length: count }, () => ({
      love: dice.integer(FLOWER.loveMin, FLOWER.loveMax),
      awards: [
        score(dice.integer(FLOWER.scoreMin, FLOWER.scoreMax)),
        ...(dice.chance(CARD_CHANCE) ? [dice.pick(CARDS)] : []),
      ],
    }));
    const love = flowers.reduce((sum, flower) => sum + flower.love, 0);
    heartOf(player).love += love;
    return { i2: love, awards: merged(flowers.flatMap(({ awards }) => awards)) };
  }

  const canOpenHeart = (player: Player) => heartOf(player).love >= LOVE_NEED;

  // The caller must have checked canOpenHeart, since nothing here keeps the love from going below
  // zero.
  function takeHeart(player: Player): Award {
    // The price is subtracted and the rest stays: 130 love leaves 30 for the next prize.
    heartOf(player).love -= LOVE_NEED;
    // Only id and count are passed on, so the weight doesn't travel with the award.
    const { id, count } = dice.weighted(HEART_PRIZES);
    return { id, count };
  }

  function openHeart(player: Player) {
    if (!canOpenHeart(player)) throw new Refusal('爱心不足');
    return { awards: [takeHeart(player)] };
  }

  const seasons = draw(kit, { cost: CARDS, pool: SEASON_PRIZES });

  function drawSeasons(player: Player) {
    // The index is split off to go back as `i2`, and the rest is the award.
    const [{ index, ...prize }] = seasons.play(player);
    return { i2: index, awards: [prize] };
  }

  mailLeftovers(
    kit,
    undefined,
    player => {
      const prizes: Award[] = [];
      // Whole prizes come first: 240 love opens two and leaves 40.
      while (canOpenHeart(player)) prizes.push(takeHeart(player));
      // Each draw costs one of every card, so the scarcest card sets the number of draws. Holding
      // 3, 2, 2 and 5 gives two.
      while (hasCards(player)) prizes.push(...drawSeasons(player).awards);
      // This has to follow the loop above, which brings the love below 100. The 40 left over then
      // count as 0.4 of a prize.
      const part = drain(heartOf(player), 'love') / LOVE_NEED;
      return [...prizes, ...partOf([dice.weighted(HEART_PRIZES)], part)];
    },
    CARDS.map(({ id }) => id),
  );

  // Each play takes its own price and returns its awards without giving them. A new one must do
  // the same, or its awards would be paid twice.
  const plays: Partial<Record<number, (player: Player) => { i2?: number; awards: readonly Award[] }>> = {
    [Play.FLOWER]: player => plant(player, false),
    [Play.FLOWERS]: player => plant(player, true),
    [Play.HEART]: openHeart,
    [Play.SEASONS]: drawSeasons,
  };

  kit.page(CmdCode.HZYYH_WZQH_PAGE, buildProto.HzyyhWzqhPageResp, player => ({
    ...FLOWER,
    costId: props.SEED.id,
    have: held(player),
    oneCost: 1,
    loveValue: heartOf(player).love,
    loveNeed: LOVE_NEED,
    cardsNum: CARDS.map(({ id }) => ({ id, count: player.wallet.count(id) })),
    awardsList: { awards: SEASON_PRIZES, special: SEASON_PRIZES.map(({ special }) => special) },
  }));
  kit.onPlayer(
    CmdCode.HZYYH_WZQH_OPT,
    { request: buildProto.CmOneIntParamReq, reply: buildProto.CmTwoIntAwards },
    ({ player, request: { param: i1 }, reply }) => {
      const play = plays[i1];
      if (!play) throw new Refusal(Refusal.INVALID);
      const result = play(player);
      // The awards of all four plays are paid at this one place, after the play has succeeded. A
      // refusal thrown inside a play therefore pays nothing.
      player.wallet.give(...result.awards);
      reply({ i1, ...result });
    },
  );

  // Any one of the three is enough: a seed to plant, love for a heart prize, or a full set of
  // cards.
  return (player: Player) => held(player) > 0 || canOpenHeart(player) || hasCards(player);
}
