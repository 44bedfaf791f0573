import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { act, type Action, bind, events, Prefab } from '@game/engine';
import { CannonPlayerCaiShenData as Data } from './CannonPlayerCaiShenData';

const DROP_HEIGHT = 530;
const DROP = act.moveBy(0.5, { x: 0, y: -DROP_HEIGHT });
const FLIP = act.scaleTo(Data.flipxT, { x: 0.1, y: 1.2 });

/** The card backs over the board. They flip away for each game, and for all but the first they drop in before. */
export class CannonPlayerCaiShenCard extends WebsocketComponent {
  p_cellNode = bind(Prefab);

  override onLoad(): void {
    this.createCard();
    events.on(Data.CAISHEN_NOTIFYXXLCREATEMAP, this.notifyCreateMap, this);
  }

  async notifyCreateMap(): Promise<void> {
    if (this.node.children.length === 0) {
      this.createCard(DROP_HEIGHT);
      await this.allPerform(DROP);
    }
    await this.allPerform(FLIP);
    for (const card of this.node.children) card.destroy();
    events.emit(Data.CAISHEN_NOTIFYCARDFLIPX);
  }

  /** One for every place, at that height above it. */
  createCard(height = 0): void {
    for (let row = 0; row < Data.GRID_HEIGHT; row++) {
      for (let column = 0; column < Data.GRID_WIDTH; column++) {
        const { x, y } = Data.getPosition(row, column);
        this.node.addChild(this.p_cellNode.instantiate()).setPosition(x, y + height);
      }
    }
  }

  private allPerform(action: Action): Promise<unknown> {
    return Promise.all(this.node.children.map(card => card.perform(action)));
  }
}
