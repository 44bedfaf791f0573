/*
 * Draws the boss's blood as a bar, a light and a label, all from one percentage. It stays
 * invisible until the first figures arrive, either from the configuration event, which gives a
 * full bar, or from a blood push. Each push with a known status is also turned into the weak event
 * that BossWarInfoView acts on.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { BossInfo } from '@game/client/util/records/sessionShapes';
import { type BossBloodResp, buildProto, CmdCode } from '@game/common/proto';
import { bind, events, Label, ProgressBar, Sprite } from '@game/engine';

const [NORMAL, WEAK] = [0, 1];

/** The club boss's blood. Every push of it also says whether the boss is weak. */
export class BossWarHpView extends WebsocketComponent {
  p_hpLb = bind(Label);
  p_bossHpPg = bind(ProgressBar);
  p_hpLight = bind(Sprite);

  override onLoad(): void {
    this.setMyVisible(false);
    this.listen(CmdCode.LABOUR_UNION_BOSS_BLOOD, buildProto.BossBloodResp, this.reciveBossBlood);
    events.on(ConstantVals.GAME_BOSS_CONFIG_NOTIFY, this.notifyBossConfig, this);
  }

  notifyBossConfig({ data: { totalBlood } }: { data: BossInfo }): void {
    // The label's active node doubles as the sign that blood has been shown, so it has to start
    // inactive. A configuration that comes after a push of 250 / 1000 is ignored and can't refill
    // the bar.
    if (!this.p_hpLb.node.active) this.showBlood(totalBlood, totalBlood);
  }

  reciveBossBlood({ leftBlood, totalBlood, bossStatus, aimPosition }: BossBloodResp): void {
    this.showBlood(leftBlood, totalBlood);
    // With another status the blood is still drawn, but no weak event goes out.
    if (bossStatus === NORMAL || bossStatus === WEAK)
      events.emit(ConstantVals.GAME_BOSS_WEAK_NOTIFY, { pos: aimPosition, status: bossStatus === WEAK });
  }

  setHpProgress(percent: number): void {
    this.p_bossHpPg.progress = percent / 100;
  }

  setHpLight(percent: number): void {
    // Puts the light at the end of the filled part: 25 percent of a bar 420 long gives x = 105.
    this.p_hpLight.node.x = (percent / 100) * this.p_bossHpPg.totalLength;
  }

  setHpLabel(left: number, total: number): void {
    this.p_hpLb.string = `${left} / ${total}`;
    this.p_hpLb.node.active = true;
  }

  setMyVisible(isVisible: boolean): void {
    this.node.opacity = isVisible ? 255 : 0;
  }

  private showBlood(left: number, total: number): void {
    // Ranges from 0 to 100, not 0 to 1. A total of 0 gives 0 rather than NaN.
    const percent = total > 0 ? (100 * left) / total : 0;
    this.setMyVisible(true);
    this.setHpProgress(percent);
    this.setHpLight(percent);
    this.setHpLabel(left, total);
  }
}
