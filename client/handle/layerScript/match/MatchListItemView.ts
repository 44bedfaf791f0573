/*
 * Shows one match as a row from plain text properties, and opens its detail view on a click. The
 * labels are filled once on loading, so a property set later doesn't show.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { exactWan } from '@game/client/util/math/amounts';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { bind, Label, Sprite } from '@game/engine';
import { awardText } from './awardText';

/** A match as a row. Its properties are set before it is added. */
export class MatchListItemView extends ResourceKeepComponent {
  p_titleL = bind(Label);
  p_award = bind(Label);
  p_people = bind(Label);
  p_time = bind(Label);
  p_titleS = bind(Sprite);
  p_lock = bind(Sprite);

  title = '';
  desc = '';
  score = '';
  lottery = '';
  xp = '';
  people = '';
  time = '';
  classifType = '';
  type = '';

  override onLoad(): void {
    this.p_titleL.string = this.title;
    // The row itself serves as the set of amounts. The match's own description wins; without one,
    // the last amount above zero is named.
    this.p_award.string = awardText(this, exactWan);
    this.p_people.string = `满${this.people}人开赛`;
    this.p_time.string = this.time;
  }

  clickEvent(): void {
    // The properties are strings, but the detail view puts these two into its request as numbers.
    open(Views.MATCHINFOVIEW, { classifType: Number(this.classifType), type: Number(this.type) });
  }
}
