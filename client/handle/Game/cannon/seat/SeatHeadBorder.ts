/*
 * Draws a seat's head border from the enter-room data, then redraws it when the server reports a
 * change. For the own seat it also opens the box of borders. createBorderBoxBtn has to run first:
 * it subscribes to the server's messages and requests the state without which toggleBox does
 * nothing.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { buildProto, CmdCode, type HeadBorderEqChangeResp, type HeadBorderRp } from '@game/common/proto';
import { Button, Handler, type Node, scenes } from '@game/engine';
import type { CannonNew1 } from '../CannonNew1';

const RED_POINT = 'CANNONHEADBORDER';
const BORDER_SCALE = 0.53;

/** The border round the player's head, and the box in which the own one is chosen. */
export class SeatHeadBorder {
  private _headBorderBox: Node | null = null;
  private _headBorderData: HeadBorderRp | null = null;

  constructor(private readonly seat: CannonNew1) {}

  createBorderBoxBtn(): void {
    const { seat } = this;
    const { headBorderId: id = 0, headBorderStage: stage = 1 } = seat.enterRoomResp.gameserver ?? {};
    if (!seat.bIsTop) {
      seat.headBorderSprite[0].node.getOrAddComponent(Button).onClick = Handler.of(seat, 'onClickHeadBorder');
      // The box may hang under the canvas content, so the seat's end would not take it along.
      seat.whenDestroyed(() => this._headBorderBox?.destroy());
    }
    seat.listen(CmdCode.HEAD_BORDER_CHANGE, buildProto.HeadBorderEqChangeResp, change => this.changeBorder(change));
    seat.listen(CmdCode.HEAD_BORDER_GAME_RP, buildProto.HeadBorderRp, state => {
      this._headBorderData = state;
      RedPointManager.setNodeVisibleByKey(RED_POINT, Boolean(state.rp[0]));
    });
    // After a lost line the seat is built anew, and has to ask again.
    if (!seat.bIsTop) seat.sendGameMsg(CmdCode.HEAD_BORDER_GAME_RP);
    this.show({ id, stage });
  }

  async toggleBox(): Promise<void> {
    const box = this._headBorderBox;
    // Until the state has arrived, or while it says closed, a press has no effect.
    if (!this._headBorderData?.open) return;
    if (!box?.isValid) return this.openBox();
    box.active = !box.active;
    if (box.active) RedPointManager.setNodeVisibleByKey(RED_POINT, false);
  }

  /** The box's prefab places it from the seat, but it lies among the views. */
  private async openBox(): Promise<void> {
    const { seat } = this;
    const parent = scenes.canvas?.child('content') ?? seat.node;
    const box = await seat.spawn('/fish/cannon/headBorderBox', {
      parent,
      sameName: 'keep',
      // The fresh position is read as relative to the seat, so it goes through world space into
      // the parent's.
      setup: fresh => (fresh.position = parent.fromWorld(seat.node.toWorld(fresh.position))),
    });
    this._headBorderBox = box ?? this._headBorderBox;
  }

  private changeBorder({ borderId: id, stage, userId }: HeadBorderEqChangeResp): void {
    const isOwn = userId === GameUtil.userInfo.dwUserID;
    if (isOwn) GameUtil.userInfo.headIconBorder = { id, stage };
    // An own change (true) passes at the bottom seat (false) and stops at the top one (true);
    // another player's does the reverse.
    if (isOwn !== this.seat.bIsTop) this.show({ id, stage });
  }

  private show(border: { id: number; stage: number }): void {
    GameUtil.setHeadBorder(this.seat, this.seat.headBorderSprite[this.seat.side], BORDER_SCALE, border);
  }
}
