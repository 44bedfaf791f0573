import { firstDayOfWeek, type Run } from './days';

const FIRST_MONDAY = firstDayOfWeek(7);

/** Members who take turns at a few seats, by the date alone. Every turn begins on a Monday. */
export class Rota<Member> {
  private readonly members: Member[] = [];

  constructor(
    private readonly seats: number,
    readonly days: number,
  ) {}

  add(member: Member): void {
    this.members.push(member);
  }

  /** The turn that a day belongs to. */
  turnAt(day: number): Run {
    return { firstDay: day - ((day - FIRST_MONDAY) % this.days), days: this.days };
  }

  /** The same, if the member has a seat in it. */
  turnOf(member: Member, day: number): Run | undefined {
    const { members, seats, days } = this;
    const first = (Math.floor((day - FIRST_MONDAY) / days) * seats) % members.length;
    const place = (members.indexOf(member) - first + members.length) % members.length;
    return place < seats ? this.turnAt(day) : undefined;
  }
}
