import { SpriteFrame } from '../assets/SpriteFrame';
import { Component } from '../core/Component';
import { clamp } from '../core/geometry';
import type { Node } from '../core/Node';
import { bindOptional } from '../prefab/bind';
import { addCover, type Spacing } from './boxes';
import { Sprite } from './Sprite';
import { watch } from './watch';

/** Shows a share by the length of its bar, or by the bar's fill if that sprite has a `fillType`. */
export class ProgressBar extends Component {
  /** By default the child "bar", which is made from `barFrame` if there is none. */
  barSprite = bindOptional(Sprite);
  barFrame = bindOptional(SpriteFrame);
  /** Between the node's edges and a bar made from `barFrame`. */
  padding: Spacing = 0;
  /** The bar grows upwards. */
  vertical = false;
  /** The bar grows from the other end. */
  reverse = false;
  /** Any number; what is drawn stays between 0 and 1. */
  declare progress: number;
  /** The bar's length when it is full; at first the length that it was given. */
  declare totalLength: number;

  private isAssembled = false;

  static {
    watch(this, { progress: 0, totalLength: 0 }, bar => bar.isAssembled && bar.show(bar.share));
  }

  override onBuilt(): void {
    if (this.isAssembled) return;
    this.assemble();
    this.isAssembled = true;
    this.show(this.share);
  }

  override onLoad(): void {
    this.onBuilt();
  }

  protected assemble(): void {
    const { node, barFrame } = this;
    this.barSprite ??= node.child('bar')?.getComponent(Sprite) ?? null;
    if (!this.barSprite && barFrame) {
      this.barSprite = addCover(node, 'bar', this.padding).addComponent(Sprite, { spriteFrame: barFrame });
      this.barSprite.node.zIndex = -1;
    }
    const bar = this.barSprite;
    if (!bar || bar.fillType) return;
    this.totalLength ||= this.vertical ? bar.node.height : bar.node.width;
    this.anchorAtStart(bar.node);
  }

  protected show(share: number): void {
    const bar = this.barSprite;
    if (bar?.fillType) bar.fillRange = this.reverse ? -share : share;
    else if (bar) bar.node[this.vertical ? 'height' : 'width'] = this.totalLength * share;
  }

  private get share(): number {
    return clamp(this.progress, 0, 1) || 0;
  }

  private anchorAtStart(bar: Node): void {
    const start = this.reverse ? 1 : 0;
    const [x, y] = this.vertical ? [bar.anchorX, start] : [start, bar.anchorY];
    bar.position = bar.toParent({ x: (x - bar.anchorX) * bar.width, y: (y - bar.anchorY) * bar.height });
    bar.setAnchor(x, y);
  }
}
