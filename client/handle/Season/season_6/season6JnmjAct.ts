import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { bind, Node, Prefab } from '@game/engine';

const SPACING = 106;
const UNITS_PER_SECOND = 100;
/** A bag that comes here goes on at the other end. */
const END_X = -63;

/** A string of bags that moves to the left for ever. */
export class season6JnmjAct extends WebsocketComponent {
  bagItem = bind(Prefab);
  bags = bind(Node);

  addBag(): void {
    const [last] = this.bags.children.slice(-1);
    const bag = this.bagItem.instantiate();
    bag.setPosition(last.x + SPACING, last.y);
    this.bags.addChild(bag);
  }

  override update(seconds: number): void {
    for (const bag of this.bags.children) bag.x -= UNITS_PER_SECOND * seconds;
    for (const bag of this.bags.children.filter(({ x }) => x < END_X)) {
      this.addBag();
      bag.destroy();
    }
  }
}
