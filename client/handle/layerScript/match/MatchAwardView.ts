/*
 * Lists the prizes handed over by the view that opens it, one spawned row for each prize, from the
 * best place down.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { bind, Node } from '@game/engine';
import { MatchAwardItemView } from './MatchAwardItemView';

/** A match's table of awards. */
export class MatchAwardView extends ResourceKeepComponent {
  p_awardLayout = bind(Node);

  override async onLoad(): Promise<void> {
    const prizes = PopDataLayer.of(this, Views.MATCHIFNOAWARDVIEW).data;
    // Sorts a copy, because the array still belongs to the detail that the opening view keeps.
    for (const prize of prizes.toSorted((a, b) => a.rankBegin - b.rankBegin)) {
      // Waiting for each row before the next keeps the rows in order of rank, however long one
      // takes to load.
      await this.spawnScript('/fish/match/competition_field_bsjl_wz', MatchAwardItemView, {
        parent: this.p_awardLayout,
        setup: row => row.show(prize),
      });
    }
  }

  closeClick(): void {
    closeViews(Views.MATCHIFNOAWARDVIEW);
  }
}
