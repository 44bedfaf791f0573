import { Result, Round } from '@game/common/data/activity431';
import { blessingsFor, CRICKETS, TEAM_SIZE } from '@game/common/data/crickets';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity431';
import { buildProto, CmdCode, type JqczQuQuInfo } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { Dice } from '../../../core/Dice';
import type { EventKit } from '../../../families/event';
import { diamonds } from '../../../families/goods';
import { Refusal } from '../../../feature';
import { battle } from './battle';
import { powerOf, trained } from './breeds';
import type { Roster } from './roster';

const [souls, blessings] = [props.SOUL, props.BLESSING].map(({ id }) => amountOf(id));

const FIGHTERS = 16;
const STAGES = 4;

/** How long a match lasts, in seconds. The time after its last stage shows the winner. */
const MATCH = 900;
const PROLOGUE = 120;
/** How long each round of a stage takes, in the order of `Round`. */
const ROUNDS = [120, 30, 15];
const STAGE = 165;

/** The prizes by how far a fighter has come, the winner first. */
const PRIZES: Award[][] = [
  [score(30_000), diamonds(30), souls(200), blessings(20)],
  [score(20_000), diamonds(20), souls(120), blessings(12)],
  [score(10_000), diamonds(10), souls(80), blessings(8)],
  [score(5000), souls(50), blessings(5)],
  [score(2000), souls(30), blessings(3)],
];

const REHEARSALS = 60;
/** The share of their stakes that the blessers of both sides get back on average. */
const PAYBACK = 0.95;

interface Stake {
  lr: number;
  count: number;
  isSettled?: boolean;
}

interface Fighter {
  nick: string;
  team: readonly JqczQuQuInfo[];
  isPlayer?: boolean;
}

const without = (paid: readonly Award[], prize: readonly Award[]) =>
  prize
    .map(({ id, count }) => ({ id, count: count - (paid.find(it => it.id === id)?.count ?? 0) }))
    .filter(({ count }) => count > 0);

const kindsNear = (quality: number) =>
  Object.keys(CRICKETS)
    .map(Number)
    .filter(cid => Math.abs(CRICKETS[cid].quality - quality) <= 2);

/** The stage and the round that a match has reached in its given second. */
function momentAt(second: number) {
  if (second < PROLOGUE) return { stage: -1, round: Round.BLESSING, left: PROLOGUE - second };
  const stage = Math.floor((second - PROLOGUE) / STAGE);
  if (stage >= STAGES) return { stage: STAGES - 1, round: Round.FINISHED, left: MATCH - second };
  let left = second - PROLOGUE - stage * STAGE;
  const round = ROUNDS.findIndex(seconds => (left -= seconds) < 0);
  // The winner of the last stage stays in view until the next match.
  const isOver = stage === STAGES - 1 && round === Round.FINISHED;
  return { stage, round, left: isOver ? MATCH - second : -left };
}

/** A player's match, which is the same whenever it is asked for: its number and the team that entered decide it. */
function matchOf(seed: string, fighters: readonly Fighter[]) {
  const dice = Dice.seeded(seed);
  const fights: { id: number; stage: number; sides: Fighter[]; record: ReturnType<typeof battle> }[] = [];
  let field = fighters;
  for (let stage = 0; stage < STAGES; stage++) {
    const winners: Fighter[] = [];
    for (let place = 0; place < field.length; place += 2) {
      const sides = field.slice(place, place + 2);
      const [left, right] = sides;
      const record = battle(dice, [left.nick, right.nick], left.team, right.team);
      fights.push({ id: fights.length + 1, stage, sides, record });
      winners.push(sides[1 - record.win]);
    }
    field = winners;
  }
  return { fighters, fights };
}

type Fight = ReturnType<typeof matchOf>['fights'][number];

const winnerOf = ({ sides, record }: Fight) => sides[1 - record.win];

/** What a blessing pays for a side with that chance: at least the stake, but on average no more than that. */
export const oddsFor = (chance: number): number => Math.max(1, Math.round((10 * PAYBACK) / chance) / 10);

/** The odds of both sides, from how often each wins when the fight is rehearsed. */
function oddsOf(seed: string, { id, sides: [left, right] }: Fight): number[] {
  const dice = Dice.seeded(`${seed} odds ${id}`);
  const wins = Array.from({ length: REHEARSALS }, () => battle(dice, [], left.team, right.team).win);
  const share = (wins.reduce((sum, win) => sum + win, 1) / (REHEARSALS + 2)) as number;
  return [share, 1 - share].map(oddsFor);
}

