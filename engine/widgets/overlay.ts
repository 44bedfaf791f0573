import { DESIGN } from '../core/geometry';
import type { Node } from '../core/Node';

/** Lays elements of the page over the stage, for what only a browser can do: typing, and showing web pages. */
class Overlay {
  /** The element that lies over the stage; null where there is no page. */
  stage: HTMLElement | null = null;

  /** A new element over the stage. */
  add<Tag extends keyof HTMLElementTagNameMap>(tag: Tag): HTMLElementTagNameMap[Tag] | null {
    if (!this.stage) return null;
    const element = document.createElement(tag);
    element.style.cssText =
      'position: absolute; box-sizing: border-box; transform-origin: 0 0; margin: 0; padding: 0; border: 0; outline: 0; background: none';
    this.stage.after(element);
    return element;
  }

  /** Makes the element cover the node. Inside it, one CSS pixel is one of the node's units. */
  place(element: HTMLElement, node: Node): void {
    if (!this.stage) return;
    const { offsetLeft, offsetTop, offsetWidth } = this.stage;
    const scale = offsetWidth / DESIGN.width;
    const { x, y, width, height } = node.worldBox;
    Object.assign(element.style, {
      left: `${offsetLeft + x * scale}px`,
      top: `${offsetTop + (DESIGN.height - y - height) * scale}px`,
      width: `${node.width}px`,
      height: `${node.height}px`,
      transform: `scale(${(scale * width) / node.width}, ${(scale * height) / node.height})`,
    });
  }
}

export const overlay = new Overlay();
