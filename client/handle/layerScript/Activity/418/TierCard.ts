import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { StepAwardState } from '@game/common/data/activity418';
import type { RichManStepAward, RichManStepInfo } from '@game/common/proto';
import { bind, Component, Label, Node, Prefab, ProgressBar, Sprite, SpriteFrame } from '@game/engine';

const MARKER_Y = 17;
/** The last marker would else stick out. */
const LAST_MARKER_INSET = 15;

/** An award along the bar of a card. */
export class StepMarker extends Component {
  award = bind(AwardIconComponent);
  progress = bind(Label);
  LightAnimation = bind(Node);
  ylq = bind(Node);

  /** What it shows. */
  step?: RichManStepAward;

  show(step: RichManStepAward): void {
    this.step = step;
    const isClaimable = step.state === StepAwardState.CLAIMABLE;
    this.LightAnimation.active = isClaimable;
    this.ylq.active = step.state === StepAwardState.CLAIMED;
    // A tap on one that is lit is meant for it, and not for the prop's description.
    this.award.setIconCustomCountPrefix(step.awardShow?.id, step.awardShow?.count, { showTips: !isClaimable });
    this.progress.string = String(step.grid);
  }
}

/** One of the three roads: what a roll costs, how far the player has come, and what that brings. */
export class TierCard extends Component {
  eff = bind(Node);
  /** Shows "find", to roll, or "change", to choose this road. */
  state = bind(Node);
  bg = bind(Sprite);
  pro = bind(ProgressBar);
  awards = bind(Node);
  costNum = bind(Label);
  cost = bind(AwardIconComponent);
  steps = bind(Label);
  awardPre = bind(Prefab);
  selectSp = bind(SpriteFrame);
  unSelectSp = bind(SpriteFrame);

  set IsChosen(isChosen: boolean) {
    this.eff.active = isChosen;
    showOnly(this.state, isChosen ? 'find' : 'change');
    this.bg.spriteFrame = isChosen ? this.selectSp : this.unSelectSp;
  }

  show({ stepAwardShow, currentStep, totalStep, costCount }: RichManStepInfo, tokenId?: number): void {
    const most = Math.max(1, ...stepAwardShow.map(({ grid }) => grid));
    this.pro.progress = currentStep / most;
    this.steps.string = String(totalStep);
    this.costNum.string = `x${costCount} `;
    this.cost.setIconCustomCount(tokenId, '');
    this.awards.destroyAllChildren();
    for (const step of stepAwardShow) this.addMarker(step, step.grid / most);
  }

  private addMarker(step: RichManStepAward, share: number): void {
    const marker = this.awards.addChild(this.awardPre.instantiate());
    marker.x = share * this.pro.node.width - (share === 1 ? LAST_MARKER_INSET : 0);
    marker.y = MARKER_Y;
    marker.component(StepMarker).show(step);
  }
}
