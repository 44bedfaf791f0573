import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Node, Sprite } from '@game/engine';
import { lookInFront, titleInFront } from './lookInFront';

/** Dresses the stage of an award in the colours of the event that is open, whose figure looks over the band's edge. */
export class EventBand extends ResourceKeepComponent {
  cloth = bind(Sprite);
  figure = bind(Node);
  plate = bind(Node);

  private readonly look = lookInFront();

  override onLoad(): void {
    const { look } = this;
    this.plate.active = false;
    this.figure.active = look !== undefined;
    if (!look) return;
    void this.loadSpriteFrame(`${look}band`, this.cloth);
    void this.loadSpriteFrame(`${look}figure`, this.figure.get('body', Sprite));
  }

  /**
   * Leaves the event's game in sight, for a prize that comes often: only a small plate remains, over the event's name,
   * and is returned. Without an event all stays as it is.
   */
  giveWay(): Node | undefined {
    const { look, plate } = this;
    if (!look) return undefined;
    for (const child of this.node.children) child.active = child === plate;
    const title = titleInFront(look);
    if (title) plate.x = Math.max(plate.x, this.node.fromWorld(title.worldPosition).x);
    void this.loadSpriteFrame(`${look}band`, plate.get('board', Sprite));
    return plate;
  }
}
