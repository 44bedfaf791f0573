import { Times } from '@game/common/data/times';
import { buildProto, CmdCode, type DragonNewYearAttackPageRes } from '@game/common/proto';
import { bind, Skeleton } from '@game/engine';
import { Activity447Config } from './Activity447Data';
import { PoolPlay } from './PoolPlay';

/** Drums and firecrackers call a dragon, who brings what was drawn. */
export class Activity447AttackLottery extends PoolPlay<DragonNewYearAttackPageRes> {
  /** Hidden until it is called. */
  p_dragonSk = bind(Skeleton);

  protected page = { cmdCode: CmdCode.DRAGON_ATTACK_PAGE, resp: buildProto.DragonNewYearAttackPageRes };

  onOne(): void {
    this.sendQuery(Times.ONCE);
  }

  onAll(): void {
    this.sendQuery(Times.ALL);
  }

  protected poolOf({ awardShow }: DragonNewYearAttackPageRes) {
    return awardShow;
  }

  /** All times need no more than the price of one, since they are as many as can be paid. */
  private sendQuery(times: number): void {
    if (!this.data?.cost) return;
    const cost = this.costOf(this.data.cost);
    void this.playOption(Activity447Config.OPTID447.AttackLottery, times, { cost, show: () => this.playFireAnim() });
  }

  private async playFireAnim(): Promise<void> {
    this.p_dragonSk.node.active = true;
    await this.p_dragonSk.perform('animation');
    this.p_dragonSk.node.active = false;
  }
}
