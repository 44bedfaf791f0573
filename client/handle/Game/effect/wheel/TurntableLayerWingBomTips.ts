import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { bind, Label, Skeleton } from '@game/engine';
import { ZhuanPanScript } from './ZhuanPanScript';

const BLAST_DELAY = 0.7;
const COUNT_SECONDS = 1.5;

/** Cut, not rounded, after the first decimal: 1.25 reads "x1.2". */
function critText(multiple: number): string {
  const [whole, decimals = '0'] = String(multiple).split('.');
  return `x${whole}.${decimals[0]}`;
}

/** The wheel of a critical hit: it shows the plain score, stamps the multiple on it and counts up to the full one. */
export class TurntableLayerWingBomTips extends ZhuanPanScript {
  p_bomSkNode = bind(Skeleton);
  p_critMultiLb = bind(Label);
  orginScore = 0;
  critMulti = 0;

  override run(): void {
    super.run();
    // A count that the last run left going gives way to this one.
    AnimationUtil.instance.playLabelRolling(this.label, this.orginScore, 0);
    this.p_critMultiLb.string = '';
    this.p_bomSkNode.reset();
    this.p_bomSkNode.node.active = false;
    this.scheduleOnce(this.blast, BLAST_DELAY);
  }

  private async blast(): Promise<void> {
    this.p_bomSkNode.node.active = true;
    this.p_critMultiLb.string = critText(this.critMulti);
    await this.p_bomSkNode.perform('baozha');
    AnimationUtil.instance.playLabelRolling(
      this.label,
      this.orginScore,
      Number(this.score) - this.orginScore,
      COUNT_SECONDS,
    );
  }
}
