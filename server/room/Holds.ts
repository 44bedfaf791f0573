import type { Seat } from './Seat';
import type { SkillRule } from './Skills';

interface Terms {
  /** Meanwhile no other play begins, neither by a catch nor by an offer of the server. */
  isPlay?: boolean;
  /** The hold is soon over. A skill for the shots can be used meanwhile, and begins afterwards. */
  isBrief?: boolean;
  /** A wave would sweep away what the player plays with. */
  needsSea?: boolean;
  /** Meanwhile the player can't catch what swims in the room. */
  leavesSea?: boolean;
  /** For how long a client still shows the end. */
  showsEndMs?: number;
}

const END_MS = 6000;

/** Everything that may take a seat's cannon, and what that means. Meanwhile the skills for its shots rest. */
export const HOLDS = {
  wave: {},
  bankruptcy: {},
  stun: {},
  bossToCome: {},
  /** The aiming of a skin's skill, from the press of its button to its use or the next shot. */
  aim: {},
  missile: { isPlay: true, isBrief: true },
  skinSkill: { isPlay: true, isBrief: true },
  wheel: { isPlay: true, isBrief: true, leavesSea: true },
  crab: { isPlay: true, needsSea: true, showsEndMs: END_MS },
  table: { isPlay: true, needsSea: true, leavesSea: true, showsEndMs: END_MS },
  palace: { isPlay: true, leavesSea: true },
  instance: { isPlay: true, leavesSea: true },
} as const satisfies Record<string, Terms>;

export type Hold = keyof typeof HOLDS;

const LOOKS_AGAIN_MS = 1000;

type Call = (seat: Seat) => void;

/** What holds one seat's cannon. Holds may overlap, and each is released by itself. */
export class Holds {
  private readonly taken = new Set<Hold>();
  private endIsShownUntil = 0;
  private readonly waiting = new Set<Call>();

  constructor(private readonly seat: Seat) {}

  take(hold: Hold): void {
    this.taken.add(hold);
    this.skills.runOrRest(this.seat);
  }

  release(hold: Hold): void {
    if (!this.taken.delete(hold)) return;
    const { showsEndMs = 0 }: Terms = HOLDS[hold];
    this.endIsShownUntil = Math.max(this.endIsShownUntil, this.world.clock.now() + showsEndMs);
    this.skills.runOrRestSoon(this.seat, showsEndMs);
  }

  /** Whether a hold keeps the player from firing with that skill. */
  hinder(rule: SkillRule): boolean {
    return this.against(rule).length > 0;
  }

  /** Whether the player has to wait for the end of a play before he can use that skill. */
  forbid(rule: SkillRule): boolean {
    return this.against(rule).some(({ isPlay, isBrief }) => isPlay && !(isBrief && rule.isForShots));
  }

  get isInPlay(): boolean {
    return this.terms.some(({ isPlay }) => isPlay);
  }

  /** Whether the player is in a play, or still sees its end. */
  get isBusy(): boolean {
    return this.isInPlay || this.world.clock.now() < this.endIsShownUntil;
  }

  get needSea(): boolean {
    return this.terms.some(({ needsSea }) => needsSea);
  }

  get isAwayFromSea(): boolean {
    return this.terms.some(({ leavesSea }) => leavesSea);
  }

  /** Calls back as soon as the player is in no play. */
  afterPlay(call: Call): void {
    this.callOnceNot(() => this.isBusy, call);
  }

  /** Calls back as soon as the player neither plays nor fights anything. */
  afterFight(call: Call): void {
    this.callOnceNot(() => this.seat.isFighting, call);
  }

  /** Calls a waiting function once. If the player leaves the seat or loses his line before, it isn't called. */
  private callOnceNot(isTaken: () => boolean, call: Call): void {
    if (this.waiting.has(call)) return;
    this.waiting.add(call);
    const look = (): void => {
      if (this.seat.isManned && isTaken()) return void this.world.timers.after(LOOKS_AGAIN_MS, look);
      this.waiting.delete(call);
      if (this.seat.isManned) call(this.seat);
    };
    look();
  }

  private get terms(): Terms[] {
    return [...this.taken].map(hold => HOLDS[hold]);
  }

  private against({ goesWith }: SkillRule): Terms[] {
    return [...this.taken].filter(hold => !goesWith?.includes(hold)).map(hold => HOLDS[hold]);
  }

  private get world() {
    return this.seat.room.world;
  }

  private get skills() {
    return this.world.rooms.skills;
  }
}
