import { SpriteFrame } from '../assets/SpriteFrame';
import { Component } from '../core/Component';
import { Node } from '../core/Node';
import { bindOptional } from '../prefab/bind';
import { Sprite } from './Sprite';

const DIM_OPACITY = 110;

/** One dot for each page of a page view; the current page's is bright. */
export class PageIndicator extends Component {
  spriteFrame = bindOptional(SpriteFrame);
  /** A picture of its own for the current page's dot. The others are not dimmed then. */
  currentFrame = bindOptional(SpriteFrame);
  dotSize = 12;
  gap = 8;

  show(count: number, current: number): void {
    const dots = this.node.children.filter(dot => dot.isValid);
    for (const dot of dots.splice(count)) dot.destroy();
    while (dots.length < count) dots.push(this.addDot());
    dots.forEach((dot, i) => {
      dot.x = (i - (count - 1) / 2) * (this.dotSize + this.gap);
      dot.opacity = i === current || this.currentFrame ? 255 : DIM_OPACITY;
      dot.component(Sprite).spriteFrame = (i === current && this.currentFrame) || this.spriteFrame;
    });
  }

  private addDot(): Node {
    const dot = new Node('dot');
    dot.setSize(this.dotSize, this.dotSize);
    dot.addComponent(Sprite, { spriteFrame: this.spriteFrame });
    return this.node.addChild(dot);
  }
}
