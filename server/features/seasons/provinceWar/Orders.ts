import { HOUR_MS } from '@game/common/days';
import type { Clock } from '../../../core/environment';

export interface ArmyOrder {
  camp: number;
  nickname: string;
  /** False to defend. */
  attack: boolean;
  placeId: number;
  endsAt: number;
  /** By a player, for one of his flags. */
  isPaid?: boolean;
}

const LASTS_MS = HOUR_MS;
/** So many of the latest orders are kept. Older ones make room, unless a player has paid for them. */
const KEPT = 20;

/** The army orders of all camps, the latest last. Those that have run out are still told as news. */
export class Orders {
  constructor(
    private readonly clock: Pick<Clock, 'now'>,
    private readonly state: () => { list: ArmyOrder[] },
  ) {}

  get news(): readonly ArmyOrder[] {
    return this.state().list.slice(-8);
  }

  /** The latest first: it is the one that counts where a province has several. */
  runningFor(camp: number): ArmyOrder[] {
    return this.state()
      .list.filter(order => order.camp === camp && this.isRunning(order))
      .reverse();
  }

  issue(order: Omit<ArmyOrder, 'endsAt'>): ArmyOrder {
    const issued = { ...order, endsAt: this.clock.now() + LASTS_MS };
    const list = [...this.state().list, issued];
    const latest = list.slice(-KEPT);
    this.state().list = [...list.slice(0, -KEPT).filter(it => it.isPaid && this.isRunning(it)), ...latest];
    return issued;
  }

  private isRunning({ endsAt }: ArmyOrder): boolean {
    return endsAt > this.clock.now();
  }
}
