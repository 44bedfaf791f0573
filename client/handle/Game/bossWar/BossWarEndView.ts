/*
 * Builds the list of results at the end of the war. BossWarEndView reads the reply from its pop-up
 * layer and makes a row for each ranked fighter, plus one in a separate node for the player if the
 * reply has it. BossWarEndItemView is the component on each row.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { BossWarEndItem } from '@game/common/proto';
import { bind, Label, Layout, Node, Prefab } from '@game/engine';
import { EndRow } from './shared/EndRow';
import { views } from './views';

export class BossWarEndItemView extends EndRow {
  p_lbNone = bind(Label);

  override onLoad(): void {
    super.onLoad();
    GameUtil.onDealNickNameAddStar(this.p_nickName);
    this.p_lbNone.node.active = this.award.length === 0;
  }
}

/** Every fighter's damage and awards. Closing it leaves the room. */
export class BossWarEndView extends ResourceKeepComponent {
  p_scrollLayout = bind(Layout);
  p_myNode = bind(Node);
  p_item = bind(Prefab);

  override onLoad(): void {
    const { rankAwards, myAward } = PopDataLayer.of(this, views.BOSSWARENDAWARD).data;
    for (const entry of rankAwards) this.p_scrollLayout.node.addChild(this.getItem(entry, false));
    if (myAward) this.p_myNode.addChild(this.getItem(myAward, true));
  }

  getItem({ rank, nickname, headIcon, damageScore, awards }: BossWarEndItem, isMe: boolean): Node {
    const row = this.p_item.instantiate();
    const fields = { rank, nickName: nickname, head: headIcon, score: damageScore, award: awards, isMe };
    // Set before the caller adds the row to the tree: the row's onLoad reads award to decide
    // whether to show p_lbNone, so the fields must be there by then.
    Object.assign(row.component(BossWarEndItemView), fields);
    return row;
  }

  closeClick(): void {
    GameUtil.gameBackHall();
  }
}
