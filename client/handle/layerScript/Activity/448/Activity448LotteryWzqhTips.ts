/*
 * Picks one of three blossoms at random and loads its two pictures into the sprites that
 * FadingNotice fades.
 */
import { random } from '@game/engine';
import { FadingNotice } from './FadingNotice';

const _imgmapping = ['meihua', 'taohua', 'yinghua'].map(name => `fish/activity/448/anim/${name}`);

/** One of three blossoms opens. */
export class Activity448LotteryWzqhTips extends FadingNotice {
  override onLoad(): void {
    super.onLoad();
    const blossom = random.pick(_imgmapping);
    void this.loadSpriteFrame(blossom, this.p_zi);
    // The second picture has the first's name with a 1 added, as in meihua and meihua1.
    void this.loadSpriteFrame(`${blossom}1`, this.p_tu);
  }
}
