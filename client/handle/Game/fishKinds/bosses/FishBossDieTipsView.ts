/*
 * Shows the nickname and fish picture from the view's data, plays the first child's animation once
 * and then closes the view.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Animation, bind, Label, Sprite } from '@game/engine';
import { views } from '../views';

/** Tells the room who has killed a boss. */
export class FishBossDieTipsView extends ResourceKeepComponent {
  p_name = bind(Label);
  p_fishSp = bind(Sprite);

  override async onLoad(): Promise<void> {
    const view = PopDataLayer.of(this, views.FISHBOSSDIETIPSVIEW);
    this.p_name.string = view.data.nickName;
    // The picture is not awaited, so the animation starts without it if it loads slowly.
    void this.loadSpriteFrame(`fish/texiao/prizejinfish/bossfish${view.data.fishType}pic`, this.p_fishSp);
    await this.node.children[0].component(Animation).perform();
    view.close();
  }
}
