/*
 * Writes a prize's threshold, amount and icon into one marker. The arena view uses it for the
 * markers along the bar and for the copy that flies to the player.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import type * as Proto from '@game/common/proto';
import { bind, Label, Sprite } from '@game/engine';

/** A prize's marker on the arena's bar. */
export class ArenaGameAwardView extends ResourceKeepComponent {
  p_game_zhizhen = bind(Sprite);
  p_needScore = bind(Label);
  p_awardCount = bind(Label);
  p_awardImg = bind(Sprite);

  show({ integral, itmeId, count }: Proto.ArenaPrize): void {
    this.p_needScore.string = `${integral}`;
    this.p_awardCount.string = `x${count}`;
    // The icon loads on its own, so the marker can be visible with its texts before the picture is
    // there.
    void BackpackManager.setSpriteFrameForItemId(this, itmeId, this.p_awardImg);
  }
}
