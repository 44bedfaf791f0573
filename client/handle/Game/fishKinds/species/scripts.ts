/** The script of every species. Most are a row here; those that do more have a file of their own. */

import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { rnd } from '@game/client/util/math/draws';
import { events } from '@game/engine';
import type { Fish } from '../../fish/Fish';
import { nothing, stagedResult, wheel, wheelUnlessPlayed } from './payouts';
import { Apparition, BaseDeath, Bombardier, OverTheRoom, SwiftDeath } from './patterns';
import { type Death, dying } from './SpeciesFish';
import {
  centre,
  centreAsScaled,
  coinBurstsAt,
  coinShower,
  copies,
  raisedBy,
  showScore,
  squarelyRaisedBy,
} from './staging';

export { fish113 } from './fish113';
export { Fish129 } from './Fish129';
export { Fish134 } from './Fish134';
export { Fish170 } from './Fish170';
export { fish187 } from './fish187';
export { fish191 } from './fish191';
export { Fish211 } from './Fish211';

/**
 * Types the single argument of this event, so that the compiler checks the score and multiple
 * which fish115 emits.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    [ConstantVals.SUNWUKONGSKILL]: [{ score: number; mult: number }];
  }
}

/**
 * Silences only the other seat's catch. `mine` stays unset here, so a species that spreads this
 * can still name its own payout, as fish115 does.
 */
const QUIET: Death = { other: nothing };
const DEFERRED: Death = { other: nothing, isDeferred: true };
/**
 * Both seats pass the same test on fishScore, so a catch that scores 0 brings up no wheel for
 * either.
 */
const PLAYED: Death = { mine: wheelUnlessPlayed, other: wheelUnlessPlayed };
const CENTRED: Death = { place: centre };
/**
 * A raise of 0 is the plain centre, but unlike CENTRED this also sets the scale to 1, which undoes
 * the mirror of a figure from the right.
 */
const SQUARE: Death = { place: squarelyRaisedBy(0) };

const ownScore = (fish: Fish, isMine: boolean) => isMine && showScore(fish, 5);

export class Fish111 extends BaseDeath {
  override start(): void {}
}

export class fish114 extends dying({ clips: ['fish114die', 'fish114tao'], mine: wheel }) {
  override delayShowTrunTable = true;

  protected override onRound(round: number): void {
    // The move to the centre hangs on the round's number instead of on `place`, so no other round
    // shifts the figure.
    if (round === 1) centreAsScaled(this);
  }
}

export class fish115 extends dying({
  ...QUIET,
  mine: ({ fishScore, fishMult }) => events.emit(ConstantVals.SUNWUKONGSKILL, { score: fishScore, mult: fishMult }),
}) {}

export class fish116 extends dying(PLAYED) {}

export class fish117 extends dying({ ...QUIET, place: centreAsScaled, clips: ['ult'] }) {}
export class fish118 extends dying(QUIET) {}
export class fish119 extends dying(PLAYED) {}
export class Fish131 extends dying(QUIET) {}
export class Fish132 extends dying(QUIET) {}
export class Fish133 extends dying(QUIET) {}
export class Fish135 extends dying({ ...QUIET, ...CENTRED }) {}
export class Fish136 extends dying(QUIET) {}
export class Fish137 extends dying({ ...QUIET, mine: nothing }) {}
/**
 * The event takes the place of a payout of its own and carries no data. For the other seat
 * `nothing` runs, so nobody else's catch is reported.
 */
export class Fish139 extends dying({ ...DEFERRED, mine: () => events.emit(ConstantVals.WORLDCUPPLAYERCARD) }) {}
export class Fish149 extends dying(DEFERRED) {}
export class Fish150 extends dying(DEFERRED) {}
export class Fish151 extends dying(DEFERRED) {}
export class Fish152 extends dying(DEFERRED) {}
export class Fish153 extends Apparition {}

export class Fish154 extends Apparition {
  /**
   * The lift is added to the centre's height, so a negative one lowers the figure: 320 - 85 = 235.
   */
  protected override readonly lift = -85;
}

/**
 * Naming the clip twice makes two rounds of it, and the release waits for both.
 */
export class Fish155 extends dying({ ...DEFERRED, ...CENTRED, clips: copies(2, 'fish155die') }) {
  override onEnable(): void {}
}

export class Fish156 extends dying(CENTRED) {}
export class Fish157 extends OverTheRoom {}

