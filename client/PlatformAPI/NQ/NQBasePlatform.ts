import { events, type Node } from '@game/engine';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { gameState } from '@game/client/util/gameutil/gameState';
import { BasePlatform } from '../BasePlatform/BasePlatform';

/** The base of our own brand's hosts. */
export class NQBasePlatform extends BasePlatform {
  override readonly platformName: string = 'NQ';

  onClickArena(): void {
    const { lUserScore, greenDiamond, matchCardPrimary } = gameState.userInfo;
    events.emit(ConstantVals.HIDETOPBOTTOMNODE, false);
    events.emit(ConstantVals.UPDATEMATHLISTVIEWINFO, { score: lUserScore, greenDiamond, card: matchCardPrimary });
  }

  getMatchNodePrefabPath(): string {
    return 'fish/match/bisaijingji';
  }

  async setSubMatchNode(parent: Node): Promise<void> {
    const node = await ResourceLoadUtil.loadPreToNode(this.getMatchNodePrefabPath());
    if (!node) return;
    if (parent.isValid) parent.addChild(node);
    else node.destroy();
  }
}
