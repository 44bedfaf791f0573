import { amountOf, type Award, score } from '@game/common/data/props';
import { SeasonPlumState as Plum } from '@game/common/data/seasonPlays';
import { SeasonFunction, seasonsWith } from '@game/common/data/seasons';
import { props } from '@game/common/props/seasonCamps';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { byWorth } from '../../families/Drops';
import { mailLeftovers } from '../../families/leftovers';
import { servesOnly } from '../../families/ofUse';
import { seasonKit, SEASON_ROOM_IDS } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const flasks = amountOf(props.FLASK.id);

const HARVEST_ROUND = 7;
/** By a plum's state, from none to yellow: how likely a watering brings it to the next state. */
const RIPENS = [0.5, 0.3, 0.16, 0.08];

/** The bags in the order of the messages: which plums a bag holds, and what it pays when it is full. */
const BAGS = [
  { plum: Plum.COLORFUL, pays: 30_000 },
  { plum: Plum.YELLOW, pays: 12_000 },
  { plum: Plum.RED, pays: 5000 },
  { plum: Plum.GREEN, pays: 2500 },
];
const SLOTS = 5;

const MOST_AT_ONCE = 500;

const RULE = [
  '1. 在赛季渔场捕鱼可获得清泉竹筒，每个竹筒可给梅树浇水一次。',
  '2. 每次浇水都有机会让梅子结果或变色：青梅、红梅、黄梅、彩梅，颜色越好越值钱。',
  '3. 每浇水7次收获一次，梅子按颜色落入四个布袋。',
  `4. 布袋装满${SLOTS}颗梅子，即可获得袋上标明的幸运豆，随后重新装袋。`,
].join('<br/>');

const SEASON_IDS = seasonsWith(SeasonFunction.PLUM_TREE);

/** The plums that the thirsty army was promised. */
export const plumTree = feature('plumTree', owner => {
  const kit = seasonKit(owner, ...SEASON_IDS);
  servesOnly(kit, props.FLASK);
  const { dice } = kit.world;
  // A new tree was watered once already.
  const groveOf = kit.state(() => ({
    round: 1,
    cost: 0,
    gain: 0,
    tree: [1, 0, 0, 1, 0, 0, 1, 0],
    bags: BAGS.map(() => 0),
  }));
  const held = (player: Player) => player.wallet.count(props.FLASK.id);

  kit.dot('plumTree', player => held(player) > 0);
  kit.drop({ rooms: SEASON_ROOM_IDS, chance: byWorth(0.003, 0.5), awards: [flasks(1)] });

  kit.scenario('plumTree', {
    ...VETERAN,
    about: 'With spring water for the plum tree',
    season: SEASON_IDS[0],
    props: [flasks(60)],
  });

  const ripened = (plum: number) => (dice.chance(RIPENS[plum] ?? 0) ? plum + 1 : plum);

  /** Fills the bags, and returns what full ones pay. A full bag begins again. */
  function harvest(grove: ReturnType<typeof groveOf>): Award[] {
    return BAGS.flatMap(({ plum, pays }, bag) => {
      const total = grove.bags[bag] + grove.tree.filter(state => state === plum).length;
      grove.bags[bag] = total % SLOTS;
      return total >= SLOTS ? [score(pays * Math.floor(total / SLOTS))] : [];
    });
  }

  /** Empties the bags. Each plum brings its share of what the full bag would pay. */
  function sellBags(grove: ReturnType<typeof groveOf>): Award[] {
    const beans = BAGS.reduce((sum, { pays }, bag) => sum + (grove.bags[bag] * pays) / SLOTS, 0);
    grove.bags.fill(0);
    return beans > 0 ? [score(beans)] : [];
  }

  /** Harvests a tree early that the player has watered since the last harvest. */
  function pickEarly(grove: ReturnType<typeof groveOf>): Award[] {
    if (grove.cost === 0 || grove.round === HARVEST_ROUND) return [];
    grove.round = HARVEST_ROUND;
    return harvest(grove);
  }

  /** Waters the tree once. The caller hands the awards to the player. */
  function water(player: Player) {
    const grove = groveOf(player);
    player.wallet.take(flasks(1));
    if (grove.round === HARVEST_ROUND)
      Object.assign(grove, { round: 0, cost: 0, gain: 0, tree: grove.tree.map(() => Plum.NULL) });
    grove.round++;
    grove.cost++;
    grove.tree = grove.tree.map(ripened);
    const awards = grove.round === HARVEST_ROUND ? harvest(grove) : [];
    grove.gain += awards.reduce((sum, { count }) => sum + count, 0);
    return { tree: grove.tree, awards, count: [...grove.bags] };
  }

  /** Waters several times. The client shows only the first result, so all awards are in one. */
  function waterTimes(player: Player, times: number) {
    const results = Array.from({ length: times }, () => water(player));
    const awards = merged(results.flatMap(result => result.awards));
    player.wallet.give(...awards);
    return { res: [{ ...results[times - 1], awards }] };
  }

  mailLeftovers(
    kit,
    undefined,
    player => {
      const results = Array.from({ length: held(player) }, () => water(player));
      const grove = groveOf(player);
      return [...results.flatMap(({ awards }) => awards), ...pickEarly(grove), ...sellBags(grove)];
    },
    [props.FLASK.id],
  );

  kit.page(CmdCode.SEASON_WMZK_MAIN_PAGE, buildProto.SeasonWmzkMainPage, player => {
    const { bags, tree, ...progress } = groveOf(player);
    const isBare = progress.round === HARVEST_ROUND;
    return {
      ...progress,
      have: flasks(held(player)),
      oneCost: 1,
      count: bags,
      score: BAGS.map(({ pays }) => pays),
      tree: isBare ? tree.map(() => Plum.NULL) : tree,
      rule: RULE,
    };
  });

  const once = { request: buildProto.CmOneIntParamReq, reply: buildProto.SeasonWmzkWaterResp };
  kit.onPlayer(CmdCode.SEASON_WMZK_WATER, once, ({ player, request, reply }) => {
    if (request.param !== 1) throw new Refusal('数量有误');
    reply(waterTimes(player, 1));
  });

  kit.onPlayer(CmdCode.SEASON_WMZK_WATER_ALL, { reply: buildProto.SeasonWmzkWaterResp }, ({ player, reply }) => {
    reply(waterTimes(player, Math.max(1, Math.min(held(player), MOST_AT_ONCE))));
  });
});
