import { HOUR_MS } from '@game/common/days';
import type { Clock } from '../../../core/environment';

export interface ArmyOrder {
  camp: number;
  nickname: string;
  /** False to defend. */
  attack: boolean;
  placeId: number;
  endsAt: number;
}

const LASTS_MS = HOUR_MS;
const KEPT = 20;

/** The army orders of all camps, the latest last. Those that have run out are still told as news. */
export class Orders {
  constructor(
    private readonly clock: Clock,
    private readonly state: () => { list: ArmyOrder[] },
  ) {}

  get news(): readonly ArmyOrder[] {
    return this.state().list.slice(-8);
  }

  runningFor(camp: number): ArmyOrder[] {
    return this.state().list.filter(order => order.camp === camp && order.endsAt > this.clock.now());
  }

  issue(order: Omit<ArmyOrder, 'endsAt'>): ArmyOrder {
    const issued = { ...order, endsAt: this.clock.now() + LASTS_MS };
    this.state().list = [...this.state().list, issued].slice(-KEPT);
    return issued;
  }
}
