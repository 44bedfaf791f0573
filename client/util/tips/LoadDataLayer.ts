import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { act, bind, events, Node, Sprite } from '@game/engine';

export const CLOSE_WAIT_LAYERS = 'closeLoadDataLayer';
export const SPIN = act.forever(act.rotateBy(2, 360));

export const LONGEST_WAIT_SECONDS = 10;
/** Most replies come so soon that the layer would only flicker. */
const SHOW = act.fadeIn(0.15);
const APPEAR = act.sequence(act.delay(0.25), SHOW);

/** The spinner that blocks the screen while a feature waits for a reply. */
export class LoadDataLayer extends ResourceKeepComponent {
  maskNode = bind(Node);
  p_loading = bind(Sprite);

  /** Only whoever has opened it closes it, or a lost line. */
  isHeld = false;
  onTimeout = () => {};

  override onLoad(): void {
    const close = () => this.node.destroy();
    events.on(this.isHeld ? ConstantVals.RECONNECT_RUN : CLOSE_WAIT_LAYERS, close, this);
    this.scheduleOnce(() => {
      close();
      this.onTimeout();
    }, LONGEST_WAIT_SECONDS);
    this.p_loading.node.run(SPIN);
    this.node.opacity = 0;
    this.node.run(APPEAR);
    this.node.on('touchStartCapture', this.showAtOnce, this);
  }

  /** Whoever presses what lies beneath is told that it has to wait. */
  private showAtOnce(): void {
    this.node.stopAllActions();
    this.node.run(SHOW);
  }
}
