import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { Button, Handler } from '@game/engine';

/** After a click, the button of its node rests for a while. */
export class ButtonContinueClickC extends ResourceKeepComponent {
  /** Seconds; 0 switches the guard off. */
  BanContinueClick = 0.5;

  override start(): void {
    if (this.BanContinueClick === 0) return;
    this.node.getOrAddComponent(Button).clickEvents.push(Handler.of<ButtonContinueClickC>(this, 'clickEnd'));
  }

  /** The last of the click's handlers. */
  clickEnd(): void {
    if (this.BanContinueClick > 0) GameUtil.unMadClick(this.node, this.BanContinueClick);
  }
}

export { ButtonContinueClickC as ButtonContinueClick };
