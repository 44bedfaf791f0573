import type { NobleMallItem } from '@game/common/proto';
import { bind, Component, Label, Node, Prefab } from '@game/engine';
import { showOnly } from '@game/client/util/Components/showOnly';
import { VipExItem } from './VipExItem';

/** The offers of one VIP level. */
export class VipExItemSc extends Component {
  exList = bind(Node);
  vipLv = bind(Label);
  /** Holds "bg1" for the first level and "bg2" for the others. */
  vipBg = bind(Node);
  vipItem = bind(Prefab);

  initView({ vip, info }: { vip: number; info: readonly NobleMallItem[] }): void {
    this.vipLv.string = `VIP${vip}`;
    showOnly(this.vipBg, vip === 1 ? 'bg1' : 'bg2');
    this.exList.destroyAllChildren();
    for (const offer of info) this.exList.addChild(this.vipItem.instantiate()).component(VipExItem).initView(offer);
  }
}
