import { bind, Component, Label } from '@game/engine';

/** What one star brings: green once it is reached. */
export class CannonStarDescItem extends Component {
  lv = bind(Label);
  desc = bind(Label);

  private _showLv = 0;
  private _curStar = 0;

  set CannonStarLv({ showStar, curStar }: { showStar: number; curStar: number }) {
    this._showLv = showStar;
    this._curStar = curStar;
    this.lv.string = String(showStar);
  }

  /** Set `CannonStarLv` first. */
  set CannonStarDesc(text: string) {
    this.desc.node.color = this._showLv <= this._curStar ? '#00EC06' : '#ADC4EA';
    this.desc.string = `  ${text}`;
  }
}
