import { Timers } from '../core/Timers';
import { type Kit, Refusal } from '../feature';
import { mayBeginPlay } from '../room/Haul';
import type { Hold } from '../room/Holds';
import { isContest, isOrdinary } from '../room/RoomRules';
import type { Seat } from '../room/Seat';
import { seatForCue, VETERAN } from '../scenarios/Scenario';
import { payPlayWin } from './playWin';

const HITS_IN_SCENARIO = 4;

/** What one seat plays after a catch. It is settled once: when it ends, at its deadline, or when its player goes. */
export abstract class CatchPlay {
  protected readonly hold: Hold = 'table';
  /** These timers end with the play. */
  protected readonly timers: Timers;
  private readonly deadline: Timers;
  protected endedAt = Infinity;

  constructor(
    protected readonly seat: Seat,
    /** The multiple of the bullet that made the catch. */
    protected readonly multiple: number,
    private readonly kind: number,
  ) {
    this.timers = new Timers(this.world);
    this.deadline = new Timers(this.world);
  }

  get isOver(): boolean {
    return this.endedAt < Infinity;
  }

  protected get world() {
    return this.seat.room.world;
  }

  start(fishId: number): void {
    this.seat.holds.take(this.hold);
    this.begin(fishId);
  }

  /** Begins the play: tells the clients, and has a robot play. */
  protected abstract begin(fishId: number): void;

  /** Pays what is owed and tells the clients. */
  protected abstract settle(): void;

  end(): void {
    if (this.isOver) return;
    this.endedAt = this.world.clock.now();
    this.timers.cancelAll();
    this.deadline.cancelAll();
    this.seat.holds.release(this.hold);
    this.settle();
  }

  /** Sets a new deadline. A client may have missed the whole play, so it is told its score then. */
  protected allow(seconds: number): void {
    this.deadline.cancelAll();
    this.deadline.after(seconds * 1000, () => {
      this.end();
      this.seat.player.pushBelongings();
    });
  }

  protected endIn(seconds: number): void {
    this.deadline.cancelAll();
    this.deadline.after(seconds * 1000, () => this.end());
  }

  protected payWin(amount: number): void {
    payPlayWin(this.seat, amount, this.kind);
  }

  /** Lets a robot's cannon rest for so long, and then acts for it. */
  protected robotWaits(seconds: number, act: () => void): void {
    if (!this.seat.isRobot) return;
    this.seat.room.robot?.pause(seconds);
    this.timers.after(seconds * 1000, act);
  }

  /** What the other seat is told of a win. */
  protected outcome(oppositeUserWinScore: number) {
    return { chairId: this.seat.chair, oppositeUserFishScore: this.seat.player.wallet.score, oppositeUserWinScore };
  }
}

interface Plan<Play> {
  kind: number;
  /** The name of the play's scenario and of its cues. */
  name: string;
  Play: new (seat: Seat, multiple: number, kind: number) => Play;
}

/** A kind of fish that pays through a play. Returns the function that finds a seat's last play, which may be over. */
export function catchPlay<Play extends CatchPlay>(kit: Kit, { kind, name, Play }: Plan<Play>) {
  const { world, when } = kit;
  const practiceOf = kit.state(() => ({ isOn: false }));
  const latest = new WeakMap<Seat, Play>();
  const playOf = (seat?: Seat) => seat && latest.get(seat);

  function begin(seat: Seat, multiple = seat.multiple, fishId = 0): void {
    const play = new Play(seat, multiple, kind);
    latest.set(seat, play);
    play.start(fishId);
  }

  const robotsToo = { robots: true };
  world.rooms.guests.add({ kinds: [kind] });
  when(
    'hitting',
    (seat, hit) => {
      const { kind: hitKind, worth } = hit.fish.species;
      if (hitKind === kind && practiceOf(seat.player).isOn) hit.luck = worth / HITS_IN_SCENARIO;
    },
    robotsToo,
  );

  // In a room with rules of its own, the fish pays its plain worth.
  when(
    'catching',
    (seat, haul) => {
      const [first] = haul.fish;
      if (first.fish.species.kind !== kind || !mayBeginPlay(seat, haul) || !isOrdinary(seat.room.kind)) return;
      first.score = 0;
      begin(seat, haul.bullet.multiple, first.fish.id);
    },
    robotsToo,
  );
  when('leaveRoom', seat => playOf(seat)?.end(), robotsToo);
  when('logout', player => playOf(world.rooms.seatOf(player))?.end());

  function beginByCue(seat?: Seat): void {
    if (!seat || seat.holds.isInPlay || isContest(seat.room.kind))
      throw new Refusal('That seat is empty, in a play or in a contest');
    begin(seat);
  }

  kit.cue(`play ${name}`, player => beginByCue(seatForCue(world, player)));
  kit.cue(`play ${name} opposite`, player => beginByCue(seatForCue(world, player).opposite));
  kit.scenario(name, {
    ...VETERAN,
    about: `Take a seat: kind ${kind} comes, and falls after a few hits`,
    arrange: player => (practiceOf(player).isOn = true),
  });
  when('enterRoom', ({ player, room }) => {
    if (practiceOf(player).isOn) world.rooms.guests.release(room, kind);
  });

  return playOf;
}
