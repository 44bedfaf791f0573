import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bind } from '@game/engine';

/** A ring that appears and then goes round for good. */
export class armedCrabCircleScript extends ResourceKeepComponent {
  p_anim = bind(Animation);

  override onLoad(): void {
    this.p_anim.setCompleteListener(() => this.p_anim.play());
    this.p_anim.play('appear');
  }
}
