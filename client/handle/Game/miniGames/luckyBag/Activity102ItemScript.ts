/*
 * Lets one item sink from a random place at the top and removes it at the bottom or when it is
 * touched. Quality and speed are read once, in onLoad, so later changes to them have no effect.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { rnd } from '@game/client/util/math/draws';
import { act, bind, log, Sprite } from '@game/engine';

const START_Y = 690;
const END_Y = -40;
const GLOWING = 2;

/** A bag of beans or a prop, sinking in its bubble. It is told what it holds before it loads. */
export class Activity102ItemScript extends ResourceKeepComponent {
  fuDaiSp = bind(Sprite);
  lightSp = bind(Sprite);
  p_circleSp = bind(Sprite);

  itemId = 0;
  itemCount = 0;
  itemType = 0;
  /** Units a second. */
  speedSeconds = 0;
  quality = 0;

  override onLoad(): void {
    this.p_circleSp.node.active = this.quality > GLOWING;
    // A quality of 2 gets the turning light, 3 and above the circle, and anything lower neither.
    this.lightSp.node.active = this.quality === GLOWING;
    this.lightSp.node.run(act.forever(act.rotateBy(3.5, 360)));
    const x = rnd(50, 1086);
    this.node.position = { x, y: START_Y };
    this.node.run(act.sequence(act.moveTo((START_Y + END_Y) / this.speedSeconds, { x, y: END_Y }), act.destroySelf()));
  }

  /**
   * Only lucky score counts here; a prop gives 0.
   */
  getEatSocre(): number {
    return this.itemId === ConstantVals.PROPDATA_LUCKYSCORE ? this.itemCount : 0;
  }

  onCollisionEnter(): void {
    log.info('onCollisionEnter');
    this.node.destroy();
  }
}
