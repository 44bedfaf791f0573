/*
 * Shows a popup with advice on another room and takes the player there on request. The popup's
 * data brings both the text, which is formatted once in onLoad, and the room's name, which is
 * looked up only when the player agrees. Either answer closes the popup, so a name that matches no
 * room leaves just a brief tip.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { MessageUtil } from '@game/client/mesgutil/MessageUtil';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { briefTip } from '@game/client/util/tips/briefTip';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { parseJson } from '@game/common/parseJson';
import type { RoomRecommendAlertMsg } from '@game/common/proto';
import { bind, RichText } from '@game/engine';

const NOT_OPEN = '房间尚未开启,请稍后重试!';

/** The server's advice to move to a higher room. */
export class SeniorRoomTipsView extends WebsocketComponent {
  p_label = bind(RichText);

  private get _data(): RoomRecommendAlertMsg {
    return PopDataLayer.of(this, ViewConstantVals.SENIORROOMTIPSVIEW).data;
  }

  override onLoad(): void {
    const lines = parseJson<unknown>(this._data.tips);
    // The tips are a JSON array with one entry per line. Any other parsed value gives an empty
    // list and so no paragraphs.
    const paragraphs = Array.isArray(lines) ? lines.map(line => `${line}<br/><br/>`) : [];
    this.p_label.string = GameUtil.onGetRichText(paragraphs.join(''));
    this.listen(MessageUtil.CLOSECODE, null, () => briefTip(NOT_OPEN));
  }

  okClick(): void {
    const room = GameUtil.getRoomInfoForName(this._data.newRoomName);
    if (room) LoginManger.sendGameLgin(room.gameServerId, ConstantVals.GAME_TYPE_NORMAL);
    else briefTip(NOT_OPEN);
    this.closeClick();
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }
}
