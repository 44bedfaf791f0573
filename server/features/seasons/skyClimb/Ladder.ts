import { Refusal } from '../../../core/Refusal';
import type { World } from '../../../core/World';
import type { SeasonKit } from '../../../families/season';

const CHAMPIONS = 20;
const SHOWN = 5;

/** The players who have passed the last floor, by their ranks from 1. Made-up players were there first. */
export class Ladder {
  private readonly state: () => { ids: number[] };

  constructor({ world, shared }: Pick<SeasonKit, 'shared'> & { world: World }) {
    const champions = () => world.company.some('skyLadder', CHAMPIONS).map(({ userId }) => userId);
    this.state = shared(() => ({ ids: champions() }), { key: 'ladder' });
  }

  get ids(): readonly number[] {
    return this.state().ids;
  }

  join(userId: number): void {
    if (!this.ids.includes(userId)) this.state().ids.push(userId);
  }

  /** The player, and the players whom he may challenge. */
  around(userId: number): { userId: number; rank: number }[] {
    const first = Math.max(0, this.ids.indexOf(userId) - SHOWN + 1);
    return this.ids.slice(first, first + SHOWN).map((id, index) => ({ userId: id, rank: first + index + 1 }));
  }

  opponentAt(rank: number, challenger: number): number {
    const found = this.around(challenger).find(it => it.rank === rank);
    if (!found || found.userId === challenger) throw new Refusal('无法挑战该玩家');
    return found.userId;
  }

  /** Books a result. A player who beats one above him takes his place. */
  settle(winner: number, loser: number): void {
    const { ids } = this.state();
    const [from, to] = [ids.indexOf(winner), ids.indexOf(loser)];
    if (to < from) [ids[from], ids[to]] = [loser, winner];
  }
}
