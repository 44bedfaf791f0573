import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/** The buttons of an activity's picture that lead to the follow-us gift, or to binding a phone. */
export class ActScript extends ResourceKeepComponent {
  onClick500Btn(): void {
    open(ViewConstantVals.GUANZHUYOULI);
  }

  onClickAct221Btn(): void {
    open(ViewConstantVals.BINDINGPHONE);
  }
}
