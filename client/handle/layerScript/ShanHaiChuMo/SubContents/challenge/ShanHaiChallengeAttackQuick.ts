/*
 * Reveals the results of several battles from one reply as a list that grows row by row. Loading
 * keeps the reply and raises the item count, and renderEvent fills a row from the battle at its
 * index. Closing leads to the awards of the whole reply, however many rows have been seen.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { ShanHaiBossBattleResp } from '@game/common/proto';
import { bind, Label, List, type Node } from '@game/engine';
import { countTextOf } from '../../../Activity/awardText';
import { ShanHaiRichLabelTips, ShanHaiViewConstantVals } from '../../ShanHaiConstanVals';

const _interval = 1;

/** Tells of a series of fights, a line a second. The spoils are shown when it closes. */
export class ShanHaiChallengeAttackQuick extends ResourceKeepComponent {
  p_scroll = bind(List);

  private resp!: ShanHaiBossBattleResp;

  override async onLoad(): Promise<void> {
    this.resp = PopDataLayer.of(this, ShanHaiViewConstantVals.ChallengeAttackQuickLayer).data;
    for (const index of this.resp.battleList.keys()) {
      await this.wait(_interval);
      // The count is one more than the index: after the first second there is one row, and the
      // list scrolls to row 0.
      this.p_scroll.numItems = index + 1;
      this.p_scroll.scrollTo(index);
    }
  }

  override onDestroy(): void {
    GameUtil.onShowAwardLayerByTooolItem(this.resp.allAwards);
  }

  renderEvent(row: Node, index: number): void {
    const { bossName, win, battleAward } = this.resp.battleList[index];
    // Only the last award of a battle is named in its line. A battle without awards gives an empty
    // text.
    const award = battleAward.at(-1);
    const awardText = award ? countTextOf(award) + BackpackManager.getPropNameForId(award.id) : '';
    row.get('line', Label).string = ShanHaiRichLabelTips.challengeAttackQuickTalk(bossName, win, awardText);
    row.get('won').active = win !== 0;
    row.get('lost').active = win === 0;
  }

  onClickEnd(): void {
    this.onClickClose();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