export class Fish158 extends OverTheRoom {
  /**
   * No `place` is needed, because OverTheRoom has already moved the node to the middle of the
   * canvas.
   */
  protected override readonly death = { extras: ownScore };
}

export class fish159 extends dying({ mine: wheel }) {}
export class fish160 extends dying({ mine: wheel }) {}
export class fish161 extends dying({ mine: wheel }) {}

export class Fish168 extends dying({ ...CENTRED, extras: ownScore }) {}

export class Fish169 extends dying({
  place: squarelyRaisedBy(25),
  // The score waits 8 seconds before it starts to count. Its lift of 25 repeats the raise of the
  // figure in `place`.
  extras: (fish, isMine) => isMine && fish.scheduleOnce(() => showScore(fish, 28, 25), 8),
}) {}

export class Fish173 extends dying({
  place: fish => fish.oldResetPosCenter({ x: 595, y: 332 }),
  clips: ['fish173appear', ...copies(3, 'fish173die')],
  on: {
    zha(fish) {
      // The number is drawn once, in the initialiser, and then counted down. A fresh draw in the
      // condition would change the odds with every pass.
      for (let left = rnd(3, 4); left > 0; left--) void GameUtil.showDieEff(fish, fish.node);
    },
  },
}) {}

export class Fish174 extends Bombardier {
  protected override readonly strike = { secondsToImpact: 0.45, bursts: 2 };
  /**
   * Strikes start at 1.7, 2.4, 3.1, 3.8 and 4.5 seconds, and the last lands at 4.95. The linger
   * keeps the node alive for it, as a released fish could show no coins. Two bursts each make ten.
   */
  protected override readonly death = { place: raisedBy(15), linger: 3, extras: () => this.bombard(1.7, 0.7) };
}

export class Fish175 extends Bombardier {
  protected override readonly strike = { secondsToImpact: 0.25, bursts: 1 };
  protected override readonly death = { place: raisedBy(15), linger: 2.5 };

  /**
   * Strikes start with the round and follow 0.2 seconds apart, so the last lands at 0.8 + 0.25 =
   * 1.05 seconds. Each further round would call down five more.
   */
  protected override onRound(): void {
    this.bombard(0, 0.2);
  }
}

export class fish184 extends dying(CENTRED) {}
export class fish185 extends dying(CENTRED) {}
export class fish186 extends dying(CENTRED) {}
export class fish188 extends dying({ ...CENTRED, extras: fish => coinBurstsAt([8, 9, 10], fish) }) {}
export class fish189 extends dying(CENTRED) {}
export class fish190 extends dying({ ...CENTRED, extras: coinShower(4, 8, 3) }) {}
export class fish192 extends dying({ ...CENTRED, extras: coinShower(4, 8, 5) }) {}
export class fish193 extends dying({ ...CENTRED, extras: coinShower(3, 4, 3) }) {}
export class fish194 extends dying(CENTRED) {}
export class fish196 extends dying({ ...CENTRED, extras: coinShower(3, 4, 8.5) }) {}
export class fish197 extends dying({ ...CENTRED, extras: coinShower(3, 4, 2.5) }) {}
export class fish200 extends dying({ ...CENTRED, extras: coinShower(3, 4, 6.25) }) {}

export class Fish209 extends SwiftDeath {
  /**
   * Replaces the inherited death as a whole, so the scale isn't reset to 1 here. The release after
   * one second stays.
   */
  protected override readonly death = {};
}

export class Fish210 extends dying({ ...SQUARE, extras: coinShower(3, 4, 7), mine: wheel }) {}
export class Fish212 extends dying({ ...SQUARE, extras: coinShower(3, 4, 4.5) }) {}

/**
 * With no delay, the coins start at the clip event itself. Each of x1, x2 and x3 adds its own 5 to
 * 6 bursts to those from `extras`.
 */
const downpour = coinShower(5, 6, 0);

export class Fish213 extends dying({
  ...SQUARE,
  extras: coinShower(3, 4, 4.5),
  on: { x1: downpour, x2: downpour, x3: downpour },
  mine: stagedResult,
}) {}

export class Fish214 extends SwiftDeath {}
export class Fish215 extends SwiftDeath {}
export class Fish216 extends SwiftDeath {}
export class Fish217 extends SwiftDeath {}
export class Fish218 extends SwiftDeath {}
export class Fish219 extends SwiftDeath {}
export class Fish220 extends SwiftDeath {}
export class Fish221 extends SwiftDeath {}
export class Fish222 extends SwiftDeath {}
