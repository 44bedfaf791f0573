import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { open } from '@game/client/util/shorthands';
import { XSHDView } from './XSHDDefine';

/** The novice event's icon, in hall and room. */
export class ActIcon247Script extends ResourceKeepComponent {
  btnClick(): void {
    open(XSHDView.MainView);
  }
}
