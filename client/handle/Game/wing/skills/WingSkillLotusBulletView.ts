import { GameUtil } from '@game/client/util/GameUtil';
import { Animation, bind, Node, Particles, WORLD_CENTRE } from '@game/engine';
import { WingCommonConfig } from '../WingConstanVals';
import { type Execution, WingKillShow } from './WingKillShow';

const RESULT_DELAY = 0.1;

/** A lotus opens on the fish. The player's own is announced first. */
export class WingSkillLotusBulletView extends WingKillShow<'wingLotusTips' | 'wingLotusSkill'> {
  p_tipsNode = bind(Node);
  p_lotusNode = bind(Node);

  protected readonly pieces = ['wingLotusTips', 'wingLotusSkill'] as const;
  protected readonly _oneKillType = [WingCommonConfig.oneShotKillType.lotus];

  protected stopsFishOf(chairId: number): boolean {
    return GameUtil.isMyChair(chairId);
  }

  protected async run({ chairId, place, release }: Execution): Promise<void> {
    if (GameUtil.isMyChair(chairId))
      await this.stage('wingLotusTips', this.p_tipsNode, WORLD_CENTRE, tip =>
        tip.children[0].component(Animation).perform(),
      );
    void this.wait(RESULT_DELAY).then(release);
    this.sound('lotus');
    await this.stage('wingLotusSkill', this.p_lotusNode, place(), bloom => {
      bloom.get('Particle_hua', Particles).restart();
      return bloom.component(Animation).perform();
    });
  }
}
