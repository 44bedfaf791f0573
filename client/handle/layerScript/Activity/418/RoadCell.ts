import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { RichManGridAward } from '@game/common/proto';
import { bind, Component, Label, Node, Skeleton } from '@game/engine';

/** One cell of the ring. */
export class RoadCell extends Component {
  /** The usual ground and the red one. */
  box1 = bind(Node);
  box2 = bind(Node);
  award = bind(AwardIconComponent);
  /** Marks the cell where the token stands. */
  eff = bind(Node);
  id = bind(Label);
  tip = bind(Node);
  pro = bind(Label);
  light = bind(Skeleton);

  set IsRed(isRed: boolean) {
    this.box1.active = !isRed;
    this.box2.active = isRed;
  }

  showAward({ awardShow, add = 0 }: Partial<RichManGridAward> = {}): void {
    this.award.setIcon(awardShow?.id, awardShow?.count);
    this.tip.active = add > 0;
    this.pro.string = `${add}%`;
  }

  async shine(): Promise<void> {
    this.light.node.active = true;
    await this.light.perform('animation');
    this.light.node.active = false;
  }
}
