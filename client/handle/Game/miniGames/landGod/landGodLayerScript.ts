/*
 * Waits for the server to say that the player has caught the fish, lets 4 seconds pass and then
 * opens the card view with the deal. playInView also gets drawUnseen, which can play the same deal
 * to its end without the cards. The begin and end messages go to the handlers for the marker,
 * which TablePlayLayer supplies.
 */
import { SENDSERVERLOG } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { score } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { type Award, buildProto, CmdCode } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { playInView } from '../../playInView';
import { TablePlayLayer } from '../TablePlayLayer';
import { views } from './views';

/** Opens the earth god's cards when his death has been shown. */
export class landGodLayerScript extends TablePlayLayer {
  p_otherNode = bind(Node);
  /** 土地鱼玩法延迟时间, in seconds. */
  p_tLandGodFish = 4;

  protected readonly fishType = FISHNAMETYPE.LANDGOD;
  protected readonly markerPath = '/fish/game/specialPlay/landGod/res/tudi_other';

  protected get markerHolder(): Node {
    return this.p_otherNode;
  }

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.USER_CATCHED_EARTH_GOD_BLESS_FISH, buildProto.UserCatchedEarthGodBlessFishResp, deal => {
      GameUtil.sendServerLog(SENDSERVERLOG.LANDFISHVIEW, '土地玩法开始消息收到');
      void this.play(this.p_tLandGodFish, () => playInView(views.LANDGODFISHVIEW, deal, () => this.drawUnseen()));
    });
    this.listen(CmdCode.EARTH_GOD_BLESS_BEGIN_GAME, null, this.loadMarker);
    this.listen(CmdCode.EARTH_GOD_BLESS_END_GAME, buildProto.EarthGodBlessEndResp, this.otherEnded);
  }

  /** Draws until a card shows zero, which ends the play. */
  private async drawUnseen(): Promise<Award[]> {
    const draw = await this.askGameData(CmdCode.EARTH_GOD_BLESS_DO_DRAW, buildProto.EarthGodBlessOpenCardResp);
    // With multiples of 5, 3 and 0 it asks three times and awards the totalWinScore of the third
    // answer. A missing answer ends the drawing too, with a score of 0.
    return draw?.cardMulti ? this.drawUnseen() : [score(draw?.totalWinScore ?? 0)];
  }
}
