import { SEAT_HOURS } from '@game/common/data/dragonBoats';
import { propRecordOf } from '@game/common/data/catalogue';
import { PropId, score } from '@game/common/data/props';
import { HOUR_MS } from '@game/common/days';
import { buildProto } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Occasion } from '../calendar/Occasion';
import type { Field } from '../company/Company';
import { Refusal, type Kit } from '../feature';
import { multiplied } from './awards';
import { runProgress } from './contest';
import { brassMissiles, diamonds, goldMissiles, silverMissiles } from './goods';
import { mailLeftovers } from './leftovers';
import { type NumberedPack, packs } from './packs';
import { prizeAt, type Prizes, rank, sendPrize } from './rank';

const TEAMS = [1, 2, 3];
const SEATS = 6;
/** By how many percent a seat raises each cheer. */
const ADD_UP = 20;
const SUPPORTERS: Field = { count: 40, best: 1800, least: 40 };
const LISTED = 50;
/** What cheering pays, in parts of what the prop sells for. Few supporters win a prize, so it pays more than that. */
const CHEER_PAYS = 1.2;
/** What each cheer adds to its team's pool. */
const POOL_BASE = 300_000;
const POOL_PER_CHEER = 40;
/** From the top: the last place of each tier, and its percentage of the pool. */
const SHARES = [
  [1, 10],
  [3, 6],
  [10, 2],
] as const;
const PRIZES: Prizes = [
  [1, goldMissiles(1), diamonds(200)],
  [3, silverMissiles(2), diamonds(100)],
  [10, silverMissiles(1)],
  [30, brassMissiles(1)],
];

interface CheerPack extends NumberedPack {
  /** How many cheering props come with the pack. */
  min: number;
  max: number;
}

interface BoatMatch {
  commands: { page: number; join: number; cheer: number; packs: number; rank: number };
  /** The cheering prop. */
  item: number;
  /** The price of a seat, in tickets. */
  ticket: number;
  /** The score that a seat pays at once. */
  seatPays?: number;
  packs: readonly CheerPack[];
}

const shareAt = (place: number): number => SHARES.find(([last]) => place <= last)?.[1] ?? 0;
const [LAST_PAID] = SHARES[SHARES.length - 1];
/** The sentence about the shares for the rules. Part of the pool goes to nobody. */
export const SHARES_TEXT = `前${LAST_PAID}名按名次可得奖池的${shareAt(LAST_PAID)}%至${shareAt(1)}%`;

