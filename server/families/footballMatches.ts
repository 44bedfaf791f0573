/*
 * Runs timed matches between a player's team and five opponents whose strength follows that team's
 * score. A challenge costs one ticket and draws the result at once, but the status shows it only
 * when the minute is over. A claim then pays for the finished matches and puts new opponents in
 * their places. The opponents and the refresh time are kept per player, and the list is filled on
 * first use. Status is worked out from the clock, so nothing has to run at the moment a match
 * ends.
 */
import { MatchStatus } from '@game/common/data/activity410';
import { WorldCupCountryInfo, WorldCupQualityEnum } from '@game/common/data/footballCards';
import { amountOf, type Award, score } from '@game/common/data/props';
import { range } from '@game/common/range';
import type { Player } from '../accounts/Player';
import { Refusal } from '../feature';
import { merged } from './awards';
import type { EventKit } from './event';
import { type FootballCards, type NewCard, UNIVERSAL } from './footballCards';
import { diamonds, freezes, locks } from './goods';

interface Match {
  endsAt: number;
  isWon: boolean;
}

interface Opponent {
  /**
   * Counts from 1 and stays with the place in the list, so a new opponent in that place has the
   * same relative strength.
   */
  teamId: number;
  teamName: string;
  /** A player with this score is likely to win. */
  fineScore: number;
  match?: Match;
}

const OPPONENTS = 5;
const MATCH_MS = 60_000;
const REFRESH_MS = 5 * 60_000;
/** The score that opponents are matched to when the player's team is weaker, such as a beginner's empty one. */
const LEAST_SCORE = 120;
/**
 * Indexed by teamId - 1, so it needs an entry for each of the OPPONENTS.
 */
const STRENGTHS = [0.7, 0.9, 1, 1.2, 1.5];
const WIN_CHANCE = 0.9;

const WON = [score(2000), diamonds(1)];
const LOST = [score(500)];
const BONUS: (Award & { weight: number })[] = [
  { ...locks(1), weight: 3 },
  { ...freezes(1), weight: 3 },
  { ...diamonds(3), weight: 1 },
];
/**
 * The weights add up to 15.4, so a SUPER card comes in about 2.6% of wins. No position is set,
 * which leaves it to `give` to roll one.
 */
const CARDS: (NewCard & { weight: number })[] = [
  { universal: UNIVERSAL.TRAINING, weight: 6 },
  { quality: WorldCupQualityEnum.NORMAL, weight: 6 },
  { quality: WorldCupQualityEnum.GOOD, weight: 3 },
  { quality: WorldCupQualityEnum.SUPER, weight: 0.4 },
];

/**
 * Matches against the teams of other countries. Each lasts a minute, and its result waits to be claimed. What is left
 * when the event ends comes by mail.
 */
