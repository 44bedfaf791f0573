import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { seasonLook } from '@game/common/data/seasons';
import { events, Sprite } from '@game/engine';

/** Gives its node's sprite a picture of the running season, and of the next one when that begins. */
export class SeasonPicture extends ResourceKeepComponent {
  /** Its path in the season's look. */
  picture = '';

  override onLoad(): void {
    events.on(ConstantVals.SEASON_NOTIFYROOMREFRESHINFO, this.show, this);
    this.show();
  }

  private show(): void {
    const { seasonResp } = GameUtil.globalDataInfo;
    if (seasonResp)
      void this.loadSpriteFrame(`${seasonLook(seasonResp.seasonId)}/${this.picture}`, this.node.component(Sprite));
  }
}
