import { awardCountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { bind, bindAll, Component, Label, Node } from '@game/engine';

export interface Barter {
  id: number;
  costs: readonly { id: number; have: number; need: number }[];
  awards: readonly Award[];
  /** How often it was made, and may be. */
  times: string;
  /** What its button shows: it can be made, something is short, or the limit is reached. */
  face: 'exchange' | 'short' | 'already';
}

export class BarterRow extends Component {
  costs = bindAll(AwardIconComponent);
  awards = bindAll(Node);
  times = bind(Label);
  state = bind(Node);

  show({ costs, awards, times, face }: Barter): void {
    this.costs.forEach((cell, index) => {
      const { id = 0, have = 0, need = 0 } = costs.at(index) ?? {};
      cell.setIconCustomCount(id, `${awardCountText(id, have)}/${awardCountText(id, need)}`);
    });
    GameUtil.setAwardIconComponent(this.awards, awards);
    this.times.string = times;
    showOnly(this.state, face);
  }
}
