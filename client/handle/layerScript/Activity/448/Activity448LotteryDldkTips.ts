/*
 * Plays the up-floor sound and loads the hero picture named by the data the popup was opened with,
 * while the fading and closing come from FadingNotice.
 */
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Sprite } from '@game/engine';
import { Activity448Config } from './Activity448Data';
import { FadingNotice } from './FadingNotice';

/** The hero goes up a floor. */
export class Activity448LotteryDldkTips extends FadingNotice {
  p_hero = bind(Sprite);

  override onLoad(): void {
    super.onLoad();
    MusicManger.playEffectById(Effect.ACTIVITY_448_UPFLOOR);
    // The icon is only a file name; whoever opens the view must pass it in the popup's data.
    const { icon } = PopDataLayer.of(this, Activity448Config.SubView.DLDKNIMTIPS).data;
    void this.loadSpriteFrame(`fish/activity/448/anim/${icon}`, this.p_hero);
  }
}
