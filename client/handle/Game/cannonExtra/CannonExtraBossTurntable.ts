/*
 * Shows one amount on a wheel, plays its clip and hides the node after 1.5 seconds.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { Animation, bind, Label } from '@game/engine';

const SHOWN_SECONDS = 1.5;

/** The small wheel that shows one hit award. */
export class CannonExtraBossTurntable extends WebsocketComponent {
  score = bind(Label);

  set Score(amount: number) {
    this.score.string = String(amount);
  }

  openState(): void {
    this.getComponent(Animation)?.play();
    // An award one second after another then hides at 2.5 seconds, not at the first one's 1.5.
    this.unscheduleAll();
    this.scheduleOnce(() => (this.node.active = false), SHOWN_SECONDS);
  }
}
