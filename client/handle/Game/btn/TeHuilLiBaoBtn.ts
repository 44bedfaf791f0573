import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { act, bind, ease, events, Layout, Node } from '@game/engine';

/** How far beyond its shut place the panel waits after an icon has been added. */
const PARKING_GAP = 100;

/** The room's panel of special offers, which slides out from its button. */
export class TeHuilLiBaoBtn extends WebsocketComponent {
  p_contentNode = bind(Node);
  p_panelNode = bind(Node);

  private readonly _moveAnimT = 0.2;
  private isOpen = false;
  private isSliding = false;

  override onLoad(): void {
    this.p_panelNode.active = false;
    this.p_contentNode.on('childrenChanged', this.leaveIfEmpty, this);
  }

  override start(): void {
    events.emit(ConstantVals.NOTIFY_GAMEBUTTONLAYER_LEFTREFRESH);
  }

  addNode(icon: Node): void {
    this.p_contentNode.addChild(icon);
    this.layOut();
    this.isOpen = false;
    this.p_panelNode.position = { x: -this.p_contentNode.width - PARKING_GAP, y: 0 };
  }

  destroyAllNode(): void {
    this.p_contentNode.destroyAllChildren();
  }

  async movePanel(): Promise<void> {
    if (this.isSliding) return;
    this.p_panelNode.active = true;
    await this.slide(!this.isOpen);
    this.p_panelNode.active = this.isOpen;
  }

  bgBlick(): void {
    if (this.isOpen && this.p_panelNode.active && !this.isSliding) void this.slide(false);
  }

  /** The button has nothing to show once the last offer has ended. */
  private leaveIfEmpty(): void {
    if (this.p_contentNode.children.length === 0) this.node.active = false;
  }

  private async slide(toOpen: boolean): Promise<void> {
    this.layOut();
    this.isSliding = true;
    const x = toOpen ? 0 : -this.p_contentNode.width;
    await this.p_panelNode.perform(act.moveTo(this._moveAnimT, { x, y: 0 }, ease.quadOut));
    this.isSliding = false;
    this.isOpen = toOpen;
  }

  private layOut(): void {
    for (const node of [this.p_contentNode, this.p_panelNode]) node.component(Layout).updateLayout();
  }
}
