import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { NAMES_BY_MULTIPLE as _roomType } from '@game/common/data/rooms';
import { bind, Component, Node, Prefab } from '@game/engine';
import { SevenDayGiftAwardItemScript } from './SevenDayGiftAwardItemScript';

/** Shows the first day's gift, and takes the newcomer into a room. */
export class SevenDayGiftAwardLayerScript extends Component {
  awardLay = bind(Node);
  awardItemPre = bind(Prefab);

  private _gameRoomId = 0;

  override start(): void {
    const { data } = PopDataLayer.of(this, ViewConstantVals.SEVENDAYGIFTAWARDANI);
    if (!data?.gameRoomID) return;
    this._gameRoomId = data.gameRoomID;
    for (const award of data.awardList)
      this.awardLay.addChild(this.awardItemPre.instantiate()).component(SevenDayGiftAwardItemScript).show(award);
  }

  onClickGoGame(): void {
    const name = _roomType.get(this._gameRoomId)?.charAt(0);
    const room = name && GameUtil.getRoomInfoForName(name);
    if (room) LoginManger.sendGameLgin(room.gameServerId, ConstantVals.GAME_TYPE_NORMAL, name);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
