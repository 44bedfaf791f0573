import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { act, bind, Node } from '@game/engine';

/** For cards that a touch has hurried out. */
const LOOK_SECONDS = 1;
const FLIGHT_SECONDS = 1.5;
/** To the foot of the screen. */
const FLY_AWAY = act.parallel(
  act.scaleTo(FLIGHT_SECONDS, 0.08),
  act.rotateBy(FLIGHT_SECONDS, (-360 * FLIGHT_SECONDS) / 0.5),
  act.moveTo(FLIGHT_SECONDS, { x: 175, y: -290 }),
);

/** The view of cards that were won, which come one by one until a touch sends them away. */
export abstract class CardDeal extends ResourceKeepComponent {
  oneCard = bind(Node);
  tenView = bind(Node);
  /** Shown with the last card. */
  tips = bind(Node);
  /** The card that flies away in the place of all. */
  temp = bind(Node);

  /** No card comes by itself any more. */
  protected isLeaving = false;

  async clickMaskCb(): Promise<void> {
    if (this.isLeaving) return;
    this.isLeaving = true;
    if (!this.tips.active) {
      this.showRest();
      await this.wait(LOOK_SECONDS);
    }
    this.oneCard.active = this.tenView.active = this.tips.active = false;
    this.temp.active = true;
    await this.temp.perform(FLY_AWAY);
    PopDataLayer.of(this).close();
  }

  /** Shows the cards that haven't come yet. */
  protected abstract showRest(): void;
}
