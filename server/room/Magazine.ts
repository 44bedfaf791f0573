import type { Award } from '@game/common/data/props';
import type { Draft, GameServerFishBulletResp, GameServerFishFireResp } from '@game/common/proto';

export interface Bullet {
  readonly id: number;
  /** What its catch is multiplied by, whatever the cannon is set to by then. */
  readonly multiple: number;
  /** It hits as hard as so many ordinary bullets. */
  readonly power: number;
}

/** What a bullet stands for, be it paid for or lent. */
export const stakeOf = ({ multiple, power }: Pick<Bullet, 'multiple' | 'power'>): number => multiple * power;

/** A bullet in the making. */
export interface Shot extends Bullet {
  multiple: number;
  power: number;
  /** Empty for a free shot. */
  price: Award[];
  /** True lets it come to nothing, like a shot that can't be paid. */
  isBarred: boolean;
  /** More fields of the shooter's answer, and of the push to the other seat. */
  readonly reply: Draft<GameServerFishFireResp>;
  readonly relay: Draft<GameServerFishBulletResp>;
}

/** So many a client keeps in flight. */
const IN_FLIGHT = 30;
/** Far more. Bullets whose hit is never reported are forgotten, oldest first. */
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

  /** A bullet hits once. */
  spend(id: number): Bullet | undefined {
    const bullet = this.flying.get(id);
    this.flying.delete(id);
    return bullet;
  }

  /** Takes this very shot back. False if it has hit something. */
  withdraw(shot: Shot): boolean {
    return this.flying.get(shot.id) === shot && this.flying.delete(shot.id);
  }

  /** Empties it, and gives the bullets in flight. */
  recall(): Shot[] {
    const shots = [...this.flying.values()].slice(-IN_FLIGHT);
    this.flying.clear();
    return shots;
  }
}
