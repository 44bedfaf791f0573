import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, bindOptional, Button, Handler, Node, Prefab } from '@game/engine';

/** A button that opens a prefab on a grey background, past the view manager: without data, and not on the stack. */
export class PopLayer extends ResourceKeepComponent {
  /** The background becomes its sibling. */
  targetNode = bind(Node);
  greyPre = bind(Prefab);
  popPre = bind(Prefab);
  /** By default the button of this node. */
  popBtn = bindOptional(Button);

  override onLoad(): void {
    (this.popBtn ?? this.node.getOrAddComponent(Button)).clickEvents.push(Handler.of<PopLayer>(this, 'pop'));
  }

  pop(): void {
    const { parent } = this.targetNode;
    if (!parent) return;
    const background = this.greyPre.instantiate();
    background.addChild(this.popPre.instantiate());
    parent.addChild(background);
  }
}
