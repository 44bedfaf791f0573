import type { Container } from 'pixi.js';
import { Component } from './Component';

/** A component that gives its node a picture; one to a node. Disabled, it hides the picture and not the children. */
export abstract class Drawable<Picture extends Container = Container> extends Component {
  /** Null before the first `showPicture` and after the node is gone. */
  protected picture: Picture | null = null;

  override get enabled(): boolean {
    return super.enabled;
  }

  override set enabled(enabled: boolean) {
    super.enabled = enabled;
    if (this.picture) this.picture.renderable = enabled;
  }

  override onAttach(): void {
    this.node.on('sizeChanged', this.refit, this);
    this.whenDestroyed(() => this.showPicture(null));
  }

  /** Lays the picture over the node's box. Its position, scale, alpha and tint are the node's: use `stretchPicture`. */
  protected abstract fit(picture: Picture): void;

  /** Replaces the picture, and destroys the one before. */
  protected showPicture(picture: Picture | null, tinted = true): void {
    const old = this.picture;
    if (picture === old) return;
    this.picture = picture;
    this.node.setPicture(picture, tinted);
    old?.destroy({ children: true });
    if (picture) picture.renderable = this.enabled;
    this.refit();
  }

  refit(): void {
    if (this.picture) this.fit(this.picture);
  }
}
