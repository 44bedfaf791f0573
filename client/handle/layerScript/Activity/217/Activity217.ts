/*
 * Asks for the drops of this activity and fills the slots from the reply, which also settles the
 * room that onClickGo() leads to. A tap on a slot comes back as an event with the item's id, and
 * the page then shows that item's details.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { NAMES_BY_CODE } from '@game/common/data/rooms';
import { buildProto, CmdCode, type ItemDropResp } from '@game/common/proto';
import { bind, events, Label, Node, Prefab } from '@game/engine';
import { showItemInfo } from '../../bag/ItemInfoLayerScript';
import { DatedPage } from '../centre/CentrePage';
import { Activity217ItemScript } from './Activity217ItemScript';

/** Shows what drops in which room, and leads there. */
export class Activity217 extends DatedPage {
  roomLab = bind(Label);
  layItem = bind(Node);
  itemInfo = bind(Prefab);

  /**
   * Only the first character of the room's name, as GameUtil is given it; blank until the reply
   * comes.
   */
  private roomKind = '';

  override onLoad(): void {
    this.listen(CmdCode.ITEM_DROPPING, buildProto.ItemDropResp, this.dataInfoResp);
    events.on(ConstantVals.SHOWACT217PROPINFO, ({ id }) => showItemInfo(this.node, this.itemInfo, id), this);
  }

  override start(): void {
    // An actID of 0 names no activity to ask about, so no request is sent.
    if (this.actID !== 0) this.sendLoginMsg(CmdCode.ITEM_DROPPING, buildProto.ItemDropReq, { actId: this.actID });
  }

  onClickGo(): void {
    // A player already in the room has only to close the activity view to fish on.
    if (GameUtil.sitsIn(this.roomKind)) closeViews(ViewConstantVals.ACTIVITY);
    else GameUtil.goToGameRoomByName(this.roomKind);
  }

  private dataInfoResp({ actTime, gameRoomType, itemIds }: ItemDropResp): void {
    // A code that the table lacks leaves the name blank, and the text then speaks of 渔场 in
    // general.
    const roomName = NAMES_BY_CODE.get(gameRoomType) ?? '';
    this.timeLab.string = actTime;
    this.roomKind = roomName.charAt(0);
    this.roomLab.string = `在${roomName || '渔场'}捕鱼，有机会掉落`;
    // Three ids fill the first three slots and leave the others as they are; ids past the last
    // slot are not shown.
    this.layItem.children
      .slice(0, itemIds.length)
      .forEach((slot, index) => slot.component(Activity217ItemScript).show(itemIds[index]));
  }
}
