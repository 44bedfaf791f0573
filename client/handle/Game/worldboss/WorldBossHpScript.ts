/*
 * Draws the boss's blood from two sources that can come in either order: a configuration event
 * with the number of layers, and server pushes with the blood that is left. Both end in
 * `refreshHp`, which turns the blood into a front layer, its fill and a count. The bar stays
 * invisible until the configuration has composed the colours, and a push that came earlier is kept
 * in `leftBlood` for that moment.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { BossInfo } from '@game/client/util/records/sessionShapes';
import { buildProto, CmdCode, type WBossInfoPushResp } from '@game/common/proto';
import { bind, events, Label, ProgressBar, Sprite } from '@game/engine';

/**
 * Stands for "no push yet". Being negative, it makes `refreshHp` skip its sums, so the bar keeps
 * its starting values and shows full.
 */
const FULL = -1;
/** A bound on what a description can make the bar compose. */
const MOST_LAYERS = 999;

/** The world boss's blood as a stack of coloured layers: the front one drains, and the next shows behind it. */
export class WorldBossHpScript extends WebsocketComponent {
  progress_hp = bind(ProgressBar);
  spr_bar = bind(Sprite);
  spr_bar_par = bind(Sprite);
  spr_bar_next = bind(Sprite);
  lb_hp_count = bind(Label);
  lb_hp_progress = bind(Label);

  begin_color = '#ffffff';
  end_color = '#f13c1e';
  bar_color = ['#00a8ff', '#2cf0db', '#19bf15', '#c627b9', '#f1731e', '#ffba00'];

  private hp_bar_count = 10;
  private one_hp_num = 10_000;
  /** In percent: the front layer's fill, and what is left of the whole blood. */
  private per = 100;
  private lb_per = 100;
  private arr_color: string[] = [];
  private cur_index = 0;
  /** The last push, kept for a configuration that comes after it. */
  private leftBlood = FULL;

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_WBOSS_PUSH_DAMAGE, buildProto.WBossInfoPushResp, this.reciveWorldBossBlood);
    events.on(ConstantVals.WORLD_BOSS_CONFIG_NOTIFY, this.notifyWorldBossConfig, this);
    events.on(ConstantVals.WORLD_BOSS_HP_ZERO, this.notifyWorldBossHpZero, this);
    this.setMyVisible(false);
  }

  notifyWorldBossConfig({ data: { uid, totalBlood } }: { data: BossInfo }): void {
    // Opacity doubles as the sign that the bar is set up, so later configurations are ignored.
    if (this.node.opacity > 0) return;
    // `uid` is used as the number of layers here.
    this.hp_bar_count = Math.min(uid, MOST_LAYERS);
    this.arr_color = this.composeArrColor(this.hp_bar_count);
    this.refreshHp({ total: totalBlood, left: this.leftBlood });
  }

  reciveWorldBossBlood({ totalBlood, leftBlood }: WBossInfoPushResp): void {
    this.leftBlood = leftBlood;
    this.refreshHp({ total: totalBlood, left: leftBlood });
  }

  notifyWorldBossHpZero(): void {
    this.setLbHpProgress(0);
    this.setHpProgress(0);
  }

  refreshHp({ total, left }: { total: number; left: number }): void {
    let wholeLayers = this.hp_bar_count;
    this.one_hp_num = total / this.hp_bar_count;
    if (left >= 0 && total > 0) {
      // With a total of 1000 in 10 layers and 250 left, `layers` is 2.5: three are begun and two
      // whole, the front colour is number 7, its fill 50 and the whole 25 percent. At exactly 300
      // the third layer is still full, at 100 percent.
      const layers = Math.min(left, total) / this.one_hp_num;
      // At least one layer counts as begun, so that at zero blood the index stays on the last
      // colour and the fill comes out as 0.
      const begun = Math.max(1, Math.ceil(layers));
      wholeLayers = Math.floor(layers);
      this.cur_index = this.hp_bar_count - begun;
      this.per = 100 * (layers - begun + 1);
      this.lb_per = (100 * left) / total;
    }
    if (this.arr_color.length === 0) return;
    this.setHpProgress(this.per);
    this.setLbHpProgress(this.lb_per);
    this.setLbHpCount(wholeLayers);
    this.setSprBarColor();
    this.setMyVisible(true);
  }

  /**
   * The first layer and the last have colours of their own, and those between repeat `bar_color`:
   * with six of them, layer 7 has the colour of layer 1 again. A single layer gets `begin_color`.
   */
  composeArrColor(count: number): string[] {
    const { begin_color, end_color, bar_color } = this;
    return Array.from({ length: count }, (_, layer) => {
      if (layer === 0) return begin_color;
      return layer === count - 1 ? end_color : bar_color[(layer - 1) % bar_color.length];
    });
  }

  setHpProgress(percent: number): void {
    const { width } = this.spr_bar.node;
    this.progress_hp.progress = percent / 100;
    // Follows the edge of the fill but stops 12 short of the bar's end: at a width of 300, a full
    // bar gives 288 and not 298.
    this.spr_bar_par.node.x = Math.min((percent / 100) * (width - 2), width - 12);
  }

  setLbHpProgress(percent: number): void {
    this.lb_hp_progress.string = `${percent.toFixed(2)}%`;
    this.lb_hp_progress.node.active = true;
  }

  /** The label's font shows "*" as a times sign. */
  setLbHpCount(count: number): void {
    if (count === 0) this.lb_hp_count.node.active = false;
    else this.lb_hp_count.string = `*${count}`;
  }

  setSprBarColor(): void {
    // On the last layer there is no next colour, and the sprite behind is hidden.
    const [front, next] = this.arr_color.slice(this.cur_index);
    this.spr_bar.node.color = front;
    this.spr_bar_next.node.active = Boolean(next);
    if (next) this.spr_bar_next.node.color = next;
  }

  setMyVisible(isVisible: boolean): void {
    this.node.opacity = isVisible ? 255 : 0;
  }
}
