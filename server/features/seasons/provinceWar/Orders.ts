import { HOUR_MS } from '@game/common/days';
import type { Clock } from '../../../core/environment';

export interface ArmyOrder {
  camp: number;
  nickname: string;
  /** Whether the order is to attack. If not, it is to defend. */
  attack: boolean;
  placeId: number;
  endsAt: number;
}

/** A new order. Without `endsAt` it lasts an hour. */
export type Call = Omit<ArmyOrder, 'endsAt'> & Partial<Pick<ArmyOrder, 'endsAt'>>;

const LASTS_MS = HOUR_MS;
const MOST_NEWS = 8;

/** The army orders of all camps, the latest last. Those that have run out still show as news. */
export class Orders {
  constructor(
    private readonly clock: Pick<Clock, 'now'>,
    private readonly state: () => { list: ArmyOrder[] },
  ) {}

  get news(): readonly ArmyOrder[] {
    return this.state().list.slice(-MOST_NEWS);
  }

  /** A camp's running orders. The last to end comes first: it counts where a province has several. */
  runningFor(camp: number): ArmyOrder[] {
    const running = this.state().list.filter(order => order.camp === camp && this.isRunning(order));
    return running.sort((a, b) => b.endsAt - a.endsAt);
  }

  /** Issues an order. One with the same camp, place and end repeats an earlier order and replaces it. */
  issue(call: Call): ArmyOrder {
    const issued = { endsAt: this.clock.now() + LASTS_MS, ...call };
    const isRepeated = ({ camp, placeId, endsAt }: ArmyOrder) =>
      camp === issued.camp && placeId === issued.placeId && endsAt === issued.endsAt;
    const list = [...this.state().list.filter(order => !isRepeated(order)), issued];
    this.state().list = list.filter((order, index) => this.isRunning(order) || index >= list.length - MOST_NEWS);
    return issued;
  }

  private isRunning({ endsAt }: ArmyOrder): boolean {
    return endsAt > this.clock.now();
  }
}