export function footballMatches(kit: EventKit, cards: FootballCards, ticket: number) {
  const { clock, dice } = kit.world;
  const fixturesOf = kit.state(() => ({ opponents: [] as Opponent[], refreshAt: 0 }), { key: 'matches' });

  function meet(player: Player, teamId: number, known: readonly Opponent[]): Opponent {
    // During a replacement the known opponents still include the one that leaves, so its country
    // cannot come straight back.
    const names = Object.keys(WorldCupCountryInfo).filter(name => !known.some(({ teamName }) => teamName === name));
    const strength = STRENGTHS[teamId - 1] * dice.between(0.95, 1.05);
    // With an empty team, the fifth opponent gets 120 * 1.5 = 180, give or take 5%.
    const fineScore = Math.round(Math.max(LEAST_SCORE, cards.score(player)) * strength);
    return { teamId, teamName: dice.pick(names), fineScore };
  }

  function opponentsOf(player: Player): Opponent[] {
    const { opponents } = fixturesOf(player);
    for (const teamId of range(opponents.length + 1, OPPONENTS)) opponents.push(meet(player, teamId, opponents));
    return opponents;
  }

  // Rounds up, so a match with 1 ms left still counts as playing. Past times give 0, as does the
  // initial refreshAt of 0, which makes the first refresh free of waiting.
  const secondsTo = (time: number) => Math.max(0, Math.ceil((time - clock.now()) / 1000));

  function statusOf({ match }: Opponent): number {
    if (!match) return MatchStatus.OPEN;
    if (secondsTo(match.endsAt) > 0) return MatchStatus.PLAYING;
    return match.isWon ? MatchStatus.WON : MatchStatus.LOST;
  }

  const isOver = (opponent: Opponent) => [MatchStatus.WON, MatchStatus.LOST].includes(statusOf(opponent));

  function replace(player: Player, isGone: (opponent: Opponent) => boolean): void {
    const opponents = opponentsOf(player);
    opponents.forEach((opponent, index) => {
      if (isGone(opponent)) opponents[index] = meet(player, opponent.teamId, opponents);
    });
  }

  // Rolls a new bonus for each win on every call, so call it once per payout and keep the result.
  const prizesFor = (matches: readonly Opponent[]) =>
    merged(matches.flatMap(({ match }) => (match?.isWon ? [...WON, dice.weighted(BONUS)] : LOST)));

  kit.when('runEnds', (player, ended) => {
    // Matches still running are paid as well, by the result drawn at their start. Reading the
    // state directly avoids making up opponents for players who never came.
    const played = ended === kit.occasion ? fixturesOf(player).opponents.filter(({ match }) => match) : [];
    if (played.length === 0) return;
    const content = [`活动已结束，这是您${played.length}场切磋的奖励。`];
    kit.world.post.send(player, { title: '球队切磋', content, awards: prizesFor(played) });
  });

  return {
    page: (player: Player) => ({
      rMyCount: player.wallet.count(ticket),
      pkPropId: ticket,
      nextRefreshTime: secondsTo(fixturesOf(player).refreshAt),
      myScore: cards.score(player),
      itemList: opponentsOf(player).map(opponent => ({
        teamId: opponent.teamId,
        teamName: opponent.teamName,
        teamScore: Math.round(opponent.fineScore * 0.95),
        fineScore: opponent.fineScore,
        status: statusOf(opponent),
        leftSeconds: secondsTo(opponent.match?.endsAt ?? 0),
      })),
    }),

    challenge(player: Player, teamId: number): void {
      const opponent = opponentsOf(player).find(it => it.teamId === teamId);
      if (!opponent || opponent.match) throw new Refusal('无法切磋该球队');
      const mine = cards.score(player);
      if (mine === 0) throw new Refusal('请先上阵球员');
      player.wallet.take(amountOf(ticket)(1));
      // The square punishes weak teams: a score of 90 against 180 gives 0.9 * 0.25 = 22.5%. A
      // stronger team gains nothing beyond 90%.
      const chance = WIN_CHANCE * Math.min(1, mine / opponent.fineScore) ** 2;
      opponent.match = { endsAt: clock.now() + MATCH_MS, isWon: dice.chance(chance) };
    },

    /** Replaces the opponents. Those whom the player is playing, or whose result he has still to claim, stay. */
    refresh(player: Player): void {
      const fixtures = fixturesOf(player);
      if (secondsTo(fixtures.refreshAt) > 0) throw new Refusal('刷新时间未到');
      fixtures.refreshAt = clock.now() + REFRESH_MS;
      replace(player, ({ match }) => !match);
    },

    /** Claims the awards of all finished matches at once. */
    claim(player: Player) {
      const over = opponentsOf(player).filter(isOver);
      if (over.length === 0) throw new Refusal(Refusal.NOT_DUE);
      const won = over.filter(({ match }) => match?.isWon);
      // Prizes are worked out before `replace` swaps the finished opponents for ones without a
      // match.
      const awards = prizesFor(over);
      player.wallet.give(...awards);
      replace(player, isOver);
      return {
        awards,
        cards: cards.give(
          player,
          won.map(() => dice.weighted(CARDS)),
        ),
      };
    },

    isDue: (player: Player) => opponentsOf(player).some(isOver),
    endMatches(player: Player): void {
      // The result stays as drawn; only the waiting ends.
      for (const { match } of opponentsOf(player)) if (match) match.endsAt = clock.now();
    },
  };
}
