/*
 * Fills one row of the rank with a shortened name, a score and either a medal or the place's
 * number.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma } from '@game/client/util/math/amounts';
import type { PlanterRank } from '@game/common/proto';
import { bind, Component, Label, Sprite, type SpriteFrame } from '@game/engine';

/** One of the six places beside the field. */
export class QinLaoZhiFuRankItemScript extends Component {
  lb_rank_no = bind(Label);
  lb_name = bind(Label);
  lb_score = bind(Label);
  spr_rank_no = bind(Sprite);

  show({ rank, nickname, score }: PlanterRank, medal?: SpriteFrame): void {
    // Without a medal the frame is cleared, so a reused row drops the one it had and shows its
    // number again.
    this.spr_rank_no.spriteFrame = medal ?? null;
    this.lb_rank_no.node.active = !medal;
    this.lb_rank_no.string = `${rank}`;
    this.lb_name.string = GameUtil.maskName(nickname);
    this.lb_score.string = addComma(score);
  }
}
