/*
 * Draws one entry of the day's best from plain fields, which its owner has to set before it calls
 * draw.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Label, Sprite } from '@game/engine';

/** One of today's best, in the entry view. */
export class ArenaFirstViewRankItem extends ResourceKeepComponent {
  p_nickName = bind(Label);
  p_score = bind(Label);
  p_level = bind(Sprite);
  p_vip = bind(Sprite);
  p_bg = bind(Sprite);

  nickName = '';
  score = 0;
  level = 0;
  vip = 0;

  draw(): void {
    // These nodes are switched on here, so an entry that gets no player, and so is not drawn, is
    // left as it was laid out.
    for (const { node } of [this.p_nickName, this.p_score, this.p_level]) node.active = true;
    this.p_nickName.string = GameUtil.maskName(this.nickName);
    this.p_score.string = `${this.score}`;
    GameUtil.showVip(this, this.p_vip, GameUtil.checkVipLevel(this.vip));
  }
}
