export interface Bullet {
  readonly id: number;
  /** What was paid for it, and so what its catch is multiplied by, whatever the cannon is set to by then. */
  readonly multiple: number;
}

/** Far more than a client keeps in flight. Bullets whose hit is never reported are forgotten, oldest first. */
const CAPACITY = 200;

/** The bullets of one seat that are paid for and have hit nothing yet. */
export class Magazine {
  private readonly flying = new Map<number, Bullet>();

  has(id: number): boolean {
    return this.flying.has(id);
  }

  add(bullet: Bullet): void {
    this.flying.set(bullet.id, bullet);
    const [oldest] = this.flying.keys();
    if (this.flying.size > CAPACITY) this.flying.delete(oldest);
  }

  /** A bullet hits once. */
  spend(id: number): Bullet | undefined {
    const bullet = this.flying.get(id);
    this.flying.delete(id);
    return bullet;
  }
}
