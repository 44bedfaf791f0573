/*
 * Handles the arena for the hosts that extend it. A click emits two events, the second with the
 * score, diamonds and match card of the current player, and the match list is spawned from a
 * prefab under a given parent.
 */
import { events, type Node } from '@game/engine';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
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

  /** The parent holds the list's pictures, so they go with the hall. */
  async setSubMatchNode(parent: Node): Promise<void> {
    // The path comes from the method, so a subclass changes the prefab by overriding that alone.
    if (parent.isValid) await parent.getOrAddComponent(ResourceKeepComponent).spawn(this.getMatchNodePrefabPath());
  }
}
