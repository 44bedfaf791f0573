import { BetKind, RaceStage } from '@game/common/data/fishRace';
import { type Award, PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../../accounts/Player';
import type { World } from '../../../core/World';
import type { Parlour } from '../../../room/Parlour';
import { merged } from '../../../families/awards';
import { type Bet, FISH, Race } from './Race';

/** The stakes of each kind of bet. */
export const STAKES = [
  [1000, 10_000, 100_000],
  [5, 50, 500],
];
export const PAST_WINNERS = 6;

const SECONDS = { betting: 15, introduction: 7, lights: 5, race: 20, payout: 9 };
/** A client's count-down runs a little late, so bets are still taken this long after the end of betting. */
const GRACE_MS = 1500;
const CROWD_MS = 700;
const CROWD_LEVELS = [6, 5, 2].map((weight, level) => ({ weight, level }));
/** The pool's share is told before players bet, so it must stay below what the odds keep back. */
const JACKPOT = { chance: 0.2, rates: [1, 2, 3, 4], feed: 0.004 };

/** What is kept from race to race. */
interface Annals {
  jackpot: number;
  winners: number[];
}

/** What players have staked on a race that has yet to pay out. */
export interface OpenStakes {
  list: { playerId: number; award: Award }[];
}

/** The currency of each kind of bet. */
export const CURRENCIES = [PropId.SCORE, PropId.DIAMOND];

/** What the player has now of both currencies, and of everything else that has changed. */
export const balancesOf = ({ wallet }: Player, changed: readonly Award[] = []) =>
  wallet.totalsOf({ id: PropId.DIAMOND }, ...changed);

/** Runs race after race while anybody sits. A race that has begun is run to its end. */
export class RaceCourse {
  race?: Race;
  stage = { currentStage: RaceStage.STOPPED as number, currentStageBeginAt: 0, currentStageTotalSeconds: 0 };
  isJackpotDue = false;

  constructor(
    private readonly world: World,
    private readonly parlour: Parlour,
    private readonly annals: () => Annals,
    private readonly openStakes: () => OpenStakes,
  ) {}

  get secondsInStage(): number {
    return (this.world.clock.now() - this.stage.currentStageBeginAt) / 1000;
  }

  /** Returns the running race, or begins one. */
  join(): Race {
    return this.race ?? this.openBetting();
  }

  /** Takes new bets and tells everybody of them. A player hears of his own bets only as part of the totals. */
  take(race: Race, bets: Bet[]): void {
    race.bets.push(...bets);
    for (const { player, kind, amount } of bets)
      if (player) this.openStakes().list.push({ playerId: player.id, award: { id: CURRENCIES[kind], count: amount } });
    for (const player of this.parlour.players) {
      const list = race.book(bets.filter(bet => bet.player !== player));
      this.parlour.push(player, CmdCode.SAI_YU_PUSH_OTHER_BET, buildProto.SaiYuPushOtherBet, { list });
    }
  }

  /** Gives the stakes of a race back that ended with the last server. */
  refundLostRace(): void {
    if (this.race) return;
    const stakes = this.openStakes().list.splice(0);
    for (const id of new Set(stakes.map(({ playerId }) => playerId))) {
      const player = this.world.accounts.withId(id);
      const awards = merged(stakes.filter(({ playerId }) => playerId === id).map(({ award }) => award));
      if (player) this.world.post.send(player, { title: '赛鱼退款', content: ['比赛中断，助威所用已退还。'], awards });
    }
  }

  private enter(currentStage: number, seconds: number, then: () => void): void {
    this.stage = { currentStage, currentStageBeginAt: this.world.clock.now(), currentStageTotalSeconds: seconds };
    this.world.timers.after(seconds * 1000, then);
  }

  private openBetting(): Race {
    const race = (this.race = new Race(this.world.dice, this.drawPool()));
    const lead = race.pool.isAwardPoolRace ? SECONDS.introduction : 0;
    const seconds = lead + SECONDS.betting;
    this.enter(RaceStage.BET, seconds, () => this.closeBetting(race));
    for (let ms = lead * 1000 + 2 * CROWD_MS; ms < (seconds - 1) * 1000; ms += CROWD_MS) {
      this.world.timers.after(ms, () => this.take(race, this.crowdBets()));
    }
    return race;
  }

  private drawPool(): Race['pool'] {
    const { dice } = this.world;
    const isAwardPoolRace = this.isJackpotDue || dice.chance(JACKPOT.chance);
    this.isJackpotDue = false;
    const awardPoolLeft = this.annals().jackpot;
    const awardRate = isAwardPoolRace ? dice.pick(JACKPOT.rates) : 0;
    return { isAwardPoolRace, awardRate, awardPoolLeft, awardScore: Math.floor((awardPoolLeft * awardRate) / 100) };
  }

  private crowdBets(): Bet[] {
    const { dice } = this.world;
    return range(1, dice.integer(2, 6)).map(() => {
      const kind = dice.chance(0.25) ? BetKind.DIAMOND : BetKind.SCORE;
      return { fish: dice.pick(FISH), kind, amount: STAKES[kind][dice.weighted(CROWD_LEVELS).level] };
    });
  }

  private closeBetting(race: Race): void {
    this.world.timers.after(GRACE_MS, () => {
      race.isTold = true;
      this.parlour.broadcast(CmdCode.SAI_YU_PUSH_PATH, buildProto.PushSaiYuResult, race.path);
    });
    this.enter(RaceStage.COUNTDOWN, SECONDS.lights, () =>
      this.enter(RaceStage.RUN, SECONDS.race, () => this.payOut(race)),
    );
  }

  private payOut(race: Race): void {
    this.enter(RaceStage.AWARD, SECONDS.payout, () => this.goOn());
    this.openStakes().list = [];
    const annals = this.annals();
    annals.jackpot += Math.floor(race.turnover * JACKPOT.feed) - race.pool.awardScore;
    annals.winners = [...annals.winners, race.ids[0]].slice(-PAST_WINNERS);
    const bettors = race.bets.flatMap(bet => bet.player ?? []);
    for (const player of new Set([...this.parlour.players, ...bettors])) this.pay(player, race);
  }

  /** Pays a player. If he has left, his winnings come by mail, since no other scene shows them. */
  private pay(player: Player, race: Race): void {
    const won = race.winningsOf(player);
    const amounts = [score(won.winScore + won.winAwardPoolScore), { id: PropId.DIAMOND, count: won.winDiamond }];
    const awards = amounts.filter(({ count }) => count > 0);
    const isThere = this.parlour.players.includes(player);
    const content = [`您支持的${race.ids[0]}号选手夺得冠军。`];
    if (awards.length > 0) this.world.post.pay(player, { title: '赛鱼奖励', content, awards }, isThere);
    if (!isThere) return;
    const tr = balancesOf(player);
    this.parlour.push(player, CmdCode.SAI_YU_PUSH_RACE_END, buildProto.SaiYuSendAwardResp, { ...won, tr });
  }

  private goOn(): void {
    this.race = undefined;
    if (this.parlour.players.length === 0) return;
    const awardPoolInfo = this.openBetting().pool;
    const betEndAt = this.stage.currentStageBeginAt + 1000 * this.stage.currentStageTotalSeconds;
    this.parlour.broadcast(CmdCode.SAI_YU_PUSH_BET_BEGIN, buildProto.SaiYuBetBegin, { betEndAt, awardPoolInfo });
  }
}