/** Sixteen fighters, the player among them, in a match that begins every quarter of an hour. */
export function knockout(kit: EventKit, { fightersOf, hasTeam }: Roster) {
  const { world } = kit;
  const entryOf = kit.state(
    () => ({ match: 0, day: 0, team: [] as JqczQuQuInfo[], stakes: {} as Record<number, Stake> }),
    { key: 'knockout' },
  );
  /** Each day pays for the player's best match. A match that is better than the day's last best pays the difference. */
  const bestOf = kit.state(() => ({ day: 0, wins: 0 }), { key: 'bestKnockout' });
  const now = () => world.clock.now() / 1000;
  const numberNow = () => Math.floor(now() / MATCH);
  const seedOf = (player: Player) => `crickets ${player.id} ${entryOf(player).match}`;

  function rivals(seed: string, team: readonly JqczQuQuInfo[], count: number): Fighter[] {
    const dice = Dice.seeded(`${seed} rivals`);
    // Each rival cricket is like the player's in the same slot, or the order of a line-up would decide the match.
    const models = Array.from({ length: TEAM_SIZE }, (_, slot) => ({
      near: kindsNear(team[slot] ? CRICKETS[team[slot].cid].quality : 6),
      level: team[slot]?.curLevel ?? 4,
    }));
    return world.company.some(seed, count).map(({ nickname }) => ({
      nick: nickname,
      team: models.flatMap(({ near, level }) => trained([dice.pick(near)], Math.max(1, level + dice.integer(-2, 2)))),
    }));
  }

  /** The match that the player has entered. */
  function entered(player: Player) {
    const { team } = entryOf(player);
    const seed = seedOf(player);
    const own = team.length === TEAM_SIZE ? [{ nick: player.record.nickname, team, isPlayer: true }] : [];
    const field = [...own, ...rivals(seed, team, FIGHTERS - own.length)];
    return matchOf(seed, Dice.seeded(`${seed} places`).shuffled(field));
  }

  /** Pays for decided fights by mail, since the player may not be looking. When the event ends, every match is over. */
  function settle(player: Player, isEventOver = false): void {
    const entry = entryOf(player);
    if (entry.match === 0) return;
    const isOver = isEventOver || entry.match < numberNow();
    const { stage, round } = momentAt(now() % MATCH);
    const { fights } = entered(player);
    for (const fight of fights) {
      const stake = entry.stakes[fight.id];
      const isDecided = isOver || fight.stage < stage || (fight.stage === stage && round === Round.FINISHED);
      if (!stake || stake.isSettled || !isDecided) continue;
      stake.isSettled = true;
      if (fight.sides[stake.lr] !== winnerOf(fight)) continue;
      const gain = blessingsFor(stake.count, oddsOf(seedOf(player), fight)[stake.lr]);
      const content = [`您祝福的选手“${winnerOf(fight).nick}”获得了胜利！`];
      world.post.send(player, { title: '祝福奖励', content, awards: [blessings(gain)] });
    }
    if (isOver) reward(player, fights);
  }

  function reward(player: Player, fights: readonly Fight[]): void {
    const { day } = entryOf(player);
    const best = bestOf(player);
    const wins = fights.filter(fight => winnerOf(fight).isPlayer).length;
    const hasFought = fights.some(({ sides }) => sides.some(({ isPlayer }) => isPlayer));
    const paid = best.day === day ? PRIZES[STAGES - best.wins] : [];
    const awards = without(paid, PRIZES[STAGES - wins]);
    if (!hasFought || awards.length === 0) return;
    Object.assign(best, { day, wins });
    const content = [wins === STAGES ? '恭喜您夺得促织大赛冠军！' : `您在促织大赛中赢得了${wins}场比赛。`];
    if (paid.length > 0) content.push('这是您今日的最佳名次，现补发奖励的差额。');
    world.post.send(player, { title: '促织大赛奖励', content, awards });
  }

  /** A player enters a match by looking at it, with his line-up of that moment, or later if he has no crickets yet. */
  function enter(player: Player) {
    settle(player);
    const entry = entryOf(player);
    const team = fightersOf(player);
    const isBystander = entry.team.length < TEAM_SIZE && Object.keys(entry.stakes).length === 0;
    if (entry.match !== numberNow() || (isBystander && team.length === TEAM_SIZE)) {
      Object.assign(entry, { match: numberNow(), day: world.today(), team, stakes: {} });
      world.timers.after((MATCH - (now() % MATCH) + 1) * 1000, () => settle(player));
    }
    return { ...entered(player), ...momentAt(now() % MATCH), stakes: entry.stakes };
  }

  type Match = ReturnType<typeof enter>;

  function roundOf({ stage, round }: Match, fight: Fight): number {
    if (fight.stage === stage) return round;
    return fight.stage < stage ? Round.FINISHED : Round.BLESSING;
  }

  function fightOf(match: Match, id: number): Fight {
    const fight = match.fights.find(one => one.id === id);
    if (!fight || fight.stage > match.stage) throw new Refusal('该场比赛尚未开始');
    return fight;
  }

  function standing(match: Match, fighter: Fighter): number[] {
    return Array.from({ length: STAGES }, (_, stage) => {
      const fight = match.fights.find(one => one.stage === stage && one.sides.includes(fighter));
      if (!fight || roundOf(match, fight) !== Round.FINISHED) return Result.NORMAL;
      return winnerOf(fight) === fighter ? Result.WIN : Result.LOSE;
    });
  }

  const held = (player: Player) => blessings(player.wallet.count(props.BLESSING.id));

  kit.page(CmdCode.JQCZ_CUZHI_FIGHT_PAGE, buildProto.Jqcz16FightPage, player => {
    const match = enter(player);
    return {
      fighters: match.fighters.map(fighter => ({ nick: fighter.nick, userState: standing(match, fighter) })),
      rounds: Array.from({ length: STAGES }, (_, stage) => ({
        records: match.fights
          .filter(fight => fight.stage === stage)
          .map(fight => ({ id: fight.id, roundState: roundOf(match, fight) })),
      })),
      fightState: match.stage,
      leftSeconds: Math.ceil(match.left),
      tickets: held(player),
      rankAwards: PRIZES.map(awards => ({ awards })),
    };
  });

  kit.onPlayer(
    CmdCode.JQCZ_CUZHI_FIGHT_STATE,
    { request: buildProto.CmOneIntParamReq, reply: buildProto.JqczFightStateResp },
    ({ player, request: { param }, reply }) => {
      const match = enter(player);
      const fight = fightOf(match, param);
      const roundState = roundOf(match, fight);
      const odds = oddsOf(seedOf(player), fight);
      const stake = match.stakes[fight.id];
      const dice = Dice.seeded(`${seedOf(player)} blessings ${fight.id}`);
      reply({
        roundState,
        record: roundState === Round.FINISHED ? fight.record : undefined,
        fighters: fight.sides.map(({ nick, team }, side) => {
          const myBless = stake?.lr === side ? stake.count : 0;
          const rate = [odds[side], odds[side]];
          return {
            nick,
            power: powerOf(team),
            totalBless: dice.integer(50, 400) + myBless,
            myBless,
            rate,
            myTeam: team,
          };
        }),
        blessItem: held(player),
        leftSeconds: Math.ceil(match.left),
      });
    },
  );

  kit.onPlayer(
    CmdCode.JQCZ_CUZHI_FIGHT_BLESS,
    { request: buildProto.JqczBlessReq },
    ({ player, request: { recordId, lr, count }, reply }) => {
      const match = enter(player);
      const fight = fightOf(match, recordId);
      const stake = match.stakes[recordId];
      if (roundOf(match, fight) !== Round.BLESSING) throw new Refusal('祝福已结束');
      if (count < 1 || (lr !== 0 && lr !== 1)) throw new Refusal('请选择祝福数量');
      if (stake && stake.lr !== lr) throw new Refusal('每场比赛只能祝福一位选手');
      player.wallet.take(blessings(count));
      match.stakes[recordId] = { lr, count: count + (stake?.count ?? 0) };
      world.timers.after((match.left + ROUNDS[Round.FIGHTING] + 1) * 1000, () => settle(player));
      reply();
    },
  );

  kit.when('login', player => kit.occasion.isOpen(player) && settle(player));
  kit.when('runEnds', (player, ended) => ended === kit.occasion && settle(player, true));
  kit.cue('begin the next cricket round', () => world.clock.leap(Math.ceil(momentAt(now() % MATCH).left * 1000) + 100));

  function hasFoughtToday(player: Player): boolean {
    const { day, team } = entryOf(player);
    return day === world.today() && team.length === TEAM_SIZE;
  }
  /** A player who looks at the match has entered it, and that suffices for the day's prize. */
  return { isDue: (player: Player) => hasTeam(player) && !hasFoughtToday(player) };
}
