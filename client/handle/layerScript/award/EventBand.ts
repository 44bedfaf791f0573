import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Node, scenes, Sprite } from '@game/engine';
import { dressedInFront } from './lookInFront';

/** How much of the figure shows above the band's edge: this many units, or this share of a short one. */
const IN_SIGHT = { height: 190, share: 0.85 };

/** Dresses the stage of an award in the colours of the event that is open, whose figure looks over the band's edge. */
export class EventBand extends ResourceKeepComponent {
  cloth = bind(Sprite);
  figure = bind(Node);
  plate = bind(Node);
  /** A plate that fits into the bar of a panel. */
  strip = bind(Node);

  private readonly dressed = dressedInFront();

  override onLoad(): void {
    const look = this.dressed?.look;
    this.plate.active = this.strip.active = false;
    this.figure.active = look !== undefined;
    if (!look) return;
    void this.loadSpriteFrame(`${look}band`, this.cloth);
    void this.showFigure(`${look}figure`);
  }

  /**
   * Leaves the event's game in sight, for a prize that comes often: only a small plate remains, over the event's name,
   * and is returned. Without a name to hide, all stays as it is.
   */
  giveWay(): Node | undefined {
    if (!this.dressed?.title) return undefined;
    const { look, title, hasBar } = this.dressed;
    const plate = hasBar ? this.strip : this.plate;
    for (const child of this.node.children) child.active = child === plate;
    // By the canvas, since the view itself is still springing open.
    const { x, y } = scenes.canvas!.fromWorld(title.worldPosition);
    plate.setPosition(Math.max(plate.x, x), Math.min(plate.y, y));
    void this.loadSpriteFrame(`${look}band`, plate.get('board', Sprite));
    return plate;
  }

  private async showFigure(path: string): Promise<void> {
    const body = this.figure.get('body', Sprite);
    await this.loadSpriteFrame(path, body);
    if (!body.isValid) return;
    const { height } = body.node;
    this.figure.y = Math.min(IN_SIGHT.height, IN_SIGHT.share * height) - height / 2;
  }
}
