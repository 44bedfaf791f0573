/*
 * Plays the harvest as an overlay. It takes the plots one after another, sends their icons into a
 * grid, lets the player look, then flies everything to the backpack and destroys itself. The plots
 * are locked and emptied at the start, so that their own refresh leaves the drawing to this show.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { isInRoom } from '@game/client/util/shorthands';
import type { Award, ReapedPlot } from '@game/common/proto';
import { act, bind, DESIGN, Node, type Point, Prefab } from '@game/engine';
import { countTextOf } from '../awardText';
import { QinLaoZhiFuGetRewardLbScript } from './QinLaoZhiFuGetRewardLbScript';
import { QinLaoZhiFuGetRwardScript } from './QinLaoZhiFuGetRwardScript';
import type { QinLaoZhiFuLandScript } from './QinLaoZhiFuLandScript';

/**
 * Six plots take 6 × 0.15 + 0.2 + 1.5 + 2 × 0.2 = 3 seconds in all.
 */
const PLOT_SECONDS = 0.15;
const FLIGHT_SECONDS = 0.2;
const LOOK_SECONDS = 1.5;
const COLUMNS = 4;

/** The cell of a plot's icons, in a grid that holds `count` plots. */
export function getTargetPosition(index: number, count: number): Point {
  // Columns lie 150 apart and rows 140, centred on x = -20 and y = 0. With 6 plots there are 4
  // columns and 2 rows: index 0 lies at (-245, 70), index 5 at (-95, -70).
  const [columns, rows] = [Math.min(count, COLUMNS), Math.ceil(count / COLUMNS)];
  return {
    x: -20 - 75 * (columns - 1) + 150 * (index % COLUMNS),
    y: 70 * (rows - 1) - 140 * Math.floor(index / COLUMNS),
  };
}

/** The harvest flies from its plots into a grid, and from there to the backpack. */
export class QinLaoZhiFuGetRewardView extends ResourceKeepComponent {
  lay_content = bind(Node);
  spr_zhezhao = bind(Node);
  pre_get_reward = bind(Prefab);
  pre_get_reward_lb = bind(Prefab);

  private readonly iconList: Node[] = [];

  /** Ends by destroying the overlay. It never resolves for one that is replaced or closed before. */
  async play(reaped: readonly ReapedPlot[], lands: readonly QinLaoZhiFuLandScript[]): Promise<void> {
    // Positions without a plot are dropped here, as the steps below index lands unchecked.
    const plots = reaped.filter(plot => lands[plot.position]);
    // All plots are cleared before the first wait. Otherwise a refresh in between could still
    // treat a waiting plot as ripe.
    for (const { position } of plots) lands[position].clear();
    for (const [index, { position, items, score }] of plots.entries()) {
      await this.wait(PLOT_SECONDS);
      const land = lands[position];
      land.setLand();
      // Loading is not awaited, so a slow icon does not hold up the next plot. Goods of the same
      // plot share one cell.
      for (const award of items) void this.createIcon(award, land, getTargetPosition(index, plots.length), score);
    }
    await this.wait(FLIGHT_SECONDS);
    this.spr_zhezhao.active = true;
    await this.wait(LOOK_SECONDS);
    await this.removeIcon();
    for (const { position } of plots) lands[position].setLandVisible(false);
    this.node.destroy();
  }

  private async createIcon(award: Award, land: QinLaoZhiFuLandScript, cell: Point, score: number) {
    const frame = await BackpackManager.getIconForItemId(this, award.id);
    // The overlay may have been closed while the icon loaded; without a frame there is neither
    // icon nor score.
    if (!frame || !this.isValid) return;
    const node = this.lay_content.addChild(this.pre_get_reward.instantiate());
    const { spr_icon, lb_num } = node.component(QinLaoZhiFuGetRwardScript);
    spr_icon.spriteFrame = frame;
    lb_num.string = countTextOf(award);
    node.position = land.place;
    node.run(act.moveTo(FLIGHT_SECONDS, cell));
    this.iconList.push(node);
    // The label hangs on the plot, not on the overlay, so it can finish rising after the overlay
    // is gone.
    this.createScoreLabel(land.node, score);
  }

  private createScoreLabel(plot: Node, score: number): void {
    const node = plot.addChild(this.pre_get_reward_lb.instantiate());
    node.component(QinLaoZhiFuGetRewardLbScript).lb_score.string = `+${score}`;
    // The label is destroyed when the longer action ends, after 2 seconds, though it has faded by
    // 1.5.
    node.run(act.sequence(act.parallel(act.moveBy(2, { x: 0, y: 20 }), act.fadeOut(1.5)), act.destroySelf()));
  }

  private removeIcon(): Promise<void> {
    // The target is given in world coordinates and converted for the icons' parent; outside a room
    // it lies 160 further right.
    const backpack = this.lay_content.fromWorld({ x: DESIGN.width / 2 + (isInRoom() ? 0 : 160), y: 50 });
    const flyHome = act.sequence(act.moveTo(FLIGHT_SECONDS, backpack), act.scaleTo(FLIGHT_SECONDS, 0.1));
    for (const icon of this.iconList) icon.run(flyHome);
    // Covers both legs, the flight and the shrinking, 0.4 seconds together.
    return this.wait(2 * FLIGHT_SECONDS);
  }
}
