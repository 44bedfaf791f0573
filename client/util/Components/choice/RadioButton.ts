/*
 * Keeps one index as the choice and redraws every node and label by comparing its own index with
 * it. `setClick` and `onClicked` change the choice and remember the one before, while `onLoad` and
 * `addBtn` only make sure that it fits the list. Nodes and labels belong together by their place
 * in the two lists.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bindAll, bindOptional, type ClickEvent, Font, Label, Node, Sprite, SpriteFrame } from '@game/engine';

/** One of several nodes is the chosen one. A font or colour that is not given is left alone. */
export class RadioButton extends ResourceKeepComponent {
  target = bindAll(Node);
  labels = bindAll(Node);
  /** The index of the chosen node. */
  showNodeId = '0';
  sprite = bindOptional(SpriteFrame);
  checkedSprite = bindOptional(SpriteFrame);
  fnt = bindOptional(Font);
  checkedFnt = bindOptional(Font);
  Color = '';
  checkedColor = '';
  OutlineColor = '';
  OutlineCheckedColor = '';

  /**
   * -1 fits no node, so `getNextClickBtn` gives undefined until a first choice is made.
   */
  private _nextShowNodeId = '-1';

  override onLoad(): void {
    // With three nodes, "3" falls back to "0".
    if (!this.showNodeId || Number(this.showNodeId) >= this.target.length) this.showNodeId = '0';
    this.showLooks();
  }

  addBtn(index: number, node: Node, label?: Node): void {
    this.target[index] = node;
    if (label) this.labels[index] = label;
    // Checks the choice again as well as redrawing. A choice of "2" made while fewer than three
    // nodes are there is reset to "0", so add the nodes first.
    this.onLoad();
  }

  getBtns(): readonly Node[] {
    return this.target;
  }

  getClickId(): string {
    return this.showNodeId;
  }

  getClickBtn(): Node | undefined {
    return this.target[Number(this.showNodeId)];
  }

  /** The index that was chosen before. */
  getNextClickId(): string {
    return this._nextShowNodeId;
  }

  getNextClickBtn(): Node | undefined {
    return this.target[Number(this._nextShowNodeId)];
  }

  setClick(index: number | string): void {
    // Leaves both indexes alone for an unknown node, which includes the -1 that `onClicked` passes
    // when nothing matches.
    if (!this.target[Number(index)]) return;
    this._nextShowNodeId = this.showNodeId;
    this.showNodeId = String(index);
    this.showLooks();
  }

  onClicked({ target }: ClickEvent): void {
    this.setClick(this.target.findIndex((node, index) => node === target || this.labels[index] === target));
  }

  private showLooks(): void {
    const normal = { frame: this.sprite, font: this.fnt, color: this.Color, outline: this.OutlineColor };
    const checked = {
      frame: this.checkedSprite,
      font: this.checkedFnt,
      color: this.checkedColor,
      outline: this.OutlineCheckedColor,
    };
    this.target.forEach((node, index) => {
      const { frame, font, color, outline } = index === Number(this.showNodeId) ? checked : normal;
      const sprite = node.getComponent(Sprite);
      const label = this.labels[index]?.getComponent(Label);
      // Unlike a font or colour, a frame is written even when none is given.
      if (sprite) sprite.spriteFrame = frame;
      if (!label) return;
      if (font) label.font = font;
      if (color) label.node.color = color;
      if (outline && label.outline !== null) label.outline = outline;
    });
  }
}
