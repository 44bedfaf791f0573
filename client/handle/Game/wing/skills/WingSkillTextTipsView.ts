import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, events, Node, Skeleton } from '@game/engine';
import { layers } from '../../layers';
import { WingCommonConfig } from '../WingConstanVals';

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
export class WingSkillTextTipsView extends ResourceKeepComponent {
  p_myNode = bind(Node);
  p_otherNode = bind(Node);

  override onLoad(): void {
    events.on(WingCommonConfig.notifyPlayWingShowTextAnim, this.notifyPlayWingShowTextAnim, this);
  }

  async notifyPlayWingShowTextAnim(chairId: number, kind: string): Promise<void> {
    const parent = GameUtil.isMyChair(chairId) ? this.p_myNode : this.p_otherNode;
    if (parent.children.length === 0) await this.spawn(BANNER, { parent, sameName: 'keep' });
    const [banner] = parent.children;
    const seats = layers.cannons();
    if (!banner?.isValid || !seats?.getCannonNode(chairId)) return;

    const isPink = kind === WingCommonConfig.wingTextAnimFree && seats.getWingType(chairId) === _freePinkCb;
    const skeleton = banner.component(Skeleton);
    banner.active = true;
    skeleton.setCompleteListener(() => (banner.active = false));
    skeleton.setAnimation(0, _animName[isPink ? WingCommonConfig.wingTextAnimFreePink : kind]);
  }
}
