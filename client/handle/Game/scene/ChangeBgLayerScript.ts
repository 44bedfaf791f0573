import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { act, clock, Sprite, type SpriteFrame } from '@game/engine';
import { layers } from '../layers';
import { ORDINARY_SEAS } from './BackgroundLayerScript';

const WAVE = '/fish/game/seawave/seawave';
export const WAVE_SECONDS = 4;

/** The change of scene: a wave sweeps across the room and brings the next sea behind it. */
export class ChangeBgLayerScript extends ResourceKeepComponent {
  private indexFishScene = 1;

  /** `onCrossed` runs while the wave still covers the old sea. Never resolves once the room has gone. */
  async changeScene(onCrossed?: () => unknown): Promise<void> {
    const y = ConstantVals.SCREENHEIGHT / 2;
    const picture = await this.getScene();
    const wave = await this.spawn(WAVE, { at: { x: 2 * ConstantVals.SCREENWIDTH, y } });
    if (wave) {
      if (picture) wave.get('bg', Sprite).spriteFrame = picture;
      MusicManger.playEffectById(Effect.WAVESSOUND);
      wave.run(act.moveTo(WAVE_SECONDS, { x: 0, y }));
    }
    // The server starts the new scene's clock when the wave has crossed, seen or not, and also for a hidden page.
    await clock.sleep(WAVE_SECONDS * 1000);
    if (!this.isValid) return new Promise(() => {});
    if (picture) layers.background()?.changeBg(picture);
    onCrossed?.();
    wave?.destroy();
    this.releaseAssets();
  }

  getScene(): Promise<SpriteFrame | null> {
    return this.loadSpriteFrame(ORDINARY_SEAS[++this.indexFishScene % ORDINARY_SEAS.length]);
  }
}
