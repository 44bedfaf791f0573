/*
 * Shows what a missile or a chain has won. Both views read their data in `onLoad`, scale the
 * scores for display, and leave the picture, the animation and the closing to the shared
 * `present`. The chain view also rolls its score label.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { playLabelRolling } from '@game/client/util/Components/animation/labelCounts';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Animation, bind, Label, Sprite } from '@game/engine';
import { views } from '../skill/views';

const AWARD_PICTURE = '/UI1/bullet_reward/img/daodan/daodan_';

/**
 * Takes strings too, and applies the display rate: a score of "200" at a rate of 10 shows as 2000.
 */
const shown = (score: number | string) => Number(score) * PropmultManager.MultRate;

/** Shows the missile, and closes when its animation has played. */
abstract class MissileShow extends ResourceKeepComponent {
  p_anim = bind(Animation);

  protected async present(icon: Sprite, skillId: number): Promise<void> {
    // Not awaited, so a slow picture does not hold up the animation or the closing.
    void this.loadSpriteFrame(AWARD_PICTURE + skillId, icon);
    await this.p_anim.perform();
    // The view may have been destroyed while the animation played.
    if (this.isValid) PopDataLayer.of(this).close();
  }
}

/** What one missile won. */
export class MissileAwardView extends MissileShow {
  icon = bind(Sprite);
  score = bind(Label);

  override onLoad(): void {
    const { score, skillId } = PopDataLayer.of(this, views.MISSILEANIMAWARDVIEW).data;
    this.score.string = String(shown(score));
    void this.present(this.icon, skillId);
  }
}

/** What a chain won: the total counts up, then the profit joins it. */
export class MissileContinueAwardView extends MissileShow {
  p_icon = bind(Sprite);
  p_score = bind(Label);
  p_addScore = bind(Label);

  private _totalBombScore = 0;
  private _profitScore = 0;

  override onLoad(): void {
    const { totalBombScore, profitScore, skillId } = PopDataLayer.of(this, views.MISSILECONTINUEANIMAWARDVIEW).data;
    this._totalBombScore = shown(totalBombScore);
    this._profitScore = shown(profitScore);
    this.p_addScore.string = `+${this._profitScore}`;
    // The chain's id goes through a conversion first, while `MissileAwardView` passes its id on
    // directly.
    void this.present(this.p_icon, GameUtil.getMissileSkillId(skillId));
    playLabelRolling(this.p_score, 0, this._totalBombScore, 0.5);
  }

  callBack(): void {
    playLabelRolling(this.p_score, this._totalBombScore, this._profitScore, 0.2);
  }
}
