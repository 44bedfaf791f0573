/*
 * Plays one bomb of a chain. `startAnim` stores the score before it starts the clips, because
 * `bomAnimCallBack`, called from the animation, sends it on at the explosion.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { Animation, bind, events, Particles, type Point, Sprite } from '@game/engine';

/** One bomb of a chain: it falls, explodes, and sends its coins to the seat. */
export class MissileBomView extends ResourceKeepComponent {
  /** The fall, with the explosion's call. */
  p_callAnim = bind(Animation);
  p_anim = bind(Animation);
  p_bomSp = bind(Sprite);

  /**
   * Set by the launcher before `startAnim`; it runs after the main clip and returns the bomb to
   * the pool.
   */
  callBack?: () => unknown;
  private coins?: [score: number, at: Point, chairId: number];

  async startAnim(score: number, at: Point, chairId: number): Promise<void> {
    this.coins = [score, at, chairId];
    this.p_callAnim.play();
    await this.p_anim.perform();
    this.callBack?.();
  }

  bomAnimCallBack(): void {
    MusicManger.playEffectById(Effect.BOMB2);
    for (const spray of this.node.getComponentsInChildren(Particles)) spray.restart();
    // Without a `startAnim` there is no score to send, and the explosion is mere show.
    if (this.coins) events.emit(ConstantVals.NOTIFY_SHOW_BOMCOINEFFECT, ...this.coins);
  }
}
