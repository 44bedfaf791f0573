import { CannonExtraMessage } from '@game/client/handle/Game/cannonExtra/CannonExtraMessage';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { DESIGN } from '@game/engine';

/** Holds the offer and the view of the private boss instance, which count from the room's middle. */
export const BossInstanceLayer = () => (
  <node name="cannonExtra" at={[DESIGN.width / 2, DESIGN.height / 2]}>
    <CannonExtraMessage
      gameButtonLayer="../overlay/gameBtnLayer"
      turntableLayer="../turnTabletLayer"
      skillLayer="../skillLayer"
      otherNodeLayer={[
        '../gameNotifyLayer',
        '../gameChatLayer',
        '../catchPlays',
        '../overlay/newsLayer',
        '../overlay/newsBanners',
        '../overlay/recordClipLayer',
      ]}
      rockNode="../RockerLayer"
      exitRoomBtn="../exitRoom"
      otherPlayerCannonNode={[`../cannonLayer/${ConstantVals.TOP}`, '../cannonLayer/vacancy']}
      specialplayNode="../SpecialPlayNode"
    />
  </node>
);
