import { firstDayOfWeek, type Run } from '@game/common/days';
import type { Occasion } from './Occasion';

const FIRST_MONDAY = firstDayOfWeek(7);

/** Members who take turns at a few seats, by the date alone. Every turn begins on a Monday. */
export class Rota {
  readonly members: Occasion[] = [];

  constructor(
    private readonly seats: number,
    readonly days: number,
  ) {}

  /** The turn that a day belongs to. */
  turnAt(day: number): Run {
    return { firstDay: day - ((day - FIRST_MONDAY) % this.days), days: this.days };
  }

  /**
   * The turn that a day belongs to, if the member has a seat in it. Neighbours on the list are often of a kind, such as
   * the bazaars, whose widgets share one place in the room. So those who sit together stand far apart on the list.
   */
  turnOf(member: Occasion, day: number): Run | undefined {
    const { members, seats, days } = this;
    const turn = Math.floor((day - FIRST_MONDAY) / days);
    const places = Array.from({ length: seats }, (_, seat) => turn + Math.floor((seat * members.length) / seats));
    return places.some(place => members[place % members.length] === member) ? this.turnAt(day) : undefined;
  }
}
