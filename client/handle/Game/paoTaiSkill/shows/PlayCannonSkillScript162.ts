/*
 * Plays the match clip twice while claims tick at the skill's interval, and drops coins at fixed
 * times across both rounds. Meanwhile each catch message adds to a total, and the board rolls up
 * to it.
 */
import { playLabelRolling } from '@game/client/util/Components/animation/labelCounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { buildProto, CmdCode, type GameServerFishCatchFishResp } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { perform, SkillShow } from './SkillShow';

/**
 * Seconds from the start of the show, not of each round.
 */
const GOALS = [2.6, 6.8, 10.8, 15.3, 19.5, 23.7];
const GOAL_XS = [-178, -50, -45];

/** Six shots at the goal, under a board that sums what the player catches meanwhile. */
export class PlayCannonSkillScript162 extends SkillShow {
  score = bind(Label);
  protected _skillId = 162;

  private total = 0;

  override onLoad(): void {
    this.listen(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishResp, this.count);
  }

  protected async play(): Promise<void> {
    const pitch = this.place();
    this.schedule(this.animCall, this._timeSpace);
    // Three places serve six shots: the fourth to sixth repeat the first to third.
    this.coins(GOALS, index => ({ x: GOAL_XS[index % GOAL_XS.length], y: -95 }));
    await perform(pitch);
    await perform(pitch);
  }

  private count({ gameServerFishFishState: fish }: GameServerFishCatchFishResp): void {
    // Entries without a fishState don't count. Each score is multiplied by the current rate: 20 at
    // a rate of 10 adds 200.
    for (const { fishState, fishScore } of fish) if (fishState) this.total += fishScore * PropmultManager.MultRate;
    // Read from the label, so a catch during a roll goes on from the number in view: with 120
    // shown and a total of 400, it rolls 280 more. The text must be a plain number for this.
    const shown = Number(this.score.string);
    playLabelRolling(this.score, shown, this.total - shown, 2);
  }
}
