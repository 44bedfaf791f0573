import { appState, Button, buttons, clock, Component, touch } from '@game/engine';
import { sessionState } from '../sessionState';

/** A player who has fired so shortly before something came goes on firing. */
const BETWEEN_TAPS_MS = 1000;
/** How long a player takes to notice what has come, and to stop. */
const NOTICING_MS = 700;

const sea = sessionState(() => ({ touchedAt: -Infinity }));

export const noteSeaTouch = (): void => void (sea.touchedAt = clock.elapsed());

/** A player who presses a button or a key has turned away from the sea, and means whatever comes next. */
const turnAway = (): void => void (sea.touchedAt = -Infinity);
buttons.on('click', turnAway);
appState.on('keydown', turnAway);

/** Whether a touch is still meant for the fish, and not for what has come at that time. */
export const isStray = (cameAt: number, noticedFrom = cameAt): boolean =>
  clock.elapsed() - noticedFrom < NOTICING_MS && cameAt - sea.touchedAt < BETWEEN_TAPS_MS;

/**
 * On whatever may come by itself, and so under the finger of a player who fires. Until he can have noticed it, his taps go
 * through it to the fish.
 */
export class Newcomer extends Component {
  /** A banner leaves the sea in sight, and the player may go on without noticing it. It hears him only after a pause. */
  isBanner = false;
  private readonly cameAt = clock.elapsed();

  get isUnnoticed(): boolean {
    return isStray(this.cameAt, this.isBanner ? sea.touchedAt : this.cameAt);
  }
}

// Some buttons of the room come to light by themselves, too.
touch.overlooks = node =>
  isStray(node.getComponent(Button)?.shownAt ?? -Infinity) ||
  node.getComponentInParents(Newcomer)?.isUnnoticed === true;
