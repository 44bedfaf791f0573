/*
 * Turns the distances from the parent's edges into the node's size and position. Enabling aligns
 * at once, whereas a changed distance, or a new size of the node or its parent, only puts the
 * alignment into the layout phase. An edge that is null leaves its side free.
 */
import { Component } from '../core/Component';
import { phases } from '../core/frame';
import { cornerOf, reachLeft, reachUp, roomOf } from './boxes';
import { watch } from './watch';

/** Keeps its node at a distance from its parent's edges. Between two opposite edges the node is stretched. */
export class Widget extends Component {
  declare left: number | null;
  declare right: number | null;
  declare top: number | null;
  declare bottom: number | null;

  static {
    watch(this, { left: null, right: null, top: null, bottom: null }, widget => widget.askForAlignment());
  }

  override onEnable(): void {
    this.node.on('sizeChanged', this.askForAlignment, this);
    this.node.parent?.on('sizeChanged', this.askForAlignment, this);
    this.updateAlignment();
  }

  /** Aligns now, even while the component is disabled. */
  updateAlignment(): void {
    const { node, left, right, top, bottom } = this;
    const { parent } = node;
    if (!parent || !this.isValid) return;
    // The node's scale applies on top of its width, so it is divided out: in a parent 400 wide,
    // with 20 and 30 left free and a scale of 0.5, the width becomes 700 and takes up 350.
    if (left !== null && right !== null) node.width = (parent.width - left - right) / Math.abs(node.scaleX || 1);
    if (top !== null && bottom !== null) node.height = (parent.height - top - bottom) / Math.abs(node.scaleY || 1);
    const corner = cornerOf(parent);
    // Measured after the stretching above, since the right and bottom distances count from the new
    // size.
    const { width, height } = roomOf(node);
    const fromLeft = left ?? (right === null ? null : parent.width - right - width);
    const fromTop = top ?? (bottom === null ? null : parent.height - bottom - height);
    if (fromLeft !== null) node.x = corner.left + fromLeft + reachLeft(node);
    if (fromTop !== null) node.y = corner.top - fromTop - reachUp(node);
  }

  private askForAlignment(): void {
    phases.layout.add(this.alignIfEnabled);
  }

  private readonly alignIfEnabled = () => this.enabled && this.updateAlignment();
}
