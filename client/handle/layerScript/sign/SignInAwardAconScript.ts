/*
 * Fills in one award's picture and caption and starts the node's first clip, when its spawner
 * calls show.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import type { Award } from '@game/common/proto';
import { Animation, bind, Label, Sprite } from '@game/engine';
import { shownCount } from '../Activity/awardText';

/** The award of a sign-in, as it pops up. */
export class SignInAwardAconScript extends ResourceKeepComponent {
  icon = bind(Sprite);
  caption = bind(Label);

  show(award: Award): void {
    // Nobody waits for the picture, so the caption and the animation don't depend on how soon it
    // arrives.
    void BackpackManager.setSpriteFrameForItemId(this, award.id, this.icon);
    this.caption.string = `${BackpackManager.getPropNameForId(award.id)}×${shownCount(award)}`;
    this.node.component(Animation).play(0);
  }
}
