/*
 * Turns each camp's weekly ranking into offices that hold during the following week. When a week
 * ends, unclaimed awards of the old offices are mailed, the boards settle and write each player's
 * new office, and the winning camp and the board leaders are stored. From these the rank and
 * officer pages are filled, awards are claimed, and the arrival of the winning camp's officers is
 * announced. An office is valid only while its stored week equals `lastWeek()`, so it lapses
 * without being deleted.
 */
import { GodWarOpt, OfficeAward } from '@game/common/data/godWar';
import { type Award, score } from '@game/common/data/props';
import { firstDayOfWeek, startOfDay } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { type Profile, profileOf } from '../../../company/Profile';
import { brassMissiles, diamonds, goldMissiles, silverMissiles } from '../../../families/goods';
import { prizeAt, type Prizes } from '../../../families/rank';
import { playRank } from '../../../families/roomPlay';
import { type Kit, Refusal } from '../../../feature';
import type { Seat } from '../../../room/Seat';
import { seatForCue } from '../../../scenarios/Scenario';
import type { Camp, Camps } from './camps';
import type { Jackpots } from './jackpots';
import { onOption } from './options';

/**
 * In the order of the camps' numbers. First place takes its title from here, which is why its
 * title in `OFFICES` is empty.
 */
const CHIEFS = ['众神之主', '众神之王'];
/** By the last place of each office: its title, its share of the camp's jackpot and its other awards. */
const OFFICES: [lastPlace: number, title: string, share: number, ...awards: Award[]][] = [
  [1, '', 0.08, goldMissiles(1), diamonds(200)],
  [3, '主神', 0.04, silverMissiles(2), diamonds(100)],
  [10, '上神', 0.01, silverMissiles(1)],
  [20, '次神', 0.005, brassMissiles(2)],
  [50, '小神', 0.002, brassMissiles(1)],
];
/**
 * Only the fixed awards, without title and share. The share depends on the jackpot, so `awardsAt`
 * adds it when it is asked.
 */
const PRIZES: Prizes = OFFICES.map(([lastPlace, , , ...awards]) => [lastPlace, ...awards]);
/**
 * Relies on the offices being sorted by last place. Place 7 skips the rows ending at 1 and 3 and
 * takes the one ending at 10; places after 50 get the last office.
 */
const officeAt = (place: number) => OFFICES.find(([lastPlace]) => place <= lastPlace) ?? OFFICES[OFFICES.length - 1];
/** The officers' page has so many places. */
const HOLDERS_SHOWN = 10;
/** So many officers of a camp have a name. */
const OFFICERS = 20;
const ARRIVAL_SECONDS = [50, 110] as const;
const [ONLINE, ENTERED] = [1, 2];
/**
 * Below 1, so every test for `place > 0` rejects it.
 */
const NO_PLACE = -1;

