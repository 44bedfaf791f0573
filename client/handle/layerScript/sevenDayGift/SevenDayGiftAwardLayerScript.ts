/*
 * Lists the awards passed in by the claim and offers a button into a game room. The room's id is
 * kept from the opening data and turned into a name only on the click.
 */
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
    // Without a room id the method stops here, so the awards aren't listed either and the stored
    // id stays 0.
    if (!data?.gameRoomID) return;
    this._gameRoomId = data.gameRoomID;
    for (const award of data.awardList)
      this.awardLay.addChild(this.awardItemPre.instantiate()).component(SevenDayGiftAwardItemScript).show(award);
  }

  onClickGoGame(): void {
    GameUtil.goToGameRoomByName(_roomType.get(this._gameRoomId) ?? '');
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
