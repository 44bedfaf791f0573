/*
 * Holds one award for the catch game: the setter stores it and draws its icon, and
 * getGameAwardInfo hands it back when the tray catches it.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Award, SmshGameItem } from '@game/common/proto';
import { bind, Component, Node } from '@game/engine';

const SHINING = 1;

/** An award that floats down the stream. */
export class Activity440GameAward extends Component {
  award = bind(AwardIconComponent);
  effNode = bind(Node);

  private item: Award = { id: 0, count: 0 };

  set Award({ item, type }: SmshGameItem) {
    // Without an item the last award stays, at first the zero one.
    this.item = item ?? this.item;
    this.award.setIconNoLimit(this.item, 'x');
    this.effNode.active = type === SHINING;
  }

  getGameAwardInfo(): Award {
    return this.item;
  }
}
