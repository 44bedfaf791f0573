import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Component, Sprite } from '@game/engine';

/** The tree's rules are a picture: the operator's if there is one, and otherwise the prefab's. */
export class MoneyTreeRuleLayerScript extends Component {
  ruleSp = bind(Sprite);

  override start(): void {
    const address = `${GameUtil.getValForKey(ConstantVals.WWWOSS)}/webimg2/yaoqianshuhdgz.png`;
    void ResourceLoadUtil.loadSpriteFrameRemote(address, this.ruleSp);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
