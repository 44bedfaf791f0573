/*
 * Runs a war over provinces in which players and made-up commanders act on one shared map. Moves
 * pass through moveAt, which changes the Campaign state and then pushes the new progress to the
 * seats at sea. Orders go through announce, which stores them in Orders and pushes them to the
 * same seats. Two timers feed made-up moves and orders into these two paths, and the pages read
 * the state that results. For a player's move the wallet is settled last, by the number of troops
 * that the war reports as used.
 */
import { CAMPS, Season5PreCityStateEnum as Camp, WarMove } from '@game/common/data/provinces';
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/provinceWar';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { campOf, joinCamp } from '../../families/camps';
import { byWorth } from '../../families/Drops';
import { diamonds } from '../../families/goods';
import { packs } from '../../families/packs';
import { servesOnly } from '../../families/ofUse';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { Campaign, CAPITALS, HIGHEST_WALL, peace } from './provinceWar/Campaign';
import { call, nextMove } from './provinceWar/commanders';
import { honours } from './provinceWar/honours';
import { type ArmyOrder, type Call, Orders } from './provinceWar/Orders';
import { VETERAN } from '../../scenarios/Scenario';

const [troops, flags] = [props.TROOPS.id, props.ORDER.id].map(amountOf);

const BEANS_PER_TROOP = 10;
const MOVE_MS = 4000;
const ORDER_MS = 40_000;
const NEWS_AT_FIRST = 5;

const RULE = [
  '1. 加入魏、蜀、吴其中一个阵营，与同阵营的玩家一起争夺九州。阵营选定后本赛季不可更改。',
  '2. 在赛季渔场捕鱼可获得军备与军令，礼包中也有军备。',
  '3. 进攻：对与己方接壤的州派出军备，进度达到上限即可占领。每份军备都可获得幸运豆。',
  `4. 防守：击退进攻己方州的敌军；没有敌军时可以筑城，提高占领所需的进度，最高${HIGHEST_WALL}。`,
  '5. 军令：号召同阵营玩家一起进攻或防守，持续1小时。',
  '6. 所在阵营失去全部州时，需先攻略首府州。',
  '7. 当日登录者中功劳最高的担任各州官职，每天领取俸禄；排行奖励在赛季结束后通过邮件发放。',
].join('<br/>');

const SUPPLIES = [troops(3000), flags(5)];

