import { LONGEST_WAIT_SECONDS } from '@game/client/net/longestWait';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { act, bind, events, Node, Sprite } from '@game/engine';

export const CLOSE_WAIT_LAYERS = 'closeLoadDataLayer';
export const SPIN = act.forever(act.rotateBy(2, 360));

const APPEARS_AFTER_SECONDS = 0.25;
const SHOW = act.fadeIn(0.15);

/**
 * Shows a layer late that blocks the screen at once, since most waits are so short that it would only flicker. A player
 * who presses what lies beneath is shown at once that he has to wait.
 */
export function appearLate(layer: Node, seconds: number): void {
  layer.opacity = 0;
  layer.run(act.sequence(act.delay(seconds), SHOW));
  layer.on('touchStartCapture', () => {
    layer.stopAllActions();
    layer.run(SHOW);
  });
}

/** The spinner that blocks the screen while a feature waits for a reply. */
export class LoadDataLayer extends ResourceKeepComponent {
  maskNode = bind(Node);
  p_loading = bind(Sprite);

  /** Only the code that has opened it closes it, the player by a key, or a lost line. */
  isHeld = false;

  override onLoad(): void {
    const close = () => this.node.destroy();
    events.on(CLOSE_WAIT_LAYERS, byPlayer => (byPlayer || !this.isHeld) && close(), this);
    if (this.isHeld) events.on(ConstantVals.RECONNECT_RUN, close, this);
    this.scheduleOnce(close, LONGEST_WAIT_SECONDS);
    this.p_loading.node.run(SPIN);
    appearLate(this.node, APPEARS_AFTER_SECONDS);
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    [CLOSE_WAIT_LAYERS]: [byPlayer: boolean];
  }
}
