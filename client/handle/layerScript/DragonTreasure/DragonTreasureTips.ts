/*
 * Shows the room and the number of draws the view was opened with, and lets the player either give
 * the draws up, which tells the server, or go to that room.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { bind, Component, Label } from '@game/engine';

/** Reminds the player that free draws wait in a room. */
export class DragonTreasureTips extends Component {
  roomNameLab = bind(Label);
  cntLab = bind(Label);

  override start(): void {
    const { roomName, cnt } = PopDataLayer.of(this, ViewConstantVals.DRAGONTREASURETIPS).data;
    this.roomNameLab.string = roomName;
    this.cntLab.string = `${cnt}`;
  }

  onClickGiveUp(): void {
    ask(CmdCode.DUO_BAO_QUIT);
    PopDataLayer.of(this).close();
  }

  onClickGo(): void {
    GameUtil.globalDataInfo.hallSelectModelName = 'classic';
    // The label also serves as the store of the room's name, so its text has to stay the bare
    // name.
    GameUtil.goToGameRoomByName(this.roomNameLab.string);
  }
}
