import { clamp, lerp } from '../core/geometry';

/** Rates of decay, per second. */
const FRICTION = 2.5;
const BRAKE_BEYOND_THE_END = 30;
const SPRING = 12;
/** How fast the measured speed of a finger forgets what was before. */
const SPEED_MEMORY = 25;
/** Units per second. */
const SLOWEST = 12;
const FASTEST = 5000;

/** The motion of scrolled content along one axis. The offset counts from the top or the left end. */
export class ScrollAxis {
  offset = 0;
  /** The offset at the far end. */
  max = 0;
  speed = 0;

  private dragged = 0;
  private trip: { from: number; to: number; seconds: number; elapsed: number } | null = null;

  /** How far it lies beyond an end; negative before the start. */
  get excess(): number {
    return this.offset - this.inside(this.offset);
  }

  get isMoving(): boolean {
    return this.trip !== null || this.speed !== 0 || this.excess !== 0;
  }

  inside(offset: number): number {
    return clamp(offset, 0, this.max);
  }

  stop(): void {
    this.speed = this.dragged = 0;
    this.trip = null;
  }

  /** Beyond an end, elastic content follows the finger half as far. */
  drag(distance: number, elastic: boolean): void {
    this.dragged += distance;
    if (elastic) this.offset += this.excess === 0 ? distance : distance / 2;
    else this.offset = this.inside(this.offset + distance);
  }

  /** A frame under the finger. */
  measureSpeed(dt: number): void {
    if (dt === 0) return;
    this.speed = clamp(lerp(this.dragged / dt, this.speed, Math.exp(-SPEED_MEMORY * dt)), -FASTEST, FASTEST);
    this.dragged = 0;
  }

  travelTo(offset: number, seconds: number): void {
    this.stop();
    if (seconds > 0) this.trip = { from: this.offset, to: offset, seconds, elapsed: 0 };
    else this.offset = this.inside(offset);
  }

  /** Moves on by one frame without a finger. */
  coast(dt: number, elastic: boolean): void {
    const { trip } = this;
    if (!trip) return this.glide(dt, elastic);
    const t = Math.min(1, (trip.elapsed += dt) / trip.seconds);
    this.offset = lerp(trip.from, this.inside(trip.to), 1 - (1 - t) ** 3);
    if (t === 1) this.trip = null;
  }

  private glide(dt: number, elastic: boolean): void {
    const rate = this.excess === 0 ? FRICTION : BRAKE_BEYOND_THE_END;
    const kept = Math.exp(-rate * dt);
    this.offset += (this.speed * (1 - kept)) / rate;
    this.speed = Math.abs(this.speed) < SLOWEST ? 0 : this.speed * kept;
    const excess = elastic ? this.excess * Math.exp(-SPRING * dt) : 0;
    if (!elastic && this.excess !== 0) this.speed = 0;
    this.offset = this.inside(this.offset) + (Math.abs(excess) < 0.5 ? 0 : excess);
  }
}
