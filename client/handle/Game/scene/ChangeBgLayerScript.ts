import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { act, clock, type Node, Prefab, Sprite, type SpriteFrame } from '@game/engine';
import { layers } from '../layers';
import { ORDINARY_SEAS } from './BackgroundLayerScript';

const WAVE = '/fish/game/seawave/seawave';
export const WAVE_SECONDS = 4;

/** The change of scene: a wave sweeps across the room and brings the next sea behind it. */
export class ChangeBgLayerScript extends ResourceKeepComponent {
  private indexFishScene = 1;

  /**
   * `onCrossed` runs while the wave still covers the old sea. The server starts the new scene's clock when the wave has
   * crossed, seen or not, and also for a hidden page. Never resolves once the room has gone.
   */
  async changeScene(onCrossed?: () => unknown): Promise<void> {
    const crossesAt = clock.elapsed() + WAVE_SECONDS * 1000;
    const picture = this.getScene();
    const wave = this.sendWave(picture, crossesAt);
    await clock.sleep(WAVE_SECONDS * 1000);
    if (!this.isValid) return new Promise(() => {});
    onCrossed?.();
    const sea = await picture;
    if (sea && this.isValid) layers.background()?.changeBg(sea);
    (await wave)?.destroy();
    this.releaseAssets();
  }

  /** One whose picture comes late runs the faster. */
  private async sendWave(picture: Promise<SpriteFrame | null>, crossesAt: number): Promise<Node | null> {
    const y = ConstantVals.SCREENHEIGHT / 2;
    await this.load(WAVE, Prefab);
    const secondsLeft = (crossesAt - clock.elapsed()) / 1000;
    const wave = secondsLeft > 0 ? await this.spawn(WAVE, { at: { x: 2 * ConstantVals.SCREENWIDTH, y } }) : null;
    if (!wave) return null;
    void wave.get('bg', Sprite).showWhenLoaded(picture);
    MusicManger.playEffectById(Effect.WAVESSOUND);
    wave.run(act.moveTo(secondsLeft, { x: 0, y }));
    return wave;
  }

  getScene(): Promise<SpriteFrame | null> {
    return this.loadSpriteFrame(ORDINARY_SEAS[++this.indexFishScene % ORDINARY_SEAS.length]);
  }
}