/** Before the fifth season, three camps fight over the thirteen provinces. */
export const provinceWar = feature('provinceWar', owner => {
  const kit = seasonKit(owner, 1005);
  servesOnly(kit, props.TROOPS, props.ORDER);
  const { world, occasion: season, onPlayer } = kit;
  // Campaign gets a function, not the map itself, and calls it at each access, so it keeps no copy
  // of the map between moves.
  const war = new Campaign(kit.shared(peace, { key: 'map' }));
  const orders = new Orders(
    world.clock,
    kit.shared((): { list: ArmyOrder[] } => ({ list: [] }), { key: 'orders' }),
  );
  const merits = honours(kit, season, war);
  const gifts = packs(kit, {
    per: 'day',
    list: [
      { id: 100501, name: '乡勇礼包', price: 60, limit: 3, awards: [score(60_000), troops(300), flags(1)] },
      { id: 100502, name: '精兵礼包', price: 300, limit: 2, awards: [score(300_000), troops(1600), flags(3)] },
      {
        id: 100503,
        name: '虎贲礼包',
        price: 680,
        awards: [score(680_000), troops(4000), flags(6), diamonds(100)],
      },
    ],
  });

  const watchers = () => world.rooms.seated.filter(kit.isAtSea);
  // Refuses a player without a camp. Handlers call it first, so such a request ends before it
  // changes the war or the wallet.
  const campFor = (player: Player) => {
    const camp = campOf(world, player);
    if (!camp) throw new Refusal('请先选择一个阵营');
    return camp;
  };

  /** Makes a move, and shows it to everybody who watches. A conquest's view opens only for those who fought there. */
  function moveAt<Result>(placeId: number, make: () => Result): Result {
    // The owner must be read before the move, since a conquest overwrites the owner in the same
    // holding. An unknown province is refused here, before the move runs.
    const { owner: formerOwner } = war.at(placeId);
    const result = make();
    const { owner: camp } = war.at(placeId);
    for (const seat of watchers()) {
      const progressInfo = war.progressAt(placeId);
      seat.push(CmdCode.SEASON_JZFYQ_PROGRESS_CHANGE, buildProto.SeasonJiuZhouProgressResp, { placeId, progressInfo });
      if (camp !== formerOwner && merits.at(seat.player, placeId) > 0)
        seat.push(CmdCode.SEASON_JZFYQ_NOTICE, buildProto.SeasonJiuZhouOwnerNotice, { camp, place: placeId });
    }
    return result;
  }

  // Player orders and made-up ones both come through here, so what is pushed as a notice is also
  // in the list that the news page and the commanders read.
  function announce(order: Call): void {
    orders.issue(order);
    for (const seat of watchers()) seat.push(CmdCode.SEASON_JZ_ARMY_NOTICE, buildProto.SeasonJiuZhouBarrage, order);
  }

  // The war rests while nobody sits where he could follow it.
  world.timers.every(MOVE_MS, () => {
    // nextMove only plans: nothing on the map changes until moveAt calls make. It may also return
    // undefined when the chosen camp has nothing to do, and then this turn passes.
    const move = watchers().length > 0 && nextMove(world, war, orders);
    if (move) moveAt(move.placeId, move.make);
  });
  world.timers.every(ORDER_MS, () => watchers().length > 0 && announce(call(world, war, orders)));

  kit.dot('provinces', player => campOf(world, player) === 0);
  // Without a camp the count is set to 0 directly, because heldBy(0) would count the provinces
  // that nobody holds.
  kit.page(CmdCode.SEASON_JZFYQ_JOIN_PAGE, buildProto.SeasonJiuZhouJoinPage, player => {
    const camp = campOf(world, player);
    return { camp, ownerCount: camp ? war.heldBy(camp).length : 0 };
  });
  kit.page(CmdCode.SEASON_JZFYQ_RULE_PAGE, buildProto.SeasonJiuZhouRuleResp, () => ({ rule: RULE }));
  kit.page(CmdCode.SEASON_JZ_Barrage_LIST, buildProto.SeasonJiuZhouBarrageList, () => {
    // Counts the tries, not the growth of the list, since a made-up order may replace the one it
    // repeats. With 2 orders in the news it makes three calls and ends, even if fewer than five
    // orders are there then.
    for (let told = orders.news.length; told < NEWS_AT_FIRST; told++) orders.issue(call(world, war, orders));
    return { barrages: [...orders.news] };
  });
  kit.page(CmdCode.SEASON_JZFYQ_LIBAO_PAGE, buildProto.SeasonJiuZhouLibaoResp, player => ({
    infos: gifts.rows(player),
  }));
  onPlayer(
    CmdCode.SEASON_JZFYQ_RANK_PAGE,
    { request: buildProto.SeasonJiuZhouRankReq, reply: buildProto.SeasonRankPageRes },
    ({ player, request: { rankType, params }, reply }) => reply(merits.page(player, rankType, params)),
  );

  /** The province in a camp's reach that it has conquered furthest, or else its capital. */
  function frontOf(camp: number): number {
    const progress = (id: number) => war.at(id).progress[camp] ?? 0;
    // The reach is never empty, because a camp without provinces still has its capital, so there
    // is a first one. The camp's own provinces count as 0, as a conquest clears all progress. With
    // 0, 300 and 700 the front is the one at 700; with zeros alone it is the capital.
    const [first] = war.reachOf(camp).toSorted((a, b) => progress(b) - progress(a));
    return progress(first) > 0 ? first : CAPITALS[camp];
  }

  /** The province that each player looked at last. A request without one means this, though the front has moved on. */
  const lastShown = new WeakMap<Player, number>();

  const mainPage = { request: buildProto.SeasonJiuZhouMainPageReq, reply: buildProto.SeasonJiuZhouMainPageResp };
  onPlayer(CmdCode.SEASON_JZFYQ_MAIN_PAGE, mainPage, ({ player, request: { placeId }, reply }) => {
    const camp = campFor(player);
    const place = placeId || lastShown.get(player) || frontOf(camp);
    lastShown.set(player, place);
    const { owner, total } = war.at(place);
    // The seconds of an order are rounded up, so a running order never shows 0: with 1200 ms left
    // it shows 2. A province without an owner gets an empty list of officials.
    reply({
      camp,
      place,
      placeOwner: owner,
      job: merits.titleOf(player),
      placeCamp: CAMPS.flatMap(it => war.heldBy(it).map(id => ({ i1: id, i2: it }))),
      armyFlagRemain: orders.runningFor(camp).map(order => ({
        i1: order.placeId,
        i2: Math.ceil((order.endsAt - world.clock.now()) / 1000),
      })),
      progressInfo: war.progressAt(place),
      totalProgress: total,
      jobInfo: owner ? merits.officials(place).map(it => ({ jobName: it.jobName, nickName: it.nickname })) : [],
      armyFlagInfo: { ...flags(1), myCount: player.wallet.count(props.ORDER.id) },
      remainSeconds: season.secondsLeft(player),
      initPlace: CAMPS.map(it => ({ i1: CAPITALS[it], i2: it })),
      costInfo: {
        info: { id: props.TROOPS.id, myCount: player.wallet.count(props.TROOPS.id) },
        price: BEANS_PER_TROOP,
      },
    });
  });

  /** The moves. Each returns how many of the troops it has used. */
  const MOVES: Record<number, (camp: number, place: number, count: number, enemy: number) => number> = {
    [WarMove.ATTACK]: (camp, place, count) => war.attack(camp, place, count),
    // Only this move uses the enemy, which the client sends as `params`. It names the camp whose
    // progress is reduced.
    [WarMove.PUSH_BACK]: (camp, place, count, enemy) => war.pushBack(camp, place, count, enemy),
    [WarMove.BUILD_WALL]: (camp, place, count) => war.buildWall(camp, place, count),
  };

  const option = { request: buildProto.SeasonJiuZhouOptReq, reply: buildProto.SeasonJiuZhouOptRs };
  onPlayer(CmdCode.SEASON_JZFYQ_OPT, option, ({ player, request: { opt, params, placeId, times }, reply }) => {
    const camp = campFor(player);
    // An order is handled apart from MOVES, as it costs one flag and no troops, so `times` plays
    // no part. The reach is checked before the flag is taken.
    if (opt === WarMove.ORDER) {
      if (!war.reachOf(camp).includes(placeId)) throw new Refusal('不能进攻非势力范围接壤的州');
      player.wallet.take(flags(1));
      // The client doesn't say which kind of order it is: in the camp's own province it means
      // defence, elsewhere attack.
      const attack = war.at(placeId).owner !== camp;
      announce({ camp, placeId, nickname: player.record.nickname, attack });
      return reply({ opt });
    }
    if (!MOVES[opt]) throw new Refusal(Refusal.INVALID);
    if (times < 1) throw new Refusal('请选择要派出的军备');
    // Must come before the move, which changes the shared map at once. Otherwise the map would
    // already have changed when the troops turned out to be too few.
    if (times > player.wallet.count(props.TROOPS.id)) throw new Refusal('军备不足');
    // The merits are added inside the move, so they are there when moveAt asks who fought for a
    // conquered province. Otherwise a player whose first troops complete the conquest could miss
    // the notice.
    const sent = moveAt(placeId, () => {
      const count = MOVES[opt](camp, placeId, times, params);
      merits.add(player, placeId, count);
      return count;
    });
    // Cost and pay follow the troops used, not those offered. If 600 are sent where 400 complete
    // the conquest, 400 are taken and 4000 beans paid. A refused move throws earlier and leaves
    // the wallet as it was.
    const award = score(sent * BEANS_PER_TROOP);
    player.wallet.take(troops(sent));
    player.wallet.give(award);
    reply({ opt, awards: [award] });
  });

  kit.drop({
    rooms: SEASON_ROOM_IDS,
    chance: byWorth(0.02),
    awards: [
      { ...troops(15), weight: 40 },
      { ...flags(1), weight: 1 },
    ],
  });

  owner.scenario('provinceWar', {
    ...VETERAN,
    about: 'The nine provinces, for a player of Wei',
    season: 1005,
    props: SUPPLIES,
    // The main page and the moves refuse a player without a camp, so the scenario has to join one.
    arrange: player => joinCamp(world, player, Camp.WEI),
  });
  owner.cue('send an enemy against the capital', player => {
    const camp = campFor(player);
    const enemy = camp === Camp.WEI ? Camp.SHU : Camp.WEI;
    // Uses advance, since the capital may lie outside the enemy's reach, where attack would be
    // refused.
    moveAt(CAPITALS[camp], () => war.advance(enemy, CAPITALS[camp], 400));
  });
});
