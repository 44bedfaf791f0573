/*
 * Fills the sprites, labels and award icons of a ranking row in onLoad. Ranks 1 to 3 turn into a
 * medal image, other ranks into text, and each award becomes an instance of the icon prefab under
 * the layout.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { bind, Label, Layout, Prefab, Sprite, SpriteFrame } from '@game/engine';
import { BossWarPropIconView } from '../BossWarPropIconView';
import { UNRANKED, UNRANKED_TEXT } from './texts';

const LAST_MEDAL = 3;

/** A row of an end list. It draws itself once, from what was set before it was added. */
export abstract class EndRow extends ResourceKeepComponent {
  p_rank = bind(Sprite);
  p_rankLb = bind(Label);
  p_head = bind(Sprite);
  p_nickName = bind(Label);
  p_score = bind(Label);
  p_awardLayout = bind(Layout);
  p_propIcon = bind(Prefab);
  p_myBg = bind(SpriteFrame);

  rank = UNRANKED;
  head = '';
  nickName = '';
  /** Shown as the server counts it. */
  score = 0;
  award: readonly Award[] = [];
  isMe = false;

  override onLoad(): void {
    this.showRank();
    if (this.isMe) this.node.component(Sprite).spriteFrame = this.p_myBg;
    if (this.head) GameUtil.newLoadHead(this, this.p_head, this.head);
    this.p_nickName.string = this.nickName;
    this.p_score.string = `${this.score}`;
    for (const { id, count } of this.award) this.addIcon(id, awardCountText(id, count));
  }

  protected addIcon(propId: number, count: string): void {
    const icon = this.p_propIcon.instantiate();
    // Assigned before addChild, so the icon already holds its values when it joins the tree.
    Object.assign(icon.component(BossWarPropIconView), { propId, count });
    this.p_awardLayout.node.addChild(icon);
  }

  private showRank(): void {
    // The lower bound keeps UNRANKED, which is -1, away from the medals. Rank 3 loads icon_3, rank
    // 4 is written as "4", and -1 becomes the unranked text.
    const hasMedal = this.rank >= 1 && this.rank <= LAST_MEDAL;
    this.p_rank.node.active = hasMedal;
    // The load is not awaited, so the rest of the row fills in meanwhile.
    if (hasMedal) void this.loadSpriteFrame(`/fish/arena/indexRes/icon_${this.rank}`, this.p_rank);
    else this.p_rankLb.string = this.rank === UNRANKED ? UNRANKED_TEXT : `${this.rank}`;
  }
}
