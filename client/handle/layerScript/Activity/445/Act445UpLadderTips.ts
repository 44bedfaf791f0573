/*
 * Shows the headline, the key and the awards of a climb, then closes by itself. `onLoad` takes the
 * data of the view and `start` sizes the lists, whose cells read the stored awards through the two
 * list callbacks. Up to five awards fit beside the key, and the rest go to a second list.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { Award } from '@game/common/proto';
import { bind, Component, Label, List, Node } from '@game/engine';
import { Activity445Config } from './Activity445Data';

const SHOWN_SECONDS = 4;
/** Beside the key. */
const AWARDS_IN_FIRST_ROW = 5;
const HEADLINE_OVER_TWO_ROWS = 100;

/** Shows the key and the awards of a break that climbs. It credits nothing. */
export class Act445UpLadderTips extends Component {
  awardList = bind(List);
  awardListB = bind(List);
  tipsContent = bind(Label);

  private awards: readonly Award[] = [];

  override onLoad(): void {
    // The view may be opened without data, which gives an empty headline and the key alone.
    const { awards = [], tipStr = '' } = PopDataLayer.of(this, Activity445Config.SubView.LADDER_TIPS).data ?? {};
    this.awards = awards;
    this.tipsContent.string = tipStr;
  }

  override start(): void {
    this.scheduleOnce(() => this.clickCloseCb(), SHOWN_SECONDS);
    // The extra cell is the key. Seven awards give six cells here and two in the second list.
    this.awardList.numItems = 1 + Math.min(this.awards.length, AWARDS_IN_FIRST_ROW);
    if (this.awards.length <= AWARDS_IN_FIRST_ROW) return;
    this.awardListB.node.active = true;
    this.awardListB.numItems = this.awards.length - AWARDS_IN_FIRST_ROW;
    this.tipsContent.node.y = HEADLINE_OVER_TWO_ROWS;
  }

  listCall(cell: Node, index: number): void {
    const { icon, name } = Activity445Config.Prop;
    // The key takes cell 0 and isn't among the awards, so award n sits in cell n + 1.
    if (index === 0) cell.component(AwardIconComponent).setIconCustomIdCount(icon, name);
    else this.showAward(cell, index - 1);
  }

  listCallB(cell: Node, index: number): void {
    // Continues where the first list ends: cell 0 here shows the award at index 5.
    this.showAward(cell, AWARDS_IN_FIRST_ROW + index);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  private showAward(cell: Node, index: number): void {
    const { id, count } = this.awards[index];
    cell.component(AwardIconComponent).setIcon(id, count);
  }
}
