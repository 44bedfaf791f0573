/*
 * Shows what a square brought and settles it. onLoad takes the event from the data the view was
 * opened with: a prop is counted into the backpack at once, while a task is shown with its
 * progress and waits for a choice. The player can then commit a finished task, give it up or leave
 * for a room. However the pop-up goes, its destruction tells the board that the move is over.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { _etaskType } from '@game/common/data/diceBoards';
import { ROOM_NAMES as _roomList } from '@game/common/data/rooms';
import { buildProto, CmdCode, type PlayGroundTaskEvent } from '@game/common/proto';
import { bind, bindOptional, events, Label, Node, RichText, Sprite } from '@game/engine';

const { RICHMAN, RICHMANGAMEATTACKTASK, RICHMANGAMENORMALTASK } = ViewConstantVals;
/** The earth god has the picture of another kind. */
const PICTURE_KINDS: Partial<Record<number, number>> = { 97: 88 };

/** What a square brings: a prop found or lost, which needs only the description, or a fishing task. */
export class RichManGameTask extends WebsocketComponent {
  p_infoLb = bind(RichText);
  p_fishSp = bindOptional(Node);
  p_awardLb = bindOptional(Label);
  p_progressLb = bindOptional(Label);
  p_commitBtn = bindOptional(Node);
  p_gotoClick = bindOptional(Node);
  /** Shown for a loss, over the picture of a find. */
  lossNode = bindOptional(Node);

  private eventType: number = _etaskType.no;
  private roomName = '';

  override onLoad(): void {
    const { eventType, resp } = PopDataLayer.of(this, RICHMANGAMEATTACKTASK).data;
    // The board passes a _getFromeCell value, yet it is compared with _etaskType here and in
    // shieldingClick, so the kinds they share need the same numbers in both.
    this.eventType = eventType;
    this.p_infoLb.string = GameUtil.onGetRichText(resp.desc);
    if (this.lossNode) this.lossNode.active = eventType === _etaskType.lost;
    if ('gameRoom' in resp) this.showTask(resp);
    else BackpackManager.addBackPackCountAndRefresh(resp.propId, resp.propCount);
  }

  override onDestroy(): void {
    // The game layer's endMove waits for this to finish the throw. Emitting it on destruction
    // covers each way of closing, so the click handlers need not send it.
    events.emit(ConstantVals.RICHMAN_MOVEEND);
  }

  async commitClick(): Promise<void> {
    const reply = await playTurn(this, request(CmdCode.PLAY_GROUND_COMMIT_TASK, buildProto.PlayGroundCommitTaskResp), {
      present(_awards, { awardId: id, awardCount: count }) {
        BackpackManager.addBackPackCountAndRefresh(id, count);
        GameUtil.onShowAwardLayer([{ id, count }]);
      },
      // After a lost reply the task may be paid. If it is still pending, the overview leads straight back to it.
      onLost() {
        closeViews(RICHMANGAMEATTACKTASK);
        events.emit(ConstantVals.RICHMAN_GOTONEXTLEVEL);
      },
    });
    // Runs only with a reply; after a lost one, onLost has closed the view.
    if (reply) closeViews(RICHMANGAMEATTACKTASK);
  }

  giveClick(): void {
    this.sendLoginMsg(CmdCode.PLAY_GROUND_ABANDON_TASK);
    closeViews(RICHMANGAMEATTACKTASK);
  }

  gotoClick(): void {
    // The player goes straight to the room only if it is known, unlocked and affordable. Otherwise
    // the board closes too, and the hall is sent a click on its classic item.
    const room = GameUtil.getRoomInfoForName(this.roomName);
    if (room && GameUtil.getRoomUnLock(this.roomName) && GameUtil.affordsRoom(this.roomName))
      return LoginManger.sendGameLgin(room.gameServerId, ConstantVals.GAME_TYPE_NORMAL, this.roomName);
    closeViews(RICHMANGAMEATTACKTASK, RICHMAN);
    events.emit(ConstantVals.HALLROOMITEMCLICK, { type: 'classic' });
  }

  shieldingClick(): void {
    if (this.eventType !== _etaskType.task) closeViews(RICHMANGAMENORMALTASK);
  }

  private showTask({ gameRoom, doneCount, needCount, awardId, awardCount, fishType }: PlayGroundTaskEvent): void {
    const rate = PropmultManager.getLabelOrRichTextMult(this.p_infoLb);
    this.roomName = _roomList[gameRoom - 1] ?? '';
    // The rate scales only the text: with 3 of 10 done and a rate of 100 it reads 300/1000, while
    // the buttons below still compare 3 with 10.
    if (this.p_progressLb) this.p_progressLb.string = `${doneCount * rate}/${needCount * rate}`;
    if (this.p_awardLb)
      this.p_awardLb.string = `${BackpackManager.getPropNameForId(awardId)} x${awardCountText(awardId, awardCount)}`;
    if (this.p_commitBtn) this.p_commitBtn.active = doneCount >= needCount;
    if (this.p_gotoClick) this.p_gotoClick.active = doneCount < needCount;
    // Kind 97 loads fish_88; a kind without an entry uses its own number.
    const picture = `/fish/gameButton/gameTask/res/taskFish/fish_${PICTURE_KINDS[fishType] ?? fishType}`;
    void this.loadSpriteFrame(picture, this.p_fishSp?.getComponent(Sprite));
  }
}
