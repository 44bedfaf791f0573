import { showOnly } from '@game/client/util/Components/showOnly';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, type XunGuaRoomInfoResp } from '@game/common/proto';
import { bind, type ClickEvent, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { BazaarPage, type Edition } from './Edition';

/** The server takes a moment to open the event's room. */
const OPENING_SECONDS = 0.5;

/** What the event is about. It opens the event, and then leads to its room. */
export abstract class BazaarDesc extends EventPage<XunGuaRoomInfoResp> {
  /** Its children are the buttons "goto" and "open". */
  state = bind(Node);

  protected abstract readonly edition: Edition;

  protected get page() {
    return this.edition.subMsgMap[BazaarPage.DESC];
  }

  clickOpenActivity({ target }: ClickEvent): void {
    const { openGift, main } = this.edition.commands;
    GameUtil.unMadClick(target);
    void this.play(request(openGift, buildProto.XunGuaOpenActGiftResp), {
      show: () => this.wait(OPENING_SECONDS),
      refresh: () => this.askFor([this.page.cmdCode, main]),
    });
  }

  clickGoTo({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (this.data) GameUtil.gotoRoom(this.data.roomId);
  }

  setBtnByRoomID(roomId: number): void {
    showOnly(this.state, roomId > 0 ? 'goto' : 'open');
  }

  protected initView({ roomId }: XunGuaRoomInfoResp): void {
    this.setBtnByRoomID(roomId);
  }
}
