/*
 * Holds a picture still for half a second, then lifts it while it fades, and destroys the
 * component's own node after one second in all.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { act, bind, Sprite } from '@game/engine';

const SECONDS = 0.5;
/**
 * Both parts last equally long, so the picture is gone just as it has risen by 100.
 */
const RISE = act.parallel(act.moveBy(SECONDS, { x: 0, y: 100 }), act.fadeOut(SECONDS));

/** The blessing that floats up from the map. */
export class ZhuFuTipScript323 extends ResourceKeepComponent {
  spr_zhufu = bind(Sprite);

  override start(): void {
    this.spr_zhufu.node.run(
      act.sequence(
        act.delay(SECONDS),
        RISE,
        act.call(() => this.node.destroy()),
      ),
    );
  }
}
