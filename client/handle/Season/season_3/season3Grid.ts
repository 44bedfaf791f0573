import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';

/** The ground of a cell on the way: "bg/1", "bg/2" where something lies, and its "light". */
export class season3Grid extends ResourceKeepComponent {
  initItem(hasAward: boolean): void {
    this.node.get('bg/1').active = !hasAward;
    this.node.get('bg/2').active = hasAward;
  }

  showLight(isOn: boolean): void {
    this.node.get('light').active = isOn;
  }
}
