/*
 * Lists the props in rows of six. The page is asked for on load, and its reply is kept and sets
 * the number of rows; each row then works out from its index which props it shows. A touch on a
 * prop opens its info panel over the current scene.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { buildProto, CmdCode, type WuFuRewardsPageResp } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, List, type Node, scenes, Sprite } from '@game/engine';
import { ActivityWuFuConstanVals } from './ActivityWuFuConstanVals';

const { WuFuAwardShowView } = ActivityWuFuConstanVals;

/** Every prop that a card can hold. */
export class ActivityWuFuAwardShow extends WebsocketComponent {
  p_list = bind(List);

  private readonly _breakRowCount = 6;
  private _data?: WuFuRewardsPageResp;

  override onLoad(): void {
    this.listen(CmdCode.WU_FU_ALL_REWARD, buildProto.WuFuRewardsPageResp, page => {
      // The rows read their props from this field, so it is set before the list gets its length.
      this._data = page;
      // Rounded up so that a part-filled row counts: 13 props need 3 rows.
      this.p_list.numItems = Math.ceil(page.items.length / this._breakRowCount);
    });
    this.sendLoginMsg(CmdCode.WU_FU_ALL_REWARD);
    PlatformAPI.instance.fixUIOnStart(WuFuAwardShowView.name, this);
  }

  renderEvent(row: Node, index: number): void {
    this.refreshItemInfo(row, index * this._breakRowCount);
  }

  onClickBtn({ target }: ClickEvent, propId: string): void {
    void GameUtil.onDealBtnStatus(target.component(Button));
    // The button carries the prop's id as text, hence the conversion.
    if (scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, Number(propId));
  }

  onClickClose(): void {
    PopLayerManger.closeView(WuFuAwardShowView);
  }

  private refreshItemInfo(row: Node, first: number): void {
    for (const cell of row.get('ly').children) {
      // A cell's name is its offset in the row. With 13 props, row 2 starts at 12, so its cell 0
      // shows the last prop and the others are hidden.
      const propId = this._data?.items.at(first + Number(cell.name));
      cell.active = propId !== undefined;
      if (propId === undefined) continue;
      void BackpackManager.setSpriteFrameForItemId(this, propId, cell.get('icon', Sprite));
      cell.get('lb', Label).string = BackpackManager.getPropNameForId(propId);
      GameUtil.setButtonClickEvent<ActivityWuFuAwardShow>(
        cell.getOrAddComponent(Button),
        this,
        'onClickBtn',
        `${propId}`,
      );
    }
  }
}
