/*
 * Claims the daily gift of the play that the button names, shows its awards and has the gift
 * hidden. The click's text becomes a play number, which picks the command and reply type for one
 * turn. `RoomType` keeps that number until the reply, where it decides whether the forge is asked
 * for anew.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { type Award, buildProto, CmdCode, type MessageType } from '@game/common/proto';
import { bind, type ClickEvent, events, Node } from '@game/engine';
import { HIDE_SURPRISE_GIFT, RoomPlayType } from './RoomPlayConfig';

type GiftReply = MessageType<{ awards: Award[] }>;

/**
 * A command must stand beside its own reply type. A play that is absent here has no gift, and a
 * click for it sends nothing.
 */
const DAILY_GIFTS: Partial<Record<RoomPlayType, [cmd: number, reply: GiftReply]>> = {
  [RoomPlayType.BAIPAO]: [CmdCode.FLOP_WIN_POINTS_DAILY_GIFT, buildProto.FlopWinDailyGiftResp],
  [RoomPlayType.QIANPAO]: [CmdCode.YAO_KU_DUO_BAO_DAILY_GIFT, buildProto.YaoKuDailyGiftResp],
  [RoomPlayType.WANPAO]: [CmdCode.HOU_YI_FIGHTING_DAILY_GIFT, buildProto.HouYiDailyGiftResp],
};

/** The button that claims a cannon room's daily gift. The play's view decides whether it shows. */
export class surpriseGift extends WebsocketComponent {
  /** The exclamation badge. */
  plaint = bind(Node);

  /** The play whose gift was last asked for. */
  RoomType = RoomPlayType.NULL;

  set Plaint(isShown: boolean) {
    this.plaint.active = isShown;
  }

  clickSurpriCb(_event: ClickEvent, play: string): void {
    // Text that is no number gives NaN, which finds no gift either.
    this.RoomType = Number.parseInt(play);
    this.getSurpriseGiftAwardByType(this.RoomType);
  }

  getSurpriseGiftAwardByType(play: RoomPlayType): void {
    const gift = DAILY_GIFTS[play];
    if (!gift) return;
    void playTurn(this, request(...gift, null, undefined, { onGameChannel: true }), {
      present: awards => this.surpriseCallBack(awards),
    });
  }

  private surpriseCallBack(awards: readonly Award[]): void {
    GameUtil.showAward(awards);
    // The event reaches views that hold a gift node of their own, such as the cave's, which sets
    // it inactive on false.
    events.emit(HIDE_SURPRISE_GIFT, false);
    if (this.RoomType === RoomPlayType.WANPAO) this.sendGameMsg(CmdCode.HOU_YI_FIGHTING_FORGE_ROOM_INFO);
  }
}
