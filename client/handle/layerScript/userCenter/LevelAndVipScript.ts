import { Component, Label, bind } from '@game/engine';

/** A row of the tables of levels and VIP levels. */
export class LevelAndVipScript extends Component {
  firstLab = bind(Label);
  secondLab = bind(Label);
  thirdLab = bind(Label);

  show(texts: readonly (string | number)[]): void {
    [this.firstLab.string, this.secondLab.string, this.thirdLab.string] = texts.map(String);
  }
}
