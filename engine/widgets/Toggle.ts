import { SpriteFrame } from '../assets/SpriteFrame';
import { Node } from '../core/Node';
import { bindOptional } from '../prefab/bind';
import type { Handler } from '../prefab/Handler';
import { Button, type ClickEvent } from './Button';
import { Sprite } from './Sprite';
import { ToggleGroup } from './ToggleGroup';
import { watch } from './watch';

/** A button that is checked or not. */
export class Toggle extends Button {
  /** Shown while it is checked. By default the child "checkmark", which is made from `checkFrame` if there is none. */
  checkMark = bindOptional(Node);
  checkFrame = bindOptional(SpriteFrame);
  /** Called with (toggle, custom data) when a click changed it. */
  checkEvents: Handler[] = [];
  /** Writing it calls no handler. */
  declare isChecked: boolean;

  static {
    watch(this, { isChecked: false }, toggle => toggle.showCheck());
  }

  set onToggle(handler: Handler) {
    this.checkEvents = [handler];
  }

  override onBuilt(): void {
    this.checkMark ??= this.node.child('checkmark');
    if (!this.checkMark && this.checkFrame) {
      this.checkMark = this.node.addChild(new Node('checkmark'));
      this.checkMark.addComponent(Sprite, { spriteFrame: this.checkFrame });
    }
    this.showCheck();
  }

  override onLoad(): void {
    this.onBuilt();
  }

  protected override respond(event: ClickEvent): void {
    if (!this.isChecked || this.group?.allowSwitchOff !== false) {
      this.isChecked = !this.isChecked;
      for (const handler of this.checkEvents.slice()) handler.emit(this);
      this.node.emit('toggle', this);
    }
    super.respond(event);
  }

  private get group(): ToggleGroup | null {
    return this.node.parent?.getComponent(ToggleGroup) ?? null;
  }

  private showCheck(): void {
    if (this.checkMark) this.checkMark.active = this.isChecked;
    if (!this.isChecked) return;
    for (const sibling of this.group?.node.children ?? []) {
      const other = sibling.getComponent(Toggle);
      if (other && other !== this) other.isChecked = false;
    }
  }
}
