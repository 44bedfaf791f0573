import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { act, bind, Node } from '@game/engine';

const POINT = act.forever(act.sequence(act.moveBy(0.2, { x: -10, y: 10 }), act.moveBy(0.2, { x: 10, y: -10 })));

/** Points at the menu from which WeChat opens the page in a browser. */
export class WXWDXZShareLayerScript extends ResourceKeepComponent {
  handNode = bind(Node);
  targetNode = bind(Node);

  override start(): void {
    this.handNode.position = this.targetNode.position;
    this.handNode.run(POINT);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
