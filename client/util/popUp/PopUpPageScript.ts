import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Sprite } from '@game/engine';

/** One page of the advert pop-up. */
export class PopUpPageScript extends ResourceKeepComponent {
  pageSp = bind(Sprite);
}
