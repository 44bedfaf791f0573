import { SENDSERVERLOG } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Node } from '@game/engine';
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
      void this.play(this.p_tLandGodFish, () => PopLayerManger.popView(views.LANDGODFISHVIEW, deal));
    });
    this.listen(CmdCode.EARTH_GOD_BLESS_BEGIN_GAME, null, this.loadMarker);
    this.listen(CmdCode.EARTH_GOD_BLESS_END_GAME, buildProto.EarthGodBlessEndResp, this.otherEnded);
  }
}
