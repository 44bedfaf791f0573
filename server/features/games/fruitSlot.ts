/*
 * Runs a slot machine at which players sit together at tables but spin on their own. A spin is
 * paid for, drawn, judged and paid out in that order, and the others at the table then hear the
 * new score. Bet and free spins are kept per player, while the jackpot is shared and fed by paid
 * spins of players and made-up players alike. A timer keeps the made-up players coming, spinning
 * and leaving while anybody is in the parlour.
 */
import { CHAIRS, FRUIT_KINDS, FruitKind, PAY_LINES } from '@game/common/data/fruitSlot';
import { SystemMessage } from '@game/common/data/news';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Timer } from '../../core/environment';
import { feature, Refusal } from '../../feature';
import { turnedAway } from '../../room/RoomRules';
import { VETERAN } from '../../scenarios/Scenario';
import { Chairs, describeSitter, type Sitter } from './smallGames/Chairs';
import { BOTTOMS, drawMap, judge, RULES } from './smallGames/reels';

const FIRST_JACKPOT = 5_000_000;
/** The share of every stake that goes into the jackpot. */
const FEED = 0.02;
/**
 * A tip comes whenever the count left is a multiple of this, such as 10, 5 and also 0.
 */
const FREE_SPINS_A_TIP = 5;
/**
 * The chances hold for one table on one tick of the timer.
 */
const COMPANY = { everyMs: 3000, atFirst: 4, comeChance: 0.12, goChance: 0.08 };

