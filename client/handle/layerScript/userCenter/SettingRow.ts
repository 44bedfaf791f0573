import { bind, Component, Label, Toggle } from '@game/engine';

/** One switch of the settings: its name, and a toggle for each of its two positions. */
export class SettingRow extends Component {
  title = bind(Label);
  open = bind(Toggle);
  close = bind(Toggle);

  toggleFor(isOn: boolean): Toggle {
    return isOn ? this.open : this.close;
  }
}
