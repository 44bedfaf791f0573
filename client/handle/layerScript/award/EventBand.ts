import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Node, Sprite } from '@game/engine';
import { lookInFront } from './lookInFront';

/** The band becomes a plate, in the upper middle of the screen. */
const SMALL = { scale: 0.68, y: 170, plate: { width: 540, height: 306, y: -42 } };

/** Dresses the stage of an award in the colours of the event that is open, whose figure looks over the band's edge. */
export class EventBand extends ResourceKeepComponent {
  dim = bind(Node);
  band = bind(Node);
  cloth = bind(Sprite);
  trim = bind(Node);
  figure = bind(Node);

  private readonly look = lookInFront();

  override onLoad(): void {
    const { look } = this;
    this.figure.active = look !== undefined;
    if (!look) return;
    void this.loadSpriteFrame(`${look}/look/band`, this.cloth);
    void this.loadSpriteFrame(`${look}/look/figure`, this.figure.get('body', Sprite));
  }

  /** Leaves the event's game in sight, for a prize that comes often. Without an event it stays as it is. */
  giveWay(): boolean {
    if (!this.look) return false;
    this.dim.opacity = 0;
    this.node.scale = SMALL.scale;
    this.node.y = SMALL.y;
    this.band.y = SMALL.plate.y;
    void this.loadSpriteFrame(`${this.look}/look/frame`, this.cloth);
    this.cloth.node.setSize(SMALL.plate.width, SMALL.plate.height);
    this.trim.active = false;
    // It stands in the hub, which shows now.
    this.figure.active = false;
    return true;
  }
}
