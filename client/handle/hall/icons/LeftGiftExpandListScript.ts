import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, bindAll, clock, events, Layout, Node, type Size } from '@game/engine';
import { HallActIconListScript } from './HallActIconListScript';

const ICON = { width: 80, height: 100 };
const ICONS_IN_A_ROW = 5;
const ONE_ROW_HEIGHT = 85;

/** The panel that a group's icon unfolds. The prefab has it hidden. */
export class LeftGiftExpandListScript extends ResourceKeepComponent {
  p_layout = bind(Layout);
  /** The layouts that fit the panel around a single row. */
  p_layoutAry = bindAll(Layout);
  p_nothing = bind(Node);
  groupId = '';

  private fullSize?: Size;

  override onLoad(): void {
    this.p_layout.node.on('childrenChanged', this.tellIfEmpty, this);
    this.tellIfEmpty();
  }

  getLyaout(): Layout {
    return this.p_layout;
  }

  addIcon(icon: Node, order = 0): void {
    icon.setSize(ICON.width, ICON.height);
    const count = this.p_layout.node.addChild(icon, order).parent?.children.filter(child => child.isValid).length ?? 0;
    this.p_layout.node.width = Math.min(count, ICONS_IN_A_ROW) * ICON.width;
    this.setLayoutEnabled(count <= ICONS_IN_A_ROW);
    this.checkRedPoint();
    this.p_layout.updateLayout();
  }

  clearIcon(): void {
    this.p_layout.node.destroyAllChildren();
  }

  /** Switched off, they leave the panel at the size that the prefab gave it. */
  setLayoutEnabled(isEnabled: boolean): void {
    for (const layout of this.p_layoutAry) layout.enabled = isEnabled;
    const ground = this.p_layoutAry.at(0)?.node;
    if (!ground) return;
    const { width, height } = (this.fullSize ??= { width: ground.width, height: ground.height });
    ground.setSize(width, isEnabled ? ONE_ROW_HEIGHT : height);
  }

  /** A moment later, to count the icons that are being added now; on the free clock, since the panel is mostly hidden. */
  checkRedPoint(): void {
    clock.setTimeout(() => {
      // The room's own list stands for no group, and no icon shows its state.
      if (!this.isValid || !this.groupId) return;
      const isRed = HallActIconListScript.allIn(this.p_layout.node).some(icon => icon.redPointNode.active);
      events.emit(ConstantVals.NOTIFY_OPERATION_ACTICON_REDPOINT, this.groupId, isRed);
    });
  }

  click(): void {
    this.node.active = false;
  }

  /** The last offer can end while the panel shows it. */
  private tellIfEmpty(): void {
    const { node } = this.p_layout;
    node.active = node.children.some(icon => icon.isValid);
    this.p_nothing.active = !node.active;
  }
}
