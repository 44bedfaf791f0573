import { firstDayOfWeek, type Run } from '@game/common/days';

const FIRST_MONDAY = firstDayOfWeek(7);

/** Members who take turns at a few seats, by the date alone. Every turn begins on a Monday. */
export class Rota<Member> {
  readonly members: Member[] = [];

  constructor(
    private readonly seats: number,
    readonly days: number,
  ) {}

  /** The turn that a day belongs to. */
  turnAt(day: number): Run {
    return { firstDay: day - ((day - FIRST_MONDAY) % this.days), days: this.days };
  }

  /**
   * Whose turn that is. Neighbours on the list are often of a kind, as the bazaars are, whose widgets share one place in
   * the room. So those who sit together stand far apart on it.
   */
  dueAt(day: number): Member[] {
    const { members, seats, days } = this;
    const turn = Math.floor((day - FIRST_MONDAY) / days);
    const places = Array.from({ length: seats }, (_, seat) => turn + Math.floor((seat * members.length) / seats));
    return members.filter((_, index) => places.some(place => place % members.length === index));
  }
}