/** Three boats with supporters, seats that run out, and prize pools that grow with the cheers. */
export function boatMatch(kit: Kit & { occasion: Occasion }, plan: BoatMatch) {
  const { commands, item, ticket, seatPays = 0 } = plan;
  const { world, occasion } = kit;
  const { clock, company, accounts, dice } = world;
  const sideOf = kit.state(() => ({ team: 0, points: 0, seatUntil: 0 }), { key: 'match' });
  const offers = packs(kit, { per: 'day', list: plan.packs });
  const held = (player: Player) => player.wallet.count(item);
  const cheerPays = score(CHEER_PAYS * (propRecordOf(item)?.sellprice ?? 0));

  const boards = TEAMS.map(team =>
    rank(kit, {
      key: `boat${team}`,
      size: Infinity,
      rivals: SUPPORTERS,
      measure: player => (sideOf(player).team === team ? sideOf(player).points : 0),
      progress: () => runProgress(occasion),
      period: () => occasion.runOf()?.firstDay ?? 0,
    }),
  );
  const cheerFor = (player: Player, team: number) =>
    boards[team - 1](player).top.reduce((sum, { value }) => sum + value, 0);
  const poolOf = (player: Player, team: number) => POOL_BASE + POOL_PER_CHEER * cheerFor(player, team);

  /** A seat that made-up players hold by turns, and that is free now and then. */
  function companyAt(team: number, seat: number) {
    const turnMs = (5 + 1.7 * seat + 0.6 * team) * HOUR_MS;
    const turn = Math.floor(clock.now() / turnMs);
    const topic = `${kit.name} boat ${team} seat ${seat}`;
    if (company.dice(topic, turn).chance(0.3)) return [];
    const [{ avatar }] = company.some(topic, 1, turn);
    return [{ me: false, avatar, until: (turn + 1) * turnMs }];
  }

  function membersOf(team: number, player: Player) {
    const seated = accounts.players
      .filter(it => sideOf(it).team === team && sideOf(it).seatUntil > clock.now())
      .map(it => ({ me: it === player, avatar: `${it.record.faceId}`, until: sideOf(it).seatUntil }));
    // The made-up players leave one seat free until the player has taken a seat.
    const free = SEATS - seated.length - Number(!seated.some(({ me }) => me));
    const others = [0, 1, 2, 3, 4].flatMap(seat => companyAt(team, seat)).slice(0, Math.max(0, free));
    return [...seated, ...others].map(({ until, ...member }) => ({
      ...member,
      leftSeconds: Math.min(Math.ceil((until - clock.now()) / 1000), occasion.secondsLeft(player)),
    }));
  }

  function checkTeam(player: Player, team: number): void {
    if (!TEAMS.includes(team)) throw new Refusal(Refusal.INVALID);
    if (sideOf(player).team && sideOf(player).team !== team) throw new Refusal('您已加入其他队伍');
  }

  kit.onPlayer(commands.page, { reply: buildProto.MatchPage }, ({ player, reply }) => {
    const [green, red, blue] = TEAMS.map(team => ({
      members: membersOf(team, player),
      cheer: cheerFor(player, team),
      prize: poolOf(player, team),
    }));
    reply({
      ...{ green, red, blue, ticket },
      myTeam: sideOf(player).team,
      addup: ADD_UP,
      item: { id: item, count: held(player) },
      rp: Number(held(player) > 0),
      score: seatPays,
    });
  });

  const join = { request: buildProto.MatchJoinReq, reply: buildProto.CommonAwardResp };
  kit.onPlayer(commands.join, join, ({ player, request: { team }, reply }) => {
    checkTeam(player, team);
    const side = sideOf(player);
    if (side.seatUntil > clock.now()) throw new Refusal('您已在座位上');
    if (membersOf(team, player).length >= SEATS) throw new Refusal('座位已满');
    player.wallet.take({ id: PropId.TICKET, count: ticket });
    Object.assign(side, { team, seatUntil: clock.now() + SEAT_HOURS * HOUR_MS });
    const awards = seatPays > 0 ? [score(seatPays)] : [];
    player.wallet.give(...awards);
    reply({ awards });
  });

  // Pays back the hours that a seat has left at the end, unless the seat paid its price back at once.
  mailLeftovers(kit, undefined, player => {
    const side = sideOf(player);
    const hoursLeft = (side.seatUntil - world.calendar.now()) / HOUR_MS;
    if (hoursLeft <= 0 || seatPays > 0) return [];
    side.seatUntil = 0;
    const count = Math.floor((ticket * hoursLeft) / SEAT_HOURS);
    return count > 0 ? [{ id: PropId.TICKET, count }] : [];
  });

  const cheer = { request: buildProto.MatchCheerReq, reply: buildProto.CommonAwardResp };
  kit.onPlayer(commands.cheer, cheer, ({ player, request: { team, count }, reply }) => {
    checkTeam(player, team);
    // The client lets a player press the button before he has chosen a number.
    if (count < 1) throw new Refusal('请先选择助威数量');
    const awards = multiplied(cheerPays, count, held(player));
    player.wallet.take({ id: item, count });
    const side = sideOf(player);
    side.team = team;
    side.points += Math.round(count * 10 * (side.seatUntil > clock.now() ? 1 + ADD_UP / 100 : 1));
    player.wallet.give(...awards);
    reply({ awards });
  });

  kit.when('buying', (_player, { pack, times, awards }) => {
    const offer = plan.packs.find(({ id }) => `${id}` === pack.cid);
    if (!offer) return;
    const rolls = Array.from({ length: times }, () => dice.integer(offer.min, offer.max));
    awards.push({ id: item, count: rolls.reduce((sum, roll) => sum + roll, 0) });
  });
  kit.onPlayer(commands.packs, { reply: buildProto.MatchLibaoResp }, ({ player, reply }) =>
    reply({
      libaos: offers.rows(player).map(({ id, bought, limit }, index) => {
        const { min, max } = plan.packs[index];
        return { lbId: id, bought, times: limit, itemId: item, min, max };
      }),
    }),
  );

  /** The boat that each player looked at last: the page asks a second time, without a boat, and shows that answer. */
  const lookedAt = new WeakMap<Player, number>();
  const ranks = { request: buildProto.MatchRankReq, reply: buildProto.MatchRankResp };
  kit.onPlayer(commands.rank, ranks, ({ player, request, reply }) => {
    if (TEAMS.includes(request.team)) lookedAt.set(player, request.team);
    const team = lookedAt.get(player) ?? (sideOf(player).team || 1);
    const { top, own } = boards[team - 1](player);
    const rowOf = ({ rank: place, nickname, value }: { rank: number; nickname: string; value: number }) => ({
      rank: place,
      nickname,
      val: value,
      awards: prizeAt(place, PRIZES),
      rate: shareAt(place).toFixed(1),
    });
    const unlisted = { rank: -1, nickname: player.record.nickname, val: 0, awards: [], rate: '0.0' };
    reply({ ranks: top.slice(0, LISTED).map(rowOf), myRank: own ? rowOf(own) : unlisted });
  });

  kit.when('runEnds', (player, ended) => {
    const { team } = sideOf(player);
    if (ended !== occasion || !team) return;
    const place = boards[team - 1](player).own?.rank;
    if (!place) return;
    const share = Math.floor((poolOf(player, team) * shareAt(place)) / 100);
    const prizes = [...prizeAt(place, PRIZES), ...(share > 0 ? [score(share)] : [])];
    sendPrize(world, player, occasion.plan.name, place, [[place, ...prizes]]);
  });

  kit.cue(
    `cheer for a boat of event ${occasion.key}`,
    (player, team = 1) => {
      checkTeam(player, team);
      Object.assign(sideOf(player), { team, points: sideOf(player).points + 500 });
    },
    'which of the three',
  );
  kit.cue(
    `empty the player’s seat of event ${occasion.key}`,
    player => (sideOf(player).seatUntil = clock.now() + 3000),
  );

  return {
    teamOf: (player: Player) => sideOf(player).team,
    isDue: (player: Player) => held(player) > 0,
  };
}