/** Ranks the players of each camp by the week's score. Their places are offices, which bring awards a week later. */
export function fillOffices(
  kit: Kit,
  { camps, campOf, campAt, seatsIn, whileWatched }: Camps,
  jackpots: Jackpots,
  scoreOf: (player: Player) => number,
) {
  const { world, when, state, shared, onSeat } = kit;
  // `week` is the first day of the week in which the place was won, not of the week in which the
  // office holds.
  const lastOf = state(() => ({ week: 0, place: NO_PLACE, awards: [] as Award[], isClaimed: false }), {
    key: 'office',
  });
  /** Last week's winner, and for each camp the ids of the players who led its board. */
  const past = shared((): { winner: number; leaders?: number[][] } => ({ winner: 0 }), { key: 'past' });
  // Weeks are known by the day number of their first day, so the week before is 7 less.
  const week = () => firstDayOfWeek(world.today());
  const lastWeek = () => week() - 7;

  // Worked out from the jackpot at this moment. With 2,500,000 in it, place 2 gets 4%, or 100,000,
  // besides its fixed awards. On the rank page this is a preview that moves with the jackpot; in
  // an office the amount is frozen.
  const awardsAt = (camp: Camp, place: number) => {
    const [, , share] = officeAt(place);
    return [score(Math.floor(jackpots.of(camp) * share)), ...prizeAt(place, PRIZES)];
  };
  const titleOf = (camp: Camp, place: number) => (place === 1 ? CHIEFS[camp.number - 1] : officeAt(place)[1]);

  // This must run before the boards are settled, since the new office replaces the last one.
  when('weekEnds', () => {
    for (const player of world.accounts.players) {
      if (statusOf(player) !== OfficeAward.CLAIMABLE) continue;
      const content = ['您上期的神职奖励尚未领取，已经为您寄来。'];
      world.post.send(player, { title: '神职奖励', content, awards: claim(player) });
    }
  });

  // One board per camp, in the order of `camps`, so that `camp.number - 1` finds it.
  const boards = camps.map(camp =>
    playRank(kit, {
      title: camp.room.name,
      per: 'week',
      // A player of the other camp measures 0 here, so his score counts on one board only.
      measure: player => (campOf(player) === camp ? scoreOf(player) : 0),
      rivals: { count: 50, best: 300_000, least: 1000, among: camp.isMember },
      prizes: PRIZES,
      settle(player, place) {
        if (place <= 0) return;
        // Overwrites the previous office, claimed or not. The awards are stored rather than
        // recomputed at the claim, so later changes of the jackpot don't touch them.
        Object.assign(lastOf(player), { week: week(), place, awards: awardsAt(camp, place), isClaimed: false });
        // The mail ends with the office. For a week that began on day 700 the office holds from
        // day 707, and the mail ends as day 714 starts.
        world.post.send(player, {
          title: '神职任命',
          content: [
            `您在${camp.room.name}中获得第${place}名，就任${titleOf(camp, place)}！`,
            '请在本周内前往己方阵营渔场，在阵营官员页领取神职奖励。',
          ],
          endsAt: startOfDay(week() + 14),
        });
      },
    }),
  );

  /** The office that the player has from last week, if any. */
  function officeOf(player: Player) {
    const last = lastOf(player);
    return last.week === lastWeek() ? last : undefined;
  }

  const statusOf = (player: Player) => {
    const office = officeOf(player);
    if (!office) return OfficeAward.NONE;
    return office.isClaimed ? OfficeAward.CLAIMED : OfficeAward.CLAIMABLE;
  };

  // Marks the office as claimed and hands the awards to the caller, who must deliver them by
  // wallet or mail. A second call is refused, so they can't be paid twice.
  function claim(player: Player): Award[] {
    const office = officeOf(player);
    if (!office || office.isClaimed) throw new Refusal('没有可领取的神职奖励');
    office.isClaimed = true;
    return office.awards;
  }

  function standingIn(camp: Camp, player: Player) {
    const { rows, own } = boards[camp.number - 1].page(player);
    const rowOf = (row: typeof own) => ({ ...row, points: row.value });
    const rankList = rows.map(row => ({ ...rowOf(row), awards: awardsAt(camp, row.rank) }));
    // The rows start at rank 1, so rank 3 is found at index 2, with its awards. A player outside
    // the listed rows, or without a rank, gets his own row without awards.
    return { rankList, myRank: rankList[own.rank - 1] ?? rowOf(own) };
  }

  /** The officers by last week's places. Made-up players hold the places that no player has reached. */
  function officersOf(camp: Camp): Profile[] {
    // No leaders are stored until a week has ended; strangers then fill the whole list.
    const leaders = past().leaders?.[camp.number - 1] ?? [];
    const strangers = world.company.some('godWar officers', OFFICERS, lastWeek(), camp.isMember);
    const officers = strangers.map((stranger, index) => world.company.find(leaders[index]) ?? stranger);
    for (const player of world.accounts.players) {
      // Real players come last and overwrite whoever was put at their place: place 4 replaces
      // `officers[3]`. Only current offices count.
      const place = campOf(player) === camp ? (officeOf(player)?.place ?? NO_PLACE) : NO_PLACE;
      if (place > 0 && place <= OFFICERS) officers[place - 1] = profileOf(player);
    }
    return officers;
  }

  // Before the first week has ended the stored winner is 0, which finds no camp, so one is drawn
  // instead.
  const winner = () => camps[past().winner - 1] ?? world.company.dice('godWar winner', lastWeek()).pick(camps);

  /** The player's place among the officers of the camp that won last week; 0 for anybody else. */
  function winnersPlaceOf(player: Player): number {
    // Made-up players have no stored office, so their place is looked up in the list. A missing
    // one gives -1 + 1 = 0.
    if (world.company.isMadeUp(player.id))
      return officersOf(winner()).findIndex(({ userId }) => userId === player.id) + 1;
    return campOf(player) === winner() ? (officeOf(player)?.place ?? 0) : 0;
  }

  function announce(seats: Seat[], type: number, place: number, name: string): void {
    const news = { type, camp: winner().number, jobName: titleOf(winner(), place), name };
    for (const seat of seats) seat.push(CmdCode.GOD_FIGHT_NOTICE, buildProto.GodFightWinnerLoginResp, news);
  }

  // Picks among made-up officers only, as real ones are announced when they really arrive. The
  // place comes from the full list: if a player holds place 1, the first made-up officer is still
  // number 2.
  function announceAnybody(seats: Seat[], type: number): void {
    const officers = officersOf(winner());
    const madeUp = officers.filter(({ userId }) => world.company.isMadeUp(userId));
    if (madeUp.length === 0) return;
    const officer = world.dice.pick(madeUp);
    announce(seats, type, officers.indexOf(officer) + 1, officer.nickname);
  }

  when('weekEnds', () => {
    const [odins, zeuses] = jackpots.all();
    // A tie goes to camp 1.
    past().winner = odins >= zeuses ? 1 : 2;
    past().leaders = boards.map(board =>
      board
        .leaders()
        .map(({ userId }) => userId)
        .slice(0, OFFICERS),
    );
  });
  when('comesOnline', player => {
    const place = winnersPlaceOf(player);
    if (place > 0) announce(seatsIn(...camps), ONLINE, place, player.record.nickname);
  });
  when(
    'comesIn',
    seat => {
      // Entering a room outside the war announces nobody. Unlike coming online, which both camps'
      // rooms hear, this goes to the people in the entered room.
      const place = campAt(seat) ? winnersPlaceOf(seat.player) : 0;
      if (place > 0) announce(seat.room.humans, ENTERED, place, seat.player.record.nickname);
    },
    { robots: true },
  );
  whileWatched(ARRIVAL_SECONDS, () => announceAnybody(seatsIn(...camps), ONLINE));

  onSeat(CmdCode.GOD_FIGHT_RANK, { reply: buildProto.ActRankPage }, ({ seat, player, reply }) => {
    const camp = campAt(seat);
    if (camp) reply({ ...standingIn(camp, player), remainSeconds: jackpots.secondsLeft() });
  });
  onSeat(CmdCode.GOD_FIGHT_OFFICER, { reply: buildProto.GodFightCampResponse }, ({ seat, player, reply }) => {
    const camp = campAt(seat);
    if (!camp) return;
    // Award and rank are the player's own, while the officers listed are those of the camp whose
    // room he sits in.
    const office = officeOf(player);
    reply({
      awardShow: office?.awards,
      awardStatus: statusOf(player),
      job: officersOf(camp)
        .slice(0, HOLDERS_SHOWN)
        .map(({ nickname }) => ({ name: nickname })),
      rank: office?.place ?? NO_PLACE,
    });
  });
  onOption(kit, GodWarOpt.OFFICE_AWARD, ({ player }) => {
    // Claiming comes first, since it refuses when nothing is due and so keeps the wallet
    // untouched.
    const awards = claim(player);
    player.wallet.give(...awards);
    return { awards };
  });

  kit.cue(
    'welcome a winner',
    (player, type = ENTERED) => announceAnybody([seatForCue(world, player)], type),
    '1 came online, 2 entered the room',
  );

  return {
    hasAward: (player: Player) => statusOf(player) === OfficeAward.CLAIMABLE,
    /** Gives the player an office, as if he had reached that place last week. Scenarios call this. */
    appoint(player: Player, camp: Camp, place: number): void {
      // Stores `lastWeek()`, where `settle` stores `week()`, so this office holds at once.
      Object.assign(lastOf(player), { week: lastWeek(), place, awards: awardsAt(camp, place), isClaimed: false });
    },
  };
}
