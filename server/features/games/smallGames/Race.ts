import { BetKind, RACE_ODDS } from '@game/common/data/fishRace';
import { score } from '@game/common/data/props';
import type { Player } from '../../../accounts/Player';
import type { Dice } from '../../../core/Dice';
import { beansOf, diamonds } from '../../../families/goods';
import { drawPlans, type Hit, withstands } from './racePlans';

export const FISH = [1, 2, 3, 4];

export interface Bet {
  /** Not set for a made-up player. */
  player?: Player;
  fish: number;
  kind: number;
  amount: number;
}

const sum = (bets: Bet[], valueOf: (bet: Bet) => number) => bets.reduce((total, bet) => total + valueOf(bet), 0);
const amountIn = (bets: Bet[], kind: number) => sum(bets, bet => (bet.kind === kind ? bet.amount : 0));
const worthOf = (bets: Bet[]) =>
  beansOf([score(amountIn(bets, BetKind.SCORE)), diamonds(amountIn(bets, BetKind.DIAMOND))]);
const on = (fish: number, bets: Bet[]) => bets.filter(bet => bet.fish === fish);

/** One race: its outcome, which is drawn before anybody bets, and its book. */
export class Race {
  readonly bets: Bet[] = [];
  /** The fish in the order of their arrival. */
  readonly ids: number[];
  /** Whether the outcome has been told. Bets are taken until then. */
  isTold = false;

  private readonly plans: number[][];
  private readonly hits = new Map<Player, Hit[]>();

  constructor(
    dice: Dice,
    readonly pool: { isAwardPoolRace: boolean; awardRate: number; awardScore: number; awardPoolLeft: number },
  ) {
    this.ids = dice.shuffled(FISH);
    this.plans = drawPlans(dice);
  }

  get path() {
    return { ids: this.ids, pathes: this.plans.map(step => ({ step })) };
  }

  /** The sum of all stakes, in beans. */
  get turnover(): number {
    return worthOf(this.bets);
  }

  betsOf(player: Player): Bet[] {
    return this.bets.filter(bet => bet.player === player);
  }

  /** What is staked on each fish, and how much of it is new. */
  book(fresh: Bet[] = [], bets = this.bets) {
    return FISH.map(id => ({
      id,
      betScore: amountIn(on(id, fresh), BetKind.SCORE),
      betDiamond: amountIn(on(id, fresh), BetKind.DIAMOND),
      totalBetScore: amountIn(on(id, bets), BetKind.SCORE),
      totalBetDiamond: amountIn(on(id, bets), BetKind.DIAMOND),
    }));
  }

  /** A winner gets a share of the jackpot's part by his stake. All players who backed the winner share it. */
  winningsOf(player: Player) {
    const [winner] = this.ids;
    const won = on(winner, this.betsOf(player));
    const share = won.length > 0 ? worthOf(won) / worthOf(on(winner, this.bets)) : 0;
    return {
      winScore: Math.round(RACE_ODDS * amountIn(won, BetKind.SCORE)),
      winDiamond: Math.round(RACE_ODDS * amountIn(won, BetKind.DIAMOND)),
      winAwardPoolScore: Math.floor(share * this.pool.awardScore),
    };
  }

  /** Lets a hit slow the fish, unless the player would then see another outcome than the true one. */
  slow(player: Player, fish: number, segment: number, amount: number): boolean {
    const hits = [...(this.hits.get(player) ?? []), { place: this.ids.indexOf(fish), segment, amount }];
    const holds = withstands(this.plans, hits);
    if (holds) this.hits.set(player, hits);
    return holds;
  }
}
