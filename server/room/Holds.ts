import type { Seat } from './Seat';
import type { SkillRule } from './Skills';

interface Terms {
  /** What becomes of the skills that strengthen its shots: their time stands still, or they end and their price comes back. */
  skills: 'wait' | 'end';
  /** No other play begins meanwhile, neither by a catch nor by the server's offer. */
  isPlay?: boolean;
  /** The player fires on. */
  fires?: boolean;
  /** A wave would sweep away what it is played with. */
  needsSea?: boolean;
  /** Meanwhile the player can't catch what swims in the room. */
  leavesSea?: boolean;
  /** For so long a client still shows its end. */
  showsEndMs?: number;
}

const END_MS = 6000;

/** All that may take a seat's cannon, and what that means for everything else. */
export const HOLDS = {
  wave: { skills: 'wait' },
  bankruptcy: { skills: 'wait' },
  stun: { skills: 'wait' },
  bossToCome: { skills: 'wait' },
  /** Of the skin's skill, from the press of its button to its use or the next shot. */
  aim: { skills: 'wait' },
  missile: { skills: 'wait', isPlay: true },
  skinSkill: { skills: 'wait', isPlay: true },
  wheel: { skills: 'wait', isPlay: true, leavesSea: true },
  crab: { skills: 'end', isPlay: true, fires: true, needsSea: true, showsEndMs: END_MS },
  table: { skills: 'end', isPlay: true, needsSea: true, leavesSea: true, showsEndMs: END_MS },
  palace: { skills: 'end', isPlay: true, leavesSea: true },
  instance: { skills: 'end', isPlay: true, fires: true, leavesSea: true },
} as const satisfies Record<string, Terms>;

export type Hold = keyof typeof HOLDS;

const LOOKS_AGAIN_MS = 1000;

type Call = (seat: Seat) => void;

/** Who has one seat's cannon. Holds overlap, and each ends only its own. */
export class Holds {
  private readonly taken = new Map<Hold, (rule: SkillRule) => boolean>();
  private endIsShownUntil = 0;
  private readonly waiting = new Set<Call>();

  constructor(private readonly seat: Seat) {}

  /** Without `idles`, the player has no use for any skill that strengthens his shots. */
  take(hold: Hold, idles = (_rule: SkillRule): boolean => true): void {
    this.taken.set(hold, idles);
    this.skills.heed(this.seat);
  }

  release(hold: Hold): void {
    if (!this.taken.delete(hold)) return;
    const { showsEndMs = 0 }: Terms = HOLDS[hold];
    this.endIsShownUntil = Math.max(this.endIsShownUntil, this.world.clock.now() + showsEndMs);
    this.skills.heedSoon(this.seat);
  }

  /** What the holds do to a skill that strengthens the shots. */
  fateOf(rule: SkillRule): Terms['skills'] | undefined {
    const fates = [...this.taken].filter(([, idles]) => idles(rule)).map(([hold]) => HOLDS[hold].skills);
    return fates.includes('end') ? 'end' : fates[0];
  }

  get isInPlay(): boolean {
    return this.terms.some(({ isPlay }) => isPlay);
  }

  /** In a play, or at the end of one. */
  get isBusy(): boolean {
    return this.isInPlay || this.world.clock.now() < this.endIsShownUntil;
  }

  /** The player can aim neither a missile nor his skin's skill. */
  get bansAim(): boolean {
    return this.terms.some(({ isPlay, fires }) => isPlay && !fires);
  }

  get needSea(): boolean {
    return this.terms.some(({ needsSea }) => needsSea);
  }

  get isAwayFromSea(): boolean {
    return this.terms.some(({ leavesSea }) => leavesSea);
  }

  /** Calls back as soon as its player is in no play. */
  afterPlay(call: Call): void {
    this.callOnceNot(() => this.isBusy, call);
  }

  /** Calls back as soon as its player neither plays nor fights anything. */
  afterFight(call: Call): void {
    this.callOnceNot(() => this.seat.isFighting, call);
  }

  /** A function that waits already is called once. Whoever leaves the seat or loses his line before hears nothing. */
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
    return [...this.taken.keys()].map(hold => HOLDS[hold]);
  }

  private get world() {
    return this.seat.room.world;
  }

  private get skills() {
    return this.world.rooms.skills;
  }
}
