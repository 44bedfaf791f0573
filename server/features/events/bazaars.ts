/*
 * Builds four events from one recipe that differ in their two goods, their commands and their
 * energy play. `bazaar` declares the event and, in its set-up, wires up a room where the goods
 * drop, a market that takes them, and daily bounties and gift packs that bring more of them. What
 * joins these parts is the player's wallet, where the goods lie. `theRoom` and `theMarket`
 * register their own commands and return a check for the red dots, so they run before the main
 * page is put together. No goods drop until the player has opened the welcome gift.
 */
import { BAZAAR_COMMANDS, bazaarOverText } from '@game/common/data/bazaars';
import { ENERGY_PLAYS, type EnergyType } from '@game/common/data/energyPlays';
import { amountOf, type Award, type PropRecord, score } from '@game/common/data/props';
import { ROOM_KINDS, ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { props } from '@game/common/props/bazaars';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { servesOnly } from '../../families/ofUse';
import { ClaimStatus } from '../../families/claims';
import { byWorth } from '../../families/Drops';
import { type EnergyPlan, energyPlay } from '../../families/energy';
import { event, type EventKit } from '../../families/event';
import { exchange } from '../../families/exchange';
import { brassMissiles, diamonds, freezes, goldMissiles, locks, silverMissiles } from '../../families/goods';
import { packs } from '../../families/packs';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';
import { bestRoomFor } from '../../room/RoomRules';

interface Plan {
  /**
   * Picks the name, the closing text and the commands from the shared tables, and is the base of
   * the pack ids too.
   */
  type: EnergyType;
  /** What players gather in the event's room, and its rarer kind. */
  common: PropRecord;
  rare: PropRecord;
  energy: EnergyPlan;
}

/** A bazaar for what a single room drops, and the energy play that every room has meanwhile. */
const bazaar = ({ type, common, rare, energy }: Plan) =>
  event(
    {
      type,
      name: ENERGY_PLAYS[type].name,
      side: 'right',
      overText: bazaarOverText(type),
      scenario: { props: [amountOf(common.id)(60), amountOf(rare.id)(25)] },
    },
    (kit, owner) => {
      servesOnly(kit, common, rare);
      // `amountOf` takes the prop first and the number later, so `fruit(5)` below is an award, or
      // a price, of five of the common kind.
      const [fruit, treats] = [amountOf(common.id), amountOf(rare.id)];
      const commands = BAZAAR_COMMANDS[type];
      energyPlay(owner, kit.occasion, energy);

      const isUnopened = theRoom(
        kit,
        type,
        [fruit(5), treats(1), score(1000)],
        [
          { ...fruit(1), weight: 4 },
          { ...treats(1), weight: 1 },
        ],
      );
      // Buying out the whole market takes 340 of the common kind and 70 of the rare one, a sum to
      // keep in mind when limits or drops change.
      const canTrade = theMarket(kit, type, [
        { cost: [fruit(5)], awards: [score(2000)], limit: 10 },
        { cost: [fruit(6)], awards: [locks(5)], limit: 10 },
        { cost: [fruit(6)], awards: [freezes(5)], limit: 10 },
        { cost: [fruit(5), treats(1)], awards: [diamonds(8)], limit: 10 },
        { cost: [fruit(8), treats(3)], awards: [brassMissiles(1)], limit: 5 },
        { cost: [fruit(20), treats(10)], awards: [silverMissiles(1)], limit: 2 },
        { cost: [fruit(40), treats(25), score(10_000)], awards: [goldMissiles(1)], limit: 1 },
      ]);
      // A full day of bounties brings 16 of the common kind and 4 of the rare one, including the 5
      // and 2 that need the purchase of a pack.
      const bounties = tasks(kit, {
        per: 'day',
        list: [
          { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [fruit(3), score(500)] },
          { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [fruit(4), locks(1)] },
          { name: '开炮500次', measure: 'shots', need: 500, awards: [fruit(4), treats(1)] },
          { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [treats(1), diamonds(5)] },
          { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [fruit(5), treats(2)] },
        ],
      });
      // The ids grow out of the type: 401 gives 40101 to 40103 and 406 gives 40601 to 40603, so
      // the packs of different bazaars stay apart.
      const gifts = packs(kit, {
        list: [
          { id: type * 100 + 1, name: '尝鲜礼包', price: 60, limit: 5, awards: [score(60_000), fruit(8), treats(2)] },
          {
            id: type * 100 + 2,
            name: '丰收礼包',
            price: 300,
            limit: 3,
            awards: [score(300_000), fruit(30), treats(10), diamonds(30)],
          },
          {
            id: type * 100 + 3,
            name: '满载礼包',
            price: 680,
            limit: 2,
            awards: [score(680_000), fruit(60), treats(24), brassMissiles(2)],
          },
        ],
      });

      // The order here is the order of `rpList` on the main page: room, market, bounties, and a
      // fourth place that has no check.
      const flagsOf = kit.dots([isUnopened, canTrade, bounties.isDue, null]);
      kit.page(commands.main, buildProto.XunGuaRoadPageResp, player => ({
        actTime: kit.occasion.timeText(player),
        playRule: [
          `1. 领取开启好礼后，在活动渔场捕鱼有机会获得${common.fullname}和${rare.fullname}。`,
          `2. ${common.fullname}和${rare.fullname}可在集市兑换奖励，每项奖励的兑换次数有限。`,
          '3. 完成悬赏任务、购买礼包也可获得活动道具，悬赏任务每日0点重置。',
          `4. 在${ROOMS_IN_WORDS}开炮可积攒能量，能量攒满时，${energy.show}，并奖励幸运豆。`,
        ].join('<br/>'),
        rpList: flagsOf(player).map(Boolean),
      }));
      kit.page(commands.bounties, buildProto.XunGuaBountyInfoResp, player => ({ taskList: bounties.rows(player) }));
      kit.onPlayer(
        commands.claim,
        { request: buildProto.XunGuaBountyAwardReq, reply: buildProto.XunGuaBountyAwardResp },
        ({ player, request: { id }, reply }) => reply({ awards: bounties.claim(player, id) }),
      );
      kit.page(commands.packs, buildProto.XunGuaLibaoResp, player => ({
        libaoList: gifts.rows(player).map(({ id, remain }) => ({ liBaoId: `${id}`, leftCount: remain })),
      }));
    },
  );

/**
 * The one room in which the event's goods drop: the best that the player can afford. Once he has sat down there, they
 * go on dropping, however his score changes.
 */
function theRoom(kit: EventKit, type: EnergyType, welcome: Award[], finds: (Award & { weight: number })[]) {
  const commands = BAZAAR_COMMANDS[type];
  // 0 stands for a gift not yet opened; any other number is one more than the kind's place in
  // `ROOM_KINDS`. The stored room keeps its drops even after a change of score has moved the
  // player's best room elsewhere.
  const gateOf = kit.state(() => ({ roomId: 0 }), { key: 'room' });
  const isUnopened = (player: Player) => gateOf(player).roomId === 0;
  const bestIdFor = (player: Player) => 1 + ROOM_KINDS.indexOf(bestRoomFor(player));
  // The room to show at present, worked out afresh on each call, so it can differ from the stored
  // one.
  const roomIdOf = (player: Player) => (isUnopened(player) ? 0 : bestIdFor(player));
  // The chance grows with the fish: at 0.0012 a point, a fish worth 50 points drops something with
  // a chance of 0.06.
  const worth = byWorth(0.0012);

  kit.when('enterRoom', ({ player, room }) => {
    if (!kit.occasion.isOpen(player)) return;
    // While the gift is unopened the id is 0, and `ROOM_KINDS[-1]` is undefined, so no room
    // matches and nothing is stored. Later, entering the present best room stores it, and entering
    // another room changes nothing.
    const id = roomIdOf(player);
    if (room.kind === ROOM_KINDS[id - 1]) gateOf(player).roomId = id;
  });
  kit.drop({
    // Either the stored room or the present best one will do. With 2 stored and a score that now
    // points to 3, both rooms drop goods; once the player enters 3, that is stored and room 2
    // stops.
    chance: (fish, { player, room }) =>
      [gateOf(player).roomId, roomIdOf(player)].some(id => ROOM_KINDS[id - 1] === room.kind) ? worth(fish) : 0,
    awards: finds,
  });
  kit.page(commands.room, buildProto.XunGuaRoomInfoResp, player => ({ roomId: roomIdOf(player) }));
  kit.page(commands.openGift, buildProto.XunGuaOpenActGiftResp, player => {
    if (!isUnopened(player)) throw new Refusal('活动已开启');
    // This has to use `bestIdFor`, since `roomIdOf` still gives 0 at this point. Storing the id is
    // also what makes a second request fail the check above.
    gateOf(player).roomId = bestIdFor(player);
    player.wallet.give(...welcome);
    return { awards: welcome };
  });
  return isUnopened;
}

interface MarketOffer {
  cost: readonly Award[];
  awards: readonly Award[];
  limit: number;
}

/** The result tells whether a player can exchange anything. */
function theMarket(kit: EventKit, type: EnergyType, list: readonly MarketOffer[]) {
  const commands = BAZAAR_COMMANDS[type];
  // Ids follow the place in the list, from 1 to 7 for the bazaars' market. An offer put in the
  // middle shifts the ids of those after it, and the client trades by id.
  const market = exchange(kit, { offers: list.map((offer, index) => ({ ...offer, id: index + 1 })) });

  function rowOf(player: Player, offer: ReturnType<typeof market.rows>[number]) {
    const { id, cost, awards, bought, limit } = offer;
    // What a row shows if the player can't make the exchange: with a limit of 10, ten made reads
    // as claimed, while four made and too few goods reads as unfinished.
    const unmade = bought < limit ? ClaimStatus.UNFINISHED : ClaimStatus.CLAIMED;
    return {
      exchangeId: id,
      itemCosts: cost.map(price => ({ itemId: price.id, have: player.wallet.count(price.id), need: price.count })),
      awards,
      status: market.canMake(player, offer) ? ClaimStatus.CLAIMABLE : unmade,
      exchange: bought,
      limit,
    };
  }

  kit.page(commands.market, buildProto.XunGuaMarketInfoResp, player => ({
    itemInfo: market.rows(player).map(offer => rowOf(player, offer)),
  }));
  kit.onPlayer(
    commands.exchange,
    { request: buildProto.XunGuaMarketExchangeReq, reply: buildProto.XunGuaMarketExchangeResp },
    ({ player, request: { id }, reply }) => reply({ awards: market.trade(player, id) }),
  );
  return market.isDue;
}

export const activity401 = bazaar({
  type: 401,
  common: props.MELON,
  rare: props.MELON_JUICE,
  energy: {
    commands: { info: CmdCode.XUN_GUA_ENERGY_INFO, boom: CmdCode.XUN_GUA_ENERGY_BOOM, rule: CmdCode.XUN_GUA_PLAY_RULE },
    show: '仓鼠吃下西瓜，扔出的瓜皮会砸晕鱼群',
    pieces: () => 14,
  },
});

export const activity406 = bazaar({
  type: 406,
  common: props.BANANA,
  rare: props.COCONUT,
  energy: {
    commands: { info: CmdCode.JRJL_ENERGY_INFO, boom: CmdCode.JRJL_ENERGY_BOOM, rule: CmdCode.JRJL_PLAY_RULE },
    show: '金猴吃下香蕉，扔出的蕉皮会滑倒鱼群',
    pieces: () => 12,
  },
});

export const activity411 = bazaar({
  type: 411,
  common: props.SNOWBALL,
  rare: props.CARROT,
  energy: {
    commands: { info: CmdCode.XWZJ_ENERGY_INFO, boom: CmdCode.XWZJ_ENERGY_BOOM, rule: CmdCode.XWZJ_PLAY_RULE },
    show: '雪怪会把满屏的鱼变成雪人',
    // Here the number follows the room, with a floor of 12: 5 fish give 12, and 40 fish give 40.
    pieces: room => Math.max(12, room.sea.fish.length),
  },
});

export const activity413 = bazaar({
  type: 413,
  common: props.PEACH,
  rare: props.BLOSSOM,
  energy: {
    commands: { info: CmdCode.CNHK_ENERGY_INFO, boom: CmdCode.CNHK_ENERGY_BOOM, rule: CmdCode.CNHK_PLAY_RULE },
    show: '桃仙子现身品尝仙桃',
    pieces: () => 0,
  },
});
