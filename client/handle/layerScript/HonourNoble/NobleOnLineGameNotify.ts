/*
 * Plays the head, the skeleton animation and the unfolding together, then folds the view away. The
 * promise ends after the fold, and only then does NobleBanner destroy the node.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import type { NobleNoticeRes } from '@game/common/proto';
import { act, bind, Node, Skeleton, Sprite } from '@game/engine';
import { NobleBanner } from './NobleBanner';

const UNFOLD_SECONDS = 0.4;
const SHOWN_SECONDS = 3.5;

/** The grand banner, with the noble's head. */
export class NobleOnLineGameNotify extends NobleBanner {
  headImage = bind(Node);
  bg = bind(Node);
  view = bind(Node);

  protected async play({ headImage }: NobleNoticeRes): Promise<void> {
    GameUtil.newLoadHead(this, this.headImage.component(Sprite), headImage || 0);
    this.bg.component(Skeleton).setAnimation(0, 'animation', false);
    this.view.run(act.scaleTo(UNFOLD_SECONDS, 1));
    // The unfolding isn't awaited, so its 0.4 seconds count towards these 3.5.
    await this.wait(SHOWN_SECONDS);
    await this.view.perform(act.tween(UNFOLD_SECONDS, () => share => (this.view.scaleX = 1 - share)));
  }
}
