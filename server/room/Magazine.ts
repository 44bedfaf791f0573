import type { Award } from '@game/common/data/props';
import type { Draft, GameServerFishBulletResp, GameServerFishFireResp } from '@game/common/proto';

export interface Bullet {
  readonly id: number;
  /** What the bullet's catch is multiplied by, whatever the cannon is set to then. */
  readonly multiple: number;
  /** The bullet hits as hard as so many ordinary ones. */
  readonly power: number;
}

/** What a bullet stands for, whether it was paid for or lent. */
export const stakeOf = ({ multiple, power }: Pick<Bullet, 'multiple' | 'power'>): number => multiple * power;

/** A bullet in the making. */
export interface Shot extends Bullet {
  multiple: number;
  power: number;
  /** The price, which is empty for a free shot. */
  price: Award[];
  /** If a feature sets this, nothing comes of the shot, as when it can't be paid. */
  isBarred: boolean;
  /** More fields of the shooter's answer, and of the push to the other seat. */
  readonly reply: Draft<GameServerFishFireResp>;
  readonly relay: Draft<GameServerFishBulletResp>;
}

/** How many bullets a client keeps in flight. */
const IN_FLIGHT = 30;
/** How many bullets are remembered, which is far more. The oldest ones whose hit is never reported are forgotten. */
const CAPACITY = 200;

/** The bullets of one seat that are paid for and have hit nothing yet. */
export class Magazine {
  private readonly flying = new Map<number, Shot>();

  has(id: number): boolean {
    return this.flying.has(id);
  }

  add(shot: Shot): void {
    this.flying.set(shot.id, shot);
    const [oldest] = this.flying.keys();
    if (this.flying.size > CAPACITY) this.flying.delete(oldest);
  }

  /** Takes the bullet out, since it hits only once. */
  spend(id: number): Bullet | undefined {
    const bullet = this.flying.get(id);
    this.flying.delete(id);
    return bullet;
  }

  /** Takes this very shot back. Returns false if it has hit something. */
  withdraw(shot: Shot): boolean {
    return this.flying.get(shot.id) === shot && this.flying.delete(shot.id);
  }

  /** Empties the magazine, and returns the bullets that were in flight. */
  recall(): Shot[] {
    const shots = [...this.flying.values()].slice(-IN_FLIGHT);
    this.flying.clear();
    return shots;
  }
}
