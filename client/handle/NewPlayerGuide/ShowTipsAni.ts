import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, RichText } from '@game/engine';

/** On the frame of a guide's text. */
export class ShowTipsAni extends ResourceKeepComponent {
  tipsLab = bind(RichText);

  /** Shows the frame's parts and, unless a height is given, makes room for the text. */
  onSetNodeTrue(height?: number | null, text = ''): void {
    for (const child of this.node.children) child.active = true;
    if (text) this.node.height = height || (text.split('\n').length === 3 ? 130 : 100);
  }
}
