/*
 * Shows a board with the room's name and the minutes left when the server pushes the remaining
 * time. The push carries no name that is used here, so the name is remembered from the fishing
 * info messages.
 */
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { buildProto, CmdCode, type LabourUnionFishingLeftTime } from '@game/common/proto';
import { bind, Node, RichText } from '@game/engine';
import { asTyped, colored } from '../texts';

/** Announces that the fishery will soon close. */
export class clubFisheriesTipBoardView extends WebsocketComponent {
  board = bind(Node);
  p_title = bind(RichText);
  p_content = bind(RichText);

  private _roomName = '';

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_GET_FISHING_INFO, buildProto.LabourUnionFishingInfoResp, info => {
      // The first name that is not empty is kept; later info messages do not replace it.
      this._roomName ||= info.gameRoomName;
    });
    this.listen(CmdCode.LABOUR_UNION_PUSH_FISHING_LEFT_TIME, buildProto.LabourUnionFishingLeftTime, this.announce);
  }

  close(): void {
    this.board.active = false;
  }

  private announce({ leftMinutes }: LabourUnionFishingLeftTime): void {
    this.p_title.string = colored('#FFEFC8', `《${asTyped(this._roomName)}》`);
    // With 5 minutes left the text reads 将在5分钟后关闭, the middle part in yellow.
    countMinutes(this.p_content, leftMinutes, left => `将在${colored('#ffff00', `${left}分钟后`)}关闭`);
    this.board.active = true;
  }
}
