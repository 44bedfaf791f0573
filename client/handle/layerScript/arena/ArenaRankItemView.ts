/*
 * Draws one row of the day's board when it loads, with a medal picture for the leading ranks and a
 * number for the others.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Label, Sprite } from '@game/engine';

/**
 * The last rank that has a medal picture: rank 3 loads icon_3 and hides the number, while rank 4
 * shows its number and no medal.
 */
const LAST_MEDAL = 3;

/** A row of the day's board. Its figures are set before it is added. */
export class ArenaRankItemView extends ResourceKeepComponent {
  p_myRank = bind(Label);
  p_myRankSp = bind(Sprite);
  p_myVip = bind(Sprite);
  p_myNickName = bind(Label);
  p_myPlayerNumber = bind(Label);
  p_myMaxScore = bind(Label);

  /**
   * These fields are read once, in onLoad. Changing them on a row that is already shown does not
   * redraw it.
   */
  rank = -1;
  vip = 0;
  nickName = '';
  playerNumber = 0;
  maxScore = 0;

  override onLoad(): void {
    const hasMedal = this.rank <= LAST_MEDAL;
    this.p_myRankSp.node.active = hasMedal;
    this.p_myRank.node.active = !hasMedal;
    if (hasMedal) void this.loadSpriteFrame(`/fish/arena/indexRes/icon_${this.rank}`, this.p_myRankSp);
    void this.loadSpriteFrame(GameUtil.vipBadge(this.vip), this.p_myVip);
    this.p_myRank.string = `${this.rank}`;
    this.p_myNickName.string = GameUtil.maskName(this.nickName);
    this.p_myPlayerNumber.string = `${this.playerNumber}`;
    this.p_myMaxScore.string = `${this.maxScore}`;
  }
}
