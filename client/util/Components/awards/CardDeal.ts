import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { rankArray } from '@game/client/util/math/draws';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { act, bind, Node } from '@game/engine';

const MOST_IN_ONE_ROW = 5;
const BETWEEN_SECONDS = 0.5;
const FADE_IN = act.fadeIn(0.4);
/** How long cards stay that a touch has hurried out. */
const LOOK_SECONDS = 1;
const FLIGHT_SECONDS = 1.5;
/** The way to the foot of the screen. */
const FLY_AWAY = act.parallel(
  act.scaleTo(FLIGHT_SECONDS, 0.08),
  act.rotateBy(FLIGHT_SECONDS, (-360 * FLIGHT_SECONDS) / 0.5),
  act.moveTo(FLIGHT_SECONDS, { x: 175, y: -290 }),
);

/** The view of cards that were won, which come one by one until a touch sends them away. */
export abstract class CardDeal<Card> extends ResourceKeepComponent {
  /** The places of a few cards. */
  oneCard = bind(Node);
  /** The places of more cards. Cards that find no place aren't shown. */
  tenView = bind(Node);
  /** Shown when all cards have come. */
  tips = bind(Node);
  /** The card that flies away in the place of all. */
  temp = bind(Node);

  private slots: readonly Node[] = [];
  /** No card comes by itself any more. */
  private isLeaving = false;

  async initView(won: readonly Card[]): Promise<void> {
    const cards = rankArray([...won]);
    const isShort = cards.length <= MOST_IN_ONE_ROW;
    this.oneCard.active = isShort;
    this.tenView.active = !isShort;
    const { children } = isShort ? this.oneCard : this.tenView;
    children.forEach((slot, place) => (slot.active = place < cards.length));
    this.slots = children.slice(0, cards.length);
    if (cards.length > 0) void this.initPlayerCardItem(this.temp, cards[0]);
    await Promise.all(this.slots.map((slot, place) => this.deal(slot, cards[place], place)));
    this.tips.active = !this.isLeaving;
  }

  async clickMaskCb(): Promise<void> {
    if (this.isLeaving) return;
    this.isLeaving = true;
    if (!this.tips.active) {
      for (const slot of this.slots) slot.opacity = 255;
      await this.wait(LOOK_SECONDS);
    }
    this.oneCard.active = this.tenView.active = this.tips.active = false;
    this.temp.active = true;
    await this.temp.perform(FLY_AWAY);
    PopDataLayer.of(this).close();
  }

  /** Ends when the card's pictures are there. */
  protected abstract initPlayerCardItem(slot: Node, card: Card): Promise<unknown>;

  protected showCard(slot: Node): void {
    slot.run(FADE_IN);
  }

  private async deal(slot: Node, card: Card, place: number): Promise<void> {
    slot.opacity = 0;
    await this.initPlayerCardItem(slot, card);
    await this.wait(BETWEEN_SECONDS * place);
    if (!this.isLeaving) this.showCard(slot);
  }
}
