import { bind, Component, Label } from '@game/engine';

/** What one star brings: green once it is reached. */
export class CannonStarDescItem extends Component {
  lv = bind(Label);
  desc = bind(Label);

  private isReached = false;

  set CannonStarLv({ showStar, curStar }: { showStar: number; curStar: number }) {
    this.isReached = showStar <= curStar;
    this.lv.string = String(showStar);
  }

  /** Set `CannonStarLv` first. */
  set CannonStarDesc(text: string) {
    this.desc.node.color = this.isReached ? '#00EC06' : '#ADC4EA';
    this.desc.string = `  ${text}`;
  }
}
