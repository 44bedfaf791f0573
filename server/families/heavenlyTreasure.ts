import { amountOf, type Award, score } from '@game/common/data/props';
import { DAY_MS, startOfDay } from '@game/common/days';
import { props } from '@game/common/props/bowPlay';
import { props as playProps } from '@game/common/props/roomPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../accounts/Player';
import { type Kit, Refusal } from '../feature';
import { brassMissiles, diamonds, freezes, goldMissiles, locks, silverMissiles } from './goods';
import { mailLeftovers } from './leftovers';

const [TOKEN, FIRE] = [props.EMPEROR_TOKEN.id, playProps.FINE_FIRE.id];
const offer = (item: Award, price: number, special = false) => ({ item, price, special, weight: special ? 1 : 6 });
/** The treasures, the finest first. */
export const POOL = [
  offer(score(200_000), 200, true),
  offer(goldMissiles(2), 100, true),
  offer(amountOf(props.BOW.id)(1), 60, true),
  offer(silverMissiles(2), 50),
  offer(diamonds(50), 40),
  offer(score(20_000), 30),
  offer(brassMissiles(2), 20),
  offer(locks(20), 10),
  offer(freezes(20), 10),
];
/** What new offers cost, by the number of draws. */
const REFRESH_COSTS: Partial<Record<number, number>> = { 1: 1, 10: 9 };
const PIECES = 9;
/** The made-up players fill the pot over the day, and complete so many maps. */
const POT = { atDawn: 8_000_000, perDay: 12_000_000, mapsPerDay: 40, shares: [0.02, 0.05] } as const;

/** The bow play's treasury: two offers for fine fire, new ones for tokens, and a map that wins a share of the pot. */
export function heavenlyTreasure(kit: Kit) {
  const { world, state, shared, onPlayer } = kit;
  const mapOf = state(() => ({ pieces: 0 }), { key: 'map' });
  const stored = state(() => freshShelf(), { key: 'shelf' });
  const carved = shared(() => ({ maps: 0, score: 0 }), { key: 'pot', per: 'day' });
  const isMapWhole = (player: Player) => mapOf(player).pieces >= PIECES;
  const shareOfDay = () => (world.calendar.now() - startOfDay(world.today())) / DAY_MS;
  const pot = () => Math.round(POT.atDawn + POT.perDay * shareOfDay()) - carved().score;

  /** Draws so many pairs of offers, and keeps the two finest. */
  function drawShelf(draws: number) {
    const drawn = range(1, 2 * draws).map(() => POOL.indexOf(world.dice.weighted(POOL)));
    return drawn
      .sort((a, b) => a - b)
      .slice(0, 2)
      .map(index => ({ index, state: 0 }));
  }

  const freshShelf = () => ({ day: world.today(), isPaid: false, offers: drawShelf(1) });

  /** The player's offers. They are renewed each day, unless he has paid for them and not taken them all. */
  function shelfOf(player: Player) {
    const shelf = stored(player);
    const isKept = shelf.isPaid && shelf.offers.some(({ state }) => state === 0);
    if (shelf.day !== world.today() && !isKept) Object.assign(shelf, freshShelf());
    shelf.day = world.today();
    return shelf;
  }

  /** The offer that the player has chosen. After midnight other offers may lie in its place, and then he is refused. */
  function offerAt(player: Player, index: number) {
    const { offers } = stored(player);
    if (shelfOf(player).offers !== offers) throw new Refusal('宝物已更新，请重新选择');
    const offer = offers.at(index);
    if (offer?.state !== 0) throw new Refusal('该宝物已兑换');
    return offer;
  }

  /** Takes a whole map, and returns its share of the pot. */
  function carve(player: Player): Award {
    const share = Math.round(pot() * world.dice.between(...POT.shares));
    mapOf(player).pieces -= PIECES;
    carved().maps++;
    carved().score += share;
    return score(share);
  }
  // Whole maps are paid at the end of the day, since the next day's pot only begins to fill.
  mailLeftovers(kit, 'day', player => {
    const shares = [];
    while (isMapWhole(player)) shares.push(carve(player));
    return shares;
  });

  const offersTo = (player: Player) => shelfOf(player).offers.map(({ index, state }) => ({ ...POOL[index], state }));

  onPlayer(
    CmdCode.HOU_YI_FIGHTING_TREASURE_RED_POINT,
    { reply: buildProto.HouYiTreasureRedPoint },
    ({ player, reply }) => reply({ treasureRedPoint: Number(isMapWhole(player)) }),
  );
  onPlayer(CmdCode.HOU_YI_FIGHTING_TREASURY_INFO, { reply: buildProto.HouYiTreasuryInfoResp }, ({ player, reply }) =>
    reply({
      emperorTokenCount: player.wallet.count(TOKEN),
      fineFireCount: player.wallet.count(FIRE),
      oneCost: REFRESH_COSTS[1],
      tenCost: REFRESH_COSTS[10],
      treMapCount: Math.floor(POT.mapsPerDay * shareOfDay()) + carved().maps,
      treMapSchedule: Math.min(PIECES, mapOf(player).pieces),
      treAward: pot(),
      awardsInfo: POOL,
      currentAward: offersTo(player),
    }),
  );
  onPlayer(
    CmdCode.HOU_YI_FIGHTING_EXCHANGE_TREASURE,
    { request: buildProto.HouYiExchangeTreasureReq, reply: buildProto.HouYiExchangeTreasureResp },
    ({ player, request: { index }, reply }) => {
      const offer = offerAt(player, index);
      const award = POOL[offer.index];
      player.wallet.take({ id: FIRE, count: award.price });
      player.wallet.give(award.item);
      offer.state = 1;
      reply({ award });
    },
  );
  onPlayer(
    CmdCode.HOU_YI_FIGHTING_REFRESH_TREASURE,
    { request: buildProto.HouYiRefreshTreasureReq, reply: buildProto.HouYiRefreshTreasureResp },
    ({ player, request: { type }, reply }) => {
      const count = REFRESH_COSTS[type];
      if (!count) throw new Refusal('无法刷新');
      player.wallet.take({ id: TOKEN, count });
      Object.assign(shelfOf(player), { isPaid: true, offers: drawShelf(type) });
      reply({ currentAward: offersTo(player) });
    },
  );
  onPlayer(
    CmdCode.HOU_YI_FIGHTING_TREASURE_MAP_SHARE,
    { reply: buildProto.HouYiTreasureMapShareResp },
    ({ player, reply }) => {
      if (!isMapWhole(player)) throw new Refusal('藏宝图尚未集齐');
      const share = carve(player);
      player.wallet.give(share);
      reply({ share: share.count });
      player.pushBelongings();
    },
  );

  return { pieces: PIECES, isMapWhole, addPiece: (player: Player) => void mapOf(player).pieces++ };
}
