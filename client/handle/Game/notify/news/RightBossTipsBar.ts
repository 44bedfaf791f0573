/*
 * Queues the kills pushed by the server and fills a sliding banner with the killer's name, the sum
 * and the fish's picture. The inherited poll takes one entry at a time and calls fill just before
 * the slide, so kills that come meanwhile wait.
 */
import { amountText } from '@game/client/util/amountText';
import { GameUtil } from '@game/client/util/GameUtil';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { buildProto, CmdCode, type JiShaHengFuResp } from '@game/common/proto';
import { bind, Label, Sprite } from '@game/engine';
import { SlidingPanel } from './SlidingPanel';

/** Tells who has killed a boss, and for how much. */
export class RightBossTipsBar extends SlidingPanel<JiShaHengFuResp> {
  p_fishIcon = bind(Sprite);
  p_scoreLb = bind(Label);

  /**
   * The panel rests 362 units left of where it hides, so it slides in leftwards.
   */
  protected readonly places = { hiddenX: 420, shownX: 58 };

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.JI_SHA_HENG_FU, buildProto.JiShaHengFuResp, kill => this.queue.push(kill));
  }

  protected fill({ killerName, fishType, fishScore }: JiShaHengFuResp): void {
    this.p_nameLb.string = withoutMarks(killerName);
    this.p_scoreLb.string = amountText(fishScore);
    GameUtil.setSmallFishIcon(this, this.p_fishIcon, fishType);
  }
}
