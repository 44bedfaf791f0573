import { LoginManger } from '@game/client/handle/login/LoginManger';
import { heedJumps } from '@game/client/handle/hall/rooms/heedJumps';
import { SeasonActConfig } from '@game/client/handle/Season/season_1/SeasonOneData';
import { SeasonConstanVals } from '@game/client/handle/Season/SeasonConstanVals';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type SeasonRoomInfoResp } from '@game/common/proto';

const CLOSED = 0;

/** The page on which a season's rooms are chosen. Those seasons that have one of their own extend it. */
export abstract class SeasonHallRoom extends WebsocketComponent {
  /** By their place in the list of rooms: the junior and the senior one. */
  protected readonly _roomNmae = { cjc: 0, gjc: 1 };
  /** From the first, as the hall knows the rooms of the page that it shows. */
  protected _data: SeasonRoomInfoResp | null = GameUtil.globalDataInfo.seasonResp;

  override onLoad(): void {
    const heedJump = heedJumps(this, SeasonConstanVals.AutoEnterSeasonRoom, index => this.autoEnterSeasonRoom(index));
    this.listen(CmdCode.SEASON_ROOM_INFO, buildProto.SeasonRoomInfoResp, data => {
      SeasonActConfig.SEASON_OPEN_TIME = data.end;
      this.initView((this._data = data));
      heedJump();
    });
    this.sendLoginMsg(CmdCode.SEASON_ROOM_INFO);
  }

  onClickCjc(): void {
    this.gotoRoom(this._roomNmae.cjc);
  }

  onClickGjc(): void {
    this.gotoRoom(this._roomNmae.gjc);
  }

  /** False while it hasn't heard of the rooms. */
  autoEnterSeasonRoom(index = 0): boolean {
    if (index === 0) this.onClickCjc();
    else this.onClickGjc();
    return this._data !== null;
  }

  gotoRoom(index: number): void {
    const room = this._data?.rooms[index];
    if (!this._data || !room) return;
    if (this._data.state === CLOSED) return tell(this._data.tips);
    // The loading screen then has the season's look, and the hall comes back to this page.
    GameUtil.globalDataInfo.hallSelectModelName = 'season';
    LoginManger.sendGameLgin(room.serverId, ConstantVals.GAME_TYPE_SEASON);
  }

  protected abstract initView(data: SeasonRoomInfoResp): void;
}
