/*
 * Shows a skill's name over a seat, on a skeleton that is spawned at first use and reused after
 * that. An event brings the seat and the kind; once the banner is there, the kind picks the
 * animation, and the banner hides itself when it has played through.
 */
import { events, Skeleton } from '@game/engine';
import { layers } from '../../layers';
import { WingCommonConfig } from '../WingConstanVals';
import { WingSkillNode } from './WingSkillNode';

const BANNER = 'fish/game/wing/res/skill/wingSkillText';
/** The wing whose free shot has a banner of its own. */
const _freePinkCb = 6;
const _animName: Record<string, string> = {
  free: 'lsz',
  freePink: 'lsz2',
  assist: 'hsz',
  taiger: 'menghu',
  ice: 'binghuo_b',
  fire: 'binghuo_h',
};

/** Names a wing's skill over its seat. Each seat has one banner, which a new skill restarts. */
export class WingSkillTextTipsView extends WingSkillNode {
  override onLoad(): void {
    events.on(WingCommonConfig.notifyPlayWingShowTextAnim, this.notifyPlayWingShowTextAnim, this);
  }

  async notifyPlayWingShowTextAnim(chairId: number, kind: string): Promise<void> {
    const skeleton = await this.getTextAnimNode(chairId);
    const seats = layers.cannons();
    // Loading takes time, so by now the banner may be destroyed or the seat without a cannon.
    if (!skeleton?.isValid || !seats?.getCannonNode(chairId)) return;

    // A free shot by wing 6 plays 'lsz2', by another wing 'lsz'; the other kinds don't depend on
    // the wing.
    const isPink = kind === WingCommonConfig.wingTextAnimFree && seats.getWingType(chairId) === _freePinkCb;
    skeleton.node.active = true;
    skeleton.setCompleteListener(() => (skeleton.node.active = false));
    skeleton.setAnimation(0, _animName[isPink ? WingCommonConfig.wingTextAnimFreePink : kind]);
  }

  private async getTextAnimNode(chairId: number): Promise<Skeleton | undefined> {
    if (!this.getChairSkeleton(chairId))
      await this.spawn(BANNER, { parent: this.getChairAnimNode(chairId), sameName: 'keep' });
    return this.getChairSkeleton(chairId);
  }

  private getChairSkeleton(chairId: number): Skeleton | undefined {
    return this.getChairAnimNode(chairId).children.at(0)?.component(Skeleton);
  }
}
