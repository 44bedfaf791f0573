import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Node, Prefab } from '@game/engine';
import { ItemAwardsScript } from './ItemAwardsScript';

/** The voyage supply station. */
export class Activity328Script extends WebsocketComponent {
  conten = bind(Node);
  itemNodePrefab = bind(Prefab);

  override onLoad(): void {
    this.listen(CmdCode.HANG_HAI_BU_JI_ZHAN_PAGE, buildProto.BuJiZhanPageResp, ({ itemList }) => {
      for (const row of this.conten.children) row.destroy();
      for (const item of itemList) {
        const row = this.itemNodePrefab.instantiate();
        row.component(ItemAwardsScript).setItemAward(item);
        this.conten.addChild(row);
      }
    });
  }

  override start(): void {
    this.sendLoginMsg(CmdCode.HANG_HAI_BU_JI_ZHAN_PAGE);
  }
}
