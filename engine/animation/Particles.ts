import { Container, DEG_TO_RAD, Sprite, Texture } from 'pixi.js';
import { SpriteFrame } from '../assets/SpriteFrame';
import { Drawable } from '../core/Drawable';
import { UNSEEN_SPEED } from '../core/frame';
import { lerp } from '../core/geometry';
import { random } from '../core/random';
import { bindOptional } from '../prefab/bind';
import { addLight } from '../widgets/addLight';

/** Each particle draws its own value between the two. */
export type Span = readonly [low: number, high: number];

class Particle extends Sprite {
  age = 0;
  life = 1;
  speedX = 0;
  speedY = 0;
  spin = 0;
  tumble = 0;
  fullScale = 1;
}

const draw = ([low, high]: Span) => random.between(low, high);

/** Small pictures that are born within the node's box, fly and fade. */
export class Particles extends Drawable<Container<Particle>> {
  spriteFrame = bindOptional(SpriteFrame);
  /** Particles that are born at once at the start. */
  burst = 0;
  /** Particles that are born in a second, for `duration` seconds. */
  rate = 0;
  duration = Infinity;
  life: Span = [0.6, 1];
  speed: Span = [60, 160];
  /** Degrees, counter-clockwise from the right. */
  direction: Span = [0, 360];
  /** Degrees in a second. */
  spin: Span = [0, 0];
  /** Turns in a second about the upright axis, as a tossed coin shows its narrow side. */
  tumble: Span = [0, 0];
  /** Width at birth, and the factor on it at death. */
  diameter: Span = [12, 24];
  growth = 1;
  /** Downwards; negative for bubbles. */
  gravity = 0;
  /** The share of its speed that a particle loses in a second. */
  drag = 0;
  additive = false;
  playOnLoad = true;
  /** Destroys the node when the last particle has gone. */
  autoRemove = false;

  private readonly living: Particle[] = [];
  /** Particles too small to be seen. Hiding one has the whole scene put in order anew, so all are hidden at once. */
  private readonly resting: Particle[] = [];
  private owed = 0;
  private secondsLeft = 0;
  private everStarted = false;

  get particleCount(): number {
    return this.living.length;
  }

  override onAttach(): void {
    super.onAttach();
    this.showPicture(new Container<Particle>());
    this.node.on('quieted', this.clear, this);
  }

  override onEnable(): void {
    if (this.playOnLoad && !this.everStarted) this.restart();
  }

  restart(): void {
    this.clear();
    this.everStarted = true;
    this.owed = this.burst;
    this.secondsLeft = this.rate > 0 ? this.duration : 0;
  }

  /** One more burst, beside those that still fly. */
  emit(): void {
    this.owed += this.burst;
  }

  /** No more are born; the living fly on. */
  stop(): void {
    this.owed = this.secondsLeft = 0;
  }

  override get isSlow(): boolean {
    const { speed, life, gravity } = this;
    return speed[1] + (Math.abs(gravity) * life[1]) / 2 < UNSEEN_SPEED;
  }

  override update(dt: number): void {
    const { picture: flock, living } = this;
    if (!flock) return;
    if (this.secondsLeft > 0) this.owed += this.rate * dt;
    this.secondsLeft -= dt;
    for (; this.owed >= 1; this.owed--) this.bear(this.resting.pop() ?? flock.addChild(new Particle()));
    for (let i = living.length - 1; i >= 0; i--) {
      if (this.fly(living[i], dt)) continue;
      this.rest(living[i]);
      living[i] = living[living.length - 1];
      living.pop();
      if (living.length === 0) this.hide();
    }
    if (this.autoRemove && this.everStarted && living.length === 0 && this.secondsLeft <= 0) this.node.destroy();
  }

  protected fit(): void {}

  private clear(): void {
    this.stop();
    this.everStarted = false;
    for (const particle of this.living.splice(0)) this.rest(particle);
    this.hide();
  }

  private rest(particle: Particle): void {
    particle.scale.set(0);
    this.resting.push(particle);
  }

  private hide(): void {
    for (const particle of this.resting) particle.visible = false;
  }

  private bear(particle: Particle): void {
    this.living.push(particle);
    const { x, y, width, height } = this.node.localBox;
    const direction = draw(this.direction) * DEG_TO_RAD;
    const speed = draw(this.speed);
    particle.texture = this.spriteFrame?.texture ?? Texture.WHITE;
    particle.anchor.set(0.5);
    particle.position.set(x + random.next() * width, -y - random.next() * height);
    addLight(particle, this.additive);
    particle.visible = true;
    particle.age = particle.rotation = 0;
    particle.life = draw(this.life);
    particle.speedX = Math.cos(direction) * speed;
    particle.speedY = -Math.sin(direction) * speed;
    particle.spin = draw(this.spin) * DEG_TO_RAD;
    particle.tumble = 2 * Math.PI * draw(this.tumble);
    particle.fullScale = draw(this.diameter) / particle.texture.width;
  }

  /** Answers whether it still lives. */
  private fly(particle: Particle, dt: number): boolean {
    const share = (particle.age += dt) / particle.life;
    const kept = (1 - this.drag) ** dt;
    particle.speedX *= kept;
    particle.speedY = particle.speedY * kept + this.gravity * dt;
    particle.position.set(particle.x + particle.speedX * dt, particle.y + particle.speedY * dt);
    particle.rotation -= particle.spin * dt;
    const scale = particle.fullScale * lerp(1, this.growth, share);
    particle.scale.set(scale * Math.cos(particle.age * particle.tumble), scale);
    particle.alpha = Math.min(1, share * 12, (1 - share) * 3);
    return share < 1;
  }
}