/** The fruit slot: everybody spins alone, for one jackpot. */
export const fruitSlot = feature('fruitSlot', ({ onPlayer, state, shared, scenario, cue, world }) => {
  const { dice } = world;
  const pool = shared(() => ({ jackpot: FIRST_JACKPOT }));
  const machineOf = state(() => ({ bottom: BOTTOMS[0], freeSpins: 0 }));
  /** The kind with which a cue fills the middle line of a player's next spin. */
  const promised = new Map<Player, number>();
  // Undefined while no tick is pending, which is how `sitDown` knows that it must start the timer.
  let company: Timer | undefined;

  const parlour = world.parlours.open({ serverId: 301, name: '水果乐园', sitDown, standUp });
  /** A player who finds real players on all chairs gets a new table. */
  const tables: Chairs[] = [];

  // Searches all tables by player and gives undefined for one who has no chair.
  function placeOf(player: Player) {
    const places = tables.flatMap(table => table.sitters.map(sitter => ({ table, sitter })));
    return places.find(({ sitter }) => sitter.player === player);
  }

  // Made-up players don't count against the room, since they give way. A table with one player and
  // two made-up ones gets one more, to reach four.
  function freeTable(): Chairs {
    const table = tables.find(({ hasRoom }) => hasRoom) ?? new Chairs(parlour);
    if (!tables.includes(table)) tables.push(table);
    while (table.sitters.length < COMPANY.atFirst) seatMadeUp(table);
    return table;
  }

  // A player who still has a chair keeps it, so sitting down twice doesn't seat him twice.
  function sitDown(player: Player): void {
    const seat = describeSitter(placeOf(player)?.sitter ?? freeTable().seatPlayer(player));
    parlour.push(player, CmdCode.LITTLE_GAME_SITDOWN, buildProto.GameServerSitdownCommonResp, seat);
    company ??= world.timers.after(COMPANY.everyMs, letCompanyPlay);
    if (machineOf(player).freeSpins > 0) tellFreeSpins(player);
  }

  // The timer stops with the last player. Clearing the variable lets the next `sitDown` start it
  // again.
  function standUp(player: Player): void {
    const place = placeOf(player);
    place?.table.vacate(place.sitter);
    if (parlour.players.length > 0) return;
    company?.cancel();
    company = undefined;
  }

  // A profile sits only once at a table, though it may sit at several. The purse holds 300,000 to
  // 9,000,000 beans, in whole thousands.
  function seatMadeUp(table: Chairs): void {
    const absent = world.company.all.filter(profile => !table.sitters.some(sitter => sitter.profile === profile));
    table.seat({ profile: dice.pick(absent), purse: { score: 1000 * dice.integer(300, 9000) } });
  }

  function letCompanyPlay(): void {
    company = world.timers.after(COMPANY.everyMs, letCompanyPlay);
    // Tables with no real player stand still, as nobody would see them change.
    for (const table of tables) if (table.players.length > 0) letSomebodyPlay(table);
    parlour.broadcast(CmdCode.FRUIT_JACKPOT, buildProto.JackPotResp, { jackPot: pool().jackpot });
  }

  // In one tick at most one made-up player comes, and one either spins or leaves.
  function letSomebodyPlay(table: Chairs): void {
    if (table.sitters.length < CHAIRS && dice.chance(COMPANY.comeChance)) seatMadeUp(table);
    const sitter: Sitter | undefined = dice.pick(table.madeUp);
    const bottom = dice.pick(BOTTOMS);
    const stake = bottom * PAY_LINES.length;
    if (!sitter) return;
    // Whoever can't pay the stake drawn for him goes, so a made-up purse never falls below zero.
    if (sitter.purse.score < stake || dice.chance(COMPANY.goChance)) return table.vacate(sitter);
    pool().jackpot += stake * FEED;
    // Only the net result is booked: a stake of 900 that pays 1500 adds 600.
    sitter.purse.score += judge(drawMap(dice), bottom, pool(), dice).paid - stake;
    table.tellScore(sitter);
  }

  /** Tells a player how many free spins he has left, since clients keep no count. */
  function tellFreeSpins(player: Player): void {
    const message = `剩余${machineOf(player).freeSpins}次免费机会`;
    player.push(CmdCode.LOGINSERVER_PUBLIC_SYSMESG, buildProto.SystemMessageResp, {
      type: SystemMessage.shortTip,
      message,
    });
  }

  /** Takes the price of a spin. Free spins are played at the bet that won them. */
  function payForSpin(player: Player, bottom: number): void {
    const machine = machineOf(player);
    // A free spin costs nothing, feeds nothing into the jackpot and leaves the stored bet alone.
    if (machine.freeSpins > 0) {
      machine.freeSpins--;
      if (machine.freeSpins % FREE_SPINS_A_TIP === 0) tellFreeSpins(player);
      return;
    }
    const stake = bottom * PAY_LINES.length;
    // The refusal is for players whom a lower bet would help. Those who can't afford even the
    // lowest go on to `wallet.take`.
    const owned = player.wallet.score + player.wallet.bank;
    // The machine keeps the player's last bet, which he may no longer be able to pay.
    if (owned < stake && owned >= BOTTOMS[0] * PAY_LINES.length) throw new Refusal('幸运豆不足，可降低档位再试');
    player.wallet.take(score(stake));
    pool().jackpot += stake * FEED;
    // Set after the payment, so a payment that throws leaves the old bet in place.
    machine.bottom = bottom;
  }

  // Draws the symbols of a spin and lets a promised kind overwrite the first pay line. The promise
  // is then dropped, so it holds for one spin.
  function mapFor(player: Player): number[] {
    const map = drawMap(dice);
    const kind = promised.get(player);
    // Pay lines number their cells from 1, the map counts from 0.
    if (kind) for (const cell of PAY_LINES[0]) map[cell - 1] = kind;
    promised.delete(player);
    return map;
  }

  // Any reply seats somebody on the client, so a request for an empty chair gets none.
  onPlayer(
    CmdCode.LITTLE_GAME_CHAIRREQ,
    { request: buildProto.GameServerChairUserInfoReq, reply: buildProto.GameServerSitdownCommonResp },
    ({ player, request, reply }) => {
      const sitter = placeOf(player)?.table.sitters.find(({ chair }) => chair === request.chairID);
      if (sitter) reply(describeSitter(sitter));
    },
  );

  onPlayer(CmdCode.FRUIT_MAC_INFO, { reply: buildProto.FruitMachineInfoResp }, ({ player, reply }) =>
    reply({ fruits: RULES, bottom: machineOf(player).bottom, jackPot: pool().jackpot }),
  );

  onPlayer(
    CmdCode.FRUIT_CHANGE,
    { request: buildProto.ChangeBottomReq, reply: buildProto.ChangeBottomResp },
    ({ player, request, reply }) => {
      const machine = machineOf(player);
      if (machine.freeSpins > 0) throw new Refusal(`还有${machine.freeSpins}次免费机会，用完后才能换档`);
      // Moves one step. Beyond either end the lookup finds nothing, so the bet stays: from the
      // lowest, index -1 is undefined.
      machine.bottom = BOTTOMS[BOTTOMS.indexOf(machine.bottom) + (request.isAdd ? 1 : -1)] ?? machine.bottom;
      reply({ bottom: machine.bottom });
    },
  );

  onPlayer(
    CmdCode.FRUIT_START,
    { request: buildProto.GameSeverFruitStartReq, reply: buildProto.GameServerFruitResultResp },
    ({ player, request, reply }) => {
      const place = placeOf(player);
      if (!place) throw turnedAway('请重新进入房间');
      if (!BOTTOMS.includes(request.bottom) || request.lineNumber !== PAY_LINES.length) throw new Refusal('档位有误');
      // Must come before the judging, since it stores the requested bet as the machine's.
      payForSpin(player, request.bottom);
      const machine = machineOf(player);
      // Uses the machine's bet rather than the requested one, which may differ during free spins.
      const { shown, paid, freeSpins } = judge(mapFor(player), machine.bottom, pool(), dice);
      // New free spins are added to those still left.
      machine.freeSpins += freeSpins;
      player.wallet.give(score(paid));
      reply({ ...shown, tr: { score: player.wallet.score } });
      place.table.tellScore(place.sitter);
    },
  );

  scenario('fruitSlot', { ...VETERAN, about: 'Beans to spin under 小游戏, 水果乐园' });
  cue(
    'make the next spin win',
    (player, kind = FruitKind.SEVEN) => {
      // Kinds start at 1, and `mapFor` takes 0 for no promise.
      if (!Number.isInteger(kind) || kind < 1 || kind > FRUIT_KINDS) throw new Refusal('There is no such symbol');
      promised.set(player, kind);
    },
    'symbol: 1 to 10 a fruit, 11 bar, 12 free spins, 13 jackpot, 14 sevens',
  );
});
