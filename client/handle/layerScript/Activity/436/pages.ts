/*
 * Adapts the worship pages to edition 436, where water shows how far the player has come. The
 * level page extends the shared drawing with the water and a chest, and the stage page takes the
 * chest's node as its target.
 */
import { newRulePlus } from '@game/client/util/Components/rules/newRulePlus';
import { FinalState, STAGES } from '@game/common/data/worship';
import type { ChallengePageResp } from '@game/common/proto';
import { bind, Label, Node, type Point } from '@game/engine';
import { WorshipGift } from '../worship/WorshipGift';
import { WorshipLevel } from '../worship/WorshipLevel';
import { WorshipStage } from '../worship/WorshipStage';
import { edition } from './Activity_436_data';

const WATER = { start: -43, rise: 91 };

export class Activity_436_level extends WorshipLevel {
  protected readonly edition = edition;
  p_waterNode = bind(Node);
  p_waterBoxNode = bind(Node);
  p_progressLb = bind(Label);

  /** The water rises with the stages, and when all are passed it lifts a chest in the place of the button. */
  protected override initMainView(page: ChallengePageResp): void {
    super.initMainView(page);
    // curIndex counts from 1, so 1 means none passed. With half the stages passed, the water
    // stands at -43 + 0.5 * 91 = 2.5 and the label reads 50%.
    const passed = (page.curIndex - 1) / STAGES;
    this.p_waterBoxNode.active = page.finalState === FinalState.due;
    // Set after the base class has drawn the page, so this choice between button and chest is the
    // one that stays.
    this.finalAwardBtn!.node.active = !this.p_waterBoxNode.active;
    this.p_waterNode.y = WATER.start + passed * WATER.rise;
    this.p_progressLb.string = `${Math.ceil(passed * 100)}%`;
  }
}

export class Activity_436_LvSubview extends WorshipStage {
  protected readonly edition = edition;
  protected override readonly bossScale = 0.8;
  p_waterBox = bind(Node);

  /**
   * Read at each use, so the target follows the box if it moves.
   */
  protected override get _targetWorldPos(): Point {
    return this.p_waterBox.worldPosition;
  }
}

export class Activity_436_gift extends WorshipGift {
  protected readonly edition = edition;
}

export class Activity_436_rule extends newRulePlus {}
