/*
 * Lists the mechas and sends the player's choice. The reply to the choice doesn't close the view:
 * the main page does, as soon as it carries a mechaId. So the view also leaves by itself if the
 * choice was already made.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Button, type ClickEvent, List, type Node } from '@game/engine';
import { MeChaMap, option } from './MeChaData';
import { MeChaRole } from './MeChaRole';

/** The choice of a mecha, which is made once. */
export class MeChaSelect extends WebsocketComponent {
  mechaList = bind(List);

  override onLoad(): void {
    // The page tells of a choice even if the answer to it was lost.
    this.listen(CmdCode.MECHA_MAIN_PAGE, buildProto.MechaMainPageRes, ({ mechaId }) => mechaId && this.leave());
    this.mechaList.numItems = MeChaMap.size;
  }

  listCall(row: Node, index: number): void {
    // Rows count from 0 and mechas from 1, so row 0 shows mecha 1. The click gets the bare index
    // and adds the 1 itself.
    row.get('mechaRole', MeChaRole).initMeChaByID(index + 1);
    GameUtil.setButtonClickEvent<MeChaSelect>(row.get('btn', Button), this, 'clickSelectMeCha', `${index}`);
  }

  clickSelectMeCha(_event: ClickEvent, index: string): void {
    void playTurn(this, option(buildProto.MechaOperation.CHOOSE, Number(index) + 1), {
      // Asks for the main page, whose listener in onLoad then leads on to the campaign.
      refresh: () => this.sendGameMsg(CmdCode.MECHA_MAIN_PAGE),
    });
  }

  close(): void {
    closeViews(ViewConstantVals.MECHA_SELECT);
  }

  private leave(): void {
    this.close();
    open(ViewConstantVals.MECHA_MAIN);
  }
}
