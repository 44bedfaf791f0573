import type { Award } from '@game/common/data/props';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';

/** What a play does for one of the event's options. `param` is the number that the request carries. */
export type Turn = (player: Player, param: number) => readonly Award[];

/** How a play takes part in the event. It answers its own page. */
export interface Play {
  turns: Record<number, Turn>;
  /** Whether the player can do something in the play. */
  isDue(player: Player): boolean;
}

/** One of the seven plays of the dragon's party. */
export interface PlayPlan {
  name: string;
  /** The day of the event on which the play opens. */
  opensOn: number;
  /** The prop that a turn takes. */
  propId: number;
  setUp(kit: EventKit): Play;
}
