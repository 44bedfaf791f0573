/*
 * Plays the lotus kill on top of WingKillShow: the event handler passes the kill to execute, which
 * drops other kill types, loads the two pieces and calls run. For the player's own kill, run waits
 * for the lead-in; then the bloom opens on the fish, and the catch result follows shortly after
 * the bloom has started.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { Animation, bind, events, Node, Particles, type Point, WORLD_CENTRE } from '@game/engine';
import type { Fish } from '../../fish/Fish';
import { WingCommonConfig, type WingKill } from '../WingConstanVals';
import { type Execution, WingKillShow } from './WingKillShow';

const RESULT_DELAY = 0.1;

/** A lotus opens on the fish. The player's own is announced first. */
export class WingSkillLotusBulletView extends WingKillShow {
  p_tipsNode = bind(Node);
  p_lotusNode = bind(Node);

  private readonly _lotusTipsPoll = this.poolOf('wingLotusTips', 4);
  private readonly _lotusBulletTips = this.poolOf('wingLotusSkill', 4);
  protected readonly _oneKillType = [WingCommonConfig.oneShotKillType.lotus];

  override onLoad(): void {
    events.on(WingCommonConfig.notifyWingoOneKillPlay, this.notifyWingLotusBulletPlay, this);
  }

  notifyWingLotusBulletPlay(chairId: number, fish: Fish, kill: WingKill): void {
    void this.execute(chairId, fish, kill);
  }

  protected stopsFishOf(chairId: number): boolean {
    return GameUtil.isMyChair(chairId);
  }

  protected async run({ chairId, place, release }: Execution): Promise<void> {
    if (GameUtil.isMyChair(chairId)) await this.getTipsNode();
    // Not awaited, so the result comes 0.1 s after the bloom starts and doesn't wait for its end.
    void this.wait(RESULT_DELAY).then(release);
    // Asked only now, since the fish can have moved or gone during the lead-in; for a gone fish,
    // place gives the last point it knew.
    await this.getBulletNode(place());
  }

  /** Plays the lead-in. */
  private getTipsNode(): Promise<void> {
    return this._lotusTipsPoll.stage(this.p_tipsNode, WORLD_CENTRE, tip =>
      tip.children[0].component(Animation).perform(),
    );
  }

  /** Plays the bloom. */
  private getBulletNode(at: Point): Promise<void> {
    this.sound('lotus');
    return this._lotusBulletTips.stage(this.p_lotusNode, at, bloom => {
      bloom.get('Particle_hua', Particles).restart();
      return bloom.component(Animation).perform();
    });
  }
}
