/*
 * Keeps the heads of the other players in step with the server. After the own sit-down the scene
 * calls askAround, and the replies, like later arrivals, go through seat. Departures and winnings
 * find their place by the chair number of the user held there, not by its position in the array.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { CHAIRS } from '@game/common/data/fruitSlot';
import { buildProto, CmdCode, type GameServerSitdownCommonResp } from '@game/common/proto';
import { range } from '@game/common/range';
import { bindAll, log } from '@game/engine';
import { OtherPlayer } from './OtherPlayer';

/** Who else sits at the machine. */
export class OtherPlayers extends WebsocketComponent {
  otherPlayerArr = bindAll(OtherPlayer);

  override onLoad(): void {
    const seated = buildProto.GameServerSitdownCommonResp;
    this.listen(CmdCode.LITTLE_GAME_CHAIRREQ, seated, resp => this.seat('其他玩家信息', resp));
    this.listen(CmdCode.LITTLE_GAME_OTHER_SITDOWN, seated, resp => this.seat('其他玩家进入 chairID=', resp));
    this.listen(CmdCode.GAMESERVER_LIVEROMM, buildProto.GameServerStandUpResp, ({ chairid }) => {
      log.info('其他玩家离开了', chairid);
      this.placeOf(chairid)?.vacate();
    });
    this.listen(CmdCode.FRUIT_OTHER_AWARD_INFO, buildProto.GameServerFruitResultForOtherResp, ({ chairId, tr }) => {
      log.info('其他玩家输赢信息', chairId);
      const place = this.placeOf(chairId);
      if (place && tr) place.showScore(tr.score);
    });
  }

  askAround(ownChair?: number): void {
    // Without an own chair every chair is asked for. The strict comparison also leaves out an own
    // chair 0.
    for (const chairID of range(0, CHAIRS - 1).filter(chair => chair !== ownChair)) {
      this.sendGameMsg(CmdCode.LITTLE_GAME_CHAIRREQ, buildProto.GameServerChairUserInfoReq, { chairID });
    }
  }

  private placeOf(chair: number): OtherPlayer | undefined {
    return this.otherPlayerArr.find(({ user }) => user?.wChairID === chair);
  }

  private seat(news: string, { userInfo }: GameServerSitdownCommonResp): void {
    if (!userInfo) return;
    log.info(news, userInfo.wChairID);
    // A chair that is already shown is refreshed in its place, so a reply and an arrival for chair
    // 2 fill one place, not two. With no place free, the player is not shown.
    const place = this.placeOf(userInfo.wChairID) ?? this.otherPlayerArr.find(({ user }) => !user);
    place?.seat(userInfo);
  }
}
