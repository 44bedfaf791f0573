import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Animation, bind, bindAll, Button, events, Label, Node } from '@game/engine';

declare module '@game/engine' {
  interface GlobalEvents {
    NOTIFY_LANDGOD_CLICKCARD: [cardId: number];
  }
}

/** A card's clips, by their places in its animation. */
export const CardClip = { win: 0, lose: 1, appear: 2, showLose: 3 } as const;

/** One of the earth god's cards. */
export class LandFishCardScirpt extends ResourceKeepComponent {
  p_cardAnim = bind(Animation);
  p_cardMultipleLb = bindAll(Label);
  p_cardBtn = bind(Button);
  p_cardBgNode = bind(Node);
  p_cardParticleAry = bindAll(Node);
  p_lightAnim = bind(Animation);
  /** Covers the face of a card that is worth nothing. */
  blankFace = bind(Node);
  cardId = 0;
  cardMultiple = 0;
  needPlayOpenAnim = true;

  setMultiple(multiple: number): void {
    this.cardMultiple = multiple;
    this.blankFace.active = multiple === 0;
    for (const label of this.p_cardMultipleLb) label.string = `${multiple}倍`;
  }

  reset(): void {
    this.p_cardAnim.reset();
    this.cardMultiple = 0;
    this.needPlayOpenAnim = this.p_cardBgNode.active = true;
    for (const label of this.p_cardMultipleLb) label.string = '';
    for (const particles of this.p_cardParticleAry) particles.active = false;
  }

  setDontPlayOpenAnim(): void {
    this.needPlayOpenAnim = false;
  }

  /** A card that is open already only waits for as long as the clip takes. */
  playOpenCard(clip: number): Promise<void> {
    return this.needPlayOpenAnim ? this.p_cardAnim.perform(clip) : this.wait(this.p_cardAnim.clips[clip].seconds);
  }

  playLight(): void {
    const hasWon = this.cardMultiple > 0;
    this.p_lightAnim.play(hasWon ? 0 : 1);
    for (const particles of this.p_cardParticleAry) particles.active = hasWon;
  }

  stopLight(): void {
    this.p_lightAnim.reset();
  }

  onClickCard(): void {
    void GameUtil.onDealBtnStatus(this.p_cardBtn, 1000);
    events.emit(ConstantVals.NOTIFY_LANDGOD_CLICKCARD, this.cardId);
  }
}
