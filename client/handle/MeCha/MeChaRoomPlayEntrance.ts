/*
 * Keeps the room's panel up to date with score and red point, and opens the right view on a touch.
 * The main page brings the score and tells whether a mecha has been chosen; the rank page may send
 * a newer score later.
 */
import { RoomPlayEntrance } from '@game/client/handle/Game/roomPlay/RoomPlayEntrance';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { keepAsking } from '@game/client/util/views/whenInDoubt';
import { buildProto, CmdCode, type MechaMainPageRes } from '@game/common/proto';
import { bind, events, Label } from '@game/engine';

/** The panel of the mecha room, which leads to the choice of a mecha and from then on to the campaign. */
export class MeChaRoomPlayEntrance extends RoomPlayEntrance {
  p_scoreLb = bind(Label);

  /**
   * Null until the first page has come; a touch before that does nothing.
   */
  private _data: MechaMainPageRes | null = null;

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.MECHA_MAIN_PAGE, buildProto.MechaMainPageRes, page => {
      this._data = page;
      this.setActScore(page.rank);
    });
    this.listen(CmdCode.MECHA_RP, buildProto.MechaRpRes, ({ rp }) => (this.RedPoint = rp.includes(1)));
    // Asked only after both listeners are in place, so no answer goes unheard.
    for (const cmd of [CmdCode.MECHA_MAIN_PAGE, CmdCode.MECHA_RP]) keepAsking(this, cmd);
    events.on(ConstantVals.SEASON_ACT_SCOREUPDATE, this.setActScore, this);
  }

  setActScore(score: number | string): void {
    this.p_scoreLb.string = String(score);
  }

  clickMainLayer(): void {
    // A mechaId of 0 means that the choice is still open.
    if (this._data) open(this._data.mechaId ? ViewConstantVals.MECHA_MAIN : ViewConstantVals.MECHA_SELECT);
  }
}
