import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Node } from '@game/engine';

/** Marks the dragon's body in its skin's skill animation. */
export class YunHaiNuLongScript extends ResourceKeepComponent {
  BodyNode = bind(Node);
}
