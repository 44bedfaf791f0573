import { winRed100ExportData } from '@game/client/handle/Game/winRed100/winRed100ExportData';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Node } from '@game/engine';
import { isOn, open } from '../shorthands';

/** The main area's side entries: the red envelope, and a short cut to the arena. */
export class HallMiddleHandler extends ResourceKeepComponent {
  p_arenaNode = bind(Node);

  override onLoad(): void {
    this.p_arenaNode.active = isOn('feature_arena');
  }

  onClickRedButton(): void {
    open(winRed100ExportData.ruleLayer);
  }
}
