/*
 * Lists prizes in two columns, built from two JSON texts that the opener passes as view data. Both
 * texts map a rank to an award, and each entry becomes a row made from the same prefab.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { bind, Node, Prefab } from '@game/engine';
import { ArenaAwardItemView } from './ArenaAwardItemView';

/** The prizes of the week's board and of the day's. */
export class ArenaAwardView extends ResourceKeepComponent {
  p_weekLayout = bind(Node);
  p_dayLayout = bind(Node);
  p_labelPrefab = bind(Prefab);

  override onLoad(): void {
    const { week, day } = PopDataLayer.of(this, Views.ARENAAWARDVIE).data;
    // One try covers both texts in turn. If the day's text is malformed, the week's rows are
    // already in place and stay beside the error tip.
    try {
      this.addRows(JSON.parse(week), this.p_weekLayout);
      this.addRows(JSON.parse(day), this.p_dayLayout);
    } catch {
      GameUtil.tipsParseJsonError();
    }
  }

  backClick(): void {
    closeViews(Views.ARENAAWARDVIE);
  }

  /**
   * A JSON null gives no rows. Object.entries puts whole-number keys in ascending order, so keys 2
   * and 1 are listed as 1 and 2.
   */
  private addRows(prizes: Record<string, unknown> | null, layout: Node): void {
    for (const [rank, award] of Object.entries(prizes ?? {})) {
      const row = layout.addChild(this.p_labelPrefab.instantiate()).component(ArenaAwardItemView);
      row.p_rank.string = rank;
      row.p_award.string = String(award);
    }
  }
}
