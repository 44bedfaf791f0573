import { Animation, events } from '@game/engine';
import { FigureRole } from './FigureRole';

/** The clip in which a figure takes part: a hop for what was won, a nod for what was only claimed. */
export type Reaction = 'hop' | 'nod';

/** Emitted when the player sees what he has gained. */
export const GAINS_SHOWN = 'GAINS_SHOWN';

/** An event's leading figure. It plays its first clip until its player gains something. */
export class EventFigure extends FigureRole {
  override onLoad(): void {
    const animation = this.node.component(Animation);
    animation.setCompleteListener(() => animation.play(0));
    events.on(GAINS_SHOWN, reaction => animation.play(reaction), this);
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    [GAINS_SHOWN]: [reaction: Reaction];
  }
}
