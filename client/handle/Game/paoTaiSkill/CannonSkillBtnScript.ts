/*
 * Starts the button's animation on load and turns a click into events. The click hides the button,
 * then either announces a skill or orders it at once, depending on nCannonType, which has to be
 * set before the click.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Animation, bind, Button, events } from '@game/engine';
import { checkCannonSpecial } from '../cannon/skinPaths';

/** The button that starts the own skin's skill. The seat shows it, and gives it its picture. */
export class CannonSkillBtnScript extends ResourceKeepComponent {
  btnSpr = bind(Button);
  nCannonType = 1;

  override onLoad(): void {
    this.node.getComponent(Animation)?.play();
  }

  onClickSkill(): void {
    const cannonType = this.nCannonType;
    const isAimed = checkCannonSpecial(cannonType, 'LGJJ', 'LSZG');
    void GameUtil.onDealBtnStatus(this.btnSpr);
    events.emit(ConstantVals.PAOTAI_SHOW_SKILL_BTN, { isShow: false, cannonType });
    // The skill layer hears both: the first plays a tip before any request, the second sends the
    // request straight away.
    events.emit(isAimed ? ConstantVals.PAOTAI_SKILL_BTN_CLICK : ConstantVals.PAOTAI_SEND_USE_SKILL, { cannonType });
  }
}
