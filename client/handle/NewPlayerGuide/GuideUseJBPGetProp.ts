/*
 * Runs the panel for step 10301: it grows from a tenth to full size, then fills in its text. The
 * use button swaps the panel for the gift layer, reports the step and asks for 10302. `_guideID`
 * and `_guideDesc` must be set before `onShowGuideLayer`, which hides the node for any other step.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { act, bind, events, Node } from '@game/engine';
import { reportModuleStep } from './reports';
import { ShowTipsAni } from './ShowTipsAni';
import { openBeneath } from './steps/ModuleStep';
import { speak } from './voice';

const STEP = 10301;

/** Shows what the first draw from the prize pool has won, and leads to the shop that takes it. */
export class GuideUseJBPGetProp extends ResourceKeepComponent {
  node10301 = bind(Node);
  frame10301Node = bind(Node);

  _guideID = 0;
  _guideDesc = '';

  override onLoad(): void {
    events.on(ConstantVals.JPBGUIDEUSEPROP, this.onClickUse, this);
  }

  onShowGuideLayer(): void {
    this.node10301.active = this._guideID === STEP;
    if (!this.node10301.active) return;
    speak(STEP);
    this.node10301.scale = 0.1;
    this.node10301.run(
      act.sequence(
        act.scaleTo(0.2, 1),
        act.call(() => this.showText()),
      ),
    );
  }

  onClickUse(): void {
    this.node.destroy();
    openBeneath(ViewConstantVals.GIFTLAYER, { type: 'lq', from: 'guide' });
    reportModuleStep(STEP);
    LoginManger.onDealModuleGuide(STEP + 1);
  }

  onClickClose(): void {
    this.node.destroy();
  }

  private showText(): void {
    const tip = this.frame10301Node.component(ShowTipsAni);
    this.frame10301Node.active = true;
    tip.tipsLab.string = this._guideDesc;
    // A null height leaves the choice to the frame: 130 for a text of three lines, 100 for any
    // other text, and no change for an empty one.
    tip.onSetNodeTrue(null, this._guideDesc);
  }
}
