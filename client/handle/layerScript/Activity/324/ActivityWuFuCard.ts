/*
 * Shows one card and reports touches on it, without deciding whether it may be opened. A touch
 * sends the card's position as a global event; the answer comes back through setCard, which either
 * shows the face at once or starts a flip. During a flip the new face waits in a field until the
 * animation calls openCardAnim.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import {
  Animation,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  events,
  Handler,
  Label,
  Node,
  Particles,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import {
  ActivityWuFuCardBgStyle as Face,
  ActivityWuFuCardPointStyle,
  ActivityWuFuConstanVals,
  ActivityWuFuNotifyEvent,
  playSound,
} from './ActivityWuFuConstanVals';

const { maxRow, breakRowCount } = ActivityWuFuConstanVals;

export interface CardFace {
  cardStyle: Face;
  /** False turns the card over; anything else shows the face at once. */
  isInit?: boolean;
  /**
   * Without an award, the picture and the count stay empty.
   */
  award?: Award | null;
  /** Whether the award shows. */
  isOpen?: boolean;
}

/** One card of the board, named by its index. */
export class ActivityWuFuCard extends ResourceKeepComponent {
  /** The faces of a card, and of one that ends in a point. */
  p_cardClosed = bindAll(SpriteFrame);
  p_cardOpend = bindAll(SpriteFrame);
  p_cardOpendRed = bindAll(SpriteFrame);
  p_cardBg = bind(Sprite);
  p_propSp = bind(Sprite);
  p_propLb = bind(Label);
  p_fuNode = bind(Node);
  p_awardNode = bind(Node);
  p_openCardAnim = bind(Animation);
  p_fuAnim = bind(Animation);
  p_carParticle = bind(Particles);

  /** What the running flip is to show. */
  private _cardStyleType = Face.yellowClose;

  override onLoad(): void {
    this.node.getOrAddComponent(Button).onClick = Handler.of<ActivityWuFuCard>(this, 'onClickCard');
  }

  onClickCard({ target }: ClickEvent): void {
    void GameUtil.onDealBtnStatus(target.component(Button));
    // Names count from 0 and positions from 1, so card 7 reports 8. That leaves 0 free to mean any
    // card.
    events.emit(ActivityWuFuNotifyEvent.WUFULINMEN_OPENCARD, Number(this.node.name) + 1);
  }

  setCard({ cardStyle, isInit = true, award, isOpen = false }: CardFace): void {
    // Hidden here and shown again by showFace for a red face, so during a flip it stays away until
    // the face comes into sight.
    this.p_fuNode.active = false;
    this.p_awardNode.active = isOpen;
    // Cleared first, so that a card used again does not keep the award of an earlier round.
    this.p_propSp.spriteFrame = null;
    this.p_propLb.string = '';
    if (award) this.showAward(award);
    // A closed face is shown at once even when isInit is false; only opening is animated.
    if (isInit || cardStyle === Face.yellowClose) this.showFace(cardStyle);
    else this.turnOver(cardStyle);
  }

  /** Called by the flip, as the face comes into sight. */
  openCardAnim(): void {
    this.showFace(this._cardStyleType);
    this._cardStyleType = Face.yellowClose;
  }

  playFuAnim(): void {
    // The node is active only while the red face shows, so on other cards this does nothing.
    if (this.p_fuNode.active) this.p_fuAnim.play();
  }

  private showAward({ id, count }: Award): void {
    void BackpackManager.setSpriteFrameForItemId(this, id, this.p_propSp);
    this.p_propLb.string = `x${awardCountText(id, count)}`;
  }

  private turnOver(cardStyle: Face): void {
    // Must be stored before the animation starts, because openCardAnim reads it from there.
    this._cardStyleType = cardStyle;
    this.p_openCardAnim.play();
    this.p_carParticle.restart();
    playSound('flip');
  }

  private showFace(cardStyle: Face): void {
    // The closed face is missing here on purpose, as the next line handles it.
    const faces = { [Face.yellowOpen]: this.p_cardOpend, [Face.redOpen]: this.p_cardOpendRed };
    const pictures = cardStyle === Face.yellowClose ? this.p_cardClosed : faces[cardStyle];
    this.p_cardBg.spriteFrame = pictures[this.getCardPoin()];
    this.p_fuNode.active = cardStyle === Face.redOpen;
  }

  private getCardPoin(): ActivityWuFuCardPointStyle {
    return this.isBottomRow(this.node.name) ? ActivityWuFuCardPointStyle.point : ActivityWuFuCardPointStyle.normal;
  }

  private isBottomRow(name: string): boolean {
    // With 4 rows of 5, the bottom row starts at index 15.
    return Number(name) >= (maxRow - 1) * breakRowCount;
  }
}
