import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Award } from '@game/common/proto';
import { Animation, bind, bindAll, Component, Sprite, SpriteFrame } from '@game/engine';

/** The id by which the server tells of a card with a dragon. */
export const DRAGON_CARD = -100;

/** A card, face down until it is known what it holds. */
export class Activity447CardItem extends Component {
  p_card = bind(Sprite);
  /** The back and the face. */
  p_cardSpfAry = bindAll(SpriteFrame);
  p_award = bind(AwardIconComponent);
  /** The mark of a dragon, which has a clip of its own. */
  p_fu = bind(Animation);
  flip = bind(Animation);

  /** Nothing while it lies face down, or is on its way there. */
  private held?: Award;

  /** Turns the card at once. */
  setExisit(held?: Award): void {
    this.held = held;
    this.openCardAnim();
  }

  /** Turns it over, or back without anything that it holds. */
  playAnim(held?: Award): Promise<void> {
    this.held = held;
    return this.flip.perform(0);
  }

  /** Called by the flip when the card is seen from its edge. */
  openCardAnim(): void {
    const { id, count } = this.held ?? {};
    const isDragon = id === DRAGON_CARD;
    this.p_card.spriteFrame = this.p_cardSpfAry[Number(id !== undefined)];
    this.p_award.setIcon(isDragon ? undefined : id, count);
    this.p_fu.node.active = isDragon;
  }
}
