import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label, Node, Prefab, Sprite } from '@game/engine';
import { FourSymbolsViewConstants } from './FourSymbolsConstants';

const VIEW = FourSymbolsViewConstants.RoomInfoLayer;

/** What a four-symbols room drops, whom it admits and how it is played. */
export class FourSymbolsRoomInfo extends ResourceKeepComponent {
  itemContentNode = bind(Node);
  /** The art of the azure dragon's room, and that of the rose finch's. */
  qlNode = bind(Node);
  fhNode = bind(Node);
  /** A drop, with its icon in "sp". */
  itemPrefab = bind(Prefab);
  vip = bind(Label);
  rule = bind(Label);

  override onLoad(): void {
    PlatformAPI.instance.fixUIOnStart(VIEW.name, this);
    const { info, isAzureDragon } = PopDataLayer.of(this, VIEW).data;
    this.qlNode.active = isAzureDragon;
    this.fhNode.active = !isAzureDragon;
    for (const id of info.dropItem) {
      const item = this.itemContentNode.addChild(this.itemPrefab.instantiate());
      void BackpackManager.setSpriteFrameForItemId(this, id, item.get('sp', Sprite), true);
    }
    this.vip.string = `gz${info.vip}`;
    this.rule.string = info.rule;
  }

  onClickEnter(): void {
    PopDataLayer.of(this, VIEW).data.onClickEnter();
  }

  onClickClose(): void {
    closeViews(VIEW);
  }
}
