import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, log } from '@game/engine';

/** Plays a net's opening, which lies on its node or on that node's first child. */
export class NetScript extends ResourceKeepComponent {
  init(onFinished: () => void): void {
    const animation = this.node.getComponent(Animation) ?? this.node.children[0]?.getComponent(Animation);
    if (!animation) return log.warn('netScript getAnimation null');
    animation.setCompleteListener(onFinished);
    animation.play();
    this.node.active = true;
  }
}
